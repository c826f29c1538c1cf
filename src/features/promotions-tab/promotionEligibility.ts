import { ELoyaltyRank } from '@/base/enums'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'

export type Viewer = { isLoggedIn: boolean; rankName?: ELoyaltyRank; hasDeposited?: boolean }

/** Whether editors mean a promotion for this player; visitors see what the lowest rank sees. */
export function isPromotionItemEligible(
  { loyaltyRanks, showBeforeFirstDeposit }: Pick<PromotionItemFragment, 'loyaltyRanks' | 'showBeforeFirstDeposit'>,
  { isLoggedIn, rankName, hasDeposited = false }: Viewer,
) {
  const isForRank = (rank?: ELoyaltyRank) => !loyaltyRanks?.length || loyaltyRanks.some(({ code }) => code === rank)
  if (!isLoggedIn) return isForRank(ELoyaltyRank.Standard)
  return showBeforeFirstDeposit ? !hasDeposited : isForRank(rankName)
}
