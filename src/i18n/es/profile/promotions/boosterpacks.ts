export const boosterpacks = {
  activeTab: 'Activos',
  historyTab: 'Historial',
  historyEmptyStateTitle: 'Todavía no hay {{boosterPacksFeatureName}} en tu historial',
  emptyStateTitle: 'No hay {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Vuelve más tarde para ver si hay booster packs.',
  notAllowedTitle: 'No puedes recibir {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Tu cuenta no puede recibir booster packs.',
  errorStateHeader: 'No se han podido cargar tus booster packs',
  errorStateInformationText: 'Algo ha ido mal al cargar tus booster packs.',
  viewPrizeButton: 'Ver premio',
  errorClaimingBoosterPack: 'No se ha podido reclamar {{boosterPackName}}',
}
