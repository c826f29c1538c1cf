export const confirmation = {
  update: {
    noteTitle: 'Bemærk:',
    noteBody: {
      stayAboveDefaultValue_one: 'Din grænse ændres, når den belgiske spillekommission har godkendt det.',
      stayAboveDefaultValue_other: 'Din grænse ændres, når den belgiske spillekommission har godkendt det.',
      exceedDefaultValue_one:
        'Din grænse ændres, når den belgiske spillekommission har godkendt det. Det tager cirka {{count}} dag.',
      exceedDefaultValue_other:
        'Din grænse ændres, når den belgiske spillekommission har godkendt det. Det tager cirka {{count}} dage.',
      fallBelowDefaultValue_one:
        'Er du sikker på, at du vil sænke din {{period}}e indbetalingsgrænse til {{amount}}? Hvis du senere vil over {{defaultValue}}, skal du igennem hele godkendelsen hos den belgiske spillekommission igen.',
      fallBelowDefaultValue_other:
        'Er du sikker på, at du vil sænke din {{period}}e indbetalingsgrænse til {{amount}}? Hvis du senere vil over {{defaultValue}}, skal du igennem hele godkendelsen hos den belgiske spillekommission igen.',
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Bemærk:',
    noteBody: {
      stayAboveDefaultValue_one: 'Din grænse ophæves, når den belgiske spillekommission har godkendt det.',
      stayAboveDefaultValue_other: 'Din grænse ophæves, når den belgiske spillekommission har godkendt det.',
      exceedDefaultValue_one:
        'Din grænse ophæves, når den belgiske spillekommission har godkendt det. Det tager cirka {{count}} dag.',
      exceedDefaultValue_other:
        'Din grænse ophæves, når den belgiske spillekommission har godkendt det. Det tager cirka {{count}} dage.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState: 'Der opstod en fejl, da din indbetalingsgrænse skulle ændres. Kontakt kundeservice.',
    invalidUserId: 'Der opstod en fejl: Vi kan ikke finde din brugerkonto. Kontakt kundeservice.',
    invalidLimitValue: 'Beløbet er ikke gyldigt. Vælg et andet beløb, eller kontakt kundeservice.',
    declarationNeeded:
      'Vi skal tjekke dine oplysninger, før du kan ændre din grænse. Upload dine dokumenter til verificering.',
    noLimitToCancel: 'Der opstod en fejl, da din indbetalingsgrænse skulle ændres. Kontakt kundeservice.',
    noChange: 'Grænsen er den samme som din aktive grænse eller din seneste anmodning.',
    periodNotEnabled: 'Perioden er ikke tilgængelig. Vælg en anden periode for din grænse.',
    financialVerificationRequired:
      'Verificer først din økonomi. Det kan du gøre under Verificeringer i dine kontoindstillinger.',
    limitTypeNotEnabled:
      'Indbetalingsgrænser for denne periode er ikke tilgængelige i øjeblikket. Vælg en anden periode.',
    specialLimitUpdateRequestAlreadyQueued:
      'Din anmodning om at ændre din grænse bliver allerede behandlet. Tak for din tålmodighed.',
    awaitingUpdateCooldownPeriod: 'Vent, til ventetiden er slut, før du anmoder om en ny grænse.',
    awaitingDeclineCooldownPeriod:
      'Din sidste anmodning blev afvist. Vent, til ventetiden er slut, før du anmoder om en ny grænse.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Vent, til ventetiden efter din test af spillevaner er slut, før du anmoder om en ny grænse.',
    referenceNotFound: 'Der opstod en fejl: Vi fandt ingen reference. Kontakt kundeservice.',
    balanceLimitUnderBalance: 'Saldogrænsen er lavere end din nuværende saldo.',
    userNotVerified: 'Verificer først din identitet. Det kan du gøre under Verificeringer i dine profilindstillinger.',
    multiLimitUpdateNotEnabled: 'Du kan ikke ændre flere grænser på én gang.',
    jointLimitUpdateRequestRejected: 'Grænsen blev ikke ændret, fordi en anden grænse i samme anmodning blev afvist.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Din {{period}}e indbetalingsgrænse er ændret.',
    declined: 'Din indbetalingsgrænse blev ikke ændret. Kontakt kundeservice for at vide mere.',
    expired: 'Din indbetalingsgrænse blev ikke ændret. Kontakt kundeservice for at vide mere.',
    queuedUnknownReason:
      'Der opstod en fejl, da din indbetalingsgrænse skulle ændres. Kontakt kundeservice for at vide mere.',
    awaitingCooldownPeriodUpdateRequest:
      'Du har anmodet om en ny {{period}} indbetalingsgrænse. Den forventes at gælde fra {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Din {{period}}e indbetalingsgrænse ophæves den {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer en kontrol af din solvens. Upload de dokumenter, vi beder om.',
    awaitingApprovalFromBGC:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer godkendelse fra den belgiske spillekommission. Det tager som regel 3 dage.',
    declinedByBGC:
      'Din anmodning om en {{period}} indbetalingsgrænse er afvist af den belgiske spillekommission. Kontakt kundeservice for at vide mere.',
    declinedByManualApproval: 'Din indbetalingsgrænse blev ikke ændret. Kontakt kundeservice for at vide mere.',
    pGSIRequiredByPlayingBehavior:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer en PGSI-selvtest. Tag den på vores hjemmeside.',
    pGSIRequiredByAge:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer en PGSI-selvtest. Tag den på vores hjemmeside.',
    thirtyDaysCooldownByPlayingBehavior:
      'Din anmodning om en {{period}} indbetalingsgrænse er sat i bero i 30 dage på grund af dine spillevaner.',
    awaitingApprovalFromNationalBank:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer godkendelse fra den belgiske nationalbank.',
    queuedCanExceedResponseUnknown:
      'Der opstod en fejl, da din indbetalingsgrænse skulle ændres. Kontakt kundeservice for at vide mere.',
    queuedForManualApproval: 'Din anmodning om en {{period}} indbetalingsgrænse afventer manuel godkendelse.',
    declinedResponsibleGamingTest:
      'Din anmodning om en {{period}} indbetalingsgrænse er afvist på grund af din test af spillevaner.',
    awaitingResponsibleGamingTestResponse:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer din test af spillevaner. Gennemfør testen for at fortsætte.',
    awaitingManualApprovalResponsibleGamingTest:
      'Din anmodning om en {{period}} indbetalingsgrænse afventer manuel godkendelse på grund af din test af spillevaner.',
    awaitingResponsibleGamingContactMoment:
      'Vi skal tale med dig, før vi kan hæve din grænse. Vores kundeservice kontakter dig snart.',
    awaitingFinancialVerificationApproval:
      'Vi gennemgår dit dokument til økonomisk verificering. Tak for din tålmodighed.',
  },
}
