import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Notificaciones',
  allLabel: 'Todas',
  unreadLabel: 'No leídas',
  markAllAsReadButton: 'Marcar todas como leídas',
  emptyStateTitle: 'No hay notificaciones',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'diario',
    weekly: 'semanal',
    monthly: 'mensual',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Ya has reclamado {{boosterPackName}}.',
    boosterPackExpired: '{{boosterPackName}} ha caducado.',
    boosterPackUndefined: 'No se ha encontrado {{boosterPackName}}.',
    boosterPackUserMismatch: '{{boosterPackName}} pertenece a otra cuenta.',
    notAllowedToReceivePromotions: 'No puedes recibir promociones.',
    criteriaProgressionNotFound: 'No hemos encontrado tu progreso. Contacta con atención al cliente.',
    boosterPackRevoked: '{{boosterPackName}} ya no está disponible.',
    boosterPackAlreadyRevoked: '{{boosterPackName}} ya no está disponible.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Queda menos de un minuto de tu sesión.',
    balanceLossLimitToast: 'Has alcanzado el {{limitPercentage}} % de tu límite de pérdidas de esta sesión.',
    timeSpentLimitToast: 'Has usado el {{limitPercentage}} % de tu tiempo de esta sesión.',
    gamingSessionSummaryToast: 'Tiempo de juego: {{time}}. Apuestas: {{amountBet}}. Ganancias: {{amountWon}}.',
  },
  userNotificationType,
}
