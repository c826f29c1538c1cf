export const modals = {
  accountClosed: {
    title: 'Your account is closed',
    informationText: 'You can no longer log in with this account. Contact support if you have any questions.',
  },
  accountInactive: {
    title: 'Your account is inactive',
    informationText: 'You have not used your account for a long time. Contact support to activate it again.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Bank account verified',
    successBody: 'Your bank account has been verified. You can now use it for withdrawals.',
    errorTitle: 'Bank account not verified',
    truelayerErrorBody:
      'Something went wrong while verifying your bank account. Try again later or contact support if the problem persists.',
    verificationFailedErrorBody: 'Your bank did not confirm the verification. Try again or contact support.',
    notBegunErrorBody: 'No verification with your bank is under way. You can start one in your account.',
  },
  depositStatus: {
    success: {
      title: 'Deposit successful',
      informationText: 'The money has been added to your balance.',
      earlierInformationText: 'This is your earlier deposit. The new one was not made, and no bonus was used for it.',
      continuePlaying: 'Continue playing',
    },
    error: {
      title: 'Deposit failed',
      informationText: 'Your deposit was not completed. Try again or contact support if the problem persists.',
      tryAgainButton: 'Try again',
    },
    pending: {
      title: 'Deposit pending',
      informationText: 'Your deposit is being processed. The money will be added to your balance once it is complete.',
    },
  },
  geoBlocked: {
    title: 'Not available in your country',
    informationText:
      'You cannot use this app from your current location.\n\nCountry: {{currentCountry}}\nIP address: {{ip}}',
  },
  ipBlocked: {
    title: 'Access blocked',
    informationText:
      'You cannot use this app from your current IP address. Contact support if you think this is a mistake.',
  },
  linkClashingUser: {
    header: 'You already have an account',
    description:
      'We found an existing account with the same details:\n\nE-mail: {{email}}\nPhone number: {{phoneNumber}}\nNational number: {{nationalNumber}}\n\nDo you want to link your login to this account?',
    confirmButton: 'Link accounts',
    cancelButton: 'Cancel',
  },
  maintenance: {
    title: 'We will be right back',
    informationText: 'We are working on the app. Check back in a little while.',
  },
  needsConsent: {
    title: 'We need your consent',
    informationText: 'Before you can continue at {{tenantName}}, we need your answer to the points below.',
    preferencesTitle: 'Your preferences',
    preferencesDescription: 'Choose how we may contact you.',
    serviceContractsTitle: 'Terms and contracts',
    serviceContractsDescription: 'Read these documents and accept them to continue.',
    acceptText: 'I have read and accept the <a>{{contractName}}</a>',
    submitButton: 'Confirm',
    cancelButton: 'Cancel',
    needsApprovalErrorMessage: 'Accept all the required points to continue.',
    addPhoneNumberAlertTitle: 'Add your phone number',
    addPhoneNumberAlertMessage: 'You want to receive text messages, but we do not have your phone number yet.',
    addPhoneNumberAlertConfirmButton: 'Add phone number',
    addPhoneNumberAlertCancelButton: 'Not now',
    preferenceName: {
      allSms: 'I want to receive promotional text messages',
      bonusMail: 'I want to receive the latest promotions and offers by e-mail',
      newsLetterMail: 'I want to receive news by e-mail',
      unknown: 'I want to receive other messages',
    },
    serviceContract: {
      errorStateHeader: 'Failed to load the contract',
      errorStateInformationText: 'Something went wrong while loading the contract. Try again later or contact support.',
    },
  },
  notAllowedToPlay: {
    title: 'You are not allowed to play',
    informationText: 'You cannot play because {{reason}}.',
    closeButton: 'Close',
  },
  popupNotifications: {
    nextButton: 'Next',
    closeButton: 'Close',
    depositButton: 'Deposit',
    verifyUserIdentityButton: 'Verify your identity',
  },
  tooManyRequests: {
    title: 'Too many requests',
    informationText: 'Your device has sent too many requests in a short time. Wait a moment before you continue.',
    resumeButton: 'Continue',
    cooldownTitle: 'Continue in {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Unsubscribe from our e\u2011mails',
    emailTextInputLabel: 'E-mail address',
    emailTextInputPlaceholder: 'Enter your e-mail address',
    unsubscribeButton: 'Unsubscribe',
    cancelButton: 'Cancel',
    unsubscribeEmailSuccessMessage: 'You have been unsubscribed.',
    unsubscribeFromNotificationResult: {
      unknownError: 'You could not be unsubscribed. Try again later or contact support.',
      wrongCodeError: 'This unsubscribe link is not valid. Use the link in your most recent e-mail.',
      wrongEmailError: 'This is not the e-mail address that the message was sent to.',
    },
  },
} as const
