export const paymentCredentials = {
  optionsTitle: 'Valgmuligheder',
  currentBadge: 'Nuværende',
  expiresOnCaption: 'Udløber {{date}}',
  addPaymentCredentialCardTitle: 'Tilføj {{credentialType}}',
  addPaymentCredentialCardDescription: 'Følg trinene for at bekræfte dine oplysninger og tilknytte {{credentialType}}.',
  addPaymentCredentialButton: 'Tilføj {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Upload dokumenter',
  uploadPaymentCredentialDocumentsCardDescription:
    'Upload de dokumenter, vi skal bruge for at verificere dine betalingsoplysninger ({{credentialType}}). De bekræfter, at oplysningerne er ægte, og beskytter din profil.',
  uploadPaymentCredentialDocumentsButton: 'Upload dokumenter',
  verifyButton: 'Verificer',
  addPaymentCredential: {
    cardTitle: 'Tilføj {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}}',
    accountHolderTextInputLabel: 'Kontohaver',
    accountHolderTextInputPlaceholder: 'Indtast for- og efternavn',
    instructionsStep1: 'Udfyld oplysningerne herunder for at tilføje {{credentialType}}.',
    instructionsStep2:
      'Oplysningerne skal svare til dem, der er registreret ({{credentialType}}), så vi kan behandle din anmodning korrekt.',
    instructionsStep3:
      'Når du har sendt formularen, går vores medarbejdere i gang med verificeringen. Det sker i et senere trin.',
    submitButton: 'Send',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'Dine betalingsoplysninger kunne ikke tilføjes. Kontakt kundeservice.',
      unsupportedCredentialType: 'Denne type betalingsoplysninger understøttes ikke.',
      invalidIdentifier: 'De indtastede oplysninger er ikke gyldige. Tjek dem, og prøv igen.',
      actionNotAllowed: 'Du kan ikke tilføje disse betalingsoplysninger. Kontakt kundeservice.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Arkiver {{credentialType}}',
    formSheetDescription:
      'Fortæl os, hvorfor du vil arkivere disse betalingsoplysninger ({{credentialType}}). Dit svar hjælper os med at blive bedre.',
    reasonTextInputPlaceholder: 'Indtast årsagen',
    archivePaymentCredentialSuccessMessage: 'Dine betalingsoplysninger ({{credentialType}}) er arkiveret.',
    paymentCredentialErrorType: {
      invalidModelState: 'Dine betalingsoplysninger kunne ikke arkiveres. Kontakt kundeservice.',
      credentialNotFound: 'Ingen betalingsoplysninger fundet.',
      mainPaymentCredential:
        'Du kan ikke arkivere disse betalingsoplysninger, fordi de er dine primære. Gør først nogle andre til dine primære.',
      paymentCredentialTypeDisabled: 'Denne type betalingsoplysninger er slået fra i øjeblikket.',
      paymentCredentialArchived: 'Disse betalingsoplysninger er allerede arkiveret.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Upload dokumenter',
    submissionGuidelinesNoteTitle: 'Sådan sender du dokumenter',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Send en bekræftelse fra banken på dine kontooplysninger (RIB), et dokument, der viser, at bankkontoen er din, eller et kontoudtog.\n\nSørg for, at dit navn og dine kontooplysninger kan ses.',
        skrill:
          'Send et skærmbillede af din Skrill-konto.\n\nSørg for, at dit navn, dit konto-id og din e-mailadresse kan ses.',
        neteller:
          'Send et skærmbillede af din Neteller-konto.\n\nSørg for, at dit navn, dit konto-id og din e-mailadresse kan ses.',
        payPal:
          'Send et skærmbillede af dine kontaktoplysninger hos PayPal.\n\nSørg for, at din e-mailadresse og din adresse kan ses.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Send et billede af dit kreditkort.\n\nSørg for, at dit navn, kortnummeret og udløbsdatoen kan ses.',
        bankAccount: '',
        skrill:
          'Send et skærmbillede af din Skrill-konto.\n\nSørg for, at dit navn, dit konto-id og din e-mailadresse kan ses.',
        neteller:
          'Send et skærmbillede af din Neteller-konto.\n\nSørg for, at dit navn, dit konto-id og din e-mailadresse kan ses.',
        payPal: 'Send et skærmbillede af din PayPal-profil.\n\nSørg for, at din e-mailadresse og din adresse kan ses.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Send et billede af dit kreditkort.\n\nSørg for, at dit navn, kortnummeret og udløbsdatoen kan ses.',
        bankAccount:
          'Send et dokument, der viser, at bankkontoen er din.\n\nSørg for, at dit navn og dit kontonummer kan ses.',
        skrill:
          'Send et skærmbillede af din Skrill-konto.\n\nSørg for, at dit navn, dit konto-id og din e-mailadresse kan ses.',
        neteller:
          'Send et skærmbillede af din Neteller-konto.\n\nSørg for, at dit navn, dit konto-id og din e-mailadresse kan ses.',
        payPal: 'Send et skærmbillede af din PayPal-profil.\n\nSørg for, at din e-mailadresse og din adresse kan ses.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Upload dokument til verificering',
    confirmButton: 'Upload dokumenter',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Maksimalt antal dokumenter',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Du har nået det maksimale antal dokumenter. Kontakt kundeservice for at løse det.',
    uploadVerificationFileSuccessMessage: 'Dine betalingsdokumenter er sendt. Vent, mens vi gennemgår dem.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed: 'Noget gik galt. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
      credentialNotFound: 'Vi kan ikke finde disse betalingsoplysninger. Prøv igen, eller kontakt kundeservice.',
      credentialWrongUser:
        'Disse betalingsoplysninger hører ikke til din konto. Prøv igen, eller kontakt kundeservice.',
      mimeTypeNotAllowed: 'Dette filformat er ikke tilladt.',
      unsupportedDocumentType: 'Denne type dokument understøttes ikke.',
      credentialArchived: 'Du kan ikke uploade dokumenter, fordi disse betalingsoplysninger er arkiveret.',
      uploadNotAllowedForStatus:
        'Du kan ikke uploade dokumenter til disse betalingsoplysninger lige nu. Opdater skærmen, eller kontakt kundeservice.',
      maxDocumentsReached: 'Du har nået det maksimale antal dokumenter.',
      credentialTypeNotEnabled: 'Denne type betalingsoplysninger er ikke slået til. Kontakt kundeservice.',
    },
  },
  archivePaymentCredentialButton: 'Arkiver {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Brug {{credentialType}} som standard',
    successMessage: 'Dine primære betalingsoplysninger er opdateret.',
    error: {
      validationFailed: 'Noget gik galt. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
      userNotFound: 'Dine primære betalingsoplysninger kunne ikke vælges. Prøv igen, eller kontakt kundeservice.',
      credentialNotFound: 'Dine primære betalingsoplysninger kunne ikke vælges. Prøv igen, eller kontakt kundeservice.',
      credentialWrongUser:
        'Dine primære betalingsoplysninger kunne ikke vælges. Prøv igen, eller kontakt kundeservice.',
      credentialArchived: 'Du kan ikke vælge arkiverede betalingsoplysninger som dine primære.',
      actionNotAllowed: 'Det er ikke muligt. Kontakt kundeservice.',
      default: 'Dine primære betalingsoplysninger kunne ikke vælges. Prøv igen, eller kontakt kundeservice.',
    },
  },
}
