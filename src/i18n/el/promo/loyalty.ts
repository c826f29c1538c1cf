const purchasesPaused =
  'Οι αγορές στο κατάστημα {{loyaltyShopName}} έχουν παγώσει όσο κάνεις διάλειμμα από το παιχνίδι. Όταν τελειώσει, θα μπορείς να χρησιμοποιήσεις ξανά το υπόλοιπό σου σε {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Βαθμίδες και προνόμια',
    activateButton: 'Ενεργοποίησε {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Προτάσεις',
    maxPurchasebleStampLabel: 'ΠΕΡΙΟΡΙΣΜΕΝΟ',
    remainingPurchasesCaption: 'Απομένουν: {{remainingPurchases}}',
    fullyPurchasedCaption: 'Έφτασες το όριο αγορών',
    balance: 'Υπόλοιπο',
    notAllowed: {
      title: 'Οι προσφορές δεν είναι διαθέσιμες για τον λογαριασμό σου',
      description:
        'Αυτή η σελίδα δεν είναι διαθέσιμη για εσένα, επειδή δεν μπορείς να λαμβάνεις προσφορές. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
    },
    expiryDateStampLabel: 'Λήγει σε {{expiryCountdown}}',
    expiredStampLabel: 'Έληξε',
    loyaltyshopSearchPlaceholder: 'Αναζήτηση: {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'Δεν υπάρχουν διαθέσιμα προϊόντα στο κατάστημα {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle:
      'Κανένα προϊόν του καταστήματος {{loyaltyshopName}} δεν ταιριάζει στην αναζήτησή σου.',
    loyaltyshopAllItemsHeader: 'Όλα τα προϊόντα',
    maxPurchasebleItemsHeader: 'Αποκλειστικά {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'ΕΠΟΜΕΝΗ ΒΑΘΜΙΔΑ',
    rankText: 'ΒΑΘΜΙΔΑ',
    yourRankText: 'Η ΒΑΘΜΙΔΑ ΣΟΥ',
    lastUpdatedText: 'Τελευταία ενημέρωση: {{datetime}}',
    rankListItemTitle: 'Βαθμίδες',
    informationText_one:
      'Έχεις συγκεντρώσει: <0>{{points}} {{statusPointName}}</0>. Όταν παίζεις, ενημερώνουμε κάθε 20 λεπτά όσα κερδίζεις: {{statusPointsName}} και {{loyaltySpendablePointsName}}.',
    informationText_other:
      'Έχεις συγκεντρώσει: <0>{{points}} {{statusPointsName}}</0>. Όταν παίζεις, ενημερώνουμε κάθε 20 λεπτά όσα κερδίζεις: {{statusPointsName}} και {{loyaltySpendablePointsName}}.',
    screenTitle: 'Σύγκριση προνομίων',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'ΠΕΡΙΟΡΙΣΜΕΝΟ',
    buyButton: 'Αγορά',
    purchaseItemSuccessMessage:
      'Η παραγγελία σου για το προϊόν {{title}} καταχωρίστηκε. Θα λάβεις ειδοποίηση μόλις την επεξεργαστούμε.',
    bottomSheetConfirmButton: 'Αγορά',
    bottomSheetCancelButton: 'Άκυρο',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Ο λογαριασμός δεν βρέθηκε. Επικοινώνησε με την υποστήριξη.',
      accountNotEnlisted: 'Ο λογαριασμός σου δεν συμμετέχει στο πρόγραμμα επιβράβευσης.',
      shopItemNotFound:
        'Το προϊόν {{title}} δεν βρέθηκε. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
      modelStateInvalid: 'Τα στοιχεία της αγοράς δεν είναι έγκυρα. Επικοινώνησε με την υποστήριξη.',
      itemIdInvalid: 'Αυτό το προϊόν δεν είναι έγκυρο.',
      promotionBlacklisted: 'Δεν μπορείς να λάβεις αυτή την προσφορά.',
      maxPurchaseQuantityReached: 'Έφτασες το όριο αγορών για αυτό το προϊόν.',
      shopItemExpired: 'Το προϊόν {{title}} δεν είναι πια διαθέσιμο.',
      noValidPurchaseKey: 'Αυτό το προϊόν είναι κλειδωμένο, γι’ αυτό δεν μπορείς να το αγοράσεις.',
      insufficientBalance: 'Το υπόλοιπό σου σε {{loyaltySpendablePointsName}} δεν φτάνει για το προϊόν {{title}}.',
      notOptedIn:
        'Δεν μπορείς να αγοράσεις αυτή την ανταμοιβή, επειδή έχεις σταματήσει να συμμετέχεις στο πρόγραμμα {{loyaltyProgram}}.',
      shopItemConfigurationNotFound:
        'Η αγορά του προϊόντος {{title}} δεν είναι δυνατή. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Το υπόλοιπο μετρητών σου δεν φτάνει για το προϊόν {{title}}.',
      outOfStock: 'Το προϊόν {{title}} έχει εξαντληθεί.',
      shippingAddressRequired: 'Το προϊόν {{title}} αποστέλλεται, γι’ αυτό χρειαζόμαστε διεύθυνση παράδοσης.',
      shippingAddressNotSupported:
        'Δεν κάνουμε παραδόσεις στη διεύθυνση που έχεις δηλώσει. Άλλαξέ την ή επικοινώνησε με την υποστήριξη.',
    },
    purchaseGeneralErrorMessage:
      'Η αγορά του προϊόντος {{title}} δεν είναι δυνατή. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Ξεκλείδωσε πρώτα αυτό το προϊόν για να μπορείς να το αγοράσεις.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Μπορείς να ξεκλειδώσεις αυτό το προϊόν από <a>το ημερολόγιο προσφορών</a>.',
      },
    },
    bottomSheetBody:
      'Θέλεις σίγουρα να αγοράσεις το προϊόν {{title}}; Τιμή: <0>{{price}} {{loyaltySpendablePointsName}}</0>',
    insufficientFundsErrorMessage:
      'Το υπόλοιπό σου σε {{loyaltySpendablePointName}} δεν φτάνει για αυτή την ανταμοιβή.',
  },
  loyaltyShopFrozen: purchasesPaused,
}
