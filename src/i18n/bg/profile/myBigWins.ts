export const myBigWins = {
  latestWinsTab: 'Последни печалби',
  myTopWinsTab: 'Моите топ печалби',
  sportsWinsTab: 'Спортни печалби',
  emptyStateTitle: 'Няма намерени печалби',
  multiSelectionNameLabel: 'Няколко избора',
  winLabel: 'Печалба',
  multiplierLabel: 'Множител',
  stakeLabel: 'Залог',
  playGameButton: 'Играй',
}
