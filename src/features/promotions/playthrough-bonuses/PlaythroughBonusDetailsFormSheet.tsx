import { StyleSheet } from 'react-native-unistyles'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { useCloseWhenGone } from '@/common/promotions/useCloseWhenGone'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetPlaythroughBonusOverviewQueryKey } from '@/store/api/bonuses'
import { PlaythroughBonusActionButton } from './PlaythroughBonusActionButton'
import { PlaythroughBonusCancelButton } from './PlaythroughBonusCancelButton'
import { PlaythroughBonusDetailsInfoFields } from './PlaythroughBonusDetailsInfoFields'
import { PlaythroughBonusDetailsTiming } from './PlaythroughBonusDetailsTiming'
import { usePlaythroughBonuses } from './usePlaythroughBonuses'
import { usePlaythroughBonusInformation } from './usePlaythroughBonusInformation'

/** Everything about one bonus, which may have been activated on its card meanwhile, or have ended. */
export function PlaythroughBonusDetailsFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const opened = useParams('PlaythroughBonusDetailsFormSheet').bonus
  const { activePlaythroughBonus, queuedPlaythroughBonuses, availablePlaythroughBonuses } =
    usePlaythroughBonuses().data ?? {}
  const listed = [activePlaythroughBonus, queuedPlaythroughBonuses, availablePlaythroughBonuses]
    .flat()
    .find(bonus => bonus?.id === opened.id)
  useCloseWhenGone(getGetPlaythroughBonusOverviewQueryKey(), !!listed)
  const bonus = listed ?? opened
  const information = usePlaythroughBonusInformation(bonus)

  return (
    <PromotionDetailsSheet>
      <PromotionDetailsSheet.Image image={information.image} />
      <PromotionDetailsSheet.Title title={bonus.name ?? ''} numberOfLines={2} />
      <PromotionFrozenNote />
      {bonus.status === 'Activated' && (
        <PromotionDetailsSheet.Progress
          label={t('profile.promotions.playthroughBonus.progressionLabel')}
          value={information.progressPercentage}
          progress={information.progress}
        >
          <Typography.Subtitle2 style={styles.achieved}>
            {information.currentPlaythroughAmount}
            <Typography.Subtitle2 type="tertiary" style={styles.bold}>
              {` / ${information.targetPlaythroughAmount}`}
            </Typography.Subtitle2>
          </Typography.Subtitle2>
        </PromotionDetailsSheet.Progress>
      )}
      <PlaythroughBonusDetailsInfoFields bonus={bonus} bonusInformation={information} />
      <PlaythroughBonusDetailsTiming bonus={bonus} />
      <SheetFooter>
        <PlaythroughBonusActionButton bonus={bonus} onActivated={close} />
        <PlaythroughBonusCancelButton type="tertiary" playthroughBonusId={bonus.id} onCancelled={close} />
      </SheetFooter>
    </PromotionDetailsSheet>
  )
}

const styles = StyleSheet.create({
  achieved: { fontWeight: 'bold', textAlign: 'right' },
  bold: { fontWeight: 'bold' },
})
