export const myBigWins = {
  latestWinsTab: 'Seneste',
  myTopWinsTab: 'Mine største',
  sportsWinsTab: 'Sport',
  emptyStateTitle: 'Ingen gevinster fundet',
  multiSelectionNameLabel: 'Flere valg',
  winLabel: 'Gevinst',
  multiplierLabel: 'Multiplikator',
  stakeLabel: 'Indsats',
  playGameButton: 'Spil spillet',
}
