export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Por ahora no necesitamos ningún documento tuyo.',
  cooldownNotPassed: 'Todavía no puedes subir otro documento. Inténtalo más tarde.',
  cooldownNotPassedUntil: 'Todavía no puedes subir otro documento. Inténtalo después del {{date}}.',
  verificationTypeNotEnabled: 'Este tipo de verificación no está disponible ahora mismo.',
  userVerificationStatusInvalid: 'Ahora mismo no puedes subir documentos para esta verificación.',
  uploadVerificationFileDataInvalid: 'No se puede leer este archivo. Prueba con otro.',
  verificationFileTypeNotAllowed: 'No se acepta este tipo de documento.',
  mimeTypeNotAllowed: 'Este formato de archivo no es compatible. Sube otro archivo.',
  maxAmountOfDocumentsReached: 'Has alcanzado el número máximo de documentos que puedes subir.',
}
