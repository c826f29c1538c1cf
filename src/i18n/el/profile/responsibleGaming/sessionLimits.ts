export const sessionLimits = {
  header: 'Όρια χρόνου',
  informationText: 'Κράτα τον έλεγχο του χρόνου που παίζεις.',
  bottomSheetCancelButton: 'Άκυρο',
  bottomSheetConfirmButton: 'Συνέχεια',
  cancelSessionLimitBottomSheetTitle: 'Κατάργηση ορίου χρόνου',
  cancelSessionLimitBottomSheetDescription: 'Θέλεις σίγουρα να καταργήσεις το όριο χρόνου σου;',
  limitTitle: '{{period}} όριο',
  cancelSessionLimitButton: 'Κατάργηση',
  saveSessionLimitButton: 'Όρισε {{period}} όριο',
  changeSessionLimitLabel: 'Άλλαξε το {{period}} όριο χρόνου σου',
  sessionLimitRequestsHeader: 'Όλες οι αλλαγές ορίων που ζήτησες',
  errorStateHeader: 'Τα όρια χρόνου σου δεν φορτώθηκαν',
  errorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση των ορίων χρόνου σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  emptyStateTitle: 'Δεν έχεις ζητήσει αλλαγές',
  cancelLimitSuccessMessage: 'Το όριό σου καταργήθηκε.',
  changeLimitSuccessMessage: 'Το όριό σου ορίστηκε.',
  notSetText: 'Δεν έχεις ενεργό όριο για αυτή την περίοδο',
  amountLeftText: 'Απομένουν: {{amount}}',
  upcomingLimitUpdateText: 'Το {{period}} όριό σου θα αλλάξει σε {{duration}} στις {{date}}.',
  upcomingLimitCancelText: 'Το {{period}} όριό σου θα λήξει στις {{date}}.',
  changeLimitErrorMessage:
    'Κάτι πήγε στραβά κατά την αλλαγή του ορίου σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  updateLimitRequestTitle: '{{value}} (νέο {{period}} όριο)',
  cancelLimitRequestTitle: 'Κατάργηση: {{period}} όριο',
  changeSessionLimitBottomSheetTitle: 'Νέο {{period}} όριο χρόνου',
  changeSessionLimitBottomSheetDescription:
    'Θέλεις σίγουρα να αλλάξεις το {{period}} όριο χρόνου σου σε {{timeframe}};',
  amountValidation: {
    required: 'Γράψε μια τιμή για το όριό σου.',
    notSameAsCurrent: 'Αυτό είναι ήδη το ενεργό όριό σου. Γράψε άλλη τιμή.',
    minAmount: 'Γράψε τουλάχιστον {{amount}}.',
    valid: 'Γράψε ένα έγκυρο όριο χρόνου.',
    maxAmount: 'Γράψε έως {{amount}}.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Περίμενε να τελειώσει η περίοδος αναμονής για το τεστ υπεύθυνου παιχνιδιού πριν ζητήσεις νέο όριο.',
    awaitingUpdateCooldownPeriod: 'Περίμενε να τελειώσει η περίοδος αναμονής πριν ζητήσεις νέο όριο.',
    awaitingDeclineCooldownPeriod:
      'Το τελευταίο σου αίτημα απορρίφθηκε. Περίμενε να τελειώσει η περίοδος αναμονής πριν ζητήσεις νέο όριο.',
    referenceNotFound: 'Παρουσιάστηκε σφάλμα: δεν βρέθηκε αριθμός αναφοράς. Επικοινώνησε με την υποστήριξη.',
    specialLimitUpdateRequestAlreadyQueued:
      'Το αίτημά σου για αλλαγή ορίου βρίσκεται ήδη σε επεξεργασία. Ευχαριστούμε για την υπομονή σου.',
    limitTypeNotEnabled: 'Τα όρια χρόνου για αυτή την περίοδο δεν είναι διαθέσιμα προς το παρόν. Διάλεξε άλλη περίοδο.',
    financialVerificationRequired:
      'Επαλήθευσε πρώτα την οικονομική σου κατάσταση στην ενότητα «Επαληθεύσεις» του λογαριασμού σου.',
    periodNotEnabled: 'Αυτή η περίοδος δεν είναι διαθέσιμη. Διάλεξε άλλη περίοδο για το όριό σου.',
    noChange: 'Αυτό το όριο χρόνου είναι ίδιο με το ενεργό όριό σου ή με το τελευταίο σου αίτημα.',
    noLimitToCancel: 'Παρουσιάστηκε σφάλμα κατά την αλλαγή του ορίου χρόνου σου. Επικοινώνησε με την υποστήριξη.',
    declarationNeeded:
      'Πρέπει να ελέγξουμε τα στοιχεία σου πριν αλλάξεις το όριό σου. Ανέβασε τα έγγραφα επαλήθευσής σου.',
    invalidLimitValue: 'Αυτή η τιμή δεν είναι έγκυρη. Διάλεξε άλλη τιμή ή επικοινώνησε με την υποστήριξη.',
    invalidUserId: 'Παρουσιάστηκε σφάλμα: ο λογαριασμός σου δεν βρέθηκε. Επικοινώνησε με την υποστήριξη.',
    invalidModelState: 'Παρουσιάστηκε σφάλμα κατά την αλλαγή του ορίου χρόνου σου. Επικοινώνησε με την υποστήριξη.',
    balanceLimitUnderBalance: 'Αυτό το όριο υπολοίπου είναι χαμηλότερο από το τρέχον υπόλοιπό σου.',
    userNotVerified: 'Επαλήθευσε πρώτα την ταυτότητά σου στην ενότητα «Επαληθεύσεις» του προφίλ σου.',
    multiLimitUpdateNotEnabled: 'Δεν μπορείς να αλλάξεις πολλά όρια ταυτόχρονα.',
    jointLimitUpdateRequestRejected: 'Αυτό το όριο δεν άλλαξε, επειδή απορρίφθηκε άλλο όριο στο ίδιο αίτημα.',
  },
  textInput: { postfix: { hours: 'ώρες', days: 'ημέρες' } },
}
