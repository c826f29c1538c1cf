export const cashback = {
  activateSuccessMessage: '{{cashbackFeatureName}} ist aktiv.',
  activateErrorMessage:
    'Die Aktivierung ist fehlgeschlagen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  cancelCashbackSuccessMessage: '{{cashbackFeatureName}} wurde storniert.',
  cancelCashbackErrorMessage:
    '{{cashbackFeatureName}} konnte nicht storniert werden. Versuch es noch einmal oder wende dich an den Support.',
  header: 'Meine {{cashbacksFeatureName}}',
  winsTab: 'Gewinne',
  lastUpdatedText: 'Zuletzt aktualisiert: {{datetime}}',
  activeCashbacksTitle: 'Aktive {{cashbacksFeatureName, capitalize}}',
  unclaimedCashbacksTitle: 'Aktiviere deine {{cashbacksFeatureName}}',
  scheduledCashbacksTitle: 'Kommende {{cashbacksFeatureName, capitalize}}',
  emptyStateTitle: 'Keine {{cashbacksFeatureName}}',
  emptyStateDescription:
    'Schau bald wieder vorbei: Hier findest du neue {{cashbacksFeatureName}} und exklusive Angebote.',
  errorStateHeader: '{{cashbackFeatureName}} konnte nicht geladen werden',
  errorStateInformationText:
    'Beim Laden ist etwas schiefgelaufen ({{cashbackFeatureName}}). Versuch es später noch einmal oder wende dich an den Support.',
  generalInformationTitle: 'Allgemeine Informationen',
  maxPayoutLabel: 'Maximale Auszahlung',
  rewardLabel: 'Belohnung',
  rateLabel: '{{cashbackFeatureName, capitalize}}-Rate',
  guaranteedRtpLabel: 'Garantierte Rückzahlung',
  guaranteedRtpInfoDescription:
    'Wenn deine Echtgeldgewinne in diesem Zeitraum weniger als {{guaranteedRtp}} deiner Echtgeldeinsätze betragen, stocken wir sie auf {{guaranteedRtp}} dieser Einsätze auf.',
  guaranteedRtpWinRequiredInfoDescription:
    'Wenn deine Echtgeldgewinne in diesem Zeitraum weniger als {{guaranteedRtp}} deiner Echtgeldeinsätze betragen, stocken wir sie auf {{guaranteedRtp}} dieser Einsätze auf.\n\nDafür brauchst du in diesem Zeitraum mindestens einen Echtgeldgewinn.',
  awaitingWinLockedLabel: 'Aktion gesperrt',
  awaitingWinClaimLabel: 'Gewinnen und abholen',
  awaitingWinNoteTitle: 'Hinweis:',
  awaitingWinNoteDescription:
    '{{cashbackFeatureName}} liegt für dich bereit. Dafür brauchst du mindestens einen Echtgeldgewinn.',
  payoutTypeDetailsLabel: 'Art der Auszahlung',
  voucherDurationLabel: 'Gültigkeit des Gutscheins',
  durationLabel: 'Dauer',
  timingTitle: 'Zeitraum',
  startsLabel: 'Beginn',
  toActivateBeforeLabel: 'Zeit zum Aktivieren',
  startedOnLabel: 'Begonnen am',
  timeLeftLabel: 'Verbleibende Zeit',
  contentFilterGamesLabel: 'Teilnehmende Spiele',
  contentFilterSportsLabel: 'Gültige Sportwetten',
  seeGamesButton: 'Spiele ansehen',
  activateNowButton: 'Jetzt aktivieren',
  playNowButton: 'Jetzt spielen',
  expiresInLabel: 'Läuft ab in:',
  startsInLabel: 'Beginnt in:',
  cancelCashbackButton: '{{cashbackFeatureName}} stornieren',
  cancelCashbackAlertTitle: '{{cashbackFeatureName}} stornieren?',
  cancelCashbackAlertMessage:
    'Wenn du {{cashbackFeatureName}} stornierst, lässt sich das nicht rückgängig machen. Du verlierst alle Belohnungen, die du bisher gesammelt hast.',
  cancelCashbackConfirmButton: 'Trotzdem stornieren',
  cancelCashbackGoBackButton: '{{cashbackFeatureName}} behalten',
  winsAmountLabel: 'Betrag',
  winsPayoutDateLabel: 'Auszahlungsdatum',
  winsPayoutTypeLabel: 'Art der Auszahlung',
  winsStatusPending: 'Ausstehend',
  winsStatusPaidOut: 'Ausgezahlt',
  winsEmptyStateTitle: 'Noch keine Gewinne aus {{cashbacksFeatureName}}',
  winsEmptyStateDescription: 'Hier siehst du später die Gewinne aus deinen {{cashbacksFeatureName}}.',
  winsErrorStateHeader: 'Gewinne aus deinen {{cashbacksFeatureName}} konnten nicht geladen werden',
  winsErrorStateInformationText:
    'Beim Laden der Gewinne aus deinen {{cashbacksFeatureName}} ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  cashbackBadRequestType: {
    cashbackDoesNotExist: '{{cashbackFeatureName}} gibt es nicht mehr.',
    cashbackExpired: '{{cashbackFeatureName}} ist abgelaufen.',
    cashbackAlreadyActivated: '{{cashbackFeatureName}} wurde bereits aktiviert.',
    invalidStateForCancellation: '{{cashbackFeatureName}} kann nicht mehr storniert werden.',
    activeCashbackSameType: 'Du hast bereits {{cashbackFeatureName}} dieses Typs aktiviert.',
    frozenByPlayingBreak:
      'Diese Aktion ist während deiner Spielpause nicht verfügbar. Läuft sie in der Pause ab, verfällt sie.',
    invalidStateForActivation: '{{cashbackFeatureName}} kann nicht mehr aktiviert werden.',
  },
  notAllowed: {
    title: 'Aktionen für dein Konto nicht verfügbar',
    description:
      'Diese Seite ist für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
  },
  cashbackNotActivatableReason: {
    cashbackExpired: '{{cashbackFeatureName}} ist abgelaufen und kann nicht mehr aktiviert werden.',
    cashbackAlreadyActivated: '{{cashbackFeatureName}} wurde bereits aktiviert.',
    activeCashbackSameType:
      '{{cashbackFeatureName}} kann nicht aktiviert werden, weil bereits etwas vom selben Typ aktiv ist.',
    none: '{{cashbackFeatureName}} kann nicht aktiviert werden. Versuch es später noch einmal oder wende dich an den Support.',
  },
} as const
