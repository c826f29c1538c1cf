export const noInternetConnection = {
  title: 'Nessuna connessione a internet',
  informationText: 'Controlla la connessione. Riprenderemo non appena sarai di nuovo online.',
  reconnectingMessage: 'Riconnessione in corso…',
  toastMessage: 'Sei offline.',
  restoredToastMessage: 'Sei di nuovo online.',
  notSentMessage: "Non c'era connessione, quindi non è stato inviato nulla. Riprova.",
}
