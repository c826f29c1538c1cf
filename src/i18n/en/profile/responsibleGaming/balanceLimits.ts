export const balanceLimits = {
  setBalanceLimitButton: 'Set balance limit',
  header: 'Balance limit',
  changeBalanceLimitLabel: 'Change your balance limit',
  errorStateHeader: 'Failed to load your balance limits',
  errorStateInformationText:
    'Something went wrong while loading your balance limits. Try again later or contact support.',
  emptyStateTitle: 'You have not requested any changes',
  requestedLimitUpdates: 'All requested limit changes',
  informationText:
    'Stay in control.\nSet a maximum balance.\nMoney above your balance limit is withdrawn to your bank account automatically.',
  informationTextBlocksPlay:
    'Stay in control.\nSet a maximum balance.\nOnce your balance is above it, you need to request a withdrawal to continue playing.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'From {{date}}, you will no longer be able to play while your balance is above your balance limit. Amounts above your limit will stay in your balance instead of being withdrawn automatically.',
  balanceLimit: 'Balance limit',
  amountLeftText: '{{amount}} left',
  cancelLimitButton: 'Remove',
  notSetText: 'Not set',
  bottomSheetCancelButton: 'Cancel',
  bottomSheetConfirmButton: 'Continue',
  changeLimitSuccessMessage: 'Your limit has been set.',
  expiring: 'Expires on: {{date}}',
  upcomingLimitUpdateText: 'Your balance limit will change to {{amount}} on {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Change balance limit',
  cancelBalanceLimitBottomSheetTitle: 'Remove balance limit',
  changeBalanceLimitBottomSheetDescription: 'Are you sure you want to change your balance limit to {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Are you sure you want to remove your balance limit?',
  cancelLimitSuccessMessage: 'Your limit has been removed.',
  changeLimitErrorMessage:
    'Something went wrong while changing your balance limit. Try again later or contact support.',
  amountValidation: {
    minAmount: 'The minimum balance limit is {{amount}}.',
    maxAmount: 'The maximum balance limit is {{amount}}.',
    notSameAsCurrent: 'This is already your active limit. Enter another amount.',
    required: 'Choose an amount for your limit.',
    valid: 'Enter a valid balance limit.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Wait until the cooling-off period of your responsible gaming test is over before you request a new limit.',
    awaitingUpdateCooldownPeriod: 'Wait until the waiting period is over before you request a new limit.',
    awaitingDeclineCooldownPeriod:
      'Your last request was declined. Wait until the waiting period is over before you request a new limit.',
    referenceNotFound: 'An error occurred: no reference was found. Contact support.',
    specialLimitUpdateRequestAlreadyQueued:
      'Your request to change your limit is already being processed. Thank you for your patience.',
    limitTypeNotEnabled: 'Balance limits for this period are not available at the moment. Choose another period.',
    financialVerificationRequired:
      'Verify your financial situation first. You can do this under verifications in your account settings.',
    periodNotEnabled: 'This period is not available. Choose another period for your limit.',
    noChange: 'This balance limit is the same as your active limit or your latest request.',
    noLimitToCancel: 'An error occurred while changing your balance limit. Contact support.',
    declarationNeeded:
      'We need to check your details before you can change your limit. Upload your verification documents.',
    invalidLimitValue: 'This amount is not valid. Choose another amount or contact support.',
    invalidUserId: 'An error occurred: your user account was not found. Contact support.',
    invalidModelState: 'An error occurred while changing your balance limit. Contact support.',
    balanceLimitUnderBalance: 'This balance limit is lower than your current balance.',
    userNotVerified: 'Verify your identity first. You can do this under verifications in your profile settings.',
    multiLimitUpdateNotEnabled: 'You cannot change several limits at once.',
    jointLimitUpdateRequestRejected:
      'This limit was not changed because another limit in the same request was refused.',
  },
} as const
