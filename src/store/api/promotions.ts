// Written by `npm run api` from the tables of operations. Change those.

import { createFamily } from '@/store/family'
import { promotions } from '@/store/operations/promotions'

export const {
  getGetPromotionCountsUrl,
  useGetPromotionCountsHook,
  getGetPromotionCountsQueryKey,
  useGetPromotionCountsQueryOptions,
  useGetPromotionCounts,
  getGetPromotionsCancelledOnWithdrawalUrl,
  useGetPromotionsCancelledOnWithdrawalHook,
  getGetPromotionsCancelledOnWithdrawalQueryKey,
  useGetPromotionsCancelledOnWithdrawalQueryOptions,
  useGetPromotionsCancelledOnWithdrawal,
  getGetFenrookHighRtpSpinsUrl,
  useGetFenrookHighRtpSpinsHook,
  getGetFenrookHighRtpSpinsQueryKey,
  useGetFenrookHighRtpSpinsQueryOptions,
  useGetFenrookHighRtpSpins,
  getPlayFenrookHighRtpSpinsUrl,
  usePlayFenrookHighRtpSpinsHook,
  getPlayFenrookHighRtpSpinsMutationKey,
  usePlayFenrookHighRtpSpinsMutationOptions,
  usePlayFenrookHighRtpSpins,
} = createFamily(promotions)
