export const promoCalendar = {
  tournamentsSectionTitle: 'Turniere',
  activeSectionTitle: 'Gerade aktiv',
  upcomingSectionTitle: 'Demnächst',
  otherSectionTitle: 'Weitere',
  finishedSectionTitle: 'Beendet',
  playNowButton: 'Jetzt spielen',
  expiresInLabel: 'Läuft ab in:',
} as const
