export const withdraw = {
  methodSelectionScreenTitle: 'Теглене',
  pendingWithdrawalsHeader: 'Чакащи тегления',
  pendingWithdrawalDestinationTitle: 'Теглене към: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'ПИН код: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Отмени',
  cancelPendingWithdrawalSuccessMessage: 'Тегленето Ви е отменено. Сумата от {{amount}} отново е в баланса Ви.',
  cancelPendingWithdrawalErrorMessage:
    'Тегленето Ви не беше отменено. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  emailNeedsVerificationNoteTitle: 'Имейл адресът Ви не е потвърден',
  emailNeedsVerificationNoteBody: 'Потвърдете имейл адреса си, за да можете да теглите.',
  maxPendingWithdrawalsReachedNoteTitle: 'Достигнат лимит на чакащите тегления',
  maxPendingWithdrawalsReachedNoteBody:
    'Достигнахте лимита на чакащите заявки за теглене. За да направите нова заявка, отменете някоя от чакащите или изчакайте някоя да бъде обработена.',
  withdrawableBalance: 'Налично за теглене',
  withdrawableBalanceDescription:
    'Това е сумата, която можете да изтеглите сега. Тя не включва парите, които все още трябва да превъртите, преди да можете да ги изтеглите.',
  withdrawableBalanceDescriptionKSA:
    'Това е сумата, която можете да изтеглите сега. Тя не включва бонус баланса и баланса за автоматично теглене.',
  autoWithdrawableBalance: 'Баланс за автоматично теглене',
  autoWithdrawableBalanceDescription:
    'Това е сумата над лимита Ви за баланс. На всеки 24 часа тя се тегли към една от активните Ви потвърдени банкови сметки.',
  withdrawalMethodsTitle: 'Методи за теглене',
  withdrawalNotAllowedNoteDescription:
    'В момента не можете да теглите пари. Ако смятате, че това е грешка, свържете се с поддръжката.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Банкова сметка',
      description: 'Тегленето отнема средно 24 часа в зависимост от банката Ви.',
    },
    casino: {
      title: 'Казино',
      description:
        'Изберете казино. Щом тегленето Ви бъде одобрено, можете веднага да получите парите там в брой, което е по-бързо от теглене към банкова сметка. При получаването трябва да покажете документ за самоличност и да имате навършени 21 години.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Незабавно теглене',
      description:
        'Незабавно теглене е възможно само към потвърдени банкови сметки. Ако за един ден изтеглите общо повече от {{maximumInstantAmount}}, тегленето Ви се одобрява ръчно.',
    },
    creditCard: { title: 'Кредитна карта', description: '' },
    mock: {
      title: 'Тестово теглене',
      description: 'Това е тестов метод за теглене. Няма да бъдат преведени пари.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Потвърдете имейл адреса си, за да теглите.',
    closedLoopCheckBalance:
      'Текущият Ви баланс идва от {{lastPaymentMethod}}. Парите, депозирани с този метод, могат да бъдат изтеглени само чрез него.',
    closedLoopCheckMethod:
      'С този метод се теглят само пари, депозирани чрез него, а текущият Ви баланс идва от {{lastPaymentMethod}}. Теглете чрез метода, с който сте депозирали, или изберете метод без това ограничение.',
    userNotOldEnoughToEnterCasino: 'Трябва да имате навършени 21 години, за да теглите в казино.',
    bankAccountNotVerified:
      'Банковата Ви сметка не е потвърдена. Тя ще бъде потвърдена, когато направите първия си депозит от нея.',
    identityNotVerified: 'Потвърдете самоличността си, за да теглите.',
    domicileNotVerified: 'Потвърдете адреса си, за да теглите.',
    bankAccountMismatch:
      'Това не е основната Ви банкова сметка. Сменете основната си банкова сметка или се свържете с поддръжката.',
    userIsTestUser: 'Влезли сте с тестов профил. Използвайте обикновен профил, за да теглите.',
    noIbanNumberForUser: 'Все още не сте добавили IBAN. Първо добавете банкова сметка.',
    userIsUnderInvestigation: 'Не можете да теглите, докато профилът Ви се проверява.',
    userIsSuspended: 'Не можете да теглите, докато профилът Ви е временно спрян.',
    maxDailyUsesLimitExceeded: 'Използвахте този метод максималния брой пъти за днес.',
  },
  unknownLastPaymentMethod: 'неизвестен източник',
  amountSelectionScreenTitle: 'Теглене',
  withdrawalMethodHeader: 'Метод за теглене',
  changeMethodButton: 'Смени',
  withdrawalFeeCaption: 'Такса за теглене: {{fee}}%',
  dailyUsesCaption: 'Оставащи тегления днес: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Титуляр: {{name}}',
  bankAccountNumberTextInputLabel: 'Номер на банковата сметка',
  bankAccountVerificationRequiredNoteTitle: 'Банковата сметка не е потвърдена',
  bankAccountVerificationRequiredNoteBody:
    'Избраната банкова сметка не е потвърдена. Потвърдете я, за да продължите с тегленето.',
  verifyBankAccountButton: 'Потвърди банкова сметка',
  addBankAccountButton: 'Добави банкова сметка',
  paymentCredentialPickerInputLabel: 'Теглене към',
  methodSpecificCredentialRequiredNoteTitle: 'Нужен е депозит',
  methodSpecificCredentialRequiredNoteBody:
    'Преди да можете да теглите към тази {{paymentCredentialType}}, трябва да направите депозит с нея чрез този метод на плащане.',
  provideMethodSpecificCredentialButton: 'Направи депозит',
  credentialVerificationRequiredNoteTitle: 'Нужна е верификация',
  credentialVerificationRequiredNoteBody:
    'Избраната {{paymentCredentialType}} не е потвърдена. Потвърдете я, за да продължите с тегленето.',
  verifyCredentialButton: 'Потвърди {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Няма намерени данни за плащане',
  noPaymentCredentialsNoteBody: 'Добавете данните си за плащане, за да теглите чрез този метод на плащане.',
  addPaymentCredentialButton: 'Добави данни за плащане',
  casinoPickerInputLabel: 'Казино',
  requestWithdrawalHeader: 'Заявете теглене',
  amountTextInputLabel: 'Сума',
  amountInputAccessibilityLabel: 'Сума на тегленето',
  amountValidation: {
    required: 'Въведете сумата, която искате да изтеглите.',
    balance: 'Не можете да изтеглите повече от наличното за теглене ({{withdrawableCash}}).',
    minAmount: 'Минималното теглене е {{amount}}.',
    maxAmount: 'Максималното теглене е {{amount}}.',
  },
  processPaymentButton: 'Теглене',
  withdrawalSuccessMessage: 'Изтеглихте {{amount}} от баланса си.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Тегленето Ви е неуспешно, защото балансът Ви не стига.',
    bankAccountNumberInvalid: 'Тегленето Ви е неуспешно, защото номерът на банковата сметка не е валиден.',
    casinoIdInvalid: 'Тегленето Ви е неуспешно, защото това казино не е валидно. Изберете друго казино.',
    dailyWithdrawToWalletLimitExceeded: 'Тегленето Ви е неуспешно, защото надхвърля дневния лимит за теглене.',
    lessThanMinimumAmount: 'Тегленето Ви е неуспешно, защото сумата е под минималната.',
    moreThanMaximumAmount: 'Тегленето Ви е неуспешно, защото сумата е над максималната.',
    unknown: 'Тегленето Ви е неуспешно. Опитайте отново по-късно или се свържете с поддръжката.',
    withdrawableLimitExceeded: 'Тегленето Ви е неуспешно, защото сумата е по-висока от наличното за теглене.',
    withdrawalMethodNotAllowed: 'Тегленето Ви е неуспешно, защото не можете да използвате този метод за теглене.',
    notAllowedByAuthority: 'Тегленето Ви е неуспешно, защото регулаторът на хазарта не го разрешава.',
    emailNotVerified: 'Тегленето Ви е неуспешно. Потвърдете имейл адреса си, за да теглите.',
    userNotOldEnoughToEnterCasino:
      'Тегленето Ви е неуспешно. Трябва да имате навършени 21 години, за да теглите в казино.',
    closedLoopCheckBalance:
      'Тегленето Ви е неуспешно. Текущият Ви баланс идва от {{lastPaymentMethod}}. Парите, депозирани с този метод, могат да бъдат изтеглени само чрез него.',
    closedLoopCheckMethod:
      'Тегленето Ви е неуспешно. С този метод се теглят само пари, депозирани чрез него, а текущият Ви баланс идва от {{lastPaymentMethod}}. Теглете чрез метода, с който сте депозирали, или изберете метод без това ограничение.',
    bankAccountNotVerified:
      'Тегленето Ви е неуспешно, защото банковата Ви сметка не е потвърдена. Тя ще бъде потвърдена, когато направите първия си депозит от нея.',
    identityNotVerified: 'Тегленето Ви е неуспешно. Потвърдете самоличността си, за да теглите.',
    domicileNotVerified: 'Тегленето Ви е неуспешно. Потвърдете адреса си, за да теглите.',
    bankAccountMismatch:
      'Тегленето Ви е неуспешно, защото това не е основната Ви банкова сметка. Сменете основната си банкова сметка или се свържете с поддръжката.',
    userIsTestUser:
      'Тегленето Ви е неуспешно, защото сте влезли с тестов профил. Използвайте обикновен профил, за да теглите.',
    noIbanNumberForUser:
      'Тегленето Ви е неуспешно, защото все още не сте добавили IBAN. Първо добавете банкова сметка.',
    paymentMethodIdMissingEnum: 'Тегленето Ви е неуспешно, защото в момента този метод за теглене не се поддържа.',
    withdrawalMethodNotFound: 'Тегленето Ви е неуспешно, защото в момента този метод за теглене не е достъпен.',
    fraudAttemptDetected: 'Тегленето Ви е спряно заради възможна измама. Свържете се с поддръжката.',
    userIsUnderInvestigation: 'Тегленето Ви е неуспешно. Не можете да теглите, докато профилът Ви се проверява.',
    userIsSuspended: 'Тегленето Ви е неуспешно. Не можете да теглите, докато профилът Ви е временно спрян.',
    dailyWithdrawalLimitExceeded: 'Тегленето Ви е неуспешно, защото надхвърля дневния Ви лимит за теглене.',
    weeklyWithdrawalLimitExceeded: 'Тегленето Ви е неуспешно, защото надхвърля седмичния Ви лимит за теглене.',
    monthlyWithdrawalLimitExceeded: 'Тегленето Ви е неуспешно, защото надхвърля месечния Ви лимит за теглене.',
    dailyUsesPaymentMethodLimitExceeded:
      'Тегленето Ви е неуспешно, защото използвахте този метод максималния брой пъти за днес.',
    initFailed:
      'Тегленето Ви не можа да започне. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
    paymentCredentialNotVerified:
      'Тегленето Ви е неуспешно. Потвърдете данните си за плащане, за да ги използвате за теглене.',
    invalidPaymentCredential: 'Тегленето Ви е неуспешно, защото избраните данни за плащане не са валидни.',
    maxPendingWithdrawalsReached:
      'Достигнахте лимита на чакащите заявки за теглене. За да направите нова заявка, отменете някоя от чакащите или изчакайте някоя да бъде обработена.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Достигнахте лимита на чакащите заявки за теглене. Ще можете да направите нова заявка, когато някоя от тях бъде обработена.',
  },
  completeWithdrawScreenTitle: 'Завършване на тегленето',
  completeWithdrawTitle: 'Искате ли да завършите тегленето?',
  completeWithdrawNoteTitle: 'Обърнете внимание',
  completeWithdrawGenericCancellationTitle: 'Внимание',
  completeWithdrawGenericCancellationDescription:
    'Ако заявите теглене, всичките Ви активни бонуси и промоции ще бъдат отменени.',
  playthroughBonusesLabel: 'Бонуси',
  depositBonusesLabel: 'Бонуси за депозит',
  totalPotentialCreditsLostLabel: 'Общо възможни кредити, които губите: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Продължи с тегленето',
  completeWithdrawErrorStateHeader: 'Обърнете внимание',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'до <0>{{amount}}</0>',
  keepBenefitsButton: 'Запази ползите от {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Не успяхме да заредим активните Ви промоции. Ако теглите, ВСИЧКИТЕ Ви активни и налични промоции въпреки това ще бъдат отменени.',
  completeWithdrawNoteBody:
    'Ако продължите с това теглене, всичките Ви активни и налични предимства от {{loyaltyProgramName}} ще бъдат отменени. Ще загубите <0>{{amount}}</0> възможни кредити.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Ако продължите с това теглене, всичките Ви активни и налични предимства от {{loyaltyProgramName}} ще бъдат отменени. Ще загубите <0>{{amount}}</0> възможни кредити и промоциите си в магазина на {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Ако продължите с това теглене, всичките Ви активни и налични предимства от {{loyaltyProgramName}} ще бъдат отменени. Вече няма да можете да използвате промоциите си в магазина на {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Отключени артикули',
  bankAccountVerificationNotFoundNoteTitle: 'Банковата сметка не е намерена',
  bankAccountVerificationNotFoundNoteBody: 'Не намерихме банкова сметка с IBAN {{iban}}. Свържете се с поддръжката.',
  missionsLabel: 'Мисии',
  vouchersLabel: 'Ваучери',
  voucherLabel: '{{count}} x ваучер ({{amount}})',
  sportsBonusesLabel: 'Спортни промоции',
}
