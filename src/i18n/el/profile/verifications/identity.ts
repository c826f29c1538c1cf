import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Κατάσταση επαλήθευσης:',
  verificationEmptyStateTitle: 'Δεν χρειαζόμαστε έγγραφα από εσένα προς το παρόν.',
  requiredNoteTitle: 'Χρειάζεται επαλήθευση ταυτότητας',
  requiredNoteDescription:
    'Επαλήθευσε τώρα την ταυτότητά σου για να έχεις πρόσβαση σε καταθέσεις, αναλήψεις και όλα τα παιχνίδια.',
  verifiedNoteTitle: 'Η ταυτότητα επαληθεύτηκε',
  verifiedNoteDescription: 'Όλα είναι εντάξει. Ο λογαριασμός σου είναι πλήρως ενεργός.',
  expiredNoteDescription: 'Η ταυτότητά σου έχει επαληθευτεί, αλλά το έγγραφό σου έχει λήξει στο μεταξύ.',
  verifiedNoteExpirationDate: 'Ημερομηνία λήξης:',
  declinedNoteTitle: 'Κάτι πήγε στραβά',
  declinedNoteDescription:
    'Υπήρξε πρόβλημα με τη φωτογραφία του δελτίου ταυτότητάς σου. Δες τις λεπτομέρειες στο email σου και δοκίμασε ξανά.',
  declinedNoteSubmittedDate: 'Υποβλήθηκε:',
  underProgressNoteTitle: 'Υπό έλεγχο',
  underProgressNoteDescription:
    'Ελέγχουμε τα έγγραφά σου. Συνήθως χρειάζονται λίγα λεπτά. Δεν χρειάζεται να κάνεις κάτι άλλο.',
  idFrontMissingNoteDescription: 'Ελέγχουμε τα έγγραφά σου. Μπορείς ακόμη να στείλεις φωτογραφία της μπροστινής όψης.',
  idBackMissingNoteDescription: 'Ελέγχουμε τα έγγραφά σου. Μπορείς ακόμη να στείλεις φωτογραφία της πίσω όψης.',
  bothMissingNoteDescription:
    'Η ταυτότητά σου έχει επαληθευτεί, αλλά χρειαζόμαστε ακόμη φωτογραφίες του νέου σου εγγράφου.',
  underProgressNoteSubmittedDate: 'Υποβλήθηκε:',
  verificationStatusCardTitle: 'Κατάσταση επαλήθευσης',
  documentsSubmittedStepTitle: 'Τα έγγραφα υποβλήθηκαν',
  verificationDeclinedStepTitle: 'Η επαλήθευση απορρίφθηκε',
  underReviewStepTitle: 'Υπό έλεγχο',
  underReviewStepSubtitle: 'Συνήθως λίγα λεπτά',
  resubmitDocumentsStepTitle: 'Υπόβαλε ξανά τα έγγραφά σου',
  fixIssueStepSubtitle: 'Διόρθωσε το πρόβλημα',
  submittedDateToday: 'Σήμερα - {{time}}',
  showVerificationMethods: 'Εμφάνιση τρόπων επαλήθευσης',
  hideVerificationMethods: 'Απόκρυψη τρόπων επαλήθευσης',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Άμεση επαλήθευση',
  easyToUseText: 'Εύκολη χρήση',
  extraSecureText: 'Επιπλέον ασφάλεια',
  verifyWithItsmeButton: 'Επαλήθευση με itsme®',
  identificationNumberTextInputLabel: 'Αριθμός ταυτότητας',
  expirationDateTextInputLabel: 'Ημερομηνία λήξης',
  expirationDateTextInputPlaceholder: 'ηη/μμ/εεεε',
  informationText:
    'Το έγγραφό σου μπορεί να είναι διαβατήριο, δελτίο ταυτότητας ή κάρτα πολίτη. Πρέπει να φαίνονται όλα τα παρακάτω:\n- Φωτογραφία\n- Πλήρες όνομα\n- Ημερομηνία έκδοσης\n- Ημερομηνία λήξης\n- Ημερομηνία γέννησης\n- Αριθμός ταυτότητας\n- Γραμμές MRZ ή γραμμωτός κώδικας\nΠρέπει να φαίνονται όλες οι γωνίες της κάρτας, για να επιβεβαιώσουμε ότι είναι γνήσια. Αν υπάρχουν στοιχεία και στις δύο πλευρές, στείλε φωτογραφία κάθε πλευράς.',
  idFrontFilePickerTitle: 'Δελτίο ταυτότητας (μπροστά)',
  idFrontFilePickerCaption: 'Διάλεξε εικόνα',
  idBackFilePickerTitle: 'Δελτίο ταυτότητας (πίσω)',
  idBackFilePickerCaption: 'Διάλεξε εικόνα',
  updateButton: 'Ενημέρωση',
  verificationSuccessMessage: 'Η επαλήθευση της ταυτότητάς σου ενημερώθηκε.',
  dateSavedMessage: 'Η ημερομηνία λήξης αποθηκεύτηκε.',
  uploadIdentityVerificationDocumentsCardTitle: 'Ανέβασε τα έγγραφά σου',
  uploadIdentityVerificationDocumentsCardBody:
    'Επαλήθευσε την ταυτότητά σου ανεβάζοντας με ασφάλεια μια φωτογραφία του δελτίου ταυτότητάς σου. Βεβαιώσου ότι το έγγραφο είναι καθαρό και ευανάγνωστο.',
  uploadIdentityVerificationDocumentsCardButton: 'Ανέβασε φωτογραφία',
  checkinCardTitle: 'Σάρωσε τα έγγραφα ταυτότητάς σου',
  checkinCardBody:
    'Επαλήθευσε με ασφάλεια την ταυτότητά σου σαρώνοντας το πιο πρόσφατο διαβατήριο, δελτίο ταυτότητας ή δίπλωμα οδήγησής σου. Έχε το έγγραφο έτοιμο και ακολούθησε τα βήματα στην οθόνη.',
  checkinCardBodyBGC:
    'Σάρωσε το βελγικό δελτίο ταυτότητας ή την κάρτα πολίτη σου. Αν δεν έχεις κανένα από τα δύο, δοκίμασε με το διαβατήριό σου.',
  checkinOpenIdScanButton: 'Επαλήθευση τώρα',
  checkinOpenIdScanAgainButton: 'Επαλήθευση ξανά',
  checkinVerifiedNoteDescription: 'Τα έγγραφά σου επαληθεύτηκαν. Δεν χρειάζεται να κάνεις κάτι άλλο.',
  checkinDeclinedNoteDescription:
    'Τα έγγραφά σου απορρίφθηκαν. Έλεγξε ότι το έγγραφό σου είναι σε ισχύ και δοκίμασε ξανά.',
  checkinWaitingForApprovalNoteDescription:
    'Ελέγχουμε τα έγγραφά σου. Συνήθως χρειάζονται λίγα λεπτά. Αν αργήσει περισσότερο, επικοινώνησε με την υποστήριξη.',
  canNotStartCheckinVerificationReason: {
    none: 'Παρουσιάστηκε άγνωστο σφάλμα. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    tooManyAttempts:
      'Δεν μπορείς να χρησιμοποιήσεις ξανά αυτόν τον τρόπο προς το παρόν. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  },
  checkinVerification: {
    errorStateHeader: 'Η επαλήθευση δεν ξεκίνησε',
    saveCheckinVerificationSuccessMessage: 'Η σάρωση της ταυτότητάς σου υποβλήθηκε και τώρα ελέγχεται.',
    saveCheckinVerificationErrorMessage:
      'Κάτι πήγε στραβά κατά την επεξεργασία της σάρωσης του εγγράφου σου. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  },
  veridasCardTitle: 'Σάρωσε τα έγγραφα ταυτότητάς σου',
  veridasCardBody: 'Επαλήθευσε την ταυτότητά σου σαρώνοντας το έγγραφο ταυτότητάς σου.',
  veridasOpenScanButton: 'Επαλήθευση τώρα',
  veridasOpenScanAgainButton: 'Επαλήθευση ξανά',
  veridasVerifiedNoteDescription: 'Τα έγγραφά σου επαληθεύτηκαν. Δεν χρειάζεται να κάνεις κάτι άλλο.',
  veridasDeclinedNoteDescription:
    'Τα έγγραφά σου απορρίφθηκαν. Έλεγξε ότι το έγγραφό σου είναι σε ισχύ και δοκίμασε ξανά.',
  veridasWaitingForApprovalNoteDescription:
    'Ελέγχουμε τα έγγραφά σου. Συνήθως χρειάζονται λίγα λεπτά. Αν αργήσει περισσότερο, επικοινώνησε με την υποστήριξη.',
  veridasVerification: {
    tokenErrorTitle: 'Η επαλήθευση δεν ξεκίνησε',
    tokenErrorDescription:
      'Κάτι πήγε στραβά κατά την έναρξη της επαλήθευσης. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    processingErrorTitle: 'Η επεξεργασία της επαλήθευσης απέτυχε',
    processingErrorDescription:
      'Κάτι πήγε στραβά κατά την επεξεργασία της επαλήθευσης. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
    iframeError: 'Κάτι πήγε στραβά κατά τη σάρωση. Δοκίμασε ξανά.',
    processVerificationSuccessMessage: 'Η επαλήθευσή σου υποβλήθηκε.',
    maxAttemptsReachedTitle: 'Έφτασες τον μέγιστο αριθμό προσπαθειών',
    maxAttemptsReachedDescription:
      'Έφτασες τον μέγιστο αριθμό προσπαθειών επαλήθευσης. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Επαλήθευση ταυτότητας',
  microblinkCardBody: 'Σάρωσε το έγγραφο ταυτότητάς σου για να επαληθεύσεις το προφίλ σου.',
  microblinkOpenScanButton: 'Σάρωση εγγράφου',
  microblinkOpenScanAgainButton: 'Σάρωση ξανά',
  microblinkVerifiedNoteDescription: 'Η ταυτότητά σου έχει επαληθευτεί.',
  microblinkDeclinedNoteDescription: 'Η επαλήθευση της ταυτότητάς σου απορρίφθηκε.',
  microblinkWaitingForApprovalNoteDescription: 'Ελέγχουμε την ταυτότητά σου.',
}
