import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Einzahlungslimits',
  depositLimitRequestsHeader: 'Anträge zum Einzahlungslimit',
  depositLimitRequestsErrorStateHeader: 'Anträge konnten nicht geladen werden',
  depositLimitRequestsErrorStateInformationText:
    'Beim Laden deiner Einzahlungslimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  depositLimitRequestsEmptyStateTitle: 'Du hast keine Änderungen deines Einzahlungslimits beantragt',
  informationText:
    'Behalte die Kontrolle. Lege mit Einzahlungslimits fest, wie viel du pro Tag, Woche oder Monat einzahlen kannst.',
  limitTitle: '{{period}}es Limit',
  amountLeftText: 'Noch {{amount}}',
  notSetText: 'Nicht festgelegt',
  changeLimitButton: 'Ändern',
  cancelLimitButton: 'Aufheben',
  newLimitActiveFromLabel: 'Dein neues Limit ist aktiv ab {{date}}',
  declineCooldownWarning:
    'Dein Antrag auf Änderung dieses Einzahlungslimits wurde abgelehnt. Bis {{dateUntil}} kannst du für diesen Zeitraum kein höheres Limit beantragen.',
  updateLimitRequestTitle: '{{value}} (neues {{period}}es Limit)',
  cancelLimitRequestTitle: 'Aufhebung: {{period}}es Limit',
  changeDepositLimitLabel: 'Dein {{period}}es Limit ändern',
  saveDepositLimitButton: 'Speichern ({{period}})',
  bottomSheetConfirmButton: 'Weiter',
  bottomSheetCancelButton: 'Abbrechen',
  cancelBalanceLimitBottomSheetTitle: 'Einzahlungslimit aufheben',
  cancelBalanceLimitBottomSheetDescription: 'Möchtest du dein Einzahlungslimit wirklich aufheben?',
  changeBalanceLimitBottomSheetDescription: 'Möchtest du dein Einzahlungslimit wirklich auf {{amount}} ändern?',
  changeBalanceLimitBottomSheetTitle: 'Einzahlungslimit ändern',
  changeLimitErrorMessage:
    'Beim Ändern deines Einzahlungslimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  openChatButton: 'Chat öffnen',
  statusNoteTitle: 'Hinweis:',
  startTestButton: 'Test starten',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Dein {{period}}es Einzahlungslimit läuft aus einem unbekannten Grund ab.',
    awaitingCooldownPeriodCancelRequest: 'Dein {{period}}es Einzahlungslimit wird am {{date}} aufgehoben.',
    awaitingCooldownPeriodUpdateRequest: 'Dein {{period}}es Einzahlungslimit wird am {{date}} auf {{amount}} geändert.',
    awaitingSolvencyVerificationDocuments:
      'Wir brauchen deine Bonitätsnachweise, bevor wir dein {{period}}es Einzahlungslimit ändern können.',
    awaitingApprovalFromBGC: 'Dein Antrag muss noch von der belgischen Glücksspielkommission (BGC) genehmigt werden.',
    awaitingApprovalFromNationalBank:
      'Dein {{period}}es Einzahlungslimit muss noch von der Belgischen Nationalbank genehmigt werden.',
    expiringCanExceedResponseUnknown:
      'Bei der Anfrage an die Belgische Nationalbank ist etwas schiefgelaufen. Wende dich an den Support.',
    expiringManualApproval: 'Dein {{period}}es Einzahlungslimit läuft nach einer manuellen Genehmigung ab.',
    awaitingManualApprovalResponsibleGamingTest:
      'Dein {{period}}es Einzahlungslimit muss wegen deines Tests zum Spielverhalten noch manuell genehmigt werden.',
    awaitingResponsibleGamingTestResponse:
      'Schließe den Test zum Spielverhalten ab, um dein {{period}}es Einzahlungslimit zu ändern.',
    awaitingResponsibleGamingContactMoment:
      'Wir müssen mit dir sprechen, bevor wir dein Limit erhöhen können. Unser Support meldet sich bald bei dir.',
    awaitingFinancialVerificationApproval: 'Wir prüfen gerade deine Finanzunterlagen. Danke für deine Geduld.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Du kannst keine Einzahlungslimits über diesen Beträgen beantragen:\n{{defaultDailyLimit}} Euro pro Tag\n{{defaultWeeklyLimit}} Euro pro Woche\n{{defaultMonthlyLimit}} Euro pro Monat\nBis: {{dateUntil}}\nGrund: {{reason}}\nSenken kannst du deine Limits weiterhin.',
    specialLimitPermissionReasons: {
      none: 'Unbekannt',
      awaitingUpdateCooldownPeriod: 'Die Wartezeit nach deiner letzten Limitänderung ist noch nicht vorbei',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Die Wartezeit nach deinem Test zum Spielverhalten ist noch nicht vorbei',
      awaitingDeclineCooldownPeriod: 'Die Wartezeit nach deinem abgelehnten Antrag ist noch nicht vorbei',
    },
  },
  exceedRequest: {
    title: 'Prüfung durch die Belgische Nationalbank',
    requestDateCaption: 'Antragsdatum: {{requestDate}}',
    description:
      'Um dein Einzahlungslimit auf mehr als {{maxWeeklyFinancialVerificationRequired}} pro Woche zu erhöhen, brauchst du die Genehmigung der Belgischen Nationalbank. Auch dann dauert es ab dem Antragsdatum 72 Stunden, bis dein neues Limit genehmigt ist.',
    bgcCanExceedResponse: {
      canExceed: 'Genehmigt',
      cannotExceed: 'Abgelehnt',
      unknown: 'Unbekannt',
      pending: 'Ausstehend',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Wähle einen Betrag für dein {{period}}es Einzahlungslimit.',
    positive: 'Dein {{period}}es Einzahlungslimit muss höher als 0 sein.',
    minAmount: 'Dein {{period}}es Einzahlungslimit muss mindestens {{amount}} betragen.',
    maxAmount: 'Dein {{period}}es Einzahlungslimit darf höchstens {{amount}} betragen.',
    valid: 'Gib ein gültiges Einzahlungslimit ein.',
  },
  multiLimit,
} as const
