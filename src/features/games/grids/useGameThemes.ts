import { toItems } from '@/core/reading/toItems'
import { useGetGamesThemesV2 } from '@/store/api/games'
import type { ReadOptions } from '@/store/family'
import type { GameTheme, GetGamesThemesV2Params } from '@/store/operations/games'

const keepWithImage = (themes: GameTheme[]) => themes.filter(({ image }) => image)

export function useGameThemes(params: GetGamesThemesV2Params, options?: ReadOptions<GameTheme[]>['query']) {
  const { data, isError, refetch } = useGetGamesThemesV2(params, { query: { ...options, select: keepWithImage } })
  return { data, isError, refetch, themes: toItems({ data, isError }) }
}
