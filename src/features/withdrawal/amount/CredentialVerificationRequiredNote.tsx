import { useNavigation } from '@react-navigation/native'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { isVerified } from '@/store/helpers/isVerified'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { WithdrawalMethod } from '../methods/findMethod'
import { useWithdrawalMethodTexts } from '../methods/useWithdrawalMethodTexts'
import { WithdrawalNote } from './WithdrawalNote'

type CredentialVerificationRequiredNoteProps = { method: WithdrawalMethod; paymentCredential?: PaymentCredentialItem }

/** What the player still has to do before this method pays to a credential. */
export function CredentialVerificationRequiredNote({
  method,
  paymentCredential,
}: CredentialVerificationRequiredNoteProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const typeKey = findTextKey('common.paymentCredentialType', paymentCredential?.credentialType)
  // Without a credential the method's own name has to do.
  const { title } = useWithdrawalMethodTexts(method)
  const values = { paymentCredentialType: typeKey ? t(typeKey) : title }
  // Without a credential the form can't be sent, and has no field that says so.
  if (paymentCredential && !method.credentialVerificationRequired) return null

  if (method.requiresMethodSpecificCredential && !paymentCredential?.hasMethodSpecificCredential) {
    return (
      <WithdrawalNote
        title={t('profile.withdraw.methodSpecificCredentialRequiredNoteTitle', values)}
        description={t('profile.withdraw.methodSpecificCredentialRequiredNoteBody', values)}
        button={t('profile.withdraw.provideMethodSpecificCredentialButton', values)}
        onPress={() => navigation.navigate('DepositAmountSelection', { id: method.paymentMethodId ?? '' })}
      />
    )
  }
  if (isVerified(paymentCredential?.status)) return null

  const openCredentials = () => navigation.navigate('PaymentCredentials')
  return paymentCredential ? (
    <WithdrawalNote
      title={t('profile.withdraw.credentialVerificationRequiredNoteTitle', values)}
      description={t('profile.withdraw.credentialVerificationRequiredNoteBody', values)}
      button={t('profile.withdraw.verifyCredentialButton', values)}
      onPress={openCredentials}
    />
  ) : (
    <WithdrawalNote
      title={t('profile.withdraw.noPaymentCredentialsNoteTitle')}
      description={t('profile.withdraw.noPaymentCredentialsNoteBody')}
      button={t('profile.withdraw.addPaymentCredentialButton')}
      onPress={openCredentials}
    />
  )
}
