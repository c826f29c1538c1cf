import { useNavigation } from '@react-navigation/native'
import { Modal } from '@/common/sheets/Modal'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useEndCondition } from './useEndCondition'

const conditions = {
  accountClosed: 'AccountClosed',
  accountInactive: 'AccountInactive',
  ipBlocked: 'IPBlockedEnum',
} as const

/** Tells a player who has just been logged out why. */
function AccountStateModal({ state }: { state: keyof typeof conditions }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { accountError } = useWebsiteAssets()
  useEndCondition(conditions[state])

  return (
    <Modal
      title={t(`modals.${state}.title`)}
      body={t(`modals.${state}.informationText`)}
      image={{ uri: accountError?.url }}
      dismiss={() => goBackOrHome(navigation)}
    >
      <Button title={t('profile.helpButton')} onPress={() => navigation.navigate('HelpOverview')} />
    </Modal>
  )
}

export const AccountClosedModal = () => <AccountStateModal state="accountClosed" />
export const AccountInactiveModal = () => <AccountStateModal state="accountInactive" />
export const IPBlockedModal = () => <AccountStateModal state="ipBlocked" />
