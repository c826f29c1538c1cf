export const promoCalendar = {
  tournamentsSectionTitle: 'Turnieje',
  activeSectionTitle: 'Obecnie aktywne',
  upcomingSectionTitle: 'Nadchodzące',
  otherSectionTitle: 'Inne',
  finishedSectionTitle: 'Zakończone',
  playNowButton: 'Zagraj teraz',
  expiresInLabel: 'Wygasa za:',
}
