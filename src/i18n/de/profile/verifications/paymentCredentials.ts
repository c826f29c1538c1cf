export const paymentCredentials = {
  optionsTitle: 'Optionen',
  currentBadge: 'Aktuell',
  expiresOnCaption: 'Läuft ab am {{date}}',
  addPaymentCredentialCardTitle: '{{credentialType}} hinzufügen',
  addPaymentCredentialCardDescription:
    'Folge den Schritten, um deine Zahlungsdaten ({{credentialType}}) zu bestätigen und zu verknüpfen.',
  addPaymentCredentialButton: '{{credentialType}} hinzufügen',
  uploadPaymentCredentialDocumentsCardTitle: 'Dokumente hochladen',
  uploadPaymentCredentialDocumentsCardDescription:
    'Um deine Zahlungsdaten ({{credentialType}}) zu verifizieren, lade die nötigen Dokumente hoch. Sie bestätigen, dass deine Zahlungsdaten echt sind, und schützen dein Profil.',
  uploadPaymentCredentialDocumentsButton: 'Dokumente hochladen',
  verifyButton: 'Verifizieren',
  addPaymentCredential: {
    cardTitle: '{{credentialType}} hinzufügen',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}} eingeben',
    accountHolderTextInputLabel: 'Kontoinhaber',
    accountHolderTextInputPlaceholder: 'Vor- und Nachnamen eingeben',
    instructionsStep1: 'Um neue Zahlungsdaten ({{credentialType}}) hinzuzufügen, fülle die Felder unten aus.',
    instructionsStep2:
      'Deine Angaben müssen mit deinen Zahlungsdaten ({{credentialType}}) übereinstimmen, damit wir deinen Antrag richtig bearbeiten können.',
    instructionsStep3:
      'Sobald du das Formular gesendet hast, beginnt unser Team mit der Verifizierung. Das geschieht in einem späteren Schritt.',
    submitButton: 'Senden',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Deine Zahlungsdaten konnten nicht hinzugefügt werden. Wende dich an den Support.',
      unsupportedCredentialType: 'Diese Art von Zahlungsdaten wird nicht unterstützt.',
      invalidIdentifier: 'Deine Angaben sind ungültig. Prüfe sie und versuch es noch einmal.',
      actionNotAllowed: 'Du darfst diese Zahlungsdaten nicht hinzufügen. Wende dich an den Support.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: '{{credentialType}} archivieren',
    formSheetDescription:
      'Sag uns, warum du diese Zahlungsdaten ({{credentialType}}) archivieren möchtest. Deine Rückmeldung hilft uns, besser zu werden.',
    reasonTextInputPlaceholder: 'Grund eingeben',
    archivePaymentCredentialSuccessMessage: '{{credentialType}} wurde archiviert.',
    paymentCredentialErrorType: {
      invalidModelState: 'Deine Zahlungsdaten konnten nicht archiviert werden. Wende dich an den Support.',
      credentialNotFound: 'Es wurden keine Zahlungsdaten gefunden.',
      mainPaymentCredential:
        'Du kannst diese Zahlungsdaten nicht archivieren, weil sie als Standard festgelegt sind. Lege zuerst andere als Standard fest.',
      paymentCredentialTypeDisabled: 'Diese Art von Zahlungsdaten ist zurzeit nicht verfügbar.',
      paymentCredentialArchived: 'Diese Zahlungsdaten sind bereits archiviert.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Dokumente hochladen',
    submissionGuidelinesNoteTitle: 'Das brauchen wir von dir',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Sende uns einen Bankidentitätsnachweis (RIB), einen Nachweis, dass das Bankkonto dir gehört, oder einen Kontoauszug.\n\nDein Name und deine Bankdaten müssen sichtbar sein.',
        skrill:
          'Sende uns einen Screenshot deines Skrill-Kontos.\n\nDein Name, deine Konto-ID und deine E-Mail-Adresse müssen sichtbar sein.',
        neteller:
          'Sende uns einen Screenshot deines Neteller-Kontos.\n\nDein Name, deine Konto-ID und deine E-Mail-Adresse müssen sichtbar sein.',
        payPal:
          'Sende uns einen Screenshot deiner PayPal-Kontaktdaten.\n\nDeine E-Mail-Adresse und deine Adresse müssen sichtbar sein.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Sende uns ein Bild deiner Kreditkarte.\n\nDein Name, die Kartennummer und das Ablaufdatum müssen sichtbar sein.',
        bankAccount: '',
        skrill:
          'Sende uns einen Screenshot deines Skrill-Kontos.\n\nDein Name, deine Konto-ID und deine E-Mail-Adresse müssen sichtbar sein.',
        neteller:
          'Sende uns einen Screenshot deines Neteller-Kontos.\n\nDein Name, deine Konto-ID und deine E-Mail-Adresse müssen sichtbar sein.',
        payPal:
          'Sende uns einen Screenshot deines PayPal-Profils.\n\nDeine E-Mail-Adresse und deine Adresse müssen sichtbar sein.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Sende uns ein Bild deiner Kreditkarte.\n\nDein Name, die Kartennummer und das Ablaufdatum müssen sichtbar sein.',
        bankAccount:
          'Sende uns einen Nachweis, dass das Bankkonto dir gehört.\n\nDein Name und die Kontonummer müssen sichtbar sein.',
        skrill:
          'Sende uns einen Screenshot deines Skrill-Kontos.\n\nDein Name, deine Konto-ID und deine E-Mail-Adresse müssen sichtbar sein.',
        neteller:
          'Sende uns einen Screenshot deines Neteller-Kontos.\n\nDein Name, deine Konto-ID und deine E-Mail-Adresse müssen sichtbar sein.',
        payPal:
          'Sende uns einen Screenshot deines PayPal-Profils.\n\nDeine E-Mail-Adresse und deine Adresse müssen sichtbar sein.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Dokument zur Verifizierung hochladen',
    confirmButton: 'Dokumente hochladen',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Höchstzahl an Dokumenten',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Du hast die Höchstzahl an Dokumenten erreicht. Wende dich an den Support, um das zu klären.',
    uploadVerificationFileSuccessMessage:
      'Deine Dokumente zu den Zahlungsdaten wurden gesendet. Bitte warte, während wir sie prüfen.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Etwas ist schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
      credentialNotFound:
        'Diese Zahlungsdaten wurden nicht gefunden. Versuch es noch einmal oder wende dich an den Support.',
      credentialWrongUser:
        'Diese Zahlungsdaten gehören nicht zu deinem Konto. Versuch es noch einmal oder wende dich an den Support.',
      mimeTypeNotAllowed: 'Dieses Dateiformat ist nicht erlaubt.',
      unsupportedDocumentType: 'Diese Art von Dokument wird nicht unterstützt.',
      credentialArchived: 'Du kannst keine Dokumente hochladen, weil diese Zahlungsdaten archiviert sind.',
      uploadNotAllowedForStatus:
        'Du kannst für diese Zahlungsdaten gerade keine Dokumente hochladen. Aktualisiere diese Seite oder wende dich an den Support.',
      maxDocumentsReached: 'Du hast die Höchstzahl an Dokumenten erreicht.',
      credentialTypeNotEnabled: 'Diese Art von Zahlungsdaten ist nicht verfügbar. Wende dich an den Support.',
    },
  },
  archivePaymentCredentialButton: '{{credentialType}} archivieren',
  setMainPaymentCredential: {
    setDefaultButton: '{{credentialType}} als Standard',
    successMessage: 'Deine Standard-Zahlungsdaten wurden geändert.',
    error: {
      validationFailed:
        'Etwas ist schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
      userNotFound:
        'Deine Standard-Zahlungsdaten konnten nicht festgelegt werden. Versuch es noch einmal oder wende dich an den Support.',
      credentialNotFound:
        'Deine Standard-Zahlungsdaten konnten nicht festgelegt werden. Versuch es noch einmal oder wende dich an den Support.',
      credentialWrongUser:
        'Deine Standard-Zahlungsdaten konnten nicht festgelegt werden. Versuch es noch einmal oder wende dich an den Support.',
      credentialArchived: 'Archivierte Zahlungsdaten kannst du nicht als Standard festlegen.',
      actionNotAllowed: 'Das ist nicht erlaubt. Wende dich an den Support.',
      default:
        'Deine Standard-Zahlungsdaten konnten nicht festgelegt werden. Versuch es noch einmal oder wende dich an den Support.',
    },
  },
} as const
