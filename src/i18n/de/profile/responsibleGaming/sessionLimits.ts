export const sessionLimits = {
  header: 'Zeitlimits',
  informationText: 'Behalte die Kontrolle über deine Spielzeit.',
  bottomSheetCancelButton: 'Abbrechen',
  bottomSheetConfirmButton: 'Weiter',
  cancelSessionLimitBottomSheetTitle: 'Zeitlimit aufheben',
  cancelSessionLimitBottomSheetDescription: 'Möchtest du dein Zeitlimit wirklich aufheben?',
  limitTitle: '{{period}}es Limit',
  cancelSessionLimitButton: 'Aufheben',
  saveSessionLimitButton: 'Speichern ({{period}})',
  changeSessionLimitLabel: 'Dein {{period}}es Zeitlimit ändern',
  sessionLimitRequestsHeader: 'Alle beantragten Änderungen',
  errorStateHeader: 'Zeitlimits konnten nicht geladen werden',
  errorStateInformationText:
    'Beim Laden deiner Zeitlimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  emptyStateTitle: 'Du hast keine Änderungen beantragt',
  cancelLimitSuccessMessage: 'Dein Limit wurde aufgehoben.',
  changeLimitSuccessMessage: 'Dein Limit wurde festgelegt.',
  notSetText: 'Du hast kein aktives Limit für diesen Zeitraum',
  amountLeftText: 'Noch {{amount}}',
  upcomingLimitUpdateText: 'Dein {{period}}es Limit wird am {{date}} auf {{duration}} geändert.',
  upcomingLimitCancelText: 'Dein {{period}}es Limit endet am {{date}}.',
  changeLimitErrorMessage:
    'Beim Ändern deines Limits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  updateLimitRequestTitle: '{{value}} (neues {{period}}es Limit)',
  cancelLimitRequestTitle: 'Aufhebung: {{period}}es Limit',
  changeSessionLimitBottomSheetTitle: 'Zeitlimit ändern ({{period}})',
  changeSessionLimitBottomSheetDescription:
    'Möchtest du dein {{period}}es Zeitlimit wirklich auf {{timeframe}} ändern?',
  amountValidation: {
    required: 'Gib einen Wert für dein Limit ein.',
    notSameAsCurrent: 'Das ist bereits dein aktives Limit. Gib einen anderen Wert ein.',
    minAmount: 'Gib mindestens {{amount}} ein.',
    valid: 'Gib ein gültiges Zeitlimit ein.',
    maxAmount: 'Gib höchstens {{amount}} ein.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Du kannst erst ein neues Limit beantragen, wenn die Wartezeit nach deinem Test zum Spielverhalten vorbei ist.',
    awaitingUpdateCooldownPeriod: 'Du kannst erst ein neues Limit beantragen, wenn die Wartezeit vorbei ist.',
    awaitingDeclineCooldownPeriod:
      'Dein letzter Antrag wurde abgelehnt. Du kannst erst ein neues Limit beantragen, wenn die Wartezeit vorbei ist.',
    referenceNotFound: 'Es ist ein Fehler aufgetreten: Es wurde keine Referenz gefunden. Wende dich an den Support.',
    specialLimitUpdateRequestAlreadyQueued:
      'Dein Antrag auf Änderung des Limits wird bereits bearbeitet. Danke für deine Geduld.',
    limitTypeNotEnabled: 'Zeitlimits für diesen Zeitraum sind zurzeit nicht verfügbar. Wähle einen anderen Zeitraum.',
    financialVerificationRequired:
      'Verifiziere zuerst deine finanzielle Situation. Das geht in deinen Kontoeinstellungen unter „Verifizierungen“.',
    periodNotEnabled: 'Dieser Zeitraum ist nicht verfügbar. Wähle einen anderen Zeitraum für dein Limit.',
    noChange: 'Dieses Zeitlimit entspricht deinem aktiven Limit oder deinem letzten Antrag.',
    noLimitToCancel: 'Beim Ändern deines Zeitlimits ist ein Fehler aufgetreten. Wende dich an den Support.',
    declarationNeeded:
      'Wir müssen deine Angaben prüfen, bevor du dein Limit ändern kannst. Lade deine Dokumente zur Verifizierung hoch.',
    invalidLimitValue: 'Dieser Wert ist ungültig. Wähle einen anderen Wert oder wende dich an den Support.',
    invalidUserId: 'Es ist ein Fehler aufgetreten: Dein Konto wurde nicht gefunden. Wende dich an den Support.',
    invalidModelState: 'Beim Ändern deines Zeitlimits ist ein Fehler aufgetreten. Wende dich an den Support.',
    balanceLimitUnderBalance: 'Dieses Guthabenlimit ist niedriger als dein aktuelles Guthaben.',
    userNotVerified:
      'Verifiziere zuerst deine Identität. Das geht in deinen Kontoeinstellungen unter „Verifizierungen“.',
    multiLimitUpdateNotEnabled: 'Du kannst nicht mehrere Limits auf einmal ändern.',
    jointLimitUpdateRequestRejected:
      'Dieses Limit wurde nicht geändert, weil ein anderes Limit aus demselben Antrag abgelehnt wurde.',
  },
  textInput: { postfix: { hours: 'Stunden', days: 'Tage' } },
} as const
