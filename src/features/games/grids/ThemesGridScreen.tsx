import { type RouteProp, useRoute } from '@react-navigation/native'
import type { GamesStackParamList } from '@/navigation/routes'
import { ThemesList } from './ThemesList'

export function ThemesGridScreen() {
  const { params } = useRoute<RouteProp<GamesStackParamList, 'ThemesGrid'>>()
  return (
    <ThemesList
      params={params?.params}
      variant={params?.variant}
      showTitle={params?.showTitle ?? true}
      title={params?.title}
    />
  )
}
