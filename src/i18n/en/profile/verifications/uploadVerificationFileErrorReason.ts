/**
 * Maps the reasons a verification upload can be refused to messages that stand alone, without a
 * surrounding template. The waiting period has two entries: cooldownNotPassedUntil needs a
 * {{date}}, while cooldownNotPassed serves when there is none to show.
 */
export const uploadVerificationFileErrorReason = {
  noUploadNeeded: 'We do not need any documents from you for now.',
  cooldownNotPassed: 'You cannot upload a new document yet. Try again later.',
  cooldownNotPassedUntil: 'You cannot upload a new document yet. Try again after {{date}}.',
  verificationTypeNotEnabled: 'This type of verification is not available at the moment.',
  userVerificationStatusInvalid: 'You cannot upload a document for this verification at the moment.',
  uploadVerificationFileDataInvalid: 'This file cannot be read. Try another file.',
  verificationFileTypeNotAllowed: 'This kind of document is not accepted.',
  mimeTypeNotAllowed: 'This file format is not supported. Upload another file.',
  maxAmountOfDocumentsReached: 'You have reached the maximum number of documents you can upload.',
} as const
