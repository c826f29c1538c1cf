import type { QueryClient } from '@tanstack/react-query'
import { refreshMoney } from '@/core/reading/refreshes'
import { refreshTwice } from '@/core/reading/refreshTwice'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'

/** Reads what a bet has changed and, as one may have been refused for it, whether the player may still bet. */
export const refreshAfterBet = (client: QueryClient) =>
  refreshTwice(() =>
    Promise.all([refreshMoney(client), client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() })]),
  )
