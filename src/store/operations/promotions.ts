import { read, write } from '@/store/operation'
import type { PromotionCounts, PromotionsCancelledOnWithdrawal } from '@/store/records/promotions'

export const promotions = {
  GetPromotionCounts: read('/promotions/promotionCounts').answer<PromotionCounts>(),
  GetPromotionsCancelledOnWithdrawal: read('/promotions/withdrawal/status').answer<PromotionsCancelledOnWithdrawal>(),
  GetFenrookHighRtpSpins: read('/promotions/fenrook/high-rtp-spins').answer<unknown>(),
  PlayFenrookHighRtpSpins: write('POST', '/promotions/fenrook/high-rtp-spins/play')
    .body<object>()
    .query<Record<string, never>>()
    .answer<unknown>(),
}
