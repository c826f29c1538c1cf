export const bankAccount = {
  addBankAccountDescription:
    'Για να προσθέσεις νέο τραπεζικό λογαριασμό, συμπλήρωσε τα παρακάτω στοιχεία. Πρέπει να συμφωνούν με την τραπεζική κάρτα σου ή με το αντίγραφο του τραπεζικού λογαριασμού σου, για να επεξεργαστούμε σωστά το αίτημά σου.\n\nΜόλις υποβάλεις τη φόρμα, η ομάδα μας θα ξεκινήσει την επαλήθευση. Αυτό γίνεται σε επόμενο βήμα.',
  addBankAccountNote:
    'Το όνομα του κατόχου πρέπει να είναι ακριβώς όπως στην τραπεζική κάρτα ή στο αντίγραφο του τραπεζικού λογαριασμού. Με λάθος στοιχεία, το αίτημά σου μπορεί να καθυστερήσει ή να απορριφθεί.',
  ibanTextInputLabel: 'Αριθμός IBAN',
  archiveBankAccountDescription:
    'Πρόκειται να αφαιρέσεις τον τραπεζικό λογαριασμό {{bankAccountNumber}}. Πες μας γιατί θέλεις να τον αφαιρέσεις.',
  reasonTextInputLabel: 'Λόγος',
  archiveBankAccountButton: 'Αφαίρεση λογαριασμού',
  archiveBankAccountSuccessMessage: 'Ο τραπεζικός λογαριασμός {{bankAccountNumber}} αφαιρέθηκε.',
  archiveMainBankAccountErrorMessage:
    'Αυτός είναι ο κύριος τραπεζικός λογαριασμός σου. Όρισε πρώτα έναν άλλον ως κύριο.',
  accountHolderNameTextInputLabel: 'Κάτοχος λογαριασμού',
  addBankAccountButton: 'Προσθήκη λογαριασμού',
  selectionEmptyStateTitle: 'Δεν χρειάζονται έγγραφα προς το παρόν',
  filePickerTitle: 'Αντίγραφο τραπεζικού λογαριασμού',
  filePickerCaption: 'Διάλεξε εικόνα',
  updateButton: 'Υποβολή',
  uploadVerificationFileSuccessMessage:
    'Η επαλήθευση του τραπεζικού λογαριασμού σου υποβλήθηκε. Περίμενε όσο ελέγχουμε τα έγγραφά σου.',
  cancelButton: 'Άκυρο',
  informationText:
    'Μπορείς να χρησιμοποιήσεις φωτογραφία της τραπεζικής κάρτας σου ή βεβαίωση τραπεζικών στοιχείων (RIB). Όλα τα στοιχεία πρέπει να φαίνονται καθαρά.\r\n\r\nΑν χρησιμοποιήσεις την τραπεζική κάρτα σου, κρύψε τον αριθμό CVC.',
  verifyWithBankTitle: 'Επαλήθευση μέσω της τράπεζάς σου',
  instantlyVerifiedText: 'Άμεση επαλήθευση',
  easyToUseText: 'Εύκολη χρήση',
  extraSecureText: 'Επιπλέον ασφάλεια',
  verifyWithBankButton: 'Επαλήθευση τώρα',
  addNewBankAccountTitle: 'Πρόσθεσε νέο τραπεζικό λογαριασμό',
  addNewBankAccountDescription:
    'Πρόσθεσε νέο τραπεζικό λογαριασμό επιβεβαιώνοντας με ασφάλεια την ταυτότητά σου. Ακολούθησε τα βήματα για να επιβεβαιώσεις τα στοιχεία σου και να συνδέσεις τον λογαριασμό.',
  addNewBankAccountButton: 'Προσθήκη λογαριασμού',
}
