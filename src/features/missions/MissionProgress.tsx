import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { useTranslation } from '@/i18n/useTranslation'
import type { MissionCriterion } from '@/store/booster-pack-client/operations'
import { getMissionProgress } from './missionProgress'

/** How far the player has come in a mission: in tiers where its only criterion has some, else in per cent. */
export function MissionProgress({ missionCriteria }: { missionCriteria: readonly MissionCriterion[] }) {
  const { t } = useTranslation()
  const { progress, stops, tiers, percentage } = getMissionProgress(missionCriteria)
  // Nobody knows how far a mission is whose criteria are missing.
  if (!missionCriteria.length) return null
  return (
    <PromotionDetailsSheet.Progress
      label={t('profile.promotions.missions.progressionLabel')}
      value={
        tiers
          ? t('profile.promotions.missions.progressionTiers', tiers)
          : t('profile.promotions.missions.progressionPercentage', { value: percentage })
      }
      progress={progress}
      stops={stops}
    />
  )
}
