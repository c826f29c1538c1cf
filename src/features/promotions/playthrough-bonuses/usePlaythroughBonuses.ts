import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import type { Read } from '@/core/reading/Read'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useAuthStore } from '@/login/useAuthStore'
import { useGetPlaythroughBonusOverview } from '@/store/api/bonuses'
import type { PlaythroughBonusOverview } from '@/store/operations/bonuses'

const none: PlaythroughBonusOverview = {}

/** The player's bonuses. Nothing is asked for where there are none: without a login, the feature or the right to promotions. */
export function usePlaythroughBonuses(): Read<PlaythroughBonusOverview> {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isAllowed = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed
  const settings = useConfigurationSettings()
  const hasNone = !isLoggedIn || isAllowed === false || (!!settings && !settings.features?.bonusesEnabled)
  const { data, isError, refetch } = useGetPlaythroughBonusOverview({ query: { enabled: !!settings && !hasNone } })
  return { data: hasNone ? none : data, isError, refetch }
}
