import { mapRead } from '@/core/reading/mapRead'
import { useGetBoostsOverviewV2 } from '@/store/api/boosts'
import type { EBoostStatus, EContentType } from '@/store/enums'

/** The boosts of one status. The status is added to each boost, because its record lacks it. */
function useBoosts(status: EBoostStatus, contentType?: EContentType) {
  const read = useGetBoostsOverviewV2({ status, contentType, sortOrder: 'ascending' })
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
