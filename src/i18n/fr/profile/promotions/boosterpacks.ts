export const boosterpacks = {
  activeTab: 'En cours',
  historyTab: 'Historique',
  historyEmptyStateTitle: 'Pas encore de {{boosterPacksFeatureName}} dans votre historique',
  emptyStateTitle: 'Pas de {{boosterPacksFeatureName}} pour le moment',
  emptyStateDescription: 'Revenez plus tard pour découvrir des packs booster.',
  notAllowedTitle: 'Vous ne pouvez pas recevoir de {{boosterPacksFeatureName}}',
  notAllowedDescription: "Vous n'êtes pas autorisé à recevoir des packs booster.",
  errorStateHeader: 'Impossible de charger vos packs booster',
  errorStateInformationText: "Un problème s'est produit lors du chargement de vos packs booster.",
  viewPrizeButton: 'Voir le prix',
  errorClaimingBoosterPack: 'Impossible de récupérer {{boosterPackName}}',
}
