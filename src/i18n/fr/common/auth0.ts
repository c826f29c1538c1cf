export const auth0PortalLoginUnauthorizedType = {
  unknown:
    "Un problème s'est produit lors de la connexion. Réessayez plus tard ou contactez le service client si le problème persiste.",
  nonWhitelistedSource: 'Vous ne pouvez pas vous connecter depuis cette application. Contactez le service client.',
  missingHeaders: "Un problème s'est produit lors de la connexion. Réessayez.",
  missingClaimsInToken: 'Il manque des données à votre connexion. Connectez-vous à nouveau.',
  invalidJwt: "Votre connexion n'est plus valable. Connectez-vous à nouveau.",
  userLocked: 'Votre compte est bloqué. Contactez le service client.',
  userClosed: 'Votre compte est fermé. Contactez le service client.',
  userExceededLoginSessionLimit:
    'Vous avez atteint votre limite de temps. Vous pourrez vous reconnecter au début de la nouvelle période.',
  userGeoBlocked: 'Vous ne pouvez pas vous connecter depuis votre position actuelle.',
  userAuthorityBlocked: 'Votre compte est bloqué par les autorités.',
  operatorError: "Un problème s'est produit lors de la connexion. Contactez le service client.",
  playingBreakNotAllowedOperatorError: 'Vous ne pouvez pas vous connecter pendant votre pause de jeu.',
  inactivity: "Votre compte est bloqué parce qu'il n'a pas été utilisé depuis longtemps. Contactez le service client.",
  idVerificationOverDue:
    "Votre compte est bloqué parce que votre identité n'a pas été vérifiée à temps. Contactez le service client.",
  reopenableCloseAccount: 'Votre compte est fermé. Contactez le service client pour le rouvrir.',
}

export const auth0ApiErrorType = {
  unknown:
    "Un problème s'est produit avec votre compte. Réessayez plus tard ou contactez le service client si le problème persiste.",
  requestBodyIncomplete: 'Il manque des données. Réessayez.',
  invalidJwt: "Votre connexion n'est plus valable. Connectez-vous à nouveau.",
  connectionNotDefined: "Ce mode de connexion n'est pas disponible.",
  identityConflict: 'Cet identifiant est déjà lié à un autre compte.',
  weakPassword: 'Votre mot de passe est trop faible. Choisissez-en un plus sûr.',
  userHasNoDatabaseIdentity: "Votre compte n'a pas encore de mot de passe. Ajoutez-en un d'abord.",
  userAlreadyHasDatabaseIdentity: 'Votre compte a déjà un mot de passe.',
  nationalNumberMismatch:
    'Le numéro de registre national de votre compte {{provider}} ne correspond pas à votre profil.',
  criticalFieldsMismatch: 'Les données de votre compte {{provider}} ne correspondent pas à votre profil.',
  userAttributesMismatch: 'Certaines données de votre compte {{provider}} ne correspondent pas à votre profil.',
  nonWhitelistedSource: 'Vous ne pouvez pas faire cela depuis cette application. Contactez le service client.',
  missingClaimsInToken: 'Il manque des données à votre connexion. Connectez-vous à nouveau.',
  unauthorizedAuth0: "Vous n'êtes pas autorisé à faire cela. Connectez-vous à nouveau.",
  userNotFound: 'Votre compte est introuvable. Contactez le service client.',
  alreadyLinked: 'Votre profil est déjà lié à un compte {{provider}}.',
  firstNameMismatch: 'Le prénom de votre compte {{provider}} ne correspond pas à votre profil.',
  lastNameMismatch: 'Le nom de votre compte {{provider}} ne correspond pas à votre profil.',
  birthDateMismatch: 'La date de naissance de votre compte {{provider}} ne correspond pas à votre profil.',
  secondaryIdentityAlreadyHasPortalLink: 'Cet identifiant appartient déjà à un autre profil.',
  overlappingConnections: 'Votre profil utilise déjà ce mode de connexion.',
  userNotFoundOrStale: 'Votre compte est introuvable. Connectez-vous à nouveau ou contactez le service client.',
  autoSyncEmailAlreadyUsed: "L'adresse e-mail de cet identifiant est déjà utilisée.",
  syncEmailInternalUserNotFound: "Votre adresse e-mail n'a pas pu être mise à jour. Contactez le service client.",
  unsupportedExtenstionType: "Ce type de fichier n'est pas pris en charge.",
  invalidMediaType: "Ce type de fichier n'est pas pris en charge.",
  linkingOnlyAllowedWithClashingUser: 'Ces comptes ne peuvent pas être liés. Contactez le service client.',
  cannotUnlinkConnection: "Cet identifiant ne peut pas être dissocié, car c'est votre seul moyen de vous connecter.",
}
