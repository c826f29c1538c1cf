import type { ELoyaltyRank, ELoyaltyShopItemClaimSourceType } from '@/base/enums'
import { read, write } from '@/store/operation'
import type { MediaReference, UnixSeconds } from '@/store/records/common'

export type LoyaltyStatus = {
  /** Absent while the player has no rank. */
  rankName?: ELoyaltyRank
  /** Points that count for the rank. */
  rankLoyaltyCoins?: number
  pointsToNextRank?: number
  /** The currency of the loyalty shop; absent counts as 0. */
  spendableLoyaltyCoins?: number
  updatedOn?: UnixSeconds
}

export type LoyaltyRankTier = {
  rankName: ELoyaltyRank
  pointsLowerBound?: number
  /** Spelt so by the back end. */
  pointsUpperbound?: number
}

export type LoyaltyShopItem = {
  /** Travels as a whole number in a purchase. */
  shopItemId: string
  title: string
  /** In the loyalty currency, with decimals. */
  price: number
  image?: MediaReference
  /** The end of the sale. */
  expiryDate?: UnixSeconds
  requiresPurchaseKey?: boolean
  hasPurchaseKey?: boolean
  /** Where a missing purchase key is obtained. */
  claimSource?: { type: ELoyaltyShopItemClaimSourceType; link: string }
  /** Its presence, not its value, marks a limited item. */
  maxPurchasableQuantity?: number
  remainingPurchases?: number
}

export type LoyaltyShop = {
  items?: LoyaltyShopItem[]
}

export type PurchaseLoyaltyRewardRequest = {
  itemId: number
}

export const loyalty = {
  GetLoyaltyStatus: read('/loyalty/loyaltystatus').answer<LoyaltyStatus>(),
  /** One tier per rank, lowest first. */
  GetLoyaltyOverview: read('/loyalty/loyaltyoverview').list<LoyaltyRankTier>(),
  GetLoyaltyShop: read('/loyalty/loyaltyshop').answer<LoyaltyShop>(),
  /** The items that a player may buy only a limited number of times. */
  GetLoyaltyShopMaxPurchasable: read('/loyalty/loyaltyshop/max-purchasable').answer<LoyaltyShop>(),
  GetLoyaltyShopItemById: read('/loyalty/loyaltyshopItems/{shopItemId}').answer<LoyaltyShopItem>(),
  PurchaseLoyaltyRewardV2: write('POST', '/loyalty/purchase/v2').body<PurchaseLoyaltyRewardRequest>(),
  GetLoyaltyShippingAddress: read('/loyalty/shipping-address').answer<unknown>(),
  GetLoyaltyShopTaxonomy: read('/loyalty/loyaltyshop/taxonomy').answer<unknown>(),
  GetLoyaltySpendablePointsExpiries: read('/loyalty/spendable-points/expiries').answer<unknown>(),
}
