import { createScreens } from '@/core/screens/createScreens'
import { FULL } from '@/core/screens/sheetOptions'
import type { GameV2 } from '@/store/operations/games'
import { GameInfoFormSheet } from '../info/GameInfoFormSheet'
import { EligibleGamesFormSheet } from './EligibleGamesFormSheet'

export type GameSheetsRoutes = {
  GameInfoFormSheet: { game: GameV2; hideDemo?: boolean }
  EligibleGamesFormSheet: {
    contentFilterId?: number | null
    bonusContentFilterId?: number
    cashContentFilterId?: number
    scalingFactorId?: number | null
  }
}

export const GameSheetsNavigationStack = createScreens<GameSheetsRoutes>({
  GameInfoFormSheet: { screen: () => GameInfoFormSheet },
  EligibleGamesFormSheet: {
    screen: () => EligibleGamesFormSheet,
    title: 'profile.promotions.playthroughBonus.eligibleGamesLabel',
    options: { sheetAllowedDetents: FULL, sheetGrabberVisible: false },
  },
})
