const purchasesPaused =
  'As compras em {{loyaltyShopName}} estão suspensas durante a sua pausa de jogo. Volte quando a pausa terminar para gastar {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Níveis e vantagens',
    activateButton: 'Ativar {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Sugestões',
    maxPurchasebleStampLabel: 'OFERTA LIMITADA',
    remainingPurchasesCaption: '{{remainingPurchases}} disp.',
    fullyPurchasedCaption: 'Máximo atingido',
    balance: 'Saldo',
    notAllowed: {
      title: 'Promoções indisponíveis para a sua conta',
      description:
        'Esta página não está disponível para si porque não pode receber promoções. Se tiver alguma questão, contacte o apoio ao cliente.',
    },
    expiryDateStampLabel: 'Expira em {{expiryCountdown}}',
    expiredStampLabel: 'Expirado',
    loyaltyshopSearchPlaceholder: 'Pesquisar em {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'Sem artigos disponíveis em {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle: 'Nenhum artigo em {{loyaltyshopName}} corresponde à sua pesquisa.',
    loyaltyshopAllItemsHeader: 'Todos os artigos',
    maxPurchasebleItemsHeader: 'Exclusivos {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'PRÓXIMO NÍVEL',
    rankText: 'NÍVEL',
    yourRankText: 'O SEU NÍVEL',
    lastUpdatedText: 'Última atualização: {{datetime}}',
    rankListItemTitle: 'Níveis',
    informationText_one:
      'Tem <0>{{points}} {{statusPointName}}</0>. Quando joga, calculamos a cada 20 minutos o que ganhou em {{statusPointsName}} e {{loyaltySpendablePointsName}}.',
    informationText_other:
      'Tem <0>{{points}} {{statusPointsName}}</0>. Quando joga, calculamos a cada 20 minutos o que ganhou em {{statusPointsName}} e {{loyaltySpendablePointsName}}.',
    screenTitle: 'Comparar vantagens',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'OFERTA LIMITADA',
    buyButton: 'Comprar',
    purchaseItemSuccessMessage:
      'Encomendou {{title}}. Vai receber uma notificação assim que processarmos a sua encomenda.',
    bottomSheetConfirmButton: 'Comprar',
    bottomSheetCancelButton: 'Cancelar',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Não encontrámos a sua conta. Contacte o apoio ao cliente.',
      accountNotEnlisted: 'A sua conta não está inscrita nas recompensas de fidelização.',
      shopItemNotFound:
        'Não encontrámos o artigo {{title}}. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
      modelStateInvalid: 'O pedido não é válido. Contacte o apoio ao cliente.',
      itemIdInvalid: 'O artigo escolhido não é válido.',
      promotionBlacklisted: 'Não pode receber esta promoção.',
      maxPurchaseQuantityReached: 'Atingiu a quantidade máxima de compra deste artigo.',
      shopItemExpired: 'O artigo {{title}} já não está disponível.',
      noValidPurchaseKey: 'Este artigo está bloqueado e, por isso, não pode ser comprado.',
      insufficientBalance: 'O seu saldo de {{loyaltySpendablePointsName}} não chega para comprar {{title}}.',
      notOptedIn: 'Não pode comprar esta recompensa porque cancelou a sua adesão a {{loyaltyProgram}}.',
      shopItemConfigurationNotFound:
        'Não é possível comprar o artigo {{title}}. Tente novamente ou contacte o apoio ao cliente se o problema persistir.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'O seu saldo em dinheiro é demasiado baixo para comprar {{title}}.',
      outOfStock: 'O artigo {{title}} está esgotado.',
      shippingAddressRequired: 'Para lhe enviarmos o artigo {{title}}, precisamos de uma morada de entrega.',
      shippingAddressNotSupported: 'Não fazemos entregas na sua morada atual. Altere-a ou contacte o apoio ao cliente.',
    },
    purchaseGeneralErrorMessage:
      'Não é possível comprar o artigo {{title}}. Tente novamente ou contacte o apoio ao cliente se o problema persistir.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Tem de desbloquear este artigo antes de o poder comprar.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Pode desbloquear este artigo através do <a>calendário promocional</a>.',
      },
    },
    bottomSheetBody: 'Tem a certeza de que quer comprar {{title}} por <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'O seu saldo de {{loyaltySpendablePointName}} não chega para esta recompensa.',
  },
  loyaltyShopFrozen: purchasesPaused,
}
