import type { ELoyaltyRank } from '../../src/base/enums'
import { giveReward } from '../promotions/giveReward'
import { purchases } from '../promotions/loyalty'
import { type Handlers, Refusal, refuseAs } from './call'
import { forPlayer } from './forPlayer'

const ranks: [rankName: ELoyaltyRank, from: number][] = [
  ['Standard', 0],
  ['Bronze', 100],
  ['Silver', 1000],
  ['Gold', 5000],
  ['Platinum', 20_000],
  ['Diamond', 75_000],
  ['VIP', 250_000],
]

export const loyalty: Handlers = {
  GetLoyaltyStatus: forPlayer(({ player }) => {
    const { rankLoyaltyCoins, spendableLoyaltyCoins } = player.promotions.loyalty
    const next = ranks.find(([, from]) => from > rankLoyaltyCoins)
    return {
      rankName: player.balance.loyaltyRank,
      rankLoyaltyCoins,
      pointsToNextRank: next ? next[1] - rankLoyaltyCoins : 0,
      spendableLoyaltyCoins,
      updatedOn: Math.floor(Date.now() / 1000),
    }
  }),
  GetLoyaltyOverview: forPlayer(() =>
    ranks.map(([rankName, from], index) => ({
      rankName,
      pointsLowerBound: from,
      pointsUpperbound: ranks[index + 1]?.[1] ?? 0,
    })),
  ),
  GetLoyaltyShop: forPlayer(({ player }) => ({ items: player.promotions.loyalty.shop })),
  GetLoyaltyShopMaxPurchasable: forPlayer(({ player }) => ({
    items: player.promotions.loyalty.shop.filter(item => 'maxPurchasableQuantity' in item),
  })),
  GetLoyaltyShopItemById: forPlayer(
    ({ player, path }) =>
      player.promotions.loyalty.shop.find(({ shopItemId }) => shopItemId === path.shopItemId) ??
      new Refusal(404, { code: 404, message: 'No such item' }),
  ),
  PurchaseLoyaltyRewardV2: forPlayer(({ player, body }) => {
    const { promotions } = player
    const item = promotions.loyalty.shop.find(({ shopItemId }) => Number(shopItemId) === body.itemId)
    if (!item) return refuseAs('ShopItemNotFound')
    if (item.requiresPurchaseKey && !item.hasPurchaseKey) return refuseAs('NoValidPurchaseKey')
    if (item.expiryDate && item.expiryDate * 1000 < Date.now()) return refuseAs('ShopItemExpired')
    if (item.remainingPurchases === 0) return refuseAs('MaxPurchaseQuantityReached')
    if (item.price > promotions.loyalty.spendableLoyaltyCoins) return refuseAs('InsufficientBalance')
    promotions.loyalty.spendableLoyaltyCoins -= item.price
    if (item.remainingPurchases) item.remainingPurchases--
    const [subType, reward] = purchases[item.title] ?? []
    if (subType) giveReward(player, subType, reward)
  }),
}
