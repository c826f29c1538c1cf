export const playingBreakBadRequestType = {
  invalidUserId: 'Το αναγνωριστικό χρήστη σου δεν είναι έγκυρο. Δοκίμασε ξανά ή επικοινώνησε με την υποστήριξη.',
  endDateInPast: 'Η ημερομηνία λήξης έχει περάσει. Διάλεξε μια μελλοντική ημερομηνία.',
  durationNegative: 'Η διάρκεια του διαλείμματός σου δεν μπορεί να είναι αρνητική.',
  bothDurationAndEndDateProvided: 'Διάλεξε είτε διάρκεια είτε ημερομηνία λήξης, όχι και τα δύο.',
  stricterPlayingBreakAlreadyPresent: 'Έχεις ήδη ένα πιο αυστηρό διάλειμμα από το παιχνίδι.',
  noActivePlayingBreak: 'Δεν έχεις ενεργό διάλειμμα από το παιχνίδι.',
  regulatorNotAllowedToCancel: 'Η αρχή εποπτείας παιγνίων δεν επιτρέπει να ακυρώσεις αυτό το διάλειμμα.',
  alreadyShorterThanCancellationWaitPeriod: 'Το διάλειμμά σου λήγει πριν προλάβει να ισχύσει μια ακύρωση.',
  cancellationAlreadyRequested: 'Έχεις ήδη ζητήσει ακύρωση. Περίμενε μέχρι να εξεταστεί το αίτημά σου.',
  durationShorterThanRegulatorThreshold: 'Δεν μπορείς να ακυρώσεις διάλειμμα που διαρκεί λιγότερο από 6 μήνες.',
}
