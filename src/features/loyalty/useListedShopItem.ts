import { useGetLoyaltyShop, useGetLoyaltyShopMaxPurchasable } from '@/store/api/loyalty'

const fromCache = { query: { enabled: false } }

/** An item as the shop's lists hold it by now; those of limited items know what is left of them. */
export function useListedShopItem(shopItemId: string) {
  const limited = useGetLoyaltyShopMaxPurchasable(fromCache).data?.items ?? []
  const all = useGetLoyaltyShop(fromCache).data?.items ?? []
  return [...limited, ...all].find(item => item.shopItemId === shopItemId)
}
