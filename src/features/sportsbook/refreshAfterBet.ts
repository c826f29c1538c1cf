import type { QueryClient } from '@tanstack/react-query'
import { refreshAgain } from '@/core/reading/refreshAgain'
import { refreshMoney } from '@/core/reading/refreshes'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'

/** Reads what a bet has changed and, as one may have been refused for it, whether the player may still bet. */
export const refreshAfterBet = (client: QueryClient, pausesMs?: readonly number[]) =>
  refreshAgain(
    () =>
      Promise.all([refreshMoney(client), client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() })]),
    pausesMs,
  )
