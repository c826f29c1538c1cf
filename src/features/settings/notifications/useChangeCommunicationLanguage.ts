import { useQueryClient } from '@tanstack/react-query'
import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'
import { useChangeLanguage } from '@/store/api/account'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import type { ELanguage } from '@/store/enums'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'
import type { AuthenticatedStartup } from '@/store/records/authentication'

/** Changes the language in which the operator writes to the player; it shows at once. The app keeps its own. */
export function useChangeCommunicationLanguage() {
  const client = useQueryClient()
  const { mutateAsync } = useChangeLanguage()

  return (language: ELanguage) => {
    const change = (startup: AuthenticatedStartup) => ({ ...startup, language })
    const send = () => mutateAsync({ data: { language } })
    writeOptimistically(client, getGetAuthenticatedStartupQueryKey(), change, send).catch(() => {
      const description = translate('profile.settings.notifications.communicationLanguage.changeLanguageErrorMessage')
      useToasts.getState().show({ description }, { type: 'error', id: 'ChangeLanguageToast' })
    })
  }
}
