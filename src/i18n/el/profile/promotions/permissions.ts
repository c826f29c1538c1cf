export const permissions = {
  title: 'Λειτουργίες του {{tenantName}}',
  description:
    'Διάλεξε τις λειτουργίες που θέλεις να χρησιμοποιείς. Μπορείς να δηλώσεις ή να διακόψεις τη συμμετοχή σου όποτε θέλεις.',
  enableAllButton: 'Ενεργοποίηση όλων',
  termsAndConditions: 'Όροι και προϋποθέσεις',
  manageOptInPermissionsButton: 'Διαχείριση συμμετοχής',
  goBackButton: 'Πίσω',
  loyaltyOptIn: {
    title: '{{loyaltyProgramName, capitalize}}',
    description:
      'Μπες στο {{loyaltyProgramName}}, το πρόγραμμα επιβράβευσης του {{tenantName}}. Κάθε ποντάρισμα με μετρητά αυξάνει το υπόλοιπό σου: {{loyaltySpendablePointsName}} και {{statusPointsName}}. Ανέβα βαθμίδα, κέρδισε καλύτερες ανταμοιβές και πάρε εκπτώσεις στο κατάστημα {{loyaltyshopName}}.',
    featureLockedTitle: 'Δεν έχεις δηλώσει συμμετοχή',
    featureLockedDescriptionLabel:
      'Δεν έχεις δηλώσει συμμετοχή σε αυτή τη λειτουργία. Ενεργοποίησέ την για να ανακαλύψεις νέους τρόπους διασκέδασης στο {{tenantName}}.',
  },
  splashOptIn: {
    title: '{{splashQuizName, capitalize}}',
    description: 'Ολοκλήρωσε το κουίζ {{splashQuizName}} και κέρδισε έπαθλα στην πορεία. Δες το τώρα.',
    featureLockedTitle: '{{splashQuizName, capitalize}}: κλειδωμένο',
    featureLockedDescriptionLabel:
      'Το κουίζ {{splashQuizName}} είναι κλειδωμένο, επειδή δεν έχεις δηλώσει συμμετοχή. Μπορείς να το ενεργοποιήσεις στις επιλογές συμμετοχής σου.',
  },
  moneyVaultOptIn: {
    title: 'Θησαυροφυλάκιο',
    featureLockedDescriptionLabel:
      'Το θησαυροφυλάκιο είναι κλειδωμένο, επειδή δεν έχεις δηλώσει συμμετοχή. Μπορείς να το ενεργοποιήσεις στις επιλογές συμμετοχής σου.',
    featureLockedTitle: 'Δεν έχεις δηλώσει συμμετοχή',
    description:
      'Με {{moneyVaultTokensName}} μπορείς να σπάσεις τον κωδικό ενός θησαυροφυλακίου. Όσο μεγαλύτερο το θησαυροφυλάκιο, τόσο μεγαλύτερο το έπαθλο.',
  },
  operatorJackpotOptIn: {
    title: 'Τζάκποτ',
    description:
      'Παίξε το αγαπημένο σου παιχνίδι με όποιο ποντάρισμα θέλεις, για μια ευκαιρία να κερδίσεις ένα από τα τζάκποτ. Διάβασε περισσότερα στη σελίδα για τα τζάκποτ.',
    featureLockedTitle: 'Τα τζάκποτ είναι κλειδωμένα',
    featureLockedDescriptionLabel:
      'Αυτή η λειτουργία είναι κλειδωμένη, επειδή δεν έχεις δηλώσει συμμετοχή. Μπορείς να την ενεργοποιήσεις στις επιλογές συμμετοχής σου.',
  },
  notAllowed: {
    title: 'Οι προσφορές δεν είναι διαθέσιμες για τον λογαριασμό σου',
    description:
      'Αυτή η σελίδα δεν είναι διαθέσιμη για εσένα, επειδή δεν μπορείς να λαμβάνεις προσφορές. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
  },
}
