import type { EFreeSpinsStatus, EFreeSpinsType } from '@/base/enums'
import { paged, read, write } from '@/store/operation'
import type { PagingDetails, UnixSeconds } from '@/store/records/common'
import type { PromotionImages } from '@/store/records/promotion-common'
import type { GameV2 } from './games'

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
  pagingDetails?: PagingDetails
}

export const freeSpins = {
  GetFreeSpins: read('/freespins/overview').list<FreeSpinsAward>(),
  GetFreeSpinsHistory: paged('/freespins/history', 'pageNumber')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<FreeSpinsHistoryPage>(),
  GetFreeSpinsById: read('/freespins/{freeSpinId}').answer<FreeSpinsAward>(),
  ClaimFreeSpins: write('POST', '/freespins/claim/{freeSpinsId}'),
}
