import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'When you activate one-click payments, your payment details are stored securely so that your next deposits take a single click. Stored deposits need no further authentication.'
const ownAccount =
  'You are responsible for making one-click deposits from your own bank account. Withdrawals only go to that same account.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Use my previous bank account',
  methodSelectionScreenTitle: 'Deposit',
  lastDepositMethodHeader: 'Last deposit method',
  quickDepositButton: 'Quick deposit',
  editAmountButtonAccessibilityLabel: 'Edit the deposit amount',
  depositLimitReachedNoteDescription: 'You have reached your deposit limit.',
  depositLimitReachedNoteButton: 'View your limits',
  depositLimitReachedWithAmountNoteDescription:
    'You have reached your deposit limit. You can deposit {{amount}} from {{dateTime}}.',
  depositNotAllowedNoteDescription:
    'You cannot make a deposit at the moment. Contact support if you think this is a mistake.',
  depositNotAllowedNoteButton: 'Contact support',
  netDepositLimitReachedNoteDescription: 'You have reached your net deposit limit.',
  netDepositLimitReachedNoteButton: 'View your limits',
  balanceLimitReachedNoteDescription: 'You have reached your balance limit.',
  balanceLimitReachedNoteButton: 'Change balance limit',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'You have reached your balance limit. To continue playing you need to request a withdrawal.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Request a withdrawal',
  netDepositLimitInfo: {
    header: 'Net deposit limit',
    errorStateHeader: 'Failed to load the net deposit limit',
    errorStateInformationText:
      'Something went wrong while loading the net deposit limit. Try again later or contact support if the problem persists.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Your current balance comes from {{lastPaymentMethod}}, which has a closed-loop restriction. Keep depositing with that method or withdraw the money first.',
    closedLoopCheckMethod:
      'This method has a closed-loop restriction and your current balance comes from {{lastPaymentMethod}}. Withdraw the money first or choose a method without this restriction.',
    mainAccountNotConfigured: 'Your main bank account is not set. Check your settings.',
    dailyUsesPaymentMethodLimitExceeded: 'You have used this method the maximum number of times for today.',
    mainAccountNotVerified: 'Your main bank account is not verified. Make your first deposit with iDEAL to verify it.',
  },
  unknownLastPaymentMethod: 'an unknown source',
  amountSelectionScreenTitle: 'Choose an amount',
  methodDepositHeader: '{{methodName}} deposit',
  paymentMethodHeader: 'Payment method',
  changeMethodButton: 'Change method',
  otherDepositMethodsHeader: 'Other deposit methods',
  oneClickDepositHeader: 'One-click deposit',
  fastAndEasyStamp: 'Fast and easy',
  preferDepositingInPersonLabel: 'Would you rather deposit in person?',
  findACasinoLink: 'Find a casino',
  amountInput: {
    inputAccessibilityLabel: 'Deposit amount',
    decreaseAmountAccessibilityLabel: 'Decrease the amount',
    increaseAmountAccessibilityLabel: 'Increase the amount',
  },
  codeTextInputLabel: 'Code',
  verificationCodeTextInputLabel: 'Verification code',
  walletIdTextInputLabel: 'Wallet ID',
  amountHeader: 'Amount',
  spainStaticBankTransfer: {
    recipientLabel: 'Recipient',
    ibanLabel: 'IBAN (bank account number)',
    copySuccess: '{{text}} was copied to your clipboard.',
    copyError: 'Copying to your clipboard failed.',
    descriptionLabel: 'Description',
    bankTransferDetailsHeader: 'Bank transfer details',
    transferInstructions: 'Transfer the amount of your choice from your bank account to:',
    copyButtonAccessibilityLabel: 'Copy {{label}} to the clipboard',
    noteTitle: 'Note:',
    noteUsername:
      'Put your <b>username</b> and your <b>identification number</b> in the description of the transfer, so that we can process it faster.',
    noteMinimumAmount: 'The minimum amount of a bank transfer is <b>€10</b>.',
    noteNotInstant: 'This is not an instant deposit. Transfers received during the week are credited the next day.',
    noteWeekends: 'Transfers made at weekends or on holidays are credited on the next working day.',
    noteOwnAccount: 'Your account will be blocked if you pay with a method that belongs to somebody else.',
    depositLimitLeftRowLabel: 'Left of your {{period, lowercase}} deposit limit',
  },
  amountPlaceholder: 'Amount',
  depositButton: 'Deposit',
  amountValidation: {
    required: 'Choose the amount you want to deposit',
    minimumDepositAmount: 'The minimum deposit is {{amount}}',
    depositLimit:
      'You can deposit at most {{amount}} because of your {{period}} deposit limit. <a>Change your deposit limit</a>',
    netDepositLimit: 'You can deposit at most {{amount}} because of your {{period}} net deposit limit',
    balanceLimit: 'You can deposit at most {{amount}} before you reach your balance limit',
    maximumDepositAmount: 'The maximum deposit is {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Bank account verification required',
  bankAccountVerificationRequiredNoteBody:
    'The bank account you chose is not verified yet. Verify it to use one-click payments.',
  verifyBankAccountButton: 'Verify now',
  depositNotAllowedTitle: 'Your deposit cannot be processed',
  bankAccountUnverifiedConfirmButton: 'Verify my bank account',
  paymentCredentialsUnverifiedConfirmButton: 'Check my payment details',
  bankAccountUnverifiedCancelButton: 'Cancel',
  processOneClickPaymentButton: 'One-click deposit',
  activateOneClickButton: 'Activate one-click payments',
  makeFirstDepositButton: 'Make your first deposit',
  oneClickPaymentHeader: 'One-click payments',
  oneClickPaymentInfoButtonAccessibilityLabel: 'More about one-click payments',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Your payment details are stored securely for one-click payments without further authentication. <b>Please note:</b> deposits must come from your own bank account. For your security, withdrawals only go to that same account.',
  chooseAccountHeader: 'Choose an account',
  bankAccountNumberTextInputLabel: 'Bank account number',
  otherBankAccountLabel: 'Another bank account',
  activateOneClickErrorMessage:
    'You cannot add new payment details now because this method has a closed-loop restriction. Activate one-click payments again to use them again.',
  activateOneClickNoteTitle: 'Please note',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'You need to activate one-click payments again for your new bank account.',
  oneClickDetailsKeptLabel: 'Your payment details are kept for one-click deposits.',
  oneClickNoteBody: `${storedDetails} <b>Please note:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonuses',
  header: 'Deposit money into your account',
} as const
