import type { StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS, FULL } from '@/core/screens/sheetOptions'
import type { GameV2 } from '@/store/records/games'

export type GameSheetsRoutes = {
  GameInfoFormSheet: { game: GameV2; hideDemo?: boolean }
  EligibleGamesFormSheet: {
    contentFilterId?: number | null
    bonusContentFilterId?: number
    cashContentFilterId?: number
    scalingFactorId?: number | null
  }
}

export function GameSheetsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen
        name="GameInfoFormSheet"
        getComponent={() => require('../info/GameInfoFormSheet').GameInfoFormSheet}
      />
      <Stack.Screen
        name="EligibleGamesFormSheet"
        options={{ sheetAllowedDetents: FULL, sheetGrabberVisible: false }}
        getComponent={() => require('./EligibleGamesFormSheet').EligibleGamesFormSheet}
      />
    </Stack.Group>
  )
}
