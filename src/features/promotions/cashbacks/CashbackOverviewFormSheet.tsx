import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { getGetCashbacksOverviewQueryKey } from '@/store/api/cashbacks'
import { PromotionFormSheetLayout } from '../overview/PromotionFormSheetLayout'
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
