const purchasesPaused =
  'Покупки в магазине «{{loyaltyShopName}}» приостановлены, пока у вас перерыв в игре. Когда он закончится, вы снова сможете тратить {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Ранги и преимущества',
    activateButton: 'Активировать «{{loyaltyProgramName}}»',
    zentmartSuggestionsHeader: 'Рекомендуем',
    maxPurchasebleStampLabel: 'ЛИМИТИРОВАНО',
    remainingPurchasesCaption: 'осталось {{remainingPurchases}}',
    fullyPurchasedCaption: 'всё куплено',
    balance: 'Баланс',
    notAllowed: {
      title: 'Акции недоступны для вашего аккаунта',
      description:
        'Эта страница вам недоступна, потому что вы не можете участвовать в акциях. Если у вас есть вопросы, обратитесь в поддержку.',
    },
    expiryDateStampLabel: 'Истекает через {{expiryCountdown}}',
    expiredStampLabel: 'Срок истёк',
    loyaltyshopSearchPlaceholder: 'Поиск: {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'В магазине «{{loyaltyshopName}}» пока нет товаров.',
    loyaltyshopSearchEmptyStateTitle: 'В магазине «{{loyaltyshopName}}» нет товаров по вашему запросу.',
    loyaltyshopAllItemsHeader: 'Все товары',
    maxPurchasebleItemsHeader: '{{loyaltyProgramName}}: эксклюзив',
  },
  ranks: {
    nextRankText: 'СЛЕДУЮЩИЙ РАНГ',
    rankText: 'РАНГ',
    yourRankText: 'ВАШ РАНГ',
    lastUpdatedText: 'Последнее обновление: {{datetime}}',
    rankListItemTitle: 'Ранги',
    informationText_one:
      'У вас <0>{{points}} {{statusPointName}}</0>. Когда вы играете, мы каждые 20 минут начисляем вам {{statusPointsName}} и {{loyaltySpendablePointsName}}.',
    informationText_other:
      'У вас <0>{{points}} {{statusPointsName}}</0>. Когда вы играете, мы каждые 20 минут начисляем вам {{statusPointsName}} и {{loyaltySpendablePointsName}}.',
    screenTitle: 'Сравнить преимущества',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'ЛИМИТИРОВАНО',
    buyButton: 'Купить',
    purchaseItemSuccessMessage:
      'Вы заказали товар «{{title}}». Мы пришлём уведомление, как только обработаем ваш заказ',
    bottomSheetConfirmButton: 'Купить',
    bottomSheetCancelButton: 'Отменить',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Аккаунт не найден. Обратитесь в поддержку',
      accountNotEnlisted: 'Этот аккаунт не участвует в программе лояльности',
      shopItemNotFound:
        'Товар «{{title}}» не найден. Попробуйте позже или обратитесь в поддержку, если проблема повторится',
      modelStateInvalid: 'Данные запроса неверны. Обратитесь в поддержку',
      itemIdInvalid: 'Этот товар указан неверно',
      promotionBlacklisted: 'Эта акция вам недоступна',
      maxPurchaseQuantityReached: 'Вы уже купили этот товар максимальное количество раз',
      shopItemExpired: 'Товар «{{title}}» больше недоступен',
      noValidPurchaseKey: 'Этот товар заблокирован, поэтому купить его нельзя.',
      insufficientBalance: 'Чтобы купить товар «{{title}}», вам нужны ещё {{loyaltySpendablePointsName}}',
      notOptedIn: 'Вы не можете купить эту награду, потому что отключили «{{loyaltyProgram}}»',
      shopItemConfigurationNotFound:
        'Товар «{{title}}» купить не удалось. Попробуйте ещё раз или обратитесь в поддержку, если проблема повторится.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'На вашем реальном балансе недостаточно средств, чтобы купить «{{title}}».',
      outOfStock: 'Товар «{{title}}» закончился.',
      shippingAddressRequired: 'Товар «{{title}}» отправляется по почте, поэтому нужен адрес доставки.',
      shippingAddressNotSupported:
        'Мы не доставляем по вашему текущему адресу. Измените адрес доставки или обратитесь в поддержку.',
    },
    purchaseGeneralErrorMessage:
      'Товар «{{title}}» купить не удалось. Попробуйте ещё раз или обратитесь в поддержку, если проблема повторится.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Чтобы купить этот товар, сначала его нужно разблокировать.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Этот товар можно разблокировать через <a>календарь акций</a>.',
      },
    },
    bottomSheetBody: 'Вы уверены, что хотите купить «{{title}}» за <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Ваш баланс «{{loyaltySpendablePointName}}» слишком мал для этой награды',
  },
  loyaltyShopFrozen: purchasesPaused,
} as const
