import type { ESportsBonusStatus, ESportsBonusType } from '@/base/enums'
import { read, write } from '@/store/operation'
import type { Translation, UnixSeconds } from '@/store/records/common'
import type { PromotionImages } from '@/store/records/promotion-common'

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

export const sportsBonus = {
  GetSportsBonusOverview: read('/sports/bonus/overview').list<SportsBonusAccount>(),
  ClaimSportsBonus: write('POST', '/sports/bonus/claim/{bonusAccountId}'),
  CancelSportsBonusAccount: write('PUT', '/sports/bonus/{bonusAccountId}/cancel'),
}
