import { closeAccount } from './closeAccount'
import { currentBankAccount } from './currentBankAccount'

export const settings = {
  notificationListItemTitle: 'Notifications',
  themeListItemTitle: 'Thème',
  passwordListItemTitle: 'Modifier le mot de passe',
  closeAccountListItemTitle: 'Fermer le compte',
  closeAccountLinkTitle: 'Fermer mon compte',
  serviceContractsItemTitle: 'Contrats de service',
  serviceContractsHistoryTitle: 'Historique : {{serviceContractName}}',
  notifications: {
    onMarketingBlacklistNoteTitle: 'À noter :',
    onMarketingBlacklistNoteBody:
      "Vous ne recevez aucune communication marketing, car vous figurez sur notre liste d'opposition. Contactez le service client si vous pensez qu'il s'agit d'une erreur.",
    pushNotificationsInformationText:
      "Les notifications push vous informent des changements sur votre compte et des promotions. Vous pouvez les gérer dans les réglages de l'application, sur votre appareil.",
    pushNotificationsListItemTitle: 'Notifications push',
    pushNotificationsChannelName: 'Notifications push',
    addPhoneNumberNoteTitle: 'Ajoutez votre numéro de téléphone',
    addPhoneNumberNoteDescription: 'Un numéro de téléphone est nécessaire pour recevoir des SMS.',
    addPhoneNumberButton: 'Ajouter un numéro',
    notificationPreferenceName: {
      unknown: {
        title: 'Autres',
        description: '',
      },
      newsLetterMail: {
        title: "Lettres d'information",
        description: 'Je veux recevoir les actualités par e-mail.',
      },
      bonusMail: {
        description: 'Je veux recevoir les dernières promotions et offres par e-mail.',
        title: 'Promotions',
      },
      allSms: {
        title: 'SMS promotionnels',
        description: 'Je veux recevoir des SMS promotionnels.',
      },
    },
    communicationLanguage: {
      title: 'Langue de communication',
      description:
        'Nous utilisons cette langue pour les informations importantes et les notifications. Vous pouvez modifier votre choix à tout moment.',
      changeLanguageErrorMessage: "Un problème s'est produit lors de la modification de votre langue de communication.",
    },
  },
  theme: {
    lightThemeLabel: 'Clair',
    darkThemeLabel: 'Sombre',
    autoThemeLabel: 'Auto',
  },
  closeAccount,
  serviceContracts: {
    showHistoryLink: "Voir l'historique",
    contractVersionLabel: 'Version du contrat',
    showContractLink: 'Voir le contrat',
    serviceContractsTitle: 'Contrats de service',
    serviceContractsDescription: 'Vous trouverez ici les contrats de service que vous avez signés.',
    serviceContractsHistoryDescription:
      'Vous trouverez ici les contrats de service que vous avez signés ({{serviceContractName}}).',
  },
  password: {
    loginEmailNoteTitle: 'Votre e-mail de connexion',
    loginEmailNoteBody:
      'Pour vous connecter avec votre e-mail et votre mot de passe, utilisez cette adresse : <bold>{{email}}</bold>',
    passwordInputLabel: 'Mot de passe actuel',
    passwordInputPlaceholder: 'Mot de passe actuel',
    newPasswordInputLabel: 'Nouveau mot de passe',
    newPasswordInputPlaceholder: 'Nouveau mot de passe',
    confirmPasswordInputLabel: 'Confirmez le nouveau mot de passe',
    confirmPasswordInputPlaceholder: 'Nouveau mot de passe',
    changePasswordButton: 'Modifier le mot de passe',
    addPasswordButton: 'Ajouter un mot de passe',
    changePasswordSuccessMessage: 'Votre mot de passe a été modifié.',
    addPasswordSuccessMessage: 'Un mot de passe a été ajouté à votre compte.',
    addPasswordErrorType: {
      userNotFound:
        "Un problème s'est produit lors de la recherche de votre compte. Réessayez plus tard ou contactez le service client.",
      invalidEmail: "Cette adresse e-mail n'est pas valide.",
      emailAlreadyUsed: 'Cette adresse e-mail est déjà utilisée.',
      auth0UserAlreadyHasDbConnection:
        'Votre compte a déjà un mot de passe. Essayez de vous reconnecter ou contactez le service client.',
      auth0UpdateFailed:
        "Un problème s'est produit lors de l'ajout de votre mot de passe. Réessayez plus tard ou contactez le service client.",
      weakPassword: 'Votre mot de passe est trop faible. Choisissez-en un plus sûr.',
    },
    changePasswordBadRequestType: {
      unknown: "Un problème s'est produit. Contactez le service client.",
      confirmPasswordDoesNotMatch: 'Les mots de passe doivent être identiques.',
      auth0UserHasNoDatabaseIdentity:
        "Un problème s'est produit lors de la modification de votre mot de passe. Essayez de vous reconnecter ou contactez le service client.",
      weakPassword: "Votre mot de passe n'est pas assez sûr.",
      auth0UpdateFailed:
        "Un problème s'est produit lors de la modification de votre mot de passe. Réessayez plus tard ou contactez le service client.",
      emptyPassword: 'Votre mot de passe ne peut pas être vide.',
      passwordTooShort: 'Votre mot de passe est trop court.',
      passwordMustContainUpperCase: 'Votre mot de passe doit contenir au moins une majuscule.',
      passwordMustContainLowerCase: 'Votre mot de passe doit contenir au moins une minuscule.',
      passwordMustContainDigit: 'Votre mot de passe doit contenir au moins un chiffre.',
      passwordMustContainSymbol: 'Votre mot de passe doit contenir au moins un symbole.',
      auth0UserLinkNotFound:
        "Un problème s'est produit lors de la recherche de votre compte. Réessayez plus tard ou contactez le service client.",
    },
  },
  socialAccountsListItemTitle: 'Comptes liés',
  socialAccounts: {
    informationText: 'Liez vos comptes pour gagner du temps et vous connecter en un seul clic.',
    connectButton: 'Lier',
    connectedLabel: 'Lié',
    linkSocialAccountSuccessMessage: 'Votre profil est maintenant lié à {{provider}}.',
    privacyPolicyCaption:
      'Vos données personnelles restent confidentielles. Nous ne les partageons pas avec des tiers sans votre accord explicite, comme le décrit notre <0>déclaration de confidentialité</0>.',
    setUpPasswordTitle: 'Définir un mot de passe',
    setUpPasswordInformationText:
      "Vous vous êtes inscrit via un autre service, comme itsme ? Nous vous conseillons d'ajouter un mot de passe, au cas où vous n'auriez plus accès à ce service.",
    setUpPasswordButton: 'Ajouter un mot de passe',
    disconnectButton: 'Dissocier',
    cancelButton: 'Annuler',
    disconnectAlertTitle: 'Dissocier {{identityProviderName}}',
    disconnectAlertDescription:
      'Êtes-vous sûr de vouloir dissocier votre compte {{identityProviderName}} ? Vous ne pourrez plus vous connecter avec ce compte.',
    disconnectSuccessMessage: 'Votre compte {{identityProviderName}} a été dissocié.',
    disconnectErrorMessage: "Votre compte n'a pas pu être dissocié.",
  },
  currentBankAccountListItemTitle: 'Compte bancaire actuel',
  currentBankAccount,
}
