export const boosterpacks = {
  activeTab: 'Активни',
  historyTab: 'История',
  historyEmptyStateTitle: 'Все още няма {{boosterPacksFeatureName}} в историята Ви',
  emptyStateTitle: 'Няма налични {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Проверете по-късно за бустер пакети.',
  notAllowedTitle: 'Не можете да получавате {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Нямате право да получавате бустер пакети.',
  errorStateHeader: 'Бустер пакетите Ви не се заредиха',
  errorStateInformationText: 'Възникна проблем при зареждането на бустер пакетите Ви.',
  viewPrizeButton: 'Виж наградата',
  errorClaimingBoosterPack: 'Възникна проблем при вземането на „{{boosterPackName}}“',
}
