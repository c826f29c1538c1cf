import type { ELanguage } from '@/base/enums'
import type { GameTheme } from '@/store/operations/games'
import { getGroupTitle } from './getGroupTitle'

export const hasTag = ({ tags }: GameTheme, tag: string) => !!tags?.some(each => each?.trim() === tag)

/** Every tag that themes carry, with the titles of its chosen themes. */
export function getTagsWithRelevantThemeNames(themes: GameTheme[], language: ELanguage, chosen: string[] = []) {
  const tags = new Set(themes.flatMap(theme => theme.tags ?? []).map(tag => tag?.trim()))
  const chosenThemes = themes.filter(({ name }) => name && chosen.includes(name))
  return [...tags].filter(Boolean).map(tag => ({
    tag,
    themeTitles: chosenThemes.filter(theme => hasTag(theme, tag)).map(theme => getGroupTitle(theme, language)),
  }))
}
