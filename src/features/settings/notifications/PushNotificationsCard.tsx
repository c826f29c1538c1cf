import { Switch } from '@/design-system/atoms/Switch'
import { useTranslation } from '@/i18n/useTranslation'
import { PreferenceCard } from './PreferenceCard'
import { useNotificationsPermission } from './useNotificationsPermission'

/** The switch shows what the device allows, and leads to where that changes. */
export function PushNotificationsCard() {
  const { t } = useTranslation()
  const { isLoading, permission, request } = useNotificationsPermission()
  const title = t('profile.settings.notifications.pushNotificationsListItemTitle')
  return (
    <PreferenceCard
      title={title}
      description={t('profile.settings.notifications.pushNotificationsInformationText')}
      control={
        <Switch
          accessibilityLabel={title}
          value={permission === 'granted'}
          disabled={isLoading}
          onChange={() => void request()}
        />
      }
    />
  )
}
