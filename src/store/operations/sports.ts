import { paged } from '@/store/operation'
import type { GetSportsByContentFilterParams, SportEventsPage } from '@/store/records/sports'

export const sports = {
  GetSportsByContentFilter: paged('/v2/sports/contentfilter', 'currentPageNumber')
    .query<GetSportsByContentFilterParams>()
    .answer<SportEventsPage>(),
}
