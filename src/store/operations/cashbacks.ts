import type { ECashbackStatus, EContentType, ESortOrder } from '@/store/enums'
import { paged, write } from '@/store/operation'
import type { CashbacksOverview } from '@/store/records/cashbacks'

export const cashbacks = {
  GetCashbacksOverview: paged('/cashbacks/overview', 'currentPage')
    .query<{
      status?: ECashbackStatus
      contentType?: EContentType
      sortOrder?: ESortOrder
      pageSize?: number
      currentPage?: number
    }>()
    .answer<CashbacksOverview>(),
  ActivateCashback: write('POST', '/cashbacks/{cashbackUserStateId}/activate'),
  CancelCashback: write('POST', '/cashbacks/{cashbackUserStateId}/cancel'),
}
