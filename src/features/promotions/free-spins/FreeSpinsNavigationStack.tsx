import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type FreeSpinsRoutes = {
  FreeSpinsOverview: ComingParams
  FreeSpinsFormSheet: ComingParams
}

export function FreeSpinsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="FreeSpinsOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="FreeSpinsFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
