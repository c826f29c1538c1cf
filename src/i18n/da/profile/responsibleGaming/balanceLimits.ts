export const balanceLimits = {
  setBalanceLimitButton: 'Sæt saldogrænse',
  header: 'Saldogrænse',
  changeBalanceLimitLabel: 'Ændr din saldogrænse',
  errorStateHeader: 'Kunne ikke indlæse dine saldogrænser',
  errorStateInformationText:
    'Noget gik galt, da dine saldogrænser skulle indlæses. Prøv igen senere, eller kontakt kundeservice.',
  emptyStateTitle: 'Du har ikke anmodet om nogen ændringer',
  requestedLimitUpdates: 'Alle ændringer, du har anmodet om',
  informationText:
    'Hav styr på dit spil.\nSæt en maksimal saldo.\nPenge over din saldogrænse udbetales automatisk til din bankkonto.',
  informationTextBlocksPlay:
    'Hav styr på dit spil.\nSæt en maksimal saldo.\nNår din saldo er over grænsen, skal du anmode om en udbetaling for at spille videre.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Fra {{date}} kan du ikke længere spille, mens din saldo er over din saldogrænse. Beløb over grænsen bliver stående på din saldo og udbetales ikke længere automatisk.',
  balanceLimit: 'Saldogrænse',
  amountLeftText: '{{amount}} tilbage',
  cancelLimitButton: 'Ophæv',
  notSetText: 'Ikke sat',
  bottomSheetCancelButton: 'Annuller',
  bottomSheetConfirmButton: 'Fortsæt',
  changeLimitSuccessMessage: 'Din grænse er sat.',
  expiring: 'Udløber: {{date}}',
  upcomingLimitUpdateText: 'Din saldogrænse ændres til {{amount}} den {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Ændr saldogrænse',
  cancelBalanceLimitBottomSheetTitle: 'Ophæv saldogrænse',
  changeBalanceLimitBottomSheetDescription: 'Er du sikker på, at du vil ændre din saldogrænse til {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Er du sikker på, at du vil ophæve din saldogrænse?',
  cancelLimitSuccessMessage: 'Din grænse er ophævet.',
  changeLimitErrorMessage:
    'Noget gik galt, da din saldogrænse skulle ændres. Prøv igen senere, eller kontakt kundeservice.',
  amountValidation: {
    minAmount: 'Din saldogrænse skal være mindst {{amount}}.',
    maxAmount: 'Din saldogrænse kan højst være {{amount}}.',
    notSameAsCurrent: 'Det er allerede din aktive grænse. Indtast et andet beløb.',
    required: 'Vælg et beløb for din grænse.',
    valid: 'Indtast en gyldig saldogrænse.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Vent, til ventetiden efter din test af spillevaner er slut, før du anmoder om en ny grænse.',
    awaitingUpdateCooldownPeriod: 'Vent, til ventetiden er slut, før du anmoder om en ny grænse.',
    awaitingDeclineCooldownPeriod:
      'Din sidste anmodning blev afvist. Vent, til ventetiden er slut, før du anmoder om en ny grænse.',
    referenceNotFound: 'Der opstod en fejl: Vi fandt ingen reference. Kontakt kundeservice.',
    specialLimitUpdateRequestAlreadyQueued:
      'Din anmodning om at ændre din grænse bliver allerede behandlet. Tak for din tålmodighed.',
    limitTypeNotEnabled: 'Saldogrænser for denne periode er ikke tilgængelige i øjeblikket. Vælg en anden periode.',
    financialVerificationRequired:
      'Verificer først din økonomi. Det kan du gøre under Verificeringer i dine kontoindstillinger.',
    periodNotEnabled: 'Perioden er ikke tilgængelig. Vælg en anden periode for din grænse.',
    noChange: 'Saldogrænsen er den samme som din aktive grænse eller din seneste anmodning.',
    noLimitToCancel: 'Der opstod en fejl, da din saldogrænse skulle ændres. Kontakt kundeservice.',
    declarationNeeded:
      'Vi skal tjekke dine oplysninger, før du kan ændre din grænse. Upload dine dokumenter til verificering.',
    invalidLimitValue: 'Beløbet er ikke gyldigt. Vælg et andet beløb, eller kontakt kundeservice.',
    invalidUserId: 'Der opstod en fejl: Vi kan ikke finde din brugerkonto. Kontakt kundeservice.',
    invalidModelState: 'Der opstod en fejl, da din saldogrænse skulle ændres. Kontakt kundeservice.',
    balanceLimitUnderBalance: 'Saldogrænsen er lavere end din nuværende saldo.',
    userNotVerified: 'Verificer først din identitet. Det kan du gøre under Verificeringer i dine profilindstillinger.',
    multiLimitUpdateNotEnabled: 'Du kan ikke ændre flere grænser på én gang.',
    jointLimitUpdateRequestRejected: 'Grænsen blev ikke ændret, fordi en anden grænse i samme anmodning blev afvist.',
  },
}
