export const promoCalendar = {
  tournamentsSectionTitle: 'Tournaments',
  activeSectionTitle: 'Currently Active',
  upcomingSectionTitle: 'Upcoming',
  otherSectionTitle: 'Other',
  finishedSectionTitle: 'Finished',
  playNowButton: 'Play now',
  expiresInLabel: 'Expires in:',
} as const
