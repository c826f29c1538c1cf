import { mapRead } from '@/core/reading/mapRead'
import { useGetCashbacksOverview } from '@/store/api/cashbacks'
import type { ECashbackStatus, EContentType } from '@/store/enums'

function useCashbacks(status: ECashbackStatus, contentType?: EContentType) {
  const read = useGetCashbacksOverview({ status, contentType, sortOrder: 'ascending' })
  return {
    ...mapRead(read, ({ cashbacksOverview }) => cashbacksOverview ?? []),
    lastUpdated: read.data?.lastUpdatedTimestamp,
  }
}

/** The cashbacks that a player has or can have now. */
export const useCashbackSectionState = (contentType?: EContentType) => ({
  active: useCashbacks('Active', contentType),
  unclaimed: useCashbacks('Unclaimed', contentType),
  scheduled: useCashbacks('Scheduled', contentType),
  awaitingWin: useCashbacks('AwaitingWin', contentType),
})
