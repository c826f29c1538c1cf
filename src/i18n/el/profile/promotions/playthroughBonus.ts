export const playthroughBonus = {
  header: 'Τα ενεργά μπόνους μου',
  caption: 'Παράλαβε τα μπόνους σου και παίξε με επιπλέον υπόλοιπο.',
  bonusesTab: 'Μπόνους',
  historyTab: 'Ιστορικό',
  activeBonusStamp: 'Ενεργό μπόνους',
  inQueueStamp: 'Σε αναμονή',
  activeBonusesTitle: 'Ενεργά',
  bonusesEmptyStateTitle: 'Δεν υπάρχουν μπόνους',
  bonusesEmptyStateDescription: 'Έλα ξανά αργότερα για να δεις αν σε περιμένει κάποιο μπόνους.',
  availableBonusesTitle: 'Διαθέσιμα',
  playNowButton: 'Παίξε τώρα',
  activateNowButton: 'Ενεργοποίηση τώρα',
  cancelBonusButton: 'Ακύρωση μπόνους',
  activatePlaythroughBonusSuccessMessage: 'Το μπόνους σου είναι ενεργό.',
  activatePlaythroughBonusErrorMessage:
    'Κάτι πήγε στραβά κατά την ενεργοποίηση του μπόνους σου. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  cancelBonusAlertTitle: 'Ακύρωση μπόνους',
  cancelBonusAlertDescription:
    'Θέλεις σίγουρα να συνεχίσεις; Αν ακυρώσεις αυτό το μπόνους, θα χάσεις τα χρήματα που απομένουν σε αυτό.',
  cancelButton: 'Ακύρωση μπόνους',
  goBackButton: 'Πίσω',
  cancelPlaythroughBonusSuccessMessage: 'Το μπόνους σου ακυρώθηκε.',
  cancelPlaythroughBonusErrorMessage:
    'Κάτι πήγε στραβά κατά την ακύρωση του μπόνους σου. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  errorStateHeader: 'Τα μπόνους σου δεν φορτώθηκαν',
  errorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση των μπόνους σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  historyEmptyStateTitle: 'Δεν υπάρχουν μπόνους ακόμη',
  progressionLabel: 'Πρόοδος τζίρου:',
  achievedLabel: 'Τζίρος ως τώρα: <b>{{currentPlaythroughAmount}}</b>',
  requiredLabel: 'Απαιτούμενος: <b>{{targetPlaythroughAmount}}</b>',
  requiredPlaythroughLabel: 'Απαιτούμενος τζίρος: {{targetPlaythroughAmount}}',
  bonusExpiresInLabel: 'Το μπόνους σου λήγει σε:',
  generalInformationTitle: 'Γενικές πληροφορίες',
  payoutLabel: 'Ποσό μπόνους',
  maxPayoutLabel: 'Μέγιστη πληρωμή',
  playthroughRequirementLabel: 'Απαιτούμενος τζίρος',
  eligibleGamesLabel: 'Επιλέξιμα παιχνίδια',
  seeGamesButton: 'Δες παιχνίδια',
  timingTitle: 'Χρόνος',
  startedOnLabel: 'Άρχισε στις',
  expiresInLabel: 'Λήγει σε',
  timeLeftLabel: 'Απομένουν',
  notAllowed: {
    title: 'Οι προσφορές δεν είναι διαθέσιμες για τον λογαριασμό σου',
    description:
      'Αυτή η σελίδα δεν είναι διαθέσιμη για εσένα, επειδή δεν μπορείς να λαμβάνεις προσφορές. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
  },
  cannotActivateReason: {
    bonusIsNotTheFirstAvailable: { description: 'Χρησιμοποίησε ή ακύρωσε πρώτα τα προηγούμενα μπόνους σου.' },
    none: {
      description:
        'Αυτό το μπόνους δεν μπορεί να ενεργοποιηθεί. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
    },
    userNotAllowedToReceivePromotion: {
      description: 'Αυτή η προσφορά δεν είναι διαθέσιμη για εσένα. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
    },
  },
  errors: {
    eAnotherPlaythroughBonusAlreadyActive:
      'Αυτό το μπόνους δεν ενεργοποιήθηκε, επειδή υπάρχει ήδη άλλο ενεργό μπόνους.',
    eBonusNotFound: 'Αυτό το μπόνους δεν ενεργοποιήθηκε, επειδή δεν βρέθηκε.',
    eInvalidStatus:
      'Αυτό το μπόνους δεν ενεργοποιήθηκε λόγω σφάλματος. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    eBonusExpired: 'Αυτό το μπόνους δεν ενεργοποιήθηκε, επειδή έχει λήξει.',
    eBonusIsNotTheFirstAvailable:
      'Αυτό το μπόνους δεν ενεργοποιήθηκε, επειδή πρέπει να χρησιμοποιήσεις πρώτα άλλο μπόνους.',
    eUserNotAllowedToReceivePromotion:
      'Αυτό το μπόνους δεν ενεργοποιήθηκε, επειδή η προσφορά δεν είναι διαθέσιμη για εσένα.',
  },
  status: {
    activated: { stampLabel: 'Ενεργοποιήθηκε' },
    available: { stampLabel: 'Διαθέσιμο' },
    expired: { stampLabel: 'Έληξε' },
    revoked: { stampLabel: 'Ανακλήθηκε' },
    depleted: { stampLabel: 'Εξαντλήθηκε' },
    refused: { stampLabel: 'Απορρίφθηκε' },
    unknown: { stampLabel: 'Άγνωστο' },
    completed: { stampLabel: 'Ολοκληρώθηκε' },
    queued: { stampLabel: 'Σε αναμονή' },
  },
}
