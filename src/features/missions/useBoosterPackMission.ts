import { getNow } from '@/core/base/clock'
import type { Read } from '@/core/reading/Read'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useBoosterPackToken } from '@/features/booster-packs/useBoosterPackToken'
import { useGetBoosterPackMission } from '@/store/booster-pack-client/api'
import type { BoosterPackMissionList } from '@/store/booster-pack-client/records'
import { getTimeToNextStart } from './missionRules'

/**
 * The player's missions: the first 50, in the back end's order. The list waits for the token that
 * their back end wants, and keeps what it has while that is read anew.
 */
export function useBoosterPackMission(): Read<BoosterPackMissionList> {
  const token = useBoosterPackToken({ isFresh: true })
  // It may have run out during a long game. The list follows it, with what a deposit or a purchase has moved on.
  useRefreshOnFocus(token.refetch)
  const missions = useGetBoosterPackMission(
    { pageSize: 50, pageNumber: 0 },
    {
      query: {
        enabled: !!token.data?.token && !token.isFetching,
        refetchInterval: ({ state }) => getTimeToNextStart(state.data?.boosterPackMissions, getNow()),
      },
    },
  )
  return {
    data: missions.data,
    isError: token.isError || missions.isError,
    refetch: token.isError ? token.refetch : missions.refetch,
  }
}
