export const financial = {
  verificationStatusLabel: 'Status der Verifizierung:',
  informationHeader: 'Wie lade ich meinen Steuerbescheid herunter?',
  informationDescription:
    'Lade bitte deinen endgültigen Steuerbescheid („Definitieve aanslag“) der niederländischen Steuerbehörde hoch. Nur dieses Dokument können wir akzeptieren. Es zeigt deinen Namen, dein Einkommen und deine Steuer. Woher dein Einkommen stammt, müssen wir nicht wissen. Unser Team prüft dein Dokument fast sofort, sonst innerhalb von 1 bis 2 Werktagen.',
  updateButton: 'Senden',
  watchVideoButton: 'Video ansehen',
  uploadVerificationFileSuccessMessage:
    'Deine Unterlagen zur Finanzprüfung wurden gesendet. Bitte warte, während wir sie prüfen.',
  uploadTitle: 'Finanzunterlagen hochladen',
  filePickerTitle: 'Finanzprüfung',
  filePickerCaption: 'Bild wählen',
  errorStateHeader: 'Video konnte nicht geladen werden',
  errorStateInformationText:
    'Beim Laden des Videos zur Verifizierung ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  pageInfo: 'Hast du deinen Steuerbescheid schon? <a>Lade ihn hier hoch</a>.',
  step1: {
    title: 'Schritt 1: Logge dich bei Mijn Belastingdienst ein',
    item1: 'Öffne die Website: ',
    item2: 'Logge dich mit deiner DigiD ein.',
  },
  step2: {
    title: 'Schritt 2: Öffne deine Steuererklärung',
    item1:
      'Wähle oben im Menü „Belastingzaken“ (Steuerangelegenheiten) und dann „Inkomstenbelasting“ (Einkommensteuer). Das ist meist die erste Option.',
    item2: 'Tippe auf das Jahr, für das ein endgültiger Bescheid verfügbar ist. Wähle immer die neueste Version.',
  },
  step3: {
    title: 'Schritt 3: Lade deinen endgültigen Steuerbescheid herunter',
    item1:
      'Wähle für dieses Jahr das Dokument „Definitieve aanslag“ (endgültiger Steuerbescheid) mit dem Absender „Belastingdienst“.',
    item2:
      'Es öffnet sich eine neue Seite. Tippe noch einmal auf den Dateinamen und speichere das Dokument. Auf dem Handy teilst du das Dokument und sicherst es in deinen Dateien.',
    item3: 'Lade das Dokument unten auf dieser Seite hoch.',
  },
  noteCannotUploadTitle: 'Hochladen nicht möglich',
  cannotUploadUntilErrorMessage:
    'Du kannst aus diesem Grund keine Dokumente hochladen: {{reason}} Versuch es nach dem {{date}} mit einem neuen Dokument noch einmal.',
  cannotUploadErrorMessage: 'Du kannst dieses Dokument aus diesem Grund nicht hochladen: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Es ist ein Fehler aufgetreten. Versuch es später noch einmal.',
    noUploadNeeded: 'Zurzeit brauchen wir keine Dokumente.',
    cooldownNotPassed: 'Die Wartezeit ist noch nicht vorbei.',
    verificationTypeNotEnabled: 'Diese Art der Verifizierung ist nicht verfügbar.',
    userVerificationStatusInvalid: 'Beim aktuellen Status deiner Verifizierung kannst du nichts hochladen.',
    uploadVerificationFileDataInvalid: 'Die Datei ist ungültig.',
    verificationFileTypeNotAllowed: 'Dieser Dateityp ist nicht erlaubt.',
    mimeTypeNotAllowed: 'Dieses Dateiformat ist nicht erlaubt.',
    maxAmountOfDocumentsReached: 'Du hast die Höchstzahl an Dokumenten erreicht.',
  },
  noteTitle: 'Hinweis:',
  noteDescription:
    'Eine Bescheinigung über das registrierte Einkommen oder eine abgegebene Steuererklärung können wir nicht akzeptieren.',
} as const
