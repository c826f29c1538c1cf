export const paymentCredentials = {
  optionsTitle: 'Επιλογές',
  currentBadge: 'Κύρια',
  expiresOnCaption: 'Λήγει στις {{date}}',
  addPaymentCredentialCardTitle: 'Προσθήκη: {{credentialType}}',
  addPaymentCredentialCardDescription:
    'Ακολούθησε τα βήματα για να επιβεβαιώσεις και να συνδέσεις τα στοιχεία πληρωμής σου ({{credentialType}}).',
  addPaymentCredentialButton: 'Προσθήκη: {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Ανέβασε έγγραφα',
  uploadPaymentCredentialDocumentsCardDescription:
    'Για να επαληθεύσεις τα στοιχεία πληρωμής σου ({{credentialType}}), ανέβασε τα έγγραφα που χρειαζόμαστε. Επιβεβαιώνουν ότι τα στοιχεία σου είναι γνήσια και προστατεύουν το προφίλ σου.',
  uploadPaymentCredentialDocumentsButton: 'Ανέβασε έγγραφα',
  verifyButton: 'Επαλήθευση',
  addPaymentCredential: {
    cardTitle: 'Προσθήκη: {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Γράψε: {{identifierType}}',
    accountHolderTextInputLabel: 'Κάτοχος λογαριασμού',
    accountHolderTextInputPlaceholder: 'Γράψε όνομα και επώνυμο',
    instructionsStep1: 'Για να προσθέσεις νέα στοιχεία πληρωμής ({{credentialType}}), συμπλήρωσε τα παρακάτω.',
    instructionsStep2:
      'Όσα γράψεις πρέπει να συμφωνούν με τα πραγματικά στοιχεία σου ({{credentialType}}), για να επεξεργαστούμε σωστά το αίτημά σου.',
    instructionsStep3:
      'Μόλις υποβάλεις τη φόρμα, η ομάδα μας θα ξεκινήσει την επαλήθευση. Αυτό γίνεται σε επόμενο βήμα.',
    submitButton: 'Υποβολή',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Τα στοιχεία πληρωμής σου δεν προστέθηκαν. Επικοινώνησε με την υποστήριξη.',
      unsupportedCredentialType: 'Αυτό το είδος στοιχείων πληρωμής δεν υποστηρίζεται.',
      invalidIdentifier: 'Τα στοιχεία που έγραψες δεν είναι έγκυρα. Έλεγξέ τα και δοκίμασε ξανά.',
      actionNotAllowed: 'Δεν μπορείς να προσθέσεις αυτά τα στοιχεία πληρωμής. Επικοινώνησε με την υποστήριξη.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Αρχειοθέτηση: {{credentialType}}',
    formSheetDescription:
      'Πες μας γιατί θέλεις να αρχειοθετήσεις τα στοιχεία πληρωμής σου ({{credentialType}}). Τα σχόλιά σου μάς βοηθούν να γίνουμε καλύτεροι.',
    reasonTextInputPlaceholder: 'Γράψε τον λόγο',
    archivePaymentCredentialSuccessMessage: 'Τα στοιχεία πληρωμής σου ({{credentialType}}) αρχειοθετήθηκαν.',
    paymentCredentialErrorType: {
      invalidModelState: 'Τα στοιχεία πληρωμής σου δεν αρχειοθετήθηκαν. Επικοινώνησε με την υποστήριξη.',
      credentialNotFound: 'Δεν βρέθηκαν στοιχεία πληρωμής.',
      mainPaymentCredential:
        'Δεν μπορείς να αρχειοθετήσεις αυτά τα στοιχεία πληρωμής, επειδή είναι τα κύρια στοιχεία σου. Όρισε πρώτα άλλα ως κύρια.',
      paymentCredentialTypeDisabled: 'Αυτό το είδος στοιχείων πληρωμής είναι απενεργοποιημένο προς το παρόν.',
      paymentCredentialArchived: 'Αυτά τα στοιχεία πληρωμής έχουν ήδη αρχειοθετηθεί.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Ανέβασε έγγραφα',
    submissionGuidelinesNoteTitle: 'Οδηγίες για την υποβολή εγγράφων',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Στείλε μια βεβαίωση τραπεζικών στοιχείων (RIB), ένα έγγραφο που αποδεικνύει ότι ο τραπεζικός λογαριασμός σού ανήκει ή ένα αντίγραφο τραπεζικού λογαριασμού.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου και τα στοιχεία του τραπεζικού λογαριασμού σου.',
        skrill:
          'Στείλε ένα στιγμιότυπο οθόνης του λογαριασμού Skrill.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, το αναγνωριστικό του λογαριασμού και η διεύθυνση email σου.',
        neteller:
          'Στείλε ένα στιγμιότυπο οθόνης του λογαριασμού Neteller.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, το αναγνωριστικό του λογαριασμού και η διεύθυνση email σου.',
        payPal:
          'Στείλε ένα στιγμιότυπο οθόνης με τα στοιχεία επικοινωνίας σου στο PayPal.\n\nΒεβαιώσου ότι φαίνονται η διεύθυνση email και η διεύθυνση κατοικίας σου.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Στείλε μια εικόνα της πιστωτικής κάρτας σου.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, ο αριθμός της κάρτας και η ημερομηνία λήξης.',
        bankAccount: '',
        skrill:
          'Στείλε ένα στιγμιότυπο οθόνης του λογαριασμού Skrill.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, το αναγνωριστικό του λογαριασμού και η διεύθυνση email σου.',
        neteller:
          'Στείλε ένα στιγμιότυπο οθόνης του λογαριασμού Neteller.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, το αναγνωριστικό του λογαριασμού και η διεύθυνση email σου.',
        payPal:
          'Στείλε ένα στιγμιότυπο οθόνης του προφίλ σου στο PayPal.\n\nΒεβαιώσου ότι φαίνονται η διεύθυνση email και η διεύθυνση κατοικίας σου.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Στείλε μια εικόνα της πιστωτικής κάρτας σου.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, ο αριθμός της κάρτας και η ημερομηνία λήξης.',
        bankAccount:
          'Στείλε ένα έγγραφο που αποδεικνύει ότι ο τραπεζικός λογαριασμός σού ανήκει.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου και ο αριθμός του λογαριασμού.',
        skrill:
          'Στείλε ένα στιγμιότυπο οθόνης του λογαριασμού Skrill.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, το αναγνωριστικό του λογαριασμού και η διεύθυνση email σου.',
        neteller:
          'Στείλε ένα στιγμιότυπο οθόνης του λογαριασμού Neteller.\n\nΒεβαιώσου ότι φαίνονται το όνομά σου, το αναγνωριστικό του λογαριασμού και η διεύθυνση email σου.',
        payPal:
          'Στείλε ένα στιγμιότυπο οθόνης του προφίλ σου στο PayPal.\n\nΒεβαιώσου ότι φαίνονται η διεύθυνση email και η διεύθυνση κατοικίας σου.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Ανέβασε έγγραφο επαλήθευσης',
    confirmButton: 'Υποβολή εγγράφων',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Μέγιστος αριθμός εγγράφων',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Έφτασες τον μέγιστο αριθμό εγγράφων. Επικοινώνησε με την υποστήριξη για να το λύσουμε.',
    uploadVerificationFileSuccessMessage: 'Τα έγγραφα πληρωμής σου υποβλήθηκαν. Περίμενε όσο τα ελέγχουμε.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Κάτι πήγε στραβά. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
      credentialNotFound: 'Αυτά τα στοιχεία πληρωμής δεν βρέθηκαν. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
      credentialWrongUser:
        'Αυτά τα στοιχεία πληρωμής δεν ανήκουν στον λογαριασμό σου. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
      mimeTypeNotAllowed: 'Αυτή η μορφή αρχείου δεν επιτρέπεται.',
      unsupportedDocumentType: 'Αυτός ο τύπος εγγράφου δεν υποστηρίζεται.',
      credentialArchived: 'Δεν μπορείς να ανεβάσεις έγγραφα, επειδή αυτά τα στοιχεία πληρωμής έχουν αρχειοθετηθεί.',
      uploadNotAllowedForStatus:
        'Αυτή τη στιγμή δεν μπορείς να ανεβάσεις έγγραφα για αυτά τα στοιχεία πληρωμής. Ανανέωσε την οθόνη ή επικοινώνησε με την υποστήριξη.',
      maxDocumentsReached: 'Έφτασες τον μέγιστο αριθμό εγγράφων.',
      credentialTypeNotEnabled: 'Αυτό το είδος στοιχείων πληρωμής δεν είναι ενεργό. Επικοινώνησε με την υποστήριξη.',
    },
  },
  archivePaymentCredentialButton: 'Αρχειοθέτηση: {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Όρισε ως κύρια επιλογή: {{credentialType}}',
    successMessage: 'Τα κύρια στοιχεία πληρωμής σου άλλαξαν.',
    error: {
      validationFailed:
        'Κάτι πήγε στραβά. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
      userNotFound: 'Τα κύρια στοιχεία πληρωμής σου δεν άλλαξαν. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
      credentialNotFound: 'Τα κύρια στοιχεία πληρωμής σου δεν άλλαξαν. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
      credentialWrongUser:
        'Τα κύρια στοιχεία πληρωμής σου δεν άλλαξαν. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
      credentialArchived: 'Δεν μπορείς να ορίσεις ως κύρια στοιχεία πληρωμής που έχουν αρχειοθετηθεί.',
      actionNotAllowed: 'Αυτή η ενέργεια δεν επιτρέπεται. Επικοινώνησε με την υποστήριξη.',
      default: 'Τα κύρια στοιχεία πληρωμής σου δεν άλλαξαν. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    },
  },
}
