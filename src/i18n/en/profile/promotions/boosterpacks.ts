export const boosterpacks = {
  activeTab: 'Active',
  historyTab: 'History',
  historyEmptyStateTitle: 'No {{boosterPacksFeatureName}} in your history yet',
  emptyStateTitle: 'No {{boosterPacksFeatureName}} available',
  emptyStateDescription: 'Check back later for booster packs.',
  notAllowedTitle: 'You cannot receive {{boosterPacksFeatureName}}',
  notAllowedDescription: 'You are not allowed to receive booster packs.',
  errorStateHeader: 'Failed to load your booster packs',
  errorStateInformationText: 'Something went wrong while loading your booster packs.',
  viewPrizeButton: 'View prize',
  errorClaimingBoosterPack: 'Failed to claim {{boosterPackName}}',
} as const
