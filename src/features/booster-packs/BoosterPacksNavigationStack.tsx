import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'

export type BoosterPacksRoutes = {
  BoosterPacksOverview: ComingParams
}

export function BoosterPacksNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="BoosterPacksOverview" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}
