import { useTranslation } from '@/i18n/useTranslation'
import { getGetPlaythroughBonusOverviewQueryKey } from '@/store/api/bonuses'
import { PromotionFormSheetLayout } from '../overview/PromotionFormSheetLayout'
import { PlaythroughBonusesSection } from './PlaythroughBonusesSection'

/** The player's bonuses, over a running game. */
export function PlaythroughBonusesFormSheet() {
  const { t } = useTranslation()
  return (
    <PromotionFormSheetLayout
      title={t('games.widget.playthroughBonusesListItemTitle')}
      reads={getGetPlaythroughBonusOverviewQueryKey()}
    >
      <PlaythroughBonusesSection />
    </PromotionFormSheetLayout>
  )
}
