export const currentBankAccount = {
  header: 'Imposta il tuo conto bancario attuale',
  informationText: 'Scegli il conto bancario da mostrare come principale per depositi e prelievi.',
  addNewBankAccountButton: 'Aggiungi un conto bancario',
  confirmationOkayButton: 'OK',
  confirmationCancelButton: 'Annulla',
  errorStateTitle: 'Impossibile caricare i conti bancari',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento dei conti bancari. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  errors: {
    invalidIban: 'Questo IBAN non è valido o il suo Paese non è supportato.',
    missingBankAccountId: "Manca l'ID del conto bancario.",
    invalidAccountHolderName: 'Il nome del titolare non è valido.',
    noUserVerification: 'Mancano i documenti per la tua verifica.',
    missingArchiveReason: 'Manca il motivo della rimozione del conto bancario.',
    currentBankAccount: 'Questo è già il tuo conto bancario attuale.',
  },
  updateMainBankAccountErrorMessage:
    "Qualcosa è andato storto durante l'aggiornamento del tuo conto bancario principale. Riprova o contatta l'assistenza.",
  updateMainBankAccountSuccessMessage: 'Il tuo conto bancario principale è stato aggiornato.',
  addNewBankAccountErrorMessage:
    "Qualcosa è andato storto durante l'aggiunta del tuo conto bancario. Riprova o contatta l'assistenza.",
  noteTitle: 'Nota bene: ',
  displayedAsMainNoteBody: 'Questo conto bancario sarà mostrato come principale per depositi e prelievi.',
  depositToConfirmNoteBody:
    'Il primo deposito da questo conto bancario lo conferma. Non puoi prelevare su conti bancari non confermati.',
  makeDepositButton: 'Effettua un deposito',
  bankAccountNotVerifiedNoteBody:
    'Il tuo conto bancario attuale non è verificato. Effettua un deposito da {{iban}} per confermarlo: accettiamo depositi solo da questo IBAN. Devi aggiornare i tuoi dati bancari?',
  visitBankAccountSettingsButton: 'Controlla il conto bancario',
  visitPaymentCredentialsButton: 'Controlla i dati di pagamento',
  confirmationAlertTitle: 'Imposta {{iban}} come conto bancario attuale',
  confirmationAlertDescription:
    'Stai per cambiare il tuo conto bancario principale in <b>{{iban}}</b>. Sarà mostrato come principale per depositi e prelievi.',
}
