export const promoCalendar = {
  tournamentsSectionTitle: 'Турнири',
  activeSectionTitle: 'Активни в момента',
  upcomingSectionTitle: 'Предстоящи',
  otherSectionTitle: 'Други',
  finishedSectionTitle: 'Приключили',
  playNowButton: 'Играй сега',
  expiresInLabel: 'Изтича след:',
}
