const purchasesPaused =
  'Køb i {{loyaltyShopName}} er sat på pause, mens du holder spilpause. Kom tilbage, når pausen er slut, og brug dine {{loyaltySpendablePointsName}}.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Rang og fordele',
    activateButton: 'Aktiver {{loyaltyProgramName}}',
    zentmartSuggestionsHeader: 'Forslag',
    maxPurchasebleStampLabel: 'BEGRÆNSET ANTAL',
    remainingPurchasesCaption: '{{remainingPurchases}} tilbage',
    fullyPurchasedCaption: 'Maks. antal købt',
    balance: 'Saldo',
    notAllowed: {
      title: 'Tilbud er ikke tilgængelige for din konto',
      description:
        'Du har ikke adgang til denne side, fordi du ikke kan modtage tilbud. Kontakt gerne kundeservice, hvis du har spørgsmål.',
    },
    expiryDateStampLabel: 'Udløber om {{expiryCountdown}}',
    expiredStampLabel: 'Udløbet',
    loyaltyshopSearchPlaceholder: 'Søg i {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'Der er ingen varer i {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle: 'Ingen varer i {{loyaltyshopName}} matcher din søgning.',
    loyaltyshopAllItemsHeader: 'Alle varer',
    maxPurchasebleItemsHeader: 'Kun med {{loyaltyProgramName}}',
  },
  ranks: {
    nextRankText: 'NÆSTE RANG',
    rankText: 'RANG',
    yourRankText: 'DIN RANG',
    lastUpdatedText: 'Senest opdateret: {{datetime}}',
    rankListItemTitle: 'Rang',
    informationText_one:
      'Du har <0>{{points}} {{statusPointName}}</0>. Når du spiller, opgør vi hvert 20. minut, hvor mange {{statusPointsName}} og {{loyaltySpendablePointsName}} du har optjent.',
    informationText_other:
      'Du har <0>{{points}} {{statusPointsName}}</0>. Når du spiller, opgør vi hvert 20. minut, hvor mange {{statusPointsName}} og {{loyaltySpendablePointsName}} du har optjent.',
    screenTitle: 'Sammenlign fordele',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'BEGRÆNSET ANTAL',
    buyButton: 'Køb',
    purchaseItemSuccessMessage:
      'Du har bestilt {{title}}. Du får en notifikation, så snart vi har behandlet din ordre.',
    bottomSheetConfirmButton: 'Køb',
    bottomSheetCancelButton: 'Annuller',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Vi kan ikke finde din konto. Kontakt kundeservice.',
      accountNotEnlisted: 'Din konto er ikke tilmeldt loyalitetsbelønninger.',
      shopItemNotFound:
        'Vi kan ikke finde varen {{title}}. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
      modelStateInvalid: 'Der er fejl i oplysningerne om købet. Kontakt kundeservice.',
      itemIdInvalid: 'Varen er ikke gyldig.',
      promotionBlacklisted: 'Du kan ikke modtage dette tilbud.',
      maxPurchaseQuantityReached: 'Du har allerede købt det maksimale antal af denne vare.',
      shopItemExpired: 'Varen {{title}} kan ikke længere købes.',
      noValidPurchaseKey: 'Varen er låst og kan derfor ikke købes.',
      insufficientBalance: 'Du har ikke nok {{loyaltySpendablePointsName}} til at købe {{title}}.',
      notOptedIn: 'Du kan ikke købe denne belønning, fordi du har valgt {{loyaltyProgram}} fra.',
      shopItemConfigurationNotFound:
        'Varen {{title}} kan ikke købes. Prøv igen, eller kontakt kundeservice, hvis problemet fortsætter.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Din kontantsaldo er for lav til at købe {{title}}.',
      outOfStock: '{{title}} er udsolgt.',
      shippingAddressRequired: '{{title}} bliver sendt til dig, så vi skal bruge en leveringsadresse.',
      shippingAddressNotSupported:
        'Vi kan ikke levere til din nuværende leveringsadresse. Ret den, eller kontakt kundeservice.',
    },
    purchaseGeneralErrorMessage:
      'Varen {{title}} kan ikke købes. Prøv igen, eller kontakt kundeservice, hvis problemet fortsætter.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Du skal låse varen op, før du kan købe den.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Du kan låse varen op i <a>tilbudskalenderen</a>.',
      },
    },
    bottomSheetBody: 'Er du sikker på, at du vil købe {{title}} for <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Din {{loyaltySpendablePointName}}-saldo er for lav til denne belønning.',
  },
  loyaltyShopFrozen: purchasesPaused,
}
