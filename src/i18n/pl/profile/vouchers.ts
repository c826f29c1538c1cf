export const vouchers = {
  redeemVoucherHeader: 'Zrealizuj voucher',
  vouchersHeader: 'Moje vouchery',
  emptyStateTitle: 'Brak voucherów',
  errorStateHeader: 'Nie udało się wczytać voucherów',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania voucherów. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  redeemVoucherBottomSheetHeader: 'Czy na pewno chcesz zrealizować ten voucher?',
  voucherCodeTextInputLabel: 'Kod vouchera',
  redeemButton: 'Zrealizuj voucher',
  cancelButton: 'Anuluj',
  redeemSuccessMessage: 'Twój voucher został zrealizowany.',
  redeemErrorMessage:
    'Obecnie nie można zrealizować Twojego vouchera. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  expiresOnCaption: 'Wygasa {{date}}',
  noExpiryDateCaption: 'Bez daty ważności',
  redeemAvailableVoucherButton: 'Zrealizuj',
  notAllowed: {
    title: 'Promocje są niedostępne dla Twojego konta',
    description:
      'Vouchery nie są dostępne dla Ciebie, ponieważ nie możesz otrzymywać promocji. W razie pytań skontaktuj się z obsługą klienta.',
  },
  voucherStatus: {
    used: 'Wykorzystany',
    notOrdered: 'Niezamówiony',
    revoked: 'Wycofany',
    revokedAndReawarded: 'Wycofany i przyznany ponownie',
    expired: 'Wygasły',
  },
}
