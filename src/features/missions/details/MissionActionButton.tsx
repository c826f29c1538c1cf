import { usePromotionFrozenGuard } from '@/common/promotions/usePromotionFrozenGuard'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/core/base/constants'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { isSimpleMission, isTakingPart } from '../missionRules'
import { useClaimSimpleMission } from '../useClaimSimpleMission'
import { useEnrollMission } from '../useEnrollMission'
import { useMissionPlayAction } from '../useMissionPlayAction'
import type { MissionDetailsProps } from './MissionDetailsActions'

/** The next step with a running mission; the sheet closes with it, apart from play, which opens above. */
export function MissionActionButton({ mission, isBottomSheetMission }: MissionDetailsProps) {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const guard = usePromotionFrozenGuard()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const { playMission } = useMissionPlayAction(mission, isBottomSheetMission)
  const enrolment = useEnrollMission(mission, close)
  const prize = useClaimSimpleMission(mission, close)

  if (!isSimpleMission(mission)) {
    const see = () => close() && setTimeout(() => playMission?.(), FORM_SHEETS_ANIMATION_TIMEOUT)
    return (
      <Button title={t('profile.promotions.missions.seeMissionButton', { missionFeatureName })} onPress={() => see()} />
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
  if (mission.allowedToClaim && !mission.autoClaimReward) {
    return (
      <Button
        title={t('profile.promotions.missions.claimPrizeButton')}
        loading={prize.isPending}
        onPress={prize.claim}
      />
    )
  }
  return playMission ? (
    <Button title={t('profile.promotions.missions.playNowButton')} onPress={() => guard(playMission)} />
  ) : null
}
