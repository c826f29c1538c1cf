import type { QueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { waitAtMost } from '@/base/time/waitAtMost'
import { useLoyaltyStatus } from '@/common/loyalty/useLoyaltyStatus'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { usePostHogClient } from '@/core/analytics/usePostHogClient'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useFreshTerms } from '@/core/reading/useFreshTerms'
import { rememberPayment } from '@/core/writing/sentWrites'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetBoosterPackOverviewQueryKey } from '@/store/api/booster-packs'
import { useGetLoyaltyStatusHook, usePurchaseLoyaltyRewardV2Hook } from '@/store/api/loyalty'
import { getGetNotificationsV3QueryKey } from '@/store/api/notifications'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'

/** Without a fresh answer the balance at hand has to do. */
const PATIENCE_MS = 3000

/** Sums of points may be off by a hair. */
const isSame = (points: number, others: number) => Math.abs(points - others) < 0.0005

/** An item may turn into any promotion or money, of which a notification tells. */
const refreshPurchases = (client: QueryClient) =>
  Promise.all([
    refreshPromotions(client),
    refreshMoney(client),
    client.invalidateQueries({ queryKey: getGetNotificationsV3QueryKey() }),
    client.invalidateQueries({ queryKey: getGetBoosterPackOverviewQueryKey() }),
  ])

/** Buys an item of the loyalty shop. Only one purchase runs at a time, even if the sheet is closed and opened again. */
export function usePurchaseLoyaltyReward(shopItem: LoyaltyShopItem, onPurchased: () => unknown) {
  const { t } = useTranslation()
  const analytics = usePostHogClient()
  const isFree = usePromotionFrozenGuard()
  const { data: status } = useLoyaltyStatus()
  const purchase = usePurchaseLoyaltyRewardV2Hook()
  const readStatus = useGetLoyaltyStatusHook()
  const readCoins = async () => (await readStatus()).spendableLoyaltyCoins ?? 0
  const [loyaltySpendablePointName = '', loyaltySpendablePointsName = '', loyaltyProgram = '', loyaltyShopName = ''] =
    usePromotionNames(['LoyaltySpendablePoint', 'LoyaltySpendablePoints', 'LoyaltyProgram', 'LoyaltyShop'])
  const { shopItemId, title, price, expiryDate = 0 } = shopItem
  const [errorMessage, setErrorMessage] = useState<string>()
  const areTermsAsShown = useFreshTerms([title, price], refreshPromotions, [expiryDate * 1000])

  /** The balance at hand may lack what was earned since. Where none can be read, the back end alone decides. */
  async function canAfford() {
    if (!status || price <= (status.spendableLoyaltyCoins ?? 0)) return true
    if (price <= (await readCoins().catch(() => Infinity))) return true
    setErrorMessage(t('promo.loyalty.shopItem.insufficientFundsErrorMessage', { loyaltySpendablePointName }))
    return false
  }

  const { run, isRunning } = useWrite<void, Pick<LoyaltyShopItem, 'shopItemId' | 'title' | 'price'>, number>({
    changes: ['loyaltyPurchase'],
    isPayment: true,
    guard: async () => isFree() && (await areTermsAsShown()) && (await canAfford()),
    run: ({ shopItemId }) => purchase({ itemId: Number.parseInt(shopItemId, 10) }),
    lookUp: {
      sentPayments: rememberPayment('loyalty-purchase'),
      before: async () =>
        (await waitAtMost(
          PATIENCE_MS,
          readCoins().catch(() => undefined),
        )) ??
        status?.spendableLoyaltyCoins ??
        0,
      // Points may also be earned or expire meanwhile.
      async find({ price }, coins) {
        const spent = coins - (await readCoins())
        if (isSame(spent, price)) return true
        return isSame(spent, 0) ? false : 'unclear'
      },
    },
    toastId: 'PurchaseLoyaltyRewardToast',
    success: (_, { title }) => t('promo.loyalty.shopItem.purchaseItemSuccessMessage', { title }),
    refusal: {
      group: 'promo.loyalty.shopItem.purchaseLoyaltyRewardBadRequestType',
      general: 'promo.loyalty.shopItem.purchaseGeneralErrorMessage',
      values: { title, loyaltyProgram, loyaltySpendablePointsName, loyaltyShopName },
    },
    showRefusal: setErrorMessage,
    refresh: refreshPurchases,
    onSuccess(_, { shopItemId, title }) {
      analytics?.capture('loyalty_item_purchased', { shop_item_id: shopItemId, title })
      onPurchased()
    },
  })

  function buy() {
    setErrorMessage(undefined)
    return run({ shopItemId, title, price })
  }
  return { run: buy, isRunning, errorMessage }
}
