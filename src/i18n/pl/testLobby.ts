export const testLobby = {
  screenTitle: 'Lobby testowe',
  searchBarPlaceholder: 'Szukaj gier',
  emptyStateTitle: 'Nie znaleziono gier',
  errorStateHeader: 'Nie udało się wczytać gier',
}
