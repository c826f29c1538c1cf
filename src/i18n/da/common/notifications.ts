import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Notifikationer',
  allLabel: 'Alle',
  unreadLabel: 'Ulæste',
  markAllAsReadButton: 'Marker alle som læst',
  emptyStateTitle: 'Ingen notifikationer',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'daglig',
    weekly: 'ugentlig',
    monthly: 'månedlig',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Du har allerede hentet {{boosterPackName}}.',
    boosterPackExpired: 'Fristen for {{boosterPackName}} er udløbet.',
    boosterPackUndefined: 'Vi kan ikke finde {{boosterPackName}}.',
    boosterPackUserMismatch: 'En anden konto har fået {{boosterPackName}}.',
    notAllowedToReceivePromotions: 'Du kan ikke modtage tilbud.',
    criteriaProgressionNotFound: 'Vi kan ikke finde dine fremskridt. Kontakt kundeservice.',
    boosterPackRevoked: 'Vi har trukket {{boosterPackName}} tilbage.',
    boosterPackAlreadyRevoked: 'Vi har allerede trukket {{boosterPackName}} tilbage.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Der er under et minut tilbage af din session.',
    balanceLossLimitToast: 'Du har nået {{limitPercentage}} % af din tabsgrænse for denne session.',
    timeSpentLimitToast: 'Du har brugt {{limitPercentage}} % af din tid i denne session.',
    gamingSessionSummaryToast: 'Du har spillet i {{time}}. Indsatser: {{amountBet}}. Gevinster: {{amountWon}}.',
  },
  userNotificationType,
}
