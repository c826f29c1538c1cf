import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Stato della verifica:',
  verificationEmptyStateTitle: 'Al momento non ci servono documenti da te.',
  requiredNoteTitle: "Verifica dell'identità richiesta",
  requiredNoteDescription: 'Verifica ora la tua identità per depositare, prelevare e giocare a tutti i giochi.',
  verifiedNoteTitle: 'Identità verificata',
  verifiedNoteDescription: 'È tutto a posto. Il tuo conto gioco è pienamente attivo.',
  expiredNoteDescription: 'La tua identità è verificata, ma nel frattempo il documento è scaduto.',
  verifiedNoteExpirationDate: 'Data di scadenza:',
  declinedNoteTitle: 'Qualcosa è andato storto',
  declinedNoteDescription:
    "C'è stato un problema con la foto della tua carta d'identità. Controlla la tua e-mail per i dettagli e riprova.",
  declinedNoteSubmittedDate: 'Data di invio:',
  underProgressNoteTitle: 'In esame',
  underProgressNoteDescription:
    'Stiamo esaminando i tuoi documenti: di solito bastano pochi minuti. Non devi fare altro.',
  idFrontMissingNoteDescription: 'Stiamo esaminando i tuoi documenti. Puoi ancora inviare una foto del fronte.',
  idBackMissingNoteDescription: 'Stiamo esaminando i tuoi documenti. Puoi ancora inviare una foto del retro.',
  underProgressNoteSubmittedDate: 'Data di invio:',
  verificationStatusCardTitle: 'Stato della verifica',
  documentsSubmittedStepTitle: 'Documenti inviati',
  verificationDeclinedStepTitle: 'Verifica rifiutata',
  underReviewStepTitle: 'In esame',
  underReviewStepSubtitle: 'Di solito pochi minuti',
  resubmitDocumentsStepTitle: 'Invia di nuovo i tuoi documenti',
  fixIssueStepSubtitle: 'Risolvi il problema',
  submittedDateToday: 'Oggi - {{time}}',
  showVerificationMethods: 'Mostra i metodi di verifica',
  hideVerificationMethods: 'Nascondi i metodi di verifica',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verifica immediata',
  easyToUseText: 'Facile da usare',
  extraSecureText: 'Ancora più sicuro',
  verifyWithItsmeButton: 'Verifica con itsme®',
  identificationNumberTextInputLabel: "Numero della carta d'identità",
  expirationDateTextInputLabel: 'Data di scadenza',
  expirationDateTextInputPlaceholder: 'gg/mm/aaaa',
  informationText:
    "Il documento può essere un passaporto, una carta d'identità o una carta di cittadinanza. Devono essere visibili tutti questi dati:\n- Foto\n- Nome completo\n- Data di rilascio\n- Data di scadenza\n- Data di nascita\n- Numero di identificazione\n- Righe MRZ o codice a barre\nInquadra tutti gli angoli del documento, così possiamo accertarne l'autenticità. Se entrambi i lati contengono dati, invia una foto di ciascuno.",
  idFrontFilePickerTitle: "Carta d'identità (fronte)",
  idFrontFilePickerCaption: "Scegli un'immagine",
  idBackFilePickerTitle: "Carta d'identità (retro)",
  idBackFilePickerCaption: "Scegli un'immagine",
  updateButton: 'Aggiorna',
  verificationSuccessMessage: 'La verifica della tua identità è stata aggiornata.',
  dateSavedMessage: 'La data di scadenza è stata salvata.',
  uploadIdentityVerificationDocumentsCardTitle: 'Carica i tuoi documenti',
  uploadIdentityVerificationDocumentsCardBody:
    "Verifica la tua identità caricando in modo sicuro una foto della tua carta d'identità. Il documento deve essere nitido e leggibile.",
  uploadIdentityVerificationDocumentsCardButton: 'Carica e verifica',
  checkinCardTitle: "Scansiona i tuoi documenti d'identità",
  checkinCardBody:
    "Verifica la tua identità in modo sicuro: scansiona il tuo passaporto, la tua carta d'identità o la tua patente più recente. Tieni pronto il documento e segui i passaggi sullo schermo.",
  checkinCardBodyBGC:
    "Scansiona la tua carta d'identità belga o la tua carta di cittadinanza. Se non hai nessuna delle due, prova con il passaporto.",
  checkinOpenIdScanButton: 'Verifica ora',
  checkinOpenIdScanAgainButton: 'Verifica di nuovo',
  checkinVerifiedNoteDescription: 'I tuoi documenti sono stati verificati. Non devi fare altro.',
  checkinDeclinedNoteDescription:
    'I tuoi documenti sono stati rifiutati. Controlla che il documento sia valido e riprova.',
  checkinWaitingForApprovalNoteDescription:
    "Stiamo esaminando i tuoi documenti: di solito bastano pochi minuti. Se ci vuole più tempo, contatta l'assistenza.",
  canNotStartCheckinVerificationReason: {
    none: "Si è verificato un errore sconosciuto. Riprova o contatta l'assistenza.",
    tooManyAttempts: "Al momento non puoi usare di nuovo questo metodo. Riprova più tardi o contatta l'assistenza.",
  },
  checkinVerification: {
    errorStateHeader: 'Non è stato possibile avviare la verifica',
    saveCheckinVerificationSuccessMessage: 'La scansione del tuo documento è stata inviata ed è ora in esame.',
    saveCheckinVerificationErrorMessage:
      "Qualcosa è andato storto durante l'elaborazione della scansione del tuo documento. Riprova o contatta l'assistenza.",
  },
  veridasCardTitle: "Scansiona i tuoi documenti d'identità",
  veridasCardBody: "Verifica la tua identità con una scansione del tuo documento d'identità.",
  veridasOpenScanButton: 'Verifica ora',
  veridasOpenScanAgainButton: 'Verifica di nuovo',
  veridasVerifiedNoteDescription: 'I tuoi documenti sono stati verificati. Non devi fare altro.',
  veridasDeclinedNoteDescription:
    'I tuoi documenti sono stati rifiutati. Controlla che il documento sia valido e riprova.',
  veridasWaitingForApprovalNoteDescription:
    "Stiamo esaminando i tuoi documenti: di solito bastano pochi minuti. Se ci vuole più tempo, contatta l'assistenza.",
  veridasVerification: {
    tokenErrorTitle: 'Non è stato possibile avviare la verifica',
    tokenErrorDescription: "Qualcosa è andato storto durante l'avvio della verifica. Riprova o contatta l'assistenza.",
    processingErrorTitle: 'Non è stato possibile elaborare la verifica',
    processingErrorDescription:
      "Qualcosa è andato storto durante l'elaborazione della verifica. Riprova o contatta l'assistenza.",
    iframeError: 'Qualcosa è andato storto durante la scansione. Riprova.',
    processVerificationSuccessMessage: 'La tua verifica è stata inviata.',
    maxAttemptsReachedTitle: 'Hai raggiunto il numero massimo di tentativi',
    maxAttemptsReachedDescription:
      "Hai raggiunto il numero massimo di tentativi di verifica. Riprova più tardi o contatta l'assistenza.",
  },
  microblinkVerification,
  microblinkCardTitle: "Verifica dell'identità",
  microblinkCardBody: "Per verificare il tuo profilo, scansiona il tuo documento d'identità.",
  microblinkOpenScanButton: 'Scansiona documento',
  microblinkOpenScanAgainButton: 'Scansiona di nuovo',
  microblinkVerifiedNoteDescription: 'La tua identità è verificata.',
  microblinkDeclinedNoteDescription: 'La verifica della tua identità è stata rifiutata.',
  microblinkWaitingForApprovalNoteDescription: 'Stiamo controllando la tua identità.',
}
