export const locations = {
  overview: {
    screenTitle: 'Standorte',
    emptyStateTitle: 'Keine Standorte gefunden',
    errorStateHeader: 'Standorte konnten nicht geladen werden',
    errorStateInformationText:
      'Beim Laden der Standorte ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  },
  details: {
    addressTitle: 'Adresse',
    openingHoursTitle: 'Öffnungszeiten',
    minimumAgeAndAccessConditionsTitle: 'Mindestalter und Zutrittsbedingungen',
    canWithdrawOrDepositMoneyStampLabel: 'Ein- und Auszahlungen',
    getDirectionsButton: 'Route anzeigen',
    errorStateHeader: 'Standort konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden dieses Standorts ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  },
} as const
