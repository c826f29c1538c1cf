import { useGetUserLimitOverview } from '@/store/api/account'
import { getStrictestUserLimits } from './depositRules'

/** The player's limits as they are now: each form reads them anew. */
export function useStrictestUserLimits(minimumAmount?: number) {
  const { data } = useGetUserLimitOverview({ query: { gcTime: 0 } })
  return getStrictestUserLimits(data, minimumAmount)
}
