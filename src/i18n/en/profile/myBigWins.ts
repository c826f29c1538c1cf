export const myBigWins = {
  latestWinsTab: 'Latest wins',
  myTopWinsTab: 'My top wins',
  sportsWinsTab: 'Sports wins',
  emptyStateTitle: 'No wins found',
  multiSelectionNameLabel: 'Multiple selections',
  winLabel: 'Win',
  multiplierLabel: 'Multiplier',
  stakeLabel: 'Stake',
  playGameButton: 'Play game',
} as const
