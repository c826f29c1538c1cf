export const promoCalendar = {
  tournamentsSectionTitle: 'Tornei',
  activeSectionTitle: 'In corso',
  upcomingSectionTitle: 'In arrivo',
  otherSectionTitle: 'Altro',
  finishedSectionTitle: 'Concluse',
  playNowButton: 'Gioca ora',
  expiresInLabel: 'Scade tra:',
}
