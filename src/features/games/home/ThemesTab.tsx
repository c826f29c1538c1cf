import { type ThemesLayoutFragment, useThemesParams } from '@/core/contentful'
import { ThemesList } from '@/features/games/grids/ThemesList'

export const ThemesTab = ({ config }: { config: ThemesLayoutFragment }) => (
  <ThemesList
    isEmbedded
    params={{ ...useThemesParams(config), useTags: false }}
    variant={config.variant}
    showTitle={!!config.showCardTitle}
  />
)
