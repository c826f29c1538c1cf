export const sessionDetails = {
  title: 'Le tue attività',
  errorStateHeader: 'Impossibile caricare le tue attività',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento dei dati della sessione attuale. Riprova più tardi o contatta l'assistenza.",
  overviewTitle: 'Panoramica delle attività del tuo conto gioco',
  currentBalanceLabel: 'Saldo attuale',
  startBalanceLabel: "Saldo al momento dell'accesso",
  totalBetsLabel: "Puntate totali dall'accesso",
  totalProfitLossLabel: "Vincita o perdita totale dall'accesso",
  lastUpdatedLabel: 'Ultimo aggiornamento: {{dateUpdate}}',
  pastMonthsOverviewLabel:
    'Per rivedere le transazioni degli ultimi 12 mesi, vai alla <a>cronologia delle transazioni</a>.',
  helpLabel: 'Per aiuto e consigli sul gioco responsabile, visita la nostra <a>pagina sul gioco responsabile</a>.',
}
