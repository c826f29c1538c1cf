export const address = {
  verificationStatusLabel: 'Statut de la vérification :',
  addressLabel: 'Adresse',
  verificationEmptyStateTitle: "Aucun document n'est nécessaire pour le moment",
  informationText:
    "Vous pouvez utiliser une facture de gaz, d'eau ou d'électricité, un relevé de carte de crédit ou un extrait de compte. Les éléments suivants doivent être visibles :\n• Date d'émission (3 mois au maximum)\n• Prénom et nom\n• Adresse du domicile\nTous les coins du document doivent être visibles sur l'image, pour que nous puissions constater son authenticité.",
  filePickerTitle: 'Preuve de domicile',
  filePickerCaption: 'Choisissez une image',
  updateButton: 'Envoyer',
  uploadVerificationFileSuccessMessage:
    "Votre vérification d'adresse a été envoyée. Patientez pendant que nous examinons vos documents.",
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Vérification immédiate',
  easyToUseText: 'Facile à utiliser',
  extraSecureText: 'Très sécurisé',
  verifyWithItsmeButton: 'Vérifier avec itsme®',
  textDivider: 'ou',
  showOtherOptionsButton: 'Voir les autres options',
  idin: {
    title: "Vérification de l'adresse",
    description:
      "Nous vérifions votre adresse automatiquement. Nous effectuons d'abord quelques contrôles puis, si nécessaire, nous vous redirigeons vers iDIN.",
    currentAddressTitle: 'Adresse actuelle',
    verifiedNoteTitle: 'Adresse vérifiée',
    verifiedNoteBody: "Votre adresse est déjà vérifiée. Vous n'avez plus rien à faire.",
    verifyNowButton: 'Vérifier',
    error: {
      unknown: "Une erreur inconnue s'est produite lors de la connexion à iDIN.",
      invalidRegulator: "iDIN n'est pas disponible dans votre pays. Contactez le service client.",
      invalidRequestBody: "La demande n'était pas valide. Réessayez ou contactez le service client.",
      tooManyAttempts: 'Vous avez fait trop de tentatives. Réessayez plus tard ou contactez le service client.',
      noVerificationFoundOnRetry:
        "Nous n'avons pas trouvé votre vérification. Réessayez ou contactez le service client.",
      invalidStateVerification:
        "Le statut de votre vérification n'est pas valide. Réessayez plus tard ou contactez le service client.",
      userIsDeceased:
        "Nous ne sommes pas autorisés à vérifier les données fournies. Contactez le service client pour obtenir de l'aide.",
      userIsCuratele: "La loi n'autorise pas la personne correspondant à ces données à ouvrir un compte.",
    },
    errorToastMessage:
      "Un problème s'est produit lors de la vérification de votre adresse. Réessayez ou contactez le service client.",
    mismatchNoteTitle: 'À noter :',
    mismatchNoteBody:
      "Nous n'avons pas pu vérifier votre adresse parce que nos données et celles d'iDIN ne correspondent pas. Vérifiez que votre nom et votre adresse sont corrects. Vous pouvez mettre à jour votre adresse <a>ici</a>.",
  },
}
