export const help = {
  overview: {
    screenTitle: 'Βοήθεια',
    howCanWeHelp: 'Πώς μπορούμε να βοηθήσουμε;',
    searchBarPlaceholder: 'Αναζήτηση στο κέντρο βοήθειας',
    searchResults: 'Αποτελέσματα αναζήτησης',
    searchEmptyStateTitle: 'Δεν βρέθηκαν αποτελέσματα για «{{searchTerm}}»',
    categories: 'Κατηγορίες',
    highlightedInsights: 'Δημοφιλή άρθρα',
    errorStateHeader: 'Το κέντρο βοήθειας δεν φορτώθηκε',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση του κέντρου βοήθειας. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
    informationHeader: 'Έχεις κάποια άλλη ερώτηση;',
    informationDescription: 'Η ομάδα υποστήριξης θα χαρεί να σε βοηθήσει.',
    chatButton: 'Συνομιλία',
    callUsButton: 'Κάλεσέ μας',
    sendEmailButton: 'Στείλε email',
  },
  category: {
    categoryPickerInputLabel: 'Κατηγορία',
    searchBarPlaceholder: 'Αναζήτηση σε αυτή την κατηγορία',
    searchEmptyStateTitle: 'Δεν βρέθηκαν αποτελέσματα για «{{searchTerm}}»',
    emptyStateTitle: 'Δεν υπάρχουν άρθρα σε αυτή την κατηγορία',
    errorStateHeader: 'Η κατηγορία δεν φορτώθηκε',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση της κατηγορίας. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  },
  article: {
    relatedArticles: 'Σχετικά άρθρα',
    emptyStateTitle: 'Δεν υπάρχουν σχετικά άρθρα',
    errorStateHeader: 'Το άρθρο δεν φορτώθηκε',
    errorStateInformationText:
      'Κάτι πήγε στραβά κατά τη φόρτωση του άρθρου. Δοκίμασε ξανά αργότερα ή επικοινώνησε με την υποστήριξη αν το πρόβλημα παραμένει.',
  },
}
