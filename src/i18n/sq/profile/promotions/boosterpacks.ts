export const boosterpacks = {
  activeTab: 'Aktive',
  historyTab: 'Historiku',
  historyEmptyStateTitle: 'Historiku juaj ende nuk ka {{boosterPacksFeatureName}}',
  emptyStateTitle: 'Nuk ka {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Kontrolloni më vonë nëse ka paketa booster.',
  notAllowedTitle: 'Nuk mund të merrni {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Nuk ju lejohet të merrni paketa booster.',
  errorStateHeader: 'Paketat booster nuk u ngarkuan',
  errorStateInformationText: 'Ndodhi një gabim gjatë ngarkimit të paketave tuaja booster.',
  viewPrizeButton: 'Shih çmimin',
  errorClaimingBoosterPack: 'Paketa {{boosterPackName}} nuk u mor dot',
}
