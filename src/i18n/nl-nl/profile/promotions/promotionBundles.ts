export const promotionBundles = {
  deleteBundleSheetTitle: 'Deze bundel verwijderen?',
  deleteBundleSheetDescription:
    'Als je deze bundel verwijdert, kun je dat niet ongedaan maken. Je kunt hem ook laten staan en claimen wanneer je wilt.',
  deleteBundleSheetConfirmButton: 'Toch verwijderen',
  cancelPromotionBundleSuccessMessage: 'Je promotie is geannuleerd.',
  cancelPromotionBundleErrorMessage:
    'Er is iets misgegaan tijdens het annuleren van je promotie. Probeer het opnieuw of neem contact op met de klantenservice.',
  noteTitle: 'Let op:',
  notAllowedToReceiveNoteDescription: 'Je kunt momenteel om deze redenen geen promoties ontvangen:',
  termsAndConditionsTitle: 'Algemene voorwaarden',
  listHeader: 'Bundels om te claimen',
  emptyStateTitle: 'Geen {{actionBundlesName}} beschikbaar',
  emptyStateDescription:
    'Er valt nu niets te claimen. Kom later terug om te zien of je {{actionBundlesName}} hebt ontvangen.',
  bundleSelectButton: 'Kies {{actionBundleName}}',
  seeTermsAndConditionsLabel: 'Algemene voorwaarden bekijken',
  promoItem: {
    selectUpTo_other: 'Kies maximaal {{count}} promoties',
    claimButton_one: 'Claimen',
    claimButton_other: 'Claimen ({{picked}}/{{count}})',
    claimSuccessMessage_one: 'Je hebt je {{name}} geclaimd.',
    claimSuccessMessage_other: 'Je hebt {{count}} items geclaimd.',
    claimErrorMessage: 'Er is een fout opgetreden. Je kunt deze promotie niet claimen.',
    selectAtLeastOne: 'Kies minstens één item.',
    maxClaimReached: 'Je kunt er maximaal {{max}} kiezen.',
    claimConfirmationTitle: 'Je {{names}} claimen?',
    claimConfirmationDescription_one:
      'Weet je het zeker? Als je {{names}} kiest, kun je de andere beloning niet meer kiezen.',
    claimConfirmationDescription_other:
      'Weet je het zeker? Als je {{names}} kiest, kun je de andere {{count}} beloningen niet meer kiezen.',
    claimConfirmationDescriptionNone: 'Weet je zeker dat je je {{names}} wilt claimen?',
    claimConfirmationConfirmButton: 'Mijn promotie claimen',
    claimConfirmationCancelButton: 'Annuleren',
    claimConfirmationMultiTitle: 'Deze promoties claimen?',
    claimConfirmationPartialNote_one:
      'Weet je het zeker? Je hebt {{count}} promotie gekozen, maar <bold>je kunt er maximaal {{max}} kiezen</bold>.',
    claimConfirmationPartialNote_other:
      'Weet je het zeker? Je hebt {{count}} promoties gekozen, maar <bold>je kunt er maximaal {{max}} kiezen</bold>.',
    claimConfirmationMultiConfirmButton: 'Ja, de promoties claimen',
    claimConfirmationMultiCancelButton: 'Nee, andere promotie kiezen',
    claimSuccessSheetTitle_one: 'Klaar voor jou: {{names}}',
    claimSuccessSheetTitle_other: 'Je promoties staan klaar',
    claimSuccessSheetDescriptionFallback_one: 'Je promotie is toegevoegd aan je profiel.',
    claimSuccessSheetDescriptionFallback_other: 'Je promoties zijn toegevoegd aan je profiel.',
    claimSuccessSeeButton: 'Bekijk {{name}}',
    claimSuccessCloseButton: 'Sluiten',
    errors: {
      unknown:
        'Er is een onverwacht probleem opgetreden tijdens het claimen van je promotie. Probeer het opnieuw of neem contact op met de klantenservice.',
      actionBundleUserStateNotFound:
        'De gegevens die we nodig hebben om je deze promotie te geven, zijn niet gevonden.',
      invalidClaimedActionsCount: 'Het aantal items dat je hebt gekozen, is niet geldig voor deze promotie.',
      oneOrMoreInvalidActionId: 'Een of meer van de gekozen items zijn niet geldig.',
      actionBundleDoesNotBelongToUser: 'Deze promotie is niet beschikbaar voor je account.',
      actionBundleHasTerminalState: 'Deze promotie is al afgelopen.',
      userNotAllowedToClaimThisPromotion: 'Je komt niet in aanmerking voor deze promotie.',
      actionBundleIsFirstDepositOnly: 'Deze promotie is alleen geldig voor je eerste storting.',
    },
    claimSuccessSheetDescription: {
      awardFreeSpins: 'Je vindt je beloning op het tabblad {{freeSpinsName}}. Activeer die om te beginnen met spelen.',
      awardClaimableSportBonus: 'Je vindt je beloning op het tabblad Sport. Activeer die om te beginnen met spelen.',
      awardFreeCash: 'Je beloning is toegevoegd aan je account.',
      awardLoyaltyPoints:
        'Je vindt je beloning op het tabblad {{loyaltyProgramName}}. Activeer die om te beginnen met spelen.',
      awardVoucher: 'Je vindt je beloning op het tabblad Vouchers. Activeer die om te beginnen met spelen.',
      awardVaultTokens: 'Je beloning is toegevoegd aan je account.',
      awardBoost: 'Je vindt je beloning op het tabblad {{boostsName}}. Activeer die om te beginnen met spelen.',
      awardPlaythroughBonus: 'Je vindt je beloning op het tabblad Bonussen. Activeer die om te beginnen met spelen.',
      awardDepositBonus: 'Je vindt je beloning op het tabblad Storten. Activeer die om te beginnen met spelen.',
      awardBoosterPack: 'Je beloning is toegevoegd aan je account.',
      awardBoosterPackMission: 'Je beloning is toegevoegd aan je account.',
      awardLoyaltyShopItemPurchaseKey:
        'Je vindt je beloning op het tabblad {{loyaltyProgramName}}. Activeer die om te beginnen met spelen.',
      awardActionBundle: 'Je beloning is toegevoegd aan je account.',
      awardClaimableSportsBoostedAccount:
        'Je vindt je beloning op het tabblad Sport. Activeer die om te beginnen met spelen.',
      awardFenrookTournamentTicket: 'Je beloning is toegevoegd aan je account.',
      awardCashback: 'Je vindt je beloning op het tabblad {{cashbacksName}}. Activeer die om te beginnen met spelen.',
      awardFenrookHighRtpSpins: 'Je beloning is toegevoegd aan je account.',
    },
  },
  actionSubType: {
    awardClaimableSportBonus: 'sportbonus',
    awardFreeCash: 'gratis cash',
    awardVoucher: 'voucher',
    awardPlaythroughBonus: 'bonus',
    awardDepositBonus: 'stortingsbonus',
    awardLoyaltyShopItemPurchaseKey: 'shopsleutel',
    awardFenrookTournamentTicket: 'toernooiticket',
    awardFenrookHighRtpSpins: 'spins met hoge RTP',
  },
}
