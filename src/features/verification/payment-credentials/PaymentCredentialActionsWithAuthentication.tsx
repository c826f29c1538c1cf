import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useLayoutEffect } from 'react'
import { capitalize } from '@/base/format/capitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { AutomaticSystemVerificationActionCard } from '../bank-accounts/AutomaticSystemVerificationActionCard'
import { ActionCard } from '../methods/ActionCard'
import { RefreshablePage } from '../RefreshablePage'
import { useHasBankConsent } from '../useHasBankConsent'
import { findActions, listWays, type Way } from './credentialRules'
import { getCredentialTypeName } from './getCredentialTypeName'
import { usePaymentCredentialActions } from './usePaymentCredentialActions'

export const PaymentCredentialActionsWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PaymentCredentialActions />
  </UserAuthenticationWrapper>
)

/** The choice between the ways to add a credential, or to verify one that is there. */
function PaymentCredentialActions() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { type, credentialId } = useParams('PaymentCredentialActions')
  const hasBankConsent = useHasBankConsent()
  const read = usePaymentCredentialActions()
  const credentialType = getCredentialTypeName(type)
  const isNew = credentialId === undefined
  const byHand = isNew ? 'AddPaymentCredential' : 'UploadDocuments'
  useLayoutEffect(() => {
    // The title of the route is about adding a credential, so it is replaced for an existing one.
    if (!isNew) navigation.setOptions({ title: capitalize(credentialType) })
  }, [navigation, isNew, credentialType])

  const cards: Record<Way, ReactNode> = {
    AutomaticSystemVerification: <AutomaticSystemVerificationActionCard key="bank" />,
    AddPaymentCredential: (
      <ActionCard
        key="add"
        title={t('profile.verifications.paymentCredentials.addPaymentCredentialCardTitle', { credentialType })}
        description={t('profile.verifications.paymentCredentials.addPaymentCredentialCardDescription', {
          credentialType,
        })}
        button={t('profile.verifications.paymentCredentials.addPaymentCredentialButton', { credentialType })}
        onPress={() => navigation.navigate('AddPaymentCredential', { type })}
      />
    ),
    UploadDocuments: credentialId !== undefined && (
      <ActionCard
        key="upload"
        title={t('profile.verifications.paymentCredentials.uploadPaymentCredentialDocumentsCardTitle')}
        description={t('profile.verifications.paymentCredentials.uploadPaymentCredentialDocumentsCardDescription', {
          credentialType,
        })}
        button={t('profile.verifications.paymentCredentials.uploadPaymentCredentialDocumentsButton')}
        onPress={() => navigation.navigate('UploadPaymentCredentialDocuments', { credentialId })}
      />
    ),
  }
  return (
    <RefreshablePage refetch={read.refetch}>
      <ReadContent
        read={mapRead(read, catalogue =>
          listWays(byHand, findActions(catalogue, type)?.allowedActions, hasBankConsent),
        )}
        loader={<ActivityIndicator />}
      >
        {ways => ways.map(way => cards[way])}
      </ReadContent>
    </RefreshablePage>
  )
}
