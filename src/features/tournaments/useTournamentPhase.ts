import type { ETournamentRegistrationStatusFilter } from '@/base/enums'
import { useNow } from '@/base/time/useNow'
import type { UnixSeconds } from '@/store/records/common'

type Schedule = { start: UnixSeconds; end: UnixSeconds }

/** Where a tournament stands at a moment in milliseconds. */
export function getTournamentPhase({ start, end }: Schedule, now: number): ETournamentRegistrationStatusFilter {
  if (now < start * 1000) return 'Scheduled'
  return now < end * 1000 ? 'Active' : 'Finished'
}

/** The time in milliseconds, renewed whenever one of the tournaments starts or ends. */
export function useTournamentsNow(schedules: readonly Schedule[]) {
  const moments = schedules.flatMap(({ start, end }) => [start * 1000, end * 1000])
  return useNow(undefined, now => Math.min(...moments.filter(moment => moment > now)))
}

/** Where a tournament stands now. */
export const useTournamentPhase = (schedule: Schedule) => getTournamentPhase(schedule, useTournamentsNow([schedule]))
