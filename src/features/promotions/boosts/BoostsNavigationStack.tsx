import type { StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, HALF_AND_FULL } from '@/core/screens/sheetOptions'
import type { EBoostStatus } from '@/store/enums'
import type { BoostOverviewEntry } from '@/store/records/boosts'

export type BoostsRoutes = {
  /** The view "wins" shows what has been won. */
  BoostsOverview: { view?: string; languageCode?: string } | undefined
  /** By the id of the player's instance. */
  BoostWinDetailsScreen: { boostId: number; boostName: string }
  BoostsOverviewFormSheet: undefined
  BoostIconsExplanationFormSheet: undefined
  /** With the status of the list that it was opened from. */
  BoostDetailsFormSheet: { boost: BoostOverviewEntry; status: EBoostStatus }
}

export function BoostsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="BoostsOverview"
        options={{ ...LARGE_TITLE_OPTIONS, title: '' }}
        getComponent={() => require('./BoostsOverviewScreen').BoostsOverviewScreen}
      />
      <Stack.Screen
        name="BoostWinDetailsScreen"
        options={({ route }) => ({ title: route.params.boostName })}
        getComponent={() => require('./BoostWinDetailsScreen').BoostWinDetailsScreenWithAuthentication}
      />
      <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
        <Stack.Screen
          name="BoostsOverviewFormSheet"
          options={FORM_SHEET_HEADER_OPTIONS}
          getComponent={() => require('./BoostsOverviewFormSheet').BoostsOverviewFormSheet}
        />
        <Stack.Screen
          name="BoostIconsExplanationFormSheet"
          getComponent={() => require('./BoostIconsExplanationFormSheet').BoostIconsExplanationFormSheet}
        />
        <Stack.Screen
          name="BoostDetailsFormSheet"
          options={{ sheetAllowedDetents: HALF_AND_FULL }}
          getComponent={() => require('./BoostDetailsFormSheet').BoostDetailsFormSheet}
        />
      </Stack.Group>
    </Stack.Group>
  )
}
