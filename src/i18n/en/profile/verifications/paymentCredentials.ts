/**
 * Holds the English text for the life of a user's payment details: adding them, uploading proof,
 * making them the main ones and archiving them. Most sentences are generic and take the kind of
 * payment details through {{credentialType}}, so one set of texts serves several kinds. Each of
 * the four actions has its own map from a failure key to a message, next to the labels of that
 * action. The proof instructions are chosen by two keys, first a group and then a payment method.
 */
export const paymentCredentials = {
  optionsTitle: 'Options',
  currentBadge: 'Current',
  expiresOnCaption: 'Expires on {{date}}',
  addPaymentCredentialCardTitle: 'Add a new {{credentialType}}',
  addPaymentCredentialCardDescription: 'Follow the steps to confirm your details and link your {{credentialType}}.',
  addPaymentCredentialButton: 'Add {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Upload documents',
  uploadPaymentCredentialDocumentsCardDescription:
    'To verify your {{credentialType}}, upload the documents we need. They confirm that your payment details are authentic and protect your profile.',
  uploadPaymentCredentialDocumentsButton: 'Upload documents',
  verifyButton: 'Verify',
  addPaymentCredential: {
    cardTitle: 'Add a new {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Enter {{identifierType}}',
    accountHolderTextInputLabel: 'Account holder',
    accountHolderTextInputPlaceholder: 'Enter first and last name',
    instructionsStep1: 'To add a new {{credentialType}}, fill in the details below.',
    instructionsStep2:
      'The details must match the information of your {{credentialType}}, so that we can process your request correctly.',
    instructionsStep3:
      'Once you have sent the form, our staff will start the verification. This happens in a later step.',
    submitButton: 'Send',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Your payment details could not be added. Contact support.',
      unsupportedCredentialType: 'This type of payment details is not supported.',
      invalidIdentifier: 'The details you entered are not valid. Check them and try again.',
      actionNotAllowed: 'You are not allowed to add these payment details. Contact support.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Archive your {{credentialType}}',
    formSheetDescription:
      'Tell us why you want to archive your {{credentialType}}. Your feedback helps us improve our service.',
    reasonTextInputPlaceholder: 'Enter the reason',
    archivePaymentCredentialSuccessMessage: 'Your {{credentialType}} has been archived.',
    paymentCredentialErrorType: {
      invalidModelState: 'Your payment details could not be archived. Contact support.',
      credentialNotFound: 'No payment details were found.',
      mainPaymentCredential:
        'You cannot archive these payment details because they are your main ones. Make others your main ones first.',
      paymentCredentialTypeDisabled: 'This type of payment details is disabled at the moment.',
      paymentCredentialArchived: 'These payment details are already archived.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Upload documents',
    submissionGuidelinesNoteTitle: 'Guidelines for sending documents',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Provide a RIB certificate, a document that proves you own the bank account, or a bank statement.\n\nMake sure that your name and bank account details are visible.',
        skrill:
          'Provide a screenshot of your Skrill account.\n\nMake sure that your name, account ID and e-mail address are visible.',
        neteller:
          'Provide a screenshot of your Neteller account.\n\nMake sure that your name, account ID and e-mail address are visible.',
        payPal:
          'Provide a screenshot of your PayPal contact information.\n\nMake sure that your e-mail address and address are visible.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Provide an image of your credit card.\n\nMake sure that your name, the card number and the expiry date are visible.',
        bankAccount: '',
        skrill:
          'Provide a screenshot of your Skrill account.\n\nMake sure that your name, account ID and e-mail address are visible.',
        neteller:
          'Provide a screenshot of your Neteller account.\n\nMake sure that your name, account ID and e-mail address are visible.',
        payPal:
          'Provide a screenshot of your PayPal profile.\n\nMake sure that your e-mail address and address are visible.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Provide an image of your credit card.\n\nMake sure that your name, the card number and the expiry date are visible.',
        bankAccount:
          'Provide a document that proves you own the bank account.\n\nMake sure that your name and account number are visible.',
        skrill:
          'Provide a screenshot of your Skrill account.\n\nMake sure that your name, account ID and e-mail address are visible.',
        neteller:
          'Provide a screenshot of your Neteller account.\n\nMake sure that your name, account ID and e-mail address are visible.',
        payPal:
          'Provide a screenshot of your PayPal profile.\n\nMake sure that your e-mail address and address are visible.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Upload verification document',
    confirmButton: 'Upload documents',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Maximum number of documents',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'You have reached the maximum number of documents. Contact support to solve this.',
    uploadVerificationFileSuccessMessage: 'Your payment documents have been sent. Please wait while we review them.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed: 'Something went wrong. Try again later or contact support if the problem persists.',
      credentialNotFound: 'These payment details were not found. Try again or contact support.',
      credentialWrongUser: 'These payment details do not belong to your account. Try again or contact support.',
      mimeTypeNotAllowed: 'This file format is not allowed.',
      unsupportedDocumentType: 'This type of document is not supported.',
      credentialArchived: 'You cannot upload documents because these payment details are archived.',
      uploadNotAllowedForStatus:
        'You cannot upload documents for these payment details right now. Refresh this screen or contact support.',
      maxDocumentsReached: 'You have reached the maximum number of documents.',
      credentialTypeNotEnabled: 'This type of payment details is not enabled. Contact support.',
    },
  },
  archivePaymentCredentialButton: 'Archive {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Set as default {{credentialType}}',
    successMessage: 'Your main payment details have been updated.',
    error: {
      validationFailed: 'Something went wrong. Try again later or contact support if the problem persists.',
      userNotFound: 'Your main payment details could not be set. Try again or contact support.',
      credentialNotFound: 'Your main payment details could not be set. Try again or contact support.',
      credentialWrongUser: 'Your main payment details could not be set. Try again or contact support.',
      credentialArchived: 'You cannot set archived payment details as your main ones.',
      actionNotAllowed: 'This action is not allowed. Contact support.',
      default: 'Your main payment details could not be set. Try again or contact support.',
    },
  },
} as const
