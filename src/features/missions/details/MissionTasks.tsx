import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { MissionCriterion } from '@/store/booster-pack-client/operations'
import { calculateCriteriaOverallProgress, isCriterionCompleted, MAX_PERCENTAGE } from '../missionProgress'

/** Which of several tasks are done. The rules tell what each of them asks for, in the same order. */
export function MissionTasks({ missionCriteria }: { missionCriteria: readonly MissionCriterion[] }) {
  const { t } = useTranslation()
  if (missionCriteria.length < 2) return null
  return (
    <PromotionDetails
      title={t('profile.promotions.missions.tasksTitle')}
      rows={missionCriteria.map((criterion, index) => {
        const isDone = isCriterionCompleted(criterion)
        const progress = calculateCriteriaOverallProgress(Number(criterion.currentValue ?? 0), criterion.targetValues)
        return {
          icon: isDone ? IconSource.CheckCircle : IconSource.Circle,
          label: t('profile.promotions.missions.taskLabel', { number: index + 1 }),
          value: isDone
            ? t('profile.promotions.missions.completedLabel')
            : t('profile.promotions.missions.progressionPercentage', { value: Math.floor(progress * MAX_PERCENTAGE) }),
        }
      })}
    />
  )
}
