import type { ReactNode } from 'react'
import { Switch } from '@/design-system/atoms/Switch'
import { useTogglePreference } from '@/features/notifications/useTogglePreference'
import { findTextGroup, useTranslation } from '@/i18n/useTranslation'
import type { NotificationPreference } from '@/store/operations/settings'
import { PreferenceCard } from './PreferenceCard'

type Props = { preference: NotificationPreference; children?: ReactNode }

export function NotificationPreferenceListItem({ preference, children }: Props) {
  const { t } = useTranslation()
  const toggle = useTogglePreference()
  const { id, name, accepted, readonly } = preference
  const texts = findTextGroup('profile.settings.notifications.notificationPreferenceName', name)
  if (!texts) return null

  const title = t(`${texts}.title`)
  const control = (
    <Switch
      testID={`${name}-NotificationPreferenceSwitch`}
      accessibilityLabel={title}
      value={accepted}
      disabled={readonly}
      onChange={isOn => toggle({ id, accepted: isOn })}
    />
  )
  return (
    <PreferenceCard title={title} description={t(`${texts}.description`)} control={control}>
      {children}
    </PreferenceCard>
  )
}
