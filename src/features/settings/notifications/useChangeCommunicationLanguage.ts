import { useQueryClient } from '@tanstack/react-query'
import { useWrite } from '@/core/writing/useWrite'
import { useChangeLanguageHook } from '@/store/api/account'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import type { ELanguage } from '@/store/enums'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { AuthenticatedStartup } from '@/store/operations/authentication'

/** Changes the language in which the operator writes to the player; it shows at once. The app keeps its own. */
export function useChangeCommunicationLanguage() {
  const client = useQueryClient()
  const send = useChangeLanguageHook()
  const queryKey = getGetAuthenticatedStartupQueryKey()

  return useWrite({
    changes: ['communicationLanguage'],
    run(language: ELanguage) {
      const change = (startup: AuthenticatedStartup) => ({ ...startup, language })
      return writeOptimistically(client, queryKey, change, () => send({ language }))
    },
    toastId: 'ChangeLanguageToast',
    refusal: { general: 'profile.settings.notifications.communicationLanguage.changeLanguageErrorMessage' },
    refresh: () => client.invalidateQueries({ queryKey }),
  }).run
}
