export const boosterpacks = {
  activeTab: 'Aktiv',
  historyTab: 'Verlauf',
  historyEmptyStateTitle: 'Noch keine {{boosterPacksFeatureName}} in deinem Verlauf',
  emptyStateTitle: 'Keine {{boosterPacksFeatureName}} verfügbar',
  emptyStateDescription: 'Schau später wieder vorbei: Vielleicht gibt es dann Boosterpacks.',
  notAllowedTitle: 'Du kannst keine {{boosterPacksFeatureName}} erhalten',
  notAllowedDescription: 'Du darfst keine Boosterpacks erhalten.',
  errorStateHeader: 'Boosterpacks konnten nicht geladen werden',
  errorStateInformationText: 'Beim Laden deiner Boosterpacks ist etwas schiefgelaufen.',
  viewPrizeButton: 'Preis ansehen',
  errorClaimingBoosterPack: '{{boosterPackName}} konnte nicht abgeholt werden',
} as const
