import type { ELoyaltyRank } from '@/store/enums'
import type { LoyaltyShopItem } from '@/store/records/loyalty'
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

const shop: LoyaltyShopItem[] = [
  { shopItemId: '201', title: '10 free spins', price: 45 },
  { shopItemId: '202', title: 'Voucher of € 10', price: 120.5 },
  { shopItemId: '203', title: 'Vault key', price: 30 },
  { shopItemId: '204', title: 'Cinema tickets', price: 900 },
  { shopItemId: '205', title: 'Weekend boost', price: 60, maxPurchasableQuantity: 2, remainingPurchases: 1 },
].map(item => ({
  ...item,
  image: {
    imageSourcePath: `https://cdn.casinos.example/banner/${encodeURIComponent(item.title)}`,
    thumbHash: null,
  },
  requiresPurchaseKey: item.shopItemId === '204',
  hasPurchaseKey: false,
}))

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
  GetLoyaltyShop: forPlayer(() => ({ items: shop })),
  GetLoyaltyShopMaxPurchasable: forPlayer(() => ({ items: shop.filter(item => 'maxPurchasableQuantity' in item) })),
  GetLoyaltyShopItemById: forPlayer(
    ({ path }) =>
      shop.find(({ shopItemId }) => shopItemId === path.shopItemId) ??
      new Refusal(404, { code: 404, message: 'No such item' }),
  ),
  PurchaseLoyaltyRewardV2: forPlayer(({ player, body }) => {
    const item = shop.find(({ shopItemId }) => Number(shopItemId) === body.itemId)
    if (!item) return refuseAs('ShopItemNotFound')
    if (item.requiresPurchaseKey) return refuseAs('NoValidPurchaseKey')
    if (item.price > player.promotions.loyalty.spendableLoyaltyCoins) return refuseAs('InsufficientBalance')
    player.promotions.loyalty.spendableLoyaltyCoins -= item.price
  }),
}
