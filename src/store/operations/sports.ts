import { paged } from '@/store/operation'
import type { PagingDetails, Translation, UnixSeconds } from '@/store/records/common'

export type SportEvent = {
  /** The event's id in the sportsbook. */
  pkey: number
  sportId: number
  name?: string
  eventDateUtc?: UnixSeconds
  championshipName?: string
}

export type SportEventsPage = {
  events?: { results?: SportEvent[]; pagingDetails?: PagingDetails }
  description?: Translation[]
}

export type GetSportsByContentFilterParams = {
  resultsPerPage?: number
  contentFilterId?: number
  searchString?: string
  currentPageNumber?: number
}

export const sports = {
  GetSportsByContentFilter: paged('/v2/sports/contentfilter', 'currentPageNumber')
    .query<GetSportsByContentFilterParams>()
    .answer<SportEventsPage>(),
}
