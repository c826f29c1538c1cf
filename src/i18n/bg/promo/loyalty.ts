const purchasesPaused =
  'Покупките в {{loyaltyShopName}} са спрени, докато сте в пауза от играта. Върнете се след края ѝ, за да използвате своите {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Рангове и предимства',
    activateButton: 'Активирай {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Предложения',
    maxPurchasebleStampLabel: 'ОГРАНИЧЕНА ОФЕРТА',
    remainingPurchasesCaption: 'Остават: {{remainingPurchases}}',
    fullyPurchasedCaption: 'Достигнат максимум',
    balance: 'Баланс',
    notAllowed: {
      title: 'Промоциите не са достъпни за профила Ви',
      description:
        'Тази страница не е достъпна за Вас, защото нямате право да получавате промоции. Ако имате въпроси, свържете се с поддръжката.',
    },
    expiryDateStampLabel: 'Изтича след {{expiryCountdown}}',
    expiredStampLabel: 'Изтекло',
    loyaltyshopSearchPlaceholder: 'Търсене в {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'В {{loyaltyshopName}} няма налични артикули.',
    loyaltyshopSearchEmptyStateTitle: 'В {{loyaltyshopName}} няма артикули, които отговарят на търсенето.',
    loyaltyshopAllItemsHeader: 'Всички артикули',
    maxPurchasebleItemsHeader: 'Ексклузивно от {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'СЛЕДВАЩ РАНГ',
    rankText: 'РАНГ',
    yourRankText: 'ВАШИЯТ РАНГ',
    lastUpdatedText: 'Последна актуализация: {{datetime}}',
    rankListItemTitle: 'Рангове',
    informationText_one:
      'Имате <0>{{points}} {{statusPointName}}</0>. Докато играете, на всеки 20 минути изчисляваме колко {{statusPointsName}} и {{loyaltySpendablePointsName}} сте спечелили.',
    informationText_other:
      'Имате <0>{{points}} {{statusPointsName}}</0>. Докато играете, на всеки 20 минути изчисляваме колко {{statusPointsName}} и {{loyaltySpendablePointsName}} сте спечелили.',
    screenTitle: 'Сравнение на предимствата',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'ОГРАНИЧЕНА ОФЕРТА',
    buyButton: 'Купи',
    purchaseItemSuccessMessage: 'Поръчахте „{{title}}“. Ще получите известие, щом обработим поръчката Ви.',
    bottomSheetConfirmButton: 'Купи',
    bottomSheetCancelButton: 'Отказ',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Профилът Ви не беше намерен. Свържете се с поддръжката.',
      accountNotEnlisted: 'Профилът Ви не е включен в наградите за лоялност.',
      shopItemNotFound:
        'Артикулът „{{title}}“ не беше намерен. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
      modelStateInvalid: 'Изпратените данни са невалидни. Свържете се с поддръжката.',
      itemIdInvalid: 'Избраният артикул е невалиден.',
      promotionBlacklisted: 'Нямате право да получите тази промоция.',
      maxPurchaseQuantityReached: 'Достигнахте максималния брой покупки на този артикул.',
      shopItemExpired: 'Артикулът „{{title}}“ вече не е наличен.',
      noValidPurchaseKey: 'Този артикул е заключен и не може да бъде купен.',
      insufficientBalance: 'Нямате достатъчно {{loyaltySpendablePointsName}}, за да купите „{{title}}“.',
      notOptedIn: 'Не можете да купите тази награда, защото сте изключили {{loyaltyProgram}}.',
      shopItemConfigurationNotFound:
        'Артикулът „{{title}}“ не може да бъде купен. Опитайте отново или се свържете с поддръжката, ако проблемът продължава.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Реалният Ви баланс не стига, за да купите „{{title}}“.',
      outOfStock: 'Артикулът „{{title}}“ е изчерпан.',
      shippingAddressRequired: 'Артикулът „{{title}}“ се доставя до Вас, затова е нужен адрес за доставка.',
      shippingAddressNotSupported:
        'Не можем да доставим до текущия Ви адрес. Променете го или се свържете с поддръжката.',
    },
    purchaseGeneralErrorMessage:
      'Артикулът „{{title}}“ не може да бъде купен. Опитайте отново или се свържете с поддръжката, ако проблемът продължава.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Трябва да отключите този артикул, преди да можете да го купите.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Можете да отключите този артикул чрез <a>промо календара</a>.',
      },
    },
    bottomSheetBody: 'Наистина ли искате да купите „{{title}}“ за <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Балансът Ви в {{loyaltySpendablePointName}} не стига за тази награда.',
  },
  loyaltyShopFrozen: purchasesPaused,
}
