import { IconSource } from '@/design-system/icons'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'

/** Marks an item that takes a key to buy; the lock is open once the player has it. */
export function getLockIcon({ requiresPurchaseKey, hasPurchaseKey }: LoyaltyShopItem) {
  if (!requiresPurchaseKey) return undefined
  return hasPurchaseKey ? IconSource.LockOpen : IconSource.Lock
}
