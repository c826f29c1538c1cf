export const testLobby = {
  screenTitle: 'Δοκιμαστικό λόμπι',
  searchBarPlaceholder: 'Αναζήτηση παιχνιδιών',
  emptyStateTitle: 'Δεν βρέθηκαν παιχνίδια',
  errorStateHeader: 'Τα παιχνίδια δεν φορτώθηκαν',
}
