import { read, write } from '@/store/operation'
import type { SportsBonusAccount } from '@/store/records/sports-bonus'

export const sportsBonus = {
  GetSportsBonusOverview: read('/sports/bonus/overview').answer<SportsBonusAccount[]>(),
  ClaimSportsBonus: write('POST', '/sports/bonus/claim/{bonusAccountId}'),
  CancelSportsBonusAccount: write('PUT', '/sports/bonus/{bonusAccountId}/cancel'),
}
