import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Notifiche',
  allLabel: 'Tutte',
  unreadLabel: 'Non lette',
  markAllAsReadButton: 'Segna tutte come lette',
  emptyStateTitle: 'Nessuna notifica',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'giornaliero',
    weekly: 'settimanale',
    monthly: 'mensile',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Hai già riscattato {{boosterPackName}}.',
    boosterPackExpired: 'È scaduto il termine per {{boosterPackName}}.',
    boosterPackUndefined: 'Non è stato possibile trovare {{boosterPackName}}.',
    boosterPackUserMismatch: '{{boosterPackName}} appartiene a un altro conto gioco.',
    notAllowedToReceivePromotions: 'Non ti è consentito ricevere promozioni.',
    criteriaProgressionNotFound: "Non è stato possibile trovare i tuoi progressi. Contatta l'assistenza.",
    boosterPackRevoked: 'Abbiamo ritirato {{boosterPackName}}.',
    boosterPackAlreadyRevoked: 'Avevamo già ritirato {{boosterPackName}}.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Manca meno di un minuto alla fine della sessione.',
    balanceLossLimitToast: 'Limite di perdita usato in questa sessione: {{limitPercentage}}%.',
    timeSpentLimitToast: 'Tempo usato in questa sessione: {{limitPercentage}}%.',
    gamingSessionSummaryToast: 'Tempo di gioco: {{time}}. Puntate: {{amountBet}}. Vincite: {{amountWon}}.',
  },
  userNotificationType,
}
