import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'

export type HistoryRoutes = {
  HistoryOverview: ComingParams
  Transactions: ComingParams
  Gameplay: ComingParams
  MyBigWins: ComingParams
}

export function HistoryNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="HistoryOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="Transactions" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="Gameplay" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="MyBigWins" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}
