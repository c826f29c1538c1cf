import { useRef } from 'react'
import type { TextInput as NativeTextInput } from 'react-native'
import { validationRules } from '@/base/forms/validationRules'
import type { useAccountForm } from '@/common/account/useAccountForm'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { PasswordInput } from '@/design-system/components/PasswordInput'
import type { TextInputProps } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import type { PasswordValues } from './passwordRules'

type PasswordFormProps = {
  form: ReturnType<typeof useAccountForm<PasswordValues, unknown>>
  button: string
  /** What the test ids of its parts begin with. */
  testID: string
}

const newPassword = {
  required: true,
  selectTextOnFocus: true,
  autoComplete: 'new-password',
  passwordRules: validationRules.passwordRules,
} satisfies TextInputProps

/** A new password, typed twice. */
export function PasswordForm({ form: { formState, errorMessage }, button, testID }: PasswordFormProps) {
  const { t } = useTranslation()
  const confirmation = useRef<NativeTextInput>(null)
  const { getFieldProps, handleSubmit, isSubmitting } = formState

  return (
    <Card enableGutters>
      <PasswordInput
        {...newPassword}
        {...getFieldProps('password')}
        testID={`${testID}TextInput`}
        label={t('profile.settings.password.newPasswordInputLabel')}
        placeholder={t('profile.settings.password.newPasswordInputPlaceholder')}
        returnKeyType="next"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordInput
        {...newPassword}
        {...getFieldProps('confirmPassword')}
        ref={confirmation}
        testID={`${testID}ConfirmTextInput`}
        label={t('profile.settings.password.confirmPasswordInputLabel')}
        placeholder={t('profile.settings.password.confirmPasswordInputPlaceholder')}
        returnKeyType="done"
        onSubmitEditing={handleSubmit}
      />
      <FormError>{errorMessage}</FormError>
      <Button testID={`${testID}Button`} title={button} loading={isSubmitting} onPress={handleSubmit} />
    </Card>
  )
}
