export const myBigWins = {
  latestWinsTab: 'Più recenti',
  myTopWinsTab: 'Più alte',
  sportsWinsTab: 'Sport',
  emptyStateTitle: 'Nessuna vincita trovata',
  multiSelectionNameLabel: 'Selezioni multiple',
  winLabel: 'Vincita',
  multiplierLabel: 'Moltiplicatore',
  stakeLabel: 'Puntata',
  playGameButton: 'Gioca',
}
