export const testLobby = {
  screenTitle: 'Lobby de teste',
  searchBarPlaceholder: 'Pesquisar jogos',
  emptyStateTitle: 'Nenhum jogo encontrado',
  errorStateHeader: 'Não foi possível carregar os jogos',
}
