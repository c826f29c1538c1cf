export const testLobby = {
  screenTitle: 'Lobby di prova',
  searchBarPlaceholder: 'Cerca giochi',
  emptyStateTitle: 'Nessun gioco trovato',
  errorStateHeader: 'Impossibile caricare i giochi',
}
