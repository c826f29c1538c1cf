import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import type { Write } from '@/core/writing/useWrite'
import type { BoosterPackEntry, BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'
import { refreshPrizes } from './refreshMissions'
import { useMissionRequests } from './useMissionRequests'
import { useMissionWrite } from './useMissionWrite'

type Steps = Pick<Write<void, BoosterPackEntry | undefined>, 'success' | 'onSuccess' | 'onFailure' | 'showRefusal'> & {
  findResult?: () => Promise<BoosterPackEntry | undefined>
}

/** Collects the prize of a mission. It comes in a pack, unless the answer got lost. */
export function useClaimMission(mission: BoosterPackMissionEntry, steps: Steps) {
  const [missionFeatureName = ''] = usePromotionNames(['MissionName'])
  const { run, isRunning } = useMissionWrite(mission, {
    ...steps,
    isDone: mission => mission?.status === 'Claimed',
    guard: usePromotionFrozenGuard(),
    run: useMissionRequests(mission).claim,
    toastId: 'ClaimMissionToast',
    refusal: { general: 'profile.promotions.missions.errorClaimingMission', values: { missionFeatureName } },
    refresh: refreshPrizes,
  })
  return { claim: () => void (mission.userStateId !== undefined && run()), isPending: isRunning }
}
