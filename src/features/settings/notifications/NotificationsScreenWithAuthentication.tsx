import { AccountPage } from '@/common/account/AccountPage'
import { LanguagePicker } from '@/common/forms/LanguagePicker'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useProfile } from '@/core/account/useProfile'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetPreferences } from '@/store/api/settings'
import { AddPhoneNumberNote } from './AddPhoneNumberNote'
import { NotificationPreferenceListItem } from './NotificationPreferenceListItem'
import { PreferenceCard } from './PreferenceCard'
import { PushNotificationsCard } from './PushNotificationsCard'
import { useChangeCommunicationLanguage } from './useChangeCommunicationLanguage'

export const NotificationsScreenWithAuthentication = () => (
  <AccountPage>
    <Notifications />
  </AccountPage>
)

/** What the operator may write to the player, and in which language. */
function Notifications() {
  const { t } = useTranslation()
  const startup = useAuthenticatedStartup()
  const changeLanguage = useChangeCommunicationLanguage()
  const profile = useProfile()
  const preferences = useGetPreferences()

  return (
    <>
      {startup && !startup.isAllowedToReceiveMarketingCommunications && (
        <Note
          variant="error"
          title={t('profile.settings.notifications.onMarketingBlacklistNoteTitle')}
          description={t('profile.settings.notifications.onMarketingBlacklistNoteBody')}
        />
      )}
      <PreferenceCard
        title={t('profile.settings.notifications.communicationLanguage.title')}
        description={t('profile.settings.notifications.communicationLanguage.description')}
        control={<LanguagePicker selectedValue={startup?.language} onValueChange={changeLanguage} />}
      />
      <PushNotificationsCard />
      <ReadContent read={preferences} loader={null}>
        {({ notificationPreferences = [] }) => {
          const emails = notificationPreferences.filter(({ name }) => name !== 'AllSms')
          const messages = notificationPreferences.filter(({ name }) => name === 'AllSms')
          const isNumberMissing =
            !profile.isPending && !profile.data?.phoneNumber && messages.some(({ accepted }) => accepted)
          return (
            <>
              {emails.map(preference => (
                <NotificationPreferenceListItem key={preference.id} preference={preference} />
              ))}
              {messages.map(preference => (
                <NotificationPreferenceListItem key={preference.id} preference={preference}>
                  {isNumberMissing && <AddPhoneNumberNote />}
                </NotificationPreferenceListItem>
              ))}
            </>
          )
        }}
      </ReadContent>
    </>
  )
}
