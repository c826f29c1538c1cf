export const playthroughBonus = {
  header: 'Meine aktiven Boni',
  caption: 'Hol deine Boni ab und nutze das zusätzliche Guthaben zum Spielen und Gewinnen.',
  bonusesTab: 'Boni',
  historyTab: 'Verlauf',
  activeBonusStamp: 'Aktiver Bonus',
  inQueueStamp: 'In der Warteschlange',
  activeBonusesTitle: 'Aktiv',
  bonusesEmptyStateTitle: 'Keine Boni',
  bonusesEmptyStateDescription: 'Schau später wieder vorbei: Vielleicht wartet dann ein Bonus auf dich.',
  availableBonusesTitle: 'Verfügbar',
  playNowButton: 'Jetzt spielen',
  activateNowButton: 'Jetzt aktivieren',
  cancelBonusButton: 'Diesen Bonus stornieren',
  activatePlaythroughBonusSuccessMessage: 'Dein Bonus ist aktiv.',
  activatePlaythroughBonusErrorMessage:
    'Beim Aktivieren deines Bonus ist etwas schiefgelaufen. Versuch es noch einmal oder wende dich an den Support.',
  cancelBonusAlertTitle: 'Bonus stornieren',
  cancelBonusAlertDescription:
    'Bist du sicher? Wenn du diesen Bonus stornierst, verlierst du das Geld, das noch darin steckt.',
  cancelButton: 'Bonus stornieren',
  goBackButton: 'Zurück',
  cancelPlaythroughBonusSuccessMessage: 'Dein Bonus wurde storniert.',
  cancelPlaythroughBonusErrorMessage:
    'Beim Stornieren deines Bonus ist etwas schiefgelaufen. Versuch es noch einmal oder wende dich an den Support.',
  errorStateHeader: 'Boni konnten nicht geladen werden',
  errorStateInformationText:
    'Beim Laden deiner Boni ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  historyEmptyStateTitle: 'Noch keine Boni',
  progressionLabel: 'Umsatzfortschritt:',
  achievedLabel: 'Erreicht: <b>{{currentPlaythroughAmount}}</b>',
  requiredLabel: 'Erforderlich: <b>{{targetPlaythroughAmount}}</b>',
  requiredPlaythroughLabel: 'Erforderlicher Umsatz: {{targetPlaythroughAmount}}',
  bonusExpiresInLabel: 'Dein Bonus läuft ab in:',
  generalInformationTitle: 'Allgemeine Informationen',
  payoutLabel: 'Bonusbetrag',
  maxPayoutLabel: 'Maximale Auszahlung',
  playthroughRequirementLabel: 'Umsatzbedingung',
  eligibleGamesLabel: 'Teilnehmende Spiele',
  seeGamesButton: 'Spiele ansehen',
  timingTitle: 'Zeitraum',
  startedOnLabel: 'Begonnen am',
  expiresInLabel: 'Läuft ab in',
  timeLeftLabel: 'Verbleibende Zeit',
  notAllowed: {
    title: 'Aktionen für dein Konto nicht verfügbar',
    description:
      'Diese Seite ist für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
  },
  cannotActivateReason: {
    bonusIsNotTheFirstAvailable: { description: 'Nutze oder storniere zuerst deine früheren Boni.' },
    none: {
      description:
        'Dieser Bonus kann nicht aktiviert werden. Versuch es später noch einmal oder wende dich an den Support.',
    },
    userNotAllowedToReceivePromotion: {
      description: 'Du darfst diese Aktion nicht erhalten. Wende dich an den Support, wenn du Fragen hast.',
    },
  },
  errors: {
    eAnotherPlaythroughBonusAlreadyActive:
      'Dieser Bonus konnte nicht aktiviert werden, weil bereits ein anderer Bonus aktiv ist.',
    eBonusNotFound: 'Dieser Bonus konnte nicht aktiviert werden, weil er nicht gefunden wurde.',
    eInvalidStatus:
      'Dieser Bonus konnte wegen eines Fehlers nicht aktiviert werden. Versuch es noch einmal oder wende dich an den Support.',
    eBonusExpired: 'Dieser Bonus konnte nicht aktiviert werden, weil er abgelaufen ist.',
    eBonusIsNotTheFirstAvailable:
      'Dieser Bonus konnte nicht aktiviert werden, weil du zuerst einen anderen Bonus nutzen musst.',
    eUserNotAllowedToReceivePromotion:
      'Dieser Bonus konnte nicht aktiviert werden, weil du diese Aktion nicht erhalten darfst.',
  },
  status: {
    activated: { stampLabel: 'Aktiviert' },
    available: { stampLabel: 'Verfügbar' },
    expired: { stampLabel: 'Abgelaufen' },
    revoked: { stampLabel: 'Widerrufen' },
    depleted: { stampLabel: 'Aufgebraucht' },
    refused: { stampLabel: 'Abgelehnt' },
    unknown: { stampLabel: 'Unbekannt' },
    completed: { stampLabel: 'Abgeschlossen' },
    queued: { stampLabel: 'In der Warteschlange' },
  },
} as const
