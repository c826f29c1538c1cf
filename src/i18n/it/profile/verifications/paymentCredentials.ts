export const paymentCredentials = {
  optionsTitle: 'Opzioni',
  currentBadge: 'Attuale',
  expiresOnCaption: 'Scadenza: {{date}}',
  addPaymentCredentialCardTitle: 'Aggiungi {{credentialType}}',
  addPaymentCredentialCardDescription:
    'Segui i passaggi per confermare e collegare i tuoi dati di pagamento ({{credentialType}}).',
  addPaymentCredentialButton: 'Aggiungi {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Carica i documenti',
  uploadPaymentCredentialDocumentsCardDescription:
    'Per verificare i tuoi dati di pagamento ({{credentialType}}), carica i documenti richiesti. Confermano che i dati sono autentici e proteggono il tuo profilo.',
  uploadPaymentCredentialDocumentsButton: 'Carica i documenti',
  verifyButton: 'Verifica',
  addPaymentCredential: {
    cardTitle: 'Aggiungi {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: 'Inserisci: {{identifierType}}',
    accountHolderTextInputLabel: 'Titolare',
    accountHolderTextInputPlaceholder: 'Inserisci nome e cognome',
    instructionsStep1: 'Per aggiungere nuovi dati di pagamento ({{credentialType}}), compila i campi qui sotto.',
    instructionsStep2:
      'I dati inseriti devono corrispondere a quelli originali ({{credentialType}}), così possiamo elaborare correttamente la richiesta.',
    instructionsStep3: "Dopo l'invio del modulo, il nostro personale inizierà la verifica in un secondo momento.",
    submitButton: 'Invia',
    createPaymentCredentialBadRequestType: {
      validationFailed: "Non è stato possibile aggiungere i tuoi dati di pagamento. Contatta l'assistenza.",
      unsupportedCredentialType: 'Questo tipo di dati di pagamento non è supportato.',
      invalidIdentifier: 'I dati inseriti non sono validi. Controllali e riprova.',
      actionNotAllowed: "Non ti è consentito aggiungere questi dati di pagamento. Contatta l'assistenza.",
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Archivia {{credentialType}}',
    formSheetDescription:
      'Spiegaci perché vuoi archiviare questi dati di pagamento ({{credentialType}}). La tua opinione ci aiuta a migliorare il servizio.',
    reasonTextInputPlaceholder: 'Inserisci il motivo',
    archivePaymentCredentialSuccessMessage: 'Dati di pagamento archiviati: {{credentialType}}.',
    paymentCredentialErrorType: {
      invalidModelState: "Non è stato possibile archiviare i tuoi dati di pagamento. Contatta l'assistenza.",
      credentialNotFound: 'Nessun dato di pagamento trovato.',
      mainPaymentCredential:
        'Non puoi archiviare questi dati di pagamento perché sono quelli principali. Prima impostane altri come principali.',
      paymentCredentialTypeDisabled: 'Al momento questo tipo di dati di pagamento è disattivato.',
      paymentCredentialArchived: 'Questi dati di pagamento sono già archiviati.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Carica i documenti',
    submissionGuidelinesNoteTitle: "Indicazioni per l'invio dei documenti",
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Fornisci un certificato RIB, un documento che dimostri che il conto bancario è tuo o un estratto conto.\n\nControlla che siano visibili il tuo nome e i dati del conto bancario.',
        skrill:
          "Fornisci una schermata del tuo conto Skrill.\n\nControlla che siano visibili il tuo nome, l'ID del conto e l'indirizzo e-mail.",
        neteller:
          "Fornisci una schermata del tuo conto Neteller.\n\nControlla che siano visibili il tuo nome, l'ID del conto e l'indirizzo e-mail.",
        payPal:
          'Fornisci una schermata dei tuoi dati di contatto PayPal.\n\nControlla che siano visibili il tuo indirizzo e-mail e il tuo indirizzo.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          "Fornisci un'immagine della tua carta di credito.\n\nControlla che siano visibili il tuo nome, il numero della carta e la data di scadenza.",
        bankAccount: '',
        skrill:
          "Fornisci una schermata del tuo conto Skrill.\n\nControlla che siano visibili il tuo nome, l'ID del conto e l'indirizzo e-mail.",
        neteller:
          "Fornisci una schermata del tuo conto Neteller.\n\nControlla che siano visibili il tuo nome, l'ID del conto e l'indirizzo e-mail.",
        payPal:
          'Fornisci una schermata del tuo profilo PayPal.\n\nControlla che siano visibili il tuo indirizzo e-mail e il tuo indirizzo.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          "Fornisci un'immagine della tua carta di credito.\n\nControlla che siano visibili il tuo nome, il numero della carta e la data di scadenza.",
        bankAccount:
          'Fornisci un documento che dimostri che il conto bancario è tuo.\n\nControlla che siano visibili il tuo nome e il numero di conto.',
        skrill:
          "Fornisci una schermata del tuo conto Skrill.\n\nControlla che siano visibili il tuo nome, l'ID del conto e l'indirizzo e-mail.",
        neteller:
          "Fornisci una schermata del tuo conto Neteller.\n\nControlla che siano visibili il tuo nome, l'ID del conto e l'indirizzo e-mail.",
        payPal:
          'Fornisci una schermata del tuo profilo PayPal.\n\nControlla che siano visibili il tuo indirizzo e-mail e il tuo indirizzo.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Carica il documento di verifica',
    confirmButton: 'Carica i documenti',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Numero massimo di documenti',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      "Hai raggiunto il numero massimo di documenti. Contatta l'assistenza per risolvere il problema.",
    uploadVerificationFileSuccessMessage:
      'I tuoi documenti di pagamento sono stati inviati. Attendi mentre li esaminiamo.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed: "Qualcosa è andato storto. Riprova più tardi o contatta l'assistenza se il problema persiste.",
      credentialNotFound: "Questi dati di pagamento non sono stati trovati. Riprova o contatta l'assistenza.",
      credentialWrongUser:
        "Questi dati di pagamento non appartengono al tuo conto gioco. Riprova o contatta l'assistenza.",
      mimeTypeNotAllowed: 'Questo formato di file non è consentito.',
      unsupportedDocumentType: 'Questo tipo di documento non è supportato.',
      credentialArchived: 'Non puoi caricare documenti perché questi dati di pagamento sono archiviati.',
      uploadNotAllowedForStatus:
        "Al momento non puoi caricare documenti per questi dati di pagamento. Aggiorna la schermata o contatta l'assistenza.",
      maxDocumentsReached: 'Hai raggiunto il numero massimo di documenti.',
      credentialTypeNotEnabled: "Questo tipo di dati di pagamento non è attivo. Contatta l'assistenza.",
    },
  },
  archivePaymentCredentialButton: 'Archivia {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Usa come {{credentialType}} principale',
    successMessage: 'I tuoi dati di pagamento principali sono stati aggiornati.',
    error: {
      validationFailed: "Qualcosa è andato storto. Riprova più tardi o contatta l'assistenza se il problema persiste.",
      userNotFound:
        "Non è stato possibile impostare i tuoi dati di pagamento principali. Riprova o contatta l'assistenza.",
      credentialNotFound:
        "Non è stato possibile impostare i tuoi dati di pagamento principali. Riprova o contatta l'assistenza.",
      credentialWrongUser:
        "Non è stato possibile impostare i tuoi dati di pagamento principali. Riprova o contatta l'assistenza.",
      credentialArchived: 'Non puoi impostare come principali dati di pagamento archiviati.',
      actionNotAllowed: "Questa azione non è consentita. Contatta l'assistenza.",
      default: "Non è stato possibile impostare i tuoi dati di pagamento principali. Riprova o contatta l'assistenza.",
    },
  },
}
