export const financial = {
  verificationStatusLabel: 'Stato della verifica:',
  informationHeader: "Come si scarica l'accertamento definitivo?",
  informationDescription:
    'Carica il tuo accertamento definitivo ("Definitieve aanslag") del fisco olandese. È l\'unico documento che accettiamo. Mostra il tuo nome, il tuo reddito e le tue imposte. Non ci serve sapere da dove proviene il tuo reddito. Il nostro personale esaminerà il documento quasi subito o, al più tardi, entro 1 o 2 giorni lavorativi.',
  updateButton: 'Invia',
  watchVideoButton: 'Guarda il video',
  uploadVerificationFileSuccessMessage:
    'La tua verifica finanziaria è stata inviata. Attendi mentre esaminiamo i tuoi documenti.',
  uploadTitle: 'Carica i documenti finanziari',
  filePickerTitle: 'Verifica finanziaria',
  filePickerCaption: "Scegli un'immagine",
  errorStateHeader: 'Impossibile caricare il video sulla verifica',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento del video sulla verifica. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  pageInfo: "Hai già l'accertamento definitivo? <a>Caricalo qui</a>.",
  step1: {
    title: 'Passaggio 1: accedi a Mijn Belastingdienst',
    item1: 'Visita il sito: ',
    item2: 'Accedi con il tuo DigiD.',
  },
  step2: {
    title: 'Passaggio 2: apri la tua dichiarazione dei redditi',
    item1:
      'Nel menu in alto, scegli "Belastingzaken" (questioni fiscali) e poi "Inkomstenbelasting" (imposta sul reddito). Di solito è la prima opzione.',
    item2: "Tocca l'anno per cui è disponibile un accertamento definitivo. Scegli sempre la versione più recente.",
  },
  step3: {
    title: 'Passaggio 3: scarica il tuo accertamento definitivo',
    item1:
      'Scegli il documento "Definitieve aanslag" (accertamento definitivo) di quell\'anno con "Belastingdienst" come mittente.',
    item2:
      'Si apre una nuova pagina. Tocca di nuovo il nome del file e salva il documento. Su un telefono, condividi il documento e salvalo nei tuoi file.',
    item3: 'Carica il documento in fondo a questa pagina.',
  },
  noteCannotUploadTitle: 'Non è possibile caricare documenti',
  cannotUploadUntilErrorMessage:
    'Non puoi caricare documenti per questo motivo: {{reason}} Riprova con un nuovo documento dopo il {{date}}.',
  cannotUploadErrorMessage: 'Non puoi caricare questo documento per questo motivo: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Si è verificato un errore. Riprova più tardi.',
    noUploadNeeded: 'Al momento non servono documenti.',
    cooldownNotPassed: 'Il periodo di attesa non è ancora terminato.',
    verificationTypeNotEnabled: 'Questo tipo di verifica non è attivo.',
    userVerificationStatusInvalid: 'Lo stato della tua verifica non consente di caricare documenti.',
    uploadVerificationFileDataInvalid: 'Il file non è valido.',
    verificationFileTypeNotAllowed: 'Questo tipo di file non è consentito.',
    mimeTypeNotAllowed: 'Questo formato di file non è consentito.',
    maxAmountOfDocumentsReached: 'Hai raggiunto il numero massimo di documenti.',
  },
  noteTitle: 'Nota bene:',
  noteDescription:
    'Non possiamo accettare un attestato di reddito registrato né una dichiarazione dei redditi presentata.',
}
