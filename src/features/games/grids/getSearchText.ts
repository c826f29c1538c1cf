import type { GameCategory } from '@/store/operations/games'

/** A category or theme is found by its name in any language. */
export const getSearchText = ({ name, codeNameTranslations }: GameCategory) =>
  [name, ...(codeNameTranslations ?? []).map(({ content }) => content)].filter(Boolean).join(' ')
