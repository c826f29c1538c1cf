export const userNotificationType = {
  voucherAwarded: {
    title: 'Вы получили ваучер',
    descriptionWithExpiration: 'Ваш ваучер на {{amount}} готов. Используйте код {{code}} до {{expirationDate}}.',
    descriptionWithoutExpiration: 'Ваш ваучер на {{amount}} готов. Используйте код {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Вы выиграли джекпот!',
    description: 'Поздравляем! Вы выиграли {{amount}}. Джекпот: «{{jackpotName}}» ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Лимит изменён',
    description: 'Уже действует ваш новый {{type}}: {{value}}',
    descriptionWithPeriod: 'Уже действует ваш новый {{period}} {{type}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Лимит снят',
    description: 'Ваш {{type}} снят.',
    descriptionWithPeriod: 'Ваш {{period}} {{type}} снят.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Изменение лимита отклонено',
    description: 'Ваш запрос на изменение лимита отклонён. Ваш {{type}} остаётся прежним.',
    descriptionWithPeriod: 'Ваш запрос на изменение лимита отклонён. Ваш {{period}} {{type}} остаётся прежним.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Снятие лимита отклонено',
    description: 'Ваш запрос на снятие лимита отклонён. Ваш {{type}} продолжает действовать.',
    descriptionWithPeriod: 'Ваш запрос на снятие лимита отклонён. Ваш {{period}} {{type}} продолжает действовать.',
  },
  userLimitSetToDefault: {
    title: 'Установлен стандартный лимит',
    description: 'Теперь действует стандартный {{type}}: {{value}}',
    descriptionWithPeriod: 'Теперь действует стандартный {{period}} {{type}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Вы выиграли приз турнира',
    monetaryPrizeDescription:
      'Вы заняли {{tournamentRank}}-е место в турнире «{{tournamentName}}» и выиграли {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Вы заняли {{tournamentRank}}-е место в турнире «{{tournamentName}}». Ваш приз: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Вы заняли {{tournamentRank}}-е место в турнире «{{tournamentName}}» и выиграли {{winAmountWithdrawable}}. Ваш дополнительный приз: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Вы выиграли приз турнира',
    monetaryPrizeDescription:
      'Вы заняли {{tournamentRank}}-е место в турнире «{{tournamentName}}» и выиграли {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Вы заняли {{tournamentRank}}-е место в турнире «{{tournamentName}}». Ваш приз: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Вы заняли {{tournamentRank}}-е место в турнире «{{tournamentName}}» и выиграли {{winAmountWithdrawable}}. Ваш дополнительный приз: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Вы разблокировали товар',
    descriptionWithExpiration: 'Товар «{{itemTitle}}» можно купить в магазине «{{loyaltyshopName}}» до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Товар «{{itemTitle}}» теперь можно купить в магазине «{{loyaltyshopName}}».',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} для вас',
    description: 'Вам начислено: {{amount}} {{moneyVaultTokensName}}. Попробуйте открыть с их помощью сейф.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Вам начислены {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Вам начислено: {{spendableAmount}} {{loyaltySpendablePointName}}. Потратить можно в магазине «{{loyaltyshopName}}».',
    spendablePointsDescription_other:
      'Вам начислено: {{spendableAmount}} {{loyaltySpendablePointsName}}. Потратить можно в магазине «{{loyaltyshopName}}».',
    statusPointsTitle: 'Вам начислены {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Вам начислено: {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Вам начислено: {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Вам начислены {{loyaltySpendablePointsName}} и {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Вам начислено: {{spendableAmount}} {{loyaltySpendablePointName}} для покупок в магазине «{{loyaltyshopName}}» и {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Вам начислено: {{spendableAmount}} {{loyaltySpendablePointsName}} для покупок в магазине «{{loyaltyshopName}}» и {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Финансовая проверка пройдена',
    description: 'Вы прошли финансовую проверку.',
    descriptionWithNetDepositLimit:
      'Вы прошли финансовую проверку. Ваш лимит чистого депозита теперь {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Финансовая проверка не пройдена',
    description: 'Вы не прошли финансовую проверку. Причина: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Старт: {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Вас ждёт {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Вы участвуете в миссии «{{missionName}}». Пройдите её до {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Вы участвуете в миссии «{{missionName}}».',
    descriptionWithoutAutoEnroll: 'Начните миссию «{{missionName}}» и пройдите её до {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Миссию «{{missionName}}» можно начать прямо сейчас.',
  },
  boosterPackMissionTierReached: {
    title: 'Новый уровень: {{missionFeatureName}}',
    titleLastTier: 'Пройдены все уровни: {{missionFeatureName}}',
    description: 'Вы достигли нового уровня в миссии «{{missionName}}». Заберите награду до {{expiryDate}}.',
    descriptionLastTier:
      'Вы достигли последнего уровня в миссии «{{missionName}}». Заберите награду до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Вас ждёт награда за миссию «{{missionName}}».',
    descriptionWithAutoClaimReward:
      'Вы достигли последнего уровня в миссии «{{missionName}}». Награда уже в вашем аккаунте.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Этап пройден: {{missionFeatureName}}',
    description: 'Заберите награду за этот этап миссии «{{missionName}}» до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Вас ждёт награда за этот этап миссии «{{missionName}}».',
    descriptionWithAutoClaimReward: 'Награда за этот этап миссии «{{missionName}}» уже в вашем аккаунте.',
  },
  boosterPackAwarded: {
    title: 'Для вас есть {{boosterPackFeatureName}}',
    description: 'Откройте «{{boosterPackName}}» до {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Вы получили бонус на депозит',
    description: '{{name}}: +{{percentage}} к вашему депозиту, но не больше {{limit}}. Действует до {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Вы получили бонус',
    description: '{{name}}: бонус {{amount}} с отыгрышем x{{playthrough}}. Действует до {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} для вас',
    description: 'Вы получили «{{name}}». Сколько наград можно выбрать: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Вы получили «{{name}}». Сколько наград можно выбрать: {{maximumClaimableActions}}. Действует до {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Добро пожаловать! Вас ждёт {{actionBundleName}}',
    description: 'Откройте «{{actionBundleName}}». Сколько наград можно выбрать: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Откройте «{{actionBundleName}}» до {{expirationDate}}. Сколько наград можно выбрать: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Лимит чистого депозита изменён',
    description: 'Действует ваш новый {{period}} лимит чистого депозита: {{value}}.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Изменение лимита чистого депозита отклонено',
    description: 'Ваш запрос на изменение лимита отклонён. Ваш {{period}} лимит чистого депозита остаётся прежним.',
  },
  sportsBonusAwarded: {
    title: 'Для вас есть {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}}. Действует до {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Можно забрать: {{bonusCampaignName}}',
    description: 'Откройте свои спортивные акции, чтобы забрать «{{bonusCampaignName}}».',
  },
  sportsBoostedAccountAwarded: {
    title: 'Для вас есть {{sportsBoostedAccountName}}',
    description: 'Срок действия «{{sportsBoostedAccountName}}» — до {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Можно забрать: {{sportsBoostedAccountName}}',
    description: 'Откройте свои спортивные акции, чтобы забрать «{{sportsBoostedAccountName}}».',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Документ отклонён',
    description: {
      creditCard: 'Мы не смогли принять документ для вашей кредитной карты. Причина: {{reason}}',
      bankAccount: 'Мы не смогли принять документ для вашего банковского счёта. Причина: {{reason}}',
      skrill: 'Мы не смогли принять документ для вашего счёта Skrill. Причина: {{reason}}',
      neteller: 'Мы не смогли принять документ для вашего счёта Neteller. Причина: {{reason}}',
      payPal: 'Мы не смогли принять документ для вашего счёта PayPal. Причина: {{reason}}',
      paysafeCard: 'Мы не смогли принять документ для вашего счёта Paysafecard. Причина: {{reason}}',
      rapidTransfer: 'Мы не смогли принять документ для вашего счёта Rapid Transfer. Причина: {{reason}}',
      default: 'Мы не смогли принять документ для ваших платёжных данных. Причина: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Лимит баланса достигнут',
    description:
      'Вы достигли лимита баланса. Деньги сверх этого лимита автоматически выводятся на ваш банковский счёт.',
    descriptionBlocksPlay: 'Ваш баланс выше лимита баланса. Чтобы продолжить игру, запросите вывод средств.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} У вас действует {{boostFeatureName}}',
        description: '«{{boostName}}» увеличивает ваши выигрыши на {{multiplierPercentage}} до {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Для вас есть {{boostFeatureName}}',
        description:
          'Активируйте «{{boostName}}» до {{expiryDate}}, чтобы увеличить свои выигрыши на {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Для вас есть {{boostFeatureName}}',
        description:
          '«{{boostName}}» увеличивает ваши выигрыши на {{multiplierPercentage}} с {{startDate}} до {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Для вас есть {{boostFeatureName}}',
        description:
          '«{{boostName}}» увеличивает ваши выигрыши на {{multiplierPercentage}} с {{startDate}} до {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}».',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}».',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}».',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}».',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}». Дополнительная награда: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}». Дополнительная награда: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}». Дополнительная награда: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Выплата: {{boostFeatureName}}',
        description: 'Вы получили {{amount}} по акции «{{boostName}}». Дополнительная награда: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} уже действует',
        description:
          'У вас действует {{cashbackType}}. Длительность: {{duration}}. Следите за ходом акции в разделе «{{cashbacksFeatureName}}».',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} для вас',
        description: 'Вас ждёт {{cashbackType}}. Активируйте до {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} для вас',
        description:
          'Вас ждёт {{cashbackType}}. Начало: {{startDate}}, длительность: {{duration}}. Следите за ходом акции в разделе «{{cashbacksFeatureName}}».',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} для вас',
        description:
          'Вас ждёт {{cashbackType}}. Начало: {{startDate}}, длительность: {{duration}}. Следите за ходом акции в разделе «{{cashbacksFeatureName}}».',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили {{amount}} реальными деньгами ({{cashbackType}}). Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили ваучер на {{amount}} ({{cashbackType}}). Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили бонус {{amount}} ({{cashbackType}}). Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description: 'Вы получили {{amount}} ({{cashbackType}}). Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили {{amount}} реальными деньгами ({{cashbackType}}). Дополнительная награда: {{rewardActionName}}. Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили ваучер на {{amount}} ({{cashbackType}}). Дополнительная награда: {{rewardActionName}}. Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили бонус {{amount}} ({{cashbackType}}). Дополнительная награда: {{rewardActionName}}. Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: выплата',
        description:
          'Вы получили {{amount}} ({{cashbackType}}). Дополнительная награда: {{rewardActionName}}. Подробности — в разделе «{{cashbacksFeatureName}}».',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Вы получили {{freeSpinsName}}',
        description:
          'Сделайте столько спинов по {{stakePerSpin}}, сколько успеете до конца обратного отсчёта. Действуют до {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Вы получили {{freeSpinsName}}',
        description: 'Ваш бюджет на {{freeSpinsName}}: {{totalValue}}. Действуют до {{expirationDate}}.',
      },
      freeChips: {
        title: 'Вы получили {{freeSpinsTypeFreeChips}}',
        description: 'Вам доступны {{freeSpinsTypeFreeChips}} по {{stakePerSpin}}. Действуют до {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Вы получили {{freeSpinsName}}',
        description: 'Вам доступны {{freeSpinsName}} по {{stakePerSpin}}. Действуют до {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Вы получили {{freeSpinsTypeBonusRounds}}',
        description:
          'Вам доступны {{freeSpinsTypeBonusRounds}} со ставкой {{stakePerSpin}}. Действуют до {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Вас ждут {{freeSpinsName}}',
        description:
          'Заберите {{freeSpinsName}} до {{expirationDate}} и сделайте столько спинов по {{stakePerSpin}}, сколько успеете до конца обратного отсчёта.',
      },
      flexibleFreeSpins: {
        title: 'Вас ждут {{freeSpinsName}}',
        description: 'Заберите {{freeSpinsName}} с бюджетом {{totalValue}} до {{expirationDate}}.',
      },
      freeChips: {
        title: 'Вас ждут {{freeSpinsTypeFreeChips}}',
        description: 'Заберите {{freeSpinsTypeFreeChips}} по {{stakePerSpin}} до {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Вас ждут {{freeSpinsName}}',
        description: 'Заберите {{freeSpinsName}} по {{stakePerSpin}} до {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Вас ждут {{freeSpinsTypeBonusRounds}}',
        description: 'Заберите {{freeSpinsTypeBonusRounds}} со ставкой {{stakePerSpin}} до {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Подтвердите личность',
        description:
          'Нидерландский регулятор азартных игр требует подтвердить вашу личность. Сделайте это сейчас, чтобы продолжить игру.',
      },
      bGC: {
        title: 'Подтвердите личность',
        description: 'По закону мы обязаны проверить вашу личность. Подтвердите её сейчас, чтобы продолжить игру.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Финансовые документы получены',
    description: 'Мы проверяем ваши финансовые документы и сообщим, когда примем решение.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Финансовая проверка продолжается',
    description: 'Ваши финансовые документы проверяются. Мы сообщим, когда будет принято решение.',
  },
  riskFreeBetAwarded: {
    title: 'Вы получили ставку с возвратом при проигрыше',
    description: 'Сделайте ставку: если она проиграет, мы вернём вам её сумму.',
  },
  userVerificationNeeded: {
    title: 'Нужна верификация',
    description: 'Нам нужно проверить ваши данные. Загрузите документы в разделе «Верификация».',
  },
  identityDocumentDeclined: {
    title: 'Удостоверение личности отклонено',
    description: 'Мы не смогли принять ваше удостоверение личности. Подтвердите личность ещё раз.',
  },
  domicileDocumentDeclined: {
    title: 'Подтверждение адреса отклонено',
    description: 'Мы не смогли принять ваше подтверждение адреса. Загрузите другой документ.',
  },
  bankAccountDocumentDeclined: {
    title: 'Документ о банковском счёте отклонён',
    description: 'Мы не смогли принять документ для вашего банковского счёта. Загрузите другой документ.',
  },
  userRegistrationCompleted: {
    title: 'Добро пожаловать!',
    description: 'Регистрация завершена. Приятной игры, и всегда играйте ответственно.',
  },
  regulatoryChanges1June2019: {
    title: 'Новые правила азартных игр с 1 июня 2019 года',
    description:
      '1 июня 2019 года изменились правила азартных игр онлайн. Если у вас есть вопросы, обратитесь в поддержку.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Пора сменить пароль',
    description: 'Вы не меняли пароль уже год. Смените его, чтобы защитить свой аккаунт.',
  },
  availablePromotionAwarded: {
    title: 'Доступна новая акция',
    description: 'В вашем аккаунте появилась новая акция.',
  },
  claimablePromotionAwarded: {
    title: 'Новая акция за депозит',
    description: 'Вас ждёт новая акция. Чтобы участвовать, внесите депозит.',
  },
  financialVerificationRequired: {
    title: 'Нужна финансовая проверка',
    description: 'Нам нужно проверить ваше финансовое положение. Загрузите документы в разделе «Верификация».',
  },
  addictionCategoryChanged: {
    title: 'Мы заметили, что вы стали играть иначе',
    description:
      'Азартные игры должны оставаться развлечением. Проверьте свои лимиты или сделайте перерыв в игре, если он вам нужен.',
  },
  maxLimitSet: {
    title: 'Установлен максимум для лимита',
    description: 'Для вашего лимита теперь действует максимум. Установить лимит выше него нельзя.',
  },
  maxLimitExpired: {
    title: 'Максимум для лимита больше не действует',
    description: 'Максимум, который действовал для вашего лимита, отменён. Проверьте, подходит ли вам ваш лимит.',
  },
  actionTriggerTriggered: {
    title: 'Вы получили награду',
    description: 'В вашем аккаунте появилась новая награда.',
  },
  voluntaryPgsiTest: {
    title: 'Как вы играете?',
    description: 'Пройдите самотест PGSI на нашем сайте и узнайте, нет ли риска. Это добровольно.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Автоматический вывод не удался',
    description: 'Мы не смогли вывести сумму сверх вашего лимита баланса. Запросите вывод средств самостоятельно.',
  },
  continuedAddictionRiskDetected: {
    title: 'Нас беспокоит то, как вы играете',
    description:
      'В вашей игре по-прежнему видны признаки игровой зависимости. Сделайте перерыв в игре или обратитесь в поддержку: мы готовы помочь.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Активирован ваш следующий бонус',
    description: 'Мы активировали следующий бонус из вашей очереди.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Срок бонуса истёк',
    description: 'Срок действия бонуса из вашей очереди истёк, использовать его больше нельзя.',
  },
  netLossThresholdExceeded: {
    title: 'У вас перерыв в игре',
    description_one:
      'Ваши проигрыши превысили порог, который вас защищает. Начался ваш перерыв в игре на {{playingBreakDays}} дн.',
    description_other:
      'Ваши проигрыши превысили порог, который вас защищает. Начался ваш перерыв в игре на {{playingBreakDays}} дн.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Вы получили билет на турнир',
    description: 'Используйте билет, чтобы участвовать в турнире.',
  },
} as const
