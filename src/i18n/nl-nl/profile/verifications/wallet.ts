export const wallet = {
  selectionEmptyStateTitle: 'Er zijn momenteel geen documenten nodig',
  informationText:
    'Upload een schermafbeelding van je PayPal-wallet. Dit moet allemaal zichtbaar zijn:\n• Persoonlijke gegevens\n• Voor- en achternaam\n• E-mailadres\n• Adres',
  filePickerTitle: 'E-wallet',
  filePickerCaption: 'Kies een afbeelding',
  updateButton: 'Versturen',
}
