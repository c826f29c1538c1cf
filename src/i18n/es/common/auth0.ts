export const auth0PortalLoginUnauthorizedType = {
  unknown:
    'Algo ha ido mal al iniciar sesión. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  nonWhitelistedSource: 'No puedes iniciar sesión desde esta aplicación. Contacta con atención al cliente.',
  missingHeaders: 'Algo ha ido mal al iniciar sesión. Inténtalo de nuevo.',
  missingClaimsInToken: 'Faltan algunos datos de tu inicio de sesión. Vuelve a iniciar sesión.',
  invalidJwt: 'Tu sesión ya no es válida. Vuelve a iniciar sesión.',
  userLocked: 'Tu cuenta está bloqueada. Contacta con atención al cliente.',
  userClosed: 'Tu cuenta está cerrada. Contacta con atención al cliente.',
  userExceededLoginSessionLimit:
    'Has alcanzado tu límite de tiempo. Podrás volver a iniciar sesión cuando empiece el nuevo periodo.',
  userGeoBlocked: 'No puedes iniciar sesión desde tu ubicación actual.',
  userAuthorityBlocked: 'Las autoridades han bloqueado tu cuenta.',
  operatorError: 'Algo ha ido mal al iniciar sesión. Contacta con atención al cliente.',
  playingBreakNotAllowedOperatorError: 'No puedes iniciar sesión durante tu pausa de juego.',
  inactivity: 'Tu cuenta está bloqueada porque llevaba mucho tiempo sin usarse. Contacta con atención al cliente.',
  idVerificationOverDue:
    'Tu cuenta está bloqueada porque tu identidad no se verificó a tiempo. Contacta con atención al cliente.',
  reopenableCloseAccount: 'Tu cuenta está cerrada. Contacta con atención al cliente para volver a abrirla.',
}

export const auth0ApiErrorType = {
  unknown:
    'Algo ha ido mal con tu cuenta. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  requestBodyIncomplete: 'Faltan algunos datos. Inténtalo de nuevo.',
  invalidJwt: 'Tu sesión ya no es válida. Vuelve a iniciar sesión.',
  connectionNotDefined: 'Esta forma de iniciar sesión no está disponible.',
  identityConflict: 'Esta forma de iniciar sesión ya está vinculada a otra cuenta.',
  weakPassword: 'Tu contraseña es demasiado débil. Elige una más segura.',
  userHasNoDatabaseIdentity: 'Tu cuenta todavía no tiene contraseña. Añade una primero.',
  userAlreadyHasDatabaseIdentity: 'Tu cuenta ya tiene una contraseña.',
  nationalNumberMismatch:
    'El número de identificación nacional de tu cuenta de {{provider}} no coincide con tu perfil.',
  criticalFieldsMismatch: 'Los datos de tu cuenta de {{provider}} no coinciden con tu perfil.',
  userAttributesMismatch: 'Algunos datos de tu cuenta de {{provider}} no coinciden con tu perfil.',
  nonWhitelistedSource: 'No puedes hacer esto desde esta aplicación. Contacta con atención al cliente.',
  missingClaimsInToken: 'Faltan algunos datos de tu inicio de sesión. Vuelve a iniciar sesión.',
  unauthorizedAuth0: 'No tienes permiso para hacer esto. Vuelve a iniciar sesión.',
  userNotFound: 'No hemos encontrado tu cuenta. Contacta con atención al cliente.',
  alreadyLinked: 'Tu perfil ya está vinculado a una cuenta de {{provider}}.',
  firstNameMismatch: 'El nombre de tu cuenta de {{provider}} no coincide con tu perfil.',
  lastNameMismatch: 'Los apellidos de tu cuenta de {{provider}} no coinciden con tu perfil.',
  birthDateMismatch: 'La fecha de nacimiento de tu cuenta de {{provider}} no coincide con tu perfil.',
  secondaryIdentityAlreadyHasPortalLink: 'Esta forma de iniciar sesión ya pertenece a otro perfil.',
  overlappingConnections: 'Tu perfil ya usa esta forma de iniciar sesión.',
  userNotFoundOrStale: 'No hemos encontrado tu cuenta. Vuelve a iniciar sesión o contacta con atención al cliente.',
  autoSyncEmailAlreadyUsed: 'El correo electrónico de esta forma de iniciar sesión ya está en uso.',
  syncEmailInternalUserNotFound: 'No se ha podido actualizar tu correo electrónico. Contacta con atención al cliente.',
  unsupportedExtenstionType: 'Este tipo de archivo no es compatible.',
  invalidMediaType: 'Este tipo de archivo no es compatible.',
  linkingOnlyAllowedWithClashingUser: 'Estas cuentas no se pueden vincular. Contacta con atención al cliente.',
  cannotUnlinkConnection: 'No puedes desvincular esta cuenta porque es tu única forma de iniciar sesión.',
}
