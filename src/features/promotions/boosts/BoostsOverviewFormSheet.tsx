import { PromotionFormSheetLayout } from '@/common/promotions/PromotionFormSheetLayout'
import { capitalize } from '@/core/base/capitalize'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetBoostsOverviewV2QueryKey } from '@/store/api/boosts'
import { BoostsSection } from './BoostsSection'

/** The boosts for games, over a running one. */
export function BoostsOverviewFormSheet() {
  const { t } = useTranslation()
  const [boostsFeatureName = ''] = usePromotionNames(['BoostsName'])
  return (
    <PromotionFormSheetLayout title={capitalize(boostsFeatureName)} reads={getGetBoostsOverviewV2QueryKey()}>
      <BoostsSection
        contentType="Games"
        empty={{
          title: t('games.widget.boosts.boostEmptyStateTitle', { boostsFeatureName }),
          description: t('games.widget.boosts.boostEmptyStateDescription', { boostsFeatureName }),
        }}
      />
    </PromotionFormSheetLayout>
  )
}
