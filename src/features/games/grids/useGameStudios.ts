import { toItems } from '@/core/reading/toItems'
import { useGetGameStudiosV2 } from '@/store/api/games'
import type { ReadOptions } from '@/store/family'
import type { GameStudio, GetGameGroupsParams } from '@/store/operations/games'

const keepUsable = (studios: GameStudio[]) => studios.filter(({ urlName, image }) => urlName && image)

export function useGameStudios(params: GetGameGroupsParams, options?: ReadOptions<GameStudio[]>['query']) {
  const { data, isError, refetch } = useGetGameStudiosV2(params, { query: { ...options, select: keepUsable } })
  return { data, isError, refetch, providers: toItems({ data, isError }) }
}
