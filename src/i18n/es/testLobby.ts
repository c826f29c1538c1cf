export const testLobby = {
  screenTitle: 'Lobby de pruebas',
  searchBarPlaceholder: 'Buscar juegos',
  emptyStateTitle: 'No se han encontrado juegos',
  errorStateHeader: 'No se han podido cargar los juegos',
}
