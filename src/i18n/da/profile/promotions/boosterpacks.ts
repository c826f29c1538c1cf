export const boosterpacks = {
  activeTab: 'Aktive',
  historyTab: 'Historik',
  historyEmptyStateTitle: 'Ingen {{boosterPacksFeatureName}} i din historik endnu',
  emptyStateTitle: 'Ingen {{boosterPacksFeatureName}} tilgængelige',
  emptyStateDescription: 'Kig forbi igen senere efter boosterpakker.',
  notAllowedTitle: 'Du kan ikke modtage {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Din konto har ingen adgang til boosterpakker.',
  errorStateHeader: 'Kunne ikke indlæse dine boosterpakker',
  errorStateInformationText: 'Noget gik galt, da dine boosterpakker skulle indlæses.',
  viewPrizeButton: 'Se præmie',
  errorClaimingBoosterPack: 'Kunne ikke hente {{boosterPackName}}',
}
