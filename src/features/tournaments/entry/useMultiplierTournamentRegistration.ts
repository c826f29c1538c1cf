import { useTranslation } from '@/i18n/useTranslation'
import {
  getGetMultiplierTournamentUserStatusesV2QueryKey,
  useRegisterForMultiplierTournamentHook,
} from '@/store/api/multiplier-tournaments'
import type { MultiplierTournamentV2 } from '@/store/records/multiplier-tournaments'
import { useTournamentWrite } from './useTournamentWrite'

export function useMultiplierTournamentRegistration({ id }: Pick<MultiplierTournamentV2, 'id'>) {
  const { t } = useTranslation()
  const register = useRegisterForMultiplierTournamentHook()
  return useTournamentWrite({
    run: () => register({ tournamentId: String(id) }),
    statusKey: getGetMultiplierTournamentUserStatusesV2QueryKey({ ids: [id] }),
    toastId: 'RegisterForMultiplierTournamentToast',
    success: t('promo.tournaments.registerSuccessMessage'),
    refusal: { general: 'promo.tournaments.registerErrorMessage' },
  })
}
