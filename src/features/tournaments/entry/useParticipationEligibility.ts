import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText } from '@/i18n/getRefusalText'
import type { MultiplierTournamentUserStatus } from '@/store/operations/multiplier-tournaments'

/** Whether the player may take part, and the toast that says why not. */
export function useParticipationEligibility(eligibility: MultiplierTournamentUserStatus['eligibility']) {
  function showIneligibleToast() {
    const description = getRefusalText(eligibility?.reasons?.[0], {
      group: 'promo.tournaments.reasonNotAllowedToParticipate',
      general: 'promo.tournaments.registrationStatus.playerDoesNotMeetRequirements',
    })
    useToasts.getState().show({ description }, { type: 'error', id: 'MultiplierTournamentIneligibleToast' })
  }
  return { isEligible: eligibility?.isEligible ?? true, showIneligibleToast }
}
