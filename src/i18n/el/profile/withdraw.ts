export const withdraw = {
  methodSelectionScreenTitle: 'Ανάληψη',
  pendingWithdrawalsHeader: 'Αναλήψεις σε εκκρεμότητα',
  pendingWithdrawalDestinationTitle: 'Προορισμός: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Κωδικός PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Ακύρωση',
  cancelPendingWithdrawalSuccessMessage: 'Η ανάληψή σου ακυρώθηκε. Στο υπόλοιπό σου επέστρεψαν {{amount}}.',
  cancelPendingWithdrawalErrorMessage:
    'Η ανάληψή σου δεν ακυρώθηκε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  emailNeedsVerificationNoteTitle: 'Η διεύθυνση email σου δεν έχει επαληθευτεί',
  emailNeedsVerificationNoteBody: 'Επαλήθευσε τη διεύθυνση email σου για να μπορείς να κάνεις ανάληψη.',
  maxPendingWithdrawalsReachedNoteTitle: 'Έφτασες το όριο αναλήψεων σε εκκρεμότητα',
  maxPendingWithdrawalsReachedNoteBody:
    'Έφτασες το όριο των αιτημάτων ανάληψης σε εκκρεμότητα. Για να κάνεις νέο αίτημα, ακύρωσε ένα από αυτά ή περίμενε να ολοκληρωθεί κάποιο.',
  withdrawableBalance: 'Διαθέσιμα για ανάληψη',
  withdrawableBalanceDescription:
    'Αυτό είναι το ποσό για το οποίο μπορείς να κάνεις ανάληψη τώρα. Δεν περιλαμβάνει χρήματα για τα οποία δεν έχεις ολοκληρώσει ακόμη τον απαιτούμενο τζίρο.',
  withdrawableBalanceDescriptionKSA:
    'Αυτό είναι το ποσό για το οποίο μπορείς να κάνεις ανάληψη τώρα. Δεν περιλαμβάνει το υπόλοιπο μπόνους ούτε το υπόλοιπο αυτόματης ανάληψης.',
  autoWithdrawableBalance: 'Υπόλοιπο αυτόματης ανάληψης',
  autoWithdrawableBalanceDescription:
    'Αυτό είναι το ποσό πάνω από το όριο υπολοίπου σου. Κάθε 24 ώρες γίνεται ανάληψή του σε έναν από τους ενεργούς, επαληθευμένους τραπεζικούς λογαριασμούς σου.',
  withdrawalMethodsTitle: 'Τρόποι ανάληψης',
  withdrawalNotAllowedNoteDescription:
    'Αυτή τη στιγμή δεν μπορείς να κάνεις ανάληψη. Αν πιστεύεις ότι πρόκειται για λάθος, επικοινώνησε με την υποστήριξη.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Τραπεζικός λογαριασμός',
      description: 'Μια ανάληψη χρειάζεται κατά μέσο όρο 24 ώρες, ανάλογα με την τράπεζά σου.',
    },
    casino: {
      title: 'Καζίνο',
      description:
        'Διάλεξε ένα καζίνο. Μόλις εγκριθεί η ανάληψή σου, μπορείς να παραλάβεις αμέσως τα μετρητά εκεί, πιο γρήγορα από μια ανάληψη στον τραπεζικό λογαριασμό σου. Κατά την παραλαβή πρέπει να δείξεις έγγραφο ταυτότητας και να είσαι τουλάχιστον 21 ετών.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Άμεση ανάληψη',
      description:
        'Οι άμεσες αναλήψεις γίνονται μόνο σε επαληθευμένους τραπεζικούς λογαριασμούς. Αν οι αναλήψεις σου σε μία ημέρα ξεπεράσουν συνολικά τα {{maximumInstantAmount}}, χρειάζεται έγκριση από την ομάδα μας.',
    },
    creditCard: { title: 'Πιστωτική κάρτα', description: '' },
    mock: {
      title: 'Δοκιμαστική ανάληψη',
      description: 'Αυτός είναι ένας δοκιμαστικός τρόπος ανάληψης. Δεν θα μεταφερθούν χρήματα.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Επαλήθευσε τη διεύθυνση email σου για να κάνεις ανάληψη.',
    closedLoopCheckBalance:
      'Το υπόλοιπό σου προέρχεται από {{lastPaymentMethod}}. Για χρήματα που κατέθεσες με αυτόν τον τρόπο, η ανάληψη γίνεται μόνο με τον ίδιο τρόπο.',
    closedLoopCheckMethod:
      'Με αυτόν τον τρόπο γίνεται ανάληψη μόνο για χρήματα που κατέθεσες με τον ίδιο τρόπο, ενώ το υπόλοιπό σου προέρχεται από {{lastPaymentMethod}}. Κάνε την ανάληψη με εκείνον τον τρόπο ή διάλεξε έναν χωρίς αυτόν τον περιορισμό.',
    userNotOldEnoughToEnterCasino: 'Για ανάληψη σε καζίνο πρέπει να είσαι τουλάχιστον 21 ετών.',
    bankAccountNotVerified:
      'Ο τραπεζικός λογαριασμός σου δεν έχει επαληθευτεί. Θα επαληθευτεί όταν κάνεις την πρώτη σου κατάθεση από αυτόν.',
    identityNotVerified: 'Επαλήθευσε την ταυτότητά σου για να κάνεις ανάληψη.',
    domicileNotVerified: 'Επαλήθευσε τη διεύθυνσή σου για να κάνεις ανάληψη.',
    bankAccountMismatch:
      'Αυτός δεν είναι ο κύριος τραπεζικός λογαριασμός σου. Άλλαξε τον κύριο τραπεζικό λογαριασμό σου ή επικοινώνησε με την υποστήριξη.',
    userIsTestUser:
      'Έχεις συνδεθεί με δοκιμαστικό λογαριασμό. Χρησιμοποίησε έναν κανονικό λογαριασμό για να κάνεις ανάληψη.',
    noIbanNumberForUser: 'Δεν έχεις προσθέσει ακόμη IBAN. Πρόσθεσε πρώτα έναν τραπεζικό λογαριασμό.',
    userIsUnderInvestigation: 'Δεν μπορείς να κάνεις ανάληψη όσο ο λογαριασμός σου βρίσκεται υπό διερεύνηση.',
    userIsSuspended: 'Δεν μπορείς να κάνεις ανάληψη όσο ο λογαριασμός σου βρίσκεται σε αναστολή.',
    maxDailyUsesLimitExceeded: 'Έφτασες για σήμερα το όριο χρήσεων αυτού του τρόπου ανάληψης.',
  },
  unknownLastPaymentMethod: 'άγνωστη πηγή',
  amountSelectionScreenTitle: 'Ανάληψη',
  withdrawalMethodHeader: 'Τρόπος ανάληψης',
  changeMethodButton: 'Αλλαγή',
  withdrawalFeeCaption: 'Χρέωση ανάληψης: {{fee}}%',
  dailyUsesCaption: 'Απομένουν για σήμερα: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Κάτοχος λογαριασμού: {{name}}',
  bankAccountNumberTextInputLabel: 'Αριθμός τραπεζικού λογαριασμού',
  bankAccountVerificationRequiredNoteTitle: 'Ο τραπεζικός λογαριασμός δεν έχει επαληθευτεί',
  bankAccountVerificationRequiredNoteBody:
    'Ο τραπεζικός λογαριασμός που διάλεξες δεν έχει επαληθευτεί. Επαλήθευσέ τον για να συνεχίσεις με την ανάληψή σου.',
  verifyBankAccountButton: 'Επαλήθευση λογαριασμού',
  addBankAccountButton: 'Προσθήκη λογαριασμού',
  paymentCredentialPickerInputLabel: 'Προορισμός',
  methodSpecificCredentialRequiredNoteTitle: 'Χρειάζεται κατάθεση',
  methodSpecificCredentialRequiredNoteBody:
    'Για να κάνεις ανάληψη εδώ ({{paymentCredentialType}}), πρέπει πρώτα να κάνεις κατάθεση με τα ίδια στοιχεία και τον ίδιο τρόπο πληρωμής.',
  provideMethodSpecificCredentialButton: 'Κάνε κατάθεση',
  credentialVerificationRequiredNoteTitle: 'Χρειάζεται επαλήθευση',
  credentialVerificationRequiredNoteBody:
    'Τα στοιχεία που διάλεξες ({{paymentCredentialType}}) δεν έχουν επαληθευτεί. Επαλήθευσέ τα για να συνεχίσεις με την ανάληψή σου.',
  verifyCredentialButton: 'Επαλήθευση: {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Δεν βρέθηκαν στοιχεία πληρωμής',
  noPaymentCredentialsNoteBody: 'Πρόσθεσε τα στοιχεία πληρωμής σου για να κάνεις ανάληψη με αυτόν τον τρόπο πληρωμής.',
  addPaymentCredentialButton: 'Προσθήκη στοιχείων',
  casinoPickerInputLabel: 'Καζίνο',
  requestWithdrawalHeader: 'Ζήτησε ανάληψη',
  amountTextInputLabel: 'Ποσό',
  amountInputAccessibilityLabel: 'Ποσό ανάληψης',
  amountValidation: {
    required: 'Γράψε το ποσό για το οποίο θέλεις να κάνεις ανάληψη.',
    balance: 'Το ποσό δεν μπορεί να ξεπερνά τα διαθέσιμα για ανάληψη ({{withdrawableCash}}).',
    minAmount: 'Η ελάχιστη ανάληψη είναι {{amount}}.',
    maxAmount: 'Η μέγιστη ανάληψη είναι {{amount}}.',
  },
  processPaymentButton: 'Ανάληψη',
  withdrawalSuccessMessage: 'Έγινε ανάληψη {{amount}} από το υπόλοιπό σου.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Η ανάληψή σου απέτυχε, επειδή το υπόλοιπό σου δεν φτάνει.',
    bankAccountNumberInvalid: 'Η ανάληψή σου απέτυχε, επειδή ο αριθμός τραπεζικού λογαριασμού δεν είναι έγκυρος.',
    casinoIdInvalid: 'Η ανάληψή σου απέτυχε, επειδή αυτό το καζίνο δεν είναι έγκυρο. Διάλεξε άλλο καζίνο.',
    dailyWithdrawToWalletLimitExceeded: 'Η ανάληψή σου απέτυχε, επειδή ξεπερνά το ημερήσιο όριο αναλήψεων.',
    lessThanMinimumAmount: 'Η ανάληψή σου απέτυχε, επειδή το ποσό είναι κάτω από το ελάχιστο.',
    moreThanMaximumAmount: 'Η ανάληψή σου απέτυχε, επειδή το ποσό είναι πάνω από το μέγιστο.',
    unknown: 'Η ανάληψή σου απέτυχε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
    withdrawableLimitExceeded:
      'Η ανάληψή σου απέτυχε, επειδή το ποσό ξεπερνά τα χρήματα που έχεις διαθέσιμα για ανάληψη.',
    withdrawalMethodNotAllowed:
      'Η ανάληψή σου απέτυχε, επειδή δεν μπορείς να χρησιμοποιήσεις αυτόν τον τρόπο ανάληψης.',
    notAllowedByAuthority: 'Η ανάληψή σου απέτυχε, επειδή δεν την επιτρέπει η αρχή εποπτείας παιγνίων.',
    emailNotVerified: 'Η ανάληψή σου απέτυχε. Επαλήθευσε τη διεύθυνση email σου για να κάνεις ανάληψη.',
    userNotOldEnoughToEnterCasino: 'Η ανάληψή σου απέτυχε. Για ανάληψη σε καζίνο πρέπει να είσαι τουλάχιστον 21 ετών.',
    closedLoopCheckBalance:
      'Η ανάληψή σου απέτυχε. Το υπόλοιπό σου προέρχεται από {{lastPaymentMethod}}. Για χρήματα που κατέθεσες με αυτόν τον τρόπο, η ανάληψη γίνεται μόνο με τον ίδιο τρόπο.',
    closedLoopCheckMethod:
      'Η ανάληψή σου απέτυχε. Με αυτόν τον τρόπο γίνεται ανάληψη μόνο για χρήματα που κατέθεσες με τον ίδιο τρόπο, ενώ το υπόλοιπό σου προέρχεται από {{lastPaymentMethod}}. Κάνε την ανάληψη με εκείνον τον τρόπο ή διάλεξε έναν χωρίς αυτόν τον περιορισμό.',
    bankAccountNotVerified:
      'Η ανάληψή σου απέτυχε, επειδή ο τραπεζικός λογαριασμός σου δεν έχει επαληθευτεί. Θα επαληθευτεί όταν κάνεις την πρώτη σου κατάθεση από αυτόν.',
    identityNotVerified: 'Η ανάληψή σου απέτυχε. Επαλήθευσε την ταυτότητά σου για να κάνεις ανάληψη.',
    domicileNotVerified: 'Η ανάληψή σου απέτυχε. Επαλήθευσε τη διεύθυνσή σου για να κάνεις ανάληψη.',
    bankAccountMismatch:
      'Η ανάληψή σου απέτυχε, επειδή αυτός δεν είναι ο κύριος τραπεζικός λογαριασμός σου. Άλλαξε τον κύριο τραπεζικό λογαριασμό σου ή επικοινώνησε με την υποστήριξη.',
    userIsTestUser:
      'Η ανάληψή σου απέτυχε, επειδή έχεις συνδεθεί με δοκιμαστικό λογαριασμό. Χρησιμοποίησε έναν κανονικό λογαριασμό για να κάνεις ανάληψη.',
    noIbanNumberForUser:
      'Η ανάληψή σου απέτυχε, επειδή δεν έχεις προσθέσει ακόμη IBAN. Πρόσθεσε πρώτα έναν τραπεζικό λογαριασμό.',
    paymentMethodIdMissingEnum:
      'Η ανάληψή σου απέτυχε, επειδή αυτός ο τρόπος ανάληψης δεν υποστηρίζεται προς το παρόν.',
    withdrawalMethodNotFound:
      'Η ανάληψή σου απέτυχε, επειδή αυτός ο τρόπος ανάληψης δεν είναι διαθέσιμος προς το παρόν.',
    fraudAttemptDetected: 'Η ανάληψή σου σταμάτησε λόγω πιθανής απάτης. Επικοινώνησε με την υποστήριξη.',
    userIsUnderInvestigation:
      'Η ανάληψή σου απέτυχε. Δεν μπορείς να κάνεις ανάληψη όσο ο λογαριασμός σου βρίσκεται υπό διερεύνηση.',
    userIsSuspended:
      'Η ανάληψή σου απέτυχε. Δεν μπορείς να κάνεις ανάληψη όσο ο λογαριασμός σου βρίσκεται σε αναστολή.',
    dailyWithdrawalLimitExceeded: 'Η ανάληψή σου απέτυχε, επειδή ξεπερνά το ημερήσιο όριο αναλήψεών σου.',
    weeklyWithdrawalLimitExceeded: 'Η ανάληψή σου απέτυχε, επειδή ξεπερνά το εβδομαδιαίο όριο αναλήψεών σου.',
    monthlyWithdrawalLimitExceeded: 'Η ανάληψή σου απέτυχε, επειδή ξεπερνά το μηνιαίο όριο αναλήψεών σου.',
    dailyUsesPaymentMethodLimitExceeded:
      'Η ανάληψή σου απέτυχε, επειδή έφτασες για σήμερα το όριο χρήσεων αυτού του τρόπου ανάληψης.',
    initFailed:
      'Η ανάληψή σου δεν ξεκίνησε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
    paymentCredentialNotVerified:
      'Η ανάληψή σου απέτυχε. Επαλήθευσε τα στοιχεία πληρωμής σου για να τα χρησιμοποιείς σε αναλήψεις.',
    invalidPaymentCredential: 'Η ανάληψή σου απέτυχε, επειδή τα στοιχεία πληρωμής που διάλεξες δεν είναι έγκυρα.',
    maxPendingWithdrawalsReached:
      'Έφτασες το όριο των αιτημάτων ανάληψης σε εκκρεμότητα. Για να κάνεις νέο αίτημα, ακύρωσε ένα από αυτά ή περίμενε να ολοκληρωθεί κάποιο.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Έφτασες το όριο των αιτημάτων ανάληψης σε εκκρεμότητα. Μπορείς να κάνεις νέο αίτημα μόλις ολοκληρωθεί κάποιο από αυτά.',
  },
  completeWithdrawScreenTitle: 'Ολοκλήρωση ανάληψης',
  completeWithdrawTitle: 'Ολοκλήρωση ανάληψης;',
  completeWithdrawNoteTitle: 'Σημείωση',
  completeWithdrawGenericCancellationTitle: 'Προσοχή',
  completeWithdrawGenericCancellationDescription:
    'Αν ζητήσεις ανάληψη, θα ακυρωθούν όλα τα ενεργά μπόνους και οι ενεργές προσφορές σου.',
  playthroughBonusesLabel: 'Μπόνους',
  depositBonusesLabel: 'Μπόνους κατάθεσης',
  totalPotentialCreditsLostLabel: 'Πιθανές πιστώσεις που θα χάσεις: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Συνέχεια με την ανάληψη',
  completeWithdrawErrorStateHeader: 'Σημείωση',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'έως <0>{{amount}}</0>',
  keepBenefitsButton: 'Κράτα τα προνόμια {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Οι ενεργές προσφορές σου δεν φορτώθηκαν. Αν κάνεις ανάληψη, θα ακυρωθούν παρ’ όλα αυτά ΟΛΕΣ οι ενεργές και διαθέσιμες προσφορές σου.',
  completeWithdrawNoteBody:
    'Αν συνεχίσεις με αυτή την ανάληψη, θα ακυρωθούν όλα τα ενεργά και διαθέσιμα προνόμια {{loyaltyProgramName}}. Θα χάσεις <0>{{amount}}</0> σε πιθανές πιστώσεις.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Αν συνεχίσεις με αυτή την ανάληψη, θα ακυρωθούν όλα τα ενεργά και διαθέσιμα προνόμια {{loyaltyProgramName}}. Θα χάσεις <0>{{amount}}</0> σε πιθανές πιστώσεις, καθώς και τις προσφορές σου στο κατάστημα του προγράμματος {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Αν συνεχίσεις με αυτή την ανάληψη, θα ακυρωθούν όλα τα ενεργά και διαθέσιμα προνόμια {{loyaltyProgramName}}. Δεν θα μπορείς πια να χρησιμοποιήσεις τις προσφορές σου στο κατάστημα του προγράμματος {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Ξεκλειδωμένα προϊόντα',
  bankAccountVerificationNotFoundNoteTitle: 'Ο τραπεζικός λογαριασμός δεν βρέθηκε',
  bankAccountVerificationNotFoundNoteBody:
    'Δεν βρήκαμε τραπεζικό λογαριασμό με IBAN {{iban}}. Επικοινώνησε με την υποστήριξη.',
  missionsLabel: 'Αποστολές',
  vouchersLabel: 'Κουπόνια',
  voucherLabel: '{{count}} x κουπόνι ({{amount}})',
  sportsBonusesLabel: 'Προσφορές στοιχήματος',
}
