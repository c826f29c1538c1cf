export const modals = {
  accountClosed: {
    title: 'Dein Konto ist geschlossen',
    informationText:
      'Mit diesem Konto kannst du dich nicht mehr einloggen. Wende dich an den Support, wenn du Fragen hast.',
  },
  accountInactive: {
    title: 'Dein Konto ist inaktiv',
    informationText: 'Du hast dein Konto lange nicht genutzt. Wende dich an den Support, um es wieder zu aktivieren.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Bankkonto verifiziert',
    successBody: 'Dein Bankkonto wurde verifiziert. Du kannst es jetzt für Auszahlungen nutzen.',
    errorTitle: 'Bankkonto nicht verifiziert',
    truelayerErrorBody:
      'Bei der Verifizierung deines Bankkontos ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
    verificationFailedErrorBody:
      'Deine Bank hat die Verifizierung nicht bestätigt. Versuch es noch einmal oder wende dich an den Support.',
    notBegunErrorBody: 'Es läuft keine Verifizierung mit deiner Bank. Du kannst in deinem Konto eine starten.',
  },
  depositStatus: {
    success: {
      title: 'Einzahlung erfolgreich',
      informationText: 'Das Geld wurde deinem Guthaben gutgeschrieben.',
      earlierInformationText:
        'Das ist deine frühere Einzahlung. Die neue wurde nicht ausgeführt, und dafür wurde kein Bonus verwendet.',
      continuePlaying: 'Weiterspielen',
    },
    error: {
      title: 'Einzahlung fehlgeschlagen',
      informationText:
        'Deine Einzahlung wurde nicht abgeschlossen. Versuch es noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
      tryAgainButton: 'Noch einmal',
    },
    pending: {
      title: 'Einzahlung wird bearbeitet',
      informationText:
        'Deine Einzahlung wird gerade bearbeitet. Sobald sie abgeschlossen ist, wird das Geld deinem Guthaben gutgeschrieben.',
    },
  },
  geoBlocked: {
    title: 'In deinem Land nicht verfügbar',
    informationText:
      'An deinem aktuellen Standort kannst du diese App nicht nutzen.\n\nLand: {{currentCountry}}\nIP-Adresse: {{ip}}',
  },
  ipBlocked: {
    title: 'Zugriff gesperrt',
    informationText:
      'Mit deiner aktuellen IP-Adresse kannst du diese App nicht nutzen. Wende dich an den Support, wenn du das für einen Fehler hältst.',
  },
  linkClashingUser: {
    header: 'Du hast bereits ein Konto',
    description:
      'Wir haben ein bestehendes Konto mit denselben Daten gefunden:\n\nE-Mail: {{email}}\nTelefonnummer: {{phoneNumber}}\nNationale Identifikationsnummer: {{nationalNumber}}\n\nMöchtest du deinen Login mit diesem Konto verknüpfen?',
    confirmButton: 'Konten verknüpfen',
    cancelButton: 'Abbrechen',
  },
  maintenance: {
    title: 'Wir sind gleich wieder da',
    informationText: 'Wir arbeiten gerade an der App. Schau in Kürze wieder vorbei.',
  },
  needsConsent: {
    title: 'Wir brauchen deine Zustimmung',
    informationText: 'Bevor es bei {{tenantName}} weitergeht, brauchen wir deine Antwort zu den folgenden Punkten.',
    preferencesTitle: 'Deine Einstellungen',
    preferencesDescription: 'Wähle, wie wir dich kontaktieren dürfen.',
    serviceContractsTitle: 'Bedingungen und Verträge',
    serviceContractsDescription: 'Lies diese Dokumente und akzeptiere sie, um fortzufahren.',
    acceptText: 'Ich habe gelesen und akzeptiere: <a>{{contractName}}</a>',
    submitButton: 'Bestätigen',
    cancelButton: 'Abbrechen',
    needsApprovalErrorMessage: 'Akzeptiere alle Pflichtpunkte, um fortzufahren.',
    addPhoneNumberAlertTitle: 'Telefonnummer hinzufügen',
    addPhoneNumberAlertMessage: 'Du möchtest SMS erhalten, aber wir haben noch keine Telefonnummer von dir.',
    addPhoneNumberAlertConfirmButton: 'Nummer hinzufügen',
    addPhoneNumberAlertCancelButton: 'Jetzt nicht',
    preferenceName: {
      allSms: 'Ich möchte Werbung per SMS erhalten',
      bonusMail: 'Ich möchte die neuesten Aktionen und Angebote per E-Mail erhalten',
      newsLetterMail: 'Ich möchte Neuigkeiten per E-Mail erhalten',
      unknown: 'Ich möchte andere Nachrichten erhalten',
    },
    serviceContract: {
      errorStateHeader: 'Vertrag konnte nicht geladen werden',
      errorStateInformationText:
        'Beim Laden des Vertrags ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support.',
    },
  },
  notAllowedToPlay: {
    title: 'Du darfst zurzeit nicht spielen',
    informationText: 'Du kannst nicht spielen, denn {{reason}}.',
    closeButton: 'Schließen',
  },
  popupNotifications: {
    nextButton: 'Weiter',
    closeButton: 'Schließen',
    depositButton: 'Einzahlen',
    verifyUserIdentityButton: 'Identität verifizieren',
  },
  tooManyRequests: {
    title: 'Zu viele Anfragen',
    informationText:
      'Dein Gerät hat in kurzer Zeit zu viele Anfragen gesendet. Warte einen Moment, bevor du weitermachst.',
    resumeButton: 'Weiter',
    cooldownTitle: 'Weiter in {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Von unseren E\u2011Mails abmelden',
    emailTextInputLabel: 'E-Mail-Adresse',
    emailTextInputPlaceholder: 'Gib deine E-Mail-Adresse ein',
    unsubscribeButton: 'Abmelden',
    cancelButton: 'Abbrechen',
    unsubscribeEmailSuccessMessage: 'Du hast dich von unseren E-Mails abgemeldet.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Die Abmeldung hat nicht geklappt. Versuch es später noch einmal oder wende dich an den Support.',
      wrongCodeError: 'Dieser Abmeldelink ist ungültig. Nutze den Link in deiner neuesten E-Mail.',
      wrongEmailError: 'An diese E-Mail-Adresse wurde die Nachricht nicht gesendet.',
    },
  },
} as const
