/*
 * Assembles the English texts for the profile settings: notifications, theme, service contracts,
 * password, linked accounts, closing the account and the current bank account. The list item
 * titles sit at the top level, and the screens behind them have nested groups, two of which are
 * imported from sibling modules and placed under their own names. Error and preference groups are
 * keyed by code, so a lookup goes from the group to the code and then to the sentence. Tokens in
 * double braces and tags such as <bold> or <0> are literal text here and must be kept when the
 * wording changes.
 */
import { closeAccount } from './closeAccount'
import { currentBankAccount } from './currentBankAccount'

/**
 * Adding a first password and changing an existing one have separate error maps. They share the
 * codes weakPassword and auth0UpdateFailed but word them differently, so the lookup has to use the
 * map of the operation that failed. A new password like "abc1!" has no capital and fits
 * passwordMustContainUpperCase, while passwordTooShort names no minimum length. Linking an account
 * fills {{provider}}, but the disconnect texts use {{identityProviderName}}, so the two cannot
 * share one set of values. {{serviceContractName}} opens the history title and stands mid-sentence
 * in the history description, so it must read well in both places. Preference entries need a title
 * and a description, whose order does not matter.
 */
export const settings = {
  notificationListItemTitle: 'Notifications',
  themeListItemTitle: 'Theme',
  passwordListItemTitle: 'Change password',
  closeAccountListItemTitle: 'Close account',
  closeAccountLinkTitle: 'Close my account',
  serviceContractsItemTitle: 'Service contracts',
  serviceContractsHistoryTitle: '{{serviceContractName}} history',
  notifications: {
    onMarketingBlacklistNoteTitle: 'Please note:',
    onMarketingBlacklistNoteBody:
      'You are on a blacklist for all marketing communication. Contact support if you think this is a mistake.',
    pushNotificationsInformationText:
      'Push notifications tell you about changes to your account and about promotions. You can manage them in the app settings of your device.',
    pushNotificationsListItemTitle: 'Push notifications',
    pushNotificationsChannelName: 'Push notifications',
    addPhoneNumberNoteTitle: 'Add your phone number',
    addPhoneNumberNoteDescription: "It's required to add a phone number in order to receive text messages.",
    addPhoneNumberButton: 'Add phone number',
    notificationPreferenceName: {
      unknown: {
        title: 'Other',
        description: '',
      },
      newsLetterMail: {
        title: 'Newsletters',
        description: 'I want to receive news by e-mail.',
      },
      bonusMail: {
        description: 'I want to hear about the latest promotions and offers by e-mail.',
        title: 'Promotions',
      },
      allSms: {
        title: 'Promotional text messages',
        description: 'I want to receive promotional text messages.',
      },
    },
    communicationLanguage: {
      title: 'Language of communication',
      description:
        'We use this language for important updates and notifications. You can change your preference at any time.',
      changeLanguageErrorMessage: 'Something went wrong while updating your language of communication.',
    },
  },
  theme: {
    lightThemeLabel: 'Light',
    darkThemeLabel: 'Dark',
    autoThemeLabel: 'Auto',
  },
  closeAccount,
  serviceContracts: {
    showHistoryLink: 'Show history',
    contractVersionLabel: 'Contract version',
    showContractLink: 'Show contract',
    serviceContractsTitle: 'Service contracts',
    serviceContractsDescription: 'Here you can see the service contracts you signed in the past.',
    serviceContractsHistoryDescription:
      'Here you can look up the {{serviceContractName}} service contracts you signed in the past.',
  },
  password: {
    loginEmailNoteTitle: 'Your login e-mail',
    loginEmailNoteBody: 'To log in with your e-mail and password, use this e-mail: <bold>{{email}}</bold>',
    passwordInputLabel: 'Current password',
    passwordInputPlaceholder: 'Current password',
    newPasswordInputLabel: 'New password',
    newPasswordInputPlaceholder: 'New password',
    confirmPasswordInputLabel: 'Confirm new password',
    confirmPasswordInputPlaceholder: 'New password',
    changePasswordButton: 'Change password',
    addPasswordButton: 'Add password',
    changePasswordSuccessMessage: 'Your password was changed.',
    addPasswordSuccessMessage: 'A password was added to your account.',
    addPasswordErrorType: {
      userNotFound: 'Something went wrong while looking up your account. Try again later or contact support.',
      invalidEmail: 'This e-mail address is not valid.',
      emailAlreadyUsed: 'This e-mail address is already in use.',
      auth0UserAlreadyHasDbConnection: 'Your account already has a password. Try to log in again or contact support.',
      auth0UpdateFailed: 'Something went wrong while adding your password. Try again later or contact support.',
      weakPassword: 'Your password is too weak. Choose a stronger one.',
    },
    changePasswordBadRequestType: {
      unknown: 'Something went wrong. Contact support.',
      confirmPasswordDoesNotMatch: 'The passwords must match.',
      auth0UserHasNoDatabaseIdentity:
        'Something went wrong while changing your password. Try to log in again or contact support.',
      weakPassword: 'Your password is not strong enough.',
      auth0UpdateFailed: 'Something went wrong while changing your password. Try again later or contact support.',
      emptyPassword: 'Your password cannot be empty.',
      passwordTooShort: 'Your password is too short.',
      passwordMustContainUpperCase: 'Your password must contain at least one upper-case letter.',
      passwordMustContainLowerCase: 'Your password must contain at least one lower-case letter.',
      passwordMustContainDigit: 'Your password must contain at least one number.',
      passwordMustContainSymbol: 'Your password must contain at least one symbol.',
      auth0UserLinkNotFound: 'Something went wrong while looking up your account. Try again later or contact support.',
    },
  },
  socialAccountsListItemTitle: 'Linked accounts',
  socialAccounts: {
    informationText: 'Link your accounts to save time and log in with a single click.',
    connectButton: 'Connect',
    connectedLabel: 'Connected',
    linkSocialAccountSuccessMessage: 'Your profile is now linked with {{provider}}.',
    privacyPolicyCaption:
      'Your personal data stays confidential. We do not share it with others without your explicit consent, as described in our <0>privacy statement</0>.',
    setUpPasswordTitle: 'Set up a password',
    setUpPasswordInformationText:
      'Did you register through another service, such as itsme? Then we advise you to add a password, in case you lose access to that service.',
    setUpPasswordButton: 'Add a password',
    disconnectButton: 'Disconnect',
    cancelButton: 'Cancel',
    disconnectAlertTitle: 'Disconnect from {{identityProviderName}}',
    disconnectAlertDescription:
      'Are you sure you want to disconnect your {{identityProviderName}} account? You will no longer be able to log in with it.',
    disconnectSuccessMessage: 'Your {{identityProviderName}} account was disconnected.',
    disconnectErrorMessage: 'Your account could not be disconnected.',
  },
  currentBankAccountListItemTitle: 'Current bank account',
  currentBankAccount,
} as const
