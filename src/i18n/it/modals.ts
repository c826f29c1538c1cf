export const modals = {
  accountClosed: {
    title: 'Il tuo conto gioco è chiuso',
    informationText: "Non puoi più accedere con questo conto gioco. Se hai domande, contatta l'assistenza.",
  },
  accountInactive: {
    title: 'Il tuo conto gioco è inattivo',
    informationText: "Non usi il tuo conto gioco da molto tempo. Contatta l'assistenza per riattivarlo.",
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Conto bancario verificato',
    successBody: 'Il tuo conto bancario è stato verificato. Ora puoi usarlo per i prelievi.',
    errorTitle: 'Conto bancario non verificato',
    truelayerErrorBody:
      "Qualcosa è andato storto durante la verifica del tuo conto bancario. Riprova più tardi o contatta l'assistenza se il problema persiste.",
    verificationFailedErrorBody: "La tua banca non ha confermato la verifica. Riprova o contatta l'assistenza.",
    notBegunErrorBody: 'Non è in corso nessuna verifica con la tua banca. Puoi avviarne una dal tuo account.',
  },
  depositStatus: {
    success: {
      title: 'Deposito riuscito',
      informationText: "L'importo è stato aggiunto al tuo saldo.",
      earlierInformationText:
        'Questo è il tuo deposito precedente. Quello nuovo non è stato effettuato e non è stato usato nessun bonus.',
      continuePlaying: 'Continua a giocare',
    },
    error: {
      title: 'Deposito non riuscito',
      informationText:
        "Il tuo deposito non è stato completato. Riprova o contatta l'assistenza se il problema persiste.",
      tryAgainButton: 'Riprova',
    },
    pending: {
      title: 'Deposito in sospeso',
      informationText: "Il tuo deposito è in elaborazione. L'importo sarà aggiunto al tuo saldo al termine.",
    },
  },
  geoBlocked: {
    title: 'Non disponibile nel tuo Paese',
    informationText:
      'Non puoi usare questa app dal luogo in cui ti trovi.\n\nPaese: {{currentCountry}}\nIndirizzo IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Accesso bloccato',
    informationText:
      "Non puoi usare questa app dal tuo attuale indirizzo IP. Se pensi che sia un errore, contatta l'assistenza.",
  },
  linkClashingUser: {
    header: 'Hai già un conto gioco',
    description:
      'Abbiamo trovato un conto gioco con gli stessi dati:\n\nE-mail: {{email}}\nNumero di telefono: {{phoneNumber}}\nNumero di registro nazionale: {{nationalNumber}}\n\nVuoi collegare il tuo accesso a questo conto gioco?',
    confirmButton: 'Collega',
    cancelButton: 'Annulla',
  },
  maintenance: {
    title: 'Torniamo subito',
    informationText: "Stiamo lavorando all'app. Riprova tra poco.",
  },
  needsConsent: {
    title: 'Ci serve il tuo consenso',
    informationText: 'Per continuare su {{tenantName}}, completa i punti qui sotto.',
    preferencesTitle: 'Le tue preferenze',
    preferencesDescription: 'Scegli come possiamo contattarti.',
    serviceContractsTitle: 'Condizioni e contratti',
    serviceContractsDescription: 'Leggi questi documenti e accettali per continuare.',
    acceptText: 'Ho letto e accetto: <a>{{contractName}}</a>',
    submitButton: 'Conferma',
    cancelButton: 'Annulla',
    needsApprovalErrorMessage: 'Per continuare, accetta tutti i punti obbligatori.',
    addPhoneNumberAlertTitle: 'Aggiungi il numero di telefono',
    addPhoneNumberAlertMessage: 'Vuoi ricevere SMS, ma non abbiamo ancora il tuo numero di telefono.',
    addPhoneNumberAlertConfirmButton: 'Aggiungi numero',
    addPhoneNumberAlertCancelButton: 'Non ora',
    preferenceName: {
      allSms: 'Voglio ricevere SMS promozionali',
      bonusMail: 'Voglio ricevere le ultime promozioni e offerte per e-mail',
      newsLetterMail: 'Voglio ricevere le novità per e-mail',
      unknown: 'Voglio ricevere altri messaggi',
    },
    serviceContract: {
      errorStateHeader: 'Impossibile caricare il contratto',
      errorStateInformationText:
        "Qualcosa è andato storto durante il caricamento del contratto. Riprova più tardi o contatta l'assistenza.",
    },
  },
  notAllowedToPlay: {
    title: 'Non ti è consentito giocare',
    informationText: 'Non puoi giocare perché {{reason}}.',
    closeButton: 'Chiudi',
  },
  popupNotifications: {
    nextButton: 'Avanti',
    closeButton: 'Chiudi',
    depositButton: 'Deposita',
    verifyUserIdentityButton: 'Verifica la tua identità',
  },
  tooManyRequests: {
    title: 'Troppe richieste',
    informationText:
      'Il tuo dispositivo ha inviato troppe richieste in poco tempo. Attendi un momento prima di continuare.',
    resumeButton: 'Continua',
    cooldownTitle: 'Continua tra {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Non ricevere più le nostre e\u2011mail',
    emailTextInputLabel: 'Indirizzo e-mail',
    emailTextInputPlaceholder: 'Inserisci il tuo indirizzo e-mail',
    unsubscribeButton: 'Annulla iscrizione',
    cancelButton: 'Indietro',
    unsubscribeEmailSuccessMessage: 'Non riceverai più le nostre e-mail.',
    unsubscribeFromNotificationResult: {
      unknownError: "Non è stato possibile annullare la tua iscrizione. Riprova più tardi o contatta l'assistenza.",
      wrongCodeError: 'Questo link non è valido. Usa quello nella nostra e-mail più recente.',
      wrongEmailError: 'Il messaggio non è stato inviato a questo indirizzo e-mail.',
    },
  },
}
