export const myBigWins = {
  latestWinsTab: 'Τελευταία',
  myTopWinsTab: 'Κορυφαία',
  sportsWinsTab: 'Στοίχημα',
  emptyStateTitle: 'Δεν βρέθηκαν κέρδη',
  multiSelectionNameLabel: 'Πολλαπλές επιλογές',
  winLabel: 'Κέρδος',
  multiplierLabel: 'Πολλαπλασιαστής',
  stakeLabel: 'Ποντάρισμα',
  playGameButton: 'Παίξε',
}
