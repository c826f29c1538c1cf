import { useAccountForm } from '@/common/account/useAccountForm'
import { useHasPassword } from '@/common/account/useHasPassword'
import { useTranslation } from '@/i18n/useTranslation'
import { useChangePasswordHook } from '@/store/api/account'
import { useAddPasswordToSocialConnectionHook } from '@/store/api/auth0'
import { findConfirmationFault, findPasswordFault, findPasswordField, type PasswordValues } from './passwordRules'

function useValidation() {
  const { t } = useTranslation()
  return (values: PasswordValues) => {
    const passwordFault = findPasswordFault(values.password)
    const confirmationFault = findConfirmationFault(values)
    return {
      // A field without a fault is left out, so that a refusal can stand under it.
      ...(passwordFault && { password: t(`common.validation.password.${passwordFault}`) }),
      ...(confirmationFault && { confirmPassword: t(`common.validation.passwordConfirm.${confirmationFault}`) }),
    }
  }
}

const initialValues: PasswordValues = { password: '', confirmPassword: '' }

export function useChangePasswordForm() {
  const { t } = useTranslation()
  const change = useChangePasswordHook()
  return useAccountForm({
    changes: ['password'],
    initialValues,
    validate: useValidation(),
    send: ({ password, confirmPassword }) => change({ newPassword: password, confirmPassword }),
    toastId: 'PasswordToast',
    success: t('profile.settings.password.changePasswordSuccessMessage'),
    refusal: { group: 'profile.settings.password.changePasswordBadRequestType' },
    findField: findPasswordField,
  })
}

/** For players who have only logged in through other services so far. */
export function useAddPasswordForm() {
  const { t } = useTranslation()
  const { setHasAddedPassword } = useHasPassword()
  const add = useAddPasswordToSocialConnectionHook()
  return useAccountForm({
    changes: ['password'],
    initialValues,
    validate: useValidation(),
    send: values => add(values),
    toastId: 'PasswordToast',
    success: t('profile.settings.password.addPasswordSuccessMessage'),
    refusal: { group: 'profile.settings.password.addPasswordErrorType' },
    onSuccess: () => setHasAddedPassword(true),
  })
}
