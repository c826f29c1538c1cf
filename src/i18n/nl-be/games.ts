import type { Changes } from '../adapt'

export const games: Changes<'games'> = {
  signInAlertTitle: 'Aanmelden',
  signInAlertMessage: 'U moet aangemeld zijn om echt geld-spellen te spelen.',
  signInAlertMessageDemo: 'U moet aangemeld zijn om deze demo te spelen.',
  signInAlertSignInButton: 'Aanmelden',
  gamesEmptyStateTitle: 'Geen games gevonden',
  featuredLabel: 'In de kijker',
  gameHighlightPlayNowButton: 'Speel nu',
  errorStateHeader: 'Het laden van de games is mislukt',
  errorStateInformationText:
    'Er ging iets mis tijdens het laden van de pagina. Probeer het later opnieuw of contacteer de klantendienst als het probleem zich blijft voordoen.',
  altenar: {
    dynamicBanner: {
      betslipToastMessage: 'Betslip gewijzigd',
      betslipRemovedToastMessage: 'Van je betslip verwijderd',
    },
  },
  wins: {
    emptyStateTitle: 'Geen winsten gevonden',
    epicWinStamp: 'Grote winst',
  },
  gameRanking: {
    durationHours: '{{count}} u',
  },
  playGame: {
    exitAlertTitle: 'Spel verlaten',
    exitAlertMessage: 'Weet u zeker dat u het spel wilt verlaten?',
    exitAlertCancelButton: 'Annuleer',
    exitAlertConfirmButton: 'Verlaten',
    errorStateHeader: 'Het spel kon niet worden geladen',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van het spel. Probeer het later opnieuw of contacteer de klantendienst als het probleem zich blijft voordoen.',
    cannotUseBalancesForGameErrorTitle: 'Dit spel is niet beschikbaar met uw actieve bonus',
    cannotUseBalancesForGameErrorDescription: 'Kies een spel dat meetelt voor uw actieve bonus om verder te spelen.',
    balanceLimitExceededAlertMessage: 'Om verder te spelen, moet je een opname aanvragen.',
    balanceLimitExceededAlertConfirmButton: 'Opnemen',
    gamingSession: {
      loadingErrorText:
        'Er ging iets mis tijdens het laden van uw speelsessie.\nProbeer het later opnieuw of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    },
  },
  gamingSessionDetails: {
    winsLabel: 'Winsten',
    remainingLabel: 'Over van je verlieslimiet',
    lastUpdateGamingSessionLabel: 'Laatste update',
  },
  playLobby: {
    exitAlertMessage: 'Weet u zeker dat u de lobby wilt verlaten?',
    exitAlertCancelButton: 'Annuleer',
    exitAlertConfirmButton: 'Verlaten',
    errorStateHeader: 'De lobby kon niet worden geladen',
    errorStateInformationText:
      'Er ging iets mis tijdens het laden van de lobby. Probeer het later opnieuw of contacteer de klantendienst als het probleem zich blijft voordoen.',
  },
  operatorJackpot: {
    operatorJackpotType: {
      bigDrop: {
        informationText:
          'De {{jackpotName}} kan op elk moment vallen. Met elke inzet met echt geld op een deelnemend spel maakt u kans om hem te winnen, hoe groot of klein uw inzet ook is.',
      },
      mustDrop: {
        informationText:
          'De {{jackpotName}} valt altijd voor hij {{target}} bereikt. Met elke inzet met echt geld op een deelnemend spel van {{tenantName}} maakt u kans om hem te winnen.',
      },
      timeDrop: {
        informationText:
          ' De {{jackpotName}} valt altijd voordat de tijd om is. Met elke inzet met echt geld op een deelnemend spel maak je kans om hem te winnen.',
      },
    },
    notAllowed: {
      title: 'Promoties niet beschikbaar voor uw account',
      description:
        'Deze pagina is niet beschikbaar voor u omdat u geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als u vragen hebt.',
    },
  },
  search: {
    screenTitle: 'Zoeken',
    emptyStateTitle: 'Geen zoekresultaten',
    additionalFilterTitle: 'Extra filters',
    filterCategoriesTitle: 'Categorieën',
    filterProvidersTitle: 'Providers',
    filterThemesTitle: "Thema's",
    providersListItemTitle: 'Aanbieders',
    searchThemesWithTagsTitle: 'Zoek {{selectedTag}}',
    filterFeaturedGamesListItemTitle: 'Games in de kijker',
    filterPopularGamesListItemTitle: 'Populaire games',
    filterHasJackpotGamesListItemTitle: 'Games met jackpot',
    filterExclusiveGamesListItemTitle: 'Exclusieve games',
    filterBetAmountItemTitle: 'Inzetbedrag',
    filterBetAmountMinPlaceholder: 'Minimum',
    filterMaxMultiplierPlaceholder: 'Geef de max multiplier in',
    searchProvidersTitle: 'Provider zoeken',
    totalDisplayedGamesTextTitle: 'Games',
    lastPlayedGamesTitle: 'Laatst gespeelde games',
    gameSortingType: {
      listOrder: 'In de kijker',
    },
  },
  providers: {
    emptyStateTitle: 'Geen aanbieders beschikbaar',
    searchBarPlaceholder: 'Aanbieders zoeken...',
    header: 'Aanbieders',
  },
  themes: {
    searchBarPlaceholderWithTitle: 'Zoek {{title}}...',
  },
  widget: {
    depositMoneySubtitle: 'Stort geld op uw account',
    playForRealListItemTitle: 'Spelen met echt geld',
    gamesListItemTitle: 'Games',
    gamesMenuTitle: 'Games',
    switchToRealModeDescription: 'Je speelt momenteel in demomodus, verander het spel om geld te kunnen storten.',
    searchedGamesEmptyStateTitle: 'Geen games gevonden voor "{{searchString}}"',
    searchedGamesErrorStateInformationText: 'Het laden van de games is mislukt.',
    recentGamesTitle: 'Recente games',
    boosts: {
      boostEmptyStateDescription: 'Kom later terug voor nieuwe {{boostsFeatureName}}.',
      activeBoostsTitle: '{{boostsFeatureName}} in actie',
      unclaimedBoostsTitle: 'Activeer uw {{boostsFeatureName}}',
    },
  },
}
