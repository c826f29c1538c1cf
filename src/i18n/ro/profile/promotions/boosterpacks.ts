export const boosterpacks = {
  activeTab: 'Active',
  historyTab: 'Istoric',
  historyEmptyStateTitle: 'Încă nu ai {{boosterPacksFeatureName}} în istoric',
  emptyStateTitle: 'Momentan nu ai {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Revino mai târziu pentru pachete booster.',
  notAllowedTitle: 'Nu poți primi {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Nu ai dreptul să primești pachete booster.',
  errorStateHeader: 'Nu am putut încărca pachetele booster',
  errorStateInformationText: 'A apărut o eroare la încărcarea pachetelor booster.',
  viewPrizeButton: 'Vezi premiul',
  errorClaimingBoosterPack: 'Nu am putut revendica {{boosterPackName}}',
}
