export const withdraw = {
  methodSelectionScreenTitle: 'Вывод средств',
  pendingWithdrawalsHeader: 'Выводы в обработке',
  pendingWithdrawalDestinationTitle: 'Куда: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'PIN-код: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Отменить',
  cancelPendingWithdrawalSuccessMessage: 'Вывод средств отменён. На ваш баланс вернулось {{amount}}.',
  cancelPendingWithdrawalErrorMessage:
    'Отменить вывод средств не удалось. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  emailNeedsVerificationNoteTitle: 'Ваш адрес электронной почты не подтверждён',
  emailNeedsVerificationNoteBody: 'Чтобы выводить средства, подтвердите адрес электронной почты.',
  maxPendingWithdrawalsReachedNoteTitle: 'Слишком много выводов в обработке',
  maxPendingWithdrawalsReachedNoteBody:
    'Вы достигли максимального числа запросов на вывод в обработке. Чтобы создать новый запрос, отмените один из текущих или подождите, пока его обработают.',
  withdrawableBalance: 'Доступно для вывода',
  withdrawableBalanceDescription:
    'Эту сумму вы можете вывести сейчас. В неё не входят деньги, которые сначала нужно отыграть.',
  withdrawableBalanceDescriptionKSA:
    'Эту сумму вы можете вывести сейчас. В неё не входят бонусный баланс и баланс автоматического вывода.',
  autoWithdrawableBalance: 'Баланс автоматического вывода',
  autoWithdrawableBalanceDescription:
    'Это сумма сверх вашего лимита баланса. Каждые 24 часа она выводится на один из ваших активных подтверждённых банковских счетов.',
  withdrawalMethodsTitle: 'Способы вывода',
  withdrawalNotAllowedNoteDescription:
    'Сейчас вы не можете вывести средства. Если вы считаете, что это ошибка, обратитесь в поддержку.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Банковский счёт',
      description: 'Вывод занимает в среднем 24 часа, срок зависит от вашего банка.',
    },
    casino: {
      title: 'Казино',
      description:
        'Выберите зал казино. Как только вывод одобрят, вы сразу сможете получить там наличные: это быстрее, чем вывод на банковский счёт. При получении нужно показать удостоверение личности, и вам должен быть как минимум 21 год.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Мгновенный вывод',
      description:
        'Мгновенный вывод возможен только на подтверждённые банковские счета. Если за день вы выводите в сумме больше {{maximumInstantAmount}}, понадобится ручная проверка.',
    },
    creditCard: { title: 'Кредитная карта', description: '' },
    mock: {
      title: 'Тестовый вывод',
      description: 'Это тестовый способ вывода. Деньги переведены не будут.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Чтобы вывести средства, подтвердите адрес электронной почты.',
    closedLoopCheckBalance:
      'Источник текущего баланса: {{lastPaymentMethod}}. Деньги, внесённые этим способом, выводятся только им же.',
    closedLoopCheckMethod:
      'Этим способом выводятся только деньги, внесённые им же, а источник текущего баланса другой: {{lastPaymentMethod}}. Выведите деньги тем же способом или выберите способ без этого ограничения.',
    userNotOldEnoughToEnterCasino: 'Получить деньги в казино можно с 21 года.',
    bankAccountNotVerified: 'Ваш банковский счёт не подтверждён. Он подтвердится после первого депозита с него.',
    identityNotVerified: 'Чтобы вывести средства, подтвердите личность.',
    domicileNotVerified: 'Чтобы вывести средства, подтвердите адрес.',
    bankAccountMismatch:
      'Это не ваш основной банковский счёт. Смените основной банковский счёт или обратитесь в поддержку.',
    userIsTestUser: 'Вы вошли как тестовый пользователь. Для вывода средств нужен обычный аккаунт.',
    noIbanNumberForUser: 'Вы ещё не добавили IBAN. Сначала добавьте банковский счёт.',
    userIsUnderInvestigation: 'Вывести средства нельзя, пока ваш аккаунт проверяется.',
    userIsSuspended: 'Вывести средства нельзя, пока ваш аккаунт приостановлен.',
    maxDailyUsesLimitExceeded: 'Вы уже использовали этот способ вывода максимальное количество раз за сегодня.',
  },
  unknownLastPaymentMethod: 'неизвестен',
  amountSelectionScreenTitle: 'Вывод средств',
  withdrawalMethodHeader: 'Способ вывода',
  changeMethodButton: 'Изменить',
  withdrawalFeeCaption: 'Комиссия за вывод: {{fee}}%',
  dailyUsesCaption: 'Осталось выводов на сегодня: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Владелец счёта: {{name}}',
  bankAccountNumberTextInputLabel: 'Номер банковского счёта',
  bankAccountVerificationRequiredNoteTitle: 'Банковский счёт не подтверждён',
  bankAccountVerificationRequiredNoteBody:
    'Выбранный банковский счёт не подтверждён. Подтвердите его, чтобы продолжить вывод средств.',
  verifyBankAccountButton: 'Подтвердить банковский счёт',
  addBankAccountButton: 'Добавить банковский счёт',
  paymentCredentialPickerInputLabel: 'Куда вывести',
  methodSpecificCredentialRequiredNoteTitle: 'Нужен депозит',
  methodSpecificCredentialRequiredNoteBody:
    'Прежде чем выводить сюда средства ({{paymentCredentialType}}), внесите отсюда депозит этим способом оплаты.',
  provideMethodSpecificCredentialButton: 'Внести депозит',
  credentialVerificationRequiredNoteTitle: 'Нужно подтверждение',
  credentialVerificationRequiredNoteBody:
    'Выбранные платёжные данные ({{paymentCredentialType}}) не подтверждены. Подтвердите их, чтобы продолжить вывод средств.',
  verifyCredentialButton: 'Подтвердить: {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Платёжные данные не найдены',
  noPaymentCredentialsNoteBody: 'Чтобы вывести средства этим способом, добавьте платёжные данные.',
  addPaymentCredentialButton: 'Добавить платёжные данные',
  casinoPickerInputLabel: 'Казино',
  requestWithdrawalHeader: 'Запрос на вывод средств',
  amountTextInputLabel: 'Сумма',
  amountInputAccessibilityLabel: 'Сумма вывода',
  amountValidation: {
    required: 'Введите сумму, которую хотите вывести.',
    balance: 'Вывести можно не больше суммы, доступной для вывода ({{withdrawableCash}}).',
    minAmount: 'Минимальная сумма вывода — {{amount}}.',
    maxAmount: 'Максимальная сумма вывода — {{amount}}.',
  },
  processPaymentButton: 'Вывести',
  withdrawalSuccessMessage: 'С вашего баланса выведено {{amount}}.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Вывод не выполнен: на вашем балансе недостаточно средств.',
    bankAccountNumberInvalid: 'Вывод не выполнен: номер банковского счёта недействителен.',
    casinoIdInvalid: 'Вывод не выполнен: это казино не подходит. Выберите другое.',
    dailyWithdrawToWalletLimitExceeded: 'Вывод не выполнен: он превышает дневной лимит вывода.',
    lessThanMinimumAmount: 'Вывод не выполнен: сумма меньше минимальной.',
    moreThanMaximumAmount: 'Вывод не выполнен: сумма больше максимальной.',
    unknown: 'Вывод не выполнен. Попробуйте позже или обратитесь в поддержку.',
    withdrawableLimitExceeded: 'Вывод не выполнен: сумма больше доступной для вывода.',
    withdrawalMethodNotAllowed: 'Вывод не выполнен: этот способ вывода вам недоступен.',
    notAllowedByAuthority: 'Вывод не выполнен: его не разрешает регулятор азартных игр.',
    emailNotVerified: 'Вывод не выполнен. Чтобы вывести средства, подтвердите адрес электронной почты.',
    userNotOldEnoughToEnterCasino: 'Вывод не выполнен. Получить деньги в казино можно с 21 года.',
    closedLoopCheckBalance:
      'Вывод не выполнен. Источник текущего баланса: {{lastPaymentMethod}}. Деньги, внесённые этим способом, выводятся только им же.',
    closedLoopCheckMethod:
      'Вывод не выполнен. Этим способом выводятся только деньги, внесённые им же, а источник текущего баланса другой: {{lastPaymentMethod}}. Выведите деньги тем же способом или выберите способ без этого ограничения.',
    bankAccountNotVerified:
      'Вывод не выполнен: ваш банковский счёт не подтверждён. Он подтвердится после первого депозита с него.',
    identityNotVerified: 'Вывод не выполнен. Чтобы вывести средства, подтвердите личность.',
    domicileNotVerified: 'Вывод не выполнен. Чтобы вывести средства, подтвердите адрес.',
    bankAccountMismatch:
      'Вывод не выполнен: это не ваш основной банковский счёт. Смените основной банковский счёт или обратитесь в поддержку.',
    userIsTestUser: 'Вывод не выполнен: вы вошли как тестовый пользователь. Для вывода средств нужен обычный аккаунт.',
    noIbanNumberForUser: 'Вывод не выполнен: вы ещё не добавили IBAN. Сначала добавьте банковский счёт.',
    paymentMethodIdMissingEnum: 'Вывод не выполнен: этот способ вывода сейчас не поддерживается.',
    withdrawalMethodNotFound: 'Вывод не выполнен: этот способ вывода сейчас недоступен.',
    fraudAttemptDetected: 'Вывод остановлен из-за подозрения на мошенничество. Обратитесь в поддержку.',
    userIsUnderInvestigation: 'Вывод не выполнен. Вывести средства нельзя, пока ваш аккаунт проверяется.',
    userIsSuspended: 'Вывод не выполнен. Вывести средства нельзя, пока ваш аккаунт приостановлен.',
    dailyWithdrawalLimitExceeded: 'Вывод не выполнен: он превышает ваш дневной лимит вывода.',
    weeklyWithdrawalLimitExceeded: 'Вывод не выполнен: он превышает ваш недельный лимит вывода.',
    monthlyWithdrawalLimitExceeded: 'Вывод не выполнен: он превышает ваш месячный лимит вывода.',
    dailyUsesPaymentMethodLimitExceeded:
      'Вывод не выполнен: вы уже использовали этот способ вывода максимальное количество раз за сегодня.',
    initFailed:
      'Начать вывод средств не удалось. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
    paymentCredentialNotVerified: 'Вывод не выполнен. Чтобы выводить средства, подтвердите свои платёжные данные.',
    invalidPaymentCredential: 'Вывод не выполнен: выбранные платёжные данные недействительны.',
    maxPendingWithdrawalsReached:
      'Вы достигли максимального числа запросов на вывод в обработке. Чтобы создать новый запрос, отмените один из текущих или подождите, пока его обработают.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Вы достигли максимального числа запросов на вывод в обработке. Новый запрос можно будет создать, когда один из текущих обработают.',
  },
  completeWithdrawScreenTitle: 'Завершение вывода',
  completeWithdrawTitle: 'Завершить вывод средств?',
  completeWithdrawNoteTitle: 'Обратите внимание',
  completeWithdrawGenericCancellationTitle: 'Внимание',
  completeWithdrawGenericCancellationDescription:
    'Если вы запросите вывод средств, все ваши активные бонусы и акции будут отменены.',
  playthroughBonusesLabel: 'Бонусы',
  depositBonusesLabel: 'Бонусы на депозит',
  totalPotentialCreditsLostLabel: 'Возможные бонусы, которые вы потеряете: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Продолжить вывод',
  completeWithdrawErrorStateHeader: 'Обратите внимание',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'до <0>{{amount}}</0>',
  keepBenefitsButton: 'Сохранить «{{loyaltyProgramName}}»',
  completeWithdrawErrorStateInformationText:
    'Не удалось загрузить ваши активные акции. Если вы выведете средства, ВСЕ ваши активные и доступные акции всё равно будут отменены.',
  completeWithdrawNoteBody:
    'Если вы продолжите вывод, все ваши активные и доступные преимущества «{{loyaltyProgramName}}» будут отменены. Вы потеряете возможные бонусные деньги: <0>{{amount}}</0>.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Если вы продолжите вывод, все ваши активные и доступные преимущества «{{loyaltyProgramName}}» будут отменены. Вы потеряете возможные бонусные деньги (<0>{{amount}}</0>) и свои акции в магазине «{{loyaltyProgramName}}».',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Если вы продолжите вывод, все ваши активные и доступные преимущества «{{loyaltyProgramName}}» будут отменены. Вы больше не сможете использовать свои акции в магазине «{{loyaltyProgramName}}».',
  purchaseKeysLabel: 'Разблокированные товары',
  bankAccountVerificationNotFoundNoteTitle: 'Банковский счёт не найден',
  bankAccountVerificationNotFoundNoteBody: 'Не удалось найти банковский счёт с IBAN {{iban}}. Обратитесь в поддержку.',
  missionsLabel: 'Миссии',
  vouchersLabel: 'Ваучеры',
  voucherLabel: '{{count}} x ваучер ({{amount}})',
  sportsBonusesLabel: 'Спортивные акции',
} as const
