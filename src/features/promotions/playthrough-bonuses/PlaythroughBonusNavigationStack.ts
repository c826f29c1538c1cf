import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { FORM_SHEET_HEADER_OPTIONS } from '@/core/screens/sheetOptions'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'
import { PlaythroughBonusDetailsFormSheet } from './PlaythroughBonusDetailsFormSheet'
import { PlaythroughBonusesFormSheet } from './PlaythroughBonusesFormSheet'
import { PlaythroughBonusesOverviewScreen } from './PlaythroughBonusesOverviewScreen'

export type PlaythroughBonusRoutes = {
  /** The view "history" shows what has become of earlier bonuses. */
  PlaythroughBonusOverview: { view?: string; languageCode?: string } | undefined
  PlaythroughBonusesFormSheet: undefined
  PlaythroughBonusDetailsFormSheet: { bonus: PlaythroughBonusEntry }
}

export const PlaythroughBonusNavigationStack = createScreens<PlaythroughBonusRoutes>({
  PlaythroughBonusOverview: {
    screen: () => PlaythroughBonusesOverviewScreen,
    title: 'profile.playthroughBonuseListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'promotions/playthrough-bonuses',
  },
  PlaythroughBonusesFormSheet: {
    screen: () => PlaythroughBonusesFormSheet,
    options: FORM_SHEET_HEADER_OPTIONS,
  },
  PlaythroughBonusDetailsFormSheet: { screen: () => PlaythroughBonusDetailsFormSheet },
})
