export const boosts = {
  header: 'Ενίσχυσε τα κέρδη σου',
  winsTab: 'Κέρδη',
  lastUpdatedText: 'Τελευταία ενημέρωση: {{datetime}}',
  winsEmptyStateTitle: 'Δεν υπάρχουν κέρδη ακόμη',
  cancelBoostGoBackButton: 'Πίσω',
  earlyMaxPayoutLabel: 'Πρόωρη μέγιστη πληρωμή',
  maxPayoutRewardLabel: 'Ανταμοιβή μέγιστης πληρωμής',
  durationLabel: 'Διάρκεια',
  earlyPayoutAlertTitle: 'Δυνατότητα πρόωρης πληρωμής',
  earlyPayoutAlertDescription: 'Αυτό το μπόνους πληρώνεται μόλις φτάσεις το μέγιστο κέρδος των {{maxPayout}}.',
  activateNowButton: 'Ενεργοποίηση τώρα',
  timeLeftToActivateLabel: 'Χρόνος για ενεργοποίηση:',
  betNowButton: 'Στοιχημάτισε τώρα',
  playNowButton: 'Παίξε τώρα',
  payoutPending: 'Σε εκκρεμότητα',
  activateErrorMessage:
    'Η ενεργοποίηση απέτυχε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  payoutAmountLabel: 'Ποσό πληρωμής',
  activatedLabel: 'Ενεργοποιήθηκε',
  paidOutLabel: 'Πληρώθηκε',
  payoutTypeLabel: 'Είδος πληρωμής',
  minimumWinAmountLabel: 'Ελάχιστο ποσό κέρδους',
  winsErrorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση των ενισχυμένων κερδών σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  caption:
    'Δες ποιες προσφορές {{boostsFeatureName}} έρχονται, ενεργοποίησε τις διαθέσιμες και αξιοποίησε τις ενεργές για να ενισχύσεις τα κέρδη σου.',
  boostsIconsExplainedLink: 'Τι σημαίνουν τα εικονίδια {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} σε ισχύ',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} που έρχονται',
  unclaimedBoostsTitle: 'Ενεργοποίησε {{boostsFeatureName}}',
  emptyStateTitle: 'Δεν υπάρχουν {{boostsFeatureName}}',
  emptyStateDescription: 'Έλα ξανά σύντομα για {{boostsFeatureName}} και αποκλειστικές προσφορές.',
  cancelBoostButton: 'Ακύρωσε {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Ακύρωση προσφοράς {{boostFeatureName}}',
  cancelBoostAlertMessage:
    'Θέλεις σίγουρα να συνεχίσεις; Αν ακυρώσεις αυτή την προσφορά {{boostFeatureName}}, δεν θα λάβεις καμία πληρωμή.',
  cancelBoostConfirmButton: 'Ακύρωσε {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Η προσφορά {{boostFeatureName}} ακυρώθηκε.',
  cancelBoostErrorMessage:
    'Η προσφορά {{boostFeatureName}} δεν ακυρώθηκε. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  iconsExplanationHeader: 'Τι σημαίνουν τα εικονίδια {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Το εικονίδιο πρόωρης πληρωμής σημαίνει ότι αυτή η προσφορά {{boostFeatureName}} πληρώνεται μόλις φτάσεις το μέγιστο κέρδος. Διαφορετικά, πληρώνεται αφού λήξει.',
  maxPayoutRewardDescription:
    'Όταν μια κάρτα έχει το εικονίδιο ανταμοιβής μέγιστης πληρωμής, η προσφορά {{boostFeatureName}} σού δίνει μια επιπλέον ανταμοιβή μόλις φτάσεις το μέγιστο κέρδος.',
  boostTypeLabel: 'Τύπος προσφοράς {{boostFeatureName}}',
  activateGamesBoostSuccessMessage:
    'Η προσφορά {{boostFeatureName}} είναι ενεργή. Παίξε μερικά παιχνίδια και απόλαυσε τα ενισχυμένα κέρδη.',
  activateSportsBoostSuccessMessage:
    'Η προσφορά {{boostFeatureName}} είναι ενεργή. Παίξε μερικά στοιχήματα και απόλαυσε τα ενισχυμένα κέρδη.',
  errorStateHeader: 'Η προσφορά {{boostFeatureName}} δεν φορτώθηκε',
  errorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση της προσφοράς {{boostFeatureName}}. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  winsErrorStateHeader: 'Τα κέρδη σου από {{boostsFeatureName}} δεν φορτώθηκαν',
  optInErrorMessage: 'Η επιλογή σου δεν αποθηκεύτηκε. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  progressionLabel: 'Πρόοδος:',
  minimumRankRequiredLabel: 'Ελάχιστη βαθμίδα:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}}: λήγει σε',
  optInButton: 'Συμμετοχή',
  optOutButton: 'Διακοπή συμμετοχής',
  boostCompletedNoteTitle: 'Σημείωση:',
  boostCompletedNoteDescription: 'Ολοκλήρωσες την ενίσχυση. Η ανταμοιβή σου θα ξεκλειδωθεί όταν λήξει η προσφορά.',
  startsInLabel: 'Αρχίζει σε:',
  generalInformationTitle: 'Γενικές πληροφορίες',
  rateLabel: 'Ποσοστό {{boostFeatureName, capitalize}}',
  minOddsLabel: 'Ελάχιστη απόδοση',
  maxPayoutLabel: 'Μέγιστη πληρωμή',
  minMultiplierLabel: 'Ελάχιστος πολλαπλασιαστής',
  voucherExpirationLabel: 'Διάρκεια κουπονιού',
  extraRewardLabel: 'Επιπλέον ανταμοιβή',
  rewardLabel: 'Ανταμοιβή',
  eligibleGamesLabel: 'Επιλέξιμα παιχνίδια',
  seeGamesButton: 'Δες παιχνίδια',
  eligibleBetsLabel: 'Επιλέξιμα στοιχήματα',
  seeBetsButton: 'Δες στοιχήματα',
  timingTitle: 'Χρόνος',
  startsLabel: 'Έναρξη',
  startedOnLabel: 'Άρχισε στις',
  toActivateBeforeLabel: 'Χρόνος για ενεργοποίηση',
  timeLeftLabel: 'Απομένουν',
  boostsBadRequestType: {
    unknown:
      'Κάτι πήγε στραβά κατά την ενεργοποίηση της προσφοράς {{boostFeatureName}}. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    activeBoostSameType:
      'Αυτή η προσφορά {{boostFeatureName}} δεν μπορεί να ενεργοποιηθεί, επειδή υπάρχει ήδη ενεργή προσφορά ίδιου τύπου.',
    nonExpiredSelfActivatedBoostPresent:
      'Αυτή η προσφορά {{boostFeatureName}} δεν μπορεί να ενεργοποιηθεί, επειδή έχεις ήδη ενεργοποιήσει άλλη.',
    boostDoesNotExist:
      'Η προσφορά {{boostFeatureName}} που θέλεις να ενεργοποιήσεις δεν βρέθηκε. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    boostDoesNotBelongToUser:
      'Η προσφορά {{boostFeatureName}} που θέλεις να ενεργοποιήσεις δεν ανήκει στον λογαριασμό σου.',
    boostAlreadyActivated: 'Αυτή η προσφορά {{boostFeatureName}} έχει ήδη ενεργοποιηθεί.',
    boostExpired: 'Αυτή η προσφορά {{boostFeatureName}} έχει λήξει και δεν μπορεί πια να ενεργοποιηθεί.',
    invalidStateForCancellation:
      'Παρουσιάστηκε απρόσμενο σφάλμα κατά την ενεργοποίηση της προσφοράς {{boostFeatureName}}. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    invalidAggregationFunction:
      'Παρουσιάστηκε απρόσμενο σφάλμα κατά την ενεργοποίηση της προσφοράς {{boostFeatureName}}. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Αυτή η προσφορά {{boostFeatureName}} έχει λήξει και δεν μπορεί πια να ενεργοποιηθεί.',
    boostAlreadyActivated: 'Αυτή η προσφορά {{boostFeatureName}} έχει ήδη ενεργοποιηθεί.',
    activeBoostSameType:
      'Αυτή η προσφορά {{boostFeatureName}} δεν μπορεί να ενεργοποιηθεί, επειδή υπάρχει ήδη ενεργή προσφορά ίδιου τύπου.',
    none: 'Αυτή η προσφορά {{boostFeatureName}} δεν μπορεί να ενεργοποιηθεί. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  },
  notAllowed: {
    description:
      'Αυτή η σελίδα δεν είναι διαθέσιμη για εσένα, επειδή δεν μπορείς να λαμβάνεις προσφορές. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
    title: 'Οι προσφορές δεν είναι διαθέσιμες για τον λογαριασμό σου',
  },
  cannotParticipateReason: {
    none: 'Αυτή τη στιγμή δεν μπορείς να συμμετάσχεις σε αυτή την ενίσχυση. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
    belowMinimumLoyaltyRank:
      'Η βαθμίδα σου στο πρόγραμμα {{loyaltyProgramName}} δεν φτάνει. Για αυτή την προσφορά {{boostFeatureName}} χρειάζεσαι τη βαθμίδα {{minimumLoyaltyRankName}} ή υψηλότερη.',
  },
  boostWinDetails: {
    errorStateHeader: 'Η προσφορά {{boostFeatureName}} δεν φορτώθηκε',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση της προσφοράς {{boostFeatureName}}. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  },
  optInErrors: {
    userNotFound: 'Το προφίλ σου δεν βρέθηκε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
    userNotOptIn:
      'Δεν έχεις δηλώσει συμμετοχή στη λειτουργία {{boostsFeatureName}}. Ενεργοποίησέ την για να συνεχίσεις.',
    individualOptInItemNotFound: 'Αυτή η προσφορά {{boostFeatureName}} δεν είναι πια διαθέσιμη.',
    unsupportedIndividualOptInType: 'Αυτός ο τύπος προσφοράς {{boostFeatureName}} δεν υποστηρίζεται.',
    individualOptInItemNotActive:
      'Αυτή η προσφορά {{boostFeatureName}} δεν είναι ενεργή αυτή τη στιγμή. Έλα ξανά αργότερα.',
    optInDisabled:
      'Αυτή τη στιγμή δεν μπορείς να δηλώσεις συμμετοχή στη λειτουργία {{boostsFeatureName}}. Δοκίμασε ξανά αργότερα.',
    userNotAllowedToReceivePromotions: 'Δεν μπορείς να λαμβάνεις προσφορές.',
  },
}
