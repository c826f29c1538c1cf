import {
  useCancelBoosterPackMissionHook,
  useClaimBoosterPackMissionHook,
  useClaimCriteriaProgressionHook,
  useEnrollBoosterPackMissionInstanceHook,
  useEnrollCriteriaProgressionHook,
} from '@/store/booster-pack-client/api'
import type { BoosterPackMissionEntry } from '@/store/booster-pack-client/operations'

/**
 * The requests that change a mission. They know the id of the player's state in it by two names, and the back end
 * refuses them while a state that they need is missing. A claim is answered with the pack that holds the prize.
 */
export function useMissionRequests({ id, userStateId }: BoosterPackMissionEntry) {
  const enroll = useEnrollBoosterPackMissionInstanceHook()
  const claim = useClaimBoosterPackMissionHook()
  const cancel = useCancelBoosterPackMissionHook()
  const enrollCriterion = useEnrollCriteriaProgressionHook()
  const claimCriterion = useClaimCriteriaProgressionHook()

  const instance = { boosterPackMissionInstanceId: id, boosterPackMissionInstanceUserStateId: userStateId }
  const userState = { boosterPackMissionUserStateId: userStateId! }
  return {
    enroll: () => enroll(instance),
    claim: async () => (await claim(userState)) || undefined,
    cancel: () => cancel({ boosterPackMissionInstanceId: id, ...userState }),
    enrollCriterion: (ordinal: number) => enrollCriterion({ ...instance, ordinal }),
    claimCriterion: async (ordinal: number) => (await claimCriterion({ ...userState, ordinal })) || undefined,
  }
}
