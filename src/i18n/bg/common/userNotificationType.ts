export const userNotificationType = {
  voucherAwarded: {
    title: 'Получихте ваучер',
    descriptionWithExpiration: 'Ваучерът Ви за {{amount}} е готов. Използвайте кода {{code}} до {{expirationDate}}.',
    descriptionWithoutExpiration: 'Ваучерът Ви за {{amount}} е готов. Използвайте кода {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Спечелихте джакпот!',
    description: 'Поздравления! Спечелихте {{amount}} от {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Лимитът е променен',
    description: 'Вече важи новият Ви {{type}}: {{value}}',
    descriptionWithPeriod: 'Вече важи новият Ви {{period}} {{type}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Лимитът е премахнат',
    description: 'Вашият {{type}} е премахнат.',
    descriptionWithPeriod: 'Вашият {{period}} {{type}} е премахнат.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Промяната на лимита е отказана',
    description: 'Заявката Ви за промяна на Вашия {{type}} е отказана. Текущият Ви лимит остава същият.',
    descriptionWithPeriod:
      'Заявката Ви за промяна на Вашия {{period}} {{type}} е отказана. Текущият Ви лимит остава същият.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Премахването на лимита е отказано',
    description: 'Заявката Ви за премахване на Вашия {{type}} е отказана. Лимитът остава активен.',
    descriptionWithPeriod: 'Заявката Ви за премахване на Вашия {{period}} {{type}} е отказана. Лимитът остава активен.',
  },
  userLimitSetToDefault: {
    title: 'Зададен е лимит по подразбиране',
    description: 'Вече важи стандартният {{type}}: {{value}}',
    descriptionWithPeriod: 'Вече важи стандартният {{period}} {{type}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Спечелихте турнирна награда',
    monetaryPrizeDescription:
      'Заехте място {{tournamentRank}} в „{{tournamentName}}“ и спечелихте {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Заехте място {{tournamentRank}} в „{{tournamentName}}“ и спечелихте тази награда: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Заехте място {{tournamentRank}} в „{{tournamentName}}“ и спечелихте {{winAmountWithdrawable}} и тази награда: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Спечелихте турнирна награда',
    monetaryPrizeDescription:
      'Заехте място {{tournamentRank}} в „{{tournamentName}}“ и спечелихте {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Заехте място {{tournamentRank}} в „{{tournamentName}}“ и спечелихте тази награда: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Заехте място {{tournamentRank}} в „{{tournamentName}}“ и спечелихте {{winAmountWithdrawable}} и тази награда: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Отключихте артикул от магазина',
    descriptionWithExpiration: 'Можете да купите „{{itemTitle}}“ в {{loyaltyshopName}} до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Вече можете да купите „{{itemTitle}}“ в {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} за Вас',
    description: 'Получихте {{amount}} {{moneyVaultTokensName}}. Използвайте ги, за да опитате да отворите трезор.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Спечелихте {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Получихте {{spendableAmount}} {{loyaltySpendablePointName}} за пазаруване в {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Получихте {{spendableAmount}} {{loyaltySpendablePointsName}} за пазаруване в {{loyaltyshopName}}.',
    statusPointsTitle: 'Спечелихте {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Получихте {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Получихте {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Спечелихте {{loyaltySpendablePointsName}} и {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Получихте {{spendableAmount}} {{loyaltySpendablePointName}} за пазаруване в {{loyaltyshopName}} и {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Получихте {{spendableAmount}} {{loyaltySpendablePointsName}} за пазаруване в {{loyaltyshopName}} и {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Финансовата верификация е одобрена',
    description: 'Финансовата Ви верификация е одобрена.',
    descriptionWithNetDepositLimit:
      'Финансовата Ви верификация е одобрена. Лимитът Ви за нетен депозит вече е {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Финансовата верификация е отказана',
    description: 'Финансовата Ви верификация е отказана. Причина: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Започнахте {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Очаква Ви {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Участвате в „{{missionName}}“. Имате време до {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Участвате в „{{missionName}}“.',
    descriptionWithoutAutoEnroll: 'Започнете „{{missionName}}“. Имате време до {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Вече можете да започнете „{{missionName}}“.',
  },
  boosterPackMissionTierReached: {
    title: 'Достигнахте ново ниво: {{missionFeatureName}}',
    titleLastTier: 'Изпълнихте {{missionFeatureName}}',
    description: 'Достигнахте ново ниво в „{{missionName}}“. Вземете наградата си до {{expiryDate}}.',
    descriptionLastTier: 'Достигнахте последното ниво в „{{missionName}}“. Вземете наградата си до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Наградата Ви от „{{missionName}}“ Ви очаква.',
    descriptionWithAutoClaimReward:
      'Достигнахте последното ниво в „{{missionName}}“. Наградата е добавена в профила Ви.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Изпълнихте стъпка: {{missionFeatureName}}',
    description: 'Вземете наградата си за тази стъпка от „{{missionName}}“ до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Наградата за тази стъпка от „{{missionName}}“ Ви очаква.',
    descriptionWithAutoClaimReward: 'Наградата за тази стъпка от „{{missionName}}“ е добавена в профила Ви.',
  },
  boosterPackAwarded: {
    title: 'Получихте {{boosterPackFeatureName}}',
    description: 'Отворете „{{boosterPackName}}“ до {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Получихте бонус за депозит',
    description:
      '{{name}}: получете {{percentage}} допълнително върху депозита си, но не повече от {{limit}}. Важи до {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Получихте бонус',
    description: '{{name}}: {{amount}} бонус пари с изискване за превъртане {{playthrough}}x. Важи до {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} за Вас',
    description: 'Получихте „{{name}}“. Награди, които можете да изберете: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Получихте „{{name}}“. Награди, които можете да изберете: {{maximumClaimableActions}}. Важи до {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Добре дошли! Очаква Ви {{actionBundleName}}',
    description: 'Отворете {{actionBundleName}}. Награди, които можете да изберете: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Отворете {{actionBundleName}} до {{expirationDate}}. Награди, които можете да изберете: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Лимитът за нетен депозит е променен',
    description: 'Новият Ви {{period}} лимит за нетен депозит от {{value}} е активен.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Промяната на лимита за нетен депозит е отказана',
    description:
      'Заявката Ви за промяна на Вашия {{period}} лимит за нетен депозит е отказана. Текущият Ви лимит остава същият.',
  },
  sportsBonusAwarded: {
    title: 'Получихте {{sportBonusType}}',
    description: '{{bonusCampaignName}}: Вашият {{sportBonusType}} важи до {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '„{{bonusCampaignName}}“ Ви очаква',
    description: 'Отворете спортните промоции, за да вземете „{{bonusCampaignName}}“.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Получихте {{sportsBoostedAccountName}}',
    description: 'Промоцията „{{sportsBoostedAccountName}}“ важи до {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Очаква Ви {{sportsBoostedAccountName}}',
    description: 'Отворете спортните промоции, за да вземете {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Документът е отказан',
    description: {
      creditCard: 'Не можахме да приемем документа за кредитната Ви карта. Причина: {{reason}}',
      bankAccount: 'Не можахме да приемем документа за банковата Ви сметка. Причина: {{reason}}',
      skrill: 'Не можахме да приемем документа за сметката Ви в Skrill. Причина: {{reason}}',
      neteller: 'Не можахме да приемем документа за сметката Ви в Neteller. Причина: {{reason}}',
      payPal: 'Не можахме да приемем документа за сметката Ви в PayPal. Причина: {{reason}}',
      paysafeCard: 'Не можахме да приемем документа за сметката Ви в Paysafecard. Причина: {{reason}}',
      rapidTransfer: 'Не можахме да приемем документа за сметката Ви в Rapid Transfer. Причина: {{reason}}',
      default: 'Не можахме да приемем документа за данните Ви за плащане. Причина: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Достигнат лимит за баланс',
    description:
      'Достигнахте лимита си за баланс. Парите над този лимит се теглят автоматично към банковата Ви сметка.',
    descriptionBlocksPlay: 'Балансът Ви е над лимита за баланс. Заявете теглене, за да продължите да играете.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Промоцията „{{boostFeatureName}}“ е активна',
        description: 'До {{endDate}} „{{boostName}}“ увеличава печалбите Ви с {{multiplierPercentage}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Получихте {{boostFeatureName}}',
        description:
          'Активирайте „{{boostName}}“ до {{expiryDate}}, за да увеличите печалбите си с {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Получихте {{boostFeatureName}}',
        description:
          'От {{startDate}} до {{endDate}} „{{boostName}}“ увеличава печалбите Ви с {{multiplierPercentage}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Получихте {{boostFeatureName}}',
        description:
          'От {{startDate}} до {{endDate}} „{{boostName}}“ увеличава печалбите Ви с {{multiplierPercentage}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}} и допълнителна награда: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}} и допълнителна награда: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}} и допълнителна награда: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Имате изплащане от {{boostFeatureName}}',
        description: '„{{boostName}}“ Ви донесе {{amount}} и допълнителна награда: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} вече е в действие',
        description:
          'Промоцията „{{cashbackType}}“ е активна за {{duration}}. Можете да я следите в „{{cashbacksFeatureName}}“.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} за Вас',
        description: 'Активирайте промоцията „{{cashbackType}}“ до {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} за Вас',
        description:
          'Промоцията „{{cashbackType}}“ започва на {{startDate}} и продължава {{duration}}. Можете да я следите в „{{cashbacksFeatureName}}“.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} за Вас',
        description:
          'Промоцията „{{cashbackType}}“ започва на {{startDate}} и продължава {{duration}}. Можете да я следите в „{{cashbacksFeatureName}}“.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе {{amount}} в реални пари. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе ваучер за {{amount}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе бонус от {{amount}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе {{amount}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе {{amount}} в реални пари и допълнителна награда: {{rewardActionName}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе ваучер за {{amount}} и допълнителна награда: {{rewardActionName}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе бонус от {{amount}} и допълнителна награда: {{rewardActionName}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: имате изплащане',
        description:
          'Промоцията „{{cashbackType}}“ Ви донесе {{amount}} и допълнителна награда: {{rewardActionName}}. Вижте подробностите в „{{cashbacksFeatureName}}“.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Получихте {{freeSpinsName}}',
        description:
          'Въртете колкото можете повече по {{stakePerSpin}} на завъртане, докато времето изтече. Важат до {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Получихте {{freeSpinsName}}',
        description: 'Имате бюджет от {{totalValue}} за своите {{freeSpinsName}}. Важат до {{expirationDate}}.',
      },
      freeChips: {
        title: 'Получихте {{freeSpinsTypeFreeChips}}',
        description: 'Вашите {{freeSpinsTypeFreeChips}} са по {{stakePerSpin}}. Важат до {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Получихте {{freeSpinsName}}',
        description: 'Вашите {{freeSpinsName}} са по {{stakePerSpin}}. Важат до {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Получихте {{freeSpinsTypeBonusRounds}}',
        description:
          'Играйте своите {{freeSpinsTypeBonusRounds}} със залог от {{stakePerSpin}}. Важат до {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Очакват Ви {{freeSpinsName}}',
        description:
          'Вземете своите {{freeSpinsName}} до {{expirationDate}} и въртете по {{stakePerSpin}} на завъртане, докато времето изтече.',
      },
      flexibleFreeSpins: {
        title: 'Очакват Ви {{freeSpinsName}}',
        description: 'Вземете своите {{freeSpinsName}} с бюджет от {{totalValue}} до {{expirationDate}}.',
      },
      freeChips: {
        title: 'Очакват Ви {{freeSpinsTypeFreeChips}}',
        description: 'До {{expirationDate}} вземете своите {{freeSpinsTypeFreeChips}} по {{stakePerSpin}}.',
      },
      freeSpins: {
        title: 'Очакват Ви {{freeSpinsName}}',
        description: 'До {{expirationDate}} вземете своите {{freeSpinsName}} по {{stakePerSpin}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Очакват Ви {{freeSpinsTypeBonusRounds}}',
        description: 'До {{expirationDate}} вземете своите {{freeSpinsTypeBonusRounds}} със залог от {{stakePerSpin}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Потвърдете самоличността си',
        description:
          'Нидерландският регулатор на хазарта изисква да проверим самоличността Ви. Потвърдете я сега, за да продължите да играете.',
      },
      bGC: {
        title: 'Потвърдете самоличността си',
        description:
          'По закон сме длъжни да проверим самоличността Ви. Потвърдете я сега, за да продължите да играете.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Получихме финансовата Ви верификация',
    description: 'Проверяваме финансовите Ви документи. Ще Ви уведомим, щом вземем решение.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Финансовата верификация е в ход',
    description: 'Финансовите Ви документи се проверяват. Ще Ви уведомим, щом има решение.',
  },
  riskFreeBetAwarded: {
    title: 'Получихте залог с връщане на сумата при загуба',
    description: 'Направете залога си: ако загубите, ще Ви върнем заложената сума.',
  },
  userVerificationNeeded: {
    title: 'Нужна е верификация',
    description: 'Трябва да проверим данните Ви. Качете исканите документи в раздел „Верификация“.',
  },
  identityDocumentDeclined: {
    title: 'Документът за самоличност е отказан',
    description: 'Не можахме да приемем документа Ви за самоличност. Потвърдете самоличността си отново.',
  },
  domicileDocumentDeclined: {
    title: 'Документът за адрес е отказан',
    description: 'Не можахме да приемем документа за адреса Ви. Качете друг документ.',
  },
  bankAccountDocumentDeclined: {
    title: 'Документът за банкова сметка е отказан',
    description: 'Не можахме да приемем документа за банковата Ви сметка. Качете друг документ.',
  },
  userRegistrationCompleted: {
    title: 'Добре дошли!',
    description: 'Регистрацията Ви е завършена. Забавлявайте се и винаги играйте отговорно.',
  },
  regulatoryChanges1June2019: {
    title: 'Нови правила за хазарта от 1 юни 2019 г.',
    description:
      'Правилата за онлайн хазарт се промениха на 1 юни 2019 г. Ако имате въпроси, свържете се с поддръжката.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Време е за нова парола',
    description: 'Не сте сменяли паролата си от една година. Сменете я, за да защитите профила си.',
  },
  availablePromotionAwarded: {
    title: 'Налична е нова промоция',
    description: 'В профила Ви е добавена нова промоция.',
  },
  claimablePromotionAwarded: {
    title: 'Нова промоция за Вас',
    description: 'Очаква Ви нова промоция. Направете депозит, за да я вземете.',
  },
  financialVerificationRequired: {
    title: 'Нужна е финансова верификация',
    description: 'Трябва да проверим финансовото Ви състояние. Качете документите си в раздел „Верификация“.',
  },
  addictionCategoryChanged: {
    title: 'Забелязахме промяна в начина, по който играете',
    description:
      'Хазартът трябва да остане забавление. Прегледайте лимитите си или направете пауза от играта, ако имате нужда.',
  },
  maxLimitSet: {
    title: 'Зададен е максимален лимит',
    description: 'За лимита Ви вече важи максимална стойност. Не можете да зададете по-висок лимит.',
  },
  maxLimitExpired: {
    title: 'Максималният лимит изтече',
    description: 'Максималната стойност за лимита Ви вече не важи. Проверете дали лимитът все още Ви подхожда.',
  },
  actionTriggerTriggered: {
    title: 'Получихте награда',
    description: 'В профила Ви е добавена нова награда.',
  },
  voluntaryPgsiTest: {
    title: 'Как играете?',
    description: 'Направете PGSI теста за самооценка на сайта ни, за да прецените как играете. Тестът е доброволен.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Неуспешно автоматично теглене',
    description: 'Не успяхме да изтеглим сумата над лимита Ви за баланс. Моля, заявете теглене.',
  },
  continuedAddictionRiskDetected: {
    title: 'Тревожим се за начина, по който играете',
    description:
      'Начинът, по който играете, все още показва признаци на проблем с хазарта. Направете пауза от играта или се свържете с поддръжката: тук сме, за да помогнем.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Следващият Ви бонус е активен',
    description: 'Следващият бонус в опашката Ви е активиран.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Изтекъл бонус',
    description: 'Бонус в опашката Ви изтече и вече не може да бъде използван.',
  },
  netLossThresholdExceeded: {
    title: 'Имате активна пауза от играта',
    description_one:
      'Загубите Ви надхвърлиха граница, която Ви предпазва. Започна Вашата {{playingBreakDays}}-дневна пауза от играта.',
    description_other:
      'Загубите Ви надхвърлиха граница, която Ви предпазва. Започна Вашата {{playingBreakDays}}-дневна пауза от играта.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Получихте билет за турнир',
    description: 'Използвайте билета си, за да участвате в турнир.',
  },
}
