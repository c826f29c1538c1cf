import { closeAccount } from './closeAccount'
import { currentBankAccount } from './currentBankAccount'

export const settings = {
  notificationListItemTitle: 'Известия',
  themeListItemTitle: 'Тема',
  passwordListItemTitle: 'Смяна на паролата',
  closeAccountListItemTitle: 'Закриване на профила',
  closeAccountLinkTitle: 'Закрий профила ми',
  serviceContractsItemTitle: 'Договори за услуги',
  serviceContractsHistoryTitle: 'История: {{serviceContractName}}',
  notifications: {
    onMarketingBlacklistNoteTitle: 'Обърнете внимание:',
    onMarketingBlacklistNoteBody:
      'Профилът Ви е изключен от всички маркетингови съобщения. Ако смятате, че това е грешка, свържете се с поддръжката.',
    pushNotificationsInformationText:
      'Push известията Ви информират за промени в профила Ви и за промоции. Можете да ги управлявате в настройките на приложението на устройството си.',
    pushNotificationsListItemTitle: 'Push известия',
    pushNotificationsChannelName: 'Push известия',
    addPhoneNumberNoteTitle: 'Добавете телефонния си номер',
    addPhoneNumberNoteDescription: 'За да получавате SMS съобщения, трябва да добавите телефонен номер.',
    addPhoneNumberButton: 'Добави телефонен номер',
    notificationPreferenceName: {
      unknown: {
        title: 'Други',
        description: '',
      },
      newsLetterMail: {
        title: 'Бюлетини',
        description: 'Искам да получавам новини по имейл.',
      },
      bonusMail: {
        description: 'Искам да научавам за най-новите промоции и оферти по имейл.',
        title: 'Промоции',
      },
      allSms: {
        title: 'Промоционални SMS съобщения',
        description: 'Искам да получавам промоционални SMS съобщения.',
      },
    },
    communicationLanguage: {
      title: 'Език за комуникация',
      description:
        'Използваме този език за важни новини и известия. Можете да промените предпочитанието си по всяко време.',
      changeLanguageErrorMessage: 'Възникна проблем при промяната на езика Ви за комуникация.',
    },
  },
  theme: {
    lightThemeLabel: 'Светла',
    darkThemeLabel: 'Тъмна',
    autoThemeLabel: 'Авто',
  },
  closeAccount,
  serviceContracts: {
    showHistoryLink: 'Покажи историята',
    contractVersionLabel: 'Версия на договора',
    showContractLink: 'Покажи договора',
    serviceContractsTitle: 'Договори за услуги',
    serviceContractsDescription: 'Тук можете да видите договорите за услуги, които сте приели досега.',
    serviceContractsHistoryDescription:
      'Тук можете да прегледате договорите „{{serviceContractName}}“, които сте приели досега.',
  },
  password: {
    loginEmailNoteTitle: 'Имейлът Ви за вход',
    loginEmailNoteBody: 'За да влезете с имейл и парола, използвайте този имейл: <bold>{{email}}</bold>',
    passwordInputLabel: 'Текуща парола',
    passwordInputPlaceholder: 'Текуща парола',
    newPasswordInputLabel: 'Нова парола',
    newPasswordInputPlaceholder: 'Нова парола',
    confirmPasswordInputLabel: 'Потвърдете новата парола',
    confirmPasswordInputPlaceholder: 'Нова парола',
    changePasswordButton: 'Смени паролата',
    addPasswordButton: 'Добави парола',
    changePasswordSuccessMessage: 'Паролата Ви е сменена.',
    addPasswordSuccessMessage: 'Към профила Ви е добавена парола.',
    addPasswordErrorType: {
      userNotFound:
        'Възникна проблем при търсенето на профила Ви. Опитайте отново по-късно или се свържете с поддръжката.',
      invalidEmail: 'Този имейл адрес не е валиден.',
      emailAlreadyUsed: 'Този имейл адрес вече се използва.',
      auth0UserAlreadyHasDbConnection:
        'Профилът Ви вече има парола. Опитайте да влезете отново или се свържете с поддръжката.',
      auth0UpdateFailed:
        'Възникна проблем при добавянето на паролата Ви. Опитайте отново по-късно или се свържете с поддръжката.',
      weakPassword: 'Паролата Ви е твърде слаба. Изберете по-силна.',
    },
    changePasswordBadRequestType: {
      unknown: 'Възникна проблем. Свържете се с поддръжката.',
      confirmPasswordDoesNotMatch: 'Паролите трябва да съвпадат.',
      auth0UserHasNoDatabaseIdentity:
        'Възникна проблем при смяната на паролата Ви. Опитайте да влезете отново или се свържете с поддръжката.',
      weakPassword: 'Паролата Ви не е достатъчно силна.',
      auth0UpdateFailed:
        'Възникна проблем при смяната на паролата Ви. Опитайте отново по-късно или се свържете с поддръжката.',
      emptyPassword: 'Паролата Ви не може да е празна.',
      passwordTooShort: 'Паролата Ви е твърде кратка.',
      passwordMustContainUpperCase: 'Паролата Ви трябва да съдържа поне една главна буква.',
      passwordMustContainLowerCase: 'Паролата Ви трябва да съдържа поне една малка буква.',
      passwordMustContainDigit: 'Паролата Ви трябва да съдържа поне една цифра.',
      passwordMustContainSymbol: 'Паролата Ви трябва да съдържа поне един символ.',
      auth0UserLinkNotFound:
        'Възникна проблем при търсенето на профила Ви. Опитайте отново по-късно или се свържете с поддръжката.',
    },
  },
  socialAccountsListItemTitle: 'Свързани профили',
  socialAccounts: {
    informationText: 'Свържете профилите си, за да спестите време и да влизате с един клик.',
    connectButton: 'Свържи',
    connectedLabel: 'Свързан',
    linkSocialAccountSuccessMessage: 'Профилът Ви вече е свързан с {{provider}}.',
    privacyPolicyCaption:
      'Личните Ви данни остават поверителни. Не ги споделяме с други без изричното Ви съгласие, както е описано в нашата <0>декларация за поверителност</0>.',
    setUpPasswordTitle: 'Задайте парола',
    setUpPasswordInformationText:
      'Регистрирахте се чрез друга услуга, например itsme? Съветваме Ви да добавите парола, в случай че загубите достъп до нея.',
    setUpPasswordButton: 'Добави парола',
    disconnectButton: 'Прекъсни',
    cancelButton: 'Отказ',
    disconnectAlertTitle: 'Прекъсване на връзката с {{identityProviderName}}',
    disconnectAlertDescription:
      'Наистина ли искате да прекъснете връзката с профила си в {{identityProviderName}}? Вече няма да можете да влизате с него.',
    disconnectSuccessMessage: 'Връзката с профила Ви в {{identityProviderName}} е прекъсната.',
    disconnectErrorMessage: 'Връзката с профила Ви не беше прекъсната.',
  },
  currentBankAccountListItemTitle: 'Текуща банкова сметка',
  currentBankAccount,
}
