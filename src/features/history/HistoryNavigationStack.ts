import type { NoParams } from '@/core/screens/AppStack'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { MyBigWinsScreenWithAuthentication } from './big-wins/MyBigWinsScreenWithAuthentication'
import { GameplayScreenWithAuthentication } from './gameplay/GameplayScreenWithAuthentication'
import { HistoryScreenWithAuthentication } from './HistoryScreenWithAuthentication'
import { TransactionsScreenWithAuthentication } from './transactions/TransactionsScreenWithAuthentication'

export type HistoryRoutes = {
  HistoryOverview: NoParams
  /** The days to begin with, in milliseconds. */
  Transactions: { startDate?: number; endDate?: number; languageCode?: string } | undefined
  Gameplay: { section?: string; languageCode?: string } | undefined
  MyBigWins: NoParams
}

export const HistoryNavigationStack = createScreens<HistoryRoutes>({
  HistoryOverview: {
    screen: () => HistoryScreenWithAuthentication,
    title: 'profile.historyListItemTitle',
    options: LARGE_TITLE_OPTIONS,
  },
  Transactions: {
    screen: () => TransactionsScreenWithAuthentication,
    title: 'profile.transactionsListItemTitle',
    path: 'history/transactions',
  },
  Gameplay: {
    screen: () => GameplayScreenWithAuthentication,
    title: 'profile.gameplayListItemTitle',
    options: LARGE_TITLE_OPTIONS,
    path: 'history/:section?',
  },
  MyBigWins: { screen: () => MyBigWinsScreenWithAuthentication, title: 'profile.myBigWinsListItemTitle' },
})
