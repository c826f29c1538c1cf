export const locations = {
  overview: {
    screenTitle: 'Sedi',
    emptyStateTitle: 'Nessuna sede trovata',
    errorStateHeader: 'Impossibile caricare le sedi',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento delle sedi. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  },
  details: {
    addressTitle: 'Indirizzo',
    openingHoursTitle: 'Orari di apertura',
    minimumAgeAndAccessConditionsTitle: 'Età minima e condizioni di accesso',
    canWithdrawOrDepositMoneyStampLabel: 'Depositi e prelievi',
    getDirectionsButton: 'Indicazioni stradali',
    errorStateHeader: 'Impossibile caricare questa sede',
    errorStateInformationText:
      "Qualcosa è andato storto durante il caricamento di questa sede. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  },
}
