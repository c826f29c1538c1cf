import { toItems } from '@/core/reading/toItems'
import { useGetGamesCategoriesV2 } from '@/store/api/games'
import type { ReadOptions } from '@/store/family'
import type { GameCategory, GetGameGroupsParams } from '@/store/operations/games'

const keepWithImage = (categories: GameCategory[]) => categories.filter(({ image }) => image)

export function useCategories(params: GetGameGroupsParams, options?: ReadOptions<GameCategory[]>['query']) {
  const { data, isError, refetch } = useGetGamesCategoriesV2(params, { query: { ...options, select: keepWithImage } })
  return { data, isError, refetch, categories: toItems({ data, isError }) }
}
