import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { TextTimer } from '@/design-system/components/TextTimer'
import { useTranslation } from '@/i18n/useTranslation'
import { MissionCompletedStamp } from '../MissionCompletedStamp'
import { MissionProgress } from '../MissionProgress'
import { isSimpleMission, isTakingPart } from '../missionRules'
import { useClaimSimpleMission } from '../useClaimSimpleMission'
import { useEnrollMission } from '../useEnrollMission'
import { useMissionPlayAction } from '../useMissionPlayAction'
import type { MissionCardProps } from './MissionCard'

/** Where a mission stands, or the next step with it. */
export function MissionCardFooter({ mission, isBottomSheetMission }: MissionCardProps) {
  const { t } = useTranslation()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const { playMission } = useMissionPlayAction(mission, isBottomSheetMission)
  const enrolment = useEnrollMission(mission)
  const prize = useClaimSimpleMission(mission)

  if (mission.status === 'Claimed') return <MissionCompletedStamp />
  if (mission.status === 'Scheduled') {
    return (
      <TextTimer
        inverted
        size="xs"
        date={(mission.startDate ?? 0) * 1000}
        label={t('profile.promotions.missions.missionStartsInLabel')}
      />
    )
  }
  if (!isSimpleMission(mission)) {
    return (
      <Button
        title={t('profile.promotions.missions.seeMissionButton', { missionFeatureName })}
        onPress={() => playMission?.()}
      />
    )
  }
  if (!isTakingPart(mission)) {
    return (
      <Button
        title={t('profile.promotions.missions.startMissionButton', { missionFeatureName })}
        loading={enrolment.isPending}
        onPress={enrolment.enroll}
      />
    )
  }
  if (!mission.allowedToClaim || mission.autoClaimReward) {
    return <MissionProgress missionCriteria={mission.missionCriteria} />
  }
  return (
    <Button title={t('profile.promotions.missions.claimPrizeButton')} loading={prize.isPending} onPress={prize.claim} />
  )
}
