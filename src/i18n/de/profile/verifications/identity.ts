import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Status der Verifizierung:',
  verificationEmptyStateTitle: 'Wir brauchen zurzeit keine Dokumente von dir.',
  requiredNoteTitle: 'Identitätsverifizierung erforderlich',
  requiredNoteDescription:
    'Verifiziere jetzt deine Identität, um Zugang zu Einzahlungen, Auszahlungen und allen Spielen zu bekommen.',
  verifiedNoteTitle: 'Identität verifiziert',
  verifiedNoteDescription: 'Alles in Ordnung. Dein Konto ist vollständig aktiv.',
  expiredNoteDescription: 'Deine Identität ist verifiziert, aber dein Dokument ist inzwischen abgelaufen.',
  verifiedNoteExpirationDate: 'Ablaufdatum:',
  declinedNoteTitle: 'Etwas ist schiefgelaufen',
  declinedNoteDescription:
    'Mit dem Foto deines Ausweises gab es ein Problem. Details findest du in deinen E-Mails. Versuch es dann noch einmal.',
  declinedNoteSubmittedDate: 'Eingereicht:',
  underProgressNoteTitle: 'Wird geprüft',
  underProgressNoteDescription:
    'Wir prüfen deine Dokumente. Das dauert meist ein paar Minuten. Du musst nichts weiter tun.',
  idFrontMissingNoteDescription: 'Wir prüfen deine Dokumente. Du kannst noch ein Foto der Vorderseite schicken.',
  idBackMissingNoteDescription: 'Wir prüfen deine Dokumente. Du kannst noch ein Foto der Rückseite schicken.',
  bothMissingNoteDescription: 'Deine Identität ist verifiziert, aber wir brauchen noch Fotos deines neuen Dokuments.',
  underProgressNoteSubmittedDate: 'Eingereicht:',
  verificationStatusCardTitle: 'Status der Verifizierung',
  documentsSubmittedStepTitle: 'Dokumente eingereicht',
  verificationDeclinedStepTitle: 'Verifizierung abgelehnt',
  underReviewStepTitle: 'Wird geprüft',
  underReviewStepSubtitle: 'Meist ein paar Minuten',
  resubmitDocumentsStepTitle: 'Dokumente erneut einreichen',
  fixIssueStepSubtitle: 'Problem beheben',
  submittedDateToday: 'Heute – {{time}}',
  showVerificationMethods: 'Methoden zur Verifizierung anzeigen',
  hideVerificationMethods: 'Methoden zur Verifizierung ausblenden',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Sofort verifiziert',
  easyToUseText: 'Einfach zu nutzen',
  extraSecureText: 'Besonders sicher',
  verifyWithItsmeButton: 'Mit itsme® verifizieren',
  identificationNumberTextInputLabel: 'Ausweisnummer',
  expirationDateTextInputLabel: 'Ablaufdatum',
  expirationDateTextInputPlaceholder: 'TT.MM.JJJJ',
  informationText:
    'Du kannst einen Reisepass, einen Personalausweis oder eine Aufenthaltskarte verwenden. Folgendes muss sichtbar sein:\n- Foto\n- Vollständiger Name\n- Ausstellungsdatum\n- Ablaufdatum\n- Geburtsdatum\n- Ausweisnummer\n- Maschinenlesbare Zone (MRZ) oder Barcode\nAlle Ecken müssen im Bild sein, damit wir bestätigen können, dass das Dokument echt ist. Sende von jeder Seite ein Foto, wenn auf beiden Seiten Angaben stehen.',
  idFrontFilePickerTitle: 'Ausweis (Vorderseite)',
  idFrontFilePickerCaption: 'Bild wählen',
  idBackFilePickerTitle: 'Ausweis (Rückseite)',
  idBackFilePickerCaption: 'Bild wählen',
  updateButton: 'Aktualisieren',
  verificationSuccessMessage: 'Deine Identitätsverifizierung wurde aktualisiert.',
  dateSavedMessage: 'Das Ablaufdatum wurde gespeichert.',
  uploadIdentityVerificationDocumentsCardTitle: 'Dokumente hochladen',
  uploadIdentityVerificationDocumentsCardBody:
    'Verifiziere deine Identität, indem du sicher ein Foto deines Ausweises hochlädst. Achte darauf, dass das Dokument scharf und gut lesbar ist.',
  uploadIdentityVerificationDocumentsCardButton: 'Per Upload verifizieren',
  checkinCardTitle: 'Ausweisdokumente scannen',
  checkinCardBody:
    'Verifiziere deine Identität sicher, indem du deinen aktuellen Reisepass, Personalausweis oder Führerschein scannst. Halte dein Dokument bereit und folge den Schritten auf dem Bildschirm.',
  checkinCardBodyBGC:
    'Scanne deinen belgischen Personalausweis oder deine Aufenthaltskarte. Wenn du beides nicht hast, versuch es mit deinem Reisepass.',
  checkinOpenIdScanButton: 'Jetzt verifizieren',
  checkinOpenIdScanAgainButton: 'Erneut verifizieren',
  checkinVerifiedNoteDescription: 'Deine Dokumente wurden verifiziert. Du musst nichts weiter tun.',
  checkinDeclinedNoteDescription:
    'Deine Dokumente wurden abgelehnt. Prüfe, ob dein Dokument gültig ist, und versuch es noch einmal.',
  checkinWaitingForApprovalNoteDescription:
    'Wir prüfen deine Dokumente. Das dauert meist ein paar Minuten. Wende dich an den Support, wenn es länger dauert.',
  canNotStartCheckinVerificationReason: {
    none: 'Es ist ein unbekannter Fehler aufgetreten. Versuch es noch einmal oder wende dich an den Support.',
    tooManyAttempts:
      'Du kannst diese Methode zurzeit nicht noch einmal nutzen. Versuch es später noch einmal oder wende dich an den Support.',
  },
  checkinVerification: {
    errorStateHeader: 'Die Verifizierung konnte nicht gestartet werden',
    saveCheckinVerificationSuccessMessage: 'Der Scan deines Ausweises wurde gesendet und wird jetzt geprüft.',
    saveCheckinVerificationErrorMessage:
      'Beim Verarbeiten des Scans ist etwas schiefgelaufen. Versuch es noch einmal oder wende dich an den Support.',
  },
  veridasCardTitle: 'Ausweisdokumente scannen',
  veridasCardBody: 'Verifiziere deine Identität, indem du dein Ausweisdokument scannst.',
  veridasOpenScanButton: 'Jetzt verifizieren',
  veridasOpenScanAgainButton: 'Erneut verifizieren',
  veridasVerifiedNoteDescription: 'Deine Dokumente wurden verifiziert. Du musst nichts weiter tun.',
  veridasDeclinedNoteDescription:
    'Deine Dokumente wurden abgelehnt. Prüfe, ob dein Dokument gültig ist, und versuch es noch einmal.',
  veridasWaitingForApprovalNoteDescription:
    'Wir prüfen deine Dokumente. Das dauert meist ein paar Minuten. Wende dich an den Support, wenn es länger dauert.',
  veridasVerification: {
    tokenErrorTitle: 'Die Verifizierung konnte nicht gestartet werden',
    tokenErrorDescription:
      'Beim Starten der Verifizierung ist etwas schiefgelaufen. Versuch es noch einmal oder wende dich an den Support.',
    processingErrorTitle: 'Die Verifizierung konnte nicht verarbeitet werden',
    processingErrorDescription:
      'Beim Verarbeiten der Verifizierung ist etwas schiefgelaufen. Versuch es noch einmal oder wende dich an den Support.',
    iframeError: 'Beim Scannen ist etwas schiefgelaufen. Versuch es noch einmal.',
    processVerificationSuccessMessage: 'Deine Verifizierung wurde gesendet.',
    maxAttemptsReachedTitle: 'Du hast die Höchstzahl an Versuchen erreicht',
    maxAttemptsReachedDescription:
      'Mehr Versuche zur Verifizierung sind gerade nicht möglich. Versuch es später noch einmal oder wende dich an den Support.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Identitätsverifizierung',
  microblinkCardBody: 'Scanne dein Ausweisdokument, um dein Profil zu verifizieren.',
  microblinkOpenScanButton: 'Dokument scannen',
  microblinkOpenScanAgainButton: 'Erneut scannen',
  microblinkVerifiedNoteDescription: 'Deine Identität ist verifiziert.',
  microblinkDeclinedNoteDescription: 'Deine Identitätsverifizierung wurde abgelehnt.',
  microblinkWaitingForApprovalNoteDescription: 'Wir prüfen deine Identität.',
} as const
