import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { GameCategory } from '@/store/operations/games'
import { ImageCard, type ImageCardLook } from './ImageCard'
import { useLocalizedImage } from './useLocalizedImage'

export function CategoryImageCard({ category, ...look }: ImageCardLook & { category: GameCategory }) {
  const { appLanguage } = useAppLanguage()
  const image = useLocalizedImage(category)
  return (
    <ImageCard
      {...look}
      title={getTranslation(category.codeNameTranslations, appLanguage) || category.name}
      imageUrl={image?.imageSourcePath}
      thumbHash={image?.thumbHash}
    />
  )
}
