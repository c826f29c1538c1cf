export const locations = {
  overview: {
    screenTitle: 'Locaties',
    emptyStateTitle: 'Geen locaties gevonden',
    errorStateHeader: 'Het laden van de locaties is mislukt',
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van de locaties. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  },
  details: {
    addressTitle: 'Adres',
    openingHoursTitle: 'Openingstijden',
    minimumAgeAndAccessConditionsTitle: 'Minimumleeftijd en toegangsvoorwaarden',
    canWithdrawOrDepositMoneyStampLabel: 'Stortingen en opnames',
    getDirectionsButton: 'Route bekijken',
    errorStateHeader: 'Het laden van deze locatie is mislukt',
    errorStateInformationText:
      'Er is iets misgegaan tijdens het laden van deze locatie. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  },
}
