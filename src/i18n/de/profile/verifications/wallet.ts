export const wallet = {
  selectionEmptyStateTitle: 'Zurzeit brauchen wir keine Dokumente',
  informationText:
    'Lade einen Screenshot deiner PayPal-Wallet hoch. Folgendes muss sichtbar sein:\n• Persönliche Daten\n• Vor- und Nachname\n• E-Mail-Adresse\n• Adresse',
  filePickerTitle: 'Wallet',
  filePickerCaption: 'Bild wählen',
  updateButton: 'Senden',
} as const
