export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Засега не са ни нужни документи от Вас.',
  cooldownNotPassed: 'Все още не можете да качите нов документ. Опитайте отново по-късно.',
  cooldownNotPassedUntil: 'Все още не можете да качите нов документ. Опитайте отново след {{date}}.',
  verificationTypeNotEnabled: 'В момента този вид верификация не е достъпен.',
  userVerificationStatusInvalid: 'В момента не можете да качите документ за тази верификация.',
  uploadVerificationFileDataInvalid: 'Този файл не може да бъде прочетен. Опитайте с друг файл.',
  verificationFileTypeNotAllowed: 'Този вид документ не се приема.',
  mimeTypeNotAllowed: 'Този файлов формат не се поддържа. Качете друг файл.',
  maxAmountOfDocumentsReached: 'Достигнахте максималния брой документи, които можете да качите.',
}
