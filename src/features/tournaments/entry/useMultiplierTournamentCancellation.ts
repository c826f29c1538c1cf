import { useTranslation } from '@/i18n/useTranslation'
import {
  getGetMultiplierTournamentUserStatusesV2QueryKey,
  useCancelRegistrationForMultiplierTournamentHook,
} from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/records/multiplier-tournaments'
import { useTournamentWrite } from './useTournamentWrite'

export function useMultiplierTournamentCancellation({ id }: Pick<MultiplierTournamentV2, 'id'>) {
  const { t } = useTranslation()
  const cancel = useCancelRegistrationForMultiplierTournamentHook()
  return useTournamentWrite({
    run: () => cancel({ tournamentId: String(id) }),
    statusKey: getGetMultiplierTournamentUserStatusesV2QueryKey({ ids: [id] }),
    toastId: 'CancelMultiplierTournamentToast',
    success: t('promo.tournaments.cancelRegistrationSuccessMessage'),
    refusal: { general: 'promo.tournaments.cancelRegistrationErrorMessage' },
  })
}
