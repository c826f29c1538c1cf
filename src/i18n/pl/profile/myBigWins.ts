export const myBigWins = {
  latestWinsTab: 'Ostatnie',
  myTopWinsTab: 'Najwyższe',
  sportsWinsTab: 'Sportowe',
  emptyStateTitle: 'Nie znaleziono wygranych',
  multiSelectionNameLabel: 'Kilka typów',
  winLabel: 'Wygrana',
  multiplierLabel: 'Mnożnik',
  stakeLabel: 'Stawka',
  playGameButton: 'Zagraj w tę grę',
}
