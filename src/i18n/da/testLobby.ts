export const testLobby = {
  screenTitle: 'Testlobby',
  searchBarPlaceholder: 'Søg efter spil',
  emptyStateTitle: 'Ingen spil fundet',
  errorStateHeader: 'Kunne ikke indlæse spillene',
}
