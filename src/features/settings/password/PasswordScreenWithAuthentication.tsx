import { AccountPage } from '@/common/account/AccountPage'
import { useHasPassword } from '@/common/account/useHasPassword'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useIdentityStore } from '@/login/identity'
import { PasswordForm } from './PasswordForm'
import { useAddPasswordForm, useChangePasswordForm } from './usePasswordForm'

export function PasswordScreenWithAuthentication() {
  const { hasPassword } = useHasPassword()
  return <AccountPage>{hasPassword ? <ChangePassword /> : <SetUpPassword />}</AccountPage>
}

function ChangePassword() {
  const { t } = useTranslation()
  return (
    <PasswordForm
      form={useChangePasswordForm()}
      button={t('profile.settings.password.changePasswordButton')}
      testID="ChangePassword"
    />
  )
}

function SetUpPassword() {
  const { t } = useTranslation()
  const email = useIdentityStore(state => state.user?.email)
  const form = useAddPasswordForm()

  return (
    <>
      {!!email && (
        <Note variant="info" title={t('profile.settings.password.loginEmailNoteTitle')}>
          <Typography.Subtitle1>
            <TaggedText
              textKey="profile.settings.password.loginEmailNoteBody"
              values={{ email }}
              tags={{
                bold: text => <Typography.Subtitle1 style={{ fontWeight: 'bold' }}>{text}</Typography.Subtitle1>,
              }}
            />
          </Typography.Subtitle1>
        </Note>
      )}
      <PasswordForm form={form} button={t('profile.settings.password.addPasswordButton')} testID="SetUpPassword" />
    </>
  )
}
