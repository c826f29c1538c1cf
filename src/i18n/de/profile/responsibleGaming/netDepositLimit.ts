export const netDepositLimit = {
  netDepositLimitHeader: 'Netto-Einzahlungslimit',
  setLimitTitle: 'Netto-Einzahlungslimit festlegen',
  requestLimitNoteTitle: 'Möchtest du ein höheres Limit beantragen?',
  requestLimitNoteBody:
    'Das geht, aber zuerst musst du nachweisen, dass dein Nettoeinkommen hoch genug ist. Tippe zum Starten auf den Button unten.',
  errorStateHeader: 'Netto-Einzahlungslimit konnte nicht geladen werden',
  errorStateInformationText:
    'Beim Laden deines Netto-Einzahlungslimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
  limitTitle: '{{period}}es Limit',
  amountLeftText: 'Noch {{amount}}',
  noActiveLimitForPeriodText: 'Du hast kein aktives Limit für diesen Zeitraum',
  updateFinancialVerificationButton: 'Finanzprüfung aktualisieren',
  informationText:
    'Dein Netto-Einzahlungslimit legt fest, wie viel du pro Kalendermonat netto einzahlen kannst. Jede Einzahlung bringt dich näher an dein Limit. Gewinne, die du auszahlst, werden aber von deinen Einzahlungen abgezogen.\n\n<a>Mehr über das Netto-Einzahlungslimit</a> erfährst du in unserem Hilfebereich.',
} as const
