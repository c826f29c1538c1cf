import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { useBalance } from '@/core/account/useBalance'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useAuthStore } from '@/login/useAuthStore'
import { getGetPromotionCountsQueryKey, useGetGamePromotionInfo } from '@/store'
import { hasNone } from '@/store/helpers/nothing'

/** The player's money, and how far it counts on this game while a playthrough bonus runs. */
export function usePlaythroughBonusInfo(gameId: number) {
  const client = useQueryClient()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isBonusesEnabledForUser = !!useConfigurationSettings()?.features?.bonusesEnabled && isLoggedIn
  const counts = usePromotionCounts({ enabled: isLoggedIn })
  const { data: balance } = useBalance({ enabled: isBonusesEnabledForUser })

  const mayHaveBonus = !!counts?.activePlaythroughBonusCount || (balance?.totalPromo ?? 0) > 0
  const isWanted = isBonusesEnabledForUser && mayHaveBonus
  const { data: promotion } = useGetGamePromotionInfo(gameId, { query: { enabled: isWanted } })
  const info = promotion?.playthroughBonusInfo ?? undefined

  // The promotion counts still include a bonus that has ended, so they are read again.
  const isOutdated = isWanted && hasNone(promotion, 'playthroughBonusInfo')
  useEffect(() => {
    if (isOutdated) void client.invalidateQueries({ queryKey: getGetPromotionCountsQueryKey() })
  }, [client, isOutdated])

  return { isBonusesEnabledForUser, hasActiveBonus: isWanted && !isOutdated, info, balance }
}
