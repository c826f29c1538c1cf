export const boosts = {
  header: 'Erhöhe deine Gewinne',
  winsTab: 'Gewinne',
  lastUpdatedText: 'Zuletzt aktualisiert: {{datetime}}',
  winsEmptyStateTitle: 'Noch keine Gewinne',
  cancelBoostGoBackButton: 'Zurück',
  earlyMaxPayoutLabel: 'Vorzeitige maximale Auszahlung',
  maxPayoutRewardLabel: 'Belohnung bei maximaler Auszahlung',
  durationLabel: 'Dauer',
  earlyPayoutAlertTitle: 'Vorzeitige Auszahlung möglich',
  earlyPayoutAlertDescription: 'Dieser Bonus wird ausgezahlt, sobald du den Höchstgewinn von {{maxPayout}} erreichst.',
  activateNowButton: 'Jetzt aktivieren',
  timeLeftToActivateLabel: 'Zeit zum Aktivieren:',
  betNowButton: 'Jetzt wetten',
  playNowButton: 'Jetzt spielen',
  payoutPending: 'Ausstehend',
  activateErrorMessage:
    'Die Aktivierung ist fehlgeschlagen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  payoutAmountLabel: 'Auszahlungsbetrag',
  activatedLabel: 'Aktiviert',
  paidOutLabel: 'Ausgezahlt',
  payoutTypeLabel: 'Art der Auszahlung',
  minimumWinAmountLabel: 'Mindestgewinn',
  winsErrorStateInformationText:
    'Beim Laden deiner Gewinne ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  caption:
    'Sieh dir kommende {{boostsFeatureName}} an, aktiviere die verfügbaren und nutze die aktiven, um deine Gewinne zu erhöhen.',
  boostsIconsExplainedLink: 'Bedeutung der {{boostFeatureName}}-Symbole',
  activeBoostsTitle: 'Aktive {{boostsFeatureName, capitalize}}',
  scheduledBoostsTitle: 'Kommende {{boostsFeatureName, capitalize}}',
  unclaimedBoostsTitle: 'Aktiviere deine {{boostsFeatureName}}',
  emptyStateTitle: 'Keine {{boostsFeatureName}}',
  emptyStateDescription: 'Schau bald wieder vorbei: Hier findest du neue {{boostsFeatureName}} und exklusive Angebote.',
  cancelBoostButton: '{{boostFeatureName}} stornieren',
  cancelBoostAlertTitle: '{{boostFeatureName}} stornieren',
  cancelBoostAlertMessage: 'Möchtest du {{boostFeatureName}} wirklich stornieren? Dann wird nichts ausgezahlt.',
  cancelBoostConfirmButton: '{{boostFeatureName}} stornieren',
  cancelBoostSuccessMessage: '{{boostFeatureName}} wurde storniert.',
  cancelBoostErrorMessage:
    '{{boostFeatureName}} konnte nicht storniert werden. Versuch es noch einmal oder wende dich an den Support.',
  iconsExplanationHeader: 'Bedeutung der {{boostFeatureName}}-Symbole',
  earlyMaxPayoutDescription:
    'Das Symbol für die vorzeitige Auszahlung bedeutet: {{boostFeatureName}} wird ausgezahlt, sobald du den Höchstgewinn erreichst. Sonst erfolgt die Auszahlung erst am Ende.',
  maxPayoutRewardDescription:
    'Zeigt eine Karte das Symbol für die Belohnung bei maximaler Auszahlung, bringt dir {{boostFeatureName}} eine Extra-Belohnung, sobald du den Höchstgewinn erreichst.',
  boostTypeLabel: '{{boostFeatureName}}-Typ',
  activateGamesBoostSuccessMessage:
    '{{boostFeatureName}} ist aktiv. Spiel ein paar Runden: Wenn du gewinnst, bekommst du mehr.',
  activateSportsBoostSuccessMessage:
    '{{boostFeatureName}} ist aktiv. Platziere ein paar Wetten: Wenn du gewinnst, bekommst du mehr.',
  errorStateHeader: '{{boostFeatureName}} konnte nicht geladen werden',
  errorStateInformationText:
    'Beim Laden ist etwas schiefgelaufen ({{boostFeatureName}}). Versuch es später noch einmal oder wende dich an den Support.',
  winsErrorStateHeader: 'Gewinne aus deinen {{boostsFeatureName}} konnten nicht geladen werden',
  optInErrorMessage:
    'Deine Auswahl konnte nicht gespeichert werden. Versuch es noch einmal oder wende dich an den Support.',
  progressionLabel: 'Fortschritt:',
  minimumRankRequiredLabel: 'Erforderlicher Mindestrang:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} läuft ab in:',
  optInButton: 'Teilnehmen',
  optOutButton: 'Teilnahme beenden',
  boostCompletedNoteTitle: 'Hinweis:',
  boostCompletedNoteDescription:
    'Du hast den Boost abgeschlossen. Deine Belohnung wird freigeschaltet, wenn die Aktion endet.',
  startsInLabel: 'Beginnt in:',
  generalInformationTitle: 'Allgemeine Informationen',
  rateLabel: '{{boostFeatureName, capitalize}}-Rate',
  minOddsLabel: 'Mindestquote',
  maxPayoutLabel: 'Maximale Auszahlung',
  minMultiplierLabel: 'Mindestmultiplikator',
  voucherExpirationLabel: 'Gültigkeit des Gutscheins',
  extraRewardLabel: 'Extra-Belohnung',
  rewardLabel: 'Belohnung',
  eligibleGamesLabel: 'Teilnehmende Spiele',
  seeGamesButton: 'Spiele ansehen',
  eligibleBetsLabel: 'Gültige Wetten',
  seeBetsButton: 'Wetten ansehen',
  timingTitle: 'Zeitraum',
  startsLabel: 'Beginn',
  startedOnLabel: 'Begonnen am',
  toActivateBeforeLabel: 'Zeit zum Aktivieren',
  timeLeftLabel: 'Verbleibende Zeit',
  boostsBadRequestType: {
    unknown:
      'Beim Aktivieren ist etwas schiefgelaufen ({{boostFeatureName}}). Versuch es noch einmal oder wende dich an den Support.',
    activeBoostSameType:
      '{{boostFeatureName}} kann nicht aktiviert werden, weil bereits etwas vom selben Typ aktiv ist.',
    nonExpiredSelfActivatedBoostPresent:
      '{{boostFeatureName}} kann nicht aktiviert werden, weil du bereits etwas anderes aktiviert hast.',
    boostDoesNotExist:
      '{{boostFeatureName}} wurde nicht gefunden. Versuch es noch einmal oder wende dich an den Support.',
    boostDoesNotBelongToUser: '{{boostFeatureName}} gehört nicht zu deinem Konto.',
    boostAlreadyActivated: '{{boostFeatureName}} wurde bereits aktiviert.',
    boostExpired: '{{boostFeatureName}} ist abgelaufen und kann nicht mehr aktiviert werden.',
    invalidStateForCancellation:
      'Beim Aktivieren ist ein unerwarteter Fehler aufgetreten ({{boostFeatureName}}). Versuch es noch einmal oder wende dich an den Support.',
    invalidAggregationFunction:
      'Beim Aktivieren ist ein unerwarteter Fehler aufgetreten ({{boostFeatureName}}). Versuch es noch einmal oder wende dich an den Support.',
  },
  boostNotActivatableReasonType: {
    boostExpired: '{{boostFeatureName}} ist abgelaufen und kann nicht mehr aktiviert werden.',
    boostAlreadyActivated: '{{boostFeatureName}} wurde bereits aktiviert.',
    activeBoostSameType:
      '{{boostFeatureName}} kann nicht aktiviert werden, weil bereits etwas vom selben Typ aktiv ist.',
    none: '{{boostFeatureName}} kann nicht aktiviert werden. Versuch es später noch einmal oder wende dich an den Support.',
  },
  notAllowed: {
    description:
      'Diese Seite ist für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
    title: 'Aktionen für dein Konto nicht verfügbar',
  },
  cannotParticipateReason: {
    none: 'Du kannst an diesem Boost zurzeit nicht teilnehmen. Versuch es später noch einmal oder wende dich an den Support.',
    belowMinimumLoyaltyRank:
      'Dein Rang bei {{loyaltyProgramName}} ist zu niedrig. {{boostFeatureName}} gibt es erst ab dem Rang {{minimumLoyaltyRankName}}.',
  },
  boostWinDetails: {
    errorStateHeader: '{{boostFeatureName}} konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden ist etwas schiefgelaufen ({{boostFeatureName}}). Versuch es später noch einmal oder wende dich an den Support.',
  },
  optInErrors: {
    userNotFound: 'Dein Profil wurde nicht gefunden. Versuch es später noch einmal oder wende dich an den Support.',
    userNotOptIn: 'Du hast {{boostsFeatureName}} nicht freigegeben. Gib die Funktion frei, um fortzufahren.',
    individualOptInItemNotFound: '{{boostFeatureName}} ist nicht mehr verfügbar.',
    unsupportedIndividualOptInType: 'Dieser {{boostFeatureName}}-Typ wird nicht unterstützt.',
    individualOptInItemNotActive: '{{boostFeatureName}} ist gerade nicht aktiv. Schau später wieder vorbei.',
    optInDisabled: 'Du kannst {{boostsFeatureName}} zurzeit nicht freigeben. Versuch es später noch einmal.',
    userNotAllowedToReceivePromotions: 'Du darfst keine Aktionen erhalten.',
  },
} as const
