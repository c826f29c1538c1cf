import type { ELanguage } from '@/base/enums'
import { getSearchText } from '@/features/games/grids/getSearchText'
import type { GameCategory } from '@/store/operations/games'
import type { FilterOption } from './FilterPickSheet'
import { getGroupTitle } from './getGroupTitle'

/** A category or theme to pick, found by its name in any language. */
export const toGroupOption = (group: GameCategory, language: ELanguage): FilterOption => ({
  value: group.name ?? '',
  title: getGroupTitle(group, language),
  searchText: getSearchText(group),
  isFixed: !group.name,
})
