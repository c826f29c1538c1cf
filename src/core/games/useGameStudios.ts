import { placeholders } from '@/core/reading/placeholders'
import { useGetGameStudiosV2 } from '@/store/api/games'
import type { ReadOptions } from '@/store/family'
import type { GameStudio, GetGameGroupsParams } from '@/store/records/games'

const keepUsable = (studios: GameStudio[]) => studios.filter(({ urlName, image }) => urlName && image)

export function useGameStudios(params: GetGameGroupsParams, options?: ReadOptions<GameStudio[]>['query']) {
  const {
    data = [],
    isLoading,
    isError,
    refetch,
  } = useGetGameStudiosV2(params, {
    query: { ...options, select: keepUsable },
  })
  return { refetch, isError, providers: isLoading ? placeholders : data }
}
