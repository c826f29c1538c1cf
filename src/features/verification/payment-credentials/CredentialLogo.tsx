import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { EPaymentCredentialType } from '@/base/enums'
import {
  paymentNetellerDark,
  paymentNetellerLight,
  paymentPaypal,
  paymentPaysafecard,
  paymentRapidTransferDark,
  paymentRapidTransferLight,
  paymentSkrillDark,
  paymentSkrillLight,
} from '@/common/assets'
import { BankLogo } from '@/common/banks/BankLogo'
import { getBankId } from '@/common/banks/iban'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { IconSource } from '@/design-system/icons'
import { isVerified } from '@/store/helpers/isVerified'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'

const logos: Partial<Record<EPaymentCredentialType, { dark: number; light: number }>> = {
  PayPal: { dark: paymentPaypal, light: paymentPaypal },
  Neteller: { dark: paymentNetellerDark, light: paymentNetellerLight },
  Skrill: { dark: paymentSkrillDark, light: paymentSkrillLight },
  RapidTransfer: { dark: paymentRapidTransferDark, light: paymentRapidTransferLight },
  PaysafeCard: { dark: paymentPaysafecard, light: paymentPaysafecard },
}

/** The tile of a credential's bank or provider; a verified one is ticked off. */
export function CredentialLogo({ credentialType, identifier, status }: PaymentCredentialItem) {
  const { appearance, color } = useUnistyles().theme
  const logo = logos[credentialType]?.[appearance === 'dark' ? 'dark' : 'light']
  return (
    <View>
      {credentialType === 'BankAccount' ? (
        <BankLogo bankId={getBankId(identifier)} />
      ) : (
        <View style={styles.tile}>
          {logo ? (
            <Image source={logo} width={24} height={24} resizeMode="contain" />
          ) : (
            <IconSvg source={IconSource.CreditCard} />
          )}
        </View>
      )}
      {isVerified(status) && (
        <IconSvg
          source={IconSource.CheckCircleFilled}
          size={16}
          color={color.icon['success-primary']}
          style={styles.check}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: gridSize(5),
    height: gridSize(5),
    borderRadius: radius.sm,
    backgroundColor: color.surface.secondary,
  },
  check: { position: 'absolute', top: -gridSize(0.75), left: -gridSize(0.75) },
}))
