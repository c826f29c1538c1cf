export const modals = {
  accountClosed: {
    title: 'Профилът Ви е закрит',
    informationText: 'Вече не можете да влизате с този профил. Ако имате въпроси, свържете се с поддръжката.',
  },
  accountInactive: {
    title: 'Профилът Ви е неактивен',
    informationText: 'Не сте използвали профила си дълго време. Свържете се с поддръжката, за да го активирате отново.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Банковата сметка е потвърдена',
    successBody: 'Банковата Ви сметка е потвърдена. Вече можете да я използвате за теглене.',
    errorTitle: 'Банковата сметка не е потвърдена',
    truelayerErrorBody:
      'Възникна проблем при потвърждаването на банковата Ви сметка. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
    verificationFailedErrorBody: 'Банката Ви не потвърди верификацията. Опитайте отново или се свържете с поддръжката.',
    notBegunErrorBody: 'В момента няма започнато потвърждаване чрез банката Ви. Можете да започнете от профила си.',
  },
  depositStatus: {
    success: {
      title: 'Успешен депозит',
      informationText: 'Парите са добавени към баланса Ви.',
      earlierInformationText:
        'Това е предишният Ви депозит. Новият не беше направен и за него не беше използван бонус.',
      continuePlaying: 'Продължи играта',
    },
    error: {
      title: 'Неуспешен депозит',
      informationText:
        'Депозитът Ви не беше завършен. Опитайте отново или се свържете с поддръжката, ако проблемът продължава.',
      tryAgainButton: 'Опитай отново',
    },
    pending: {
      title: 'Депозитът се обработва',
      informationText: 'Обработваме депозита Ви. Парите ще бъдат добавени към баланса Ви, щом обработката приключи.',
    },
  },
  geoBlocked: {
    title: 'Недостъпно във Вашата държава',
    informationText:
      'Не можете да използвате приложението от текущото си местоположение.\n\nДържава: {{currentCountry}}\nIP адрес: {{ip}}',
  },
  ipBlocked: {
    title: 'Достъпът е блокиран',
    informationText:
      'Не можете да използвате приложението от текущия си IP адрес. Ако смятате, че това е грешка, свържете се с поддръжката.',
  },
  linkClashingUser: {
    header: 'Вече имате профил',
    description:
      'Намерихме съществуващ профил със същите данни:\n\nИмейл: {{email}}\nТелефонен номер: {{phoneNumber}}\nНационален номер: {{nationalNumber}}\n\nИскате ли да свържете входа си с този профил?',
    confirmButton: 'Свържи профилите',
    cancelButton: 'Отказ',
  },
  maintenance: {
    title: 'Връщаме се скоро',
    informationText: 'Работим по приложението. Проверете отново след малко.',
  },
  needsConsent: {
    title: 'Нужно ни е Вашето съгласие',
    informationText: 'Преди да продължите в {{tenantName}}, трябва да отговорите на въпросите по-долу.',
    preferencesTitle: 'Вашите предпочитания',
    preferencesDescription: 'Изберете как можем да се свързваме с Вас.',
    serviceContractsTitle: 'Условия и договори',
    serviceContractsDescription: 'Прочетете тези документи и ги приемете, за да продължите.',
    acceptText: 'Прочетох и приемам <a>{{contractName}}</a>',
    submitButton: 'Потвърди',
    cancelButton: 'Отказ',
    needsApprovalErrorMessage: 'Приемете всички задължителни точки, за да продължите.',
    addPhoneNumberAlertTitle: 'Добавете телефонния си номер',
    addPhoneNumberAlertMessage: 'Искате да получавате SMS съобщения, но все още нямаме телефонния Ви номер.',
    addPhoneNumberAlertConfirmButton: 'Добави телефонен номер',
    addPhoneNumberAlertCancelButton: 'Не сега',
    preferenceName: {
      allSms: 'Искам да получавам промоционални SMS съобщения',
      bonusMail: 'Искам да получавам най-новите промоции и оферти по имейл',
      newsLetterMail: 'Искам да получавам новини по имейл',
      unknown: 'Искам да получавам други съобщения',
    },
    serviceContract: {
      errorStateHeader: 'Договорът не се зареди',
      errorStateInformationText:
        'Възникна проблем при зареждането на договора. Опитайте отново по-късно или се свържете с поддръжката.',
    },
  },
  notAllowedToPlay: {
    title: 'Нямате право да играете',
    informationText: 'Не можете да играете, защото {{reason}}.',
    closeButton: 'Затвори',
  },
  popupNotifications: {
    nextButton: 'Напред',
    closeButton: 'Затвори',
    depositButton: 'Депозит',
    verifyUserIdentityButton: 'Потвърди самоличността',
  },
  tooManyRequests: {
    title: 'Твърде много заявки',
    informationText:
      'Устройството Ви изпрати твърде много заявки за кратко време. Изчакайте малко, преди да продължите.',
    resumeButton: 'Продължи',
    cooldownTitle: 'Продължете след {{count}} с',
  },
  unsubscribeEmail: {
    title: 'Отписване от имейлите ни',
    emailTextInputLabel: 'Имейл адрес',
    emailTextInputPlaceholder: 'Въведете имейл адреса си',
    unsubscribeButton: 'Отпиши ме',
    cancelButton: 'Отказ',
    unsubscribeEmailSuccessMessage: 'Отписахме Ви.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Не успяхме да Ви отпишем. Опитайте отново по-късно или се свържете с поддръжката.',
      wrongCodeError: 'Тази връзка за отписване не е валидна. Използвайте връзката в най-новия си имейл.',
      wrongEmailError: 'Това не е имейл адресът, на който е изпратено съобщението.',
    },
  },
}
