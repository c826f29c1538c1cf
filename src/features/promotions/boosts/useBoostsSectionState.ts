import type { EBoostStatus, EContentType } from '@/base/enums'
import { mapRead } from '@/core/reading/mapRead'
import { readAllPages } from '@/core/reading/readAllPages'
import { useGetBoostsOverviewV2, useGetBoostsOverviewV2Hook } from '@/store/api/boosts'

/** The boosts of one status. The status is added to each boost, because its record lacks it. */
function useBoosts(status: EBoostStatus, contentType?: EContentType) {
  const params = { status, contentType, sortOrder: 'ascending' } as const
  const readPage = useGetBoostsOverviewV2Hook()
  const read = useGetBoostsOverviewV2(params, {
    query: {
      queryFn: ({ signal }) =>
        readAllPages(
          currentPage => readPage({ ...params, pageSize: 100, currentPage }, { signal }),
          'boostsOverview',
          ({ id, boostUserState }) => boostUserState?.id ?? id,
        ),
    },
  })
  return {
    ...mapRead(read, ({ boostsOverview = [] }) => boostsOverview.map(boost => ({ boost, status }))),
    lastUpdated: read.data?.lastUpdatedTimestamp,
  }
}

/** The boosts that a player has or can have now. */
export const useBoostsSectionState = (contentType?: EContentType) => ({
  activeBoosts: useBoosts('Active', contentType),
  unclaimedBoosts: useBoosts('Unclaimed', contentType),
  scheduledBoosts: useBoosts('Scheduled', contentType),
})
