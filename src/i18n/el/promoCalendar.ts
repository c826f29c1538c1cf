export const promoCalendar = {
  tournamentsSectionTitle: 'Τουρνουά',
  activeSectionTitle: 'Σε εξέλιξη',
  upcomingSectionTitle: 'Προσεχώς',
  otherSectionTitle: 'Άλλες προσφορές',
  finishedSectionTitle: 'Ολοκληρωμένες',
  playNowButton: 'Παίξε τώρα',
  expiresInLabel: 'Λήγει σε:',
}
