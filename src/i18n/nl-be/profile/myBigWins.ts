export const myBigWins = {
  latestWinsTab: 'Recente winsten',
  myTopWinsTab: 'Mijn topwinsten',
  sportsWinsTab: 'Sportwinsten',
  emptyStateTitle: 'Geen winsten gevonden',
  multiSelectionNameLabel: 'Meerdere selecties',
  winLabel: 'Winst',
  multiplierLabel: 'Multiplier',
  stakeLabel: 'Inzet',
  playGameButton: 'Spel spelen',
}
