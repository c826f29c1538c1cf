const purchasesPaused =
  'Aankopen in {{loyaltyShopName}} liggen stil tijdens je speelpauze. Kom daarna terug om je {{loyaltySpendablePointsName}} te besteden.'

export const loyalty = {
  overview: {
    ranksAndBenefitsLabel: 'Rangen en voordelen',
    activateButton: '{{loyaltyProgramName}} activeren',
    zentmartSuggestionsHeader: 'Suggesties',
    maxPurchasebleStampLabel: 'BEPERKTE DEAL',
    remainingPurchasesCaption: '{{remainingPurchases}} resterend',
    fullyPurchasedCaption: 'Maximum gekocht',
    balance: 'Saldo',
    notAllowed: {
      title: 'Promoties niet beschikbaar voor je account',
      description:
        'Deze pagina is niet beschikbaar voor jou omdat je geen bonussen mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
    },
    expiryDateStampLabel: 'Verloopt over {{expiryCountdown}}',
    expiredStampLabel: 'Verlopen',
    loyaltyshopSearchPlaceholder: '{{loyaltyshopName}} doorzoeken',
    loyaltyshopEmptyStateTitle: 'Geen items beschikbaar in {{loyaltyshopName}}.',
    loyaltyshopSearchEmptyStateTitle: 'Geen items in {{loyaltyshopName}} gevonden voor je zoekopdracht.',
    loyaltyshopAllItemsHeader: 'Alle shopitems',
    maxPurchasebleItemsHeader: '{{loyaltyProgramName}} exclusives',
  },
  ranks: {
    nextRankText: 'VOLGENDE RANG',
    rankText: 'RANG',
    yourRankText: 'JOUW RANG',
    lastUpdatedText: 'Laatst bijgewerkt: {{datetime}}',
    rankListItemTitle: 'Rangen',
    informationText_one:
      'Je hebt <0>{{points}} {{statusPointName}}</0>. Als je een spel speelt, berekenen we elke 20 minuten je verdiende {{statusPointsName}} en {{loyaltySpendablePointsName}}.',
    informationText_other:
      'Je hebt <0>{{points}} {{statusPointsName}}</0>. Als je een spel speelt, berekenen we elke 20 minuten je verdiende {{statusPointsName}} en {{loyaltySpendablePointsName}}.',
    screenTitle: 'Voordelen vergelijken',
  },
  shopItem: {
    maxPurchasebleStampLabel: 'BEPERKTE DEAL',
    buyButton: 'Koop',
    purchaseItemSuccessMessage:
      'Je hebt {{title}} besteld. Je krijgt een melding zodra we je bestelling hebben verwerkt',
    bottomSheetConfirmButton: 'Koop',
    bottomSheetCancelButton: 'Annuleren',
    purchaseLoyaltyRewardBadRequestType: {
      accountNotFound: 'Het account is niet gevonden, neem contact op met support',
      accountNotEnlisted: 'Je bent nog niet aangemeld voor loyaliteitsbeloningen.',
      shopItemNotFound:
        'Shopitem {{title}} is niet gevonden, probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen',
      modelStateInvalid: 'De verstuurde gegevens zijn niet geldig, neem contact op met support',
      itemIdInvalid: 'Dit shopitem is niet geldig',
      promotionBlacklisted: 'Je komt niet in aanmerking voor deze promotie',
      maxPurchaseQuantityReached: 'Je hebt het maximale aantal aankopen van dit item bereikt',
      shopItemExpired: 'Shopitem {{title}} is niet langer beschikbaar',
      noValidPurchaseKey: 'Dit item is vergrendeld en kan daarom niet worden gekocht.',
      insufficientBalance: 'Je hebt niet genoeg {{loyaltySpendablePointsName}} om item {{title}} te kopen.',
      notOptedIn: 'Je kunt deze beloning niet kopen omdat je niet meer meedoet aan {{loyaltyProgram}}',
      shopItemConfigurationNotFound:
        'Shopitem {{title}} kan niet worden gekocht, probeer het nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
      frozenByPlayingBreak: purchasesPaused,
      minimumCashBalanceNotMet: 'Je cashsaldo is te laag om {{title}} te kopen.',
      outOfStock: '{{title}} is uitverkocht.',
      shippingAddressRequired: '{{title}} wordt naar u verzonden, dus een verzendadres is vereist.',
      shippingAddressNotSupported:
        'We kunnen niet leveren op uw huidige verzendadres. Wijzig het of neem contact op met support.',
    },
    purchaseGeneralErrorMessage:
      'Shopitem {{title}} kan niet worden gekocht, probeer het nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    claimSourceType: {
      general: {
        mustClaimNoteBody: 'Je moet dit item vrijspelen voordat je het mag kopen.',
      },
      promotionalCalendar: {
        mustClaimNoteBody: 'Je kunt dit item vrijspelen via <a>de promotiekalender</a>.',
      },
    },
    bottomSheetBody: 'Weet je zeker dat je {{title}} wilt kopen voor <0>{{price}} {{loyaltySpendablePointsName}}</0>?',
    insufficientFundsErrorMessage: 'Je {{loyaltySpendablePointName}}-saldo is te laag voor deze beloning',
  },
  loyaltyShopFrozen: purchasesPaused,
}
