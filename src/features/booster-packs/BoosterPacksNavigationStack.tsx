import type { StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'

export type BoosterPacksRoutes = {
  BoosterPacksOverview: undefined
}

export function BoosterPacksNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="BoosterPacksOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: '' }}
        getComponent={() =>
          require('./BoosterPacksOverviewScreenWithAuthentication').BoosterPacksOverviewScreenWithAuthentication
        }
      />
    </Stack.Group>
  )
}
