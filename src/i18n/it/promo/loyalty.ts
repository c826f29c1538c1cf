const purchasesPaused =
  'Gli acquisti in {{loyaltyShopName}} sono sospesi durante la tua pausa dal gioco. Torna al termine della pausa per spendere {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Livelli e vantaggi',
    activateButton: 'Attiva {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Suggerimenti',
    maxPurchasebleStampLabel: 'OFFERTA LIMITATA',
    remainingPurchasesCaption: 'Disponibili: {{remainingPurchases}}',
    fullyPurchasedCaption: 'Acquisti esauriti',
    balance: 'Saldo',
    notAllowed: {
      title: 'Promozioni non disponibili per il tuo conto gioco',
      description:
        "Questa pagina non è disponibile perché non ti è consentito ricevere promozioni. Se hai domande, contatta l'assistenza.",
    },
    expiryDateStampLabel: 'Scade tra {{expiryCountdown}}',
    expiredStampLabel: 'Scaduto',
    loyaltyshopSearchPlaceholder: 'Cerca in {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'Nessun oggetto disponibile in {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle: 'Nessun oggetto trovato in {{loyaltyshopName}}.',
    loyaltyshopAllItemsHeader: 'Tutti gli oggetti',
    maxPurchasebleItemsHeader: 'Esclusive {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'PROSSIMO LIVELLO',
    rankText: 'LIVELLO',
    yourRankText: 'IL TUO LIVELLO',
    lastUpdatedText: 'Ultimo aggiornamento: {{datetime}}',
    rankListItemTitle: 'Livelli',
    informationText_one:
      'Avete <0>{{points}} {{statusPointName}}</0>. Quando si gioca una partita, ogni 20 minuti vengono calcolati i guadagni di {{statusPointsName}} e {{loyaltySpendablePointsName}}.',
    informationText_other:
      'Avete <0>{{points}} {{statusPointsName}}</0>. Quando si gioca una partita, ogni 20 minuti vengono calcolati i guadagni di {{statusPointsName}} e {{loyaltySpendablePointsName}}.',
    screenTitle: 'Confronta i vantaggi',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'OFFERTA LIMITATA',
    buyButton: 'Acquista',
    purchaseItemSuccessMessage:
      'Hai ordinato {{title}}. Riceverai una notifica non appena avremo elaborato il tuo ordine.',
    bottomSheetConfirmButton: 'Acquista',
    bottomSheetCancelButton: 'Annulla',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: "Il tuo conto gioco non è stato trovato. Contatta l'assistenza.",
      accountNotEnlisted: 'Il tuo conto gioco non partecipa alle ricompense fedeltà.',
      shopItemNotFound:
        "L'oggetto {{title}} non è stato trovato. Riprova più tardi o contatta l'assistenza se il problema persiste.",
      modelStateInvalid: "La richiesta non è valida. Contatta l'assistenza.",
      itemIdInvalid: "L'oggetto scelto non è valido.",
      promotionBlacklisted: 'Non hai diritto a questa promozione.',
      maxPurchaseQuantityReached: 'Hai raggiunto la quantità massima acquistabile di questo oggetto.',
      shopItemExpired: "L'oggetto {{title}} non è più disponibile.",
      noValidPurchaseKey: 'Questo oggetto è bloccato e non può essere acquistato.',
      insufficientBalance: 'Non hai abbastanza {{loyaltySpendablePointsName}} per acquistare {{title}}.',
      notOptedIn: 'Non puoi acquistare questa ricompensa perché non partecipi a {{loyaltyProgram}}.',
      shopItemConfigurationNotFound:
        'L\'oggetto " {{title}} " non può essere acquistato. Riprova o contatta l\'assistenza se il problema persiste.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Il tuo saldo reale è troppo basso per acquistare {{title}}.',
      outOfStock: 'Scorte esaurite: {{title}}.',
      shippingAddressRequired: 'Per ricevere {{title}} serve un indirizzo di spedizione.',
      shippingAddressNotSupported:
        "Non possiamo consegnare al tuo attuale indirizzo di spedizione. Cambialo o contatta l'assistenza.",
    },
    purchaseGeneralErrorMessage:
      "L'oggetto {{title}} non può essere acquistato. Riprova o contatta l'assistenza se il problema persiste.",
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Devi sbloccare questo oggetto prima di poterlo acquistare.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Puoi sbloccare questo oggetto tramite <a>il calendario promozionale</a>.',
      },
    },
    bottomSheetBody: 'Sei sicuro di voler acquistare {{title}} per <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Il tuo saldo {{loyaltySpendablePointName}} è troppo basso per questa ricompensa',
  },
  loyaltyShopFrozen: purchasesPaused,
}
