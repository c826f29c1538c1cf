export const paymentCredentials = {
  optionsTitle: 'Действия',
  currentBadge: 'Текущие',
  expiresOnCaption: 'Действует до {{date}}',
  addPaymentCredentialCardTitle: 'Новые платёжные данные: {{credentialType}}',
  addPaymentCredentialCardDescription:
    'Следуйте инструкциям, чтобы подтвердить и привязать свои данные ({{credentialType}}).',
  addPaymentCredentialButton: 'Добавить: {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Загрузка документов',
  uploadPaymentCredentialDocumentsCardDescription:
    'Чтобы подтвердить свои данные ({{credentialType}}), загрузите нужные документы. Они доказывают подлинность платёжных данных и защищают ваш аккаунт.',
  uploadPaymentCredentialDocumentsButton: 'Загрузить документы',
  verifyButton: 'Подтвердить',
  addPaymentCredential: {
    cardTitle: 'Новые платёжные данные: {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Введите {{identifierType}}',
    accountHolderTextInputLabel: 'Владелец счёта',
    accountHolderTextInputPlaceholder: 'Введите имя и фамилию',
    instructionsStep1: 'Чтобы добавить новые платёжные данные ({{credentialType}}), заполните поля ниже.',
    instructionsStep2:
      'Введённые данные ({{credentialType}}) должны совпадать с настоящими, чтобы мы правильно обработали запрос.',
    instructionsStep3:
      'Когда вы отправите форму, наши сотрудники начнут проверку. Это произойдёт на одном из следующих шагов.',
    submitButton: 'Отправить',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Добавить платёжные данные не удалось. Обратитесь в поддержку.',
      unsupportedCredentialType: 'Этот тип платёжных данных не поддерживается.',
      invalidIdentifier: 'Введённые данные недействительны. Проверьте их и попробуйте ещё раз.',
      actionNotAllowed: 'Вы не можете добавить эти платёжные данные. Обратитесь в поддержку.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Перенести в архив: {{credentialType}}',
    formSheetDescription:
      'Расскажите, почему вы хотите перенести эти данные в архив ({{credentialType}}). Ваш отзыв поможет нам стать лучше.',
    reasonTextInputPlaceholder: 'Введите причину',
    archivePaymentCredentialSuccessMessage: 'Перенесено в архив: {{credentialType}}.',
    paymentCredentialErrorType: {
      invalidModelState: 'Перенести платёжные данные в архив не удалось. Обратитесь в поддержку.',
      credentialNotFound: 'Платёжные данные не найдены.',
      mainPaymentCredential:
        'Эти платёжные данные нельзя перенести в архив, потому что они основные. Сначала сделайте основными другие.',
      paymentCredentialTypeDisabled: 'Этот тип платёжных данных сейчас отключён.',
      paymentCredentialArchived: 'Эти платёжные данные уже в архиве.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Загрузка документов',
    submissionGuidelinesNoteTitle: 'Как отправить документы',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Загрузите справку о банковских реквизитах (RIB), документ, подтверждающий, что счёт принадлежит вам, или банковскую выписку.\n\nДолжны быть видны ваше имя и данные банковского счёта.',
        skrill:
          'Загрузите скриншот своего счёта Skrill.\n\nДолжны быть видны ваше имя, ID счёта и адрес электронной почты.',
        neteller:
          'Загрузите скриншот своего счёта Neteller.\n\nДолжны быть видны ваше имя, ID счёта и адрес электронной почты.',
        payPal:
          'Загрузите скриншот своих контактных данных в PayPal.\n\nДолжны быть видны ваш адрес электронной почты и домашний адрес.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Загрузите изображение своей кредитной карты.\n\nДолжны быть видны ваше имя, номер карты и срок действия.',
        bankAccount: '',
        skrill:
          'Загрузите скриншот своего счёта Skrill.\n\nДолжны быть видны ваше имя, ID счёта и адрес электронной почты.',
        neteller:
          'Загрузите скриншот своего счёта Neteller.\n\nДолжны быть видны ваше имя, ID счёта и адрес электронной почты.',
        payPal:
          'Загрузите скриншот своего профиля PayPal.\n\nДолжны быть видны ваш адрес электронной почты и домашний адрес.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Загрузите изображение своей кредитной карты.\n\nДолжны быть видны ваше имя, номер карты и срок действия.',
        bankAccount:
          'Загрузите документ, подтверждающий, что банковский счёт принадлежит вам.\n\nДолжны быть видны ваше имя и номер счёта.',
        skrill:
          'Загрузите скриншот своего счёта Skrill.\n\nДолжны быть видны ваше имя, ID счёта и адрес электронной почты.',
        neteller:
          'Загрузите скриншот своего счёта Neteller.\n\nДолжны быть видны ваше имя, ID счёта и адрес электронной почты.',
        payPal:
          'Загрузите скриншот своего профиля PayPal.\n\nДолжны быть видны ваш адрес электронной почты и домашний адрес.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Загрузить документ для верификации',
    confirmButton: 'Загрузить документы',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Максимум документов',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Вы загрузили максимальное количество документов. Чтобы решить эту проблему, обратитесь в поддержку.',
    uploadVerificationFileSuccessMessage: 'Платёжные документы отправлены. Подождите, пока мы их проверим.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed: 'Произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
      credentialNotFound: 'Эти платёжные данные не найдены. Попробуйте ещё раз или обратитесь в поддержку.',
      credentialWrongUser:
        'Эти платёжные данные принадлежат не вашему аккаунту. Попробуйте ещё раз или обратитесь в поддержку.',
      mimeTypeNotAllowed: 'Этот формат файла не принимается.',
      unsupportedDocumentType: 'Документы этого типа не поддерживаются.',
      credentialArchived: 'Загрузить документы нельзя: эти платёжные данные в архиве.',
      uploadNotAllowedForStatus:
        'Сейчас загрузить документы для этих платёжных данных нельзя. Обновите экран или обратитесь в поддержку.',
      maxDocumentsReached: 'Вы загрузили максимальное количество документов.',
      credentialTypeNotEnabled: 'Этот тип платёжных данных недоступен. Обратитесь в поддержку.',
    },
  },
  archivePaymentCredentialButton: 'В архив: {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'В основные: {{credentialType}}',
    successMessage: 'Ваши основные платёжные данные обновлены.',
    error: {
      validationFailed: 'Произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
      userNotFound: 'Выбрать основные платёжные данные не удалось. Попробуйте ещё раз или обратитесь в поддержку.',
      credentialNotFound:
        'Выбрать основные платёжные данные не удалось. Попробуйте ещё раз или обратитесь в поддержку.',
      credentialWrongUser:
        'Выбрать основные платёжные данные не удалось. Попробуйте ещё раз или обратитесь в поддержку.',
      credentialArchived: 'Платёжные данные из архива нельзя сделать основными.',
      actionNotAllowed: 'Это действие недоступно. Обратитесь в поддержку.',
      default: 'Выбрать основные платёжные данные не удалось. Попробуйте ещё раз или обратитесь в поддержку.',
    },
  },
} as const
