import { StyleSheet } from 'react-native-unistyles'
import { PromotionTimer } from '@/common/promotions/countdown/PromotionTimer'
import { TextTimer } from '@/design-system/components/TextTimer'
import { useTranslation } from '@/i18n/useTranslation'
import { MissionCompletedStamp } from '../MissionCompletedStamp'
import { MissionNextStep } from '../MissionNextStep'
import { MissionProgress } from '../MissionProgress'
import { getMissionWindow } from '../missionRules'
import { useMissionPlayAction } from '../useMissionPlayAction'
import type { MissionCardProps } from './MissionCard'

/** Where a mission stands, or the next step with it. */
export function MissionCardFooter({ mission, isBottomSheetMission }: MissionCardProps) {
  const { t } = useTranslation()
  const { playMission } = useMissionPlayAction(mission, isBottomSheetMission)

  if (mission.status === 'Claimed') return <MissionCompletedStamp />
  if (mission.status === 'Scheduled') {
    return (
      <TextTimer
        inverted
        size="xs"
        date={(mission.startDate ?? 0) * 1000}
        label={t('profile.promotions.missions.missionStartsInLabel')}
        style={styles.timer}
      />
    )
  }
  const { endsAt } = getMissionWindow(mission)
  return (
    <>
      <MissionNextStep mission={mission} see={() => playMission?.()}>
        <MissionProgress missionCriteria={mission.missionCriteria} />
      </MissionNextStep>
      {!!endsAt && <PromotionTimer size="xs" endsAt={endsAt} label={t('profile.promotions.missions.expiresInLabel')} />}
    </>
  )
}

const styles = StyleSheet.create({
  // In long languages the time goes below its label.
  timer: { flexWrap: 'wrap' },
})
