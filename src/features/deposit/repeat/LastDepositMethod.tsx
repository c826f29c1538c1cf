import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/common/banks/iban'
import { useMethodLogo } from '@/common/payments/useMethodLogo'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import type { LastDepositInfo } from '@/store/operations/deposits'
import { usePaymentMethodName } from '../methods/usePaymentMethodName'

/** What the last deposit was paid with: the method, and the account if it is a saved one. */
export function LastDepositMethod({ data }: { data: LastDepositInfo }) {
  const { gridSize } = useUnistyles().theme.spacing
  const name = usePaymentMethodName({ id: data.id, method: data.method })
  const logo = useMethodLogo(data)
  const iban = data.requiredFields?.iban

  return (
    <View style={styles.container}>
      {logo ? (
        <Image
          {...logo}
          width={gridSize(15)}
          height={gridSize(10)}
          resizeMode="contain"
          accessibilityLabel={name}
          style={styles.logo}
        />
      ) : (
        <Typography.Display6 style={styles.text}>{name}</Typography.Display6>
      )}
      {!!iban && <Typography.Subtitle2 style={styles.text}>{format(String(iban))}</Typography.Subtitle2>}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flexShrink: 1 },
  // Beside a long amount it grows smaller.
  logo: { alignSelf: 'center', maxWidth: '100%' },
  text: { textAlign: 'center' },
})
