export const locations = {
  overview: {
    screenTitle: 'Locations',
    emptyStateTitle: 'No locations found',
    errorStateHeader: 'Failed to load the locations',
    errorStateInformationText:
      'Something went wrong while loading the locations. Try again later or contact support if the problem persists.',
  },
  details: {
    addressTitle: 'Address',
    openingHoursTitle: 'Opening hours',
    minimumAgeAndAccessConditionsTitle: 'Minimum age and access conditions',
    canWithdrawOrDepositMoneyStampLabel: 'Deposits and withdrawals',
    getDirectionsButton: 'Get directions',
    errorStateHeader: 'Failed to load this location',
    errorStateInformationText:
      'Something went wrong while loading this location. Try again later or contact support if the problem persists.',
  },
} as const
