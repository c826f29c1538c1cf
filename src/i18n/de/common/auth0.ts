export const auth0PortalLoginUnauthorizedType = {
  unknown:
    'Beim Einloggen ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  nonWhitelistedSource: 'Über diese App kannst du dich nicht einloggen. Wende dich an den Support.',
  missingHeaders: 'Beim Einloggen ist etwas schiefgelaufen. Versuch es noch einmal.',
  missingClaimsInToken: 'Bei deinem Login fehlen Angaben. Logge dich noch einmal ein.',
  invalidJwt: 'Dein Login ist nicht mehr gültig. Logge dich noch einmal ein.',
  userLocked: 'Dein Konto ist gesperrt. Wende dich an den Support.',
  userClosed: 'Dein Konto ist geschlossen. Wende dich an den Support.',
  userExceededLoginSessionLimit:
    'Du hast dein Zeitlimit erreicht. Sobald der neue Zeitraum beginnt, kannst du dich wieder einloggen.',
  userGeoBlocked: 'An deinem aktuellen Standort kannst du dich nicht einloggen.',
  userAuthorityBlocked: 'Dein Konto wurde von den Behörden gesperrt.',
  operatorError: 'Beim Einloggen ist etwas schiefgelaufen. Wende dich an den Support.',
  playingBreakNotAllowedOperatorError: 'Während deiner Spielpause kannst du dich nicht einloggen.',
  inactivity: 'Dein Konto ist gesperrt, weil es lange nicht genutzt wurde. Wende dich an den Support.',
  idVerificationOverDue:
    'Dein Konto ist gesperrt, weil deine Identität nicht rechtzeitig verifiziert wurde. Wende dich an den Support.',
  reopenableCloseAccount: 'Dein Konto ist geschlossen. Wende dich an den Support, um es wieder zu öffnen.',
} as const

export const auth0ApiErrorType = {
  unknown:
    'Bei deinem Konto ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  requestBodyIncomplete: 'Es fehlen Angaben. Versuch es noch einmal.',
  invalidJwt: 'Dein Login ist nicht mehr gültig. Logge dich noch einmal ein.',
  connectionNotDefined: 'Auf diesem Weg kannst du dich nicht einloggen.',
  identityConflict: 'Dieser Login ist bereits mit einem anderen Konto verknüpft.',
  weakPassword: 'Dein Passwort ist zu schwach. Wähle ein stärkeres.',
  userHasNoDatabaseIdentity: 'Dein Konto hat noch kein Passwort. Füge zuerst ein Passwort hinzu.',
  userAlreadyHasDatabaseIdentity: 'Dein Konto hat bereits ein Passwort.',
  nationalNumberMismatch:
    'Die nationale Identifikationsnummer in deinem {{provider}}-Konto stimmt nicht mit deinem Profil überein.',
  criticalFieldsMismatch: 'Die Angaben in deinem {{provider}}-Konto stimmen nicht mit deinem Profil überein.',
  userAttributesMismatch: 'Einige Angaben in deinem {{provider}}-Konto stimmen nicht mit deinem Profil überein.',
  nonWhitelistedSource: 'Über diese App ist das nicht möglich. Wende dich an den Support.',
  missingClaimsInToken: 'Bei deinem Login fehlen Angaben. Logge dich noch einmal ein.',
  unauthorizedAuth0: 'Dafür fehlt dir die Berechtigung. Logge dich noch einmal ein.',
  userNotFound: 'Dein Konto wurde nicht gefunden. Wende dich an den Support.',
  alreadyLinked: 'Dein Profil ist bereits mit einem {{provider}}-Konto verknüpft.',
  firstNameMismatch: 'Der Vorname in deinem {{provider}}-Konto stimmt nicht mit deinem Profil überein.',
  lastNameMismatch: 'Der Nachname in deinem {{provider}}-Konto stimmt nicht mit deinem Profil überein.',
  birthDateMismatch: 'Das Geburtsdatum in deinem {{provider}}-Konto stimmt nicht mit deinem Profil überein.',
  secondaryIdentityAlreadyHasPortalLink: 'Dieser Login gehört bereits zu einem anderen Profil.',
  overlappingConnections: 'Dein Profil nutzt diesen Login bereits.',
  userNotFoundOrStale: 'Dein Konto wurde nicht gefunden. Logge dich noch einmal ein oder wende dich an den Support.',
  autoSyncEmailAlreadyUsed: 'Die E-Mail-Adresse dieses Logins wird bereits verwendet.',
  syncEmailInternalUserNotFound: 'Deine E-Mail-Adresse konnte nicht aktualisiert werden. Wende dich an den Support.',
  unsupportedExtenstionType: 'Dieser Dateityp wird nicht unterstützt.',
  invalidMediaType: 'Dieser Dateityp wird nicht unterstützt.',
  linkingOnlyAllowedWithClashingUser: 'Diese Konten können nicht verknüpft werden. Wende dich an den Support.',
  cannotUnlinkConnection: 'Dieser Login kann nicht getrennt werden, weil du dich sonst nicht mehr einloggen könntest.',
} as const
