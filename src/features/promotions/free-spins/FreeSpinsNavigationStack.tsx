import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { PROMOTION_SHEET_OPTIONS } from '@/core/screens/sheetOptions'

export type FreeSpinsRoutes = {
  FreeSpinsOverview: NoParams
  FreeSpinsFormSheet: { freeSpinId: number }
}

export function FreeSpinsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="FreeSpinsOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: '' }}
        getComponent={() => require('./FreeSpinsOverviewScreen').FreeSpinsOverviewScreen}
      />
      <Stack.Screen
        name="FreeSpinsFormSheet"
        options={PROMOTION_SHEET_OPTIONS}
        getComponent={() => require('./FreeSpinsFormSheet').FreeSpinsFormSheet}
      />
    </Stack.Group>
  )
}
