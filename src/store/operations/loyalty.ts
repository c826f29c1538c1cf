import { read, write } from '@/store/operation'
import type {
  LoyaltyRankTier,
  LoyaltyShop,
  LoyaltyShopItem,
  LoyaltyStatus,
  PurchaseLoyaltyRewardRequest,
} from '@/store/records/loyalty'

export const loyalty = {
  GetLoyaltyStatus: read('/loyalty/loyaltystatus').answer<LoyaltyStatus>(),
  /** One tier per rank, lowest first. */
  GetLoyaltyOverview: read('/loyalty/loyaltyoverview').answer<LoyaltyRankTier[]>(),
  GetLoyaltyShop: read('/loyalty/loyaltyshop').answer<LoyaltyShop>(),
  /** The items of which a player may buy only so many. */
  GetLoyaltyShopMaxPurchasable: read('/loyalty/loyaltyshop/max-purchasable').answer<LoyaltyShop>(),
  GetLoyaltyShopItemById: read('/loyalty/loyaltyshopItems/{shopItemId}').answer<LoyaltyShopItem>(),
  PurchaseLoyaltyRewardV2: write('POST', '/loyalty/purchase/v2').body<PurchaseLoyaltyRewardRequest>(),
  GetLoyaltyShippingAddress: read('/loyalty/shipping-address').answer<unknown>(),
  GetLoyaltyShopTaxonomy: read('/loyalty/loyaltyshop/taxonomy').answer<unknown>(),
  GetLoyaltySpendablePointsExpiries: read('/loyalty/spendable-points/expiries').answer<unknown>(),
}
