export const balanceLimits = {
  setBalanceLimitButton: 'Guthabenlimit festlegen',
  header: 'Guthabenlimit',
  changeBalanceLimitLabel: 'Dein Guthabenlimit ändern',
  errorStateHeader: 'Guthabenlimits konnten nicht geladen werden',
  errorStateInformationText:
    'Beim Laden deiner Guthabenlimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  emptyStateTitle: 'Du hast keine Änderungen beantragt',
  requestedLimitUpdates: 'Alle beantragten Änderungen',
  informationText:
    'Behalte die Kontrolle.\nLege fest, wie hoch dein Guthaben höchstens sein darf.\nGeld über deinem Guthabenlimit wird automatisch auf dein Bankkonto ausgezahlt.',
  informationTextBlocksPlay:
    'Behalte die Kontrolle.\nLege fest, wie hoch dein Guthaben höchstens sein darf.\nSobald dein Guthaben darüber liegt, musst du eine Auszahlung beantragen, um weiterzuspielen.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Ab {{date}} kannst du nicht mehr spielen, solange dein Guthaben über deinem Guthabenlimit liegt. Beträge über dem Limit bleiben dann in deinem Guthaben und werden nicht mehr automatisch ausgezahlt.',
  balanceLimit: 'Guthabenlimit',
  amountLeftText: 'Noch {{amount}}',
  cancelLimitButton: 'Aufheben',
  notSetText: 'Nicht festgelegt',
  bottomSheetCancelButton: 'Abbrechen',
  bottomSheetConfirmButton: 'Weiter',
  changeLimitSuccessMessage: 'Dein Limit wurde festgelegt.',
  expiring: 'Läuft ab am: {{date}}',
  upcomingLimitUpdateText: 'Dein Guthabenlimit wird am {{date}} auf {{amount}} geändert.',
  changeBalanceLimitBottomSheetTitle: 'Guthabenlimit ändern',
  cancelBalanceLimitBottomSheetTitle: 'Guthabenlimit aufheben',
  changeBalanceLimitBottomSheetDescription: 'Möchtest du dein Guthabenlimit wirklich auf {{amount}} ändern?',
  cancelBalanceLimitBottomSheetDescription: 'Möchtest du dein Guthabenlimit wirklich aufheben?',
  cancelLimitSuccessMessage: 'Dein Limit wurde aufgehoben.',
  changeLimitErrorMessage:
    'Beim Ändern deines Guthabenlimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  amountValidation: {
    minAmount: 'Das Guthabenlimit muss mindestens {{amount}} betragen.',
    maxAmount: 'Das Guthabenlimit darf höchstens {{amount}} betragen.',
    notSameAsCurrent: 'Das ist bereits dein aktives Limit. Gib einen anderen Betrag ein.',
    required: 'Wähle einen Betrag für dein Limit.',
    valid: 'Gib ein gültiges Guthabenlimit ein.',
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
    limitTypeNotEnabled:
      'Guthabenlimits für diesen Zeitraum sind zurzeit nicht verfügbar. Wähle einen anderen Zeitraum.',
    financialVerificationRequired:
      'Verifiziere zuerst deine finanzielle Situation. Das geht in deinen Kontoeinstellungen unter „Verifizierungen“.',
    periodNotEnabled: 'Dieser Zeitraum ist nicht verfügbar. Wähle einen anderen Zeitraum für dein Limit.',
    noChange: 'Dieses Guthabenlimit entspricht deinem aktiven Limit oder deinem letzten Antrag.',
    noLimitToCancel: 'Beim Ändern deines Guthabenlimits ist ein Fehler aufgetreten. Wende dich an den Support.',
    declarationNeeded:
      'Wir müssen deine Angaben prüfen, bevor du dein Limit ändern kannst. Lade deine Dokumente zur Verifizierung hoch.',
    invalidLimitValue: 'Dieser Betrag ist ungültig. Wähle einen anderen Betrag oder wende dich an den Support.',
    invalidUserId: 'Es ist ein Fehler aufgetreten: Dein Konto wurde nicht gefunden. Wende dich an den Support.',
    invalidModelState: 'Beim Ändern deines Guthabenlimits ist ein Fehler aufgetreten. Wende dich an den Support.',
    balanceLimitUnderBalance: 'Dieses Guthabenlimit ist niedriger als dein aktuelles Guthaben.',
    userNotVerified:
      'Verifiziere zuerst deine Identität. Das geht in deinen Kontoeinstellungen unter „Verifizierungen“.',
    multiLimitUpdateNotEnabled: 'Du kannst nicht mehrere Limits auf einmal ändern.',
    jointLimitUpdateRequestRejected:
      'Dieses Limit wurde nicht geändert, weil ein anderes Limit aus demselben Antrag abgelehnt wurde.',
  },
} as const
