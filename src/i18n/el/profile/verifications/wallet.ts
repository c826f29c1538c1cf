export const wallet = {
  selectionEmptyStateTitle: 'Δεν χρειάζονται έγγραφα προς το παρόν',
  informationText:
    'Ανέβασε ένα στιγμιότυπο οθόνης του πορτοφολιού σου PayPal. Πρέπει να φαίνονται όλα τα παρακάτω:\n• Προσωπικά στοιχεία\n• Όνομα και επώνυμο\n• Διεύθυνση email\n• Διεύθυνση κατοικίας',
  filePickerTitle: 'Πορτοφόλι',
  filePickerCaption: 'Διάλεξε εικόνα',
  updateButton: 'Υποβολή',
}
