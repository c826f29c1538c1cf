import { useState } from 'react'
import { useNow } from '@/core/base/time/useNow'
import { getInitialRange } from './period'

/** The days that a history covers, as long as its screen is open. */
export function useHistoryRange(params: Parameters<typeof getInitialRange>[0] = {}) {
  const now = useNow()
  const [range, setRange] = useState(() => getInitialRange(params, now))
  return {
    ...range,
    setStartDate: (startDate: Date) => setRange(current => ({ ...current, startDate })),
    setEndDate: (endDate: Date) => setRange(current => ({ ...current, endDate })),
  }
}
