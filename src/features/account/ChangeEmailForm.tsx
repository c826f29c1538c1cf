import { useNavigation } from '@react-navigation/native'
import { useHasPassword } from '@/common/account/useHasPassword'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { Note } from '@/design-system/components/Note'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import { EmailVerificationNote } from './EmailVerificationNote'
import { useChangeEmailForm } from './useChangeEmailForm'
import { useIsEmailUnconfirmed } from './useIsEmailUnconfirmed'

/** The e-mail address belongs to the login by password: without one it cannot change. */
export function ChangeEmailForm({ email = '' }: { email?: string }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { hasPassword } = useHasPassword()
  const { formState, errorMessage } = useChangeEmailForm(email)
  const isUnconfirmed = useIsEmailUnconfirmed()

  return (
    <>
      {!hasPassword && (
        <Note
          variant="info"
          title={t('profile.personalInfo.changeEmail.addPasswordToChangeEmailNoteTitle')}
          description={t('profile.personalInfo.changeEmail.addPasswordToChangeEmailNote')}
        >
          <Button
            mini
            color="info"
            title={t('profile.personalInfo.changeEmail.addPasswordToChangeEmailButton')}
            style={{ alignSelf: 'flex-start' }}
            onPress={() => navigation.navigate('Password')}
          />
        </Note>
      )}
      {isUnconfirmed && <EmailVerificationNote email={email} />}
      <Card enableGutters>
        <TextInput
          {...formState.getFieldProps('email')}
          error={formState.errors.email}
          helperText={formState.errors.email}
          testID="ChangeEmailInput"
          label={t('profile.personalInfo.changeEmail.emailTextInputLabel')}
          disabled={!hasPassword}
          inputMode="email"
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          returnKeyType="done"
          onSubmitEditing={formState.handleSubmit}
        />
        <FormError>{errorMessage}</FormError>
        <Button
          testID="ChangeEmailButton"
          type={hasPassword ? 'primary' : 'disabled'}
          title={t('profile.personalInfo.changeEmail.button')}
          loading={formState.isSubmitting}
          onPress={formState.handleSubmit}
        />
      </Card>
    </>
  )
}
