export const promoCalendar = {
  tournamentsSectionTitle: 'Tournois',
  activeSectionTitle: 'En cours',
  upcomingSectionTitle: 'À venir',
  otherSectionTitle: 'Autres',
  finishedSectionTitle: 'Terminé',
  playNowButton: 'Jouer',
  expiresInLabel: 'Expire dans\u00a0:',
}
