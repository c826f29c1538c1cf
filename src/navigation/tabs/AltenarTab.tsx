import { type RouteProp, useRoute } from '@react-navigation/native'
import type { AltenarRouteParams } from '@/features/sportsbook/SportsbookNavigationStack'
import { AltenarNavigator } from './AltenarNavigator'

export function AltenarTab() {
  const { params } = useRoute<RouteProp<Record<string, AltenarRouteParams>>>()
  return <AltenarNavigator initialParams={params} />
}
