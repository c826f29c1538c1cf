import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { MODAL_SCREEN_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type MissionsRoutes = {
  MissionsOverview: ComingParams
  MissionRiveScreen: ComingParams
  MissionsOverviewFormSheet: ComingParams
  MissionDetailsFormSheet: ComingParams
  MissionRiveFormSheet: ComingParams
  MissionReward: ComingParams
}

export function MissionsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen name="MissionsOverview" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="MissionRiveScreen" component={ComingScreen} options={{ title: '' }} />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="MissionsOverviewFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen
          name="MissionDetailsFormSheet"
          component={ComingScreen}
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
        />
        <Stack.Screen name="MissionRiveFormSheet" component={ComingScreen} options={{ sheetAllowedDetents: FULL }} />
      </Stack.Group>
    </Stack.Group>
  )
}

/** These exist only during a login. */
export function MissionModalsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={MODAL_SCREEN_OPTIONS}>
      <Stack.Screen name="MissionReward" component={ComingScreen} />
    </Stack.Group>
  )
}
