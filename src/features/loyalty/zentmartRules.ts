import type { LoyaltyShopItem } from '@/store/operations/loyalty'

const MAX_PATTERN_LENGTH = 200
const MAX_TITLE_LENGTH = 100

/**
 * The test for an editor's regular expression. What does not compile, or might search for minutes because it repeats a
 * whole group, lets every title pass.
 */
function getTitleTest(pattern: string): (title: string) => boolean {
  if (pattern.length > MAX_PATTERN_LENGTH || /\)[*+{]/.test(pattern)) return () => true
  try {
    const expression = new RegExp(pattern)
    return title => expression.test(title.slice(0, MAX_TITLE_LENGTH))
  } catch {
    return () => true
  }
}

/** In milliseconds. */
export const getShopItemEnd = (item?: LoyaltyShopItem) => (item?.expiryDate || Infinity) * 1000

/**
 * The two items to suggest of those still for sale: the dearest that the player can afford, else the cheapest.
 * An empty entry stands for an item on its way.
 */
export function getZentmartSuggestions(
  items: readonly (LoyaltyShopItem | undefined)[],
  pattern: string,
  zentils: number,
  now: number,
) {
  const isMatch = getTitleTest(pattern)
  return items
    .filter(item => !item || (isMatch(item.title ?? '') && getShopItemEnd(item) > now))
    .sort((a, b) => {
      if (!a || !b) return Number(!a) - Number(!b)
      return a.price <= zentils && b.price <= zentils ? b.price - a.price : a.price - b.price
    })
    .slice(0, 2)
}

/** Whether a player may buy only a limited number of this item. Such items have this field, whatever its value is. */
export const isLimited = (item: LoyaltyShopItem) => 'maxPurchasableQuantity' in item
