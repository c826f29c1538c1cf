export const locations = {
  overview: {
    screenTitle: 'Καταστήματα',
    emptyStateTitle: 'Δεν βρέθηκαν καταστήματα',
    errorStateHeader: 'Τα καταστήματα δεν φορτώθηκαν',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση των καταστημάτων. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  },
  details: {
    addressTitle: 'Διεύθυνση',
    openingHoursTitle: 'Ώρες λειτουργίας',
    minimumAgeAndAccessConditionsTitle: 'Ελάχιστη ηλικία και όροι εισόδου',
    canWithdrawOrDepositMoneyStampLabel: 'Καταθέσεις και αναλήψεις',
    getDirectionsButton: 'Οδηγίες διαδρομής',
    errorStateHeader: 'Το κατάστημα δεν φορτώθηκε',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση του καταστήματος. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  },
}
