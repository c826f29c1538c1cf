export const promoCalendar = {
  tournamentsSectionTitle: 'Torneos',
  activeSectionTitle: 'Activas ahora',
  upcomingSectionTitle: 'Próximas',
  otherSectionTitle: 'Otras',
  finishedSectionTitle: 'Finalizadas',
  playNowButton: 'Jugar ahora',
  expiresInLabel: 'Caduca en:',
}
