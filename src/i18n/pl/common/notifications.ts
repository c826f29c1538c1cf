import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Powiadomienia',
  allLabel: 'Wszystkie',
  unreadLabel: 'Nieprzeczytane',
  markAllAsReadButton: 'Oznacz jako przeczytane',
  emptyStateTitle: 'Brak powiadomień',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'dzienny',
    weekly: 'tygodniowy',
    monthly: 'miesięczny',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Ta nagroda została już przez Ciebie odebrana: {{boosterPackName}}.',
    boosterPackExpired: 'Ta nagroda wygasła: {{boosterPackName}}.',
    boosterPackUndefined: 'Nie znaleziono tej nagrody: {{boosterPackName}}.',
    boosterPackUserMismatch: 'Ta nagroda należy do innego konta: {{boosterPackName}}.',
    notAllowedToReceivePromotions: 'Nie możesz otrzymywać promocji.',
    criteriaProgressionNotFound: 'Nie znaleziono Twoich postępów. Skontaktuj się z obsługą klienta.',
    boosterPackRevoked: 'Ta nagroda została wycofana: {{boosterPackName}}.',
    boosterPackAlreadyRevoked: 'Ta nagroda została wycofana już wcześniej: {{boosterPackName}}.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Do końca Twojej sesji została mniej niż minuta.',
    balanceLossLimitToast: 'Wykorzystano {{limitPercentage}}% Twojego limitu strat w tej sesji.',
    timeSpentLimitToast: 'Wykorzystano {{limitPercentage}}% Twojego czasu w tej sesji.',
    gamingSessionSummaryToast: 'Czas gry: {{time}}. Stawki: {{amountBet}}. Wygrane: {{amountWon}}.',
  },
  userNotificationType,
}
