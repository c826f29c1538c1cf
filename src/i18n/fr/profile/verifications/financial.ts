export const financial = {
  verificationStatusLabel: 'Statut de la vérification :',
  informationHeader: "Comment télécharger mon avis d'imposition ?",
  informationDescription:
    "Envoyez votre avis d'imposition définitif (« Definitieve aanslag ») de l'administration fiscale néerlandaise. C'est le seul document que nous acceptons. Il montre votre nom, votre revenu et votre impôt. Nous n'avons pas besoin de savoir d'où viennent vos revenus. Notre équipe examine votre document presque immédiatement, ou sinon dans un délai de 1 à 2 jours ouvrables.",
  updateButton: 'Envoyer',
  watchVideoButton: 'Regarder la vidéo',
  uploadVerificationFileSuccessMessage:
    'Votre vérification financière a été envoyée. Patientez pendant que nous examinons vos documents.',
  uploadTitle: 'Envoyer des documents financiers',
  filePickerTitle: 'Vérification financière',
  filePickerCaption: 'Choisissez une image',
  errorStateHeader: 'Impossible de charger la vidéo de vérification',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement de la vidéo de vérification. Réessayez plus tard ou contactez le service client si le problème persiste.",
  pageInfo: "Vous avez déjà votre avis d'imposition ? <a>Envoyez-le ici</a>.",
  step1: {
    title: 'Étape 1 : connectez-vous à Mijn Belastingdienst',
    item1: 'Visitez le site : ',
    item2: 'Connectez-vous avec votre DigiD.',
  },
  step2: {
    title: 'Étape 2 : ouvrez votre déclaration de revenus',
    item1:
      "Dans le menu du haut, choisissez « Belastingzaken » (affaires fiscales), puis « Inkomstenbelasting » (impôt sur le revenu). C'est généralement la première option.",
    item2:
      "Appuyez sur l'année pour laquelle un avis d'imposition définitif est disponible. Choisissez toujours la version la plus récente.",
  },
  step3: {
    title: "Étape 3 : téléchargez votre avis d'imposition définitif",
    item1:
      "Choisissez le document « Definitieve aanslag » (avis d'imposition définitif) de cette année, avec « Belastingdienst » comme expéditeur.",
    item2:
      "Une nouvelle page s'ouvre. Appuyez à nouveau sur le nom du fichier et enregistrez le document. Sur un téléphone, partagez le document et enregistrez-le dans vos fichiers.",
    item3: 'Envoyez le document en bas de cette page.',
  },
  noteCannotUploadTitle: 'Envoi impossible',
  cannotUploadUntilErrorMessage:
    'Vous ne pouvez pas envoyer de documents pour cette raison : {{reason}} Réessayez avec un nouveau document après le {{date}}.',
  cannotUploadErrorMessage: 'Vous ne pouvez pas envoyer ce document pour cette raison : {{reason}}',
  reasonNotAllowedToUpload: {
    none: "Une erreur s'est produite. Réessayez plus tard.",
    noUploadNeeded: "Aucun document n'est nécessaire pour le moment.",
    cooldownNotPassed: "La période d'attente n'est pas encore terminée.",
    verificationTypeNotEnabled: "Ce type de vérification n'est pas activé.",
    userVerificationStatusInvalid: "Le statut de votre vérification ne permet pas l'envoi de documents.",
    uploadVerificationFileDataInvalid: "Le fichier n'est pas valide.",
    verificationFileTypeNotAllowed: "Ce type de fichier n'est pas autorisé.",
    mimeTypeNotAllowed: "Ce format de fichier n'est pas autorisé.",
    maxAmountOfDocumentsReached: 'Vous avez atteint le nombre maximum de documents.',
  },
  noteTitle: 'À noter :',
  noteDescription:
    "Nous ne pouvons accepter ni un relevé de revenus enregistrés ni une déclaration d'impôts introduite.",
}
