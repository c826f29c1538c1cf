export const modals = {
  accountClosed: {
    title: 'Votre compte est fermé',
    informationText:
      'Vous ne pouvez plus vous connecter avec ce compte. Contactez le service client si vous avez des questions.',
  },
  accountInactive: {
    title: 'Votre compte est inactif',
    informationText:
      "Vous n'avez pas utilisé votre compte depuis longtemps. Contactez le service client pour le réactiver.",
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Compte bancaire vérifié',
    successBody: "Votre compte bancaire est vérifié. Vous pouvez maintenant l'utiliser pour vos retraits.",
    errorTitle: 'Compte bancaire non vérifié',
    truelayerErrorBody:
      "Un problème s'est produit lors de la vérification de votre compte bancaire. Réessayez plus tard ou contactez le service client si le problème persiste.",
    verificationFailedErrorBody:
      "Votre banque n'a pas confirmé la vérification. Réessayez ou contactez le service client.",
    notBegunErrorBody:
      "Aucune vérification avec votre banque n'est en cours. Vous pouvez en lancer une depuis votre compte.",
  },
  depositStatus: {
    success: {
      title: 'Dépôt réussi',
      informationText: "L'argent a été ajouté à votre solde.",
      earlierInformationText:
        "C'est votre dépôt précédent. Le nouveau n'a pas été effectué et aucun bonus n'a été utilisé pour celui-ci.",
      continuePlaying: 'Continuer à jouer',
    },
    error: {
      title: 'Échec du dépôt',
      informationText: "Votre dépôt n'a pas abouti. Réessayez ou contactez le service client si le problème persiste.",
      tryAgainButton: 'Réessayer',
    },
    pending: {
      title: 'Dépôt en attente',
      informationText:
        "Votre dépôt est en cours de traitement. L'argent sera ajouté à votre solde dès que le dépôt sera terminé.",
    },
  },
  geoBlocked: {
    title: 'Indisponible dans votre pays',
    informationText:
      'Vous ne pouvez pas utiliser cette application depuis votre position actuelle.\n\nPays : {{currentCountry}}\nAdresse IP : {{ip}}',
  },
  ipBlocked: {
    title: 'Accès bloqué',
    informationText:
      "Vous ne pouvez pas utiliser cette application depuis votre adresse IP actuelle. Contactez le service client si vous pensez qu'il s'agit d'une erreur.",
  },
  linkClashingUser: {
    header: 'Vous avez déjà un compte',
    description:
      'Nous avons trouvé un compte existant avec les mêmes données :\n\nE-mail : {{email}}\nNuméro de téléphone : {{phoneNumber}}\nNuméro de registre national : {{nationalNumber}}\n\nVoulez-vous lier votre identifiant à ce compte ?',
    confirmButton: 'Lier les comptes',
    cancelButton: 'Annuler',
  },
  maintenance: {
    title: 'Nous revenons bientôt',
    informationText: "Nous travaillons sur l'application. Revenez dans un instant.",
  },
  needsConsent: {
    title: 'Nous avons besoin de votre accord',
    informationText:
      'Pour continuer chez {{tenantName}}, nous avons besoin de votre réponse sur les points ci-dessous.',
    preferencesTitle: 'Vos préférences',
    preferencesDescription: 'Choisissez comment nous pouvons vous contacter.',
    serviceContractsTitle: 'Conditions et contrats',
    serviceContractsDescription: 'Lisez ces documents et acceptez-les pour continuer.',
    acceptText: "J'ai lu et j'accepte ce document : <a>{{contractName}}</a>",
    submitButton: 'Confirmer',
    cancelButton: 'Annuler',
    needsApprovalErrorMessage: 'Acceptez tous les points obligatoires pour continuer.',
    addPhoneNumberAlertTitle: 'Ajoutez votre numéro de téléphone',
    addPhoneNumberAlertMessage: "Vous voulez recevoir des SMS, mais nous n'avons pas encore votre numéro de téléphone.",
    addPhoneNumberAlertConfirmButton: 'Ajouter un numéro',
    addPhoneNumberAlertCancelButton: 'Pas maintenant',
    preferenceName: {
      allSms: 'Je veux recevoir des SMS promotionnels',
      bonusMail: 'Je veux recevoir les dernières promotions et offres par e-mail',
      newsLetterMail: 'Je veux recevoir les actualités par e-mail',
      unknown: "Je veux recevoir d'autres messages",
    },
    serviceContract: {
      errorStateHeader: 'Impossible de charger le contrat',
      errorStateInformationText:
        "Un problème s'est produit lors du chargement du contrat. Réessayez plus tard ou contactez le service client.",
    },
  },
  notAllowedToPlay: {
    title: "Vous n'êtes pas autorisé à jouer",
    informationText: 'Vous ne pouvez pas jouer parce que {{reason}}.',
    closeButton: 'Fermer',
  },
  popupNotifications: {
    nextButton: 'Suivant',
    closeButton: 'Fermer',
    depositButton: 'Déposer',
    verifyUserIdentityButton: 'Vérifier votre identité',
  },
  tooManyRequests: {
    title: 'Trop de demandes',
    informationText:
      'Votre appareil a envoyé trop de demandes en peu de temps. Attendez un instant avant de continuer.',
    resumeButton: 'Continuer',
    cooldownTitle: 'Continuer dans {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Se désinscrire de nos e\u2011mails',
    emailTextInputLabel: 'Adresse e-mail',
    emailTextInputPlaceholder: 'Saisissez votre adresse e-mail',
    unsubscribeButton: 'Se désinscrire',
    cancelButton: 'Annuler',
    unsubscribeEmailSuccessMessage: 'Vous êtes désinscrit.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Votre désinscription a échoué. Réessayez plus tard ou contactez le service client.',
      wrongCodeError: "Ce lien de désinscription n'est pas valide. Utilisez le lien de votre e-mail le plus récent.",
      wrongEmailError: "Ce n'est pas l'adresse e-mail à laquelle le message a été envoyé.",
    },
  },
}
