import type { ECashbackStatus, EContentType } from '@/base/enums'
import { mapRead } from '@/core/reading/mapRead'
import { readAllPages } from '@/core/reading/readAllPages'
import { useGetCashbacksOverview, useGetCashbacksOverviewHook } from '@/store/api/cashbacks'

function useCashbacks(status: ECashbackStatus, contentType?: EContentType) {
  const params = { status, contentType, sortOrder: 'ascending' } as const
  const readPage = useGetCashbacksOverviewHook()
  const read = useGetCashbacksOverview(params, {
    query: {
      queryFn: ({ signal }) =>
        readAllPages(
          currentPage => readPage({ ...params, pageSize: 100, currentPage }, { signal }),
          'cashbacksOverview',
          ({ id }) => id,
        ),
    },
  })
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
