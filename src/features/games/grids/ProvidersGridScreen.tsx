import { type RouteProp, useRoute } from '@react-navigation/native'
import type { GamesStackParamList } from '@/navigation/routes'
import { getListParams } from './getListParams'
import { ProvidersList } from './ProvidersList'

export function ProvidersGridScreen() {
  const { params } = useRoute<RouteProp<GamesStackParamList, 'ProvidersGrid'>>()
  return <ProvidersList params={getListParams(params)} variant={params?.variant} />
}
