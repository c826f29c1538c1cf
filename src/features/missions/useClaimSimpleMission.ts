import { usePromotionFrozenGuard } from '@/common/promotions/usePromotionFrozenGuard'
import { usePromotionNames } from '@/core/promotions/usePromotionNames'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/records'
import { refreshPrizes } from './refreshMissions'
import { MISSION_REFUSALS, useMissionRequests } from './useMissionRequests'

/** Collects the prize of a mission without an animation: it goes straight to the player. */
export function useClaimSimpleMission(mission: BoosterPackMissionEntry, onDone?: () => unknown) {
  const { t } = useTranslation()
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const { run, isRunning } = useWrite({
    changes: ['mission', mission.id],
    guard: usePromotionFrozenGuard(),
    run: useMissionRequests(mission).claim,
    toastId: 'ClaimMissionToast',
    success: t('profile.promotions.missions.claimMissionSuccessToast'),
    refusal: {
      group: MISSION_REFUSALS,
      general: 'profile.promotions.missions.errorClaimingMission',
      values: { missionFeatureName },
    },
    refresh: refreshPrizes,
    onSuccess: onDone,
  })
  return { claim: () => void (mission.userStateId !== undefined && run()), isPending: isRunning }
}
