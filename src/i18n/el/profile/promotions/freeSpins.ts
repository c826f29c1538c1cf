export const freeSpins = {
  playNowButton: 'Παίξε τώρα',
  spinsTab: 'Περιστροφές',
  winsTab: 'Κέρδη',
  winsEmptyStateTitle: 'Δεν υπάρχουν κέρδη ακόμη',
  awardedTitle: 'Παίξε και κέρδισε',
  readyToBeClaimedTitle: 'Έτοιμες για παραλαβή',
  claimButton: 'Παραλαβή',
  spinsExpireLabel: 'Οι περιστροφές λήγουν σε',
  header: 'Για εσένα: {{freeSpinsName}}',
  caption:
    'Μπορείς να χρησιμοποιήσεις {{freeSpinsName}} σε ένα παιχνίδι ή σε όλα τα παιχνίδια ενός παρόχου. Παίξε και κέρδισε χωρίς να ξοδέψεις τίποτα.',
  emptyStateTitle: 'Δεν υπάρχουν {{freeSpinsName}}',
  errorStateHeader: 'Δεν φορτώθηκαν {{freeSpinsName}}',
  errorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση ({{freeSpinsName}}). Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  emptyStateDescription:
    'Αγόρασε {{freeSpinsName}} στο κατάστημα του προγράμματος {{loyaltyProgramName}} και απόλαυσε περισσότερο το παιχνίδι σου.',
  claimSuccessMessage: '{{freeSpinsName}}: η παραλαβή ολοκληρώθηκε. Μπορείς να παίξεις τώρα.',
  claimErrorMessage: '{{freeSpinsName}}: η παραλαβή δεν είναι δυνατή αυτή τη στιγμή. Δοκίμασε ξανά αργότερα.',
  availableSoonStampLabel: 'Διαθέσιμο σύντομα',
  generalInformationTitle: 'Γενικές πληροφορίες',
  timingTitle: 'Χρόνος',
  usedLabel: 'Χρησιμοποιήθηκαν:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Χρόνος για ενεργοποίηση',
  timeLeftLabel: 'Απομένουν',
  durationLabel: 'Διάρκεια',
  flexibleBudget: '{{totalValue}} συνολικά',
  notAllowed: {
    title: 'Οι προσφορές δεν είναι διαθέσιμες για τον λογαριασμό σου',
    description:
      'Αυτή η σελίδα δεν είναι διαθέσιμη για εσένα, επειδή δεν μπορείς να λαμβάνεις προσφορές. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Αξία: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Αξία: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Αξία: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} δευτ.',
      caption: 'Απεριόριστες περιστροφές με {{stakePerSpin}} για {{countdownDurationInSeconds}} δευτερόλεπτα',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{totalValue}} συνολικά',
      caption: 'Αξία: {{totalValue}} συνολικά',
    },
  },
}
