/**
 * Holds the English texts for the net deposit limit: the header and limit card, the load error,
 * and the note that leads to financial verification for a higher limit. By the rule explained to
 * the player, depositing 100 and withdrawing 30 of winnings in a calendar month counts as 70
 * towards the limit. The <a> pair in informationText marks the words that become a link, so a
 * rewording must keep both tags, and the double line break before it starts a new paragraph.
 */
export const netDepositLimit = {
  netDepositLimitHeader: 'Net deposit limit',
  setLimitTitle: 'Set a net deposit limit',
  requestLimitNoteTitle: 'Do you want to request a higher limit?',
  requestLimitNoteBody:
    'You can, but first you need to show that your net income is high enough. Tap the button below to start.',
  errorStateHeader: 'Failed to load your net deposit limit',
  errorStateInformationText:
    'Something went wrong while loading your net deposit limit. Try again later or contact support.',
  limitTitle: '{{period}} limit',
  amountLeftText: '{{amount}} left',
  noActiveLimitForPeriodText: 'You have no active limit for this period',
  updateFinancialVerificationButton: 'Update financial verification',
  informationText:
    'Your net deposit limit sets the net amount you can deposit per calendar month. Every deposit brings you closer to your limit, but winnings that you withdraw are subtracted from your deposit total.\n\nRead <a>more about the net deposit limit</a> in our help centre.',
} as const
