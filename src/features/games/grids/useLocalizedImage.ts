import { ELanguage } from '@/base/enums'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getDefaultLanguage } from '@/store/helpers/getTranslation'
import type { GameCategory } from '@/store/operations/games'
import type { MediaReference } from '@/store/records/common'

type Pictures = Pick<GameCategory, 'image' | 'imageMetadataList'>

/** Pictures may hold words: the one in the app language goes first, then the brand's own, then English. */
export function getLocalizedImage(
  { image, imageMetadataList }: Pictures,
  language: ELanguage,
): MediaReference | undefined {
  const found = [language, getDefaultLanguage(), ELanguage.EN]
    .map(wanted => imageMetadataList?.find(picture => picture.language === wanted))
    .find(picture => picture)
  return found ? { imageSourcePath: found.sourcePath, thumbHash: image?.thumbHash } : image
}

export const useLocalizedImage = (pictures: Pictures) => getLocalizedImage(pictures, useAppLanguage().appLanguage)
