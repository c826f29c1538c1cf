export const promoCalendar = {
  tournamentsSectionTitle: 'Toernooien',
  activeSectionTitle: 'Nu actief',
  upcomingSectionTitle: 'Binnenkort',
  otherSectionTitle: 'Overige',
  finishedSectionTitle: 'Afgelopen',
  playNowButton: 'Speel nu',
  expiresInLabel: 'Verloopt over:',
}
