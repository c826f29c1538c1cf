export const sessionDetails = {
  title: 'Your activities',
  errorStateHeader: 'Failed to load your activities',
  errorStateInformationText:
    'Something went wrong while loading the information of your current session. Try again later or contact support.',
  overviewTitle: 'Overview of your account activities',
  currentBalanceLabel: 'Current account balance',
  startBalanceLabel: 'Balance at the start of this login session',
  totalBetsLabel: 'Total stake since the start of this login session',
  totalProfitLossLabel: 'Total profit or loss of this login session',
  lastUpdatedLabel: 'Last updated: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'To review your transactions of the past 12 months, go to your <a>transaction history</a>.',
  helpLabel: 'For help and advice on responsible gaming, visit our <a>responsible gaming page</a>.',
} as const
