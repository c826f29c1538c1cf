export const locations = {
  overview: {
    screenTitle: 'Locaties',
    emptyStateTitle: 'Geen locaties gevonden',
    errorStateHeader: 'Het laden van de locaties is mislukt',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de locaties. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
  details: {
    addressTitle: 'Adres',
    openingHoursTitle: 'Openingsuren',
    minimumAgeAndAccessConditionsTitle: 'Minimumleeftijd en toegangsvoorwaarden',
    canWithdrawOrDepositMoneyStampLabel: 'Stortingen en opnames',
    getDirectionsButton: 'Route bekijken',
    errorStateHeader: 'Het laden van deze locatie is mislukt',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van deze locatie. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  },
}
