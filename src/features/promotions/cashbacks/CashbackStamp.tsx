import { useLoyaltyCurrencyImage } from '@/common/loyalty/useLoyaltyCurrencyImage'
import { PromotionStamp } from '@/common/promotions/cards/PromotionStamp'
import { IconSource } from '@/design-system/icons'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { useAccruedCashbackLabel } from './useAccruedCashbackLabel'

/** What a running cashback has earned, with the picture of its currency. */
export function CashbackStamp({ cashback }: { cashback: CashbackOverviewEntry }) {
  const label = useAccruedCashbackLabel(cashback)
  const currencyImage = useLoyaltyCurrencyImage()?.imageSourcePath
  return cashback.payoutType === 'LoyaltySpendablePoints' ? (
    <PromotionStamp icon={IconSource.Coins} imageSource={currencyImage} label={label} />
  ) : (
    <PromotionStamp icon={IconSource.Wallet} label={label} />
  )
}
