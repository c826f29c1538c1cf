import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Accordion } from '@/design-system/components/Accordion'
import { useTranslation } from '@/i18n/useTranslation'
import { BoostIconsExplanation } from './BoostIconsExplanation'

/** The explanation of the icons, below the cards. */
export function BoostIconsLegend() {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  return (
    <Accordion title={t('profile.promotions.boosts.iconsExplanationHeader', { boostFeatureName })}>
      <BoostIconsExplanation />
    </Accordion>
  )
}
