import { PromotionFormSheetLayout } from '@/common/promotions/PromotionFormSheetLayout'
import { capitalize } from '@/core/base/capitalize'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { getGetCashbacksOverviewQueryKey } from '@/store/api/cashbacks'
import { CashbackSection } from './CashbackSection'

/** The cashbacks for games, over a running one. */
export function CashbackOverviewFormSheet() {
  const [cashbacksFeatureName = ''] = usePromotionNames(['CashbacksName'])
  return (
    <PromotionFormSheetLayout title={capitalize(cashbacksFeatureName)} reads={getGetCashbacksOverviewQueryKey()}>
      <CashbackSection contentType="Games" />
    </PromotionFormSheetLayout>
  )
}
