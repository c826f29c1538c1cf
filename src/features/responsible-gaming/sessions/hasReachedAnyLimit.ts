import type { LimitOverviewEntry, UserLimitOverview } from '@/store/operations/account'

/** A limit is reached from its value on: after lowering it, more may be used than it allows. */
function isLimitReached(limit?: LimitOverviewEntry | null) {
  return typeof limit?.limitValue === 'number' && (limit.currentValue ?? 0) >= limit.limitValue
}

export const hasReachedAnyLimit = (overview?: UserLimitOverview) => Object.values(overview ?? {}).some(isLimitReached)
