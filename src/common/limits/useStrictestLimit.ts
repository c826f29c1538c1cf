import type { EUserLimitV2Period } from '@/base/enums'
import { floorToCents } from '@/base/format/number'
import type { LimitOverviewEntry } from '@/store/operations/account'

type Entry = LimitOverviewEntry | null

/** What is left until the limit; without a limit there is no end, and nothing booked yet counts as 0. */
export const getLeftValue = ({ limitValue, currentValue }: LimitOverviewEntry = {}) =>
  limitValue == null ? Infinity : Math.max(floorToCents(limitValue - (currentValue ?? 0)), 0)

/** The limit with the least left, the shorter period in a tie. */
export function getStrictestLimit(daily?: Entry, weekly?: Entry, monthly?: Entry) {
  const entries: [EUserLimitV2Period, Entry | undefined][] = [
    ['Daily', daily],
    ['Weekly', weekly],
    ['Monthly', monthly],
  ]
  const limits = entries.flatMap(([period, entry]) =>
    entry ? [{ period, limit: { ...entry, leftValue: getLeftValue(entry) } }] : [],
  )
  const least = Math.min(...limits.map(({ limit }) => limit.leftValue))
  return limits.find(({ limit }) => limit.leftValue === least) ?? { period: undefined, limit: undefined }
}

export const useStrictestLimit = getStrictestLimit
