export const boosterpacks = {
  activeTab: 'Attivi',
  historyTab: 'Cronologia',
  historyEmptyStateTitle: 'Nella cronologia non ci sono ancora {{boosterPacksFeatureName}}',
  emptyStateTitle: 'Al momento non ci sono {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Torna più tardi per trovare booster pack.',
  notAllowedTitle: 'Non puoi ricevere {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Non ti è consentito ricevere booster pack.',
  errorStateHeader: 'Impossibile caricare i tuoi booster pack',
  errorStateInformationText: 'Qualcosa è andato storto durante il caricamento dei tuoi booster pack.',
  viewPrizeButton: 'Vedi premio',
  errorClaimingBoosterPack: 'Impossibile riscattare {{boosterPackName}}',
}
