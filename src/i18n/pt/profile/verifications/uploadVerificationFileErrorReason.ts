export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Por agora, não precisamos de nenhum documento seu.',
  cooldownNotPassed: 'Ainda não pode enviar um novo documento. Tente novamente mais tarde.',
  cooldownNotPassedUntil: 'Ainda não pode enviar um novo documento. Tente novamente depois de {{date}}.',
  verificationTypeNotEnabled: 'De momento, este tipo de verificação não está disponível.',
  userVerificationStatusInvalid: 'De momento, não pode enviar documentos para esta verificação.',
  uploadVerificationFileDataInvalid: 'Não é possível ler este ficheiro. Tente com outro.',
  verificationFileTypeNotAllowed: 'Não aceitamos este tipo de documento.',
  mimeTypeNotAllowed: 'Este formato de ficheiro não é suportado. Envie outro ficheiro.',
  maxAmountOfDocumentsReached: 'Atingiu o número máximo de documentos que pode enviar.',
}
