export const uploadVerificationFileErrorReason = {
  noUploadNeeded: "Nous n'avons besoin d'aucun document de votre part pour le moment.",
  cooldownNotPassed: 'Vous ne pouvez pas encore envoyer de nouveau document. Réessayez plus tard.',
  cooldownNotPassedUntil: 'Vous ne pouvez pas encore envoyer de nouveau document. Réessayez après le {{date}}.',
  verificationTypeNotEnabled: "Ce type de vérification n'est pas disponible pour le moment.",
  userVerificationStatusInvalid: 'Vous ne pouvez actuellement pas envoyer de document pour cette vérification.',
  uploadVerificationFileDataInvalid: 'Ce fichier ne peut pas être lu. Essayez avec un autre fichier.',
  verificationFileTypeNotAllowed: "Ce type de document n'est pas accepté.",
  mimeTypeNotAllowed: "Ce format de fichier n'est pas pris en charge. Envoyez un autre fichier.",
  maxAmountOfDocumentsReached: 'Vous avez atteint le nombre maximum de documents que vous pouvez envoyer.',
}
