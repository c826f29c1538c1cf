export const testLobby = {
  screenTitle: 'Тестово лоби',
  searchBarPlaceholder: 'Търсене на игри',
  emptyStateTitle: 'Няма намерени игри',
  errorStateHeader: 'Игрите не се заредиха',
}
