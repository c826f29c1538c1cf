export const boosterpacks = {
  activeTab: 'Ενεργά',
  historyTab: 'Ιστορικό',
  historyEmptyStateTitle: 'Δεν υπάρχουν ακόμη {{boosterPacksFeatureName}} στο ιστορικό σου',
  emptyStateTitle: 'Δεν υπάρχουν {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Έλα ξανά αργότερα για πακέτα ενίσχυσης.',
  notAllowedTitle: 'Δεν μπορείς να λαμβάνεις {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Τα πακέτα ενίσχυσης δεν είναι διαθέσιμα για εσένα.',
  errorStateHeader: 'Τα πακέτα ενίσχυσης δεν φορτώθηκαν',
  errorStateInformationText: 'Κάτι πήγε στραβά κατά τη φόρτωση των πακέτων ενίσχυσής σου.',
  viewPrizeButton: 'Δες το έπαθλο',
  errorClaimingBoosterPack: 'Η παραλαβή του πακέτου {{boosterPackName}} απέτυχε',
}
