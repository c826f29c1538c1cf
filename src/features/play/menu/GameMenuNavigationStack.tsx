import type { StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type GameMenuRoutes = {
  GameMenuOverviewFormSheet: undefined
  /** Of the deposit method. */
  GameMenuDepositAmountFormSheet: { id: string }
  GameMenuDepositMethodFormSheet: undefined
  GameMenuGamesFormSheet: undefined
}

/** The menu over a running game. */
export function GameMenuNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen
        name="GameMenuOverviewFormSheet"
        getComponent={() => require('./GameMenuOverviewFormSheet').GameMenuOverviewFormSheet}
        options={{ sheetAllowedDetents: HALF_AND_FULL }}
      />
      <Stack.Screen
        name="GameMenuDepositAmountFormSheet"
        getComponent={() => require('./GameMenuDepositAmountFormSheet').GameMenuDepositAmountFormSheet}
        options={{ sheetAllowedDetents: FULL, sheetGrabberVisible: false }}
      />
      <Stack.Screen
        name="GameMenuDepositMethodFormSheet"
        getComponent={() => require('./GameMenuDepositMethodFormSheet').GameMenuDepositMethodFormSheet}
        options={{ sheetAllowedDetents: FULL, sheetGrabberVisible: false }}
      />
      <Stack.Screen
        name="GameMenuGamesFormSheet"
        getComponent={() => require('./GameMenuGamesFormSheet').GameMenuGamesFormSheet}
        options={FORM_SHEET_HEADER_OPTIONS}
      />
    </Stack.Group>
  )
}
