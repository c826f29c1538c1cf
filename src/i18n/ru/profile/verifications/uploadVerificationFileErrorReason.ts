export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Сейчас нам не нужны ваши документы.',
  cooldownNotPassed: 'Загрузить новый документ пока нельзя. Попробуйте позже.',
  cooldownNotPassedUntil: 'Загрузить новый документ пока нельзя. Попробуйте после {{date}}.',
  verificationTypeNotEnabled: 'Этот вид верификации сейчас недоступен.',
  userVerificationStatusInvalid: 'Сейчас загрузить документ для этой верификации нельзя.',
  uploadVerificationFileDataInvalid: 'Этот файл не читается. Попробуйте другой.',
  verificationFileTypeNotAllowed: 'Документы этого вида не принимаются.',
  mimeTypeNotAllowed: 'Этот формат файла не поддерживается. Загрузите другой файл.',
  maxAmountOfDocumentsReached: 'Вы загрузили максимальное количество документов.',
} as const
