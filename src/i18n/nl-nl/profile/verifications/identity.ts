import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Status van de verificatie:',
  verificationEmptyStateTitle: 'We hebben momenteel geen documenten van je nodig.',
  requiredNoteTitle: 'Identiteitsverificatie vereist',
  requiredNoteDescription: 'Verifieer nu je identiteit om toegang te krijgen tot stortingen, opnames en alle spellen.',
  verifiedNoteTitle: 'Identiteit geverifieerd',
  verifiedNoteDescription: 'Alles ziet er goed uit. Je account is volledig actief.',
  expiredNoteDescription: 'Je identiteit is geverifieerd, maar je document is intussen verlopen.',
  verifiedNoteExpirationDate: 'Vervaldatum:',
  declinedNoteTitle: 'Er is iets misgegaan',
  declinedNoteDescription:
    'Er was een probleem met de foto van je identiteitskaart. Kijk in je e-mail voor meer details en probeer het opnieuw.',
  declinedNoteSubmittedDate: 'Verstuurd:',
  underProgressNoteTitle: 'Wordt beoordeeld',
  underProgressNoteDescription:
    'We beoordelen je documenten. Dat duurt meestal enkele minuten. Je hoeft verder niets te doen.',
  idFrontMissingNoteDescription: 'We controleren je documenten. Je kunt nog een foto van de voorkant sturen.',
  idBackMissingNoteDescription: 'We controleren je documenten. Je kunt nog een foto van de achterkant sturen.',
  bothMissingNoteDescription: "Je identiteit is geverifieerd, maar we hebben nog foto's van je nieuwe document nodig.",
  underProgressNoteSubmittedDate: 'Verstuurd:',
  verificationStatusCardTitle: 'Status van de verificatie',
  documentsSubmittedStepTitle: 'Documenten verstuurd',
  verificationDeclinedStepTitle: 'Verificatie afgewezen',
  underReviewStepTitle: 'Wordt beoordeeld',
  underReviewStepSubtitle: 'Meestal enkele minuten',
  resubmitDocumentsStepTitle: 'Verstuur je documenten opnieuw',
  fixIssueStepSubtitle: 'Los het probleem op',
  submittedDateToday: 'Vandaag - {{time}}',
  showVerificationMethods: 'Verificatiemethodes tonen',
  hideVerificationMethods: 'Verificatiemethodes verbergen',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Meteen geverifieerd',
  easyToUseText: 'Eenvoudig in gebruik',
  extraSecureText: 'Extra veilig',
  verifyWithItsmeButton: 'Verifiëren met itsme®',
  identificationNumberTextInputLabel: 'Identiteitskaartnummer',
  expirationDateTextInputLabel: 'Vervaldatum',
  expirationDateTextInputPlaceholder: 'dd-mm-jjjj',
  informationText:
    'Je kunt een paspoort, een identiteitskaart of een verblijfsdocument gebruiken. Dit moet allemaal zichtbaar zijn:\n- Foto\n- Volledige naam\n- Datum van afgifte\n- Vervaldatum\n- Geboortedatum\n- Identificatienummer\n- MRZ-regels of barcode\nZorg dat alle hoeken op de foto staan, zodat we kunnen bevestigen dat de kaart echt is. Stuur een foto van elke kant als er op beide kanten gegevens staan.',
  idFrontFilePickerTitle: 'Identiteitskaart (voorkant)',
  idFrontFilePickerCaption: 'Kies een afbeelding',
  idBackFilePickerTitle: 'Identiteitskaart (achterkant)',
  idBackFilePickerCaption: 'Kies een afbeelding',
  updateButton: 'Bijwerken',
  verificationSuccessMessage: 'Je identiteitsverificatie is bijgewerkt.',
  dateSavedMessage: 'De vervaldatum is opgeslagen.',
  uploadIdentityVerificationDocumentsCardTitle: 'Upload je documenten',
  uploadIdentityVerificationDocumentsCardBody:
    'Verifieer je identiteit door veilig een foto van je identiteitskaart te uploaden. Zorg dat het document scherp en leesbaar is.',
  uploadIdentityVerificationDocumentsCardButton: 'Verifiëren via upload',
  checkinCardTitle: 'Scan je identiteitsbewijs',
  checkinCardBody:
    'Verifieer je identiteit veilig door je recentste paspoort, identiteitskaart of rijbewijs te scannen. Houd je document klaar en volg de stappen op het scherm.',
  checkinCardBodyBGC:
    'Scan je Belgische identiteitskaart of verblijfskaart. Heb je geen van beide? Probeer dan je paspoort.',
  checkinOpenIdScanButton: 'Nu verifiëren',
  checkinOpenIdScanAgainButton: 'Opnieuw verifiëren',
  checkinVerifiedNoteDescription: 'Je documenten zijn geverifieerd. Je hoeft verder niets te doen.',
  checkinDeclinedNoteDescription:
    'Je documenten zijn afgewezen. Controleer of je document geldig is en probeer het opnieuw.',
  checkinWaitingForApprovalNoteDescription:
    'We beoordelen je documenten. Dat duurt meestal enkele minuten. Neem contact op met de klantenservice als het langer duurt.',
  canNotStartCheckinVerificationReason: {
    none: 'Er is een onbekende fout opgetreden. Probeer het opnieuw of neem contact op met de klantenservice.',
    tooManyAttempts:
      'Je kunt deze methode momenteel niet opnieuw gebruiken. Probeer het later nog eens of neem contact op met de klantenservice.',
  },
  checkinVerification: {
    errorStateHeader: 'De verificatie kon niet worden gestart',
    saveCheckinVerificationSuccessMessage: 'De scan van je identiteitsbewijs is verstuurd en wordt nu beoordeeld.',
    saveCheckinVerificationErrorMessage:
      'Er is iets misgegaan tijdens het verwerken van de scan van je document. Probeer het opnieuw of neem contact op met de klantenservice.',
  },
  veridasCardTitle: 'Scan je identiteitsbewijs',
  veridasCardBody: 'Verifieer je identiteit door je identiteitsbewijs te scannen.',
  veridasOpenScanButton: 'Nu verifiëren',
  veridasOpenScanAgainButton: 'Opnieuw verifiëren',
  veridasVerifiedNoteDescription: 'Je documenten zijn geverifieerd. Je hoeft verder niets te doen.',
  veridasDeclinedNoteDescription:
    'Je documenten zijn afgewezen. Controleer of je document geldig is en probeer het opnieuw.',
  veridasWaitingForApprovalNoteDescription:
    'We beoordelen je documenten. Dat duurt meestal enkele minuten. Neem contact op met de klantenservice als het langer duurt.',
  veridasVerification: {
    tokenErrorTitle: 'De verificatie kon niet worden gestart',
    tokenErrorDescription:
      'Er is iets misgegaan tijdens het starten van de verificatie. Probeer het opnieuw of neem contact op met de klantenservice.',
    processingErrorTitle: 'De verificatie kon niet worden verwerkt',
    processingErrorDescription:
      'Er is iets misgegaan tijdens het verwerken van de verificatie. Probeer het opnieuw of neem contact op met de klantenservice.',
    iframeError: 'Er is iets misgegaan tijdens het scannen. Probeer het opnieuw.',
    processVerificationSuccessMessage: 'Je verificatie is verstuurd.',
    maxAttemptsReachedTitle: 'Je hebt het maximumaantal pogingen bereikt',
    maxAttemptsReachedDescription:
      'Je hebt het maximumaantal pogingen voor de verificatie bereikt. Probeer het later nog eens of neem contact op met de klantenservice.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Identiteitsverificatie',
  microblinkCardBody: 'Scan je identiteitsbewijs om je profiel te verifiëren.',
  microblinkOpenScanButton: 'Document scannen',
  microblinkOpenScanAgainButton: 'Opnieuw scannen',
  microblinkVerifiedNoteDescription: 'Je identiteit is geverifieerd.',
  microblinkDeclinedNoteDescription: 'Je identiteitsverificatie is afgewezen.',
  microblinkWaitingForApprovalNoteDescription: 'We controleren je identiteit.',
}
