import type { ESportsBoostedAccountStatus } from '@/store/enums'
import type { Translation, UnixSeconds } from './common'
import type { PromotionImages } from './promotion-common'

export type SportsBoostedAccountEntry = {
  id: number
  name?: string
  description?: Translation[]
  images?: PromotionImages
  status: ESportsBoostedAccountStatus
  expirationDate: UnixSeconds
  boostedPercentage: number
  /** The largest stake that is boosted. */
  maxStake: number
}
