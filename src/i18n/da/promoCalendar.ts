export const promoCalendar = {
  tournamentsSectionTitle: 'Turneringer',
  activeSectionTitle: 'Aktive lige nu',
  upcomingSectionTitle: 'Kommende',
  otherSectionTitle: 'Andre',
  finishedSectionTitle: 'Afsluttede',
  playNowButton: 'Spil nu',
  expiresInLabel: 'Udløber om:',
}
