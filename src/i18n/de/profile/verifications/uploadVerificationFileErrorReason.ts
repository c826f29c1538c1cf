export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Wir brauchen zurzeit keine Dokumente von dir.',
  cooldownNotPassed: 'Du kannst noch kein neues Dokument hochladen. Versuch es später noch einmal.',
  cooldownNotPassedUntil: 'Du kannst noch kein neues Dokument hochladen. Versuch es nach dem {{date}} noch einmal.',
  verificationTypeNotEnabled: 'Diese Art der Verifizierung ist zurzeit nicht verfügbar.',
  userVerificationStatusInvalid: 'Für diese Verifizierung kannst du zurzeit kein Dokument hochladen.',
  uploadVerificationFileDataInvalid: 'Diese Datei kann nicht gelesen werden. Versuch es mit einer anderen.',
  verificationFileTypeNotAllowed: 'Diese Art von Dokument akzeptieren wir nicht.',
  mimeTypeNotAllowed: 'Dieses Dateiformat wird nicht unterstützt. Lade eine andere Datei hoch.',
  maxAmountOfDocumentsReached: 'Du hast die Höchstzahl an Dokumenten erreicht, die du hochladen kannst.',
} as const
