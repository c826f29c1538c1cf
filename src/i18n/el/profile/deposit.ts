import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Όταν ενεργοποιείς τις πληρωμές με ένα πάτημα, τα στοιχεία πληρωμής σου αποθηκεύονται με ασφάλεια και οι επόμενες καταθέσεις σου γίνονται με ένα μόνο πάτημα, χωρίς πρόσθετη ταυτοποίηση.'
const ownAccount =
  'Είναι δική σου ευθύνη να κάνεις καταθέσεις με ένα πάτημα από δικό σου τραπεζικό λογαριασμό. Οι αναλήψεις πηγαίνουν μόνο σε αυτόν τον λογαριασμό.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Χρήση του προηγούμενου λογαριασμού μου',
  methodSelectionScreenTitle: 'Κατάθεση',
  lastDepositMethodHeader: 'Τελευταίος τρόπος κατάθεσης',
  quickDepositButton: 'Γρήγορη κατάθεση',
  editAmountButtonAccessibilityLabel: 'Αλλαγή ποσού κατάθεσης',
  depositLimitReachedNoteDescription: 'Έφτασες το όριο καταθέσεών σου.',
  depositLimitReachedNoteButton: 'Δες τα όριά σου',
  depositLimitReachedWithAmountNoteDescription:
    'Έφτασες το όριο καταθέσεών σου. Από {{dateTime}} θα μπορείς να καταθέσεις {{amount}}.',
  depositNotAllowedNoteDescription:
    'Αυτή τη στιγμή δεν μπορείς να κάνεις κατάθεση. Αν πιστεύεις ότι πρόκειται για λάθος, επικοινώνησε με την υποστήριξη.',
  depositNotAllowedNoteButton: 'Επικοινώνησε μαζί μας',
  netDepositLimitReachedNoteDescription: 'Έφτασες το όριο καθαρών καταθέσεών σου.',
  netDepositLimitReachedNoteButton: 'Δες τα όριά σου',
  balanceLimitReachedNoteDescription: 'Έφτασες το όριο υπολοίπου σου.',
  balanceLimitReachedNoteButton: 'Αλλαγή ορίου υπολοίπου',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Έφτασες το όριο υπολοίπου σου. Για να συνεχίσεις να παίζεις, πρέπει να ζητήσεις ανάληψη.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Ζήτησε ανάληψη',
  netDepositLimitInfo: {
    header: 'Όριο καθαρών καταθέσεων',
    errorStateHeader: 'Το όριο καθαρών καταθέσεων δεν φορτώθηκε',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση του ορίου καθαρών καταθέσεων. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Το υπόλοιπό σου προέρχεται από {{lastPaymentMethod}}, όπου ισχύει ο περιορισμός ίδιου τρόπου κατάθεσης και ανάληψης. Συνέχισε να καταθέτεις με αυτόν τον τρόπο ή κάνε πρώτα ανάληψη των χρημάτων.',
    closedLoopCheckMethod:
      'Εδώ ισχύει ο περιορισμός ίδιου τρόπου κατάθεσης και ανάληψης, ενώ το υπόλοιπό σου προέρχεται από {{lastPaymentMethod}}. Κάνε πρώτα ανάληψη των χρημάτων ή διάλεξε τρόπο χωρίς αυτόν τον περιορισμό.',
    mainAccountNotConfigured: 'Δεν έχεις ορίσει κύριο τραπεζικό λογαριασμό. Έλεγξε τις ρυθμίσεις σου.',
    dailyUsesPaymentMethodLimitExceeded: 'Έφτασες για σήμερα το όριο χρήσεων αυτού του τρόπου πληρωμής.',
    mainAccountNotVerified:
      'Ο κύριος τραπεζικός λογαριασμός σου δεν έχει επαληθευτεί. Κάνε την πρώτη σου κατάθεση με iDEAL για να επαληθευτεί.',
  },
  unknownLastPaymentMethod: 'άγνωστη πηγή',
  amountSelectionScreenTitle: 'Διάλεξε ποσό',
  methodDepositHeader: 'Κατάθεση: {{methodName}}',
  paymentMethodHeader: 'Τρόπος πληρωμής',
  changeMethodButton: 'Αλλαγή τρόπου',
  otherDepositMethodsHeader: 'Άλλοι τρόποι κατάθεσης',
  oneClickDepositHeader: 'Κατάθεση με ένα πάτημα',
  fastAndEasyStamp: 'Γρήγορα και εύκολα',
  preferDepositingInPersonLabel: 'Προτιμάς να καταθέσεις από κοντά;',
  findACasinoLink: 'Βρες ένα καζίνο',
  amountInput: {
    inputAccessibilityLabel: 'Ποσό κατάθεσης',
    decreaseAmountAccessibilityLabel: 'Μείωση του ποσού',
    increaseAmountAccessibilityLabel: 'Αύξηση του ποσού',
  },
  codeTextInputLabel: 'Κωδικός',
  verificationCodeTextInputLabel: 'Κωδικός επαλήθευσης',
  walletIdTextInputLabel: 'Αναγνωριστικό πορτοφολιού',
  amountHeader: 'Ποσό',
  spainStaticBankTransfer: {
    recipientLabel: 'Δικαιούχος',
    ibanLabel: 'IBAN (αριθμός τραπεζικού λογαριασμού)',
    copySuccess: 'Αντιγράφηκε στο πρόχειρο: {{text}}',
    copyError: 'Η αντιγραφή στο πρόχειρο απέτυχε.',
    descriptionLabel: 'Αιτιολογία',
    bankTransferDetailsHeader: 'Στοιχεία τραπεζικού εμβάσματος',
    transferInstructions: 'Στείλε το ποσό που θέλεις από τον τραπεζικό λογαριασμό σου προς:',
    copyButtonAccessibilityLabel: 'Αντιγραφή στο πρόχειρο: {{label}}',
    noteTitle: 'Σημείωση:',
    noteUsername:
      'Γράψε στην αιτιολογία του εμβάσματος το <b>όνομα χρήστη</b> και τον <b>αριθμό ταυτότητάς</b> σου, για να το επεξεργαστούμε πιο γρήγορα.',
    noteMinimumAmount: 'Το ελάχιστο ποσό για τραπεζικό έμβασμα είναι <b>10 €</b>.',
    noteNotInstant:
      'Αυτή η κατάθεση δεν είναι άμεση. Τα εμβάσματα που λαμβάνουμε μέσα στην εβδομάδα πιστώνονται την επόμενη ημέρα.',
    noteWeekends: 'Τα εμβάσματα που γίνονται Σαββατοκύριακο ή αργία πιστώνονται την επόμενη εργάσιμη ημέρα.',
    noteOwnAccount: 'Ο λογαριασμός σου θα αποκλειστεί αν πληρώσεις με μέσο που ανήκει σε άλλο άτομο.',
    depositLimitLeftRowLabel: 'Απομένουν από το {{period, lowercase}} όριο καταθέσεών σου',
  },
  amountPlaceholder: 'Ποσό',
  depositButton: 'Κατάθεση',
  amountValidation: {
    required: 'Διάλεξε το ποσό που θέλεις να καταθέσεις',
    minimumDepositAmount: 'Η ελάχιστη κατάθεση είναι {{amount}}',
    depositLimit:
      'Με το {{period}} όριο καταθέσεών σου μπορείς να καταθέσεις έως {{amount}}. <a>Άλλαξε το όριο καταθέσεών σου</a>',
    netDepositLimit: 'Με το {{period}} όριο καθαρών καταθέσεών σου μπορείς να καταθέσεις έως {{amount}}',
    balanceLimit: 'Μπορείς να καταθέσεις έως {{amount}} μέχρι να φτάσεις το όριο υπολοίπου σου',
    maximumDepositAmount: 'Η μέγιστη κατάθεση είναι {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Χρειάζεται επαλήθευση τραπεζικού λογαριασμού',
  bankAccountVerificationRequiredNoteBody:
    'Ο τραπεζικός λογαριασμός που διάλεξες δεν έχει επαληθευτεί ακόμη. Επαλήθευσέ τον για να χρησιμοποιείς τις πληρωμές με ένα πάτημα.',
  verifyBankAccountButton: 'Επαλήθευση τώρα',
  depositNotAllowedTitle: 'Η κατάθεσή σου δεν μπορεί να ολοκληρωθεί',
  bankAccountUnverifiedConfirmButton: 'Επαλήθευση λογαριασμού',
  paymentCredentialsUnverifiedConfirmButton: 'Έλεγχος στοιχείων',
  bankAccountUnverifiedCancelButton: 'Άκυρο',
  processOneClickPaymentButton: 'Κατάθεση με ένα πάτημα',
  activateOneClickButton: 'Ενεργοποίηση πληρωμών',
  makeFirstDepositButton: 'Κάνε την πρώτη κατάθεση',
  oneClickPaymentHeader: 'Πληρωμές με ένα πάτημα',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Περισσότερα για τις πληρωμές με ένα πάτημα',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Τα στοιχεία πληρωμής σου είναι αποθηκευμένα με ασφάλεια για πληρωμές με ένα πάτημα, χωρίς πρόσθετη ταυτοποίηση. <b>Σημείωση:</b> οι καταθέσεις πρέπει να γίνονται από δικό σου τραπεζικό λογαριασμό. Για την ασφάλειά σου, οι αναλήψεις πηγαίνουν μόνο σε αυτόν τον λογαριασμό.',
  chooseAccountHeader: 'Διάλεξε λογαριασμό',
  bankAccountNumberTextInputLabel: 'Αριθμός τραπεζικού λογαριασμού',
  otherBankAccountLabel: 'Άλλος τραπεζικός λογαριασμός',
  activateOneClickErrorMessage:
    'Δεν μπορείς να προσθέσεις τώρα νέα στοιχεία πληρωμής, επειδή ισχύει ο περιορισμός ίδιου τρόπου κατάθεσης και ανάληψης. Ενεργοποίησε ξανά τις πληρωμές με ένα πάτημα για να τις χρησιμοποιήσεις.',
  activateOneClickNoteTitle: 'Σημείωση',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody:
    'Για τον νέο τραπεζικό λογαριασμό σου, πρέπει να ενεργοποιήσεις ξανά τις πληρωμές με ένα πάτημα.',
  oneClickDetailsKeptLabel: 'Τα στοιχεία πληρωμής σου αποθηκεύονται για καταθέσεις με ένα πάτημα.',
  oneClickNoteBody: `${storedDetails} <b>Σημείωση:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Μπόνους',
  header: 'Κάνε κατάθεση στον λογαριασμό σου',
}
