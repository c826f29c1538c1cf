import type { EFreeSpinsStatus, EFreeSpinsType } from '@/store/enums'
import type { PagingDetails, UnixSeconds } from './common'
import type { GameV2 } from './games'
import type { PromotionImages } from './promotion-common'

export type FreeSpinsAward = {
  id: number
  freeSpinsType: EFreeSpinsType
  status: EFreeSpinsStatus
  game?: GameV2
  /** When present, the spins are played on any game of this filter. */
  contentFilter?: { id: number }
  numberOfSpinsAwarded: number
  numberOfSpinsUsed: number
  stakePerSpin: number
  /** The budget of a flexible award; absent counts as 0. */
  totalValue?: number
  /** The end of the award, or of the time left to claim it. */
  expiryDate?: UnixSeconds
  countdownDurationInSeconds?: number
  images?: PromotionImages
  currentWinnings?: number
}

export type FreeSpinsHistoryPage = {
  results?: FreeSpinsAward[]
  pagingDetails: PagingDetails
}
