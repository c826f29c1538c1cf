export const address = {
  verificationStatusLabel: 'Status der Verifizierung:',
  addressLabel: 'Adresse',
  verificationEmptyStateTitle: 'Zurzeit brauchen wir keine Dokumente',
  informationText:
    'Du kannst eine Versorgerrechnung (Gas, Wasser oder Strom), eine Kreditkartenabrechnung oder einen Kontoauszug verwenden. Folgendes muss sichtbar sein:\n• Ausstellungsdatum (höchstens 3 Monate alt)\n• Vor- und Nachname\n• Wohnadresse\nAchte darauf, dass alle Ecken des Dokuments im Bild sind, damit wir sehen, dass es echt ist.',
  filePickerTitle: 'Adressnachweis',
  filePickerCaption: 'Bild wählen',
  updateButton: 'Senden',
  uploadVerificationFileSuccessMessage:
    'Deine Adressverifizierung wurde gesendet. Bitte warte, während wir deine Dokumente prüfen.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Sofort verifiziert',
  easyToUseText: 'Einfach zu nutzen',
  extraSecureText: 'Besonders sicher',
  verifyWithItsmeButton: 'Mit itsme® verifizieren',
  textDivider: 'oder',
  showOtherOptionsButton: 'Andere Möglichkeiten anzeigen',
  idin: {
    title: 'Adressverifizierung',
    description:
      'Wir verifizieren deine Adresse automatisch. Zuerst prüfen wir einige Angaben, und wenn nötig, leiten wir dich zu iDIN weiter.',
    currentAddressTitle: 'Aktuelle Adresse',
    verifiedNoteTitle: 'Adresse verifiziert',
    verifiedNoteBody: 'Deine Adresse ist bereits verifiziert. Du musst nichts weiter tun.',
    verifyNowButton: 'Jetzt verifizieren',
    error: {
      unknown: 'Bei der Verbindung mit iDIN ist ein unbekannter Fehler aufgetreten.',
      invalidRegulator: 'iDIN ist in deinem Land nicht verfügbar. Wende dich an den Support.',
      invalidRequestBody: 'Die Anfrage war ungültig. Versuch es noch einmal oder wende dich an den Support.',
      tooManyAttempts: 'Du hast es zu oft versucht. Versuch es später noch einmal oder wende dich an den Support.',
      noVerificationFoundOnRetry:
        'Wir konnten deine Verifizierung nicht finden. Versuch es noch einmal oder wende dich an den Support.',
      invalidStateVerification:
        'Deine Verifizierung ist in einem ungültigen Zustand. Versuch es später noch einmal oder wende dich an den Support.',
      userIsDeceased:
        'Wir dürfen die angegebenen Daten nicht verifizieren. Wende dich an den Support, wenn du Hilfe brauchst.',
      userIsCuratele: 'Eine Person mit diesen Daten darf laut Gesetz kein Konto eröffnen.',
    },
    errorToastMessage:
      'Bei der Verifizierung deiner Adresse ist etwas schiefgelaufen. Versuch es noch einmal oder wende dich an den Support.',
    mismatchNoteTitle: 'Hinweis:',
    mismatchNoteBody:
      'Wir konnten deine Adresse nicht verifizieren, weil unsere Daten nicht mit denen von iDIN übereinstimmen. Prüfe, ob dein Name und deine Adresse stimmen. Du kannst deine Adresse <a>hier</a> ändern.',
  },
} as const
