export const myBigWins = {
  latestWinsTab: 'Letzte Gewinne',
  myTopWinsTab: 'Top-Gewinne',
  sportsWinsTab: 'Sportgewinne',
  emptyStateTitle: 'Keine Gewinne gefunden',
  multiSelectionNameLabel: 'Kombiwette',
  winLabel: 'Gewinn',
  multiplierLabel: 'Multiplikator',
  stakeLabel: 'Einsatz',
  playGameButton: 'Spielen',
} as const
