import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText } from '@/i18n/getRefusalText'
import { useTranslation } from '@/i18n/useTranslation'
import { ProfileFormPage } from './ProfileFormPage'
import { useIsUsernameAvailable } from './useIsUsernameAvailable'
import { useUpdateUsername } from './useUpdateUsername'

export const ChangeUsernameScreenWithAuthentication = () => (
  <ProfileFormPage>{({ username }) => <ChangeUsernameForm username={username} />}</ProfileFormPage>
)

function ChangeUsernameForm({ username = '' }: { username?: string }) {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const show = useToasts(state => state.show)
  const { formState, mutationState, errorMessage } = useUpdateUsername(username, {
    onSuccess() {
      const description = t('profile.personalInfo.changeUsername.changeUsernameSuccessMessage')
      show({ description }, { type: 'success', id: 'ChangeUsernameToast' })
      close()
    },
  })
  const { isLoading, errorType } = useIsUsernameAvailable(formState.values.username.trim(), username)
  const refusal =
    errorType && getRefusalText(errorType, { group: 'profile.personalInfo.changeUsername.usernameAvailableErrorType' })
  const message = formState.errors.username ?? refusal

  return (
    <Card enableGutters>
      <TextInput
        {...formState.getFieldProps('username')}
        error={message}
        helperText={message}
        selectTextOnFocus
        testID="ChangeUsernameTextInput"
        label={t('profile.personalInfo.changeUsername.usernameTextInputLabel')}
        loading={isLoading}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={formState.handleSubmit}
      />
      <FormError>{errorMessage}</FormError>
      <Button
        title={t('profile.personalInfo.changeUsername.button')}
        loading={mutationState.isPending}
        onPress={formState.handleSubmit}
      />
    </Card>
  )
}
