export const playingBreak = {
  header: 'Διάλειμμα από το παιχνίδι',
  informationText:
    'Κράτα τον έλεγχο του χρόνου που παίζεις.\n\nΤο διαδικτυακό παιχνίδι πρέπει να είναι διασκέδαση. Αν νιώσεις ποτέ ότι ξοδεύεις στο παιχνίδι περισσότερα απ’ όσα μπορείς, κάνε ένα διάλειμμα.',
  unknownBreakNote:
    'Δεν μπορέσαμε να ελέγξουμε αν κάνεις ήδη διάλειμμα από το παιχνίδι. Μπορείς ωστόσο να ξεκινήσεις ένα.',
  durationRadioInputLabel: 'Διάρκεια',
  durationRequiredErrorMessage: 'Διάλεξε διάρκεια.',
  customEndDatePickerInputLabel: 'Άλλη ημερομηνία λήξης',
  customEndDateRequiredErrorMessage: 'Διάλεξε ημερομηνία λήξης.',
  confirmationTitle: 'Πρόκειται να κάνεις διάλειμμα από το παιχνίδι',
  untilSubtitle: 'Έως {{date}}, {{time}}',
  noCashGamesOrDepositsSubtitle: 'Δεν θα μπορείς να παίζεις με πραγματικά χρήματα ούτε να κάνεις καταθέσεις',
  withdrawalAvailableSubtitle: 'Θα μπορείς ακόμη να κάνεις αναλήψεις',
  customEndDateOptionLabel: 'Άλλη ημερομηνία λήξης',
  customEndDatePickerPlaceholder: 'ΗΗ/ΜΜ/ΕΕΕΕ',
  reasonTypePickerInputLabel: 'Λόγος',
  confirmationReasonTextInputLabel: 'Περιγραφή',
  confirmationReasonTextInputPlaceholder: 'Πες μας γιατί θέλεις να κάνεις διάλειμμα',
  confirmationReasonRequiredErrorMessage: 'Γράψε μια περιγραφή.',
  confirmButton: 'Επιβεβαίωση διαλείμματος',
  cancelButton: 'Άκυρο',
  confirmFormSheetTitle: 'Να αρχίσει το διάλειμμά σου;',
  confirmFormSheetDescription: 'Θέλεις σίγουρα να κάνεις διάλειμμα από το παιχνίδι έως {{date}};',
  confirmFormSheetYesButton: 'Ναι',
  confirmFormSheetNoButton: 'Όχι',
  playingBreakSuccessMessage: 'Το διάλειμμά σου από το παιχνίδι άρχισε.',
  cancellationDescription:
    'Κάνεις διάλειμμα από το παιχνίδι και δεν μπορείς να παίξεις έως {{date}}, {{time}}.\n\nΧρόνος μέχρι το τέλος του διαλείμματος: {{duration}}.\n\nΑν πιστεύεις ότι πρόκειται για λάθος, στείλε το παρακάτω αίτημα ακύρωσης. Θα το εξετάσει ένας εκπρόσωπός μας μέσα σε 24 ώρες.',
  cancellationReasonTextInputLabel: 'Λόγος',
  cancellationReasonTextInputPlaceholder: 'Πες μας γιατί θέλεις να ακυρώσεις το διάλειμμά σου',
  cancellationReasonRequiredErrorMessage: 'Γράψε τον λόγο.',
  requestCancellationButton: 'Αίτημα ακύρωσης',
  playingBreakCancellationSuccessMessage: 'Το αίτημά σου για ακύρωση του διαλείμματος στάλθηκε.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Άλλο', informationMessage: '' },
    discontent: {
      optionLabel: 'Κάτι δεν με ικανοποιεί',
      informationMessage:
        'Βοήθησέ μας να γίνουμε καλύτεροι. Επικοινώνησε με την υποστήριξη και πες μας τη γνώμη σου: τη λαμβάνουμε υπόψη.',
    },
    unfair: {
      optionLabel: 'Δεν έχω δίκαιες πιθανότητες να κερδίσω',
      informationMessage:
        'Τηρούμε πλήρως την τοπική νομοθεσία για τα τυχερά παιχνίδια, ελεγχόμαστε κάθε χρόνο και εγγυόμαστε δίκαιο παιχνίδι. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
    },
    feelingUnwell: {
      optionLabel: 'Δεν νιώθω καλά',
      informationMessage:
        'Ένα διάλειμμα πού και πού κάνει καλό. Το παιχνίδι πρέπει να παραμένει διασκέδαση. Αν θέλεις να μιλήσεις με κάποιον, επικοινώνησε με την υποστήριξη. Δες και την ενότητα για το υπεύθυνο παιχνίδι στο κέντρο βοήθειας.',
    },
    prevention: {
      optionLabel: 'Θέλω να κάνω προληπτικά ένα διάλειμμα',
      informationMessage:
        'Να ποντάρεις πάντα υπεύθυνα. Σκέψου μήπως θέλεις να μειώσεις και τα όριά σου. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
    },
    inactive: {
      optionLabel: 'Δεν παίζω πια',
      informationMessage: 'Μπορείς πάντα να επιστρέψεις αργότερα και να ενεργοποιήσεις ξανά το προφίλ σου.',
    },
    competitor: {
      optionLabel: 'Προτιμώ άλλον πάροχο',
      informationMessage: 'Ευχαριστούμε που μας το είπες.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Κάνεις διάλειμμα από το παιχνίδι',
      description: 'Δεν μπορείς να παίξεις έως <0>{{date}}, {{time}}</0>.',
    },
    requested: {
      title: 'Ζήτησες ακύρωση',
      description:
        'Ζήτησες να ακυρώσεις το διάλειμμά σου από το παιχνίδι. Περίμενε την απάντησή μας. Μέχρι τότε, το διάλειμμά σου παραμένει ενεργό. Λήγει στις <0>{{date}}, {{time}}</0>.',
    },
    approved: {
      title: 'Η ακύρωση εγκρίθηκε',
      description:
        'Το αίτημά σου εγκρίθηκε, αλλά υπάρχει μια περίοδος αναμονής πριν αρθεί το διάλειμμά σου από το παιχνίδι. Θα αρθεί στις <0>{{date}}, {{time}}</0>.',
    },
    declined: {
      title: 'Η ακύρωση απορρίφθηκε',
      description:
        'Το αίτημά σου για ακύρωση του διαλείμματος απορρίφθηκε. Δεν μπορείς να παίξεις έως <0>{{date}}, {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Κανένας',
    noActivePlayingBreak: 'Δεν υπάρχει ενεργό διάλειμμα για ακύρωση.',
    durationShorterThanRegulatorThreshold:
      'Δεν μπορείς να ακυρώσεις αυτό το διάλειμμα, επειδή διαρκεί λιγότερο από 6 μήνες.',
    nonCancellableReason: 'Αυτό το είδος διαλείμματος δεν μπορεί να ακυρωθεί.',
  },
  notAllowedToCancelReason: { noteTitle: 'Σημείωση:' },
}
