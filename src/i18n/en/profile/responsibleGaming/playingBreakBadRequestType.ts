/**
 * Maps the codes of a refused playing break request to the English sentence for the player,
 * covering both starting a break and cancelling one. The keys act as the lookup codes and must
 * match them exactly, while the sentences take no tokens and can be shown as they are. A duration
 * and an end date exclude each other, so sending both has its own message. The 6 month threshold
 * is written out here and also in playingBreak under the same key, so the two have to change
 * together.
 */
export const playingBreakBadRequestType = {
  invalidUserId: 'Your user ID is not valid. Try again or contact support.',
  endDateInPast: 'The end date is in the past. Choose a date in the future.',
  durationNegative: 'The duration of your break cannot be negative.',
  bothDurationAndEndDateProvided: 'Choose either a duration or an end date, not both.',
  stricterPlayingBreakAlreadyPresent: 'You already have a stricter playing break.',
  noActivePlayingBreak: 'You do not have an active playing break.',
  regulatorNotAllowedToCancel: 'The gambling regulator does not allow you to cancel this playing break.',
  alreadyShorterThanCancellationWaitPeriod: 'Your playing break ends before a cancellation could take effect.',
  cancellationAlreadyRequested: 'You have already requested a cancellation. Wait until it has been processed.',
  durationShorterThanRegulatorThreshold: 'You cannot cancel a playing break that is shorter than 6 months.',
} as const
