export const auth0PortalLoginUnauthorizedType = {
  unknown:
    'Er ging iets mis tijdens het aanmelden. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  nonWhitelistedSource: 'Je kunt je niet aanmelden via deze app. Neem contact op met de klantendienst.',
  missingHeaders: 'Er ging iets mis tijdens het aanmelden. Probeer het opnieuw.',
  missingClaimsInToken: 'Er ontbreken gegevens. Meld je opnieuw aan.',
  invalidJwt: 'Je bent niet meer aangemeld. Meld je opnieuw aan.',
  userLocked: 'Je account is geblokkeerd. Neem contact op met de klantendienst.',
  userClosed: 'Je account is gesloten. Neem contact op met de klantendienst.',
  userExceededLoginSessionLimit:
    'Je hebt je tijdslimiet bereikt. Je kunt je weer aanmelden zodra de nieuwe periode begint.',
  userGeoBlocked: 'Je kunt je niet aanmelden vanaf je huidige locatie.',
  userAuthorityBlocked: 'Je account is geblokkeerd door de overheid.',
  operatorError: 'Er ging iets mis tijdens het aanmelden. Neem contact op met de klantendienst.',
  playingBreakNotAllowedOperatorError: 'Je kunt je niet aanmelden tijdens je speelpauze.',
  inactivity: 'Je account is geblokkeerd omdat het lange tijd niet is gebruikt. Neem contact op met de klantendienst.',
  idVerificationOverDue:
    'Je account is geblokkeerd omdat je identiteit niet op tijd is geverifieerd. Neem contact op met de klantendienst.',
  reopenableCloseAccount: 'Je account is gesloten. Neem contact op met de klantendienst om het weer te openen.',
}

export const auth0ApiErrorType = {
  unknown:
    'Er ging iets mis met je account. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  requestBodyIncomplete: 'Er ontbreken gegevens. Probeer het opnieuw.',
  invalidJwt: 'Je bent niet meer aangemeld. Meld je opnieuw aan.',
  connectionNotDefined: 'Deze manier van aanmelden is niet beschikbaar.',
  identityConflict: 'Deze aanmeldmethode is al gekoppeld aan een ander account.',
  weakPassword: 'Je wachtwoord is te zwak. Kies een sterker wachtwoord.',
  userHasNoDatabaseIdentity: 'Je account heeft nog geen wachtwoord. Voeg eerst een wachtwoord toe.',
  userAlreadyHasDatabaseIdentity: 'Je account heeft al een wachtwoord.',
  nationalNumberMismatch: 'Het rijksregisternummer van je {{provider}}-account komt niet overeen met je profiel.',
  criticalFieldsMismatch: 'De gegevens van je {{provider}}-account komen niet overeen met je profiel.',
  userAttributesMismatch: 'Sommige gegevens van je {{provider}}-account komen niet overeen met je profiel.',
  nonWhitelistedSource: 'Dit kan niet via deze app. Neem contact op met de klantendienst.',
  missingClaimsInToken: 'Er ontbreken gegevens. Meld je opnieuw aan.',
  unauthorizedAuth0: 'Je hebt hier geen toestemming voor. Meld je opnieuw aan.',
  userNotFound: 'Je account is niet gevonden. Neem contact op met de klantendienst.',
  alreadyLinked: 'Je profiel is al gekoppeld aan een {{provider}}-account.',
  firstNameMismatch: 'De voornaam van je {{provider}}-account komt niet overeen met je profiel.',
  lastNameMismatch: 'De achternaam van je {{provider}}-account komt niet overeen met je profiel.',
  birthDateMismatch: 'De geboortedatum van je {{provider}}-account komt niet overeen met je profiel.',
  secondaryIdentityAlreadyHasPortalLink: 'Deze aanmeldmethode hoort al bij een ander profiel.',
  overlappingConnections: 'Je profiel gebruikt deze aanmeldmethode al.',
  userNotFoundOrStale: 'Je account is niet gevonden. Meld je opnieuw aan of neem contact op met de klantendienst.',
  autoSyncEmailAlreadyUsed: 'Het e-mailadres van deze aanmeldmethode is al in gebruik.',
  syncEmailInternalUserNotFound: 'Je e-mailadres kon niet worden bijgewerkt. Neem contact op met de klantendienst.',
  unsupportedExtenstionType: 'Dit type bestand wordt niet ondersteund.',
  invalidMediaType: 'Dit type bestand wordt niet ondersteund.',
  linkingOnlyAllowedWithClashingUser:
    'Deze accounts kunnen niet worden gekoppeld. Neem contact op met de klantendienst.',
  cannotUnlinkConnection: 'Deze aanmeldmethode kan niet worden ontkoppeld omdat je je alleen zo kunt aanmelden.',
}
