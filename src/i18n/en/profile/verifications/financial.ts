/**
 * Supplies the English text for proving income with a Dutch final tax assessment. The text follows
 * the user's path: an introduction, three numbered steps for finding and downloading the document,
 * then the upload with its success message or a refusal. A refusal is built from two parts: a
 * template with {{reason}}, and a sentence from reasonNotAllowedToUpload that fits that slot. The
 * readonly literal types from "as const" keep the keys and texts exact for code that reads them.
 */
export const financial = {
  verificationStatusLabel: 'Verification status:',
  informationHeader: 'How do I download my tax assessment?',
  informationDescription:
    'Please upload your final income tax assessment ("Definitieve aanslag") from the Dutch tax authority. It is the only document we accept. It shows your name, your income and your tax. We do not need to know where your income comes from. Our staff will review your document almost immediately, or otherwise within 1 to 2 working days.',
  updateButton: 'Send',
  watchVideoButton: 'Watch the video',
  uploadVerificationFileSuccessMessage:
    'Your financial verification has been sent. Please wait while we review your documents.',
  uploadTitle: 'Upload financial documents',
  filePickerTitle: 'Financial verification',
  filePickerCaption: 'Choose an image',
  errorStateHeader: 'Failed to load the verification video',
  errorStateInformationText:
    'Something went wrong while loading the verification video. Try again later or contact support if the problem persists.',
  pageInfo: 'Do you already have your tax assessment? <a>Upload it here</a>.',
  step1: {
    title: 'Step 1: Log in to Mijn Belastingdienst',
    item1: 'Visit the website: ',
    item2: 'Log in with your DigiD.',
  },
  step2: {
    title: 'Step 2: Open your income tax return',
    item1:
      'In the menu at the top, choose "Belastingzaken" (tax matters) and then "Inkomstenbelasting" (income tax). This is usually the first option.',
    item2: 'Tap the year for which a final assessment is available. Always choose the newest version.',
  },
  step3: {
    title: 'Step 3: Download your final income tax assessment',
    item1:
      'Choose the document "Definitieve aanslag" (final tax assessment) of that year with "Belastingdienst" as the sender.',
    item2:
      'A new page opens. Tap the file name again and save the document. On a phone, share the document and save it in your files.',
    item3: 'Upload the document at the bottom of this page.',
  },
  noteCannotUploadTitle: 'Uploading is not possible',
  cannotUploadUntilErrorMessage:
    'You cannot upload documents for this reason: {{reason}} Try again with a new document after {{date}}.',
  cannotUploadErrorMessage: 'You cannot upload this document for this reason: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'An error occurred. Try again later.',
    noUploadNeeded: 'No documents are needed at the moment.',
    cooldownNotPassed: 'The waiting period is not over yet.',
    verificationTypeNotEnabled: 'This type of verification is not enabled.',
    userVerificationStatusInvalid: 'The status of your verification does not allow uploads.',
    uploadVerificationFileDataInvalid: 'The file is not valid.',
    verificationFileTypeNotAllowed: 'This file type is not allowed.',
    mimeTypeNotAllowed: 'This file format is not allowed.',
    maxAmountOfDocumentsReached: 'You have reached the maximum number of documents.',
  },
  noteTitle: 'Please note:',
  noteDescription: 'We cannot accept a registered income statement or a filed tax return.',
} as const
