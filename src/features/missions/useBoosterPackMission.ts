import type { Read } from '@/core/reading/Read'
import { useBoosterPackToken } from '@/features/booster-packs/useBoosterPackToken'
import { useGetBoosterPackMission } from '@/store/booster-pack-client/api'
import type { BoosterPackMissionList } from '@/store/booster-pack-client/records'

/**
 * The player's missions: the first 50, in the back end's order. The list waits for the token that
 * their back end wants, and keeps what it has while that is read anew.
 */
export function useBoosterPackMission(): Read<BoosterPackMissionList> {
  const token = useBoosterPackToken({ isFresh: true })
  const missions = useGetBoosterPackMission(
    { pageSize: 50, pageNumber: 0 },
    { query: { enabled: !!token.data?.token && !token.isFetching } },
  )
  return {
    data: missions.data,
    isError: token.isError || missions.isError,
    refetch: token.isError ? token.refetch : missions.refetch,
  }
}
