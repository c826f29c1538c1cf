export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Vi mangler ingen dokumenter fra dig lige nu.',
  cooldownNotPassed: 'Du kan ikke uploade et nyt dokument endnu. Prøv igen senere.',
  cooldownNotPassedUntil: 'Du kan ikke uploade et nyt dokument endnu. Prøv igen efter {{date}}.',
  verificationTypeNotEnabled: 'Denne type verificering er ikke tilgængelig i øjeblikket.',
  userVerificationStatusInvalid: 'Du kan ikke uploade et dokument til denne verificering i øjeblikket.',
  uploadVerificationFileDataInvalid: 'Filen kan ikke læses. Prøv en anden fil.',
  verificationFileTypeNotAllowed: 'Denne type dokument kan ikke godkendes.',
  mimeTypeNotAllowed: 'Dette filformat understøttes ikke. Upload en anden fil.',
  maxAmountOfDocumentsReached: 'Du har nået det maksimale antal dokumenter, du kan uploade.',
}
