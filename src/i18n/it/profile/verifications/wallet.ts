export const wallet = {
  selectionEmptyStateTitle: 'Al momento non servono documenti',
  informationText:
    'Carica una schermata del tuo portafoglio PayPal. Devono essere visibili tutti questi dati:\n• Dati personali\n• Nome e cognome\n• Indirizzo e-mail\n• Indirizzo',
  filePickerTitle: 'Portafoglio',
  filePickerCaption: "Scegli un'immagine",
  updateButton: 'Invia',
}
