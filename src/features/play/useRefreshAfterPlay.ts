import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useCallback, useEffect } from 'react'
import { refreshAgain } from '@/core/reading/refreshAgain'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { getGetBoosterPackMissionQueryKey } from '@/store/booster-pack-client/api'
import { invalidateRecentGames } from '@/store/helpers/invalidateRecentGames'

/**
 * Reads again what play may have used or won, and the permission to play on, each time the player leaves or a sheet opens
 * above the game.
 */
export function useRefreshAfterPlay() {
  const client = useQueryClient()
  const navigation = useNavigation()

  const refresh = useCallback(() => {
    void refreshAgain(() => refreshMoney(client))
    void refreshPromotions(client)
    void invalidateRecentGames(client)
    void client.invalidateQueries({ queryKey: getGetBoosterPackMissionQueryKey() })
    void client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() })
  }, [client])

  useFocusEffect(useCallback(() => refresh, [refresh]))
  // Beneath its menu a game plays on by itself, until the menu closes it.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (!navigation.isFocused()) refresh()
      }),
    [navigation, refresh],
  )
}
