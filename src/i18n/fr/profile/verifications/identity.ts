import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Statut de la vérification :',
  verificationEmptyStateTitle: "Nous n'avons besoin d'aucun document de votre part pour le moment.",
  requiredNoteTitle: "Vérification d'identité requise",
  requiredNoteDescription:
    'Vérifiez votre identité maintenant pour accéder aux dépôts, aux retraits et à tous les jeux.',
  verifiedNoteTitle: 'Identité vérifiée',
  verifiedNoteDescription: 'Tout est en ordre. Votre compte est entièrement actif.',
  expiredNoteDescription: 'Votre identité est vérifiée, mais votre document a expiré depuis.',
  verifiedNoteExpirationDate: "Date d'expiration :",
  declinedNoteTitle: "Un problème s'est produit",
  declinedNoteDescription:
    "La photo de votre carte d'identité pose problème. Consultez vos e-mails pour en savoir plus et réessayez.",
  declinedNoteSubmittedDate: 'Envoyé :',
  underProgressNoteTitle: "En cours d'examen",
  underProgressNoteDescription:
    "Nous examinons vos documents, ce qui prend généralement quelques minutes. Vous n'avez rien d'autre à faire.",
  idFrontMissingNoteDescription: 'Nous vérifions vos documents. Vous pouvez encore envoyer une photo du recto.',
  idBackMissingNoteDescription: 'Nous vérifions vos documents. Vous pouvez encore envoyer une photo du verso.',
  bothMissingNoteDescription:
    'Votre identité est vérifiée, mais il nous faut encore des photos de votre nouveau document.',
  underProgressNoteSubmittedDate: 'Envoyé :',
  verificationStatusCardTitle: 'Statut de la vérification',
  documentsSubmittedStepTitle: 'Documents envoyés',
  verificationDeclinedStepTitle: 'Vérification refusée',
  underReviewStepTitle: "En cours d'examen",
  underReviewStepSubtitle: 'Généralement quelques minutes',
  resubmitDocumentsStepTitle: 'Renvoyez vos documents',
  fixIssueStepSubtitle: 'Corrigez le problème',
  submittedDateToday: "Aujourd'hui - {{time}}",
  showVerificationMethods: 'Voir les méthodes de vérification',
  hideVerificationMethods: 'Masquer les méthodes de vérification',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Vérification immédiate',
  easyToUseText: 'Facile à utiliser',
  extraSecureText: 'Très sécurisé',
  verifyWithItsmeButton: 'Vérifier avec itsme®',
  identificationNumberTextInputLabel: "Numéro de carte d'identité",
  expirationDateTextInputLabel: "Date d'expiration",
  expirationDateTextInputPlaceholder: 'jj/mm/aaaa',
  informationText:
    "Votre document peut être un passeport, une carte d'identité ou un titre de séjour. Les éléments suivants doivent être visibles :\n- Photo\n- Nom complet\n- Date d'émission\n- Date d'expiration\n- Date de naissance\n- Numéro d'identification\n- Lignes MRZ ou code-barres\nMontrez tous les coins de la carte pour que nous puissions confirmer son authenticité. Envoyez une photo de chaque côté si les deux contiennent des informations.",
  idFrontFilePickerTitle: "Carte d'identité (recto)",
  idFrontFilePickerCaption: 'Choisissez une image',
  idBackFilePickerTitle: "Carte d'identité (verso)",
  idBackFilePickerCaption: 'Choisissez une image',
  updateButton: 'Mettre à jour',
  verificationSuccessMessage: "Votre vérification d'identité a été mise à jour.",
  dateSavedMessage: "La date d'expiration a été enregistrée.",
  uploadIdentityVerificationDocumentsCardTitle: 'Envoyez vos documents',
  uploadIdentityVerificationDocumentsCardBody:
    "Vérifiez votre identité en envoyant de façon sécurisée une photo de votre carte d'identité. Le document doit être net et lisible.",
  uploadIdentityVerificationDocumentsCardButton: 'Vérifier par envoi',
  checkinCardTitle: "Scannez vos documents d'identité",
  checkinCardBody:
    "Vérifiez votre identité de façon sécurisée en scannant votre passeport, votre carte d'identité ou votre permis de conduire le plus récent. Préparez votre document et suivez les étapes à l'écran.",
  checkinCardBodyBGC:
    "Scannez votre carte d'identité belge ou votre titre de séjour. Si vous n'avez ni l'un ni l'autre, essayez avec votre passeport.",
  checkinOpenIdScanButton: 'Vérifier',
  checkinOpenIdScanAgainButton: 'Vérifier à nouveau',
  checkinVerifiedNoteDescription: "Vos documents ont été vérifiés. Vous n'avez plus rien à faire.",
  checkinDeclinedNoteDescription: 'Vos documents ont été refusés. Vérifiez que votre document est valide et réessayez.',
  checkinWaitingForApprovalNoteDescription:
    'Nous examinons vos documents, ce qui prend généralement quelques minutes. Contactez le service client si cela prend plus de temps.',
  canNotStartCheckinVerificationReason: {
    none: "Une erreur inconnue s'est produite. Réessayez ou contactez le service client.",
    tooManyAttempts:
      'Vous ne pouvez plus utiliser cette méthode pour le moment. Réessayez plus tard ou contactez le service client.',
  },
  checkinVerification: {
    errorStateHeader: "La vérification n'a pas pu démarrer",
    saveCheckinVerificationSuccessMessage:
      "Le scan de votre document d'identité a été envoyé et est en cours d'examen.",
    saveCheckinVerificationErrorMessage:
      "Un problème s'est produit lors du traitement du scan de votre document. Réessayez ou contactez le service client.",
  },
  veridasCardTitle: "Scannez vos documents d'identité",
  veridasCardBody: "Vérifiez votre identité en scannant votre document d'identité.",
  veridasOpenScanButton: 'Vérifier',
  veridasOpenScanAgainButton: 'Vérifier à nouveau',
  veridasVerifiedNoteDescription: "Vos documents ont été vérifiés. Vous n'avez plus rien à faire.",
  veridasDeclinedNoteDescription: 'Vos documents ont été refusés. Vérifiez que votre document est valide et réessayez.',
  veridasWaitingForApprovalNoteDescription:
    'Nous examinons vos documents, ce qui prend généralement quelques minutes. Contactez le service client si cela prend plus de temps.',
  veridasVerification: {
    tokenErrorTitle: "La vérification n'a pas pu démarrer",
    tokenErrorDescription:
      "Un problème s'est produit au démarrage de la vérification. Réessayez ou contactez le service client.",
    processingErrorTitle: "La vérification n'a pas pu être traitée",
    processingErrorDescription:
      "Un problème s'est produit lors du traitement de la vérification. Réessayez ou contactez le service client.",
    iframeError: "Un problème s'est produit pendant le scan. Réessayez.",
    processVerificationSuccessMessage: 'Votre vérification a été envoyée.',
    maxAttemptsReachedTitle: 'Vous avez atteint le nombre maximum de tentatives',
    maxAttemptsReachedDescription:
      'Vous avez atteint le nombre maximum de tentatives de vérification. Réessayez plus tard ou contactez le service client.',
  },
  microblinkVerification,
  microblinkCardTitle: "Vérification d'identité",
  microblinkCardBody: "Scannez votre document d'identité pour vérifier votre profil.",
  microblinkOpenScanButton: 'Scanner un document',
  microblinkOpenScanAgainButton: 'Scanner à nouveau',
  microblinkVerifiedNoteDescription: 'Votre identité est vérifiée.',
  microblinkDeclinedNoteDescription: "Votre vérification d'identité a été refusée.",
  microblinkWaitingForApprovalNoteDescription: 'Nous contrôlons votre identité.',
}
