import { useParams } from '@/core/screens/useParams'
import { getListParams } from './getListParams'
import { ProvidersList } from './ProvidersList'

export function ProvidersGridScreen() {
  const params = useParams('ProvidersGrid')
  return <ProvidersList params={getListParams(params)} variant={params?.variant} />
}
