import { useParams } from '@/core/screens/useParams'
import { CategoriesList } from './CategoriesList'
import { getListParams } from './getListParams'

export function CategoriesGridScreen() {
  const params = useParams('CategoriesGrid')
  return <CategoriesList params={getListParams(params)} variant={params?.variant} showTitle={params?.showTitle} />
}
