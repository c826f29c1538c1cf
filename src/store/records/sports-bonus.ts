import type { ESportsBonusStatus, ESportsBonusType } from '@/store/enums'
import type { Translation, UnixSeconds } from './common'
import type { PromotionImages } from './promotion-common'

export type SportsBonusAccount = {
  id: number
  status: ESportsBonusStatus
  expirationDate: UnixSeconds
  images?: PromotionImages
  initialBalance?: number
  minimumOdds?: number
  isCancellable?: boolean
  bonusCampaign?: SportsBonusCampaign
}

export type SportsBonusCampaign = {
  name: string
  bonusType: ESportsBonusType
  isConditional?: boolean
  /** The condition of a conditional bonus. */
  conditionHintMessage?: Translation[]
  maxBonusAmount?: number
}
