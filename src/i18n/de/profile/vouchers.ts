export const vouchers = {
  redeemVoucherHeader: 'Gutschein einlösen',
  vouchersHeader: 'Meine Gutscheine',
  emptyStateTitle: 'Keine Gutscheine',
  errorStateHeader: 'Gutscheine konnten nicht geladen werden',
  errorStateInformationText:
    'Beim Laden der Gutscheine ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  redeemVoucherBottomSheetHeader: 'Möchtest du diesen Gutschein wirklich einlösen?',
  voucherCodeTextInputLabel: 'Gutscheincode',
  redeemButton: 'Gutschein einlösen',
  cancelButton: 'Abbrechen',
  redeemSuccessMessage: 'Dein Gutschein wurde eingelöst.',
  redeemErrorMessage:
    'Dein Gutschein kann zurzeit nicht eingelöst werden. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  expiresOnCaption: 'Läuft ab am {{date}}',
  noExpiryDateCaption: 'Kein Ablaufdatum',
  redeemAvailableVoucherButton: 'Einlösen',
  notAllowed: {
    title: 'Aktionen für dein Konto nicht verfügbar',
    description:
      'Gutscheine sind für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
  },
  voucherStatus: {
    used: 'Eingelöst',
    notOrdered: 'Nicht bestellt',
    revoked: 'Widerrufen',
    revokedAndReawarded: 'Widerrufen und neu vergeben',
    expired: 'Abgelaufen',
  },
} as const
