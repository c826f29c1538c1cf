import { useState } from 'react'
import { useNow } from '@/base/time/useNow'
import { getInitialRange, type HistoryRange } from './period'

/** The days that a history covers: up to today, until the player chooses one of them. */
export function useHistoryRange(params: Parameters<typeof getInitialRange>[0] = {}) {
  const initial = getInitialRange(params, useNow())
  const [chosen, setChosen] = useState<HistoryRange>()
  const range = chosen ?? initial
  return {
    ...range,
    setStartDate: (startDate: Date) => setChosen({ ...range, startDate }),
    setEndDate: (endDate: Date) => setChosen({ ...range, endDate }),
  }
}
