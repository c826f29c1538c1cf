import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Benachrichtigungen',
  allLabel: 'Alle',
  unreadLabel: 'Ungelesen',
  markAllAsReadButton: 'Alle als gelesen markieren',
  emptyStateTitle: 'Keine Benachrichtigungen',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'täglich',
    weekly: 'wöchentlich',
    monthly: 'monatlich',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Du hast {{boosterPackName}} bereits abgeholt.',
    boosterPackExpired: '{{boosterPackName}} ist abgelaufen.',
    boosterPackUndefined: '{{boosterPackName}} wurde nicht gefunden.',
    boosterPackUserMismatch: '{{boosterPackName}} gehört zu einem anderen Konto.',
    notAllowedToReceivePromotions: 'Du darfst keine Aktionen erhalten.',
    criteriaProgressionNotFound: 'Dein Fortschritt wurde nicht gefunden. Wende dich an den Support.',
    boosterPackRevoked: '{{boosterPackName}} wurde zurückgezogen.',
    boosterPackAlreadyRevoked: '{{boosterPackName}} wurde bereits zurückgezogen.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Deine Sitzung endet in weniger als einer Minute.',
    balanceLossLimitToast: 'Du hast {{limitPercentage}} % deines Verlustlimits für diese Sitzung erreicht.',
    timeSpentLimitToast: 'Du hast {{limitPercentage}} % deiner Zeit für diese Sitzung verbraucht.',
    gamingSessionSummaryToast: 'Bisherige Spielzeit: {{time}}. Einsätze: {{amountBet}}. Gewinne: {{amountWon}}.',
  },
  userNotificationType,
} as const
