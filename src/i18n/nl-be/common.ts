import type { Changes } from '../adapt'

export const common: Changes<'common'> = {
  outcomeUnknownMessage: 'We weten nog niet of dit gelukt is. Kijk zo meteen nog eens voor je het herhaalt.',
  somethingWentWrongErrorMessage:
    'Er ging iets mis. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
  auth: {
    logInButton: 'Aanmelden',
    unauthenticatedErrorStateHeader: 'Meld je aan om verder te gaan',
    unauthenticatedErrorStateInformationText: 'Je moet aangemeld zijn om deze pagina te zien.',
  },
  camera: {
    permissionAlertDescription:
      'Geef in de instellingen van je toestel toegang tot je camera om een foto te kunnen maken.',
  },
  timer: {
    hoursShortLabel: 'u',
  },
  sessionTimer: {
    loginLabel: 'Aangemeld om',
  },
  playTime: {
    beenPlayingFor: {
      hours: 'Je bent al {{duration}} uur aangemeld.',
      minutes: 'Je bent al {{duration}} minuten aangemeld.',
    },
  },
  notifications: {
    boosterPackBadRequestType: {
      criteriaProgressionNotFound: 'Je voortgang is niet gevonden. Neem contact op met de klantendienst.',
    },
    userNotificationType: {
      loyaltyShopItemPurchaseKeyAwarded: {
        title: 'Je hebt een shopitem ontgrendeld',
      },
      paymentCredentialDocumentDeclined: {
        description: {
          creditCard: 'We konden het document voor je kredietkaart niet aanvaarden. Reden: {{reason}}',
          bankAccount: 'We konden het document voor je bankrekening niet aanvaarden. Reden: {{reason}}',
          skrill: 'We konden het document voor je Skrill-rekening niet aanvaarden. Reden: {{reason}}',
          neteller: 'We konden het document voor je Neteller-rekening niet aanvaarden. Reden: {{reason}}',
          payPal: 'We konden het document voor je PayPal-rekening niet aanvaarden. Reden: {{reason}}',
          paysafeCard: 'We konden het document voor je Paysafecard-rekening niet aanvaarden. Reden: {{reason}}',
          rapidTransfer: 'We konden het document voor je Rapid Transfer-rekening niet aanvaarden. Reden: {{reason}}',
          default: 'We konden het document voor je betaalgegevens niet aanvaarden. Reden: {{reason}}',
        },
      },
      userIdentityVerificationNeeded: {
        regulator: {
          kSA: {
            description:
              'De Nederlandse Kansspelautoriteit verplicht ons om je identiteit te verifiëren. Doe dit nu om verder te spelen.',
          },
        },
      },
      identityDocumentDeclined: {
        description: 'We konden je identiteitsbewijs niet aanvaarden. Verifieer je identiteit opnieuw.',
      },
      domicileDocumentDeclined: {
        description: 'We konden je adresbewijs niet aanvaarden. Upload een ander document.',
      },
      bankAccountDocumentDeclined: {
        description: 'We konden het document voor je bankrekening niet aanvaarden. Upload een ander document.',
      },
      regulatoryChanges1June2019: {
        description:
          'De regels voor online kansspelen zijn op 1 juni 2019 gewijzigd. Neem contact op met de klantendienst als je vragen hebt.',
      },
      continuedAddictionRiskDetected: {
        description:
          'Je speelgedrag vertoont nog steeds tekenen van een gokprobleem. Neem een speelpauze of neem contact op met de klantendienst: we helpen je graag.',
      },
    },
  },
  paymentCredentialType: {
    creditCard: 'kredietkaart',
  },
  reasonNotAllowedToReceivePromotionsCta: {
    unknown: 'Neem contact op met de klantendienst voor meer informatie.',
  },
  reasonPromotionFrozen: {
    unknown: 'Promoties zijn gepauzeerd voor je account. Neem contact op met de klantendienst voor meer informatie.',
  },
  reasonNotAllowedToLaunchPromotionalClient: {
    invalidCashUser:
      'Deze promotie is niet beschikbaar voor je account. Neem contact op met de klantendienst als je vragen hebt.',
    notAllowedToReceivePromotions:
      'Deze promotie is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantendienst als je vragen hebt.',
  },
  auth0PortalLoginUnauthorizedType: {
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
    operatorError: 'Er ging iets mis tijdens het aanmelden. Neem contact op met de klantendienst.',
    playingBreakNotAllowedOperatorError: 'Je kunt je niet aanmelden tijdens je speelpauze.',
    inactivity:
      'Je account is geblokkeerd omdat het lange tijd niet is gebruikt. Neem contact op met de klantendienst.',
    idVerificationOverDue:
      'Je account is geblokkeerd omdat je identiteit niet op tijd is geverifieerd. Neem contact op met de klantendienst.',
    reopenableCloseAccount: 'Je account is gesloten. Neem contact op met de klantendienst om het weer te openen.',
  },
  auth0ApiErrorType: {
    unknown:
      'Er ging iets mis met je account. Probeer het later opnieuw of neem contact op met de klantendienst als het probleem zich blijft voordoen.',
    invalidJwt: 'Je bent niet meer aangemeld. Meld je opnieuw aan.',
    connectionNotDefined: 'Deze manier van aanmelden is niet beschikbaar.',
    identityConflict: 'Deze aanmeldmethode is al gekoppeld aan een ander account.',
    nationalNumberMismatch: 'Het rijksregisternummer van je {{provider}}-account komt niet overeen met je profiel.',
    nonWhitelistedSource: 'Dit kan niet via deze app. Neem contact op met de klantendienst.',
    missingClaimsInToken: 'Er ontbreken gegevens. Meld je opnieuw aan.',
    unauthorizedAuth0: 'Je hebt hier geen toestemming voor. Meld je opnieuw aan.',
    userNotFound: 'Je account is niet gevonden. Neem contact op met de klantendienst.',
    secondaryIdentityAlreadyHasPortalLink: 'Deze aanmeldmethode hoort al bij een ander profiel.',
    overlappingConnections: 'Je profiel gebruikt deze aanmeldmethode al.',
    userNotFoundOrStale: 'Je account is niet gevonden. Meld je opnieuw aan of neem contact op met de klantendienst.',
    autoSyncEmailAlreadyUsed: 'Het e-mailadres van deze aanmeldmethode is al in gebruik.',
    syncEmailInternalUserNotFound: 'Je e-mailadres kon niet worden bijgewerkt. Neem contact op met de klantendienst.',
    linkingOnlyAllowedWithClashingUser:
      'Deze accounts kunnen niet worden gekoppeld. Neem contact op met de klantendienst.',
    cannotUnlinkConnection: 'Deze aanmeldmethode kan niet worden ontkoppeld omdat je je alleen zo kunt aanmelden.',
  },
}
