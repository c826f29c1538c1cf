import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Notificações',
  allLabel: 'Todas',
  unreadLabel: 'Não lidas',
  markAllAsReadButton: 'Marcar todas como lidas',
  emptyStateTitle: 'Sem notificações',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'diário',
    weekly: 'semanal',
    monthly: 'mensal',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Já resgatou {{boosterPackName}}.',
    boosterPackExpired: '{{boosterPackName}} já expirou.',
    boosterPackUndefined: 'Não encontrámos {{boosterPackName}}.',
    boosterPackUserMismatch: '{{boosterPackName}} pertence a outra conta.',
    notAllowedToReceivePromotions: 'Não pode receber promoções.',
    criteriaProgressionNotFound: 'Não encontrámos o seu progresso. Contacte o apoio ao cliente.',
    boosterPackRevoked: 'Retirámos {{boosterPackName}} da sua conta.',
    boosterPackAlreadyRevoked: 'Já tínhamos retirado {{boosterPackName}} da sua conta.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Falta menos de um minuto para o fim da sua sessão.',
    balanceLossLimitToast: 'Atingiu {{limitPercentage}}% do seu limite de perdas para esta sessão.',
    timeSpentLimitToast: 'Já usou {{limitPercentage}}% do seu tempo para esta sessão.',
    gamingSessionSummaryToast: 'Jogou durante {{time}}. Apostas: {{amountBet}}. Ganhos: {{amountWon}}.',
  },
  userNotificationType,
}
