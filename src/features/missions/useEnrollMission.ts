import { usePromotionFrozenGuard } from '@/common/promotions/usePromotionFrozenGuard'
import { useWrite } from '@/core/writing/useWrite'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/records'
import { refreshMissions } from './refreshMissions'
import { MISSION_REFUSALS, useMissionRequests } from './useMissionRequests'

/** Takes part in a mission. */
export function useEnrollMission(mission: BoosterPackMissionEntry, onDone?: () => unknown) {
  const { run, isRunning } = useWrite({
    changes: ['mission', mission.id],
    guard: usePromotionFrozenGuard(),
    run: useMissionRequests(mission).enroll,
    toastId: 'EnrollMissionToast',
    refusal: { group: MISSION_REFUSALS, general: 'profile.promotions.missions.errorEnrollMission' },
    refresh: refreshMissions,
    onSuccess: onDone,
  })
  return { enroll: () => run(), isPending: isRunning }
}
