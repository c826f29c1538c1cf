export const currentBankAccount = {
  header: 'Set your current bank account',
  informationText: 'Choose the bank account that is shown as your main account for deposits and withdrawals.',
  addNewBankAccountButton: 'Add a new bank account',
  confirmationOkayButton: 'OK',
  confirmationCancelButton: 'Cancel',
  errorStateTitle: 'Failed to load the bank accounts',
  errorStateInformationText:
    'Something went wrong while loading the bank accounts. Try again later or contact support if the problem persists.',
  errors: {
    invalidIban: 'This IBAN is not valid or its country is not supported.',
    missingBankAccountId: 'The ID of the bank account is missing.',
    invalidAccountHolderName: 'The name of the account holder is not valid.',
    noUserVerification: 'The documents for your verification are missing.',
    missingArchiveReason: 'The reason for removing the bank account is missing.',
    currentBankAccount: 'This is already your current bank account.',
  },
  updateMainBankAccountErrorMessage:
    'Something went wrong while updating your main account. Try again or contact support.',
  updateMainBankAccountSuccessMessage: 'Your main bank account was updated.',
  addNewBankAccountErrorMessage: 'Something went wrong while adding your bank account. Try again or contact support.',
  noteTitle: 'Please note: ',
  displayedAsMainNoteBody: 'This account will be shown as your main account for deposits and withdrawals.',
  depositToConfirmNoteBody:
    'Your first deposit from this account confirms it. You cannot withdraw money to accounts that are not confirmed.',
  makeDepositButton: 'Make a deposit',
  bankAccountNotVerifiedNoteBody:
    'Your current bank account is not verified. Make a deposit from {{iban}} to confirm it: we only accept deposits from this IBAN. Do you need to update your bank details?',
  visitBankAccountSettingsButton: 'Check my bank account',
  visitPaymentCredentialsButton: 'Check my payment details',
  confirmationAlertTitle: 'Change current bank account to {{iban}}',
  confirmationAlertDescription:
    'You are about to change your main bank account to <b>{{iban}}</b>. It will be shown as your main account for deposits and withdrawals.',
} as const
