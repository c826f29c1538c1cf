export const address = {
  verificationStatusLabel: 'Stato della verifica:',
  addressLabel: 'Indirizzo',
  verificationEmptyStateTitle: 'Al momento non servono documenti',
  informationText:
    "Puoi usare una bolletta (gas, acqua o elettricità), un estratto conto della carta di credito o un estratto conto bancario. Devono essere visibili tutti questi dati:\n• Data di emissione (non più di 3 mesi fa)\n• Nome e cognome\n• Indirizzo di casa\nControlla che nell'immagine si vedano tutti gli angoli del documento, così possiamo accertarne l'autenticità.",
  filePickerTitle: 'Prova di residenza',
  filePickerCaption: "Scegli un'immagine",
  updateButton: 'Invia',
  uploadVerificationFileSuccessMessage:
    'La verifica del tuo indirizzo è stata inviata. Attendi mentre esaminiamo i tuoi documenti.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verifica immediata',
  easyToUseText: 'Facile da usare',
  extraSecureText: 'Ancora più sicuro',
  verifyWithItsmeButton: 'Verifica con itsme®',
  textDivider: 'o',
  showOtherOptionsButton: 'Altre opzioni di verifica',
  idin: {
    title: "Verifica dell'indirizzo",
    description:
      'Verifichiamo automaticamente il tuo indirizzo. Prima facciamo alcuni controlli e poi, se serve, ti indirizziamo a iDIN.',
    currentAddressTitle: 'Indirizzo attuale',
    verifiedNoteTitle: 'Indirizzo verificato',
    verifiedNoteBody: 'Il tuo indirizzo è già verificato. Non devi fare altro.',
    verifyNowButton: 'Verifica ora',
    error: {
      unknown: 'Si è verificato un errore sconosciuto durante la connessione a iDIN.',
      invalidRegulator: "iDIN non è disponibile nel tuo Paese. Contatta l'assistenza.",
      invalidRequestBody: "La richiesta non era valida. Riprova o contatta l'assistenza.",
      tooManyAttempts: "Hai fatto troppi tentativi. Riprova più tardi o contatta l'assistenza.",
      noVerificationFoundOnRetry: "Non abbiamo trovato la tua verifica. Riprova o contatta l'assistenza.",
      invalidStateVerification: "Lo stato della tua verifica non è valido. Riprova più tardi o contatta l'assistenza.",
      userIsDeceased:
        "Non ci è consentito verificare i dati che hai indicato. Contatta l'assistenza per ricevere aiuto.",
      userIsCuratele: 'Per legge, una persona con questi dati non può aprire un conto gioco.',
    },
    errorToastMessage:
      "Qualcosa è andato storto durante la verifica del tuo indirizzo. Riprova o contatta l'assistenza.",
    mismatchNoteTitle: 'Nota bene:',
    mismatchNoteBody:
      'Non abbiamo potuto verificare il tuo indirizzo perché i nostri dati e quelli di iDIN non corrispondono. Controlla che il tuo nome e il tuo indirizzo siano corretti. Puoi aggiornare il tuo indirizzo <a>qui</a>.',
  },
}
