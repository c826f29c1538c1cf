import { useQueryClient } from '@tanstack/react-query'
import { addDays } from 'date-fns/addDays'
import { startOfDay } from 'date-fns/startOfDay'
import { useEffect, useRef } from 'react'
import { useNow } from '@/core/base/time/useNow'
import { refreshLimits } from '@/core/reading/refreshes'

const getTomorrow = (now: number) => startOfDay(addDays(now, 1)).getTime()

/** Limits begin anew with the day, also for a player who never leaves the app. */
export function useRefreshLimitsDaily() {
  const client = useQueryClient()
  const today = startOfDay(useNow(undefined, getTomorrow)).getTime()
  const read = useRef(today)

  useEffect(() => {
    if (read.current === today) return
    read.current = today
    void refreshLimits(client)
  }, [client, today])
}
