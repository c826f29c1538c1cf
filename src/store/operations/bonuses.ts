import { paged, read, write } from '@/store/operation'
import type {
  ClaimableDepositBonus,
  PlaythroughBonusHistoryPage,
  PlaythroughBonusOverview,
} from '@/store/records/bonuses'

export const bonuses = {
  GetPlaythroughBonusOverview: read('/bonuses/playthrough/overview').answer<PlaythroughBonusOverview>(),
  GetPlaythroughBonusHistory: paged('/bonuses/playthrough/history', 'pageNumber')
    .query<{ pageSize?: number; pageNumber?: number }>()
    .answer<PlaythroughBonusHistoryPage>(),
  ActivatePlaythroughBonus: write('POST', '/bonuses/playthrough/{playthroughBonusId}/activate'),
  CancelPlaythroughBonus: write('PATCH', '/bonuses/playthrough/{playthroughBonusId}/cancel'),
  GetClaimableDepositBonuses: read('/bonuses/deposit/claimable')
    .query<Record<string, never>>()
    .answer<{ items: ClaimableDepositBonus[] }>(),
  CancelDepositBonus: write('PATCH', '/bonuses/deposit/{depositBonusId}/cancel'),
  CancelActiveBonus: write('POST', '/bonuses/active/cancel').answer<unknown>(),
  CancelAvailableBonus: write('POST', '/bonuses/available/{availableBonusId}/cancel').answer<unknown>(),
  GetPlaythroughBonusesByIds: read('/bonuses/playthroughs').query<Record<string, never>>().answer<unknown>(),
  GetBonusHistory: read('/bonuses/history').query<Record<string, never>>().answer<unknown>(),
  GetDepositBonusHistory: read('/bonuses/deposit/history').query<Record<string, never>>().answer<unknown>(),
}
