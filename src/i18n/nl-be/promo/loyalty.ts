const purchasesPaused =
  'Aankopen in {{loyaltyShopName}} zijn gepauzeerd tijdens je speelpauze. Kom daarna terug om je {{loyaltySpendablePointsName}} te besteden.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Rangen en voordelen',
    activateButton: '{{loyaltyProgramName}} activeren',
    zentmartSuggestionsHeader: 'Suggesties',
    maxPurchasebleStampLabel: 'BEPERKT AANBOD',
    remainingPurchasesCaption: 'Nog {{remainingPurchases}} over',
    fullyPurchasedCaption: 'Maximum gekocht',
    balance: 'Saldo',
    notAllowed: {
      title: 'Promoties niet beschikbaar voor uw account',
      description:
        'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
    },
    expiryDateStampLabel: 'Verloopt over {{expiryCountdown}}',
    expiredStampLabel: 'Verlopen',
    loyaltyshopSearchPlaceholder: 'Zoek in {{loyaltyshopName}}',
    loyaltyshopEmptyStateTitle: 'Geen items beschikbaar in {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle: 'Geen items in {{loyaltyshopName}} gevonden voor uw zoekopdracht.',
    loyaltyshopAllItemsHeader: 'Alle items',
    maxPurchasebleItemsHeader: '{{loyaltyProgramName}} Exclusief',
  },
  ranks: {
    nextRankText: 'VOLGENDE RANG',
    rankText: 'RANG',
    yourRankText: 'UW RANG',
    lastUpdatedText: 'Laatst bijgewerkt: {{datetime}}',
    rankListItemTitle: 'Rangen',
    informationText_one:
      'U hebt <0>{{points}} {{statusPointName}}</0>. Bij het spelen van een spel, berekenen we elke 20 minuten uw verdiende {{statusPointsName}} en {{loyaltySpendablePointsName}}.',
    informationText_other:
      'U hebt <0>{{points}} {{statusPointsName}}</0>. Bij het spelen van een spel, berekenen we elke 20 minuten uw verdiende {{statusPointsName}} en {{loyaltySpendablePointsName}}.',
    screenTitle: 'Voordelen vergelijken',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'BEPERKT AANBOD',
    buyButton: 'Kopen',
    purchaseItemSuccessMessage: 'U hebt {{title}} besteld. U krijgt een melding zodra we uw bestelling hebben verwerkt',
    bottomSheetConfirmButton: 'Kopen',
    bottomSheetCancelButton: 'Annuleren',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Het account kan niet worden gevonden, neem contact op met support',
      accountNotEnlisted: 'Het account is niet aangemeld voor loyaliteitsbeloningen',
      shopItemNotFound:
        'Shopitem {{title}} kan niet worden gevonden, probeer het later opnieuw of neem contact op met support als het probleem zich blijft voordoen',
      modelStateInvalid: 'De ingestuurde gegevens zijn ongeldig, neem contact op met support',
      itemIdInvalid: 'Dit shopitem is ongeldig',
      promotionBlacklisted: 'U komt niet in aanmerking voor deze promotie',
      maxPurchaseQuantityReached: 'U hebt het maximale aantal aankopen van dit item bereikt',
      shopItemExpired: 'Shopitem {{title}} is niet meer beschikbaar',
      noValidPurchaseKey: 'Dit item is vergrendeld en kan daarom niet worden gekocht.',
      insufficientBalance: 'U hebt niet genoeg {{loyaltySpendablePointsName}} om item {{title}} te kopen',
      notOptedIn: 'U kunt deze beloning niet kopen omdat u niet meer deelneemt aan {{loyaltyProgram}}',
      shopItemConfigurationNotFound:
        'Shopitem {{title}} kan niet worden gekocht, probeer het opnieuw of neem contact op met support als het probleem zich blijft voordoen.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Je cashsaldo is te laag om {{title}} te kopen.',
      outOfStock: '{{title}} is uitverkocht.',
      shippingAddressRequired: '{{title}} wordt naar je verzonden, dus een verzendadres is vereist.',
      shippingAddressNotSupported:
        'We kunnen niet leveren op je huidige verzendadres. Wijzig het of neem contact op met support.',
    },
    purchaseGeneralErrorMessage:
      'Shopitem {{title}} kan niet worden gekocht, probeer het opnieuw of neem contact op met support als het probleem zich blijft voordoen.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'U moet dit item ontgrendelen voordat u het mag kopen.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Je kunt dit item ontgrendelen via <a>de promotiekalender</a>.',
      },
    },
    bottomSheetBody: 'Weet u zeker dat u {{title}} wilt kopen voor <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Uw {{loyaltySpendablePointName}}-saldo is te laag voor deze beloning',
  },
  loyaltyShopFrozen: purchasesPaused,
}
