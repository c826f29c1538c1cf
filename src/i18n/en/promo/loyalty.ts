const purchasesPaused =
  "{{loyaltyShopName}} purchases are paused while you have a playing break. Come back once it's done to spend your {{loyaltySpendablePointsName}}."

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Ranks and benefits',
    activateButton: 'Activate {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Suggestions',
    maxPurchasebleStampLabel: 'LIMITED DEAL',
    remainingPurchasesCaption: '{{remainingPurchases}} remaining',
    fullyPurchasedCaption: 'Fully purchased',
    balance: 'Balance',
    notAllowed: {
      title: 'Promotions unavailable for your account',
      description:
        'This page is not available to you because you are not allowed to receive promotions. Feel free to contact support if you have any questions.',
    },
    expiryDateStampLabel: 'Expiring in {{expiryCountdown}}',
    expiredStampLabel: 'Expired',
    loyaltyshopSearchPlaceholder: 'Search {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'No {{loyaltyshopName}} items available.',
    loyaltyshopSearchEmptyStateTitle: 'No {{loyaltyshopName}} items match your search.',
    loyaltyshopAllItemsHeader: 'All items',
    maxPurchasebleItemsHeader: '{{loyaltyProgramName}} exclusives',
  },
  ranks: {
    nextRankText: 'NEXT RANK',
    rankText: 'RANK',
    yourRankText: 'YOUR RANK',
    lastUpdatedText: 'Last updated: {{datetime}}',
    rankListItemTitle: 'Ranks',
    informationText_one:
      'You have <0>{{points}} {{statusPointName}}</0>. When you play a game, we calculate your earned {{statusPointsName}} and {{loyaltySpendablePointsName}} every 20 minutes.',
    informationText_other:
      'You have <0>{{points}} {{statusPointsName}}</0>. When you play a game, we calculate your earned {{statusPointsName}} and {{loyaltySpendablePointsName}} every 20 minutes.',
    screenTitle: 'Compare benefits',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'LIMITED DEAL',
    buyButton: 'Buy',
    purchaseItemSuccessMessage:
      'You successfully ordered {{title}}. You will receive a notification as soon as we have processed your order',
    bottomSheetConfirmButton: 'Buy',
    bottomSheetCancelButton: 'Cancel',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Requested account cannot be found, please contact support',
      accountNotEnlisted: 'Requested account is not enlisted for loyalty rewards',
      shopItemNotFound:
        'Shop item {{title}} cannot be found, please try again later or contact support if the problem persists',
      modelStateInvalid: 'Invalid model has been provided, please contact support',
      itemIdInvalid: 'Provided shop item is invalid',
      promotionBlacklisted: 'You are not eligible to receive this promotion',
      maxPurchaseQuantityReached: 'You have reached the maximum purchase quantity for this item',
      shopItemExpired: 'Shop item {{title}} is no longer available',
      noValidPurchaseKey: 'This item is locked and can therefore not be bought.',
      insufficientBalance: 'You do not have enough {{loyaltySpendablePointsName}} to buy item {{title}}',
      notOptedIn: 'You are unable to purchase this reward because you have opted out of the {{loyaltyProgram}}',
      shopItemConfigurationNotFound:
        'Shop item {{title}} cannot be bought, please try again or contact support if the problem persists.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Your cash balance is too low to buy {{title}}.',
      outOfStock: '{{title}} is out of stock.',
      shippingAddressRequired: '{{title}} is shipped to you, so a shipping address is required.',
      shippingAddressNotSupported:
        'We cannot deliver to your current shipping address. Please change it or contact support.',
    },
    purchaseGeneralErrorMessage:
      'Shop item {{title}} cannot be bought, please try again or contact support if the problem persists.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'You need to unlock this item before you are allowed to buy it.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'You can unlock this item through <a>the promo calendar</a>.',
      },
    },
    bottomSheetBody: 'Are you sure you want to buy {{title}} for <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Your {{loyaltySpendablePointName}} balance is too low to afford this reward',
  },
  loyaltyShopFrozen: purchasesPaused,
} as const
