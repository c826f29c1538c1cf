export const promoCalendar = {
  tournamentsSectionTitle: 'Torneios',
  activeSectionTitle: 'A decorrer',
  upcomingSectionTitle: 'Brevemente',
  otherSectionTitle: 'Outras',
  finishedSectionTitle: 'Terminadas',
  playNowButton: 'Jogar agora',
  expiresInLabel: 'Expira em:',
}
