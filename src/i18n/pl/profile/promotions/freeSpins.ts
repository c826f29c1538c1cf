export const freeSpins = {
  playNowButton: 'Zagraj teraz',
  spinsTab: 'Spiny',
  winsTab: 'Wygrane',
  winsEmptyStateTitle: 'Nie ma jeszcze wygranych',
  awardedTitle: 'Kręć i wygrywaj',
  readyToBeClaimedTitle: 'Do odebrania',
  claimButton: 'Odbierz',
  spinsExpireLabel: 'Twoje spiny wygasają za',
  header: 'Moje {{freeSpinsName}}',
  caption:
    'Twoje {{freeSpinsName}} są ważne w jednej grze lub we wszystkich grach danego dostawcy. Kręć i wygrywaj bez wydawania pieniędzy.',
  emptyStateTitle: 'Sekcja {{freeSpinsName}} jest pusta',
  errorStateHeader: 'Nie udało się wczytać sekcji {{freeSpinsName}}',
  errorStateInformationText:
    'Wystąpił błąd podczas wczytywania sekcji {{freeSpinsName}}. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
  emptyStateDescription: 'Kup {{freeSpinsName}} w sklepie {{loyaltyProgramName}}, aby mieć więcej z gry.',
  claimSuccessMessage: 'Twoje {{freeSpinsName}} są odebrane i gotowe do użycia.',
  claimErrorMessage: 'Obecnie nie możesz odebrać nagrody: {{freeSpinsName}}. Spróbuj ponownie później.',
  availableSoonStampLabel: 'Dostępne wkrótce',
  generalInformationTitle: 'Informacje ogólne',
  timingTitle: 'Terminy',
  usedLabel: 'Wykorzystano:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Czas na aktywację',
  timeLeftLabel: 'Pozostały czas',
  durationLabel: 'Czas trwania',
  flexibleBudget: 'Budżet: {{totalValue}}',
  notAllowed: {
    title: 'Promocje są niedostępne dla Twojego konta',
    description:
      'Ta strona nie jest dostępna dla Ciebie, ponieważ nie możesz otrzymywać promocji. W razie pytań skontaktuj się z obsługą klienta.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Wartość: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Wartość: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Wartość: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Spiny bez ograniczeń po {{stakePerSpin}} przez {{countdownDurationInSeconds}} s',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}, budżet {{totalValue}}',
      caption: 'Wartość: budżet {{totalValue}}',
    },
  },
}
