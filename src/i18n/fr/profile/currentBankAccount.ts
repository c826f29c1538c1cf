export const currentBankAccount = {
  header: 'Choisissez votre compte bancaire actuel',
  informationText:
    'Choisissez le compte bancaire qui apparaît comme votre compte principal pour les dépôts et les retraits.',
  addNewBankAccountButton: 'Ajouter un compte bancaire',
  confirmationOkayButton: 'OK',
  confirmationCancelButton: 'Annuler',
  errorStateTitle: 'Impossible de charger les comptes bancaires',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement des comptes bancaires. Réessayez plus tard ou contactez le service client si le problème persiste.",
  errors: {
    invalidIban: "Cet IBAN n'est pas valide ou son pays n'est pas pris en charge.",
    missingBankAccountId: "Il manque l'identifiant du compte bancaire.",
    invalidAccountHolderName: "Le nom du titulaire du compte n'est pas valide.",
    noUserVerification: 'Il manque les documents de votre vérification.',
    missingArchiveReason: 'Il manque la raison de la suppression du compte bancaire.',
    currentBankAccount: "C'est déjà votre compte bancaire actuel.",
  },
  updateMainBankAccountErrorMessage:
    "Un problème s'est produit lors de la modification de votre compte principal. Réessayez ou contactez le service client.",
  updateMainBankAccountSuccessMessage: 'Votre compte bancaire principal a été modifié.',
  addNewBankAccountErrorMessage:
    "Un problème s'est produit lors de l'ajout de votre compte bancaire. Réessayez ou contactez le service client.",
  noteTitle: 'À noter : ',
  displayedAsMainNoteBody: 'Ce compte apparaîtra comme votre compte principal pour les dépôts et les retraits.',
  depositToConfirmNoteBody:
    "Votre premier dépôt depuis ce compte le confirme. Vous ne pouvez pas retirer d'argent vers un compte non confirmé.",
  makeDepositButton: 'Effectuer un dépôt',
  bankAccountNotVerifiedNoteBody:
    "Votre compte bancaire actuel n'est pas vérifié. Effectuez un dépôt depuis {{iban}} pour le confirmer : nous n'acceptons que les dépôts venant de cet IBAN. Vos coordonnées bancaires ont changé ?",
  visitBankAccountSettingsButton: 'Consulter mon compte bancaire',
  visitPaymentCredentialsButton: 'Consulter mes coordonnées',
  confirmationAlertTitle: 'Choisir {{iban}} comme compte bancaire actuel',
  confirmationAlertDescription:
    'Vous êtes sur le point de choisir <b>{{iban}}</b> comme compte bancaire principal. Il apparaîtra comme votre compte principal pour les dépôts et les retraits.',
}
