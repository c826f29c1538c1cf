export const promoCalendar = {
  tournamentsSectionTitle: 'Toernooien',
  activeSectionTitle: 'Nu actief',
  upcomingSectionTitle: 'Binnenkort',
  otherSectionTitle: 'Overige',
  finishedSectionTitle: 'Afgerond',
  playNowButton: 'Nu spelen',
  expiresInLabel: 'Verloopt over:',
}
