import { placeholders } from '@/core/reading/placeholders'
import { useGetGamesThemesV2 } from '@/store/api/games'
import type { ReadOptions } from '@/store/family'
import type { GameTheme, GetGamesThemesV2Params } from '@/store/records/games'

const keepWithImage = (themes: GameTheme[]) => themes.filter(({ image }) => image)

export function useGameThemes(params: GetGamesThemesV2Params, options?: ReadOptions<GameTheme[]>['query']) {
  const {
    data = [],
    isLoading,
    isError,
    refetch,
  } = useGetGamesThemesV2(params, {
    query: { ...options, select: keepWithImage },
  })
  return { refetch, isError, themes: isLoading ? placeholders : data }
}
