export const userNotificationType = {
  voucherAwarded: {
    title: 'Ви отримали ваучер',
    descriptionWithExpiration: 'Ваш ваучер на {{amount}} готовий. Використайте код {{code}} до {{expirationDate}}.',
    descriptionWithoutExpiration: 'Ваш ваучер на {{amount}} готовий. Використайте код {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Ви виграли джекпот!',
    description: 'Вітаємо! Ви виграли {{amount}}. Джекпот: «{{jackpotName}}» ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Ліміт змінено',
    description: 'Уже діє ваш новий {{type}}: {{value}}',
    descriptionWithPeriod: 'Уже діє ваш новий {{period}} {{type}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Ліміт знято',
    description: 'Ваш {{type}} знято.',
    descriptionWithPeriod: 'Ваш {{period}} {{type}} знято.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Зміну ліміту відхилено',
    description: 'Ваш запит на зміну ліміту відхилено. Ваш {{type}} залишився без змін.',
    descriptionWithPeriod: 'Ваш запит на зміну ліміту відхилено. Ваш {{period}} {{type}} залишився без змін.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Зняття ліміту відхилено',
    description: 'Ваш запит на зняття ліміту відхилено. Ваш {{type}} діє й далі.',
    descriptionWithPeriod: 'Ваш запит на зняття ліміту відхилено. Ваш {{period}} {{type}} діє й далі.',
  },
  userLimitSetToDefault: {
    title: 'Установлено стандартний ліміт',
    description: 'Тепер діє стандартний {{type}}: {{value}}',
    descriptionWithPeriod: 'Тепер діє стандартний {{period}} {{type}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Ви виграли приз у турнірі',
    monetaryPrizeDescription:
      'Ваше місце в турнірі «{{tournamentName}}»: {{tournamentRank}}. Ваш виграш: {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Ваше місце в турнірі «{{tournamentName}}»: {{tournamentRank}}. Ваш приз: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Ваше місце в турнірі «{{tournamentName}}»: {{tournamentRank}}. Ваш виграш: {{winAmountWithdrawable}}, а також приз: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Ви виграли приз у турнірі',
    monetaryPrizeDescription:
      'Ваше місце в турнірі «{{tournamentName}}»: {{tournamentRank}}. Ваш виграш: {{winAmountWithdrawable}}.',
    inKindPrizeDescription: 'Ваше місце в турнірі «{{tournamentName}}»: {{tournamentRank}}. Ваш приз: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Ваше місце в турнірі «{{tournamentName}}»: {{tournamentRank}}. Ваш виграш: {{winAmountWithdrawable}}, а також приз: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Ви розблокували товар',
    descriptionWithExpiration: 'Товар «{{itemTitle}}» можна купити в магазині «{{loyaltyshopName}}» до {{expiryDate}}.',
    descriptionWithoutExpiration: 'Товар «{{itemTitle}}» тепер можна купити в магазині «{{loyaltyshopName}}».',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} для вас',
    description: 'Ви отримали {{amount}} {{moneyVaultTokensName}}. Спробуйте відкрити ними сейф.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Ви заробили {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Ви отримали {{spendableAmount}} {{loyaltySpendablePointName}}. Витратити можна в магазині «{{loyaltyshopName}}».',
    spendablePointsDescription_other:
      'Ви отримали {{spendableAmount}} {{loyaltySpendablePointsName}}. Витратити можна в магазині «{{loyaltyshopName}}».',
    statusPointsTitle: 'Ви заробили {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Ви отримали {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Ви отримали {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Ви заробили {{loyaltySpendablePointsName}} та {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Ви отримали {{spendableAmount}} {{loyaltySpendablePointName}} для покупок у магазині «{{loyaltyshopName}}» та {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Ви отримали {{spendableAmount}} {{loyaltySpendablePointsName}} для покупок у магазині «{{loyaltyshopName}}» та {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Фінансову верифікацію схвалено',
    description: 'Вашу фінансову верифікацію схвалено.',
    descriptionWithNetDepositLimit:
      'Вашу фінансову верифікацію схвалено. Тепер ваш ліміт чистих депозитів — {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Фінансову верифікацію відхилено',
    description: 'Вашу фінансову верифікацію відхилено. Причина: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Старт: {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'На вас чекає {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Ви берете участь у місії «{{missionName}}». Завершіть її до {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Ви берете участь у місії «{{missionName}}».',
    descriptionWithoutAutoEnroll: 'Почніть місію «{{missionName}}» і завершіть її до {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Місію «{{missionName}}» можна почати вже зараз.',
  },
  boosterPackMissionTierReached: {
    title: 'Новий рівень: {{missionFeatureName}}',
    titleLastTier: 'Усі рівні пройдено: {{missionFeatureName}}',
    description: 'Ви досягли нового рівня в місії «{{missionName}}». Заберіть винагороду до {{expiryDate}}.',
    descriptionLastTier:
      'Ви досягли останнього рівня в місії «{{missionName}}». Заберіть винагороду до {{expiryDate}}.',
    descriptionWithoutExpiration: 'На вас чекає винагорода за місію «{{missionName}}».',
    descriptionWithAutoClaimReward:
      'Ви досягли останнього рівня в місії «{{missionName}}». Винагороду вже додано до вашого акаунта.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Етап пройдено: {{missionFeatureName}}',
    description: 'Заберіть винагороду за цей етап місії «{{missionName}}» до {{expiryDate}}.',
    descriptionWithoutExpiration: 'На вас чекає винагорода за цей етап місії «{{missionName}}».',
    descriptionWithAutoClaimReward: 'Винагороду за цей етап місії «{{missionName}}» уже додано до вашого акаунта.',
  },
  boosterPackAwarded: {
    title: 'На вас чекає {{boosterPackFeatureName}}',
    description: 'Відкрийте «{{boosterPackName}}» до {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Ви отримали бонус на депозит',
    description:
      '{{name}}: додатково {{percentage}} до вашого депозиту, але не більше ніж {{limit}}. Діє до {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Ви отримали бонус',
    description: '{{name}}: бонус {{amount}} із відіграшем x{{playthrough}}. Діє до {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} для вас',
    description: 'Ви отримали «{{name}}». Можна вибрати винагород: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Ви отримали «{{name}}». Можна вибрати винагород: {{maximumClaimableActions}}. Діє до {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Вітаємо! На вас чекає {{actionBundleName}}',
    description: 'Відкрийте «{{actionBundleName}}». Можна вибрати винагород: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Відкрийте «{{actionBundleName}}» до {{expirationDate}}. Можна вибрати винагород: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Ліміт чистих депозитів змінено',
    description: 'Ваш новий {{period}} ліміт чистих депозитів уже діє: {{value}}.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Зміну ліміту чистих депозитів відхилено',
    description: 'Ваш запит на зміну ліміту відхилено. Ваш {{period}} ліміт чистих депозитів залишився без змін.',
  },
  sportsBonusAwarded: {
    title: 'На вас чекає {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} діє до {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Можна забрати: {{bonusCampaignName}}',
    description: 'Перейдіть до своїх спортивних акцій, щоб забрати «{{bonusCampaignName}}».',
  },
  sportsBoostedAccountAwarded: {
    title: 'На вас чекає {{sportsBoostedAccountName}}',
    description: 'Термін дії «{{sportsBoostedAccountName}}» — до {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Можна забрати: {{sportsBoostedAccountName}}',
    description: 'Перейдіть до своїх спортивних акцій, щоб забрати «{{sportsBoostedAccountName}}».',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Документ відхилено',
    description: {
      creditCard: 'Ми не змогли прийняти документ щодо вашої кредитної картки. Причина: {{reason}}',
      bankAccount: 'Ми не змогли прийняти документ щодо вашого банківського рахунку. Причина: {{reason}}',
      skrill: 'Ми не змогли прийняти документ щодо вашого рахунку Skrill. Причина: {{reason}}',
      neteller: 'Ми не змогли прийняти документ щодо вашого рахунку Neteller. Причина: {{reason}}',
      payPal: 'Ми не змогли прийняти документ щодо вашого рахунку PayPal. Причина: {{reason}}',
      paysafeCard: 'Ми не змогли прийняти документ щодо вашого рахунку Paysafecard. Причина: {{reason}}',
      rapidTransfer: 'Ми не змогли прийняти документ щодо вашого рахунку Rapid Transfer. Причина: {{reason}}',
      default: 'Ми не змогли прийняти документ щодо ваших платіжних даних. Причина: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Досягнуто ліміту балансу',
    description: 'Ви досягли ліміту балансу. Гроші понад цей ліміт автоматично виводяться на ваш банківський рахунок.',
    descriptionBlocksPlay: 'Ваш баланс перевищує ліміт балансу. Щоб грати далі, подайте запит на виведення коштів.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Уже діє: {{boostFeatureName}}',
        description: '«{{boostName}}» збільшує ваші виграші на {{multiplierPercentage}} до {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} На вас чекає {{boostFeatureName}}',
        description:
          'Активуйте «{{boostName}}» до {{expiryDate}}, щоб збільшити свої виграші на {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} На вас чекає {{boostFeatureName}}',
        description:
          '«{{boostName}}» збільшує ваші виграші на {{multiplierPercentage}} з {{startDate}} до {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} На вас чекає {{boostFeatureName}}',
        description:
          '«{{boostName}}» збільшує ваші виграші на {{multiplierPercentage}} з {{startDate}} до {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}} і додаткову винагороду: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}} і додаткову винагороду: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}} і додаткову винагороду: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Виплата: {{boostFeatureName}}',
        description: 'За «{{boostName}}» ви отримали {{amount}} і додаткову винагороду: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} уже діє',
        description:
          'Для вас діє {{cashbackType}}. Тривалість: {{duration}}. Стежити можна в розділі «{{cashbacksFeatureName}}».',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} для вас',
        description: 'Активуйте «{{cashbackType}}» до {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} для вас',
        description:
          'На вас чекає {{cashbackType}}. Початок: {{startDate}}. Тривалість: {{duration}}. Стежити можна в розділі «{{cashbacksFeatureName}}».',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} для вас',
        description:
          'На вас чекає {{cashbackType}}. Початок: {{startDate}}. Тривалість: {{duration}}. Стежити можна в розділі «{{cashbacksFeatureName}}».',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали {{amount}} реальними грошима. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали ваучер на {{amount}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали бонус {{amount}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description: 'За «{{cashbackType}}» ви отримали {{amount}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали {{amount}} реальними грошима й додаткову винагороду: {{rewardActionName}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали ваучер на {{amount}} і додаткову винагороду: {{rewardActionName}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали бонус {{amount}} і додаткову винагороду: {{rewardActionName}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: виплата',
        description:
          'За «{{cashbackType}}» ви отримали {{amount}} і додаткову винагороду: {{rewardActionName}}. Докладніше — в розділі «{{cashbacksFeatureName}}».',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Ви отримали {{freeSpinsName}}',
        description:
          'Зробіть якомога більше спінів по {{stakePerSpin}}, доки триває відлік. Спіни діють до {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Ви отримали {{freeSpinsName}}',
        description: 'Ваш бюджет на {{freeSpinsName}}: {{totalValue}}. Діє до {{expirationDate}}.',
      },
      freeChips: {
        title: 'Ви отримали {{freeSpinsTypeFreeChips}}',
        description: 'На вас чекають {{freeSpinsTypeFreeChips}} по {{stakePerSpin}}. Діють до {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Ви отримали {{freeSpinsName}}',
        description: 'На вас чекають {{freeSpinsName}} по {{stakePerSpin}}. Діють до {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Ви отримали {{freeSpinsTypeBonusRounds}}',
        description:
          'На вас чекають {{freeSpinsTypeBonusRounds}} зі ставкою {{stakePerSpin}}. Діють до {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Заберіть свої {{freeSpinsName}}',
        description:
          'Заберіть свої {{freeSpinsName}} до {{expirationDate}} і робіть спіни по {{stakePerSpin}}, доки триває відлік.',
      },
      flexibleFreeSpins: {
        title: 'Заберіть свої {{freeSpinsName}}',
        description: 'Заберіть свої {{freeSpinsName}} з бюджетом {{totalValue}} до {{expirationDate}}.',
      },
      freeChips: {
        title: 'Заберіть свої {{freeSpinsTypeFreeChips}}',
        description: 'Заберіть свої {{freeSpinsTypeFreeChips}} по {{stakePerSpin}} до {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Заберіть свої {{freeSpinsName}}',
        description: 'Заберіть свої {{freeSpinsName}} по {{stakePerSpin}} до {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Заберіть свої {{freeSpinsTypeBonusRounds}}',
        description: 'Заберіть свої {{freeSpinsTypeBonusRounds}} зі ставкою {{stakePerSpin}} до {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Підтвердьте свою особу',
        description:
          'Нідерландський регулятор азартних ігор вимагає, щоб ми підтвердили вашу особу. Підтвердьте її зараз, щоб грати далі.',
      },
      bGC: {
        title: 'Підтвердьте свою особу',
        description: 'За законом ми маємо підтвердити вашу особу. Підтвердьте її зараз, щоб грати далі.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Документи для фінансової верифікації отримано',
    description: 'Ми перевіряємо ваші фінансові документи й повідомимо, щойно ухвалимо рішення.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Фінансова верифікація триває',
    description: 'Ваші фінансові документи перевіряють. Ми повідомимо, щойно буде ухвалено рішення.',
  },
  riskFreeBetAwarded: {
    title: 'Ви отримали ставку з поверненням у разі програшу',
    description: 'Зробіть ставку: якщо програєте, ми повернемо її суму.',
  },
  userVerificationNeeded: {
    title: 'Потрібна верифікація',
    description: 'Нам потрібно підтвердити ваші дані. Завантажте потрібні документи в розділі «Верифікація».',
  },
  identityDocumentDeclined: {
    title: 'Документ, що посвідчує особу, відхилено',
    description: 'Ми не змогли прийняти ваш документ, що посвідчує особу. Підтвердьте свою особу ще раз.',
  },
  domicileDocumentDeclined: {
    title: 'Підтвердження адреси відхилено',
    description: 'Ми не змогли прийняти ваше підтвердження адреси. Завантажте інший документ.',
  },
  bankAccountDocumentDeclined: {
    title: 'Документ щодо банківського рахунку відхилено',
    description: 'Ми не змогли прийняти документ щодо вашого банківського рахунку. Завантажте інший документ.',
  },
  userRegistrationCompleted: {
    title: 'Вітаємо!',
    description: 'Вашу реєстрацію завершено. Гарної гри — і завжди грайте відповідально.',
  },
  regulatoryChanges1June2019: {
    title: 'Нові правила азартних ігор з 1 червня 2019 року',
    description:
      'З 1 червня 2019 року змінилися правила азартних ігор онлайн. Якщо маєте запитання, зв’яжіться з підтримкою.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Час змінити пароль',
    description: 'Ви не змінювали пароль уже рік. Змініть його, щоб захистити свій акаунт.',
  },
  availablePromotionAwarded: {
    title: 'Доступна нова акція',
    description: 'До вашого акаунта додано нову акцію.',
  },
  claimablePromotionAwarded: {
    title: 'На вас чекає нова акція',
    description: 'Для вас є нова акція. Поповніть баланс, щоб нею скористатися.',
  },
  financialVerificationRequired: {
    title: 'Потрібна фінансова верифікація',
    description: 'Нам потрібно перевірити ваш фінансовий стан. Завантажте документи в розділі «Верифікація».',
  },
  addictionCategoryChanged: {
    title: 'Ми помітили зміни в тому, як ви граєте',
    description: 'Гра має приносити задоволення. Перегляньте свої ліміти або зробіть перерву в грі, якщо потрібно.',
  },
  maxLimitSet: {
    title: 'Установлено максимальний ліміт',
    description: 'Тепер для вашого ліміту діє максимум. Установити вищий ліміт не можна.',
  },
  maxLimitExpired: {
    title: 'Максимальний ліміт більше не діє',
    description: 'Максимум для вашого ліміту втратив чинність. Перевірте, чи ліміт вам досі підходить.',
  },
  actionTriggerTriggered: {
    title: 'Ви отримали винагороду',
    description: 'До вашого акаунта додано нову винагороду.',
  },
  voluntaryPgsiTest: {
    title: 'Як ви граєте?',
    description: 'З’ясувати це допоможе самотест PGSI на нашому сайті. Він добровільний.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Автоматичне виведення не вдалося',
    description: 'Ми не змогли вивести суму понад ваш ліміт балансу. Подайте запит на виведення самостійно.',
  },
  continuedAddictionRiskDetected: {
    title: 'Нас турбує те, як ви граєте',
    description:
      'Ваша гра й далі має ознаки ігрової залежності. Зробіть перерву в грі або зв’яжіться з підтримкою: ми готові допомогти.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Ваш наступний бонус активовано',
    description: 'Активовано наступний бонус із вашої черги.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Термін дії бонусу минув',
    description: 'Термін дії одного з бонусів у вашій черзі минув. Скористатися ним більше не можна.',
  },
  netLossThresholdExceeded: {
    title: 'У вас перерва в грі',
    description_one:
      'Ваші програші перевищили межу, установлену для вашого захисту. Почалася ваша {{playingBreakDays}}-денна перерва в грі.',
    description_other:
      'Ваші програші перевищили межу, установлену для вашого захисту. Почалася ваша {{playingBreakDays}}-денна перерва в грі.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Ви отримали квиток на турнір',
    description: 'Скористайтеся квитком, щоб узяти участь у турнірі.',
  },
}
