export const boosterpacks = {
  activeTab: 'Actief',
  historyTab: 'Geschiedenis',
  historyEmptyStateTitle: 'Nog geen {{boosterPacksFeatureName}} in je geschiedenis',
  emptyStateTitle: 'Geen {{boosterPacksFeatureName}} beschikbaar',
  emptyStateDescription: 'Kom later terug voor booster packs.',
  notAllowedTitle: 'Je kunt geen {{boosterPacksFeatureName}} ontvangen',
  notAllowedDescription: 'Je mag geen booster packs ontvangen.',
  errorStateHeader: 'Het laden van je booster packs is mislukt',
  errorStateInformationText: 'Er is iets misgegaan tijdens het laden van je booster packs.',
  viewPrizeButton: 'Bekijk prijs',
  errorClaimingBoosterPack: 'Het claimen van {{boosterPackName}} is mislukt',
}
