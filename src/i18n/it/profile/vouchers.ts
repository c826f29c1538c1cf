export const vouchers = {
  redeemVoucherHeader: 'Riscatta un voucher',
  vouchersHeader: 'I miei voucher',
  emptyStateTitle: 'Nessun voucher',
  errorStateHeader: 'Impossibile caricare i voucher',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento dei voucher. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  redeemVoucherBottomSheetHeader: 'Vuoi davvero usare questo voucher?',
  voucherCodeTextInputLabel: 'Codice voucher',
  redeemButton: 'Riscatta voucher',
  cancelButton: 'Annulla',
  redeemSuccessMessage: 'Il tuo voucher è stato riscattato.',
  redeemErrorMessage:
    "Al momento non è possibile riscattare il tuo voucher. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  expiresOnCaption: 'Scadenza: {{date}}',
  noExpiryDateCaption: 'Nessuna scadenza',
  redeemAvailableVoucherButton: 'Riscatta',
  notAllowed: {
    title: 'Promozioni non disponibili per il tuo conto gioco',
    description:
      "I voucher non sono disponibili perché non ti è consentito ricevere promozioni. Se hai domande, contatta l'assistenza.",
  },
  voucherStatus: {
    used: 'Usato',
    notOrdered: 'Non ordinato',
    revoked: 'Revocato',
    revokedAndReawarded: 'Revocato e riassegnato',
    expired: 'Scaduto',
  },
}
