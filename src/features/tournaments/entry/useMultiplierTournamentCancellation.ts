import { refreshMoney } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelRegistrationForMultiplierTournamentHook } from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/records/multiplier-tournaments'

export function useMultiplierTournamentCancellation({ id }: Pick<MultiplierTournamentV2, 'id'>) {
  const { t } = useTranslation()
  const cancel = useCancelRegistrationForMultiplierTournamentHook()
  return useWrite({
    changes: ['tournamentEntry', id],
    run: () => cancel({ tournamentId: String(id) }),
    toastId: 'CancelMultiplierTournamentToast',
    success: t('promo.tournaments.cancelRegistrationSuccessMessage'),
    refusal: { general: 'promo.tournaments.cancelRegistrationErrorMessage' },
    refresh: refreshMoney,
  })
}
