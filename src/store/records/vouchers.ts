import type { EVoucherStatus } from '@/store/enums'
import type { PagingDetails, UnixSeconds } from './common'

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
  pagingDetails: PagingDetails
}
