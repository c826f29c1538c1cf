import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Известия',
  allLabel: 'Всички',
  unreadLabel: 'Непрочетени',
  markAllAsReadButton: 'Маркирай като прочетени',
  emptyStateTitle: 'Няма известия',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'дневен',
    weekly: 'седмичен',
    monthly: 'месечен',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Вече взехте пакета „{{boosterPackName}}“.',
    boosterPackExpired: 'Пакетът „{{boosterPackName}}“ е изтекъл.',
    boosterPackUndefined: 'Пакетът „{{boosterPackName}}“ не беше намерен.',
    boosterPackUserMismatch: 'Пакетът „{{boosterPackName}}“ принадлежи на друг профил.',
    notAllowedToReceivePromotions: 'Нямате право да получавате промоции.',
    criteriaProgressionNotFound: 'Напредъкът Ви не беше намерен. Свържете се с поддръжката.',
    boosterPackRevoked: 'Пакетът „{{boosterPackName}}“ е оттеглен.',
    boosterPackAlreadyRevoked: 'Пакетът „{{boosterPackName}}“ вече беше оттеглен.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Остава по-малко от минута от сесията Ви.',
    balanceLossLimitToast: 'Достигнахте {{limitPercentage}}% от лимита си за загуба в тази сесия.',
    timeSpentLimitToast: 'Използвахте {{limitPercentage}}% от времето си за тази сесия.',
    gamingSessionSummaryToast: 'Време на игра: {{time}}. Залози: {{amountBet}}. Печалби: {{amountWon}}.',
  },
  userNotificationType,
}
