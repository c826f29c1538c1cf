export const myBigWins = {
  latestWinsTab: 'Последние',
  myTopWinsTab: 'Крупнейшие',
  sportsWinsTab: 'Спорт',
  emptyStateTitle: 'Выигрышей не найдено',
  multiSelectionNameLabel: 'Несколько исходов',
  winLabel: 'Выигрыш',
  multiplierLabel: 'Множитель',
  stakeLabel: 'Ставка',
  playGameButton: 'Играть',
} as const
