import { validationRules } from '@/base/forms/validationRules'
import { useAccountForm } from '@/common/account/useAccountForm'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useTranslation } from '@/i18n/useTranslation'
import { useChangeEmailHook, useGetUserProfileHook } from '@/store/api/account'

/** The form with which a player changes the e-mail address; keyboards add blanks, which don't count. */
export function useChangeEmailForm(email: string) {
  const { t } = useTranslation()
  const change = useChangeEmailHook()
  const readProfile = useGetUserProfileHook()

  return useAccountForm({
    changes: ['email'],
    initialValues: { email },
    validate(values) {
      const email = values.email.trim()
      if (!email) return { email: t('common.validation.email.required') }
      return validationRules.emailValid.test(email) ? {} : { email: t('common.validation.email.valid') }
    },
    async send(values) {
      const typed = { email: values.email.trim() }
      return (await change(typed)) || typed
    },
    lookUp: {
      async find({ values }) {
        const { email } = await readProfile()
        return email === values.email.trim() && { email }
      },
    },
    toastId: 'ChangeEmailToast',
    success: answer => t('profile.personalInfo.changeEmail.changeEmailSuccessMessage', { email: answer.email }),
    refusal: { group: 'profile.personalInfo.changeEmail.changeEmailErrorType' },
    refresh: refreshVerifications,
  })
}
