import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useMethodLogo } from '@/common/payments/useMethodLogo'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { isSpainBankTransfer } from './depositMethods'
import { usePaymentMethodName } from './usePaymentMethodName'

/** A deposit method's picture, or its name where there is none. */
export function PaymentMethodLogo({ depositMethod }: { depositMethod?: DepositPaymentMethod }) {
  const { appearance, spacing } = useUnistyles().theme
  const name = usePaymentMethodName(depositMethod)
  const logo = useMethodLogo(depositMethod)

  if (isSpainBankTransfer(depositMethod?.id)) {
    const source = IconSource[appearance === 'dark' ? 'TransferenciaBancariaDark' : 'TransferenciaBancariaLight']
    return <IconSvg source={source} size={spacing.gridSize(6)} />
  }
  if (!logo) return <Typography.Display6 style={styles.name}>{name}</Typography.Display6>
  return (
    <View style={styles.tile}>
      <Image
        {...logo}
        width={spacing.gridSize(14)}
        height={spacing.gridSize(5)}
        resizeMode="contain"
        accessibilityLabel={name}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  name: { flexShrink: 1 },
  // Logos are of all shapes, and this gives them one.
  tile: { padding: gridSize(), borderRadius: radius.md, backgroundColor: color.surface.secondary },
}))
