import { useWrite, type Write } from '@/core/writing/useWrite'
import { useEnsureBoosterPackToken } from '@/features/booster-packs/useBoosterPackToken'
import { useGetBoosterPackMissionHook } from '@/store/booster-pack-client/api'
import type { BoosterPackMissionEntry, DeliveredMission } from '@/store/booster-pack-client/operations'
import { refreshMissions } from './refreshMissions'
import { MISSIONS_PAGE } from './useBoosterPackMission'

/** The texts of what the back end refuses. */
export const MISSION_REFUSALS = 'profile.promotions.missions.missionBadRequestType'

type MissionWrite<Input, Result> = Omit<Write<Input, Result | undefined>, 'changes' | 'lookUp'> & {
  /** Whether the change shows in the mission as the back end lists it now; none once it has been given up. */
  isDone: (mission: DeliveredMission | undefined, input: Input) => boolean | undefined
  /** Finds what a lost answer held. */
  findResult?: () => Promise<Result | undefined>
}

/** A change of a mission, one at a time from whatever place shows it. */
export function useMissionWrite<Result, Input = void>(
  { id, userStateId }: BoosterPackMissionEntry,
  { isDone, findResult, ...write }: MissionWrite<Input, Result>,
) {
  const readMissions = useGetBoosterPackMissionHook()
  const ensureToken = useEnsureBoosterPackToken()

  /** The same mission may have been given before. Until the player has a state in it, none that was claimed is meant. */
  const isThis = (mission: DeliveredMission) =>
    mission.id === id &&
    (userStateId === undefined ? mission.status !== 'Claimed' : mission.userStateId === userStateId)

  return useWrite<Result | undefined, Input>({
    refresh: refreshMissions,
    keepsScreenIfUnsent: true,
    ...write,
    changes: ['mission', id],
    refusal: { group: MISSION_REFUSALS, ...write.refusal },
    lookUp: {
      async find(input) {
        await ensureToken()
        const { boosterPackMissions = [] } = await readMissions(MISSIONS_PAGE)
        return isDone(boosterPackMissions.find(isThis), input) ? findResult?.() : false
      },
    },
  })
}
