import { useFocusEffect } from '@react-navigation/native'
import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetBoosterPackMissionQueryKey } from '@/store/booster-pack-client/api'
import { invalidateRecentGames } from '@/store/helpers/invalidateRecentGames'

/** What a game may have used or won, and the permission to play on. */
export const refreshGains = (client: QueryClient) =>
  Promise.all([
    refreshPromotions(client),
    client.invalidateQueries({ queryKey: getGetBoosterPackMissionQueryKey() }),
    client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }),
  ])

/** Reads money and recent games again, and more where given, each time the player leaves or a sheet opens above the game. */
export function useRefreshAfterPlay(refreshMore?: (client: QueryClient) => unknown) {
  const client = useQueryClient()

  useFocusEffect(
    useCallback(
      () => () => {
        void refreshMoney(client)
        void invalidateRecentGames(client)
        void refreshMore?.(client)
      },
      [client, refreshMore],
    ),
  )
}
