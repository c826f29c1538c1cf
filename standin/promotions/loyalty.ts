import type { LoyaltyShopItem } from '@/store/operations/loyalty'
import type { EActionSubType } from '../../src/base/enums'
import type { Reward } from './giveReward'
import { DAY, HOUR, inSeconds, MINUTE, picture } from './parts'

type More = Partial<LoyaltyShopItem>

const createShop = (): LoyaltyShopItem[] => {
  const items: [title: string, price: number, more?: More][] = [
    ['25 free spins', 45],
    ['Scratch card', 12.341, { maxPurchasableQuantity: 5, remainingPurchases: 5 }],
    ['€10 voucher', 120.5],
    ['Weekend boost', 60],
    ['Royal table seat', 250, { expiryDate: inSeconds(2 * DAY + 3 * HOUR + 5 * MINUTE) }],
    ['Golden vault key', 30, { requiresPurchaseKey: true, hasPurchaseKey: true }],
    [
      'Tickets to the gala night',
      90,
      { requiresPurchaseKey: true, claimSource: { type: 'PromotionalCalendar', link: '/en/promo-calendar' } },
    ],
    ['Rocket cashback', 85],
    ['100 free spins', 160],
    ['Treasure bundle', 75, { maxPurchasableQuantity: 3, remainingPurchases: 0 }],
    ['Fruit basket', 220, { expiryDate: inSeconds(5 * HOUR) }],
    ['Signed penalty ball', 1500],
    ['Moonlight dinner', 2400],
    ['Harbour cruise for two', 4800],
  ]
  return items.map(([title, price, more], index) => ({
    shopItemId: String(201 + index),
    title,
    price,
    image: picture(title),
    requiresPurchaseKey: false,
    hasPurchaseKey: false,
    ...more,
  }))
}

/** What items turn into once they are bought; the others come by post. */
export const purchases: Partial<Record<string, [EActionSubType, Reward?]>> = {
  '25 free spins': ['AwardFreeSpins', { amount: 25 }],
  'Scratch card': ['AwardFreeCash', { amount: 2 }],
  '€10 voucher': ['AwardVoucher'],
  'Weekend boost': ['AwardBoost', { name: 'Weekend boost' }],
  'Golden vault key': ['AwardVaultTokens', { amount: 1 }],
  'Rocket cashback': ['AwardCashback', { name: 'Rocket cashback' }],
  '100 free spins': ['AwardFreeSpins', { amount: 100 }],
}

/** A player's points in the club, and its shop as it is for that player. */
export const createLoyalty = () => ({ rankLoyaltyCoins: 1250, spendableLoyaltyCoins: 340.5, shop: createShop() })
