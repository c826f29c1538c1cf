export const microblinkVerification = {
  processVerificationSuccessMessage: 'Deine Verifizierung wurde gesendet.',
  scanAgainButton: 'Erneut scannen',
  tryAgainButton: 'Noch einmal',
  continueManuallyButton: 'Manuell fortfahren',
  documentType: {
    id: 'Personalausweis',
    residencePermit: 'Aufenthaltstitel',
    passport: 'Reisepass',
    dl: 'Führerschein',
  },
  microblinkProcessingError: {
    unknown: 'Etwas ist schiefgelaufen. Versuch es noch einmal.',
    invalidIssueCountry:
      'Dokumente aus dem Land, das dieses ausgestellt hat, können wir nicht akzeptieren. Verwende ein anderes Dokument.',
    passportNumberIsNotUnique:
      'Dieser Reisepass ist bereits mit einem anderen Konto verknüpft. Wende dich an den Support.',
    passportNumberMismatch: 'Die Passnummer stimmt nicht mit unseren Daten überein. Wende dich an den Support.',
    countryOfOriginMismatch: 'Das Land des Dokuments stimmt nicht mit deinen persönlichen Daten überein.',
    idNumberMismatch: 'Die Ausweisnummer stimmt nicht mit unseren Daten überein. Wende dich an den Support.',
    personalInfoMismatch:
      'Deine persönlichen Daten stimmen nicht mit unseren Daten überein. Wende dich an den Support.',
  },
  microblinkApiMessage: {
    emptyResponse: 'Dein Dokument konnte nicht gelesen werden.',
    extractionFailure:
      'Dein Dokument konnte nicht gelesen werden. Schärfere Bilder von Vorder- und Rückseite können helfen. Achte darauf, dass nichts abgeschnitten ist und jeder Rand zu sehen ist.',
    uncertainFrontImage: 'Die Vorderseite deines Dokuments ist nicht gut zu erkennen.',
    insufficientImageQuality: 'Die Bildqualität ist zu niedrig. Sorge für gutes Licht.',
    singleSideOnly: 'Es wurde nur eine Seite deines Dokuments gescannt. Scanne beide Seiten.',
    insufficientBarcodeQuality: 'Der Barcode deines Dokuments konnte nicht gelesen werden.',
    unclearImage: 'Das Bild deines Dokuments ist unscharf. Halte dein Handy beim Scannen ruhig.',
    documentTooCloseToEdge: 'Dein Dokument war zu nah am Bildrand. Achte darauf, dass das ganze Dokument zu sehen ist.',
    inconclusiveResult: 'Wir konnten zu keinem Ergebnis kommen. Versuch es noch einmal oder wende dich an den Support.',
    documentExpired:
      'Dein Dokument ist abgelaufen. Versuch es mit einem gültigen Dokument noch einmal oder wende dich an den Support.',
  },
  inconclusiveResultOnlyNoteDescription:
    'Wir konnten zu keinem Ergebnis kommen. Scanne das echte Dokument, keine Kopie und kein Bild auf einem anderen Bildschirm. Wende dich an den Support, wenn das Problem weiter besteht.',
  documentSelector: {
    title: 'Dokument zum Scannen wählen',
    description: 'Diese Dokumente akzeptieren wir ({{country}}).',
    startScanningButton: 'Scan starten',
  },
  disallowedClass: {
    category: 'Dokument nicht akzeptiert',
    title: 'Das ist nicht das richtige Dokument',
    description: 'Verwende eines der folgenden Dokumente ({{country}}):',
  },
  verifying: {
    title: 'Dein Dokument wird geprüft',
    description: 'Das dauert meist ein paar Sekunden.',
  },
  help: {
    backButton: 'Zurück',
    nextButton: 'Weiter',
    doneButton: 'Fertig',
    tip1Title: 'Kameralinse reinigen',
    tip1Description: 'Achte darauf, dass die Linse sauber ist, ohne Flecken oder Schmutz.',
    tip2Title: 'Das ganze Dokument zeigen',
    tip2Description: 'Verdecke keinen Teil des Dokuments mit den Fingern oder mit Gegenständen.',
    tip3Title: 'Für gutes Licht sorgen',
    tip3Description: 'Scanne an einem hellen Ort und vermeide Blendung oder Spiegelungen auf dem Dokument.',
    tip4Title: 'Ruhig halten',
    tip4Description: 'Halte dein Handy beim Scannen still, damit das Dokument scharf ist.',
  },
  phase: {
    noteTitle: 'Hinweis:',
    retryTitle: 'Ein neuer Scan ist nötig',
    retryDescription: 'Die Qualität des Scans reicht nicht aus. Versuch es noch einmal.',
    rejectedTitle: 'Verifizierung fehlgeschlagen',
    rejectedDescription: 'Dein Dokument konnte nicht verifiziert werden. Wende dich an den Support.',
    expiredTitle: 'Deine Sitzung ist abgelaufen',
    expiredCategory: 'Zeitüberschreitung',
    initErrorTitle: 'Der Scanner ist nicht verfügbar',
    initErrorCategory: 'Verbindung verloren',
    initErrorDescription: 'Der Dokumentenscanner konnte nicht gestartet werden. Wende dich an den Support.',
    sessionErrorTitle: 'Der Scanner ist nicht verfügbar',
    sessionErrorCategory: 'Verbindung verloren',
    sessionErrorDescription: 'Der Scan konnte nicht gestartet werden. Versuch es noch einmal.',
    maxAttemptsReachedTitle: 'Du hast die Höchstzahl an Versuchen erreicht',
    maxAttemptsReachedDescription:
      'Mehr Versuche zur Verifizierung sind gerade nicht möglich. Versuch es später noch einmal oder wende dich an den Support.',
    failedTitle: 'Etwas ist schiefgelaufen',
    failedCategory: 'Verifizierung fehlgeschlagen',
  },
} as const
