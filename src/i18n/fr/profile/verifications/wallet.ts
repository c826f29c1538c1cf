export const wallet = {
  selectionEmptyStateTitle: "Aucun document n'est nécessaire pour le moment",
  informationText:
    "Envoyez une capture d'écran de votre portefeuille PayPal. Les éléments suivants doivent être visibles :\n• Données personnelles\n• Prénom et nom\n• Adresse e-mail\n• Adresse",
  filePickerTitle: 'Portefeuille',
  filePickerCaption: 'Choisissez une image',
  updateButton: 'Envoyer',
}
