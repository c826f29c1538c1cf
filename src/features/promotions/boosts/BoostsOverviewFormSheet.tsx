import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetBoostsOverviewV2QueryKey } from '@/store/api/boosts'
import { PromotionFormSheetLayout } from '../overview/PromotionFormSheetLayout'
import { BoostsSection } from './BoostsSection'

/** The boosts for games, over a running one. */
export function BoostsOverviewFormSheet() {
  const { t } = useTranslation()
  const [boostsFeatureName = ''] = usePromotionNames(['BoostsName'])
  return (
    <PromotionFormSheetLayout title={capitalize(boostsFeatureName)} reads={getGetBoostsOverviewV2QueryKey()}>
      <BoostsSection
        contentType="Games"
        group="games.widget.boosts"
        empty={{
          title: t('games.widget.boosts.boostEmptyStateTitle', { boostsFeatureName }),
          description: t('games.widget.boosts.boostEmptyStateDescription', { boostsFeatureName }),
        }}
      />
    </PromotionFormSheetLayout>
  )
}
