import { mapRead } from '@/core/reading/mapRead'
import { useGetSportsBonusOverview } from '@/store/api/sports-bonus'
import { isDepositBonus, isFreeBet } from './sportPromotionGroups'

/** The player's sports bonuses, by the two kinds that the app shows apart. */
export function useSportBonuses(enabled = true) {
  const read = useGetSportsBonusOverview({ query: { enabled } })
  return {
    freeBets: mapRead(read, all => all.filter(isFreeBet)),
    bonuses: mapRead(read, all => all.filter(isDepositBonus)),
  }
}
