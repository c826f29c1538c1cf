export const boosts = {
  header: 'Zwiększ swoje wygrane',
  winsTab: 'Wygrane',
  lastUpdatedText: 'Ostatnia aktualizacja: {{datetime}}',
  winsEmptyStateTitle: 'Nie ma jeszcze wygranych',
  cancelBoostGoBackButton: 'Wróć',
  earlyMaxPayoutLabel: 'Wcześniejsza maksymalna wygrana',
  maxPayoutRewardLabel: 'Nagroda za maksymalną wygraną',
  durationLabel: 'Czas trwania',
  earlyPayoutAlertTitle: 'Możliwa wcześniejsza nagroda',
  earlyPayoutAlertDescription:
    'Nagroda z tego bonusu zostanie wypłacona, gdy tylko osiągniesz maksymalną wygraną: {{maxPayout}}.',
  activateNowButton: 'Aktywuj teraz',
  timeLeftToActivateLabel: 'Czas na aktywację:',
  betNowButton: 'Obstaw teraz',
  playNowButton: 'Zagraj teraz',
  payoutPending: 'W toku',
  activateErrorMessage:
    'Aktywacja nie powiodła się. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  payoutAmountLabel: 'Kwota nagrody',
  activatedLabel: 'Aktywowano',
  paidOutLabel: 'Wypłacono',
  payoutTypeLabel: 'Rodzaj nagrody',
  minimumWinAmountLabel: 'Minimalna kwota wygranej',
  winsErrorStateInformationText:
    'Wystąpił błąd podczas wczytywania wygranych z boostów. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  caption:
    'Sprawdź, jakie {{boostsFeatureName}} nadchodzą, aktywuj dostępne i w pełni wykorzystaj te, które już działają, aby zwiększyć swoje wygrane.',
  boostsIconsExplainedLink: 'Co oznaczają ikony: {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} w akcji',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} w drodze',
  unclaimedBoostsTitle: 'Aktywuj swoje {{boostsFeatureName}}',
  emptyStateTitle: 'Sekcja {{boostsFeatureName}} jest pusta',
  emptyStateDescription: 'Zajrzyj tu wkrótce, aby sprawdzić najnowsze {{boostsFeatureName}} i wyjątkowe oferty.',
  cancelBoostButton: 'Anuluj {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Anuluj {{boostFeatureName}}',
  cancelBoostAlertMessage: 'Czy na pewno? Jeśli anulujesz promocję {{boostFeatureName}}, nie otrzymasz z niej nagrody.',
  cancelBoostConfirmButton: 'Anuluj {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Promocja {{boostFeatureName}} została anulowana.',
  cancelBoostErrorMessage:
    'Nie udało się anulować promocji {{boostFeatureName}}. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
  iconsExplanationHeader: 'Co oznaczają ikony: {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Ikona wcześniejszej nagrody oznacza, że {{boostFeatureName}} przynosi nagrodę, gdy tylko osiągniesz maksymalną wygraną. Bez tej ikony nagrodę otrzymasz po zakończeniu promocji.',
  maxPayoutRewardDescription:
    'Jeśli na karcie widać ikonę nagrody za maksymalną wygraną, {{boostFeatureName}} przyniesie Ci dodatkową nagrodę, gdy osiągniesz maksymalną wygraną.',
  boostTypeLabel: 'Typ promocji {{boostFeatureName}}',
  activateGamesBoostSuccessMessage:
    'Promocja {{boostFeatureName}} jest aktywna. Zagraj, a jeśli wygrasz, otrzymasz więcej.',
  activateSportsBoostSuccessMessage:
    'Promocja {{boostFeatureName}} jest aktywna. Postaw zakłady, a jeśli wygrasz, otrzymasz więcej.',
  errorStateHeader: 'Nie udało się wczytać promocji {{boostFeatureName}}',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania promocji {{boostFeatureName}}. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  winsErrorStateHeader: 'Nie udało się wczytać wygranych z sekcji {{boostsFeatureName}}',
  optInErrorMessage: 'Nie udało się zapisać Twojego wyboru. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
  progressionLabel: 'Postęp:',
  minimumRankRequiredLabel: 'Wymagana minimalna ranga:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} wygasa za:',
  optInButton: 'Weź udział',
  optOutButton: 'Zrezygnuj z udziału',
  boostCompletedNoteTitle: 'Uwaga:',
  boostCompletedNoteDescription: 'Boost jest ukończony. Twoja nagroda odblokuje się, gdy promocja się zakończy.',
  startsInLabel: 'Zaczyna się za:',
  generalInformationTitle: 'Informacje ogólne',
  rateLabel: '{{boostFeatureName, capitalize}} – wartość',
  minOddsLabel: 'Minimalny kurs',
  maxPayoutLabel: 'Maksymalna wygrana',
  minMultiplierLabel: 'Minimalny mnożnik',
  voucherExpirationLabel: 'Ważność vouchera',
  extraRewardLabel: 'Dodatkowa nagroda',
  rewardLabel: 'Nagroda',
  eligibleGamesLabel: 'Gry objęte promocją',
  seeGamesButton: 'Zobacz gry',
  eligibleBetsLabel: 'Zakłady objęte promocją',
  seeBetsButton: 'Zobacz zakłady',
  timingTitle: 'Terminy',
  startsLabel: 'Początek',
  startedOnLabel: 'Rozpoczęto',
  toActivateBeforeLabel: 'Czas na aktywację',
  timeLeftLabel: 'Pozostały czas',
  boostsBadRequestType: {
    unknown:
      'Wystąpił błąd podczas aktywacji promocji {{boostFeatureName}}. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    activeBoostSameType:
      'Nie można aktywować tej promocji ({{boostFeatureName}}), ponieważ inna tego samego typu jest już aktywna.',
    nonExpiredSelfActivatedBoostPresent:
      'Nie można aktywować tej promocji ({{boostFeatureName}}), ponieważ masz już aktywną inną.',
    boostDoesNotExist:
      'Nie znaleziono promocji {{boostFeatureName}}, którą chcesz aktywować. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    boostDoesNotBelongToUser: 'Promocja {{boostFeatureName}}, którą chcesz aktywować, nie należy do Twojego konta.',
    boostAlreadyActivated: 'Ta promocja ({{boostFeatureName}}) została już aktywowana.',
    boostExpired: 'Ta promocja ({{boostFeatureName}}) wygasła i nie można jej już aktywować.',
    invalidStateForCancellation:
      'Wystąpił nieoczekiwany błąd podczas aktywacji promocji {{boostFeatureName}}. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
    invalidAggregationFunction:
      'Wystąpił nieoczekiwany błąd podczas aktywacji promocji {{boostFeatureName}}. Spróbuj ponownie lub skontaktuj się z obsługą klienta.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Ta promocja ({{boostFeatureName}}) wygasła i nie można jej już aktywować.',
    boostAlreadyActivated: 'Ta promocja ({{boostFeatureName}}) została już aktywowana.',
    activeBoostSameType:
      'Nie można aktywować tej promocji ({{boostFeatureName}}), ponieważ inna tego samego typu jest już aktywna.',
    none: 'Nie można aktywować tej promocji ({{boostFeatureName}}). Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  },
  notAllowed: {
    description:
      'Ta strona nie jest dostępna dla Ciebie, ponieważ nie możesz otrzymywać promocji. W razie pytań skontaktuj się z obsługą klienta.',
    title: 'Promocje są niedostępne dla Twojego konta',
  },
  cannotParticipateReason: {
    none: 'Nie możesz teraz skorzystać z tej promocji. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
    belowMinimumLoyaltyRank:
      'Twoja ranga w programie {{loyaltyProgramName}} jest za niska. Promocja {{boostFeatureName}} jest dostępna od rangi {{minimumLoyaltyRankName}}.',
  },
  boostWinDetails: {
    errorStateHeader: 'Nie udało się wczytać promocji {{boostFeatureName}}',
    errorStateInformationText:
      'Wystąpił błąd podczas wczytywania promocji {{boostFeatureName}}. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  },
  optInErrors: {
    userNotFound: 'Nie znaleziono Twojego profilu. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
    userNotOptIn: 'Nie masz włączonej zgody na {{boostsFeatureName}}. Włącz tę funkcję, aby kontynuować.',
    individualOptInItemNotFound: 'Ta promocja ({{boostFeatureName}}) nie jest już dostępna.',
    unsupportedIndividualOptInType: 'Ten typ promocji {{boostFeatureName}} nie jest obsługiwany.',
    individualOptInItemNotActive: 'Ta promocja ({{boostFeatureName}}) nie jest teraz aktywna. Zajrzyj tu później.',
    optInDisabled: 'Obecnie nie można włączyć zgody na {{boostsFeatureName}}. Spróbuj ponownie później.',
    userNotAllowedToReceivePromotions: 'Nie możesz otrzymywać promocji.',
  },
}
