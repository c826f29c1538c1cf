import { useGetLoyaltyShop, useGetLoyaltyShopMaxPurchasable } from '@/store/api/loyalty'

const fromCache = { query: { enabled: false } }

/** An item as the shop's lists now have it. The limited items come first: only their records say how many are left. */
export function useListedShopItem(shopItemId: string) {
  const limited = useGetLoyaltyShopMaxPurchasable(fromCache).data?.items ?? []
  const all = useGetLoyaltyShop(fromCache).data?.items ?? []
  return [...limited, ...all].find(item => item.shopItemId === shopItemId)
}
