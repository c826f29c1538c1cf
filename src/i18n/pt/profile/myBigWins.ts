export const myBigWins = {
  latestWinsTab: 'Últimos ganhos',
  myTopWinsTab: 'Maiores ganhos',
  sportsWinsTab: 'Desporto',
  emptyStateTitle: 'Nenhum ganho encontrado',
  multiSelectionNameLabel: 'Várias seleções',
  winLabel: 'Ganho',
  multiplierLabel: 'Multiplicador',
  stakeLabel: 'Aposta',
  playGameButton: 'Jogar',
}
