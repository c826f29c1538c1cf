import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Όρια καταθέσεων',
  depositLimitRequestsHeader: 'Αιτήματα για όρια καταθέσεων',
  depositLimitRequestsErrorStateHeader: 'Τα αιτήματά σου για όρια καταθέσεων δεν φορτώθηκαν',
  depositLimitRequestsErrorStateInformationText:
    'Κάτι πήγε στραβά κατά τη φόρτωση των ορίων καταθέσεών σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  depositLimitRequestsEmptyStateTitle: 'Δεν έχεις ζητήσει αλλαγές στα όρια καταθέσεών σου',
  informationText:
    'Κράτα τον έλεγχο. Όρισε όρια καταθέσεων για να αποφασίσεις πόσα μπορείς να καταθέτεις ανά ημέρα, εβδομάδα ή μήνα.',
  limitTitle: '{{period}} όριο',
  amountLeftText: 'Απομένουν {{amount}}',
  notSetText: 'Δεν έχει οριστεί',
  changeLimitButton: 'Αλλαγή',
  cancelLimitButton: 'Κατάργηση',
  newLimitActiveFromLabel: 'Το νέο σου όριο ισχύει από {{date}}',
  declineCooldownWarning:
    'Το αίτημά σου να αλλάξεις αυτό το όριο καταθέσεων απορρίφθηκε. Δεν μπορείς να ζητήσεις υψηλότερο όριο για αυτή την περίοδο έως {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (νέο {{period}} όριο)',
  cancelLimitRequestTitle: 'Κατάργηση: {{period}} όριο',
  changeDepositLimitLabel: 'Άλλαξε το {{period}} όριό σου',
  saveDepositLimitButton: 'Όρισε {{period}} όριο',
  bottomSheetConfirmButton: 'Συνέχεια',
  bottomSheetCancelButton: 'Άκυρο',
  cancelBalanceLimitBottomSheetTitle: 'Κατάργηση ορίου καταθέσεων',
  cancelBalanceLimitBottomSheetDescription: 'Θέλεις σίγουρα να καταργήσεις το όριο καταθέσεών σου;',
  changeBalanceLimitBottomSheetDescription: 'Θέλεις σίγουρα να αλλάξεις το όριο καταθέσεών σου σε {{amount}};',
  changeBalanceLimitBottomSheetTitle: 'Αλλαγή ορίου καταθέσεων',
  changeLimitErrorMessage:
    'Κάτι πήγε στραβά κατά την αλλαγή του ορίου καταθέσεών σου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη.',
  openChatButton: 'Συνομιλία',
  statusNoteTitle: 'Σημείωση:',
  startTestButton: 'Ξεκίνα το τεστ',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Το {{period}} όριο καταθέσεών σου λήγει για άγνωστο λόγο.',
    awaitingCooldownPeriodCancelRequest: 'Το {{period}} όριο καταθέσεών σου θα καταργηθεί στις {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Το {{period}} όριο καταθέσεών σου θα αλλάξει σε {{amount}} στις {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Χρειαζόμαστε τα έγγραφα φερεγγυότητάς σου για να αλλάξουμε το {{period}} όριο καταθέσεών σου.',
    awaitingApprovalFromBGC: 'Το αίτημά σου περιμένει έγκριση από τη βελγική Επιτροπή Παιγνίων (BGC).',
    awaitingApprovalFromNationalBank:
      'Το {{period}} όριο καταθέσεών σου περιμένει έγκριση από την Εθνική Τράπεζα του Βελγίου.',
    expiringCanExceedResponseUnknown:
      'Κάτι πήγε στραβά κατά την επικοινωνία με την Εθνική Τράπεζα του Βελγίου. Επικοινώνησε με την υποστήριξη.',
    expiringManualApproval: 'Το {{period}} όριο καταθέσεών σου λήγει μετά από έγκριση της ομάδας μας.',
    awaitingManualApprovalResponsibleGamingTest:
      'Το {{period}} όριο καταθέσεών σου περιμένει έγκριση από την ομάδα μας λόγω του τεστ υπεύθυνου παιχνιδιού σου.',
    awaitingResponsibleGamingTestResponse:
      'Ολοκλήρωσε το τεστ υπεύθυνου παιχνιδιού για να αλλάξεις το {{period}} όριο καταθέσεών σου.',
    awaitingResponsibleGamingContactMoment:
      'Πρέπει να μιλήσουμε μαζί σου πριν αυξήσουμε το όριό σου. Η ομάδα υποστήριξης θα επικοινωνήσει σύντομα μαζί σου.',
    awaitingFinancialVerificationApproval:
      'Ελέγχουμε το έγγραφο οικονομικής επαλήθευσής σου. Ευχαριστούμε για την υπομονή σου.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Δεν μπορείς να ζητήσεις όρια καταθέσεων πάνω από αυτά τα ποσά:\n{{defaultDailyLimit}} ευρώ ανά ημέρα\n{{defaultWeeklyLimit}} ευρώ ανά εβδομάδα\n{{defaultMonthlyLimit}} ευρώ ανά μήνα\nΈως: {{dateUntil}}\nΛόγος: {{reason}}\nΜπορείς ακόμη να μειώσεις τα όριά σου.',
    specialLimitPermissionReasons: {
      none: 'Άγνωστος',
      awaitingUpdateCooldownPeriod: 'Η περίοδος αναμονής μετά την τελευταία αλλαγή ορίου δεν έχει τελειώσει',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Η περίοδος αναμονής μετά το τεστ υπεύθυνου παιχνιδιού δεν έχει τελειώσει',
      awaitingDeclineCooldownPeriod: 'Η περίοδος αναμονής μετά το αίτημα που απορρίφθηκε δεν έχει τελειώσει',
    },
  },
  exceedRequest: {
    title: 'Έλεγχος από την Εθνική Τράπεζα του Βελγίου',
    requestDateCaption: 'Ημερομηνία αιτήματος: {{requestDate}}',
    description:
      'Για να αυξήσεις το όριο καταθέσεών σου πάνω από {{maxWeeklyFinancialVerificationRequired}} ανά εβδομάδα, χρειάζεσαι έγκριση από την Εθνική Τράπεζα του Βελγίου. Ακόμη και τότε, το νέο σου όριο εγκρίνεται 72 ώρες μετά την ημερομηνία του αιτήματος.',
    bgcCanExceedResponse: {
      canExceed: 'Εγκρίθηκε',
      cannotExceed: 'Απορρίφθηκε',
      unknown: 'Άγνωστο',
      pending: 'Σε εκκρεμότητα',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Διάλεξε ποσό για το {{period}} όριο καταθέσεών σου.',
    positive: 'Το {{period}} όριο καταθέσεών σου πρέπει να είναι πάνω από 0.',
    minAmount: 'Το ελάχιστο {{period}} όριο καταθέσεων είναι {{amount}}.',
    maxAmount: 'Το μέγιστο {{period}} όριο καταθέσεων είναι {{amount}}.',
    valid: 'Γράψε ένα έγκυρο όριο καταθέσεων.',
  },
  multiLimit,
}
