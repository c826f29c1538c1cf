export const testLobby = {
  screenTitle: 'Lobby de test',
  searchBarPlaceholder: 'Rechercher des jeux',
  emptyStateTitle: 'Aucun jeu trouvé',
  errorStateHeader: 'Impossible de charger les jeux',
}
