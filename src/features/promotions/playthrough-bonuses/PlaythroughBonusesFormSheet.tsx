import { PromotionsFormSheet } from '@/common/promotions/PromotionsFormSheet'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetPlaythroughBonusOverviewQueryKey } from '@/store/api/bonuses'
import { PlaythroughBonusesSection } from './PlaythroughBonusesSection'

/** The player's bonuses, over a running game. */
export function PlaythroughBonusesFormSheet() {
  const { t } = useTranslation()
  return (
    <PromotionsFormSheet
      title={t('games.widget.playthroughBonusesListItemTitle')}
      reads={getGetPlaythroughBonusOverviewQueryKey()}
    >
      <PlaythroughBonusesSection />
    </PromotionsFormSheet>
  )
}
