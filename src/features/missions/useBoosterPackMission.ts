import { useCloseWhenGone } from '@/common/promotions/useCloseWhenGone'
import type { Read } from '@/core/reading/Read'
import { useRefreshAtEnd } from '@/core/reading/useRefreshAtEnd'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useBoosterPackToken } from '@/features/booster-packs/useBoosterPackToken'
import { getGetBoosterPackMissionQueryKey, useGetBoosterPackMission } from '@/store/booster-pack-client/api'
import type { BoosterPackMissionEntry, BoosterPackMissionList } from '@/store/booster-pack-client/operations'
import type { UnixSeconds } from '@/store/records/common'
import { findMission, getMissionMoments } from './missionRules'

export const MISSIONS_PAGE = { pageSize: 50, pageNumber: 0 }

type Missions = { boosterPackMissions: BoosterPackMissionEntry[]; lastUpdated?: UnixSeconds }

const fillIn = ({ boosterPackMissions = [], lastUpdated }: BoosterPackMissionList): Missions => ({
  lastUpdated,
  boosterPackMissions: boosterPackMissions.map(({ tierCompletionRatio = [], missionCriteria = [], ...mission }) => ({
    ...mission,
    tierCompletionRatio,
    missionCriteria,
  })),
})

/**
 * The player's missions: the first 50, in the back end's order. The list waits for the token that
 * their back end wants, and keeps what it has while that is read anew.
 */
export function useBoosterPackMission(): Read<Missions> {
  const token = useBoosterPackToken({ isFresh: true })
  // The token may have expired during a long game. A new one also reloads the list, which a purchase may have changed.
  useRefreshOnFocus(token.refetch)
  const missions = useGetBoosterPackMission(MISSIONS_PAGE, {
    query: {
      enabled: !!token.data?.token && !token.isFetching,
      select: fillIn,
    },
  })
  async function refetch() {
    // The current token may have expired.
    await token.refetch()
    return missions.refetch({ cancelRefetch: false })
  }
  useRefreshAtEnd(missions.data?.boosterPackMissions.flatMap(getMissionMoments) ?? [], refetch)
  return { data: missions.data, isError: token.isError || missions.isError, refetch }
}

/** A mission of a sheet as the list beneath has it by now. The sheet closes once it is not listed. */
export function useListedMission(opened: BoosterPackMissionEntry) {
  const { data } = useGetBoosterPackMission(MISSIONS_PAGE, { query: { enabled: false, select: fillIn } })
  const listed = findMission(data?.boosterPackMissions ?? [], opened)
  useCloseWhenGone(getGetBoosterPackMissionQueryKey(), !!listed)
  return listed ?? opened
}
