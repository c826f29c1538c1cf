import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getMissionWindow, isSimpleMission, isTakingPart } from './missionRules'
import { useClaimMission } from './useClaimMission'
import { useEnrollMission } from './useEnrollMission'

type MissionNextStepProps = {
  mission: BoosterPackMissionEntry
  /** Opens a mission that has an animation of its own. */
  see: () => void
  /** After a start or a claim that has succeeded. */
  onDone?: () => void
  /** What stands there while the player only has to play on. */
  children: ReactNode
}

/** What a player can do with a running mission. */
export function MissionNextStep({ mission, see, onDone, children }: MissionNextStepProps) {
  const { t } = useTranslation()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const enrolment = useEnrollMission(mission, { onSuccess: onDone })
  const prize = useClaimMission(mission, {
    success: t('profile.promotions.missions.claimMissionSuccessToast'),
    onSuccess: onDone,
  })

  if (!isSimpleMission(mission)) {
    return (
      <Button
        title={t('profile.promotions.missions.seeMissionButton', { missionFeatureName })}
        onPress={see}
        style={styles.button}
      />
    )
  }
  if (isTakingPart(mission) && mission.allowedToClaim && !mission.autoClaimReward) {
    return (
      <Button
        title={t('profile.promotions.missions.claimPrizeButton')}
        loading={prize.isPending}
        onPress={prize.claim}
        style={styles.button}
      />
    )
  }
  return (
    <UntilEnd endsAt={getMissionWindow(mission).endsAt}>
      {isTakingPart(mission) ? (
        children
      ) : (
        <Button
          title={t('profile.promotions.missions.startMissionButton', { missionFeatureName })}
          loading={enrolment.isPending}
          onPress={enrolment.enroll}
          style={styles.button}
        />
      )}
    </UntilEnd>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  // On a card, which is half as wide as a phone, every letter counts.
  button: { paddingHorizontal: spacing.gridSize(1) },
}))
