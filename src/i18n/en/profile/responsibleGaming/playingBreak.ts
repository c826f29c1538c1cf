/**
 * Supplies the English wording for a playing break from start to cancellation: choosing a duration
 * or custom end date, giving a reason, confirming, and later asking to cancel. Reason options pair
 * a label with a follow-up message, and cancellation statuses pair a title with a description, so
 * a new code needs both parts. The status none still means a running break, just without a
 * request. Those four descriptions wrap {{date}} at {{time}} in numbered <0> tags, which must stay
 * paired for the styling to apply. The 6 month threshold and 24 hour review time are fixed text,
 * so a change in either rule means editing the sentences.
 */
export const playingBreak = {
  header: 'Playing break',
  informationText:
    'Stay in control of your playing time.\n\nPlaying online should be fun. If you ever feel that you are playing more than you can afford, take a break.',
  unknownBreakNote: 'We could not check whether you are already on a playing break. You can start one all the same.',
  durationRadioInputLabel: 'Duration',
  durationRequiredErrorMessage: 'Choose a duration.',
  customEndDatePickerInputLabel: 'Custom end date',
  customEndDateRequiredErrorMessage: 'Choose an end date.',
  confirmationTitle: 'You are about to take a playing break',
  untilSubtitle: 'Until {{date}} at {{time}}',
  noCashGamesOrDepositsSubtitle: 'You will not be able to play cash games or make deposits',
  withdrawalAvailableSubtitle: 'You will still be able to withdraw money',
  customEndDateOptionLabel: 'Custom end date',
  customEndDatePickerPlaceholder: 'DD/MM/YYYY',
  reasonTypePickerInputLabel: 'Reason',
  confirmationReasonTextInputLabel: 'Description',
  confirmationReasonTextInputPlaceholder: 'Tell us why you want to take a break',
  confirmationReasonRequiredErrorMessage: 'Enter a description.',
  confirmButton: 'Confirm playing break',
  cancelButton: 'Cancel',
  confirmFormSheetTitle: 'Take a playing break?',
  confirmFormSheetDescription: 'Are you sure you want to take a playing break until {{date}}?',
  confirmFormSheetYesButton: 'Yes',
  confirmFormSheetNoButton: 'No',
  playingBreakSuccessMessage: 'Your playing break has started.',
  cancellationDescription:
    'You are on a playing break and cannot play until {{date}} at {{time}}.\n\nYour break ends in {{duration}}.\n\nIf you think this is a mistake, send the cancellation request below. An agent will review it within 24 hours.',
  cancellationReasonTextInputLabel: 'Reason',
  cancellationReasonTextInputPlaceholder: 'Tell us why you want to cancel your playing break',
  cancellationReasonRequiredErrorMessage: 'Enter a reason.',
  requestCancellationButton: 'Request cancellation',
  playingBreakCancellationSuccessMessage: 'Your request to cancel the playing break has been sent.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Other', informationMessage: '' },
    discontent: {
      optionLabel: 'I am not satisfied',
      informationMessage:
        'Help us improve. Contact support and tell us what you think: we take your opinion into account.',
    },
    unfair: {
      optionLabel: 'I do not get a fair chance to win',
      informationMessage:
        'We fully comply with local gambling law, are audited every year and guarantee fair play. Contact support if you have any questions.',
    },
    feelingUnwell: {
      optionLabel: 'I do not feel great',
      informationMessage:
        'It is good to take a break now and then. Gambling should stay fun. Contact support if you want to talk, and visit the responsible gaming section of our help centre.',
    },
    prevention: {
      optionLabel: 'I want to take a preventive break',
      informationMessage:
        'Always bet responsibly. Consider lowering your limits as well. Contact support if you have any questions.',
    },
    inactive: {
      optionLabel: 'I am inactive',
      informationMessage: 'You can always come back later and reactivate your profile.',
    },
    competitor: {
      optionLabel: 'I prefer another game provider',
      informationMessage: 'Thank you for telling us.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'You are on a playing break',
      description: 'You cannot play until <0>{{date}} at {{time}}</0>.',
    },
    requested: {
      title: 'Cancellation requested',
      description:
        'You have asked to cancel your playing break. Wait for our answer. Until then, your break stays active. It ends on <0>{{date}} at {{time}}</0>.',
    },
    approved: {
      title: 'Cancellation approved',
      description:
        'Your request has been approved, but there is a waiting period before your playing break can be lifted. It will be lifted on <0>{{date}} at {{time}}</0>.',
    },
    declined: {
      title: 'Cancellation declined',
      description:
        'Your request to cancel the playing break has been declined. You cannot play until <0>{{date}} at {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'None',
    noActivePlayingBreak: 'There is no active playing break to cancel.',
    durationShorterThanRegulatorThreshold: 'You cannot cancel this playing break because it is shorter than 6 months.',
    nonCancellableReason: 'This type of playing break cannot be cancelled.',
  },
  notAllowedToCancelReason: { noteTitle: 'Please note:' },
} as const
