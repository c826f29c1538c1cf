import type { EVoucherStatus } from '@/base/enums'
import { paged, write } from '@/store/operation'
import type { PagingDetails, UnixSeconds } from '@/store/records/common'

export type VoucherEntry = {
  voucherId: number
  amount: number
  /** Absent or 0: the voucher does not expire. */
  expiresOn?: UnixSeconds
  status: EVoucherStatus
  code: string
}

export type VouchersPage = {
  data?: VoucherEntry[]
  pagingDetails?: PagingDetails
}

export const vouchers = {
  GetVouchers: paged('/vouchers', 'currentPageNumber')
    .query<{ resultsPerPage?: number; currentPageNumber?: number }>()
    .answer<VouchersPage>(),
  RedeemVoucher: write('POST', '/vouchers/{voucherCode}'),
}
