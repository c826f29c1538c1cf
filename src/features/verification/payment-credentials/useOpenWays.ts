import { useNavigation } from '@react-navigation/native'
import type { EPaymentCredentialType } from '@/base/enums'
import type { Way } from './credentialRules'

type Subject = { type: EPaymentCredentialType; credentialId?: number }

/** Opens the only way to do something, or the choice between several. */
export function useOpenWays() {
  const navigation = useNavigation()
  return (ways: readonly Way[], { type, credentialId }: Subject) => {
    if (ways.length > 1) return navigation.navigate('PaymentCredentialActions', { type, credentialId })
    if (ways[0] === 'AddPaymentCredential') return navigation.navigate('AddPaymentCredential', { type })
    if (ways[0] === 'AutomaticSystemVerification') return navigation.navigate('BankAccountVerificationWithBank')
    if (credentialId !== undefined) navigation.navigate('UploadPaymentCredentialDocuments', { credentialId })
  }
}
