import type { Changes } from '../adapt'

export const promo: Changes<'promo'> = {
  emptyStateTitle: 'Er zijn momenteel geen actieve promoties, kom binnenkort terug!',
  loyalty: {
    overview: {
      maxPurchasebleStampLabel: 'BEPERKT AANBOD',
      remainingPurchasesCaption: 'Nog {{remainingPurchases}} over',
      notAllowed: {
        title: 'Promoties niet beschikbaar voor uw account',
        description:
          'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
      },
      loyaltyshopSearchPlaceholder: 'Zoek in {{loyaltyshopName}}',
      loyaltyshopSearchEmptyStateTitle: 'Geen items in {{loyaltyshopName}} gevonden voor uw zoekopdracht.',
      loyaltyshopAllItemsHeader: 'Alle items',
      maxPurchasebleItemsHeader: '{{loyaltyProgramName}} Exclusief',
    },
    ranks: {
      yourRankText: 'UW RANG',
      informationText_one:
        'U hebt <0>{{points}} {{statusPointName}}</0>. Bij het spelen van een spel, berekenen we elke 20 minuten uw verdiende {{statusPointsName}} en {{loyaltySpendablePointsName}}.',
      informationText_other:
        'U hebt <0>{{points}} {{statusPointsName}}</0>. Bij het spelen van een spel, berekenen we elke 20 minuten uw verdiende {{statusPointsName}} en {{loyaltySpendablePointsName}}.',
    },
    shopItem: {
      maxPurchasebleStampLabel: 'BEPERKT AANBOD',
      buyButton: 'Kopen',
      purchaseItemSuccessMessage:
        'U hebt {{title}} besteld. U krijgt een melding zodra we uw bestelling hebben verwerkt',
      bottomSheetConfirmButton: 'Kopen',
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
        insufficientBalance: 'U hebt niet genoeg {{loyaltySpendablePointsName}} om item {{title}} te kopen',
        notOptedIn: 'U kunt deze beloning niet kopen omdat u niet meer deelneemt aan {{loyaltyProgram}}',
        shopItemConfigurationNotFound:
          'Shopitem {{title}} kan niet worden gekocht, probeer het opnieuw of neem contact op met support als het probleem zich blijft voordoen.',
        frozenByPlayingBreak:
          'Aankopen in {{loyaltyShopName}} zijn gepauzeerd tijdens je speelpauze. Kom daarna terug om je {{loyaltySpendablePointsName}} te besteden.',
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
    loyaltyShopFrozen:
      'Aankopen in {{loyaltyShopName}} zijn gepauzeerd tijdens je speelpauze. Kom daarna terug om je {{loyaltySpendablePointsName}} te besteden.',
  },
  tournaments: {
    liveNowText: 'Nu live',
    activeSectionTitle: 'Actieve toernooien',
    closedTournamentsTab: 'Afgesloten toernooien',
    currentTournamentsTab: 'Huidige toernooien',
    details: {
      gameNameLabel: 'Game',
      minimumBetLabel: 'Minimuminzet',
      rebuyPriceLabel: 'Rebuyprijs',
      registrationPriceLabel: 'Registratieprijs',
      minimumOddsLabel: 'Minimumquotering',
      emptyStateTitle: 'Nog geen klassement',
      withdrawableCreditsLabel: 'Afhaalbaar krediet',
      bonusCreditsLabel: 'Bonuskrediet',
      leaderboardTitle: 'Leaderboard',
      leaderboardGameHeader: 'Game',
      gameRulesCardBody: 'Wil je deelnemen aan het toernooi, maar weet je niet hoe je moet spelen?',
      highlightsTitle: 'Hoogtepunten van het toernooi',
      biggestMultiplierTitle: 'Grootste multiplier',
    },
    gameRulesFormSheet: {
      howToPlayTitle: 'Hoe spelen?',
      howToPlayMultiplierRegisterTitle: 'Registreer en speel',
      howToPlayMultiplierRegisterBody: 'Op de deelnemende games.',
      howToPlayMultiplierReachBody: 'Bereik de minimale multiplier met de minimaal vereiste inzet.',
      howToPlayMultiplierWinTitle: 'Winnen',
      howToPlayMultiplierWinBody: 'Verdien punten op basis van je beste score!',
      howToPlayFenrookBuyInTitle: 'Buy-In',
      howToPlayFenrookPlayBody: 'Gebruik toernooikrediet om de hoogste score te halen',
      howToPlayFenrookWinTitle: 'Winnen',
      howToPlayFenrookWinBody: 'Verdien prijzen op basis van je score in de leaderboards',
      howToPlayFenrookRebuyTitle: 'Opnieuw kopen',
      howToPlayFenrookRebuyBody: 'Probeer een nieuwe topscore te halen (alle deelnames tellen mee)',
      rewardsRankHeader: 'rang',
      rewardsPrizeHeader: 'prijs',
      howPointsMultiplierPointsBody_one: 'Je punten zijn gelijk aan de topscore die je in één ronde behaalt.',
      howPointsMultiplierScoreBody: 'De score van één ronde is gelijk aan wat je wint gedeeld door je inzet.',
      howPointsFinalScoreTitle: 'Finale score',
      howPointsMultiplierFinalScoreBody:
        'Alleen scores boven {{minimumMultiplier}} punten tellen mee voor je finale score.',
      howPointsMultiplierMinimumBetTitle: 'Minimuminzet',
      howPointsMultiplierMinimumBetBody:
        'Alleen inzetten met echt geld tellen mee, en je inzet moet minstens {{minimumBet}} zijn.',
      howPointsFenrookCreditsTitle: 'Kredieten',
      howPointsFenrookCreditsBody: 'Je krijgt hetzelfde startkrediet als elke andere deelnemer.',
      exceptionsTieBody: 'Bij een gelijke score gaat de prijs naar de speler die de score het eerst behaalde.',
      goFurtherTitle: 'Ga verder',
      goFurtherTermsTitle: 'Algemene voorwaarden',
      goFurtherBody: 'Alle informatie voor de algemene voorwaarden <b>vind je hier</b>',
    },
    rebuyLabel: 'Rebuy ({{count}} beschikbaar):',
    registrationConfirmTitle: 'Bevestig je deelname',
    registrationConfirmTicketDescription: 'Je gebruikt een ticket om deel te nemen aan dit toernooi.',
    registrationConfirmTicketAndCashDescription:
      'Je gebruikt een ticket en betaalt {{amount}} om deel te nemen aan dit toernooi.',
    registrationCancelButton: 'Annuleer',
    insufficientFundsTitle: 'Onvoldoende saldo',
    insufficientFundsTicketOrCashDescription:
      'Je kunt deelnemen met een ticket of {{amount}}. Stort geld om het inschrijfgeld te betalen, of gebruik een ticket zodra je er een hebt.',
    ticketRequiredTitle: 'Ticket vereist om deel te nemen',
    ticketRequiredDescription: 'Dit toernooi kost een ticket en {{amount}}. Je hebt nog geen ticket.',
    ticketOnlyRequiredDescription: 'Deelnemen aan dit toernooi kost een ticket. Je hebt er nog geen.',
    minimumBetLabel: 'Minimuminzet:',
    multiplierTournamentSubtitle: 'Multiplier toernooi',
    tournamentType: {
      multiplier: 'Multiplier toernooi',
      fenrook: 'Fenrook toernooi',
    },
    betNowButton: 'Speel nu',
    registerButton: 'Registreren',
    cancelRegisterButton: 'Deelname beëindigen',
    allowedActionStatus: {
      buyIn: 'Registreren',
      rebuy: 'Opnieuw kopen',
    },
    registrationStatus: {
      canNotRegister: 'U kunt zich momenteel niet registreren voor dit toernooi',
      notEnoughBalance: 'Uw saldo is te laag om u te registreren voor dit toernooi',
      playerDoesNotMeetRequirements: 'U voldoet niet aan de vereisten om deel te nemen aan dit toernooi',
      failedToRetrieveStatus:
        'We konden uw toernooistatus niet ophalen, probeer het later opnieuw of neem contact op met de klantenservice als het probleem zich blijft voordoen',
    },
    reasonNotAllowedToParticipate: {
      notAllowedToPlay: 'Je kunt niet deelnemen aan dit toernooi omdat je momenteel niet mag spelen.',
      promotionBlacklisted: 'Toernooien zijn momenteel niet beschikbaar voor jou.',
      ageRestriction: 'Je leeftijd laat niet toe dat je deelneemt aan toernooien.',
      hasPendingWithdrawal: 'Je kunt niet deelnemen aan dit toernooi zolang je een lopende opname hebt.',
      hasRecentSpecialDepositLimitIncrease:
        'Je kunt niet deelnemen aan dit toernooi omdat je onlangs je stortingslimiet hebt verhoogd.',
      highRiskPlayer: 'Je kunt momenteel niet deelnemen aan dit toernooi.',
      belowMinimumLoyaltyRank: 'Je loyaliteitsrang is te laag om deel te nemen aan dit toernooi.',
      promotionsFrozen: 'Je kunt niet deelnemen aan toernooien tijdens je speelpauze.',
    },
    playTournament: {
      errorStateHeader: 'Het toernooi kon niet worden geladen',
      errorStateInformationText:
        'Er ging iets mis tijdens het laden van het toernooi. Probeer het later opnieuw of contacteer de klantendienst als het probleem zich blijft voordoen.',
      exitAlertCancelButton: 'Annuleer',
      exitAlertConfirmButton: 'Verlaten',
      exitAlertMessage: 'Weet u zeker dat u het toernooi wilt verlaten?',
      exitAlertTitle: 'Toernooi verlaten',
    },
    registerSuccessMessage: 'U bent succesvol geregistreerd voor het toernooi',
    cancelRegisterMultiplierTournamentAlertMessage:
      'Wil je je deelname echt beëindigen? Je verliest je plaats in het klassement en de prijs die daarbij hoort.',
    cancelRegisterMultiplierTournamentAlertConfirmButton: 'Deelname beëindigen',
    cancelRegisterMultiplierTournamentAlertCancelButton: 'Deelname voortzetten',
    fenrookTournamentSubtitle: 'Fenrook toernooi',
    registerFenrookTournamentErrorMessage:
      'Er ging iets mis tijdens de registratie voor het toernooi. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    notAllowedPromotionsErrorMessage: 'U kan niet deelnemen aan toernooien.',
    startsInTimerCaption: 'Begint in',
    endsInTimerCaption: 'Eindigt in',
  },
  splash: {
    errorStateHeader: 'Het laden van de {{splashQuizName}} is mislukt',
    errorStateInformationText:
      'Er is een fout opgetreden tijdens het laden van de {{splashQuizName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
    notAllowed: {
      description:
        'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
      title: 'Promoties niet beschikbaar voor uw account',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Promoties niet beschikbaar voor uw account',
      },
      notAllowedSportPromotions: {
        title: 'Promoties niet beschikbaar voor uw account',
      },
      notAllowedGamePromotions: {
        title: 'Promoties niet beschikbaar voor uw account',
      },
      userNotFound: {
        title: 'Het laden van de {{splashQuizName}} is mislukt',
        description:
          'Er is een fout opgetreden tijdens het laden van de {{splashQuizName}}. Probeer het later opnieuw of neem contact op met de klantendienst.',
      },
      userNotOptedIn: {
        title: 'Promoties niet beschikbaar voor uw account',
      },
      noBetPlaced: {
        title: 'Promoties niet beschikbaar voor uw account',
        description:
          'Je mag niet deelnemen aan deze promotie omdat je niet aan de voorwaarden hebt voldaan (zie de Promo-pagina voor meer informatie).',
      },
    },
  },
  vault: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de kluis. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    exitAlertConfirmButton: 'Verlaten',
    exitAlertMessage: 'Weet u zeker dat u de kluis wilt verlaten?',
    notAllowed: {
      title: 'Promoties niet beschikbaar voor uw account',
      description:
        'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de promotiekalender. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    errorStateHeader: 'De promotiekalender kon niet worden geladen',
    exitAlertConfirmButton: 'Verlaten',
    exitAlertMessage: 'Weet u zeker dat u de promotiekalender wilt verlaten?',
  },
  boosterPack: {
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van het booster pack. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    errorStateHeader: 'Het booster pack kon niet worden geladen',
    exitAlertConfirmButton: 'Verlaten',
    exitAlertMessage: 'Weet u zeker dat u het {{featureName}} wilt afsluiten?',
  },
}
