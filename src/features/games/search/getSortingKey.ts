import { uncapitalize } from '@/base/format/uncapitalize'
import type { EGameSortingType } from '@/store'

/** The text that names an order of games. */
export const getSortingKey = (sorting: EGameSortingType) =>
  `games.search.gameSortingType.${uncapitalize(sorting) as Uncapitalize<EGameSortingType>}` as const
