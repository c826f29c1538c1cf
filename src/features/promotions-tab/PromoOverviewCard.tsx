import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { useBalance } from '@/core/account/useBalance'
import type { PromotionItemFragment } from '@/core/contentful/documents/pages'
import { useAuthStore } from '@/login/useAuthStore'
import { getPromoPeriod } from './calendar/promoCalendar'
import { LoyaltyCard } from './LoyaltyCard'
import { PromotionCard } from './PromotionCard'
import { PromotionCardBadge } from './PromotionCardBadge'
import { isClubItem } from './promotionItems'

/** A promotion with what waits for the player behind it. */
export function PromoOverviewCard({ item }: { item: PromotionItemFragment }) {
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { data: balance } = useBalance()
  const counts = usePromotionCounts({ enabled: isLoggedIn })
  const badge = (
    <PromotionCardBadge
      startsAt={getPromoPeriod(item).start}
      pageType={item.link?.page?.pageType}
      tokens={balance?.promoTokens}
      boosterPacksLeft={counts?.boosterPacksLeft}
    />
  )
  return (
    <View style={styles.card}>
      {isClubItem(item) ? (
        <LoyaltyCard rank={balance?.loyaltyRank} item={item} />
      ) : (
        <PromotionCard item={item} Badge={badge} />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ card: { margin: gridSize() } }))
