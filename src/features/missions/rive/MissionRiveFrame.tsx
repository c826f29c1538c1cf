import { use, useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionFrozenOverlay } from '@/common/promotions/freeze/PromotionFrozenOverlay'
import { usePromotionFreeze } from '@/common/promotions/freeze/usePromotionFreeze'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { RiveView } from '@/platform/RiveView'
import type { RiveViewProps } from '@/platform/RiveView.types'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { getReason } from '@/store/helpers/getReason'
import { getMissionSource } from '../missionRules'
import { MISSION_REFUSALS } from '../useMissionWrite'
import { MissionFailed } from './MissionFailed'
import type { MissionFailure } from './useMissionRiveActions'

type MissionRiveFrameProps = Pick<RiveViewProps, 'artboard' | 'fit' | 'onChange'> & {
  mission: BoosterPackMissionEntry
  /** The animation has its values. */
  isReady: boolean
  failure?: MissionFailure
  /** The file lacks parts that the app needs. */
  isBroken?: boolean
  onReload: () => void
}

/** The animation of a mission with all that can stand in its place or over it. */
export function MissionRiveFrame({ mission, isReady, failure, isBroken, onReload, ...rive }: MissionRiveFrameProps) {
  const { t } = useTranslation()
  const { isFrozen } = usePromotionFreeze()
  const [missionFeatureName = '', missionsFeatureName = ''] = usePromotionNames(['MissionName', 'MissionsName'])
  const [hasError, setHasError] = useState(false)
  const source = getMissionSource(mission)
  // The error stays when the animation that reported it has gone. Otherwise the same file would load again and again.
  if (isBroken && !hasError) setHasError(true)
  const tellFailure = useEffectEvent(use(MissionFailed))
  useEffect(() => {
    if (hasError) tellFailure()
  }, [hasError])

  if (failure) {
    const reason = findTextKey(MISSION_REFUSALS, getReason(failure.error))
    const header =
      failure.action === 'enroll'
        ? t('profile.promotions.missions.errorEnrollMission')
        : t('profile.promotions.missions.errorClaimingMission', { missionFeatureName })
    return <ErrorStateActions header={header} informationText={reason && t(reason)} reload={onReload} />
  }
  if (!source || hasError) {
    const header = t('profile.promotions.missions.errorStateHeader', { missionsFeatureName })
    return <ErrorStateActions header={header} reload={onReload} />
  }
  return (
    <View style={styles.frame}>
      <RiveView
        {...rive}
        source={source}
        stateMachine="StateMachine"
        onError={() => setHasError(true)}
        style={[styles.cover, !isReady && styles.hidden]}
      />
      {!isReady && (
        <View style={[styles.cover, styles.spinner]}>
          <ActivityIndicator />
        </View>
      )}
      {isFrozen && mission.status !== 'Claimed' && <PromotionFrozenOverlay />}
    </View>
  )
}

const styles = StyleSheet.create(({ radius }) => ({
  frame: { flex: 1, overflow: 'hidden', borderRadius: radius.brand },
  cover: { position: 'absolute', inset: 0 },
  hidden: { opacity: 0 },
  spinner: { justifyContent: 'center' },
}))
