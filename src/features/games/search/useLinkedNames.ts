import { useGetGamesCategoriesV2, useGetGameStudiosV2, useGetGamesThemesV2 } from '@/store/api/games'
import type { SearchGamesParams } from './searchGamesParams'
import { splitNames } from './splitNames'

const lists = ['categories', 'studios', 'themes', 'themesWithTags'] as const
type List = (typeof lists)[number]

/** A link brings the names of a filter as one text. */
export type LinkedParams = Omit<SearchGamesParams, List> & { [Name in List]?: string | string[] }

/** The filters with the names of a link told apart, for which the lists of all names may have to be read. */
export function useLinkedNames(linked: LinkedParams = {}) {
  const isUnclear = (list: List) => typeof linked[list] === 'string' && linked[list].includes('-')
  const needsCategories = isUnclear('categories')
  const needsStudios = isUnclear('studios')
  const needsThemes = isUnclear('themes') || isUnclear('themesWithTags')
  const categories = useGetGamesCategoriesV2({}, { query: { enabled: needsCategories } })
  const studios = useGetGameStudiosV2({}, { query: { enabled: needsStudios } })
  const themes = useGetGamesThemesV2({}, { query: { enabled: needsThemes } })
  const known = [
    ...(categories.data ?? []).map(({ name }) => name),
    ...(studios.data ?? []).map(({ urlName }) => urlName),
    ...(themes.data ?? []).map(({ name }) => name),
  ]

  const params = { ...linked }
  for (const list of lists) {
    const names = linked[list]
    if (typeof names === 'string') params[list] = splitNames(names, known)
  }
  return {
    params: params as SearchGamesParams,
    // Only lists that the link needs count: the filter sheets may be reading the other ones.
    isPending:
      (needsCategories && categories.isLoading) ||
      (needsStudios && studios.isLoading) ||
      (needsThemes && themes.isLoading),
  }
}
