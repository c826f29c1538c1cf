export const withdraw = {
  methodSelectionScreenTitle: 'Retrait',
  pendingWithdrawalsHeader: 'Retraits en attente',
  pendingWithdrawalDestinationTitle: 'Destination : <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Code PIN : <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Annuler',
  cancelPendingWithdrawalSuccessMessage:
    'Votre retrait a été annulé. Le montant de {{amount}} est de nouveau sur votre solde.',
  cancelPendingWithdrawalErrorMessage:
    "Votre retrait n'a pas pu être annulé. Réessayez plus tard ou contactez le service client si le problème persiste.",
  emailNeedsVerificationNoteTitle: "Votre adresse e-mail n'est pas vérifiée",
  emailNeedsVerificationNoteBody: 'Vérifiez votre adresse e-mail pour pouvoir effectuer un retrait.',
  maxPendingWithdrawalsReachedNoteTitle: 'Maximum de retraits en attente atteint',
  maxPendingWithdrawalsReachedNoteBody:
    "Vous avez atteint le nombre maximum de demandes de retrait en attente. Pour faire une nouvelle demande, annulez-en une ou attendez que l'une d'elles soit traitée.",
  withdrawableBalance: 'Solde retirable',
  withdrawableBalanceDescription:
    "C'est le montant que vous pouvez retirer maintenant. Il ne comprend pas l'argent que vous devez encore miser avant de pouvoir le retirer.",
  withdrawableBalanceDescriptionKSA:
    "C'est le montant que vous pouvez retirer maintenant. Il ne comprend ni votre solde bonus ni votre solde à retrait automatique.",
  autoWithdrawableBalance: 'Solde à retrait automatique',
  autoWithdrawableBalanceDescription:
    "C'est le montant au-dessus de votre limite de solde. Toutes les 24 heures, il est retiré vers l'un de vos comptes bancaires actifs et vérifiés.",
  withdrawalMethodsTitle: 'Moyens de retrait',
  withdrawalNotAllowedNoteDescription:
    "Vous ne pouvez pas effectuer de retrait pour le moment. Contactez le service client si vous pensez qu'il s'agit d'une erreur.",
  withdrawalMethod: {
    bankAccount: {
      title: 'Compte bancaire',
      description: 'Un retrait prend en moyenne 24 heures, selon votre banque.',
    },
    casino: {
      title: 'Casino',
      description:
        "Choisissez un casino. Dès que votre retrait est approuvé, vous pouvez y récupérer l'argent en espèces, ce qui est plus rapide qu'un retrait vers votre compte bancaire. Vous devez présenter un document d'identité sur place et avoir au moins 21 ans.",
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Retrait instantané',
      description:
        'Les retraits instantanés ne sont possibles que vers des comptes bancaires vérifiés. Si vous retirez plus de {{maximumInstantAmount}} au total en une journée, votre retrait doit être approuvé manuellement.',
    },
    creditCard: { title: 'Carte de crédit', description: '' },
    mock: {
      title: 'Test',
      description: 'Ce moyen de retrait sert uniquement aux tests. Aucun argent ne sera transféré.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Vérifiez votre adresse e-mail pour effectuer un retrait.',
    closedLoopCheckBalance:
      "Votre solde actuel a été déposé via {{lastPaymentMethod}}. L'argent déposé de cette façon ne peut être retiré que par le même moyen.",
    closedLoopCheckMethod:
      "Ce moyen ne permet de retirer que l'argent déposé par ce même moyen, et votre solde actuel a été déposé via {{lastPaymentMethod}}. Utilisez le même moyen que pour ce dépôt ou choisissez un moyen sans cette restriction.",
    userNotOldEnoughToEnterCasino: 'Vous devez avoir au moins 21 ans pour effectuer un retrait dans un casino.',
    bankAccountNotVerified:
      "Votre compte bancaire n'est pas vérifié. Il le sera dès que vous aurez effectué un premier dépôt depuis ce compte.",
    identityNotVerified: 'Vérifiez votre identité pour effectuer un retrait.',
    domicileNotVerified: 'Vérifiez votre adresse pour effectuer un retrait.',
    bankAccountMismatch:
      "Ce n'est pas votre compte bancaire principal. Changez de compte bancaire principal ou contactez le service client.",
    userIsTestUser:
      'Vous êtes connecté comme utilisateur de test. Utilisez un compte ordinaire pour effectuer un retrait.',
    noIbanNumberForUser: "Vous n'avez pas encore ajouté d'IBAN. Ajoutez d'abord un compte bancaire.",
    userIsUnderInvestigation:
      "Vous ne pouvez pas effectuer de retrait tant que votre compte fait l'objet d'une enquête.",
    userIsSuspended: 'Vous ne pouvez pas effectuer de retrait tant que votre compte est suspendu.',
    maxDailyUsesLimitExceeded: "Vous avez atteint le nombre maximum d'utilisations quotidiennes de ce moyen.",
  },
  unknownLastPaymentMethod: 'une source inconnue',
  amountSelectionScreenTitle: 'Retrait',
  withdrawalMethodHeader: 'Moyen de retrait',
  changeMethodButton: 'Changer',
  withdrawalFeeCaption: 'Frais de retrait : {{fee}} %',
  dailyUsesCaption: "Utilisations restantes aujourd'hui : {{dailyUsesLeft}}/{{maximumDailyUses}}",
  bankAccountOwnerText: 'Titulaire du compte : {{name}}',
  bankAccountNumberTextInputLabel: 'Numéro de compte bancaire',
  bankAccountVerificationRequiredNoteTitle: 'Compte bancaire non vérifié',
  bankAccountVerificationRequiredNoteBody:
    "Le compte bancaire choisi n'est pas vérifié. Vérifiez-le pour continuer votre retrait.",
  verifyBankAccountButton: 'Vérifier le compte bancaire',
  addBankAccountButton: 'Ajouter un compte bancaire',
  paymentCredentialPickerInputLabel: 'Destination',
  methodSpecificCredentialRequiredNoteTitle: 'Dépôt requis',
  methodSpecificCredentialRequiredNoteBody:
    "Avant de retirer de l'argent vers votre {{paymentCredentialType}}, vous devez l'utiliser pour un dépôt par ce moyen de paiement.",
  provideMethodSpecificCredentialButton: 'Effectuer un dépôt',
  credentialVerificationRequiredNoteTitle: 'Vérification requise',
  credentialVerificationRequiredNoteBody:
    "Nous n'avons pas encore vérifié votre {{paymentCredentialType}}. Faites cette vérification pour continuer votre retrait.",
  verifyCredentialButton: 'Vérifier votre {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Aucune coordonnée de paiement trouvée',
  noPaymentCredentialsNoteBody:
    'Ajoutez vos coordonnées de paiement pour effectuer un retrait par ce moyen de paiement.',
  addPaymentCredentialButton: 'Ajouter des coordonnées',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Demander un retrait',
  amountTextInputLabel: 'Montant',
  amountInputAccessibilityLabel: 'Montant du retrait',
  amountValidation: {
    required: 'Saisissez le montant que vous voulez retirer.',
    balance: 'Vous ne pouvez pas retirer plus que votre solde retirable actuel ({{withdrawableCash}}).',
    minAmount: 'Le retrait minimum est de {{amount}}.',
    maxAmount: 'Le retrait maximum est de {{amount}}.',
  },
  processPaymentButton: 'Retirer',
  withdrawalSuccessMessage: 'Le montant de {{amount}} a été retiré de votre solde.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Votre retrait a échoué parce que votre solde est trop bas.',
    bankAccountNumberInvalid: "Votre retrait a échoué parce que le numéro de compte bancaire n'est pas valide.",
    casinoIdInvalid: "Votre retrait a échoué parce que ce casino n'est pas valide. Choisissez un autre casino.",
    dailyWithdrawToWalletLimitExceeded: "Votre retrait a échoué parce qu'il dépasse la limite de retrait quotidienne.",
    lessThanMinimumAmount: 'Votre retrait a échoué parce que le montant est inférieur au minimum.',
    moreThanMaximumAmount: 'Votre retrait a échoué parce que le montant est supérieur au maximum.',
    unknown: 'Votre retrait a échoué. Réessayez plus tard ou contactez le service client.',
    withdrawableLimitExceeded: 'Votre retrait a échoué parce que le montant est supérieur à votre solde retirable.',
    withdrawalMethodNotAllowed: 'Votre retrait a échoué parce que vous ne pouvez pas utiliser ce moyen de retrait.',
    notAllowedByAuthority: "Votre retrait a échoué parce que le régulateur des jeux de hasard ne l'autorise pas.",
    emailNotVerified: 'Votre retrait a échoué. Vérifiez votre adresse e-mail pour effectuer un retrait.',
    userNotOldEnoughToEnterCasino:
      'Votre retrait a échoué. Vous devez avoir au moins 21 ans pour effectuer un retrait dans un casino.',
    closedLoopCheckBalance:
      "Votre retrait a échoué. Votre solde actuel a été déposé via {{lastPaymentMethod}}. L'argent déposé de cette façon ne peut être retiré que par le même moyen.",
    closedLoopCheckMethod:
      "Votre retrait a échoué. Ce moyen ne permet de retirer que l'argent déposé par ce même moyen, et votre solde actuel a été déposé via {{lastPaymentMethod}}. Utilisez le même moyen que pour ce dépôt ou choisissez un moyen sans cette restriction.",
    bankAccountNotVerified:
      "Votre retrait a échoué parce que votre compte bancaire n'est pas vérifié. Il le sera dès que vous aurez effectué un premier dépôt depuis ce compte.",
    identityNotVerified: 'Votre retrait a échoué. Vérifiez votre identité pour effectuer un retrait.',
    domicileNotVerified: 'Votre retrait a échoué. Vérifiez votre adresse pour effectuer un retrait.',
    bankAccountMismatch:
      "Votre retrait a échoué parce que ce n'est pas votre compte bancaire principal. Changez de compte bancaire principal ou contactez le service client.",
    userIsTestUser:
      'Votre retrait a échoué parce que vous êtes connecté comme utilisateur de test. Utilisez un compte ordinaire pour effectuer un retrait.',
    noIbanNumberForUser:
      "Votre retrait a échoué parce que vous n'avez pas encore ajouté d'IBAN. Ajoutez d'abord un compte bancaire.",
    paymentMethodIdMissingEnum:
      "Votre retrait a échoué parce que ce moyen de retrait n'est pas pris en charge pour le moment.",
    withdrawalMethodNotFound:
      "Votre retrait a échoué parce que ce moyen de retrait n'est pas disponible pour le moment.",
    fraudAttemptDetected: "Votre retrait a été bloqué en raison d'une fraude possible. Contactez le service client.",
    userIsUnderInvestigation:
      "Votre retrait a échoué. Vous ne pouvez pas effectuer de retrait tant que votre compte fait l'objet d'une enquête.",
    userIsSuspended:
      'Votre retrait a échoué. Vous ne pouvez pas effectuer de retrait tant que votre compte est suspendu.',
    dailyWithdrawalLimitExceeded: "Votre retrait a échoué parce qu'il dépasse votre limite de retrait quotidienne.",
    weeklyWithdrawalLimitExceeded: "Votre retrait a échoué parce qu'il dépasse votre limite de retrait hebdomadaire.",
    monthlyWithdrawalLimitExceeded: "Votre retrait a échoué parce qu'il dépasse votre limite de retrait mensuelle.",
    dailyUsesPaymentMethodLimitExceeded:
      "Votre retrait a échoué parce que vous avez atteint le nombre maximum d'utilisations quotidiennes de ce moyen.",
    initFailed:
      "Votre retrait n'a pas pu être démarré. Réessayez plus tard ou contactez le service client si le problème persiste.",
    paymentCredentialNotVerified:
      'Votre retrait a échoué. Vérifiez vos coordonnées de paiement pour les utiliser pour vos retraits.',
    invalidPaymentCredential:
      'Votre retrait a échoué parce que les coordonnées de paiement choisies ne sont pas valides.',
    maxPendingWithdrawalsReached:
      "Vous avez atteint le nombre maximum de demandes de retrait en attente. Pour faire une nouvelle demande, annulez-en une ou attendez que l'une d'elles soit traitée.",
    maxPendingWithdrawalsReachedNoCancellation:
      "Vous avez atteint le nombre maximum de demandes de retrait en attente. Vous pourrez faire une nouvelle demande dès que l'une d'elles sera traitée.",
  },
  completeWithdrawScreenTitle: 'Finaliser le retrait',
  completeWithdrawTitle: 'Finaliser le retrait ?',
  completeWithdrawNoteTitle: 'À noter',
  completeWithdrawGenericCancellationTitle: 'Attention',
  completeWithdrawGenericCancellationDescription:
    'Si vous demandez un retrait, tous vos bonus et promotions actifs seront annulés.',
  playthroughBonusesLabel: 'Bonus',
  depositBonusesLabel: 'Bonus de dépôt',
  totalPotentialCreditsLostLabel: 'Total des crédits potentiels perdus : <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Continuer le retrait',
  completeWithdrawErrorStateHeader: 'À noter',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: "jusqu'à <0>{{amount}}</0>",
  keepBenefitsButton: 'Garder mes avantages {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    "Nous n'avons pas pu charger vos promotions actives. Si vous effectuez ce retrait, TOUTES vos promotions actives et disponibles seront quand même annulées.",
  completeWithdrawNoteBody:
    'Si vous continuez ce retrait, tous vos avantages {{loyaltyProgramName}} actifs et disponibles seront annulés. Vous perdrez <0>{{amount}}</0> de crédits potentiels.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Si vous continuez ce retrait, tous vos avantages {{loyaltyProgramName}} actifs et disponibles seront annulés. Vous perdrez <0>{{amount}}</0> de crédits potentiels et vos promotions dans la boutique {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Si vous continuez ce retrait, tous vos avantages {{loyaltyProgramName}} actifs et disponibles seront annulés. Vous ne pourrez plus utiliser vos promotions dans la boutique {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Articles de boutique débloqués',
  bankAccountVerificationNotFoundNoteTitle: 'Compte bancaire introuvable',
  bankAccountVerificationNotFoundNoteBody:
    "Nous n'avons pas trouvé de compte bancaire avec l'IBAN {{iban}}. Contactez le service client.",
  missionsLabel: 'Missions',
  vouchersLabel: 'Bons de jeu',
  voucherLabel: '{{count}} x bon de jeu ({{amount}})',
  sportsBonusesLabel: 'Promotions sportives',
}
