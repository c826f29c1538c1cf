import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type BoostsRoutes = {
  BoostsOverview: ComingParams
  BoostWinDetailsScreen: ComingParams
  BoostsOverviewFormSheet: ComingParams
  BoostIconsExplanationFormSheet: ComingParams
  BoostDetailsFormSheet: ComingParams
}

export function BoostsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="BoostsOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="BoostWinDetailsScreen" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="BoostsOverviewFormSheet" component={ComingScreen} options={FORM_SHEET_HEADER_OPTIONS} />
        <Stack.Screen name="BoostIconsExplanationFormSheet" component={ComingScreen} />
        <Stack.Screen
          name="BoostDetailsFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
