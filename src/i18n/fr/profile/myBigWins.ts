export const myBigWins = {
  latestWinsTab: 'Derniers gains',
  myTopWinsTab: 'Mes meilleurs gains',
  sportsWinsTab: 'Gains sportifs',
  emptyStateTitle: 'Aucun gain trouvé',
  multiSelectionNameLabel: 'Sélections multiples',
  winLabel: 'Gain',
  multiplierLabel: 'Multiplicateur',
  stakeLabel: 'Mise',
  playGameButton: 'Jouer',
}
