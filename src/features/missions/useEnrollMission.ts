import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import type { Write } from '@/core/writing/useWrite'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { isTakingPart } from './missionRules'
import { useMissionRequests } from './useMissionRequests'
import { useMissionWrite } from './useMissionWrite'

/** Takes part in a mission. */
export function useEnrollMission(
  mission: BoosterPackMissionEntry,
  steps: Pick<Write<void, void>, 'onSuccess' | 'onFailure' | 'showRefusal'> = {},
) {
  const { run, isRunning } = useMissionWrite(mission, {
    ...steps,
    isDone: mission => mission && isTakingPart(mission),
    guard: usePromotionFrozenGuard(),
    run: useMissionRequests(mission).enroll,
    toastId: 'EnrollMissionToast',
    refusal: { general: 'profile.promotions.missions.errorEnrollMission' },
  })
  return { enroll: () => run(), isPending: isRunning }
}
