import type { ELanguage } from '@/base/enums'
import { useChoices } from '@/core/account/useChoices'
import { useChangeLanguageHook } from '@/store/api/account'
import { getGetAuthenticatedStartupQueryKey, useGetAuthenticatedStartupHook } from '@/store/api/authentication'
import type { AuthenticatedStartup } from '@/store/operations/authentication'

type LanguageChoice = { id: 'language'; language: ELanguage }

/** Changes the language in which the operator writes to the player; it shows at once. The app keeps its own. */
export function useChangeCommunicationLanguage() {
  const send = useChangeLanguageHook()
  const readStartup = useGetAuthenticatedStartupHook()
  const { choose } = useChoices({
    subject: 'communicationLanguage',
    queryKey: getGetAuthenticatedStartupQueryKey(),
    change: (startup: AuthenticatedStartup, [choice]: readonly LanguageChoice[]) => ({
      ...startup,
      language: choice?.language,
    }),
    send: ([choice]) => send({ language: choice!.language }),
    lookUp: { find: async ([choice]) => (await readStartup()).language === choice?.language },
    toastId: 'ChangeLanguageToast',
    refusal: { general: 'profile.settings.notifications.communicationLanguage.changeLanguageErrorMessage' },
  })
  return (language: ELanguage) => choose([{ id: 'language', language }])
}
