import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Meldingen',
  allLabel: 'Alle',
  unreadLabel: 'Ongelezen',
  markAllAsReadButton: 'Alles als gelezen markeren',
  emptyStateTitle: 'Geen meldingen',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'per dag',
    weekly: 'per week',
    monthly: 'per maand',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Je hebt {{boosterPackName}} al geclaimd.',
    boosterPackExpired: '{{boosterPackName}} is verlopen.',
    boosterPackUndefined: '{{boosterPackName}} is niet gevonden.',
    boosterPackUserMismatch: '{{boosterPackName}} hoort bij een ander account.',
    notAllowedToReceivePromotions: 'Je mag geen promoties ontvangen.',
    criteriaProgressionNotFound: 'Je voortgang is niet gevonden. Neem contact op met de klantenservice.',
    boosterPackRevoked: '{{boosterPackName}} is ingetrokken.',
    boosterPackAlreadyRevoked: '{{boosterPackName}} was al ingetrokken.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Je sessie duurt nog minder dan een minuut.',
    balanceLossLimitToast: 'Je hebt {{limitPercentage}}% van je verlieslimiet voor deze sessie bereikt.',
    timeSpentLimitToast: 'Je hebt {{limitPercentage}}% van je tijd voor deze sessie gebruikt.',
    gamingSessionSummaryToast: 'Je speelt al {{time}}. Inzetten: {{amountBet}}. Winsten: {{amountWon}}.',
  },
  userNotificationType,
}
