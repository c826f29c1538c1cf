/**
 * Holds the English texts for proving a home address by uploading a document, through itsme or
 * through iDIN. The upload instructions are one string whose line breaks and bullet characters
 * form the list, so they must stay in place, and the 3 month age limit is fixed text. The idin
 * group has its own states: already verified, a mismatch between the two sets of data, and a
 * failure keyed by error code. The mismatch note is kept apart from those errors because the
 * player can act on it, through the <a> link to the address form. The userIsDeceased message does
 * not state the reason and refers the reader to support.
 */
export const address = {
  verificationStatusLabel: 'Verification status:',
  addressLabel: 'Address',
  verificationEmptyStateTitle: 'No documents are needed at the moment',
  informationText:
    'You can use a utility bill (gas, water or electricity), a credit card statement or a bank statement. All of the following must be visible:\n• Date of issue (at most 3 months ago)\n• First and last name\n• Home address\nMake sure that all corners of the document are in the picture, so that we can see it is authentic.',
  filePickerTitle: 'Proof of residence',
  filePickerCaption: 'Choose an image',
  updateButton: 'Send',
  uploadVerificationFileSuccessMessage:
    'Your address verification has been sent. Please wait while we review your documents.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verified instantly',
  easyToUseText: 'Easy to use',
  extraSecureText: 'Extra secure',
  verifyWithItsmeButton: 'Verify with itsme®',
  textDivider: 'or',
  showOtherOptionsButton: 'Show other verification options',
  idin: {
    title: 'Address verification',
    description:
      'We verify your address automatically. We make some checks first and, if needed, we send you on to iDIN.',
    currentAddressTitle: 'Current address',
    verifiedNoteTitle: 'Address verified',
    verifiedNoteBody: 'Your address is already verified. You do not need to do anything else.',
    verifyNowButton: 'Verify now',
    error: {
      unknown: 'An unknown error occurred while connecting to iDIN.',
      invalidRegulator: 'iDIN is not available in your country. Contact support.',
      invalidRequestBody: 'The request was not valid. Try again or contact support.',
      tooManyAttempts: 'You have tried too many times. Try again later or contact support.',
      noVerificationFoundOnRetry: 'We could not find your verification. Try again or contact support.',
      invalidStateVerification: 'Your verification is not in a valid state. Try again later or contact support.',
      userIsDeceased: 'We are not allowed to verify the details you gave. Contact support for help.',
      userIsCuratele: 'By law, a person with these details is not allowed to open an account.',
    },
    errorToastMessage: 'Something went wrong while verifying your address. Try again or contact support.',
    mismatchNoteTitle: 'Please note:',
    mismatchNoteBody:
      'We could not verify your address because our data and the data from iDIN do not match. Check that your name and address are correct. You can update your address <a>here</a>.',
  },
} as const
