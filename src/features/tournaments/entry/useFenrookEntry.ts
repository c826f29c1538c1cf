import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useBalance } from '@/core/account/useBalance'
import { useAuthStore } from '@/login/useAuthStore'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { useFenrookTournamentStatus } from '../useFenrookTournamentStatus'
import { type FenrookStep, getEntryStep, getFenrookStep, getTicketAvailability } from './fenrookEntry'

/** Where the player stands in a Fenrook tournament by now, with the price of the next entry and the step towards it. */
export function useFenrookEntry(tournament: FenrookTournamentV2) {
  const read = useFenrookTournamentStatus(tournament)
  const { status } = read
  const availability = getTicketAvailability(tournament, status)
  // Where no ticket can pay, the back end itself says whether the money is enough.
  const isPriceCheckedHere = availability.policy !== 'NONE'
  const balance = useBalance({ enabled: isPriceCheckedHere })
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const startup = useAuthenticatedStartup({ enabled: isLoggedIn })
  const player = {
    isAllowedToPlay: startup?.allowedGames?.isAllowedToPlay,
    isAllowedToReceivePromotions: startup?.allowedToReceivePromotions?.isAllowed,
    status,
    balance: isPriceCheckedHere ? balance.data?.totalCash : undefined,
  }
  const step: FenrookStep | undefined = getFenrookStep(player, availability)
  // What came in the way of an open question is left to the back end, which says so by itself.
  const question: FenrookStep | undefined = step?.startsWith('refuse') ? getEntryStep(player, availability) : step
  return { ...read, availability, step, question, isBalanceLoading: balance.isLoading }
}

export type FenrookEntry = ReturnType<typeof useFenrookEntry>
