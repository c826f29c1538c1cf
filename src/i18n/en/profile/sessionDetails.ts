/**
 * Contains the English labels for the activity summary of the current session. Start balance,
 * total stake and profit or loss are all worded as measured from login, so the figures beside them
 * must use that same starting point, while the 12 month period belongs to the linked transaction
 * history. Two sentences mark their link text with an <a> pair that has to survive rewording, and
 * lastUpdatedLabel expects its value under the name dateUpdate.
 */
export const sessionDetails = {
  title: 'Your activities',
  errorStateHeader: 'Failed to load your activities',
  errorStateInformationText:
    'Something went wrong while loading the information of your current session. Try again later or contact support.',
  overviewTitle: 'Overview of your account activities',
  currentBalanceLabel: 'Current account balance',
  startBalanceLabel: 'Balance when you logged in',
  totalBetsLabel: 'Total stake since you logged in',
  totalProfitLossLabel: 'Total profit or loss since you logged in',
  lastUpdatedLabel: 'Last updated: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'To review your transactions of the past 12 months, go to your <a>transaction history</a>.',
  helpLabel: 'For help and advice on responsible gaming, visit our <a>responsible gaming page</a>.',
} as const
