export const promoCalendar = {
  tournamentsSectionTitle: 'Турниры',
  activeSectionTitle: 'Действуют сейчас',
  upcomingSectionTitle: 'Предстоящие',
  otherSectionTitle: 'Другие',
  finishedSectionTitle: 'Завершённые',
  playNowButton: 'Играть',
  expiresInLabel: 'Истекает через:',
} as const
