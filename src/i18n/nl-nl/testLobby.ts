export const testLobby = {
  screenTitle: 'Testlobby',
  searchBarPlaceholder: 'Spellen zoeken',
  emptyStateTitle: 'Geen spellen gevonden',
  errorStateHeader: 'Het laden van de spellen is mislukt',
}
