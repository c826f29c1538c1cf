import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'
import { LoyaltyOverviewScreen } from './LoyaltyOverviewScreen'
import { LoyaltyRanksScreenWithAuthentication } from './LoyaltyRanksScreenWithAuthentication'
import { PurchaseLoyaltyItemFormSheet } from './PurchaseLoyaltyItemFormSheet'
import { ZentmartItemScreenWithAuthentication } from './ZentmartItemScreenWithAuthentication'

export type LoyaltyRoutes = {
  LoyaltyOverview: { urlIdentifier: string }
  ShopItem: { shopItem: LoyaltyShopItem }
  LoyaltyRanks: NoParams
}

export type LoyaltySheetRoutes = { PurchaseLoyaltyItemFormSheet: { shopItemId: string } }

/** The club: ranks and the shop. */
export const LoyaltyNavigationStack = createScreens<LoyaltyRoutes>({
  LoyaltyOverview: { screen: () => LoyaltyOverviewScreen },
  ShopItem: {
    screen: () => ZentmartItemScreenWithAuthentication,
    options: ({ route }) => ({ title: route.params.shopItem.title }),
  },
  LoyaltyRanks: { screen: () => LoyaltyRanksScreenWithAuthentication, title: 'promo.loyalty.ranks.screenTitle' },
})

export const LoyaltyFormSheetNavigationStack = createScreens<LoyaltySheetRoutes>({
  PurchaseLoyaltyItemFormSheet: { screen: () => PurchaseLoyaltyItemFormSheet },
})
