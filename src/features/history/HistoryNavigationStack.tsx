import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { translate } from '@/i18n/useTranslation'

export type HistoryRoutes = {
  HistoryOverview: NoParams
  /** The days to begin with, in milliseconds. */
  Transactions: { startDate?: number; endDate?: number; languageCode?: string } | undefined
  Gameplay: { section?: string; languageCode?: string } | undefined
  MyBigWins: NoParams
}

export function HistoryNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="HistoryOverview"
        getComponent={() => require('./HistoryScreenWithAuthentication').HistoryScreenWithAuthentication}
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.historyListItemTitle') }}
      />
      <Stack.Screen
        name="Transactions"
        getComponent={() =>
          require('./transactions/TransactionsScreenWithAuthentication').TransactionsScreenWithAuthentication
        }
        options={{ title: translate('profile.transactionsListItemTitle') }}
      />
      <Stack.Screen
        name="Gameplay"
        getComponent={() => require('./gameplay/GameplayScreenWithAuthentication').GameplayScreenWithAuthentication}
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('profile.gameplayListItemTitle') }}
      />
      <Stack.Screen
        name="MyBigWins"
        getComponent={() => require('./big-wins/MyBigWinsScreenWithAuthentication').MyBigWinsScreenWithAuthentication}
        options={{ title: translate('profile.myBigWinsListItemTitle') }}
      />
    </Stack.Group>
  )
}
