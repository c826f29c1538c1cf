import { userNotificationType } from './userNotificationType'

export const notifications = {
  notificationsTitle: 'Ειδοποιήσεις',
  allLabel: 'Όλες',
  unreadLabel: 'Μη αναγνωσμένες',
  markAllAsReadButton: 'Όλες ως αναγνωσμένες',
  emptyStateTitle: 'Δεν υπάρχουν ειδοποιήσεις',
  notificationUserLimitPeriod: {
    none: '',
    daily: 'ημερήσιο',
    weekly: 'εβδομαδιαίο',
    monthly: 'μηνιαίο',
  },
  boosterPackBadRequestType: {
    boosterPackAlreadyClaimedByUser: 'Έχεις ήδη παραλάβει το πακέτο {{boosterPackName}}.',
    boosterPackExpired: 'Το πακέτο {{boosterPackName}} έχει λήξει.',
    boosterPackUndefined: 'Το πακέτο {{boosterPackName}} δεν βρέθηκε.',
    boosterPackUserMismatch: 'Το πακέτο {{boosterPackName}} ανήκει σε άλλον λογαριασμό.',
    notAllowedToReceivePromotions: 'Δεν μπορείς να λαμβάνεις προσφορές.',
    criteriaProgressionNotFound: 'Η πρόοδός σου δεν βρέθηκε. Επικοινώνησε με την υποστήριξη.',
    boosterPackRevoked: 'Το πακέτο {{boosterPackName}} αποσύρθηκε.',
    boosterPackAlreadyRevoked: 'Το πακέτο {{boosterPackName}} έχει ήδη αποσυρθεί.',
  },
  gamingSession: {
    lessThanAMinuteLeftToast: 'Η συνεδρία σου τελειώνει σε λιγότερο από ένα λεπτό.',
    balanceLossLimitToast: 'Έφτασες στο {{limitPercentage}}% του ορίου απωλειών για αυτή τη συνεδρία.',
    timeSpentLimitToast: 'Έφτασες στο {{limitPercentage}}% του χρόνου για αυτή τη συνεδρία.',
    gamingSessionSummaryToast: 'Χρόνος παιχνιδιού: {{time}}. Πονταρίσματα: {{amountBet}}. Κέρδη: {{amountWon}}.',
  },
  userNotificationType,
}
