export const validation = {
  accountHolder: {
    required: 'Γράψε το όνομα του κατόχου του λογαριασμού',
  },
  bankAccountNumber: {
    required: 'Γράψε τον αριθμό τραπεζικού λογαριασμού σου',
    valid: 'Γράψε έναν έγκυρο αριθμό τραπεζικού λογαριασμού',
    unique: 'Έχεις ήδη προσθέσει αυτόν τον τραπεζικό λογαριασμό',
  },
  betAmount: {
    valid: 'Γράψε ένα έγκυρο ποσό',
    positive: 'Γράψε ποσό πάνω από 0',
  },
  cardNumber: {
    required: 'Γράψε τον αριθμό της κάρτας σου',
  },
  casino: {
    required: 'Διάλεξε καζίνο',
  },
  city: {
    required: 'Γράψε την πόλη σου',
  },
  code: {
    required: 'Γράψε τον κωδικό σου',
  },
  countryResidenceCode: {
    required: 'Διάλεξε τη χώρα κατοικίας σου',
  },
  email: {
    required: 'Γράψε τη διεύθυνση email σου',
    valid: 'Γράψε μια έγκυρη διεύθυνση email',
    maxLength: 'Αυτή η διεύθυνση email είναι πολύ μεγάλη',
  },
  expirationDate: {
    required: 'Γράψε την ημερομηνία λήξης',
  },
  houseNumber: {
    required: 'Γράψε τον αριθμό της οδού',
  },
  maxMultiplier: {
    valid: 'Γράψε έναν έγκυρο αριθμό',
    positive: 'Γράψε αριθμό πάνω από 0',
    integersOnly: 'Γράψε έναν ακέραιο αριθμό',
  },
  password: {
    required: 'Γράψε τον κωδικό σου',
    minLength: 'Αυτός ο κωδικός είναι πολύ μικρός',
    valid: 'Χρησιμοποίησε κεφαλαία και πεζά γράμματα, έναν αριθμό και ένα σύμβολο',
  },
  passwordConfirm: {
    required: 'Γράψε ξανά τον κωδικό σου',
    match: 'Οι κωδικοί πρέπει να είναι ίδιοι',
  },
  paymentCredential: {
    required: 'Διάλεξε τα στοιχεία πληρωμής σου',
  },
  postalCode: {
    required: 'Γράψε τον ταχυδρομικό κώδικα',
    valid: 'Γράψε έναν έγκυρο ταχυδρομικό κώδικα',
    maxLength: 'Αυτός ο ταχυδρομικός κώδικας είναι πολύ μεγάλος',
  },
  province: {
    required: 'Διάλεξε την επαρχία σου',
  },
  reason: {
    required: 'Γράψε τον λόγο',
    maxLength: 'Γράψε έως {{maxLength}} χαρακτήρες',
  },
  street: {
    required: 'Γράψε την οδό σου',
  },
  taxRegime: {
    required: 'Διάλεξε το φορολογικό σου καθεστώς',
  },
  telephoneNumber: {
    required: 'Γράψε τον αριθμό τηλεφώνου σου',
    valid: 'Γράψε έναν έγκυρο αριθμό τηλεφώνου',
    alreadyUsed: 'Αυτός ο αριθμός τηλεφώνου χρησιμοποιείται ήδη',
  },
  username: {
    required: 'Γράψε το όνομα χρήστη σου',
    valid: 'Αυτό το όνομα χρήστη περιέχει χαρακτήρες που δεν επιτρέπονται',
    maxLength: 'Γράψε έως {{maxLength}} χαρακτήρες',
  },
  verificationCode: {
    required: 'Γράψε τον κωδικό επαλήθευσης',
  },
  walletId: {
    required: 'Γράψε το αναγνωριστικό του πορτοφολιού σου',
  },
}
