export const vouchers = {
  redeemVoucherHeader: 'Voucher inwisselen',
  vouchersHeader: 'Mijn vouchers',
  emptyStateTitle: 'Geen vouchers',
  errorStateHeader: 'Het laden van de vouchers is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van de vouchers. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  redeemVoucherBottomSheetHeader: 'Weet je zeker dat je deze voucher wilt gebruiken?',
  voucherCodeTextInputLabel: 'Vouchercode',
  redeemButton: 'Voucher inwisselen',
  cancelButton: 'Annuleren',
  redeemSuccessMessage: 'Je voucher is ingewisseld.',
  redeemErrorMessage:
    'Je voucher kan momenteel niet worden ingewisseld. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  expiresOnCaption: 'Verloopt op {{date}}',
  noExpiryDateCaption: 'Geen vervaldatum',
  redeemAvailableVoucherButton: 'Inwisselen',
  notAllowed: {
    title: 'Promoties niet beschikbaar voor je account',
    description:
      'Vouchers zijn niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
  },
  voucherStatus: {
    used: 'Gebruikt',
    notOrdered: 'Niet besteld',
    revoked: 'Ingetrokken',
    revokedAndReawarded: 'Ingetrokken en opnieuw toegekend',
    expired: 'Verlopen',
  },
}
