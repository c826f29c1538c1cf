import type { GameTheme } from '@/store/operations/games'
import { getTagsWithRelevantThemeNames } from './getTagsWithRelevantThemeNames'

const sea = { name: 'Sea', code: 'sea', codeNameTranslations: [{ language: 'ES', content: 'Mar' }] }

test('each tag is listed once, with the chosen themes that carry it', () => {
  const themes: GameTheme[] = [
    { name: 'Gems', code: 'gems' },
    { ...sea, tags: ['worlds ', 'Animals', ' '] } as GameTheme,
    { name: 'Space', code: 'space', tags: ['worlds', 'Worlds'] },
  ]
  expect(getTagsWithRelevantThemeNames(themes, 'ES', ['Space', 'Sea', 'Gone'])).toEqual([
    { tag: 'worlds', themeTitles: ['Mar', 'Space'] },
    { tag: 'Animals', themeTitles: ['Mar'] },
    { tag: 'Worlds', themeTitles: ['Space'] },
  ])
})
