export const boosterpacks = {
  activeTab: 'Aktywne',
  historyTab: 'Historia',
  historyEmptyStateTitle: 'Historia w sekcji {{boosterPacksFeatureName}} jest pusta',
  emptyStateTitle: 'Sekcja {{boosterPacksFeatureName}} jest pusta',
  emptyStateDescription: 'Zajrzyj tu później, aby sprawdzić nowe pakiety boosterów.',
  notAllowedTitle: 'Nie możesz otrzymywać nagród: {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Nie możesz otrzymywać pakietów boosterów.',
  errorStateHeader: 'Nie udało się wczytać pakietów boosterów',
  errorStateInformationText: 'Wystąpił błąd podczas wczytywania Twoich pakietów boosterów.',
  viewPrizeButton: 'Zobacz nagrodę',
  errorClaimingBoosterPack: 'Nie udało się odebrać nagrody: {{boosterPackName}}',
}
