export const myBigWins = {
  latestWinsTab: 'Recientes',
  myTopWinsTab: 'Mis mejores',
  sportsWinsTab: 'Deportes',
  emptyStateTitle: 'No se han encontrado premios',
  multiSelectionNameLabel: 'Selecciones múltiples',
  winLabel: 'Premio',
  multiplierLabel: 'Multiplicador',
  stakeLabel: 'Apuesta',
  playGameButton: 'Jugar',
}
