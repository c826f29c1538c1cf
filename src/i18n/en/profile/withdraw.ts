/**
 * Carries the English text for withdrawing money, from the choice of method and destination
 * through the amount to a final confirmation. Along the way it explains pending requests, the
 * balance that can be withdrawn, and missing verifications. Refusals come in two maps:
 * withdrawalNotAllowedReason explains why withdrawing is not possible, and
 * withdrawalStartedErrorReason explains why an attempted withdrawal failed. The last part warns
 * which bonuses and promotions a withdrawal cancels. Amounts, names and limits are filled in
 * through placeholders, so the sentences hold few fixed figures.
 */
export const withdraw = {
  methodSelectionScreenTitle: 'Withdraw',
  pendingWithdrawalsHeader: 'Pending withdrawals',
  pendingWithdrawalDestinationTitle: 'Destination: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'PIN code: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Cancel',
  cancelPendingWithdrawalSuccessMessage: 'Your withdrawal has been cancelled. {{amount}} is back in your balance.',
  cancelPendingWithdrawalErrorMessage:
    'Your withdrawal could not be cancelled. Try again later or contact support if the problem persists.',
  emailNeedsVerificationNoteTitle: 'Your e-mail address is not verified',
  emailNeedsVerificationNoteBody: 'Verify your e-mail address to be able to withdraw.',
  maxPendingWithdrawalsReachedNoteTitle: 'Limit of pending withdrawals reached',
  maxPendingWithdrawalsReachedNoteBody:
    'You have reached the limit of pending withdrawal requests. To make a new request, cancel one of your pending requests or wait until one has been processed.',
  withdrawableBalance: 'Available to withdraw',
  withdrawableBalanceDescription:
    'This is the amount you can withdraw now. It does not include money that you still need to play through before you can withdraw it.',
  withdrawableBalanceDescriptionKSA:
    'This is the amount you can withdraw now. It does not include your bonus balance or your automatic withdrawal balance.',
  autoWithdrawableBalance: 'Automatic withdrawal balance',
  autoWithdrawableBalanceDescription:
    'This is the amount above your balance limit. Every 24 hours it is withdrawn to one of your active, verified bank accounts.',
  withdrawalMethodsTitle: 'Withdrawal methods',
  withdrawalNotAllowedNoteDescription:
    'You cannot withdraw at the moment. Contact support if you think this is a mistake.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Bank account',
      description: 'A withdrawal takes 24 hours on average, depending on your bank.',
    },
    casino: {
      title: 'Casino',
      description:
        'Choose a casino location. Once your withdrawal is approved, you can collect the cash there right away, which is faster than a withdrawal to your bank account. You need to show an identity document when you collect the cash, and you must be at least 21 years old.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Instant withdrawal',
      description:
        'Instant withdrawals are only possible to verified bank accounts. If you withdraw more than {{maximumInstantAmount}} in total in one day, your withdrawal needs manual approval.',
    },
    creditCard: { title: 'Credit card', description: '' },
    mock: {
      title: 'Mock',
      description: 'This is a mock withdrawal method. No money will be transferred.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verify your e-mail address to withdraw.',
    closedLoopCheckBalance:
      'Your current balance comes from {{lastPaymentMethod}}. Money deposited with that method can only be withdrawn through the same method.',
    closedLoopCheckMethod:
      'This method can only pay out money that was deposited with it, and your current balance comes from {{lastPaymentMethod}}. Withdraw through that method or choose a method without this restriction.',
    userNotOldEnoughToEnterCasino: 'You must be 21 or older to withdraw at a casino.',
    bankAccountNotVerified:
      'Your bank account is not verified. It will be verified when you make your first deposit from it.',
    identityNotVerified: 'Verify your identity to withdraw.',
    domicileNotVerified: 'Verify your address to withdraw.',
    bankAccountMismatch: 'This is not your main bank account. Change your main bank account or contact support.',
    userIsTestUser: 'You are logged in as a test user. Use a regular account to withdraw.',
    noIbanNumberForUser: 'You have not added an IBAN yet. Add a bank account first.',
    userIsUnderInvestigation: 'You cannot withdraw while your account is under investigation.',
    userIsSuspended: 'You cannot withdraw while your account is suspended.',
    maxDailyUsesLimitExceeded: 'You have reached the maximum number of daily uses of this method.',
  },
  unknownLastPaymentMethod: 'an unknown source',
  amountSelectionScreenTitle: 'Withdraw',
  withdrawalMethodHeader: 'Withdrawal method',
  changeMethodButton: 'Change',
  withdrawalFeeCaption: 'Withdrawal fee: {{fee}}%',
  dailyUsesCaption: '{{dailyUsesLeft}}/{{maximumDailyUses}} daily uses left',
  bankAccountOwnerText: 'Account holder: {{name}}',
  bankAccountNumberTextInputLabel: 'Bank account number',
  bankAccountVerificationRequiredNoteTitle: 'Bank account not verified',
  bankAccountVerificationRequiredNoteBody:
    'The bank account you chose is not verified. Verify it to continue with your withdrawal.',
  verifyBankAccountButton: 'Verify bank account',
  addBankAccountButton: 'Add bank account',
  paymentCredentialPickerInputLabel: 'Destination',
  methodSpecificCredentialRequiredNoteTitle: 'Deposit required',
  methodSpecificCredentialRequiredNoteBody:
    'Before you can withdraw to this {{paymentCredentialType}}, you need to make a deposit with it through this payment method.',
  provideMethodSpecificCredentialButton: 'Make a deposit',
  credentialVerificationRequiredNoteTitle: 'Verification required',
  credentialVerificationRequiredNoteBody:
    'The {{paymentCredentialType}} you chose is not verified. Verify it to continue with your withdrawal.',
  verifyCredentialButton: 'Verify {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'No payment details found',
  noPaymentCredentialsNoteBody: 'Add your payment details to withdraw through this payment method.',
  addPaymentCredentialButton: 'Add payment details',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Request a withdrawal',
  amountTextInputLabel: 'Amount',
  amountInputAccessibilityLabel: 'Withdrawal amount',
  amountValidation: {
    required: 'Enter the amount you want to withdraw.',
    balance: 'You cannot withdraw more than your current withdrawable balance ({{withdrawableCash}}).',
    minAmount: 'The minimum withdrawal is {{amount}}.',
    maxAmount: 'The maximum withdrawal is {{amount}}.',
  },
  processPaymentButton: 'Withdraw',
  withdrawalSuccessMessage: '{{amount}} has been withdrawn from your balance.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Your withdrawal failed because your balance is too low.',
    bankAccountNumberInvalid: 'Your withdrawal failed because the bank account number is not valid.',
    casinoIdInvalid: 'Your withdrawal failed because this casino is not valid. Choose another casino.',
    dailyWithdrawToWalletLimitExceeded: 'Your withdrawal failed because it exceeds the daily withdrawal limit.',
    lessThanMinimumAmount: 'Your withdrawal failed because the amount is below the minimum.',
    moreThanMaximumAmount: 'Your withdrawal failed because the amount is above the maximum.',
    unknown: 'Your withdrawal failed. Try again later or contact support.',
    withdrawableLimitExceeded: 'Your withdrawal failed because the amount is higher than your withdrawable balance.',
    withdrawalMethodNotAllowed: 'Your withdrawal failed because you cannot use this withdrawal method.',
    notAllowedByAuthority: 'Your withdrawal failed because the gambling regulator does not allow it.',
    emailNotVerified: 'Your withdrawal failed. Verify your e-mail address to withdraw.',
    userNotOldEnoughToEnterCasino: 'Your withdrawal failed. You must be 21 or older to withdraw at a casino.',
    closedLoopCheckBalance:
      'Your withdrawal failed. Your current balance comes from {{lastPaymentMethod}}. Money deposited with that method can only be withdrawn through the same method.',
    closedLoopCheckMethod:
      'Your withdrawal failed. This method can only pay out money that was deposited with it, and your current balance comes from {{lastPaymentMethod}}. Withdraw through that method or choose a method without this restriction.',
    bankAccountNotVerified:
      'Your withdrawal failed because your bank account is not verified. It will be verified when you make your first deposit from it.',
    identityNotVerified: 'Your withdrawal failed. Verify your identity to withdraw.',
    domicileNotVerified: 'Your withdrawal failed. Verify your address to withdraw.',
    bankAccountMismatch:
      'Your withdrawal failed because this is not your main bank account. Change your main bank account or contact support.',
    userIsTestUser:
      'Your withdrawal failed because you are logged in as a test user. Use a regular account to withdraw.',
    noIbanNumberForUser: 'Your withdrawal failed because you have not added an IBAN yet. Add a bank account first.',
    paymentMethodIdMissingEnum: 'Your withdrawal failed because this withdrawal method is not supported at the moment.',
    withdrawalMethodNotFound: 'Your withdrawal failed because this withdrawal method is not available at the moment.',
    fraudAttemptDetected: 'Your withdrawal was stopped because of possible fraud. Contact support.',
    userIsUnderInvestigation: 'Your withdrawal failed. You cannot withdraw while your account is under investigation.',
    userIsSuspended: 'Your withdrawal failed. You cannot withdraw while your account is suspended.',
    dailyWithdrawalLimitExceeded: 'Your withdrawal failed because it exceeds your daily withdrawal limit.',
    weeklyWithdrawalLimitExceeded: 'Your withdrawal failed because it exceeds your weekly withdrawal limit.',
    monthlyWithdrawalLimitExceeded: 'Your withdrawal failed because it exceeds your monthly withdrawal limit.',
    dailyUsesPaymentMethodLimitExceeded:
      'Your withdrawal failed because you have reached the maximum number of daily uses of this method.',
    initFailed: 'Your withdrawal could not be started. Try again later or contact support if the problem persists.',
    paymentCredentialNotVerified: 'Your withdrawal failed. Verify your payment details to use them for withdrawals.',
    invalidPaymentCredential: 'Your withdrawal failed because the payment details you chose are not valid.',
    maxPendingWithdrawalsReached:
      'You have reached the limit of pending withdrawal requests. To make a new request, cancel one of your pending requests or wait until one has been processed.',
    maxPendingWithdrawalsReachedNoCancellation:
      'You have reached the limit of pending withdrawal requests. You can make a new request once one of them has been processed.',
  },
  completeWithdrawScreenTitle: 'Complete withdrawal',
  completeWithdrawTitle: 'Complete withdrawal?',
  completeWithdrawNoteTitle: 'Please note',
  completeWithdrawGenericCancellationTitle: 'Attention',
  completeWithdrawGenericCancellationDescription:
    'If you request a withdrawal, all your active bonuses and promotions will be cancelled.',
  playthroughBonusesLabel: 'Bonuses',
  depositBonusesLabel: 'Deposit bonuses',
  totalPotentialCreditsLostLabel: 'Total potential credits lost: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Continue with withdrawal',
  completeWithdrawErrorStateHeader: 'Please note',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'up to <0>{{amount}}</0>',
  keepBenefitsButton: 'Keep my {{loyaltyProgramName}} benefits',
  completeWithdrawErrorStateInformationText:
    'We could not load your active promotions. If you withdraw, ALL your active and available promotions will still be cancelled.',
  completeWithdrawNoteBody:
    'If you continue with this withdrawal, all your active and available {{loyaltyProgramName}} benefits will be cancelled. You will lose <0>{{amount}}</0> of potential credits.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'If you continue with this withdrawal, all your active and available {{loyaltyProgramName}} benefits will be cancelled. You will lose <0>{{amount}}</0> of potential credits and your promotions in the {{loyaltyProgramName}} shop.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'If you continue with this withdrawal, all your active and available {{loyaltyProgramName}} benefits will be cancelled. You will no longer be able to use your promotions in the {{loyaltyProgramName}} shop.',
  purchaseKeysLabel: 'Unlocked shop items',
  bankAccountVerificationNotFoundNoteTitle: 'Bank account not found',
  bankAccountVerificationNotFoundNoteBody: 'We could not find a bank account with the IBAN {{iban}}. Contact support.',
  missionsLabel: 'Missions',
  vouchersLabel: 'Vouchers',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Sports promotions',
} as const
