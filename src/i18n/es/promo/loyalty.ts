const purchasesPaused =
  'Las compras en {{loyaltyShopName}} están pausadas durante tu pausa de juego. Vuelve cuando termine para gastar tus {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Rangos y ventajas',
    activateButton: 'Activar {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Sugerencias',
    maxPurchasebleStampLabel: 'OFERTA LIMITADA',
    remainingPurchasesCaption: 'Quedan: {{remainingPurchases}}',
    fullyPurchasedCaption: 'Máximo alcanzado',
    balance: 'Saldo',
    notAllowed: {
      title: 'Promociones no disponibles para tu cuenta',
      description:
        'Esta página no está disponible porque no puedes recibir promociones. Si tienes alguna duda, contacta con atención al cliente.',
    },
    expiryDateStampLabel: 'Caduca en {{expiryCountdown}}',
    expiredStampLabel: 'Caducado',
    loyaltyshopSearchPlaceholder: 'Buscar en {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'No hay artículos disponibles en {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle: 'Ningún artículo de {{loyaltyshopName}} coincide con tu búsqueda.',
    loyaltyshopAllItemsHeader: 'Todos los artículos',
    maxPurchasebleItemsHeader: 'Exclusivo de {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'SIGUIENTE RANGO',
    rankText: 'RANGO',
    yourRankText: 'TU RANGO',
    lastUpdatedText: 'Última actualización: {{datetime}}',
    rankListItemTitle: 'Rangos',
    informationText_one:
      'Tienes <0>{{points}} {{statusPointName}}</0>. Cada vez que juegas, calculamos tus ganancias en {{statusPointsName}} y {{loyaltySpendablePointsName}} cada 20 minutos.',
    informationText_other:
      'Tienes <0>{{points}} {{statusPointsName}}</0>. Cada vez que juegas, calculamos tus ganancias en {{statusPointsName}} y {{loyaltySpendablePointsName}} cada 20 minutos.',
    screenTitle: 'Comparar ventajas',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'OFERTA LIMITADA',
    buyButton: 'Comprar',
    purchaseItemSuccessMessage:
      'Has pedido {{title}}. Te enviaremos una notificación en cuanto hayamos tramitado tu pedido',
    bottomSheetConfirmButton: 'Comprar',
    bottomSheetCancelButton: 'Cancelar',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'No encontramos tu cuenta. Contacta con atención al cliente',
      accountNotEnlisted: 'Tu cuenta no participa en las recompensas de fidelidad',
      shopItemNotFound:
        'No encontramos el artículo {{title}}. Inténtalo más tarde o contacta con atención al cliente si el problema persiste',
      modelStateInvalid: 'Los datos de la compra no son válidos. Contacta con atención al cliente',
      itemIdInvalid: 'Este artículo no es válido',
      promotionBlacklisted: 'No puedes recibir esta promoción',
      maxPurchaseQuantityReached: 'Has alcanzado la cantidad máxima que puedes comprar de este artículo',
      shopItemExpired: 'El artículo {{title}} ya no está disponible',
      noValidPurchaseKey: 'Este artículo está bloqueado, por lo que no se puede comprar.',
      insufficientBalance: 'No tienes suficientes {{loyaltySpendablePointsName}} para comprar {{title}}',
      notOptedIn: 'No puedes comprar esta recompensa porque has desactivado {{loyaltyProgram}}',
      shopItemConfigurationNotFound:
        'No se puede comprar el artículo {{title}}. Inténtalo de nuevo o contacta con atención al cliente si el problema persiste.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Tu saldo real es demasiado bajo para comprar {{title}}.',
      outOfStock: 'No quedan existencias de {{title}}.',
      shippingAddressRequired: 'Para poder enviarte {{title}} necesitamos una dirección de envío.',
      shippingAddressNotSupported:
        'No podemos hacer envíos a tu dirección actual. Cámbiala o contacta con atención al cliente.',
    },
    purchaseGeneralErrorMessage:
      'No se puede comprar el artículo {{title}}. Inténtalo de nuevo o contacta con atención al cliente si el problema persiste.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Tienes que desbloquear este artículo antes de poder comprarlo.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Puedes desbloquear este artículo a través <a>del calendario promocional</a>.',
      },
    },
    bottomSheetBody:
      '¿Estás seguro de que quieres comprar {{title}} por <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Tu saldo de {{loyaltySpendablePointName}} no alcanza para esta recompensa',
  },
  loyaltyShopFrozen: purchasesPaused,
}
