export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'We hebben voorlopig geen documenten van je nodig.',
  cooldownNotPassed: 'Je kunt nog geen nieuw document uploaden. Probeer het later nog eens.',
  cooldownNotPassedUntil: 'Je kunt nog geen nieuw document uploaden. Probeer het opnieuw na {{date}}.',
  verificationTypeNotEnabled: 'Dit type verificatie is momenteel niet beschikbaar.',
  userVerificationStatusInvalid: 'Je kunt momenteel geen document uploaden voor deze verificatie.',
  uploadVerificationFileDataInvalid: 'Dit bestand kan niet worden gelezen. Probeer een ander bestand.',
  verificationFileTypeNotAllowed: 'Dit soort document wordt niet geaccepteerd.',
  mimeTypeNotAllowed: 'Dit bestandsformaat wordt niet ondersteund. Upload een ander bestand.',
  maxAmountOfDocumentsReached: 'Je hebt het maximumaantal documenten bereikt dat je kunt uploaden.',
}
