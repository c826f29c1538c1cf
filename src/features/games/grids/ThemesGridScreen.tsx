import { useParams } from '@/core/screens/useParams'
import { ThemesList } from './ThemesList'

export function ThemesGridScreen() {
  const params = useParams('ThemesGrid')
  return (
    <ThemesList params={params?.params} variant={params?.variant} showTitle={params?.showTitle} title={params?.title} />
  )
}
