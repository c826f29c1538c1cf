export const auth0PortalLoginUnauthorizedType = {
  unknown:
    "Qualcosa è andato storto durante l'accesso. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  nonWhitelistedSource: "Non puoi accedere da questa app. Contatta l'assistenza.",
  missingHeaders: "Qualcosa è andato storto durante l'accesso. Riprova.",
  missingClaimsInToken: 'Mancano alcuni dati per il tuo accesso. Accedi di nuovo.',
  invalidJwt: 'Il tuo accesso non è più valido. Accedi di nuovo.',
  userLocked: "Il tuo conto gioco è bloccato. Contatta l'assistenza.",
  userClosed: "Il tuo conto gioco è chiuso. Contatta l'assistenza.",
  userExceededLoginSessionLimit:
    "Hai raggiunto il tuo limite di tempo. Potrai accedere di nuovo all'inizio del prossimo periodo.",
  userGeoBlocked: 'Non puoi accedere dal luogo in cui ti trovi.',
  userAuthorityBlocked: 'Il tuo conto gioco è stato bloccato dalle autorità.',
  operatorError: "Qualcosa è andato storto durante l'accesso. Contatta l'assistenza.",
  playingBreakNotAllowedOperatorError: 'Non puoi accedere durante la tua pausa dal gioco.',
  inactivity: "Il tuo conto gioco è bloccato perché non lo usi da molto tempo. Contatta l'assistenza.",
  idVerificationOverDue:
    "Il tuo conto gioco è bloccato perché la tua identità non è stata verificata in tempo. Contatta l'assistenza.",
  reopenableCloseAccount: "Il tuo conto gioco è chiuso. Contatta l'assistenza per riaprirlo.",
}

export const auth0ApiErrorType = {
  unknown:
    "Qualcosa è andato storto con il tuo conto gioco. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  requestBodyIncomplete: 'Mancano alcuni dati. Riprova.',
  invalidJwt: 'Il tuo accesso non è più valido. Accedi di nuovo.',
  connectionNotDefined: 'Questo metodo di accesso non è disponibile.',
  identityConflict: 'Questo accesso è già collegato a un altro conto gioco.',
  weakPassword: 'La tua password è troppo debole. Scegline una più sicura.',
  userHasNoDatabaseIdentity: 'Il tuo conto gioco non ha ancora una password. Aggiungine prima una.',
  userAlreadyHasDatabaseIdentity: 'Il tuo conto gioco ha già una password.',
  nationalNumberMismatch:
    'Il numero di registro nazionale del tuo account {{provider}} non corrisponde al tuo profilo.',
  criticalFieldsMismatch: 'I dati del tuo account {{provider}} non corrispondono al tuo profilo.',
  userAttributesMismatch: 'Alcuni dati del tuo account {{provider}} non corrispondono al tuo profilo.',
  nonWhitelistedSource: "Non puoi farlo da questa app. Contatta l'assistenza.",
  missingClaimsInToken: 'Mancano alcuni dati per il tuo accesso. Accedi di nuovo.',
  unauthorizedAuth0: 'Non ti è consentito farlo. Accedi di nuovo.',
  userNotFound: "Il tuo conto gioco non è stato trovato. Contatta l'assistenza.",
  alreadyLinked: 'Il tuo profilo è già collegato a un account {{provider}}.',
  firstNameMismatch: 'Il nome del tuo account {{provider}} non corrisponde al tuo profilo.',
  lastNameMismatch: 'Il cognome del tuo account {{provider}} non corrisponde al tuo profilo.',
  birthDateMismatch: 'La data di nascita del tuo account {{provider}} non corrisponde al tuo profilo.',
  secondaryIdentityAlreadyHasPortalLink: 'Questo accesso appartiene già a un altro profilo.',
  overlappingConnections: 'Il tuo profilo usa già questo metodo di accesso.',
  userNotFoundOrStale: "Il tuo conto gioco non è stato trovato. Accedi di nuovo o contatta l'assistenza.",
  autoSyncEmailAlreadyUsed: "L'indirizzo e-mail di questo accesso è già in uso.",
  syncEmailInternalUserNotFound: "Non è stato possibile aggiornare il tuo indirizzo e-mail. Contatta l'assistenza.",
  unsupportedExtenstionType: 'Questo tipo di file non è supportato.',
  invalidMediaType: 'Questo tipo di file non è supportato.',
  linkingOnlyAllowedWithClashingUser: "Non è possibile collegare questi conti gioco. Contatta l'assistenza.",
  cannotUnlinkConnection: "Non puoi scollegare questo accesso perché è l'unico che hai.",
}
