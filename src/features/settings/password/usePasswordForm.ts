import { useRef } from 'react'
import { uncapitalize } from '@/base/format/uncapitalize'
import { useAccountForm } from '@/common/account/useAccountForm'
import { useHasPassword } from '@/common/account/useHasPassword'
import { useTranslation } from '@/i18n/useTranslation'
import { useChangePasswordHook } from '@/store/api/account'
import { useAddPasswordToSocialConnectionHook } from '@/store/api/auth0'
import { getReason } from '@/store/helpers/getReason'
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
  /** A password whose answer got lost. The identities don't tell of it before the next login, but a refusal does. */
  const lost = useRef<string>(undefined)
  return useAccountForm({
    changes: ['password'],
    initialValues,
    validate: useValidation(),
    async send(values) {
      try {
        await add(values)
      } catch (error) {
        const isThere = uncapitalize(getReason(error) ?? '') === 'auth0UserAlreadyHasDbConnection'
        if (!isThere || lost.current !== values.password) throw error
      }
    },
    onFailure(kind, { values }) {
      if (kind === 'unknown') lost.current = values.password
    },
    toastId: 'PasswordToast',
    success: t('profile.settings.password.addPasswordSuccessMessage'),
    refusal: { group: 'profile.settings.password.addPasswordErrorType' },
    onSuccess: () => setHasAddedPassword(true),
  })
}
