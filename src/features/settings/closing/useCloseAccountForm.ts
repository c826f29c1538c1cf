import { CLIENT_ID } from '@/base/constants'
import { useAccountForm } from '@/common/account/useAccountForm'
import { logout } from '@/core/session/useLogout'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { useCloseAccountV2Hook } from '@/store/api/account'

/** Blanks around it and capitals don't count, and some keyboards write a letter and its accent apart. */
const simplify = (sentence: string) => sentence.trim().normalize().toLowerCase()

/** The last step: the sentence has to be typed as it stands there. */
export function useCloseAccountForm() {
  const { t } = useTranslation()
  const closeAccount = useCloseAccountV2Hook()
  const confirmationSentence = t('profile.settings.closeAccount.confirmationSentence')

  const form = useAccountForm({
    changes: ['account'],
    initialValues: { confirmationSentence: '' },
    validate({ confirmationSentence: typed }) {
      if (simplify(typed) === simplify(confirmationSentence)) return {}
      return {
        confirmationSentence: typed.trim()
          ? t('profile.settings.closeAccount.confirmationSentenceNotMatchedErrorMessage', { confirmationSentence })
          : t('profile.settings.closeAccount.confirmationSentenceRequiredErrorMessage'),
      }
    },
    send: () => closeAccount({ clientId: CLIENT_ID }),
    toastId: 'CloseAccountToast',
    success: '',
    // The back end has already ended the login. The message is shown after the logout, which would remove it.
    async onSuccess() {
      await logout()
      const description = t('profile.settings.closeAccount.closeAccountSuccessMessage')
      useToasts.getState().show({ description }, { type: 'success', id: 'CloseAccountToast' })
    },
  })
  return { ...form, confirmationSentence }
}
