import { useNavigation } from '@react-navigation/native'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { PaymentCredentialItem } from '@/store/operations/payment-credentials'
import type { WithdrawalMethod } from '../methods/findMethod'
import { useWithdrawalMethodTexts } from '../methods/useWithdrawalMethodTexts'
import { WithdrawalNote } from './WithdrawalNote'
import { findCredentialFault } from './withdrawalRules'

type CredentialVerificationRequiredNoteProps = { method: WithdrawalMethod; paymentCredential?: PaymentCredentialItem }

const buttons = {
  methodSpecificCredentialRequired: 'provideMethodSpecificCredentialButton',
  noPaymentCredentials: 'addPaymentCredentialButton',
  credentialVerificationRequired: 'verifyCredentialButton',
} as const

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
  const fault = findCredentialFault(method, paymentCredential)
  if (!fault) return null
  const needsDeposit = fault === 'methodSpecificCredentialRequired'

  return (
    <WithdrawalNote
      title={t(`profile.withdraw.${fault}NoteTitle`, values)}
      description={t(`profile.withdraw.${fault}NoteBody`, values)}
      status={needsDeposit ? undefined : paymentCredential?.status}
      button={t(`profile.withdraw.${buttons[fault]}`, values)}
      onPress={() =>
        needsDeposit
          ? navigation.navigate('DepositAmountSelection', { id: method.paymentMethodId ?? '' })
          : navigation.navigate('PaymentCredentials')
      }
    />
  )
}
