export const auth0PortalLoginUnauthorizedType = {
  unknown:
    'Er is iets misgegaan tijdens het inloggen. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  nonWhitelistedSource: 'Je kunt niet inloggen via deze app. Neem contact op met de klantenservice.',
  missingHeaders: 'Er is iets misgegaan tijdens het inloggen. Probeer het opnieuw.',
  missingClaimsInToken: 'Er ontbreken gegevens. Log opnieuw in.',
  invalidJwt: 'Je bent niet meer ingelogd. Log opnieuw in.',
  userLocked: 'Je account is geblokkeerd. Neem contact op met de klantenservice.',
  userClosed: 'Je account is gesloten. Neem contact op met de klantenservice.',
  userExceededLoginSessionLimit:
    'Je hebt je tijdslimiet bereikt. Je kunt weer inloggen zodra de nieuwe periode begint.',
  userGeoBlocked: 'Je kunt niet inloggen vanaf je huidige locatie.',
  userAuthorityBlocked: 'Je account is geblokkeerd door de overheid.',
  operatorError: 'Er is iets misgegaan tijdens het inloggen. Neem contact op met de klantenservice.',
  playingBreakNotAllowedOperatorError: 'Je kunt niet inloggen tijdens je speelpauze.',
  inactivity: 'Je account is geblokkeerd omdat het lange tijd niet is gebruikt. Neem contact op met de klantenservice.',
  idVerificationOverDue:
    'Je account is geblokkeerd omdat je identiteit niet op tijd is geverifieerd. Neem contact op met de klantenservice.',
  reopenableCloseAccount: 'Je account is gesloten. Neem contact op met de klantenservice om het weer te openen.',
}

export const auth0ApiErrorType = {
  unknown:
    'Er is iets misgegaan met je account. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  requestBodyIncomplete: 'Er ontbreken gegevens. Probeer het opnieuw.',
  invalidJwt: 'Je bent niet meer ingelogd. Log opnieuw in.',
  connectionNotDefined: 'Deze manier van inloggen is niet beschikbaar.',
  identityConflict: 'Deze inlogmethode is al gekoppeld aan een ander account.',
  weakPassword: 'Je wachtwoord is te zwak. Kies een sterker wachtwoord.',
  userHasNoDatabaseIdentity: 'Je account heeft nog geen wachtwoord. Voeg eerst een wachtwoord toe.',
  userAlreadyHasDatabaseIdentity: 'Je account heeft al een wachtwoord.',
  nationalNumberMismatch: 'Het burgerservicenummer van je {{provider}}-account komt niet overeen met je profiel.',
  criticalFieldsMismatch: 'De gegevens van je {{provider}}-account komen niet overeen met je profiel.',
  userAttributesMismatch: 'Sommige gegevens van je {{provider}}-account komen niet overeen met je profiel.',
  nonWhitelistedSource: 'Dit kan niet via deze app. Neem contact op met de klantenservice.',
  missingClaimsInToken: 'Er ontbreken gegevens. Log opnieuw in.',
  unauthorizedAuth0: 'Je hebt hier geen toestemming voor. Log opnieuw in.',
  userNotFound: 'Je account is niet gevonden. Neem contact op met de klantenservice.',
  alreadyLinked: 'Je profiel is al gekoppeld aan een {{provider}}-account.',
  firstNameMismatch: 'De voornaam van je {{provider}}-account komt niet overeen met je profiel.',
  lastNameMismatch: 'De achternaam van je {{provider}}-account komt niet overeen met je profiel.',
  birthDateMismatch: 'De geboortedatum van je {{provider}}-account komt niet overeen met je profiel.',
  secondaryIdentityAlreadyHasPortalLink: 'Deze inlogmethode hoort al bij een ander profiel.',
  overlappingConnections: 'Je profiel gebruikt deze inlogmethode al.',
  userNotFoundOrStale: 'Je account is niet gevonden. Log opnieuw in of neem contact op met de klantenservice.',
  autoSyncEmailAlreadyUsed: 'Het e-mailadres van deze inlogmethode is al in gebruik.',
  syncEmailInternalUserNotFound: 'Je e-mailadres kon niet worden bijgewerkt. Neem contact op met de klantenservice.',
  unsupportedExtenstionType: 'Dit type bestand wordt niet ondersteund.',
  invalidMediaType: 'Dit type bestand wordt niet ondersteund.',
  linkingOnlyAllowedWithClashingUser:
    'Deze accounts kunnen niet worden gekoppeld. Neem contact op met de klantenservice.',
  cannotUnlinkConnection: 'Deze inlogmethode kan niet worden ontkoppeld omdat je alleen zo kunt inloggen.',
}
