export const withdraw = {
  methodSelectionScreenTitle: 'Виведення коштів',
  pendingWithdrawalsHeader: 'Виведення в обробці',
  pendingWithdrawalDestinationTitle: 'Куди: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'PIN-код: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Скасувати',
  cancelPendingWithdrawalSuccessMessage: 'Виведення коштів скасовано. {{amount}} повернуто на ваш баланс.',
  cancelPendingWithdrawalErrorMessage:
    'Не вдалося скасувати виведення коштів. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
  emailNeedsVerificationNoteTitle: 'Вашу електронну пошту не підтверджено',
  emailNeedsVerificationNoteBody: 'Щоб виводити кошти, підтвердьте свою електронну пошту.',
  maxPendingWithdrawalsReachedNoteTitle: 'Забагато запитів в обробці',
  maxPendingWithdrawalsReachedNoteBody:
    'Ви досягли максимальної кількості запитів на виведення, що обробляються. Щоб подати новий запит, скасуйте один із них або зачекайте, доки його буде оброблено.',
  withdrawableBalance: 'Доступно для виведення',
  withdrawableBalanceDescription:
    'Це сума, яку ви можете вивести зараз. До неї не входять гроші, які ще потрібно відіграти перед виведенням.',
  withdrawableBalanceDescriptionKSA:
    'Це сума, яку ви можете вивести зараз. До неї не входять ваш бонусний баланс і баланс для автоматичного виведення.',
  autoWithdrawableBalance: 'Баланс для автоматичного виведення',
  autoWithdrawableBalanceDescription:
    'Це сума понад ваш ліміт балансу. Кожні 24 години вона виводиться на один із ваших активних підтверджених банківських рахунків.',
  withdrawalMethodsTitle: 'Способи виведення',
  withdrawalNotAllowedNoteDescription:
    'Зараз ви не можете вивести кошти. Якщо ви вважаєте, що це помилка, зв’яжіться з підтримкою.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Банківський рахунок',
      description: 'Виведення триває в середньому 24 години, залежно від вашого банку.',
    },
    casino: {
      title: 'Казино',
      description:
        'Виберіть казино. Щойно виведення буде схвалено, ви зможете одразу забрати там готівку — це швидше, ніж виведення на банківський рахунок. Щоб отримати готівку, потрібно пред’явити документ, що посвідчує особу. Вам має бути щонайменше 21 рік.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Миттєве виведення',
      description:
        'Миттєве виведення можливе лише на підтверджені банківські рахунки. Якщо за один день ви виводите загалом понад {{maximumInstantAmount}}, виведення потребує ручного схвалення.',
    },
    creditCard: { title: 'Кредитна картка', description: '' },
    mock: {
      title: 'Тест',
      description: 'Це тестовий спосіб виведення. Гроші не буде переказано.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Щоб вивести кошти, підтвердьте свою електронну пошту.',
    closedLoopCheckBalance:
      'Ваш поточний баланс поповнено так: {{lastPaymentMethod}}. Ці гроші можна вивести лише тим самим способом.',
    closedLoopCheckMethod:
      'Цим способом можна вивести лише гроші, внесені так само, а ваш поточний баланс поповнено інакше: {{lastPaymentMethod}}. Виведіть кошти тим способом або виберіть спосіб без цього обмеження.',
    userNotOldEnoughToEnterCasino: 'Щоб вивести кошти в казино, вам має виповнитися 21 рік.',
    bankAccountNotVerified:
      'Ваш банківський рахунок не підтверджено. Його буде підтверджено, коли ви внесете з нього перший депозит.',
    identityNotVerified: 'Щоб вивести кошти, підтвердьте свою особу.',
    domicileNotVerified: 'Щоб вивести кошти, підтвердьте свою адресу.',
    bankAccountMismatch:
      'Це не ваш основний банківський рахунок. Змініть основний банківський рахунок або зв’яжіться з підтримкою.',
    userIsTestUser: 'Ви увійшли як тестовий користувач. Щоб вивести кошти, скористайтеся звичайним акаунтом.',
    noIbanNumberForUser: 'Ви ще не додали IBAN. Спершу додайте банківський рахунок.',
    userIsUnderInvestigation: 'Ви не можете виводити кошти, доки ваш акаунт перебуває на перевірці.',
    userIsSuspended: 'Ви не можете виводити кошти, доки ваш акаунт призупинено.',
    maxDailyUsesLimitExceeded: 'Сьогодні ви вже скористалися цим способом максимальну кількість разів.',
  },
  unknownLastPaymentMethod: 'невідомий спосіб',
  amountSelectionScreenTitle: 'Виведення коштів',
  withdrawalMethodHeader: 'Спосіб виведення',
  changeMethodButton: 'Змінити',
  withdrawalFeeCaption: 'Комісія за виведення: {{fee}}%',
  dailyUsesCaption: 'Залишилося на сьогодні: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Власник рахунку: {{name}}',
  bankAccountNumberTextInputLabel: 'Номер банківського рахунку',
  bankAccountVerificationRequiredNoteTitle: 'Банківський рахунок не підтверджено',
  bankAccountVerificationRequiredNoteBody:
    'Вибраний банківський рахунок не підтверджено. Підтвердьте його, щоб продовжити виведення коштів.',
  verifyBankAccountButton: 'Підтвердити рахунок',
  addBankAccountButton: 'Додати рахунок',
  paymentCredentialPickerInputLabel: 'Куди вивести',
  methodSpecificCredentialRequiredNoteTitle: 'Потрібен депозит',
  methodSpecificCredentialRequiredNoteBody:
    'Перш ніж виводити кошти сюди ({{paymentCredentialType}}), потрібно внести звідти депозит цим способом оплати.',
  provideMethodSpecificCredentialButton: 'Поповнити баланс',
  credentialVerificationRequiredNoteTitle: 'Потрібна верифікація',
  credentialVerificationRequiredNoteBody:
    'Вибрані платіжні дані ({{paymentCredentialType}}) не підтверджено. Підтвердьте їх, щоб продовжити виведення коштів.',
  verifyCredentialButton: 'Підтвердити: {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Платіжних даних не знайдено',
  noPaymentCredentialsNoteBody: 'Щоб вивести кошти цим способом, додайте свої платіжні дані.',
  addPaymentCredentialButton: 'Додати платіжні дані',
  casinoPickerInputLabel: 'Казино',
  requestWithdrawalHeader: 'Запит на виведення',
  amountTextInputLabel: 'Сума',
  amountInputAccessibilityLabel: 'Сума виведення',
  amountValidation: {
    required: 'Введіть суму, яку хочете вивести.',
    balance: 'Ви не можете вивести більше, ніж зараз доступно для виведення ({{withdrawableCash}}).',
    minAmount: 'Мінімальна сума виведення — {{amount}}.',
    maxAmount: 'Максимальна сума виведення — {{amount}}.',
  },
  processPaymentButton: 'Вивести',
  withdrawalSuccessMessage: 'З вашого балансу виведено {{amount}}.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Вивести кошти не вдалося, бо на вашому балансі замало коштів.',
    bankAccountNumberInvalid: 'Вивести кошти не вдалося, бо номер банківського рахунку неправильний.',
    casinoIdInvalid: 'Вивести кошти не вдалося, бо вибране казино недоступне. Виберіть інше казино.',
    dailyWithdrawToWalletLimitExceeded: 'Вивести кошти не вдалося, бо сума перевищує денний ліміт виведення.',
    lessThanMinimumAmount: 'Вивести кошти не вдалося, бо сума менша за мінімальну.',
    moreThanMaximumAmount: 'Вивести кошти не вдалося, бо сума більша за максимальну.',
    unknown: 'Вивести кошти не вдалося. Спробуйте пізніше або зв’яжіться з підтримкою.',
    withdrawableLimitExceeded: 'Вивести кошти не вдалося, бо сума більша за доступну для виведення.',
    withdrawalMethodNotAllowed: 'Вивести кошти не вдалося, бо цей спосіб виведення вам недоступний.',
    notAllowedByAuthority: 'Вивести кошти не вдалося, бо цього не дозволяє регулятор азартних ігор.',
    emailNotVerified: 'Вивести кошти не вдалося. Щоб це зробити, підтвердьте свою електронну пошту.',
    userNotOldEnoughToEnterCasino: 'Вивести кошти не вдалося. Щоб зробити це в казино, вам має виповнитися 21 рік.',
    closedLoopCheckBalance:
      'Вивести кошти не вдалося. Ваш поточний баланс поповнено так: {{lastPaymentMethod}}. Ці гроші можна вивести лише тим самим способом.',
    closedLoopCheckMethod:
      'Вивести кошти не вдалося. Цим способом можна вивести лише гроші, внесені так само, а ваш поточний баланс поповнено інакше: {{lastPaymentMethod}}. Виведіть кошти тим способом або виберіть спосіб без цього обмеження.',
    bankAccountNotVerified:
      'Вивести кошти не вдалося, бо ваш банківський рахунок не підтверджено. Його буде підтверджено, коли ви внесете з нього перший депозит.',
    identityNotVerified: 'Вивести кошти не вдалося. Щоб це зробити, підтвердьте свою особу.',
    domicileNotVerified: 'Вивести кошти не вдалося. Щоб це зробити, підтвердьте свою адресу.',
    bankAccountMismatch:
      'Вивести кошти не вдалося, бо це не ваш основний банківський рахунок. Змініть основний банківський рахунок або зв’яжіться з підтримкою.',
    userIsTestUser: 'Вивести кошти не вдалося, бо ви увійшли як тестовий користувач. Скористайтеся звичайним акаунтом.',
    noIbanNumberForUser: 'Вивести кошти не вдалося, бо ви ще не додали IBAN. Спершу додайте банківський рахунок.',
    paymentMethodIdMissingEnum: 'Вивести кошти не вдалося, бо цей спосіб виведення зараз не підтримується.',
    withdrawalMethodNotFound: 'Вивести кошти не вдалося, бо цей спосіб виведення зараз недоступний.',
    fraudAttemptDetected: 'Виведення коштів зупинено через підозру на шахрайство. Зв’яжіться з підтримкою.',
    userIsUnderInvestigation: 'Вивести кошти не вдалося. Це неможливо, доки ваш акаунт перебуває на перевірці.',
    userIsSuspended: 'Вивести кошти не вдалося. Це неможливо, доки ваш акаунт призупинено.',
    dailyWithdrawalLimitExceeded: 'Вивести кошти не вдалося, бо сума перевищує ваш денний ліміт виведення.',
    weeklyWithdrawalLimitExceeded: 'Вивести кошти не вдалося, бо сума перевищує ваш тижневий ліміт виведення.',
    monthlyWithdrawalLimitExceeded: 'Вивести кошти не вдалося, бо сума перевищує ваш місячний ліміт виведення.',
    dailyUsesPaymentMethodLimitExceeded:
      'Вивести кошти не вдалося, бо сьогодні ви вже скористалися цим способом максимальну кількість разів.',
    initFailed:
      'Не вдалося розпочати виведення коштів. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
    paymentCredentialNotVerified:
      'Вивести кошти не вдалося. Підтвердьте свої платіжні дані, щоб використовувати їх для виведення.',
    invalidPaymentCredential: 'Вивести кошти не вдалося, бо вибрані платіжні дані неправильні.',
    maxPendingWithdrawalsReached:
      'Ви досягли максимальної кількості запитів на виведення, що обробляються. Щоб подати новий запит, скасуйте один із них або зачекайте, доки його буде оброблено.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Ви досягли максимальної кількості запитів на виведення, що обробляються. Новий запит можна буде подати, коли один із них буде оброблено.',
  },
  completeWithdrawScreenTitle: 'Завершення виведення',
  completeWithdrawTitle: 'Завершити виведення?',
  completeWithdrawNoteTitle: 'Зверніть увагу',
  completeWithdrawGenericCancellationTitle: 'Увага',
  completeWithdrawGenericCancellationDescription:
    'Якщо ви подасте запит на виведення коштів, усі ваші активні бонуси й акції буде скасовано.',
  playthroughBonusesLabel: 'Бонуси',
  depositBonusesLabel: 'Бонуси на депозит',
  totalPotentialCreditsLostLabel: 'Можлива втрата кредитів: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Продовжити виведення',
  completeWithdrawErrorStateHeader: 'Зверніть увагу',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'до <0>{{amount}}</0>',
  keepBenefitsButton: 'Зберегти переваги «{{loyaltyProgramName}}»',
  completeWithdrawErrorStateInformationText:
    'Не вдалося завантажити ваші активні акції. Якщо ви виведете кошти, УСІ ваші активні та доступні акції однаково буде скасовано.',
  completeWithdrawNoteBody:
    'Якщо ви продовжите виведення, усі ваші активні та доступні переваги програми «{{loyaltyProgramName}}» буде скасовано. Ви втратите <0>{{amount}}</0> можливих кредитів.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Якщо ви продовжите виведення, усі ваші активні та доступні переваги програми «{{loyaltyProgramName}}» буде скасовано. Ви втратите <0>{{amount}}</0> можливих кредитів і свої акції в магазині «{{loyaltyProgramName}}».',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Якщо ви продовжите виведення, усі ваші активні та доступні переваги програми «{{loyaltyProgramName}}» буде скасовано. Ви більше не зможете користуватися своїми акціями в магазині «{{loyaltyProgramName}}».',
  purchaseKeysLabel: 'Розблоковані товари',
  bankAccountVerificationNotFoundNoteTitle: 'Банківський рахунок не знайдено',
  bankAccountVerificationNotFoundNoteBody:
    'Не вдалося знайти банківський рахунок з IBAN {{iban}}. Зв’яжіться з підтримкою.',
  missionsLabel: 'Місії',
  vouchersLabel: 'Ваучери',
  voucherLabel: '{{count}} x ваучер ({{amount}})',
  sportsBonusesLabel: 'Спортивні акції',
}
