import type { ELanguage } from '@/base/enums'
import { getDefaultLanguage } from '@/store/helpers/getTranslation'
import { getLocalizedImage } from './useLocalizedImage'

const brand = getDefaultLanguage()

test.each<{ has: ELanguage[]; shown: string }>([
  { has: ['EN', brand, 'DE'], shown: 'DE' },
  { has: ['EN', brand, 'FR'], shown: brand },
  { has: ['FR', 'EN'], shown: 'EN' },
  { has: ['FR'], shown: 'any' },
])('of the pictures in $has a German player sees $shown', ({ has, shown }) => {
  const category = {
    image: { imageSourcePath: 'any', thumbHash: 'preview' },
    imageMetadataList: has.map(language => ({ language, sourcePath: language })),
  }
  expect(getLocalizedImage(category, 'DE')).toEqual({ imageSourcePath: shown, thumbHash: 'preview' })
})
