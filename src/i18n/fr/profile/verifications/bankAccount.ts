export const bankAccount = {
  addBankAccountDescription:
    'Pour ajouter un nouveau compte bancaire, complétez les données ci-dessous. Elles doivent correspondre à votre carte bancaire ou à votre extrait de compte, pour que nous puissions traiter correctement votre demande.\n\nUne fois le formulaire envoyé, notre équipe commencera la vérification. Cela se fait dans une étape ultérieure.',
  addBankAccountNote:
    "Le nom du titulaire du compte doit être exactement le même que sur la carte bancaire ou l'extrait de compte. Des données incorrectes peuvent retarder votre demande ou entraîner son refus.",
  ibanTextInputLabel: 'Numéro IBAN',
  archiveBankAccountDescription:
    'Vous êtes sur le point de supprimer le compte bancaire {{bankAccountNumber}}. Dites-nous pourquoi vous voulez le supprimer.',
  reasonTextInputLabel: 'Raison',
  archiveBankAccountButton: 'Supprimer le compte bancaire',
  archiveBankAccountSuccessMessage: 'Le compte bancaire {{bankAccountNumber}} a été supprimé.',
  archiveMainBankAccountErrorMessage:
    "C'est votre compte bancaire principal. Choisissez d'abord un autre compte principal.",
  accountHolderNameTextInputLabel: 'Titulaire du compte',
  addBankAccountButton: 'Ajouter un compte bancaire',
  selectionEmptyStateTitle: "Aucun document n'est nécessaire pour le moment",
  filePickerTitle: 'Extrait de compte',
  filePickerCaption: 'Choisissez une image',
  updateButton: 'Envoyer',
  uploadVerificationFileSuccessMessage:
    'Votre vérification de compte bancaire a été envoyée. Patientez pendant que nous examinons vos documents.',
  cancelButton: 'Annuler',
  informationText:
    "Vous pouvez utiliser une photo de votre carte bancaire ou un relevé d'identité bancaire (RIB). Toutes les informations doivent être bien visibles.\r\n\r\nSi vous utilisez votre carte bancaire, masquez le code CVC.",
  verifyWithBankTitle: 'Vérifier via votre banque',
  instantlyVerifiedText: 'Vérification immédiate',
  easyToUseText: 'Facile à utiliser',
  extraSecureText: 'Très sécurisé',
  verifyWithBankButton: 'Vérifier via votre banque',
  addNewBankAccountTitle: 'Ajouter un nouveau compte bancaire',
  addNewBankAccountDescription:
    'Ajoutez un nouveau compte bancaire en confirmant votre identité de façon sécurisée. Suivez les étapes pour confirmer vos données et lier le compte.',
  addNewBankAccountButton: 'Ajouter un compte bancaire',
}
