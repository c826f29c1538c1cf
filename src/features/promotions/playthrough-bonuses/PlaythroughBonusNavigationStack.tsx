import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type PlaythroughBonusRoutes = {
  PlaythroughBonusOverview: ComingParams
  PlaythroughBonusesFormSheet: ComingParams
  PlaythroughBonusDetailsFormSheet: ComingParams
}

export function PlaythroughBonusNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="PlaythroughBonusOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen name="PlaythroughBonusesFormSheet" component={ComingScreen} options={FORM_SHEET_HEADER_OPTIONS} />
        <Stack.Screen
          name="PlaythroughBonusDetailsFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
