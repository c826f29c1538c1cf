import { type RouteProp, useRoute } from '@react-navigation/native'
import type { GamesStackParamList } from '@/navigation/routes'
import { CategoriesList } from './CategoriesList'
import { getListParams } from './getListParams'

export function CategoriesGridScreen() {
  const { params } = useRoute<RouteProp<GamesStackParamList, 'CategoriesGrid'>>()
  return (
    <CategoriesList params={getListParams(params)} variant={params?.variant} showTitle={params?.showTitle ?? true} />
  )
}
