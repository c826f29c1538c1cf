import type { ESportsBoostedAccountStatus } from '@/base/enums'
import { read, write } from '@/store/operation'
import type { Translation, UnixSeconds } from '@/store/records/common'
import type { PromotionImages } from '@/store/records/promotion-common'

export type SportsBoostedAccountEntry = {
  id: number
  name?: string
  description?: Translation[]
  images?: PromotionImages
  status: ESportsBoostedAccountStatus
  expirationDate?: UnixSeconds
  boostedPercentage: number
  /** The largest stake that is boosted. */
  maxStake: number
}

export const sportsBoostedAccount = {
  GetSportsBoostedAccountOverview: read('/sports/boostedAccount/overview').list<SportsBoostedAccountEntry>(),
  ClaimSportsBoostedAccount: write('POST', '/sports/boostedAccount/claim/{boostedAccountId}'),
}
