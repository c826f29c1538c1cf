import { createScreens } from '@/core/screens/createScreens'
import { FORM_SHEET_HEADER_OPTIONS, FULL, HALF_SHEET_OPTIONS } from '@/core/screens/sheetOptions'
import { GameMenuDepositAmountFormSheet } from './GameMenuDepositAmountFormSheet'
import { GameMenuDepositMethodFormSheet } from './GameMenuDepositMethodFormSheet'
import { GameMenuGamesFormSheet } from './GameMenuGamesFormSheet'
import { GameMenuOverviewFormSheet } from './GameMenuOverviewFormSheet'

export type GameMenuRoutes = {
  GameMenuOverviewFormSheet: undefined
  /** Of the deposit method. */
  GameMenuDepositAmountFormSheet: { id: string }
  GameMenuDepositMethodFormSheet: undefined
  GameMenuGamesFormSheet: undefined
}

/** The menu over a running game. */
export const GameMenuNavigationStack = createScreens<GameMenuRoutes>({
  GameMenuOverviewFormSheet: {
    screen: () => GameMenuOverviewFormSheet,
    title: 'games.widget.gameOptionsCardTitle',
    options: HALF_SHEET_OPTIONS,
  },
  GameMenuDepositAmountFormSheet: {
    screen: () => GameMenuDepositAmountFormSheet,
    options: { sheetAllowedDetents: FULL, sheetGrabberVisible: false },
  },
  GameMenuDepositMethodFormSheet: {
    screen: () => GameMenuDepositMethodFormSheet,
    options: { sheetAllowedDetents: FULL, sheetGrabberVisible: false },
  },
  GameMenuGamesFormSheet: {
    screen: () => GameMenuGamesFormSheet,
    title: 'games.widget.gamesMenuTitle',
    options: FORM_SHEET_HEADER_OPTIONS,
  },
})
