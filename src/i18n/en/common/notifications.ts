import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Notifications',
  allLabel: 'All',
  unreadLabel: 'Unread',
  markAllAsReadButton: 'Mark all as read',
  emptyStateTitle: 'No notifications',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'daily',
    weekly: 'weekly',
    monthly: 'monthly',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'You have already claimed the {{boosterPackName}}.',
    boosterPackExpired: 'The {{boosterPackName}} has expired.',
    boosterPackUndefined: 'The {{boosterPackName}} could not be found.',
    boosterPackUserMismatch: 'The {{boosterPackName}} belongs to another account.',
    notAllowedToReceivePromotions: 'You are not allowed to receive promotions.',
    criteriaProgressionNotFound: 'Your progress could not be found. Contact support.',
    boosterPackRevoked: 'The {{boosterPackName}} has been withdrawn.',
    boosterPackAlreadyRevoked: 'The {{boosterPackName}} was already withdrawn.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Less than a minute of your session is left.',
    balanceLossLimitToast: 'You have reached {{limitPercentage}}% of your loss limit for this session.',
    timeSpentLimitToast: 'You have used {{limitPercentage}}% of your time for this session.',
    gamingSessionSummaryToast: 'You have played for {{time}}. Bets: {{amountBet}}. Wins: {{amountWon}}.',
  },
  userNotificationType,
} as const
