export const noInternetConnection = {
  title: 'Δεν υπάρχει σύνδεση στο διαδίκτυο',
  informationText: 'Έλεγξε τη σύνδεσή σου. Θα συνεχίσουμε μόλις αποκατασταθεί.',
  reconnectingMessage: 'Επανασύνδεση…',
  toastMessage: 'Δεν έχεις σύνδεση στο διαδίκτυο.',
  restoredToastMessage: 'Η σύνδεσή σου αποκαταστάθηκε.',
  notSentMessage: 'Δεν υπήρχε σύνδεση, οπότε δεν στάλθηκε τίποτα. Δοκίμασε ξανά.',
}
