export const modals = {
  accountClosed: {
    title: 'Ваш акаунт закрито',
    informationText: 'Увійти в цей акаунт більше не можна. Якщо маєте запитання, зв’яжіться з підтримкою.',
  },
  accountInactive: {
    title: 'Ваш акаунт неактивний',
    informationText: 'Ви довго не користувалися своїм акаунтом. Щоб знову його активувати, зв’яжіться з підтримкою.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Банківський рахунок підтверджено',
    successBody: 'Ваш банківський рахунок підтверджено. Тепер на нього можна виводити кошти.',
    errorTitle: 'Банківський рахунок не підтверджено',
    truelayerErrorBody:
      'Під час верифікації вашого банківського рахунку сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
    verificationFailedErrorBody: 'Ваш банк не підтвердив верифікацію. Спробуйте ще раз або зв’яжіться з підтримкою.',
    notBegunErrorBody: 'Зараз верифікація через ваш банк не триває. Її можна почати у вашому акаунті.',
  },
  depositStatus: {
    success: {
      title: 'Баланс поповнено',
      informationText: 'Гроші зараховано на ваш баланс.',
      earlierInformationText: 'Це ваш попередній депозит. Новий не внесено, і бонус для нього не використано.',
      continuePlaying: 'Грати далі',
    },
    error: {
      title: 'Не вдалося поповнити баланс',
      informationText:
        'Ваш депозит не завершено. Спробуйте ще раз або зв’яжіться з підтримкою, якщо проблема не зникне.',
      tryAgainButton: 'Спробувати ще раз',
    },
    pending: {
      title: 'Депозит в обробці',
      informationText: 'Ваш депозит обробляється. Гроші буде зараховано на баланс, щойно обробка завершиться.',
    },
  },
  geoBlocked: {
    title: 'Недоступно у вашій країні',
    informationText:
      'Ви не можете користуватися цим застосунком там, де зараз перебуваєте.\n\nКраїна: {{currentCountry}}\nIP-адреса: {{ip}}',
  },
  ipBlocked: {
    title: 'Доступ заблоковано',
    informationText:
      'Ви не можете користуватися цим застосунком із вашої поточної IP-адреси. Якщо ви вважаєте, що це помилка, зв’яжіться з підтримкою.',
  },
  linkClashingUser: {
    header: 'Ви вже маєте акаунт',
    description:
      'Ми знайшли акаунт із такими самими даними:\n\nЕлектронна пошта: {{email}}\nНомер телефону: {{phoneNumber}}\nНаціональний ідентифікаційний номер: {{nationalNumber}}\n\nПрив’язати ваш спосіб входу до цього акаунта?',
    confirmButton: 'Зв’язати акаунти',
    cancelButton: 'Скасувати',
  },
  maintenance: {
    title: 'Ми скоро повернемося',
    informationText: 'Ми працюємо над застосунком. Зазирніть трохи пізніше.',
  },
  needsConsent: {
    title: 'Нам потрібна ваша згода',
    informationText: 'Щоб ви могли продовжити на {{tenantName}}, нам потрібна ваша відповідь на пункти нижче.',
    preferencesTitle: 'Ваші вподобання',
    preferencesDescription: 'Виберіть, як ми можемо з вами зв’язуватися.',
    serviceContractsTitle: 'Умови та договори',
    serviceContractsDescription: 'Прочитайте ці документи та прийміть їх, щоб продовжити.',
    acceptText: 'Документ <a>{{contractName}}</a> прочитано, і я його приймаю',
    submitButton: 'Підтвердити',
    cancelButton: 'Скасувати',
    needsApprovalErrorMessage: 'Щоб продовжити, прийміть усі обов’язкові пункти.',
    addPhoneNumberAlertTitle: 'Додайте номер телефону',
    addPhoneNumberAlertMessage: 'Ви хочете отримувати SMS, але ми ще не маємо вашого номера телефону.',
    addPhoneNumberAlertConfirmButton: 'Додати номер телефону',
    addPhoneNumberAlertCancelButton: 'Не зараз',
    preferenceName: {
      allSms: 'Я хочу отримувати рекламні SMS',
      bonusMail: 'Я хочу дізнаватися про нові акції та пропозиції електронною поштою',
      newsLetterMail: 'Я хочу отримувати новини електронною поштою',
      unknown: 'Я хочу отримувати інші повідомлення',
    },
    serviceContract: {
      errorStateHeader: 'Не вдалося завантажити договір',
      errorStateInformationText:
        'Під час завантаження договору сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
    },
  },
  notAllowedToPlay: {
    title: 'Вам не дозволено грати',
    informationText: 'Ви не можете грати, бо {{reason}}.',
    closeButton: 'Закрити',
  },
  popupNotifications: {
    nextButton: 'Далі',
    closeButton: 'Закрити',
    depositButton: 'Поповнити',
    verifyUserIdentityButton: 'Підтвердити особу',
  },
  tooManyRequests: {
    title: 'Забагато запитів',
    informationText: 'Ваш пристрій за короткий час надіслав забагато запитів. Зачекайте хвильку, перш ніж продовжити.',
    resumeButton: 'Продовжити',
    cooldownTitle: 'Продовжити через {{count}} с',
  },
  unsubscribeEmail: {
    title: 'Відписатися від наших листів',
    emailTextInputLabel: 'Електронна пошта',
    emailTextInputPlaceholder: 'Введіть адресу електронної пошти',
    unsubscribeButton: 'Відписатися',
    cancelButton: 'Скасувати',
    unsubscribeEmailSuccessMessage: 'Ви відписалися від листів.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Не вдалося вас відписати. Спробуйте пізніше або зв’яжіться з підтримкою.',
      wrongCodeError: 'Це посилання для відписки недійсне. Скористайтеся посиланням з останнього листа.',
      wrongEmailError: 'Лист було надіслано на іншу адресу електронної пошти.',
    },
  },
}
