import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { formatDate } from '@/base/format/formatDate'
import { useNow } from '@/base/time/useNow'
import { refreshLimits, refreshMoney } from '@/core/reading/refreshes'
import { useRefreshAtEnd } from '@/core/reading/useRefreshAtEnd'
import { useLicence } from '@/core/settings/useLicence'
import { useAuthStore } from '@/login/useAuthStore'
import { useLimitDates } from './useLimitDates'

const HOUR_MS = 3_600_000

/** When the day of a time zone began. It is enough to look at full hours: in those of all licences a day begins on one. */
function getMidnight(now: number, timeZone: string) {
  const getDay = (moment: number) => formatDate(moment, 'nl', { timeZone })
  const today = getDay(now)
  let hour = Math.floor(now / HOUR_MS) * HOUR_MS
  while (getDay(hour - 1) === today) hour -= HOUR_MS
  return hour
}

/** A format with a time zone takes long to make, so the lobby is drawn first. */
const DELAY_MS = 5000

/**
 * The back end books limits by the day of its licence, so each midnight there changes what is used and left, and how often
 * money can still be withdrawn. Changes that the player has asked for begin at dates of their own.
 */
export function useRefreshLimitsDaily() {
  const client = useQueryClient()
  const { timeZone } = useLicence()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    if (!isLoggedIn) return
    const timer = setTimeout(() => setIsReady(true), DELAY_MS)
    return () => clearTimeout(timer)
  }, [isLoggedIn])

  const dates = useLimitDates()
  const now = useNow(HOUR_MS)
  const midnight = useMemo(() => (isReady ? [getMidnight(now, timeZone)] : []), [isReady, now, timeZone])
  // At midnight itself the back end may still answer for the day before.
  useRefreshAtEnd([...midnight, ...dates], () => Promise.all([refreshLimits(client), refreshMoney(client)]))
}
