import { useLimits } from '@/common/limits/useLimits'
import { getStrictestUserLimits } from './depositRules'

/** The player's limits as they are now: each form reads them anew. */
export function useStrictestUserLimits(minimumAmount?: number) {
  const { data } = useLimits()
  return getStrictestUserLimits(data, minimumAmount)
}
