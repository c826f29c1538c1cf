export const testLobby = {
  screenTitle: 'Testlobby',
  searchBarPlaceholder: 'Spiele suchen',
  emptyStateTitle: 'Keine Spiele gefunden',
  errorStateHeader: 'Spiele konnten nicht geladen werden',
} as const
