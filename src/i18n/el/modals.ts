export const modals = {
  accountClosed: {
    title: 'Ο λογαριασμός σου έχει κλείσει',
    informationText:
      'Δεν μπορείς πια να συνδεθείς με αυτόν τον λογαριασμό. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
  },
  accountInactive: {
    title: 'Ο λογαριασμός σου είναι ανενεργός',
    informationText:
      'Δεν έχεις χρησιμοποιήσει τον λογαριασμό σου εδώ και πολύ καιρό. Επικοινώνησε με την υποστήριξη για να τον ενεργοποιήσεις ξανά.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Ο τραπεζικός λογαριασμός επαληθεύτηκε',
    successBody: 'Ο τραπεζικός λογαριασμός σου επαληθεύτηκε. Μπορείς πλέον να τον χρησιμοποιείς για αναλήψεις.',
    errorTitle: 'Ο τραπεζικός λογαριασμός δεν επαληθεύτηκε',
    truelayerErrorBody:
      'Κάτι πήγε στραβά κατά την επαλήθευση του τραπεζικού λογαριασμού σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
    verificationFailedErrorBody:
      'Η τράπεζά σου δεν επιβεβαίωσε την επαλήθευση. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    notBegunErrorBody:
      'Δεν υπάρχει επαλήθευση με την τράπεζά σου σε εξέλιξη. Μπορείς να ξεκινήσεις μία από τον λογαριασμό σου.',
  },
  depositStatus: {
    success: {
      title: 'Η κατάθεση ολοκληρώθηκε',
      informationText: 'Τα χρήματα προστέθηκαν στο υπόλοιπό σου.',
      earlierInformationText:
        'Αυτή είναι η προηγούμενη κατάθεσή σου. Η νέα δεν έγινε και δεν χρησιμοποιήθηκε μπόνους για αυτήν.',
      continuePlaying: 'Συνέχισε να παίζεις',
    },
    error: {
      title: 'Η κατάθεση απέτυχε',
      informationText:
        'Η κατάθεσή σου δεν ολοκληρώθηκε. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
      tryAgainButton: 'Δοκίμασε ξανά',
    },
    pending: {
      title: 'Η κατάθεση εκκρεμεί',
      informationText: 'Επεξεργαζόμαστε την κατάθεσή σου. Τα χρήματα θα προστεθούν στο υπόλοιπό σου μόλις ολοκληρωθεί.',
    },
  },
  geoBlocked: {
    title: 'Μη διαθέσιμο στη χώρα σου',
    informationText:
      'Δεν μπορείς να χρησιμοποιήσεις την εφαρμογή από την τοποθεσία σου.\n\nΧώρα: {{currentCountry}}\nΔιεύθυνση IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Η πρόσβαση αποκλείστηκε',
    informationText:
      'Δεν μπορείς να χρησιμοποιήσεις την εφαρμογή από αυτή τη διεύθυνση IP. Αν πιστεύεις ότι πρόκειται για λάθος, επικοινώνησε με την υποστήριξη.',
  },
  linkClashingUser: {
    header: 'Έχεις ήδη λογαριασμό',
    description:
      'Βρήκαμε έναν λογαριασμό με τα ίδια στοιχεία:\n\nEmail: {{email}}\nΑριθμός τηλεφώνου: {{phoneNumber}}\nΕθνικός αριθμός μητρώου: {{nationalNumber}}\n\nΘέλεις να συνδέσεις τα στοιχεία εισόδου σου με αυτόν τον λογαριασμό;',
    confirmButton: 'Σύνδεση λογαριασμών',
    cancelButton: 'Άκυρο',
  },
  maintenance: {
    title: 'Επιστρέφουμε σύντομα',
    informationText: 'Κάνουμε εργασίες στην εφαρμογή. Έλα ξανά σε λίγο.',
  },
  needsConsent: {
    title: 'Χρειαζόμαστε τη συγκατάθεσή σου',
    informationText: 'Για να συνεχίσεις στο {{tenantName}}, χρειαζόμαστε την απάντησή σου στα παρακάτω.',
    preferencesTitle: 'Οι προτιμήσεις σου',
    preferencesDescription: 'Διάλεξε πώς θέλεις να επικοινωνούμε μαζί σου.',
    serviceContractsTitle: 'Όροι και συμβάσεις',
    serviceContractsDescription: 'Διάβασε αυτά τα έγγραφα και αποδέξου τα για να συνεχίσεις.',
    acceptText: 'Διάβασα και αποδέχομαι το έγγραφο <a>{{contractName}}</a>',
    submitButton: 'Επιβεβαίωση',
    cancelButton: 'Άκυρο',
    needsApprovalErrorMessage: 'Αποδέξου όλα τα υποχρεωτικά σημεία για να συνεχίσεις.',
    addPhoneNumberAlertTitle: 'Πρόσθεσε τον αριθμό τηλεφώνου σου',
    addPhoneNumberAlertMessage: 'Θέλεις να λαμβάνεις SMS, αλλά δεν έχουμε ακόμη τον αριθμό τηλεφώνου σου.',
    addPhoneNumberAlertConfirmButton: 'Προσθήκη αριθμού',
    addPhoneNumberAlertCancelButton: 'Όχι τώρα',
    preferenceName: {
      allSms: 'Θέλω να λαμβάνω διαφημιστικά SMS',
      bonusMail: 'Θέλω να λαμβάνω με email τις τελευταίες προσφορές',
      newsLetterMail: 'Θέλω να λαμβάνω νέα με email',
      unknown: 'Θέλω να λαμβάνω άλλα μηνύματα',
    },
    serviceContract: {
      errorStateHeader: 'Η σύμβαση δεν φορτώθηκε',
      errorStateInformationText:
        'Κάτι πήγε στραβά κατά τη φόρτωση της σύμβασης. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
    },
  },
  notAllowedToPlay: {
    title: 'Δεν μπορείς να παίξεις',
    informationText: 'Δεν μπορείς να παίξεις, επειδή {{reason}}.',
    closeButton: 'Κλείσιμο',
  },
  popupNotifications: {
    nextButton: 'Επόμενο',
    closeButton: 'Κλείσιμο',
    depositButton: 'Κατάθεση',
    verifyUserIdentityButton: 'Επαλήθευση ταυτότητας',
  },
  tooManyRequests: {
    title: 'Πάρα πολλά αιτήματα',
    informationText: 'Η συσκευή σου έστειλε πάρα πολλά αιτήματα σε λίγη ώρα. Περίμενε μια στιγμή πριν συνεχίσεις.',
    resumeButton: 'Συνέχεια',
    cooldownTitle: 'Συνέχεια σε {{count}} δευτ.',
  },
  unsubscribeEmail: {
    title: 'Διαγραφή από τα email μας',
    emailTextInputLabel: 'Διεύθυνση email',
    emailTextInputPlaceholder: 'Γράψε τη διεύθυνση email σου',
    unsubscribeButton: 'Διαγραφή',
    cancelButton: 'Άκυρο',
    unsubscribeEmailSuccessMessage: 'Δεν θα λαμβάνεις πια τα email μας.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Η διαγραφή σου δεν ολοκληρώθηκε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
      wrongCodeError:
        'Αυτός ο σύνδεσμος διαγραφής δεν είναι έγκυρος. Χρησιμοποίησε τον σύνδεσμο από το πιο πρόσφατο email μας.',
      wrongEmailError: 'Το μήνυμα δεν είχε σταλεί σε αυτή τη διεύθυνση email.',
    },
  },
}
