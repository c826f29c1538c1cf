import { useState } from 'react'
import { useNow } from '@/core/base/time/useNow'
import { getInitialRange } from './period'

/** The days that a history covers: up to today, until the player chooses others. */
export function useHistoryRange(params: Parameters<typeof getInitialRange>[0] = {}) {
  const initial = getInitialRange(params, useNow())
  const [startDate, setStartDate] = useState<Date>()
  const [endDate, setEndDate] = useState<Date>()
  return {
    startDate: startDate ?? initial.startDate,
    endDate: endDate ?? initial.endDate,
    setStartDate,
    setEndDate,
  }
}
