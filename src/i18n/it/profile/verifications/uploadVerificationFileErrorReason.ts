export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'Per ora non ci servono documenti da te.',
  cooldownNotPassed: 'Non puoi ancora caricare un nuovo documento. Riprova più tardi.',
  cooldownNotPassedUntil: 'Non puoi ancora caricare un nuovo documento. Riprova dopo il {{date}}.',
  verificationTypeNotEnabled: 'Al momento questo tipo di verifica non è disponibile.',
  userVerificationStatusInvalid: 'Al momento non puoi caricare un documento per questa verifica.',
  uploadVerificationFileDataInvalid: 'Non è possibile leggere questo file. Prova con un altro file.',
  verificationFileTypeNotAllowed: 'Questo tipo di documento non è accettato.',
  mimeTypeNotAllowed: 'Questo formato di file non è supportato. Carica un altro file.',
  maxAmountOfDocumentsReached: 'Hai raggiunto il numero massimo di documenti che puoi caricare.',
}
