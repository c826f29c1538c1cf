import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Notifications',
  allLabel: 'Toutes',
  unreadLabel: 'Non lues',
  markAllAsReadButton: 'Tout marquer comme lu',
  emptyStateTitle: 'Aucune notification',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'quotidienne',
    weekly: 'hebdomadaire',
    monthly: 'mensuelle',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Vous avez déjà récupéré votre {{boosterPackName}}.',
    boosterPackExpired: 'Votre {{boosterPackName}} a expiré.',
    boosterPackUndefined: 'Votre {{boosterPackName}} est introuvable.',
    boosterPackUserMismatch: '{{boosterPackName}} : ce pack appartient à un autre compte.',
    notAllowedToReceivePromotions: 'Vous ne pouvez pas recevoir de promotions.',
    criteriaProgressionNotFound: 'Votre progression est introuvable. Contactez le service client.',
    boosterPackRevoked: 'Nous avons retiré votre {{boosterPackName}}.',
    boosterPackAlreadyRevoked: 'Nous avions déjà retiré votre {{boosterPackName}}.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: "Il reste moins d'une minute à votre session.",
    balanceLossLimitToast: 'Vous avez atteint {{limitPercentage}} % de votre limite de perte pour cette session.',
    timeSpentLimitToast: 'Vous avez utilisé {{limitPercentage}} % de votre temps pour cette session.',
    gamingSessionSummaryToast: 'Vous avez joué {{time}}. Mises : {{amountBet}}. Gains : {{amountWon}}.',
  },
  userNotificationType,
}
