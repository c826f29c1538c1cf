export const closeAccount = {
  depositLimitCardTitle: 'Limite di deposito',
  depositLimitCardDescription: 'Imposta un limite di deposito per tenere sotto controllo le tue spese.',
  depositLimitCardButton: 'Imposta un limite',
  playingBreakCardTitle: 'Una pausa dal gioco',
  playingBreakCardDescription: "Scegli per quanto tempo vuoi bloccare l'accesso al tuo profilo.",
  playingBreakCardButton: 'Fai una pausa',
  bulletList: {
    loyalty: 'Perderai il tuo livello fedeltà.',
    login: 'Non potrai più accedere a questo conto gioco.',
    balance: 'Perderai tutto il denaro rimasto sul tuo conto gioco.',
    transactionHistory: 'Perderai la cronologia delle transazioni.',
    registration: 'Per giocare di nuovo con noi dovrai aprire un nuovo conto gioco.',
  },
  withdrawBalanceInformationText:
    'Dopo la chiusura non potrai più usare il denaro rimasto sul tuo conto gioco. Prima di chiuderlo, ti consigliamo vivamente di <a>prelevare tutto il saldo</a>. <strong>Non sarà possibile ripristinare o riattivare il tuo conto gioco</strong>: pensaci bene.',
  subtitle: 'Stai per chiudere il tuo conto gioco!',
  description:
    'Preferisci pensarci ancora? Questi due strumenti possono aiutarti senza che tu debba chiudere il profilo:',
  confirmationSentence: 'Voglio chiudere il mio conto gioco',
  confirmationInformationText:
    'Per confermare la chiusura del tuo conto gioco, scrivi qui sotto "{{confirmationSentence}}". La chiusura ha effetto immediato e non potrai più accedere.',
  confirmationSentenceInputLabel: 'Conferma',
  closeAccountButton: 'Chiudi il mio conto gioco',
  keepMyAccountOpenButton: 'Mantieni aperto il conto gioco',
  contactSupportButton: "Contatta l'assistenza per la chiusura",
  closeAccountSuccessMessage: 'Il tuo conto gioco è stato chiuso.',
  confirmationSentenceRequiredErrorMessage: 'Scrivi la frase per confermare',
  confirmationSentenceNotMatchedErrorMessage: 'La conferma deve corrispondere a "{{confirmationSentence}}"',
}
