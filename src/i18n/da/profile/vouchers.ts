export const vouchers = {
  redeemVoucherHeader: 'Indløs en voucher',
  vouchersHeader: 'Mine vouchere',
  emptyStateTitle: 'Ingen vouchere',
  errorStateHeader: 'Kunne ikke indlæse voucherne',
  errorStateInformationText:
    'Noget gik galt, da voucherne skulle indlæses. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  redeemVoucherBottomSheetHeader: 'Er du sikker på, at du vil bruge denne voucher?',
  voucherCodeTextInputLabel: 'Voucherkode',
  redeemButton: 'Indløs voucher',
  cancelButton: 'Annuller',
  redeemSuccessMessage: 'Din voucher er indløst.',
  redeemErrorMessage:
    'Din voucher kan ikke indløses i øjeblikket. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  expiresOnCaption: 'Udløber {{date}}',
  noExpiryDateCaption: 'Ingen udløbsdato',
  redeemAvailableVoucherButton: 'Indløs',
  notAllowed: {
    title: 'Tilbud er ikke tilgængelige for din konto',
    description:
      'Du har ikke adgang til vouchere, fordi du ikke kan modtage tilbud. Kontakt gerne kundeservice, hvis du har spørgsmål.',
  },
  voucherStatus: {
    used: 'Brugt',
    notOrdered: 'Ikke bestilt',
    revoked: 'Trukket tilbage',
    revokedAndReawarded: 'Trukket tilbage og givet igen',
    expired: 'Udløbet',
  },
}
