import { useNavigation } from '@react-navigation/native'
import { AccountPage } from '@/common/account/AccountPage'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useTranslation } from '@/i18n/useTranslation'
import { ActionCard } from '../methods/ActionCard'
import { useHasBankConsent } from '../useHasBankConsent'
import { AutomaticSystemVerificationActionCard } from './AutomaticSystemVerificationActionCard'

export const AddBankAccountOptionsScreenWithAuthentication = () => (
  <AccountPage>
    <AddBankAccountOptions />
  </AccountPage>
)

function AddBankAccountOptions() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isTestUser = useAuthenticatedStartup()?.isTestUser
  const hasBankConsent = useHasBankConsent()
  return (
    <>
      {(hasBankConsent || isTestUser) && <AutomaticSystemVerificationActionCard />}
      <ActionCard
        title={t('profile.verifications.bankAccount.addNewBankAccountTitle')}
        description={t('profile.verifications.bankAccount.addNewBankAccountDescription')}
        button={t('profile.verifications.bankAccount.addNewBankAccountButton')}
        onPress={() => navigation.navigate('AddBankAccount')}
      />
    </>
  )
}
