import { useNavigation } from '@react-navigation/native'
import { refreshMoney } from '@/core/reading/refreshes'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useLicence } from '@/core/settings/useLicence'
import { rememberPayment } from '@/core/writing/sentWrites'
import { useWrite } from '@/core/writing/useWrite'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetFenrookTournamentUserStatusesV2Hook } from '@/store/api/fenrook-tournaments'
import { useGetActiveGamingSessionHook } from '@/store/api/gaming-sessions'
import { useRegisterForFenrookTournamentHook } from '@/store/api/tournament-play'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'

export const FENROOK_TOAST_ID = 'RegisterForFenrookTournamentToast'

/**
 * Buys an entry. Where the licence demands a gaming session, a player without one starts it first. The question about the
 * entry stays open until then, and closes when its terms still hold.
 */
export function useFenrookRegistration(
  { id }: Pick<FenrookTournamentV2, 'id'>,
  areTermsAsShown: () => Promise<boolean>,
) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const { needsGamingSession } = useLicence()
  const readGamingSession = useGetActiveGamingSessionHook()
  const register = useRegisterForFenrookTournamentHook()
  const readStatuses = useGetFenrookTournamentUserStatusesV2Hook()

  async function canPlay() {
    const { registrationStatus, allowedActionStatus } = (await readStatuses({ ids: [id] })).statuses?.[id] ?? {}
    return registrationStatus === 'ActiveRegistration' || allowedActionStatus === 'Play'
  }

  const registration = {
    changes: ['tournamentEntry', 'Fenrook', id] as const,
    guard: async () => (await areTermsAsShown()) && close(),
    run: () => register({ tournamentId: String(id) }),
    lookUp: { sentPayments: rememberPayment<void, unknown>(`fenrook-entry-${id}`), find: canPlay },
    refresh: refreshMoney,
    toastId: FENROOK_TOAST_ID,
    success: t('promo.tournaments.registerSuccessMessage'),
    refusal: {
      group: 'promo.tournaments.registrationStatus' as const,
      general: 'promo.tournaments.registerFenrookTournamentErrorMessage' as const,
    },
  }
  const { run: enter } = useWrite(registration)

  async function hasGamingSession() {
    if (!needsGamingSession) return true
    try {
      const { dgojGamingSessionOverview } = await readGamingSession()
      if (dgojGamingSessionOverview?.active) return true
      // Who has closed the question meanwhile wants no session either.
      if (navigation.isFocused()) navigation.navigate('GamingSessionFormSheet', { onSuccess: enter })
    } catch {
      close()
      const description = t('promo.tournaments.registerFenrookTournamentErrorMessage')
      useToasts.getState().show({ description }, { type: 'error', id: FENROOK_TOAST_ID })
    }
    return false
  }
  return useWrite({ ...registration, guard: async () => (await hasGamingSession()) && registration.guard() })
}
