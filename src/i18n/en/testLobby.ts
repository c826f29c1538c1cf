export const testLobby = {
  screenTitle: 'Test lobby',
  searchBarPlaceholder: 'Search games',
  emptyStateTitle: 'No games found',
  errorStateHeader: 'Failed to load the games',
} as const
