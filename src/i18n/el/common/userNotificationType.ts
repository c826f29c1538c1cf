export const userNotificationType = {
  voucherAwarded: {
    title: 'Έλαβες ένα κουπόνι',
    descriptionWithExpiration:
      'Το κουπόνι σου αξίας {{amount}} είναι έτοιμο. Χρησιμοποίησε τον κωδικό {{code}} έως {{expirationDate}}.',
    descriptionWithoutExpiration: 'Το κουπόνι σου αξίας {{amount}} είναι έτοιμο. Χρησιμοποίησε τον κωδικό {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Κέρδισες τζάκποτ!',
    description: 'Συγχαρητήρια! Κέρδισες {{amount}} με το τζάκποτ {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Το όριο άλλαξε',
    description: 'Ισχύει πλέον το νέο {{type}}: {{value}}',
    descriptionWithPeriod: 'Ισχύει πλέον το νέο {{period}} {{type}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Το όριο καταργήθηκε',
    description: 'Το {{type}} καταργήθηκε.',
    descriptionWithPeriod: 'Το {{period}} {{type}} καταργήθηκε.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Η αλλαγή ορίου απορρίφθηκε',
    description: 'Ζήτησες να αλλάξει το {{type}}, αλλά το αίτημα απορρίφθηκε. Το σημερινό σου όριο παραμένει ίδιο.',
    descriptionWithPeriod:
      'Ζήτησες να αλλάξει το {{period}} {{type}}, αλλά το αίτημα απορρίφθηκε. Το σημερινό σου όριο παραμένει ίδιο.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Η κατάργηση ορίου απορρίφθηκε',
    description: 'Ζήτησες να καταργηθεί το {{type}}, αλλά το αίτημα απορρίφθηκε. Το όριο παραμένει ενεργό.',
    descriptionWithPeriod:
      'Ζήτησες να καταργηθεί το {{period}} {{type}}, αλλά το αίτημα απορρίφθηκε. Το όριο παραμένει ενεργό.',
  },
  userLimitSetToDefault: {
    title: 'Ισχύει το προκαθορισμένο όριο',
    description: 'Ισχύει πλέον το προκαθορισμένο {{type}}: {{value}}',
    descriptionWithPeriod: 'Ισχύει πλέον το προκαθορισμένο {{period}} {{type}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Κέρδισες έπαθλο σε τουρνουά',
    monetaryPrizeDescription:
      'Τερμάτισες στη θέση {{tournamentRank}} στο τουρνουά {{tournamentName}} και κέρδισες {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Τερμάτισες στη θέση {{tournamentRank}} στο τουρνουά {{tournamentName}} και κέρδισες αυτό το έπαθλο: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Τερμάτισες στη θέση {{tournamentRank}} στο τουρνουά {{tournamentName}} και κέρδισες {{winAmountWithdrawable}} και αυτό το έπαθλο: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Κέρδισες έπαθλο σε τουρνουά',
    monetaryPrizeDescription:
      'Τερμάτισες στη θέση {{tournamentRank}} στο τουρνουά {{tournamentName}} και κέρδισες {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Τερμάτισες στη θέση {{tournamentRank}} στο τουρνουά {{tournamentName}} και κέρδισες αυτό το έπαθλο: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Τερμάτισες στη θέση {{tournamentRank}} στο τουρνουά {{tournamentName}} και κέρδισες {{winAmountWithdrawable}} και αυτό το έπαθλο: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Ξεκλείδωσες ένα προϊόν',
    descriptionWithExpiration:
      'Μπορείς να αποκτήσεις το προϊόν {{itemTitle}} στο κατάστημα {{loyaltyshopName}} έως {{expiryDate}}.',
    descriptionWithoutExpiration:
      'Μπορείς πλέον να αποκτήσεις το προϊόν {{itemTitle}} στο κατάστημα {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} για εσένα',
    description: 'Έλαβες: {{amount}} {{moneyVaultTokensName}}. Δοκίμασε να ανοίξεις ένα θησαυροφυλάκιο.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Προστέθηκαν {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Στο υπόλοιπό σου προστέθηκε {{spendableAmount}} {{loyaltySpendablePointName}}. Κάνε τις αγορές σου στο κατάστημα {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Στο υπόλοιπό σου προστέθηκαν {{spendableAmount}} {{loyaltySpendablePointsName}}. Κάνε τις αγορές σου στο κατάστημα {{loyaltyshopName}}.',
    statusPointsTitle: 'Προστέθηκαν {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Στο υπόλοιπό σου προστέθηκε {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Στο υπόλοιπό σου προστέθηκαν {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Προστέθηκαν {{loyaltySpendablePointsName}} και {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Στο υπόλοιπό σου προστέθηκαν {{spendableAmount}} {{loyaltySpendablePointName}} για αγορές στο κατάστημα {{loyaltyshopName}} και {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Στο υπόλοιπό σου προστέθηκαν {{spendableAmount}} {{loyaltySpendablePointsName}} για αγορές στο κατάστημα {{loyaltyshopName}} και {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Η οικονομική επαλήθευση εγκρίθηκε',
    description: 'Η οικονομική επαλήθευσή σου εγκρίθηκε.',
    descriptionWithNetDepositLimit:
      'Η οικονομική επαλήθευσή σου εγκρίθηκε. Το όριο καθαρών καταθέσεών σου είναι πλέον {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Η οικονομική επαλήθευση απορρίφθηκε',
    description: 'Η οικονομική επαλήθευσή σου απορρίφθηκε. Αιτία: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Ξεκίνησε {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Σε περιμένει {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Συμμετέχεις στην αποστολή {{missionName}}. Ολοκλήρωσέ την έως {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Συμμετέχεις στην αποστολή {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Ξεκίνα την αποστολή {{missionName}} και ολοκλήρωσέ την έως {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Μπορείς να ξεκινήσεις τώρα την αποστολή {{missionName}}.',
  },
  boosterPackMissionTierReached: {
    title: 'Νέο επίπεδο σε {{missionFeatureName}}',
    titleLastTier: 'Ολοκλήρωσες {{missionFeatureName}}',
    description: 'Έφτασες σε νέο επίπεδο στην αποστολή {{missionName}}. Παράλαβε την ανταμοιβή σου έως {{expiryDate}}.',
    descriptionLastTier:
      'Έφτασες στο τελευταίο επίπεδο της αποστολής {{missionName}}. Παράλαβε την ανταμοιβή σου έως {{expiryDate}}.',
    descriptionWithoutExpiration: 'Σε περιμένει η ανταμοιβή σου για την αποστολή {{missionName}}.',
    descriptionWithAutoClaimReward:
      'Έφτασες στο τελευταίο επίπεδο της αποστολής {{missionName}}. Η ανταμοιβή σου προστέθηκε στον λογαριασμό σου.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Ολοκλήρωσες ένα βήμα σε {{missionFeatureName}}',
    description: 'Παράλαβε έως {{expiryDate}} την ανταμοιβή σου για αυτό το βήμα της αποστολής {{missionName}}.',
    descriptionWithoutExpiration: 'Σε περιμένει η ανταμοιβή σου για αυτό το βήμα της αποστολής {{missionName}}.',
    descriptionWithAutoClaimReward:
      'Η ανταμοιβή σου για αυτό το βήμα της αποστολής {{missionName}} προστέθηκε στον λογαριασμό σου.',
  },
  boosterPackAwarded: {
    title: 'Σε περιμένει {{boosterPackFeatureName}}',
    description: 'Άνοιξε το πακέτο {{boosterPackName}} έως {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Έλαβες μπόνους κατάθεσης',
    description: '{{name}}: πάρε {{percentage}} επιπλέον στην κατάθεσή σου, έως {{limit}}. Ισχύει έως {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Έλαβες μπόνους',
    description: '{{name}}: {{amount}} μπόνους με απαιτούμενο τζίρο {{playthrough}}x. Ισχύει έως {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} για εσένα',
    description: 'Έλαβες: {{name}}. Ανταμοιβές που μπορείς να διαλέξεις: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Έλαβες: {{name}}. Ανταμοιβές που μπορείς να διαλέξεις: {{maximumClaimableActions}}. Ισχύει έως {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Καλώς ήρθες! Σε περιμένει {{actionBundleName}}',
    description: 'Άνοιξε {{actionBundleName}}. Ανταμοιβές που μπορείς να διαλέξεις: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Άνοιξε {{actionBundleName}} έως {{expirationDate}}. Ανταμοιβές που μπορείς να διαλέξεις: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Το όριο καθαρών καταθέσεων άλλαξε',
    description: 'Το νέο {{period}} όριο καθαρών καταθέσεών σου είναι ενεργό: {{value}}.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Η αλλαγή ορίου απορρίφθηκε',
    description:
      'Ζήτησες να αλλάξει το {{period}} όριο καθαρών καταθέσεών σου, αλλά το αίτημα απορρίφθηκε. Το σημερινό σου όριο παραμένει ίδιο.',
  },
  sportsBonusAwarded: {
    title: 'Νέα προσφορά: {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} για εσένα. Ισχύει έως {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Παράλαβε την προσφορά {{bonusCampaignName}}',
    description: 'Η προσφορά {{bonusCampaignName}} σε περιμένει στις προσφορές στοιχήματος.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Νέα προσφορά: {{sportsBoostedAccountName}}',
    description: 'Η προσφορά {{sportsBoostedAccountName}} ισχύει έως {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Παράλαβε την προσφορά {{sportsBoostedAccountName}}',
    description: 'Η προσφορά {{sportsBoostedAccountName}} σε περιμένει στις προσφορές στοιχήματος.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Το έγγραφο απορρίφθηκε',
    description: {
      creditCard: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για την πιστωτική κάρτα σου. Αιτία: {{reason}}',
      bankAccount: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον τραπεζικό λογαριασμό σου. Αιτία: {{reason}}',
      skrill: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον λογαριασμό Skrill. Αιτία: {{reason}}',
      neteller: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον λογαριασμό Neteller. Αιτία: {{reason}}',
      payPal: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον λογαριασμό PayPal. Αιτία: {{reason}}',
      paysafeCard: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον λογαριασμό Paysafecard. Αιτία: {{reason}}',
      rapidTransfer: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον λογαριασμό Rapid Transfer. Αιτία: {{reason}}',
      default: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τα στοιχεία πληρωμής σου. Αιτία: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Έφτασες το όριο υπολοίπου',
    description:
      'Έφτασες το όριο υπολοίπου σου. Για τα χρήματα πάνω από αυτό το όριο γίνεται αυτόματη ανάληψη στον τραπεζικό λογαριασμό σου.',
    descriptionBlocksPlay:
      'Το υπόλοιπό σου ξεπερνά το όριο υπολοίπου σου. Ζήτησε ανάληψη για να συνεχίσεις να παίζεις.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} είναι ενεργή',
        description: 'Η προσφορά {{boostName}} ενισχύει τα κέρδη σου κατά {{multiplierPercentage}} έως {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Νέα προσφορά: {{boostFeatureName}}',
        description:
          'Ενεργοποίησε την προσφορά {{boostName}} έως {{expiryDate}} και ενίσχυσε τα κέρδη σου κατά {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Νέα προσφορά: {{boostFeatureName}}',
        description:
          'Η προσφορά {{boostName}} ενισχύει τα κέρδη σου κατά {{multiplierPercentage}} από {{startDate}} έως {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Νέα προσφορά: {{boostFeatureName}}',
        description:
          'Η προσφορά {{boostName}} ενισχύει τα κέρδη σου κατά {{multiplierPercentage}} από {{startDate}} έως {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description: 'Από την προσφορά {{boostName}} έλαβες {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description: 'Από την προσφορά {{boostName}} έλαβες {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description: 'Από την προσφορά {{boostName}} έλαβες {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description: 'Από την προσφορά {{boostName}} έλαβες {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description:
          'Από την προσφορά {{boostName}} έλαβες {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description:
          'Από την προσφορά {{boostName}} έλαβες {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description:
          'Από την προσφορά {{boostName}} έλαβες {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Η προσφορά {{boostFeatureName}} πληρώθηκε',
        description:
          'Από την προσφορά {{boostName}} έλαβες {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} σε ισχύ',
        description:
          'Η προσφορά {{cashbackType}} είναι ενεργή για {{duration}}. Μπορείς να την παρακολουθείς στην ενότητα {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} για εσένα',
        description: 'Ενεργοποίησε την προσφορά {{cashbackType}} έως {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} για εσένα',
        description:
          'Η προσφορά {{cashbackType}} αρχίζει στις {{startDate}} και διαρκεί {{duration}}. Μπορείς να την παρακολουθείς στην ενότητα {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} για εσένα',
        description:
          'Η προσφορά {{cashbackType}} αρχίζει στις {{startDate}} και διαρκεί {{duration}}. Μπορείς να την παρακολουθείς στην ενότητα {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες {{amount}} σε μετρητά. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες κουπόνι αξίας {{amount}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες μπόνους αξίας {{amount}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες {{amount}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες {{amount}} σε μετρητά και μια επιπλέον ανταμοιβή: {{rewardActionName}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες κουπόνι αξίας {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες μπόνους αξίας {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: πληρώθηκε',
        description:
          'Από την προσφορά {{cashbackType}} έλαβες {{amount}} και μια επιπλέον ανταμοιβή: {{rewardActionName}}. Δες τις λεπτομέρειες στην ενότητα {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Σε περιμένουν {{freeSpinsName}}',
        description:
          'Παίξε όσες περιστροφές προλάβεις με {{stakePerSpin}} ανά περιστροφή, μέχρι να τελειώσει ο χρόνος. Ισχύει έως {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Σε περιμένουν {{freeSpinsName}}',
        description: 'Έχεις {{totalValue}} συνολικά για {{freeSpinsName}}. Ισχύει έως {{expirationDate}}.',
      },
      freeChips: {
        title: 'Σε περιμένουν {{freeSpinsTypeFreeChips}}',
        description:
          'Έλαβες {{freeSpinsTypeFreeChips}} με αξία {{stakePerSpin}} ανά μάρκα. Ισχύει έως {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Σε περιμένουν {{freeSpinsName}}',
        description: 'Έλαβες {{freeSpinsName}} με αξία {{stakePerSpin}} ανά περιστροφή. Ισχύει έως {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Σε περιμένουν {{freeSpinsTypeBonusRounds}}',
        description:
          'Έλαβες {{freeSpinsTypeBonusRounds}} με ποντάρισμα {{stakePerSpin}}. Ισχύει έως {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Παράλαβε {{freeSpinsName}}',
        description:
          'Παράλαβε {{freeSpinsName}} έως {{expirationDate}} και παίξε με {{stakePerSpin}} ανά περιστροφή, μέχρι να τελειώσει ο χρόνος.',
      },
      flexibleFreeSpins: {
        title: 'Παράλαβε {{freeSpinsName}}',
        description: 'Παράλαβε {{freeSpinsName}} συνολικής αξίας {{totalValue}} έως {{expirationDate}}.',
      },
      freeChips: {
        title: 'Παράλαβε {{freeSpinsTypeFreeChips}}',
        description: 'Παράλαβε {{freeSpinsTypeFreeChips}} με αξία {{stakePerSpin}} ανά μάρκα έως {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Παράλαβε {{freeSpinsName}}',
        description: 'Παράλαβε {{freeSpinsName}} με αξία {{stakePerSpin}} ανά περιστροφή έως {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Παράλαβε {{freeSpinsTypeBonusRounds}}',
        description: 'Παράλαβε {{freeSpinsTypeBonusRounds}} με ποντάρισμα {{stakePerSpin}} έως {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Επαλήθευσε την ταυτότητά σου',
        description:
          'Η ολλανδική αρχή εποπτείας παιγνίων απαιτεί να επαληθεύσουμε την ταυτότητά σου. Κάνε την επαλήθευση τώρα για να συνεχίσεις να παίζεις.',
      },
      bGC: {
        title: 'Επαλήθευσε την ταυτότητά σου',
        description:
          'Ο νόμος απαιτεί να επαληθεύσουμε την ταυτότητά σου. Κάνε την επαλήθευση τώρα για να συνεχίσεις να παίζεις.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Λάβαμε την οικονομική επαλήθευση',
    description: 'Ελέγχουμε τα οικονομικά έγγραφά σου. Θα σε ενημερώσουμε μόλις αποφασίσουμε.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Η οικονομική επαλήθευση είναι σε εξέλιξη',
    description: 'Τα οικονομικά έγγραφά σου ελέγχονται. Θα σε ενημερώσουμε μόλις υπάρξει απόφαση.',
  },
  riskFreeBetAwarded: {
    title: 'Έλαβες στοίχημα με επιστροφή πονταρίσματος σε περίπτωση ήττας',
    description: 'Παίξε το στοίχημά σου: αν χάσεις, παίρνεις πίσω το ποντάρισμά σου.',
  },
  userVerificationNeeded: {
    title: 'Χρειάζεται επαλήθευση',
    description: 'Πρέπει να επαληθεύσουμε τα στοιχεία σου. Ανέβασε τα έγγραφα που ζητάμε στην ενότητα «Επαληθεύσεις».',
  },
  identityDocumentDeclined: {
    title: 'Το έγγραφο ταυτότητας απορρίφθηκε',
    description: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο ταυτότητάς σου. Επαλήθευσε ξανά την ταυτότητά σου.',
  },
  domicileDocumentDeclined: {
    title: 'Το αποδεικτικό διεύθυνσης απορρίφθηκε',
    description: 'Δεν μπορέσαμε να δεχτούμε το αποδεικτικό διεύθυνσής σου. Ανέβασε άλλο έγγραφο.',
  },
  bankAccountDocumentDeclined: {
    title: 'Το έγγραφο του τραπεζικού λογαριασμού απορρίφθηκε',
    description: 'Δεν μπορέσαμε να δεχτούμε το έγγραφο για τον τραπεζικό λογαριασμό σου. Ανέβασε άλλο έγγραφο.',
  },
  userRegistrationCompleted: {
    title: 'Καλώς ήρθες!',
    description: 'Η εγγραφή σου ολοκληρώθηκε. Καλή διασκέδαση, και να παίζεις πάντα υπεύθυνα.',
  },
  regulatoryChanges1June2019: {
    title: 'Νέοι κανόνες από την 1η Ιουνίου 2019',
    description:
      'Οι κανόνες για τα διαδικτυακά τυχερά παιχνίδια άλλαξαν την 1η Ιουνίου 2019. Αν έχεις απορίες, επικοινώνησε με την υποστήριξη.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Ώρα για νέο κωδικό',
    description:
      'Δεν έχεις αλλάξει τον κωδικό σου εδώ και έναν χρόνο. Άλλαξέ τον για την ασφάλεια του λογαριασμού σου.',
  },
  availablePromotionAwarded: {
    title: 'Νέα διαθέσιμη προσφορά',
    description: 'Μια νέα προσφορά προστέθηκε στον λογαριασμό σου.',
  },
  claimablePromotionAwarded: {
    title: 'Νέα προσφορά για παραλαβή',
    description: 'Σε περιμένει μια νέα προσφορά. Κάνε κατάθεση για να την παραλάβεις.',
  },
  financialVerificationRequired: {
    title: 'Χρειάζεται οικονομική επαλήθευση',
    description:
      'Πρέπει να επαληθεύσουμε την οικονομική σου κατάσταση. Ανέβασε τα έγγραφά σου στην ενότητα «Επαληθεύσεις».',
  },
  addictionCategoryChanged: {
    title: 'Είδαμε μια αλλαγή στον τρόπο που παίζεις',
    description:
      'Το παιχνίδι πρέπει να παραμένει διασκέδαση. Δες τα όριά σου ή, αν το χρειάζεσαι, κάνε ένα διάλειμμα από το παιχνίδι.',
  },
  maxLimitSet: {
    title: 'Ορίστηκε ανώτατο όριο',
    description: 'Για το όριό σου ισχύει πλέον ένα ανώτατο ποσό. Δεν μπορείς να ορίσεις όριο πάνω από αυτό.',
  },
  maxLimitExpired: {
    title: 'Το ανώτατο όριο έληξε',
    description: 'Το ανώτατο ποσό που ίσχυε για το όριό σου έληξε. Δες αν το όριό σου σε εξυπηρετεί ακόμη.',
  },
  actionTriggerTriggered: {
    title: 'Έλαβες μια ανταμοιβή',
    description: 'Μια νέα ανταμοιβή προστέθηκε στον λογαριασμό σου.',
  },
  voluntaryPgsiTest: {
    title: 'Πώς παίζεις;',
    description: 'Κάνε το τεστ αυτοαξιολόγησης PGSI στον ιστότοπό μας για να δεις πού βρίσκεσαι. Είναι προαιρετικό.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Η αυτόματη ανάληψη απέτυχε',
    description:
      'Η ανάληψη του ποσού πάνω από το όριο υπολοίπου σου δεν έγινε. Ζήτησε εσύ την ανάληψη από την εφαρμογή.',
  },
  continuedAddictionRiskDetected: {
    title: 'Μας ανησυχεί ο τρόπος που παίζεις',
    description:
      'Ο τρόπος που παίζεις εξακολουθεί να δείχνει σημάδια προβλήματος με τα τυχερά παιχνίδια. Κάνε ένα διάλειμμα από το παιχνίδι ή επικοινώνησε με την υποστήριξη: είμαστε εδώ για να βοηθήσουμε.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Το επόμενο μπόνους σου είναι ενεργό',
    description: 'Ενεργοποιήθηκε το επόμενο μπόνους στη σειρά αναμονής σου.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Ένα μπόνους έληξε',
    description: 'Ένα μπόνους στη σειρά αναμονής σου έληξε και δεν μπορεί πια να χρησιμοποιηθεί.',
  },
  netLossThresholdExceeded: {
    title: 'Κάνεις διάλειμμα από το παιχνίδι',
    description_one:
      'Οι απώλειές σου ξεπέρασαν ένα όριο που υπάρχει για την προστασία σου. Το διάλειμμά σου άρχισε. Διάρκεια σε ημέρες: {{playingBreakDays}}.',
    description_other:
      'Οι απώλειές σου ξεπέρασαν ένα όριο που υπάρχει για την προστασία σου. Το διάλειμμά σου άρχισε. Διάρκεια σε ημέρες: {{playingBreakDays}}.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Έλαβες εισιτήριο για τουρνουά',
    description: 'Χρησιμοποίησε το εισιτήριό σου για να μπεις σε ένα τουρνουά.',
  },
}
