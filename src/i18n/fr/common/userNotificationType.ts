export const userNotificationType = {
  voucherAwarded: {
    title: 'Vous avez reçu un bon de jeu',
    descriptionWithExpiration:
      'Votre bon de jeu de {{amount}} est prêt. Utilisez le code {{code}} avant le {{expirationDate}}.',
    descriptionWithoutExpiration: 'Votre bon de jeu de {{amount}} est prêt. Utilisez le code {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Vous avez gagné un jackpot !',
    description: 'Félicitations ! Vous avez gagné {{amount}} avec {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limite modifiée',
    description: 'Vous avez maintenant une nouvelle {{type}} : {{value}}',
    descriptionWithPeriod: 'Vous avez maintenant une nouvelle {{type}} {{period}} : {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limite supprimée',
    description: 'Votre {{type}} a été supprimée.',
    descriptionWithPeriod: 'Votre {{type}} {{period}} a été supprimée.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Modification de limite refusée',
    description: "Votre demande de modification de votre {{type}} a été refusée. Votre limite actuelle n'a pas changé.",
    descriptionWithPeriod:
      "Votre demande de modification de votre {{type}} {{period}} a été refusée. Votre limite actuelle n'a pas changé.",
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Suppression de limite refusée',
    description: 'Votre demande de suppression de votre {{type}} a été refusée. La limite reste active.',
    descriptionWithPeriod:
      'Votre demande de suppression de votre {{type}} {{period}} a été refusée. La limite reste active.',
  },
  userLimitSetToDefault: {
    title: 'Limite par défaut appliquée',
    description: "La valeur par défaut s'applique désormais à votre {{type}} : {{value}}",
    descriptionWithPeriod: "La valeur par défaut s'applique désormais à votre {{type}} {{period}} : {{value}}",
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Vous avez gagné un prix en tournoi',
    monetaryPrizeDescription:
      '{{tournamentName}} : vous avez terminé en position {{tournamentRank}} et gagné {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      '{{tournamentName}} : vous avez terminé en position {{tournamentRank}} et gagné ce prix : {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      '{{tournamentName}} : vous avez terminé en position {{tournamentRank}} et gagné {{winAmountWithdrawable}} ainsi que ce prix : {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Vous avez gagné un prix en tournoi',
    monetaryPrizeDescription:
      '{{tournamentName}} : vous avez terminé en position {{tournamentRank}} et gagné {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      '{{tournamentName}} : vous avez terminé en position {{tournamentRank}} et gagné ce prix : {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      '{{tournamentName}} : vous avez terminé en position {{tournamentRank}} et gagné {{winAmountWithdrawable}} ainsi que ce prix : {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Vous avez débloqué un article de la boutique',
    descriptionWithExpiration:
      "Vous pouvez obtenir {{itemTitle}} dans la boutique {{loyaltyshopName}} jusqu'au {{expiryDate}}.",
    descriptionWithoutExpiration: 'Vous pouvez maintenant obtenir {{itemTitle}} dans la boutique {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} pour vous',
    description:
      "Vous avez reçu {{amount}} {{moneyVaultTokensName}}. Utilisez-les pour tenter d'ouvrir un coffre-fort.",
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Vous avez gagné des {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Vous avez reçu {{spendableAmount}} {{loyaltySpendablePointName}} à dépenser dans la boutique {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Vous avez reçu {{spendableAmount}} {{loyaltySpendablePointsName}} à dépenser dans la boutique {{loyaltyshopName}}.',
    statusPointsTitle: 'Vous avez gagné des {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Vous avez reçu {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Vous avez reçu {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle:
      'Vous avez gagné des {{loyaltySpendablePointsName}} et des {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Vous avez reçu {{spendableAmount}} {{loyaltySpendablePointName}} à dépenser dans la boutique {{loyaltyshopName}} et {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Vous avez reçu {{spendableAmount}} {{loyaltySpendablePointsName}} à dépenser dans la boutique {{loyaltyshopName}} et {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Vérification financière approuvée',
    description: 'Votre vérification financière a été approuvée.',
    descriptionWithNetDepositLimit:
      'Votre vérification financière a été approuvée. Votre limite de dépôt net est maintenant de {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Vérification financière refusée',
    description: 'Votre vérification financière a été refusée. Raison : {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Votre {{missionFeatureName}} a commencé',
    titleWithoutAutoEnroll: 'Votre {{missionFeatureName}} vous attend',
    descriptionWithAutoEnroll: 'Vous participez à {{missionName}}. À terminer avant le {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Vous participez à {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Commencez {{missionName}}. À terminer avant le {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Vous pouvez commencer {{missionName}} dès maintenant.',
  },
  boosterPackMissionTierReached: {
    title: 'Vous avez atteint un nouveau niveau de votre {{missionFeatureName}}',
    titleLastTier: 'Vous avez terminé votre {{missionFeatureName}}',
    description:
      'Vous avez atteint un nouveau niveau de {{missionName}}. Récupérez votre récompense avant le {{expiryDate}}.',
    descriptionLastTier:
      'Vous avez atteint le dernier niveau de {{missionName}}. Récupérez votre récompense avant le {{expiryDate}}.',
    descriptionWithoutExpiration: 'Votre récompense pour {{missionName}} est prête. Vous pouvez la récupérer.',
    descriptionWithAutoClaimReward:
      'Vous avez atteint le dernier niveau de {{missionName}}. Votre récompense a été ajoutée à votre compte.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Vous avez terminé une étape de votre {{missionFeatureName}}',
    description: 'Récupérez votre récompense pour cette étape de {{missionName}} avant le {{expiryDate}}.',
    descriptionWithoutExpiration:
      'Votre récompense pour cette étape de {{missionName}} est prête. Vous pouvez la récupérer.',
    descriptionWithAutoClaimReward:
      'Votre récompense pour cette étape de {{missionName}} a été ajoutée à votre compte.',
  },
  boosterPackAwarded: {
    title: 'Votre {{boosterPackFeatureName}} vous attend',
    description: 'Ouvrez {{boosterPackName}} avant le {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Vous avez reçu un bonus de dépôt',
    description:
      "{{name}} : recevez {{percentage}} en plus sur votre dépôt, jusqu'à {{limit}}. Valable jusqu'au {{expiryDate}}.",
  },
  playthroughBonusAwarded: {
    title: 'Vous avez reçu un bonus',
    description: "{{name}} : {{amount}} de bonus, à miser {{playthrough}}x. Valable jusqu'au {{expiryDate}}.",
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} pour vous',
    description: 'Vous avez reçu {{name}}. Nombre de récompenses au choix : {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      "Vous avez reçu {{name}}. Nombre de récompenses au choix : {{maximumClaimableActions}}. Valable jusqu'au {{expirationDate}}.",
  },
  registrationActionBundleAwarded: {
    title: 'Bienvenue ! Votre {{actionBundleName}} vous attend',
    description: 'Ouvrez votre {{actionBundleName}}. Nombre de récompenses au choix : {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Ouvrez votre {{actionBundleName}} avant le {{expirationDate}}. Nombre de récompenses au choix : {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Limite de dépôt net modifiée',
    description: 'Votre nouvelle limite de dépôt net {{period}} de {{value}} est active.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Modification de limite de dépôt net refusée',
    description:
      "Votre demande de modification de votre limite de dépôt net {{period}} a été refusée. Votre limite actuelle n'a pas changé.",
  },
  sportsBonusAwarded: {
    title: 'Vous avez reçu un {{sportBonusType}}',
    description: "{{bonusCampaignName}} : votre {{sportBonusType}} est valable jusqu'au {{expirationDate}}.",
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} vous attend',
    description: 'Ouvrez vos promotions sportives pour récupérer {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Vous avez reçu : {{sportsBoostedAccountName}}',
    description: "Votre {{sportsBoostedAccountName}} est valable jusqu'au {{expirationDate}}.",
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Votre {{sportsBoostedAccountName}} vous attend',
    description: 'Ouvrez vos promotions sportives pour récupérer votre {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Document refusé',
    description: {
      creditCard: "Nous n'avons pas pu accepter le document de votre carte de crédit. Raison : {{reason}}",
      bankAccount: "Nous n'avons pas pu accepter le document de votre compte bancaire. Raison : {{reason}}",
      skrill: "Nous n'avons pas pu accepter le document de votre compte Skrill. Raison : {{reason}}",
      neteller: "Nous n'avons pas pu accepter le document de votre compte Neteller. Raison : {{reason}}",
      payPal: "Nous n'avons pas pu accepter le document de votre compte PayPal. Raison : {{reason}}",
      paysafeCard: "Nous n'avons pas pu accepter le document de votre compte Paysafecard. Raison : {{reason}}",
      rapidTransfer: "Nous n'avons pas pu accepter le document de votre compte Rapid Transfer. Raison : {{reason}}",
      default: "Nous n'avons pas pu accepter le document de vos coordonnées de paiement. Raison : {{reason}}",
    },
  },
  balanceLimitReached: {
    title: 'Limite de solde atteinte',
    description:
      "Vous avez atteint votre limite de solde. L'argent au-dessus de cette limite est retiré automatiquement vers votre compte bancaire.",
    descriptionBlocksPlay: 'Votre solde dépasse votre limite de solde. Demandez un retrait pour continuer à jouer.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Votre {{boostFeatureName}} a commencé',
        description: "{{boostName}} augmente vos gains de {{multiplierPercentage}} jusqu'au {{endDate}}.",
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Votre {{boostFeatureName}} vous attend',
        description:
          'Activez {{boostName}} avant le {{expiryDate}} pour augmenter vos gains de {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Votre {{boostFeatureName}} arrive',
        description: '{{boostName}} augmente vos gains de {{multiplierPercentage}} du {{startDate}} au {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Votre {{boostFeatureName}} arrive',
        description: '{{boostName}} augmente vos gains de {{multiplierPercentage}} du {{startDate}} au {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description: '{{boostName}} vous a rapporté {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description: '{{boostName}} vous a rapporté {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description: '{{boostName}} vous a rapporté {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description: '{{boostName}} vous a rapporté {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description:
          '{{boostName}} vous a rapporté {{amount}} et une récompense supplémentaire : {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description:
          '{{boostName}} vous a rapporté {{amount}} et une récompense supplémentaire : {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description:
          '{{boostName}} vous a rapporté {{amount}} et une récompense supplémentaire : {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Paiement reçu pour votre {{boostFeatureName}}',
        description:
          '{{boostName}} vous a rapporté {{amount}} et une récompense supplémentaire : {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} en cours',
        description:
          'Votre {{cashbackType}} a commencé et dure {{duration}}. Suivez sa progression dans {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} pour vous',
        description: 'Activez votre {{cashbackType}} avant le {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} pour vous',
        description:
          'Votre {{cashbackType}} commence le {{startDate}} et dure {{duration}}. Suivez sa progression dans {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} pour vous',
        description:
          'Votre {{cashbackType}} commence le {{startDate}} et dure {{duration}}. Suivez sa progression dans {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté {{amount}} en argent réel. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté un bon de jeu de {{amount}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté un bonus de {{amount}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté {{amount}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté {{amount}} en argent réel et une récompense supplémentaire : {{rewardActionName}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté un bon de jeu de {{amount}} et une récompense supplémentaire : {{rewardActionName}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté un bonus de {{amount}} et une récompense supplémentaire : {{rewardActionName}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} : paiement reçu',
        description:
          'Votre {{cashbackType}} vous a rapporté {{amount}} et une récompense supplémentaire : {{rewardActionName}}. Consultez les détails dans {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Vous avez reçu des {{freeSpinsName}}',
        description:
          "Jouez autant de tours que possible à {{stakePerSpin}} le tour, jusqu'à la fin du compte à rebours. Valable jusqu'au {{expirationDate}}.",
      },
      flexibleFreeSpins: {
        title: 'Vous avez reçu des {{freeSpinsName}}',
        description:
          "Vous avez un budget de {{totalValue}} pour vos {{freeSpinsName}}. Valable jusqu'au {{expirationDate}}.",
      },
      freeChips: {
        title: 'Vous avez reçu des {{freeSpinsTypeFreeChips}}',
        description:
          "Valeur unitaire de vos {{freeSpinsTypeFreeChips}} : {{stakePerSpin}}. Valable jusqu'au {{expirationDate}}.",
      },
      freeSpins: {
        title: 'Vous avez reçu des {{freeSpinsName}}',
        description:
          "Valeur unitaire de vos {{freeSpinsName}} : {{stakePerSpin}}. Valable jusqu'au {{expirationDate}}.",
      },
      freeSpinsBonusRounds: {
        title: 'Vous avez reçu des {{freeSpinsTypeBonusRounds}}',
        description:
          "Jouez vos {{freeSpinsTypeBonusRounds}} avec une mise de {{stakePerSpin}}. Valable jusqu'au {{expirationDate}}.",
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Vos {{freeSpinsName}} vous attendent',
        description:
          "Récupérez vos {{freeSpinsName}} avant le {{expirationDate}} et jouez à {{stakePerSpin}} le tour, jusqu'à la fin du compte à rebours.",
      },
      flexibleFreeSpins: {
        title: 'Vos {{freeSpinsName}} vous attendent',
        description: 'Récupérez vos {{freeSpinsName}} avec un budget de {{totalValue}} avant le {{expirationDate}}.',
      },
      freeChips: {
        title: 'Vos {{freeSpinsTypeFreeChips}} vous attendent',
        description:
          'Récupérez vos {{freeSpinsTypeFreeChips}} (valeur unitaire : {{stakePerSpin}}) avant le {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Vos {{freeSpinsName}} vous attendent',
        description:
          'Récupérez vos {{freeSpinsName}} (valeur unitaire : {{stakePerSpin}}) avant le {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Vos {{freeSpinsTypeBonusRounds}} vous attendent',
        description:
          'Récupérez vos {{freeSpinsTypeBonusRounds}} avec une mise de {{stakePerSpin}} avant le {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Vérifiez votre identité',
        description:
          'Le régulateur néerlandais des jeux de hasard nous impose de vérifier votre identité. Vérifiez-la maintenant pour continuer à jouer.',
      },
      bGC: {
        title: 'Vérifiez votre identité',
        description: 'La loi nous oblige à vérifier votre identité. Vérifiez-la maintenant pour continuer à jouer.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Vérification financière reçue',
    description: "Nous examinons vos documents financiers. Nous vous informerons dès qu'une décision sera prise.",
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Vérification financière en cours',
    description:
      "Vos documents financiers sont en cours de contrôle. Nous vous informerons dès qu'une décision sera prise.",
  },
  riskFreeBetAwarded: {
    title: 'Vous avez reçu un pari avec mise remboursée si vous perdez',
    description: 'Placez votre pari : si vous perdez, votre mise vous est remboursée.',
  },
  userVerificationNeeded: {
    title: 'Vérification requise',
    description: 'Nous devons vérifier vos données. Envoyez les documents demandés sous Vérifications.',
  },
  identityDocumentDeclined: {
    title: "Document d'identité refusé",
    description: "Nous n'avons pas pu accepter votre document d'identité. Vérifiez à nouveau votre identité.",
  },
  domicileDocumentDeclined: {
    title: 'Preuve de domicile refusée',
    description: "Nous n'avons pas pu accepter votre preuve de domicile. Envoyez un autre document.",
  },
  bankAccountDocumentDeclined: {
    title: 'Document bancaire refusé',
    description: "Nous n'avons pas pu accepter le document de votre compte bancaire. Envoyez un autre document.",
  },
  userRegistrationCompleted: {
    title: 'Bienvenue !',
    description: 'Votre inscription est terminée. Amusez-vous bien, et jouez toujours de manière responsable.',
  },
  regulatoryChanges1June2019: {
    title: 'Nouvelles règles de jeu depuis le 1er juin 2019',
    description:
      'Les règles des jeux de hasard en ligne ont changé le 1er juin 2019. Contactez le service client si vous avez des questions.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Il est temps de changer de mot de passe',
    description: "Vous n'avez pas changé votre mot de passe depuis un an. Modifiez-le pour protéger votre compte.",
  },
  availablePromotionAwarded: {
    title: 'Nouvelle promotion disponible',
    description: 'Une nouvelle promotion a été ajoutée à votre compte.',
  },
  claimablePromotionAwarded: {
    title: 'Nouvelle promotion à récupérer',
    description: 'Une nouvelle promotion vous attend. Effectuez un dépôt pour la récupérer.',
  },
  financialVerificationRequired: {
    title: 'Vérification financière requise',
    description: 'Nous devons vérifier votre situation financière. Envoyez vos documents sous Vérifications.',
  },
  addictionCategoryChanged: {
    title: 'Votre façon de jouer a changé',
    description:
      'Le jeu doit rester un plaisir. Vérifiez vos limites ou faites une pause de jeu si vous en avez besoin.',
  },
  maxLimitSet: {
    title: 'Limite maximum fixée',
    description: "Un maximum s'applique désormais à votre limite. Vous ne pouvez pas fixer de limite plus élevée.",
  },
  maxLimitExpired: {
    title: 'Fin de la limite maximum',
    description:
      "Le maximum qui s'appliquait à votre limite a pris fin. Vérifiez que votre limite vous convient toujours.",
  },
  actionTriggerTriggered: {
    title: 'Vous avez reçu une récompense',
    description: 'Une nouvelle récompense a été ajoutée à votre compte.',
  },
  voluntaryPgsiTest: {
    title: 'Comment jouez-vous ?',
    description: 'Faites le test PGSI sur notre site pour savoir où vous en êtes. Ce test est facultatif.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Échec du retrait automatique',
    description:
      "Nous n'avons pas pu retirer le montant au-dessus de votre limite de solde. Demandez vous-même un retrait.",
  },
  continuedAddictionRiskDetected: {
    title: 'Votre façon de jouer nous préoccupe',
    description:
      'Votre façon de jouer montre toujours des signes de jeu problématique. Faites une pause de jeu ou contactez le service client : nous sommes là pour vous aider.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Votre bonus suivant est actif',
    description: "Le bonus suivant de votre file d'attente a été activé.",
  },
  queuedPlaythroughBonusExpired: {
    title: 'Un bonus a expiré',
    description: "Un bonus de votre file d'attente a expiré et ne peut plus être utilisé.",
  },
  netLossThresholdExceeded: {
    title: 'Vous êtes en pause de jeu',
    description_one:
      'Vos pertes ont dépassé une limite destinée à vous protéger. Votre pause de jeu de {{playingBreakDays}} jour a commencé.',
    description_other:
      'Vos pertes ont dépassé une limite destinée à vous protéger. Votre pause de jeu de {{playingBreakDays}} jours a commencé.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Vous avez reçu un ticket de tournoi',
    description: 'Utilisez votre ticket pour participer à un tournoi.',
  },
}
