import type { QueryCache } from '@tanstack/react-query'
import type { EBoostStatus } from '@/base/enums'
import { useCloseWhenGone } from '@/common/promotions/useCloseWhenGone'
import { useCached } from '@/core/reading/useCached'
import { getGetBoostsOverviewV2QueryKey } from '@/store/api/boosts'
import type { BoostOverviewEntry, BoostsOverview } from '@/store/operations/boosts'

type ListedBoost = { boost: BoostOverviewEntry; status: EBoostStatus }

/** A boost may have been given twice: the player's instances then differ. */
const isSame = (opened: BoostOverviewEntry) => (boost: BoostOverviewEntry) =>
  boost.id === opened.id && (!opened.boostUserState?.id || boost.boostUserState?.id === opened.boostUserState.id)

/** The list that knows the boost best is the one read last: others may still hold it under its former status. */
function findBoost(cache: QueryCache, opened: BoostOverviewEntry) {
  const lists = cache.findAll({ queryKey: getGetBoostsOverviewV2QueryKey(), type: 'active' })
  return lists
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt)
    .map(({ queryKey, state }) => ({
      status: (queryKey[1] as { status?: EBoostStatus } | undefined)?.status,
      boost: (state.data as BoostsOverview | undefined)?.boostsOverview?.find(isSame(opened)),
    }))
    .find(({ boost }) => boost)
}

/** The boost of a sheet as the lists beneath have it by now. The sheet closes once it is in none of them. */
export function useFreshBoost(opened: ListedBoost): ListedBoost {
  const boost = useCached(cache => findBoost(cache, opened.boost)?.boost)
  const status = useCached(cache => findBoost(cache, opened.boost)?.status)
  useCloseWhenGone(getGetBoostsOverviewV2QueryKey(), !!boost)
  return boost && status ? { boost, status } : opened
}
