import { paged, read, write } from '@/store/operation'
import type {
  PendingWithdrawalsPage,
  StartWithdrawalRequest,
  StartWithdrawalResult,
  WithdrawalInfoV2,
} from '@/store/records/withdrawals'

export const withdrawals = {
  GetWithdrawalInfoV2: read('/v2/withdrawals').query<Record<string, never>>().answer<WithdrawalInfoV2>(),
  StartWithdrawalV2: write('POST', '/v2/withdrawals').body<StartWithdrawalRequest>().answer<StartWithdrawalResult>(),
  GetPendingWithdrawals: paged('/withdrawals/pending', 'pageNumber')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<PendingWithdrawalsPage>(),
  GetWithdrawalsPendingFirst: read('/withdrawals').query<Record<string, never>>().answer<unknown>(),
  GetAutomaticWithdrawalUserState: read('/v2/withdrawals/automatic').answer<unknown>(),
}
