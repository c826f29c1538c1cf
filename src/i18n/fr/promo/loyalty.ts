const purchasesPaused =
  'Les achats dans la boutique {{loyaltyShopName}} sont suspendus pendant votre pause de jeu. Revenez une fois la pause terminée pour dépenser vos {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Rangs et avantages',
    activateButton: 'Activer {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Suggestions',
    maxPurchasebleStampLabel: 'OFFRE LIMITÉE',
    remainingPurchasesCaption: 'Reste : {{remainingPurchases}}',
    fullyPurchasedCaption: 'Maximum atteint',
    balance: 'Solde',
    notAllowed: {
      title: 'Promotions indisponibles pour votre compte',
      description:
        "Cette page n'est pas disponible pour vous parce que vous ne pouvez pas recevoir de promotions. N'hésitez pas à contacter le service client si vous avez des questions.",
    },
    expiryDateStampLabel: 'Expire dans {{expiryCountdown}}',
    expiredStampLabel: 'Expiré',
    loyaltyshopSearchPlaceholder: 'Rechercher dans {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'Aucun article disponible dans la boutique {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle:
      'Aucun article de la boutique {{loyaltyshopName}} ne correspond à votre recherche.',
    loyaltyshopAllItemsHeader: 'Tous les articles',
    maxPurchasebleItemsHeader: 'Exclusivités {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'RANG SUIVANT',
    rankText: 'RANG',
    yourRankText: 'VOTRE RANG',
    lastUpdatedText: 'Dernière mise à jour : {{datetime}}',
    rankListItemTitle: 'Rangs',
    informationText_one:
      'Vous avez <0>{{points}} {{statusPointName}}</0>. Lorsque vous jouez à un jeu, nous calculons vos {{statusPointsName}} et vos {{loyaltySpendablePointsName}} gagnés toutes les 20 minutes.',
    informationText_other:
      'Vous avez <0>{{points}} {{statusPointsName}}</0>. Lorsque vous jouez à un jeu, nous calculons vos {{statusPointsName}} et vos {{loyaltySpendablePointsName}} gagnés toutes les 20 minutes.',
    screenTitle: 'Comparer les avantages',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'OFFRE LIMITÉE',
    buyButton: 'Acheter',
    purchaseItemSuccessMessage:
      'Vous avez bien commandé {{title}}. Vous recevrez une notification dès que votre commande sera traitée',
    bottomSheetConfirmButton: 'Acheter',
    bottomSheetCancelButton: 'Annuler',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Votre compte est introuvable, contactez le service client',
      accountNotEnlisted: 'Votre compte ne participe pas aux récompenses de fidélité',
      shopItemNotFound:
        "L'article {{title}} est introuvable, réessayez plus tard ou contactez le service client si le problème persiste",
      modelStateInvalid: 'Les données envoyées ne sont pas valides, contactez le service client',
      itemIdInvalid: "Cet article n'est pas valide",
      promotionBlacklisted: 'Vous ne pouvez pas recevoir cette promotion',
      maxPurchaseQuantityReached: 'Vous avez atteint la quantité maximum pour cet article',
      shopItemExpired: "L'article {{title}} n'est plus disponible",
      noValidPurchaseKey: "Cet article est verrouillé : vous ne pouvez pas encore l'acheter.",
      insufficientBalance: "Vous n'avez pas assez de {{loyaltySpendablePointsName}} pour acheter l'article {{title}}",
      notOptedIn:
        'Vous ne pouvez pas acheter cette récompense parce que vous ne participez plus au programme {{loyaltyProgram}}',
      shopItemConfigurationNotFound:
        "Impossible d'acheter l'article {{title}}. Réessayez ou contactez le service client si le problème persiste.",
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Votre solde réel est trop bas pour acheter {{title}}.',
      outOfStock: '{{title}} : en rupture de stock.',
      shippingAddressRequired: 'Nous avons besoin de votre adresse de livraison pour vous envoyer {{title}}.',
      shippingAddressNotSupported:
        'Nous ne livrons pas à votre adresse de livraison actuelle. Modifiez-la ou contactez le service client.',
    },
    purchaseGeneralErrorMessage:
      "Impossible d'acheter l'article {{title}}. Réessayez ou contactez le service client si le problème persiste.",
    claimSourceType: {
      general: {
        mustClaimNoteBody: "Vous devez débloquer cet objet avant de pouvoir l'acheter.",
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Vous pouvez débloquer cet objet grâce <a>au calendrier promotionnel</a>.',
      },
    },
    bottomSheetBody: 'Êtes-vous sûr de vouloir acheter {{title}} pour <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Votre solde de {{loyaltySpendablePointName}} est trop bas pour cette récompense',
  },
  loyaltyShopFrozen: purchasesPaused,
}
