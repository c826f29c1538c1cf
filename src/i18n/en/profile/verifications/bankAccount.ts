/**
 * Covers the English wording for bank accounts: adding one by form or through the bank, uploading
 * proof, and removing one. Sending the form does not verify the account, since the description
 * announces that as a later step. Keys say archive where the player reads "remove", and both the
 * question and the success message need {{bankAccountNumber}}. The main account is refused for
 * removal until another one takes its place, which has its own error text. Paragraph breaks are
 * escapes inside the strings, \r\n in informationText and \n in addBankAccountDescription, so code
 * that splits on line breaks must accept both. The note uses double quotes because its text
 * contains an apostrophe.
 */
export const bankAccount = {
  addBankAccountDescription:
    'To add a new bank account, fill in the details below. They must match your bank card or bank statement, so that we can process your request correctly.\n\nOnce you have sent the form, our staff will start the verification. This happens in a later step.',
  addBankAccountNote:
    "The account holder's name must be exactly the same as on the bank card or bank statement. Incorrect details may delay your request or cause it to be refused.",
  ibanTextInputLabel: 'IBAN number',
  archiveBankAccountDescription:
    'You are about to remove the bank account {{bankAccountNumber}}. Tell us why you want to remove it.',
  reasonTextInputLabel: 'Reason',
  archiveBankAccountButton: 'Remove bank account',
  archiveBankAccountSuccessMessage: 'The bank account {{bankAccountNumber}} has been removed.',
  archiveMainBankAccountErrorMessage: 'This is your main bank account. Make another one your main account first.',
  accountHolderNameTextInputLabel: 'Account holder',
  addBankAccountButton: 'Add bank account',
  selectionEmptyStateTitle: 'No documents are needed at the moment',
  filePickerTitle: 'Bank statement',
  filePickerCaption: 'Choose an image',
  updateButton: 'Send',
  uploadVerificationFileSuccessMessage:
    'Your bank account verification has been sent. Please wait while we review your documents.',
  cancelButton: 'Cancel',
  informationText:
    'You can use a photo of your bank card or a bank identity certificate (RIB). All information must be clearly visible.\r\n\r\nIf you use your bank card, hide the CVC number.',
  verifyWithBankTitle: 'Verify with your bank',
  instantlyVerifiedText: 'Verified instantly',
  easyToUseText: 'Easy to use',
  extraSecureText: 'Extra secure',
  verifyWithBankButton: 'Verify with your bank',
  addNewBankAccountTitle: 'Add a new bank account',
  addNewBankAccountDescription:
    'Add a new bank account by confirming your identity securely. Follow the steps to confirm your details and link the account.',
  addNewBankAccountButton: 'Add new bank account',
} as const
