export const boosterpacks = {
  activeTab: 'Em curso',
  historyTab: 'Histórico',
  historyEmptyStateTitle: 'Ainda sem {{boosterPacksFeatureName}} no seu histórico',
  emptyStateTitle: 'Sem {{boosterPacksFeatureName}} de momento',
  emptyStateDescription: 'Volte mais tarde para ver se já há booster packs.',
  notAllowedTitle: 'Não pode receber {{boosterPacksFeatureName}}',
  notAllowedDescription: 'A sua conta não pode receber booster packs.',
  errorStateHeader: 'Não foi possível carregar os seus booster packs',
  errorStateInformationText: 'Ocorreu um erro ao carregar os seus booster packs.',
  viewPrizeButton: 'Ver prémio',
  errorClaimingBoosterPack: 'Não foi possível resgatar {{boosterPackName}}',
}
