export const modals = {
  accountClosed: {
    title: 'Ваш аккаунт закрыт',
    informationText: 'Войти в этот аккаунт больше нельзя. Если у вас есть вопросы, обратитесь в поддержку.',
  },
  accountInactive: {
    title: 'Ваш аккаунт неактивен',
    informationText: 'Вы давно не пользовались аккаунтом. Чтобы снова его активировать, обратитесь в поддержку.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Банковский счёт подтверждён',
    successBody: 'Ваш банковский счёт подтверждён. Теперь на него можно выводить средства.',
    errorTitle: 'Банковский счёт не подтверждён',
    truelayerErrorBody:
      'При проверке вашего банковского счёта произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
    verificationFailedErrorBody: 'Ваш банк не подтвердил счёт. Попробуйте ещё раз или обратитесь в поддержку.',
    notBegunErrorBody: 'Сейчас подтверждение через ваш банк не проводится. Его можно начать в вашем аккаунте.',
  },
  depositStatus: {
    success: {
      title: 'Депозит внесён',
      informationText: 'Деньги зачислены на ваш баланс.',
      earlierInformationText: 'Это ваш предыдущий депозит. Новый не внесён, и бонус для него не использован.',
      continuePlaying: 'Продолжить игру',
    },
    error: {
      title: 'Депозит не внесён',
      informationText:
        'Внести депозит не удалось. Попробуйте ещё раз или обратитесь в поддержку, если проблема повторится.',
      tryAgainButton: 'Попробовать ещё раз',
    },
    pending: {
      title: 'Депозит в обработке',
      informationText: 'Мы обрабатываем ваш депозит. Деньги поступят на баланс, когда обработка завершится.',
    },
  },
  geoBlocked: {
    title: 'Недоступно в вашей стране',
    informationText:
      'Приложением нельзя пользоваться там, где вы сейчас находитесь.\n\nСтрана: {{currentCountry}}\nIP-адрес: {{ip}}',
  },
  ipBlocked: {
    title: 'Доступ заблокирован',
    informationText:
      'Приложением нельзя пользоваться с вашего текущего IP-адреса. Если вы считаете, что это ошибка, обратитесь в поддержку.',
  },
  linkClashingUser: {
    header: 'У вас уже есть аккаунт',
    description:
      'Мы нашли аккаунт с такими же данными:\n\nЭлектронная почта: {{email}}\nНомер телефона: {{phoneNumber}}\nНациональный номер: {{nationalNumber}}\n\nПривязать этот способ входа к найденному аккаунту?',
    confirmButton: 'Связать аккаунты',
    cancelButton: 'Отменить',
  },
  maintenance: {
    title: 'Мы скоро вернёмся',
    informationText: 'Мы работаем над приложением. Загляните немного позже.',
  },
  needsConsent: {
    title: 'Нам нужно ваше согласие',
    informationText: 'Прежде чем вы продолжите в {{tenantName}}, нам нужен ваш ответ по пунктам ниже.',
    preferencesTitle: 'Ваши предпочтения',
    preferencesDescription: 'Выберите, как нам можно с вами связываться.',
    serviceContractsTitle: 'Условия и договоры',
    serviceContractsDescription: 'Чтобы продолжить, прочитайте и примите эти документы.',
    acceptText: 'Документ «<a>{{contractName}}</a>» мной прочитан, я его принимаю',
    submitButton: 'Подтвердить',
    cancelButton: 'Отменить',
    needsApprovalErrorMessage: 'Чтобы продолжить, примите все обязательные пункты.',
    addPhoneNumberAlertTitle: 'Добавьте номер телефона',
    addPhoneNumberAlertMessage: 'Вы хотите получать SMS, но у нас пока нет вашего номера телефона.',
    addPhoneNumberAlertConfirmButton: 'Добавить номер',
    addPhoneNumberAlertCancelButton: 'Не сейчас',
    preferenceName: {
      allSms: 'Я хочу получать SMS об акциях',
      bonusMail: 'Я хочу получать письма о новых акциях и предложениях',
      newsLetterMail: 'Я хочу получать письма с новостями',
      unknown: 'Я хочу получать другие сообщения',
    },
    serviceContract: {
      errorStateHeader: 'Не удалось загрузить договор',
      errorStateInformationText: 'При загрузке договора произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
    },
  },
  notAllowedToPlay: {
    title: 'Вы не можете играть',
    informationText: 'Вы не можете играть, потому что {{reason}}.',
    closeButton: 'Закрыть',
  },
  popupNotifications: {
    nextButton: 'Далее',
    closeButton: 'Закрыть',
    depositButton: 'Внести депозит',
    verifyUserIdentityButton: 'Подтвердить личность',
  },
  tooManyRequests: {
    title: 'Слишком много запросов',
    informationText:
      'Ваше устройство отправило слишком много запросов за короткое время. Немного подождите, прежде чем продолжить.',
    resumeButton: 'Продолжить',
    cooldownTitle: 'Продолжить через {{count}} с',
  },
  unsubscribeEmail: {
    title: 'Отписаться от наших писем',
    emailTextInputLabel: 'Электронная почта',
    emailTextInputPlaceholder: 'Введите адрес электронной почты',
    unsubscribeButton: 'Отписаться',
    cancelButton: 'Отменить',
    unsubscribeEmailSuccessMessage: 'Вы отписались от писем.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Отписаться не удалось. Попробуйте позже или обратитесь в поддержку.',
      wrongCodeError: 'Ссылка для отписки недействительна. Используйте ссылку из самого нового письма.',
      wrongEmailError: 'Письмо было отправлено на другой адрес электронной почты.',
    },
  },
} as const
