import type { ETournamentRegistrationStatusFilter, ETournamentType } from '@/base/enums'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import type { TournamentsSliderFragment } from '@/core/contentful/documents/sliders'
import type { GetTournamentsParams } from '@/store/records/tournaments'
import type { Tournament } from '../tournamentKind'
import { getTournamentPhase } from '../useTournamentPhase'

export type TournamentsRowConfig = TournamentsSliderFragment | SectionItemFragment

type Request = { params: GetTournamentsParams; types: readonly ETournamentType[] }

const withoutGaps = <Value extends string>(values?: readonly (string | null)[] | null) =>
  (values ?? []).filter(Boolean) as Value[]

/** Which tournaments editors want in a row. Among those that are over, only the latest are of interest. */
export function getRequest(config: TournamentsRowConfig): Request {
  const resultsPerPage = 10
  if (config.__typename !== 'TournamentsSlider') {
    const params: GetTournamentsParams = { tournamentsStatuses: ['Active', 'Scheduled'], order: 'asc', resultsPerPage }
    return { params, types: ['Fenrook', 'Multiplier'] }
  }
  const tournamentsStatuses = withoutGaps<ETournamentRegistrationStatusFilter>(config.status)
  const isOver = tournamentsStatuses.length > 0 && tournamentsStatuses.every(status => status === 'Finished')
  return {
    params: { tournamentsStatuses, order: isOver ? 'desc' : 'asc', resultsPerPage },
    types: withoutGaps<ETournamentType>(config.type),
  }
}

/** What runs or is to come, the earliest first; then what is over, the latest first. */
export function sortTournaments(tournaments: readonly Tournament[], now: number) {
  const isOver = (tournament: Tournament) => getTournamentPhase(tournament, now) === 'Finished'
  return [...tournaments].sort((a, b) => {
    if (isOver(a) !== isOver(b)) return isOver(a) ? 1 : -1
    return isOver(a) ? b.end - a.end : a.start - b.start
  })
}
