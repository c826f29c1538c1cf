import { refreshMoney } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useCancelRegistrationForMultiplierTournamentHook,
  useGetMultiplierTournamentUserStatusesV2Hook,
} from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { useRefreshLeaderboard } from '../ranking/useRefreshLeaderboard'

export function useMultiplierTournamentCancellation({ id }: Pick<MultiplierTournamentV2, 'id'>) {
  const { t } = useTranslation()
  const cancel = useCancelRegistrationForMultiplierTournamentHook()
  const readStatuses = useGetMultiplierTournamentUserStatusesV2Hook()
  const refreshLeaderboard = useRefreshLeaderboard({ id, type: 'Multiplier' })
  const isOut = async () => (await readStatuses({ ids: [id] })).statuses?.[id]?.registrationStatus === 'CanRegister'
  return useWrite({
    changes: ['tournamentEntry', 'Multiplier', id],
    run: () => cancel({ tournamentId: String(id) }),
    lookUp: { find: isOut },
    findDone: isOut,
    toastId: 'CancelMultiplierTournamentToast',
    success: t('promo.tournaments.cancelRegistrationSuccessMessage'),
    refusal: { general: 'promo.tournaments.cancelRegistrationErrorMessage' },
    refresh: client => Promise.all([refreshMoney(client), refreshLeaderboard()]),
  })
}
