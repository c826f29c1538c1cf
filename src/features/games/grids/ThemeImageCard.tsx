import { useNavigation } from '@react-navigation/native'
import type { GameTheme } from '@/store/operations/games'
import { CategoryImageCard } from './CategoryImageCard'
import type { ImageCardLook } from './ImageCard'

type ThemeImageCardProps = Omit<ImageCardLook, 'onPress'> & { theme: GameTheme }

/** Opens the games of its theme. The search has a filter of its own for themes that are grouped by tags. */
export function ThemeImageCard({ theme, ...look }: ThemeImageCardProps) {
  const navigation = useNavigation()
  const filter = theme.tags?.some(tag => tag.trim()) ? 'themesWithTags' : 'themes'
  return (
    <CategoryImageCard
      {...look}
      category={theme}
      onPress={() => navigation.navigate('SearchGames', { [filter]: [theme.name] })}
    />
  )
}
