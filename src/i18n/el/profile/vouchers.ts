export const vouchers = {
  redeemVoucherHeader: 'Εξαργύρωσε ένα κουπόνι',
  vouchersHeader: 'Τα κουπόνια μου',
  emptyStateTitle: 'Δεν υπάρχουν κουπόνια',
  errorStateHeader: 'Τα κουπόνια δεν φορτώθηκαν',
  errorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση των κουπονιών. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  redeemVoucherBottomSheetHeader: 'Θέλεις σίγουρα να χρησιμοποιήσεις αυτό το κουπόνι;',
  voucherCodeTextInputLabel: 'Κωδικός κουπονιού',
  redeemButton: 'Εξαργύρωση κουπονιού',
  cancelButton: 'Άκυρο',
  redeemSuccessMessage: 'Το κουπόνι σου εξαργυρώθηκε.',
  redeemErrorMessage:
    'Αυτή τη στιγμή το κουπόνι σου δεν μπορεί να εξαργυρωθεί. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  expiresOnCaption: 'Λήγει στις {{date}}',
  noExpiryDateCaption: 'Χωρίς ημερομηνία λήξης',
  redeemAvailableVoucherButton: 'Εξαργύρωση',
  notAllowed: {
    title: 'Οι προσφορές δεν είναι διαθέσιμες για τον λογαριασμό σου',
    description:
      'Τα κουπόνια δεν είναι διαθέσιμα για εσένα, επειδή δεν μπορείς να λαμβάνεις προσφορές. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
  },
  voucherStatus: {
    used: 'Χρησιμοποιήθηκε',
    notOrdered: 'Δεν παραγγέλθηκε',
    revoked: 'Ανακλήθηκε',
    revokedAndReawarded: 'Ανακλήθηκε και δόθηκε ξανά',
    expired: 'Έληξε',
  },
}
