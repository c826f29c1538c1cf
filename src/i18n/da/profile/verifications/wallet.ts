export const wallet = {
  selectionEmptyStateTitle: 'Vi mangler ingen dokumenter i øjeblikket',
  informationText:
    'Upload et skærmbillede af din PayPal-wallet. Alt dette skal kunne ses:\n• Personlige oplysninger\n• For- og efternavn\n• E-mailadresse\n• Adresse',
  filePickerTitle: 'Wallet',
  filePickerCaption: 'Vælg et billede',
  updateButton: 'Send',
}
