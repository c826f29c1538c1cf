import { type CategoriesLayoutFragment, useCategoriesParams } from '@/core/contentful'
import { CategoriesList } from '@/features/games/grids/CategoriesList'

export const CategoriesTab = ({ config }: { config: CategoriesLayoutFragment }) => (
  <CategoriesList
    isEmbedded
    params={useCategoriesParams(config)}
    variant={config.variant}
    showTitle={!!config.showCardTitle}
  />
)
