import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import type { ETournamentRegistrationStatusFilter } from '@/store/enums'
import type { UnixSeconds } from '@/store/records/common'

type Schedule = { start: UnixSeconds; end: UnixSeconds }

/** Timers take no longer delay. */
const LONGEST_TIMEOUT = 2 ** 31 - 1

/** Where a tournament stands at a moment in milliseconds. */
export function getTournamentPhase({ start, end }: Schedule, now: number): ETournamentRegistrationStatusFilter {
  if (now < start * 1000) return 'Scheduled'
  return now < end * 1000 ? 'Active' : 'Finished'
}

/** Where a tournament stands now. Its screens are drawn once more when it starts and when it ends. */
export function useTournamentPhase(schedule: Schedule) {
  const [now, setNow] = useState(Date.now)
  const next = [schedule.start * 1000, schedule.end * 1000].find(moment => moment > now)

  useEffect(() => {
    if (!next) return
    const update = () => {
      clearTimeout(timer)
      const time = Date.now()
      if (time < next) timer = setTimeout(update, Math.min(next - time, LONGEST_TIMEOUT))
      else setNow(time)
    }
    let timer = setTimeout(update)
    const subscription = AppState.addEventListener('change', state => state === 'active' && update())
    return () => {
      clearTimeout(timer)
      subscription.remove()
    }
  }, [next])

  return getTournamentPhase(schedule, now)
}
