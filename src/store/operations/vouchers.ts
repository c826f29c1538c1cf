import { paged, write } from '@/store/operation'
import type { VouchersPage } from '@/store/records/vouchers'

export const vouchers = {
  GetVouchers: paged('/vouchers', 'currentPageNumber')
    .query<{ resultsPerPage?: number; currentPageNumber?: number }>()
    .answer<VouchersPage>(),
  RedeemVoucher: write('POST', '/vouchers/{voucherCode}'),
}
