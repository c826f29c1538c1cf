// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { vouchers } from '@/store/operations/vouchers'

export const {
  getGetVouchersUrl,
  useGetVouchersHook,
  getGetVouchersQueryKey,
  useGetVouchersQueryOptions,
  useGetVouchers,
  getGetVouchersInfiniteQueryKey,
  useGetVouchersInfiniteQueryOptions,
  useGetVouchersInfinite,
  getRedeemVoucherUrl,
  useRedeemVoucherHook,
  getRedeemVoucherMutationKey,
  useRedeemVoucherMutationOptions,
  useRedeemVoucher,
} = createFamily(vouchers)
