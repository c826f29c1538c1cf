import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { formatDate } from '@/core/base/format/formatDate'
import { useNow } from '@/core/base/time/useNow'
import { refreshLimits } from '@/core/reading/refreshes'
import { useLicence } from '@/core/settings/useLicence'

/** It is enough to check every full hour: in the time zones of all licences a day begins on one. */
const HOUR_MS = 3_600_000

/** Limits begin anew with the licence's day, also for a player who never leaves the app. */
export function useRefreshLimitsDaily() {
  const client = useQueryClient()
  const { timeZone } = useLicence()
  const today = formatDate(useNow(HOUR_MS), 'nl', { timeZone })
  const read = useRef(today)

  useEffect(() => {
    if (read.current === today) return
    read.current = today
    void refreshLimits(client)
  }, [client, today])
}
