import { refreshMoney } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useGetMultiplierTournamentUserStatusesV2Hook,
  useRegisterForMultiplierTournamentHook,
} from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { useRefreshLeaderboard } from '../ranking/useRefreshLeaderboard'

export function useMultiplierTournamentRegistration({ id }: Pick<MultiplierTournamentV2, 'id'>) {
  const { t } = useTranslation()
  const register = useRegisterForMultiplierTournamentHook()
  const readStatuses = useGetMultiplierTournamentUserStatusesV2Hook()
  const refreshLeaderboard = useRefreshLeaderboard({ id, type: 'Multiplier' })
  const isIn = async () =>
    (await readStatuses({ ids: [id] })).statuses?.[id]?.registrationStatus === 'ActiveRegistration'
  return useWrite({
    changes: ['tournamentEntry', 'Multiplier', id],
    run: () => register({ tournamentId: String(id) }),
    lookUp: { find: isIn },
    findDone: isIn,
    toastId: 'RegisterForMultiplierTournamentToast',
    success: t('promo.tournaments.registerSuccessMessage'),
    refusal: { general: 'promo.tournaments.registerErrorMessage' },
    refresh: client => Promise.all([refreshMoney(client), refreshLeaderboard()]),
  })
}
