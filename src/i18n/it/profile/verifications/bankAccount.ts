export const bankAccount = {
  addBankAccountDescription:
    "Per aggiungere un nuovo conto bancario, compila i dati qui sotto. Devono corrispondere alla tua carta bancaria o al tuo estratto conto, così possiamo elaborare correttamente la richiesta.\n\nDopo l'invio del modulo, il nostro personale inizierà la verifica in un secondo momento.",
  addBankAccountNote:
    "Il nome del titolare deve essere identico a quello sulla carta bancaria o sull'estratto conto. Dati errati possono ritardare la tua richiesta o farla rifiutare.",
  ibanTextInputLabel: 'Codice IBAN',
  archiveBankAccountDescription:
    'Stai per rimuovere il conto bancario {{bankAccountNumber}}. Spiegaci perché vuoi rimuoverlo.',
  reasonTextInputLabel: 'Motivo',
  archiveBankAccountButton: 'Rimuovi conto bancario',
  archiveBankAccountSuccessMessage: 'Il conto bancario {{bankAccountNumber}} è stato rimosso.',
  archiveMainBankAccountErrorMessage:
    'Questo è il tuo conto bancario principale. Prima imposta un altro conto come principale.',
  accountHolderNameTextInputLabel: 'Titolare',
  addBankAccountButton: 'Aggiungi conto bancario',
  selectionEmptyStateTitle: 'Al momento non servono documenti',
  filePickerTitle: 'Estratto conto bancario',
  filePickerCaption: "Scegli un'immagine",
  updateButton: 'Invia',
  uploadVerificationFileSuccessMessage:
    'La verifica del tuo conto bancario è stata inviata. Attendi mentre esaminiamo i tuoi documenti.',
  cancelButton: 'Annulla',
  informationText:
    'Puoi usare una foto della tua carta bancaria o un certificato di identità bancaria (RIB). Tutti i dati devono essere ben visibili.\r\n\r\nSe usi la carta bancaria, copri il codice CVC.',
  verifyWithBankTitle: 'Verifica con la tua banca',
  instantlyVerifiedText: 'Verifica immediata',
  easyToUseText: 'Facile da usare',
  extraSecureText: 'Ancora più sicuro',
  verifyWithBankButton: 'Verifica con la tua banca',
  addNewBankAccountTitle: 'Aggiungi un conto bancario',
  addNewBankAccountDescription:
    'Aggiungi un nuovo conto bancario confermando la tua identità in modo sicuro. Segui i passaggi per confermare i tuoi dati e collegare il conto.',
  addNewBankAccountButton: 'Aggiungi conto bancario',
}
