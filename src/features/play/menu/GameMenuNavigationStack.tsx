import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_HEADER_OPTIONS, FORM_SHEET_SCREEN_OPTIONS, FULL, HALF_AND_FULL } from '@/core/screens/sheetOptions'

export type GameMenuRoutes = {
  GameMenuOverviewFormSheet: ComingParams
  /** Of the deposit method. */
  GameMenuDepositAmountFormSheet: { id: string }
  GameMenuDepositMethodFormSheet: undefined
  GameMenuGamesFormSheet: ComingParams
}

/** The menu over a running game. */
export function GameMenuNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen
        name="GameMenuOverviewFormSheet"
        component={ComingScreen}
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
      <Stack.Screen name="GameMenuGamesFormSheet" component={ComingScreen} options={FORM_SHEET_HEADER_OPTIONS} />
    </Stack.Group>
  )
}
