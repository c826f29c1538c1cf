import { refreshMoney } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useGetMultiplierTournamentUserStatusesV2Hook,
  useRegisterForMultiplierTournamentHook,
} from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'

export function useMultiplierTournamentRegistration({ id }: Pick<MultiplierTournamentV2, 'id'>) {
  const { t } = useTranslation()
  const register = useRegisterForMultiplierTournamentHook()
  const readStatuses = useGetMultiplierTournamentUserStatusesV2Hook()
  return useWrite({
    changes: ['tournamentEntry', 'Multiplier', id],
    run: () => register({ tournamentId: String(id) }),
    lookUp: {
      find: async () => (await readStatuses({ ids: [id] })).statuses?.[id]?.registrationStatus === 'ActiveRegistration',
    },
    toastId: 'RegisterForMultiplierTournamentToast',
    success: t('promo.tournaments.registerSuccessMessage'),
    refusal: { general: 'promo.tournaments.registerErrorMessage' },
    refresh: refreshMoney,
  })
}
