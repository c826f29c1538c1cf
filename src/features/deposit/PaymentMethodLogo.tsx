import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import type { DepositPaymentMethod } from '@/store/records/deposits'
import { isSpainBankTransfer } from './depositMethods'
import { useMethodLogo } from './useMethodLogo'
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
    <Image
      {...logo}
      width={spacing.gridSize(16)}
      height={spacing.gridSize(5)}
      resizeMode="contain"
      accessibilityLabel={name}
    />
  )
}

const styles = StyleSheet.create({ name: { flexShrink: 1 } })
