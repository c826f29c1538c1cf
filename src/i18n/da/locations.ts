export const locations = {
  overview: {
    screenTitle: 'Spillehaller',
    emptyStateTitle: 'Ingen spillehaller fundet',
    errorStateHeader: 'Kunne ikke indlæse spillehallerne',
    errorStateInformationText:
      'Noget gik galt, da spillehallerne skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  },
  details: {
    addressTitle: 'Adresse',
    openingHoursTitle: 'Åbningstider',
    minimumAgeAndAccessConditionsTitle: 'Aldersgrænse og adgangskrav',
    canWithdrawOrDepositMoneyStampLabel: 'Ind- og udbetaling',
    getDirectionsButton: 'Find vej',
    errorStateHeader: 'Kunne ikke indlæse spillehallen',
    errorStateInformationText:
      'Noget gik galt, da spillehallen skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  },
}
