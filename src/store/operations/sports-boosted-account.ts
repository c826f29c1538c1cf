import { read, write } from '@/store/operation'
import type { SportsBoostedAccountEntry } from '@/store/records/sports-boosted-account'

export const sportsBoostedAccount = {
  GetSportsBoostedAccountOverview: read('/sports/boostedAccount/overview').answer<SportsBoostedAccountEntry[]>(),
  ClaimSportsBoostedAccount: write('POST', '/sports/boostedAccount/claim/{boostedAccountId}'),
}
