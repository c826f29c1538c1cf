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

/** The time in milliseconds, renewed whenever one of the tournaments starts or ends. */
export function useTournamentsNow(schedules: readonly Schedule[]) {
  const [now, setNow] = useState(Date.now)
  const moments = schedules.flatMap(({ start, end }) => [start * 1000, end * 1000])
  const next = Math.min(...moments.filter(moment => moment > now))

  useEffect(() => {
    if (next === Infinity) return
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

  return now
}

/** Where a tournament stands now. */
export const useTournamentPhase = (schedule: Schedule) => getTournamentPhase(schedule, useTournamentsNow([schedule]))
