export const permissions = {
  title: 'Funzioni di {{tenantName}}',
  description: "Scegli le funzioni che vuoi usare. Puoi aderire o ritirare l'adesione quando vuoi.",
  enableAllButton: 'Attiva tutte le funzioni',
  termsAndConditions: 'Termini e condizioni',
  manageOptInPermissionsButton: 'Gestisci le adesioni',
  goBackButton: 'Indietro',
  loyaltyOptIn: {
    title: '{{loyaltyProgramName, capitalize}}',
    description:
      'Partecipa a {{loyaltyProgramName}}, il programma fedeltà di {{tenantName}}. Ogni puntata con denaro vero ti fa guadagnare {{loyaltySpendablePointsName}} e aumentare {{statusPointsName}}. Raggiungi livelli più alti, ottieni ricompense migliori e sconti in {{loyaltyshopName}}.',
    featureLockedTitle: 'Funzione bloccata dalle tue scelte',
    featureLockedDescriptionLabel:
      'Non hai aderito a questa funzione. Attivala per scoprire nuovi modi di divertirti su {{tenantName}}.',
  },
  splashOptIn: {
    title: '{{splashQuizName, capitalize}}',
    description: 'Completa {{splashQuizName}} e vinci premi lungo il percorso. Scoprilo ora.',
    featureLockedTitle: '{{splashQuizName, capitalize}}: accesso bloccato',
    featureLockedDescriptionLabel:
      'Le tue scelte bloccano {{splashQuizName}}. Puoi attivare questa funzione nelle tue adesioni.',
  },
  moneyVaultOptIn: {
    title: 'Caveau',
    featureLockedDescriptionLabel: 'Le tue scelte bloccano il caveau. Puoi attivarlo nelle tue adesioni.',
    featureLockedTitle: 'Funzione bloccata dalle tue scelte',
    description:
      'Usa {{moneyVaultTokensName}} per scoprire il codice di una delle casseforti. Più grande è il caveau, più grande è il premio.',
  },
  operatorJackpotOptIn: {
    title: 'Jackpot',
    description:
      'Gioca al tuo gioco preferito con qualsiasi puntata per avere la possibilità di vincere uno dei jackpot. Scopri di più nella pagina informativa sui jackpot.',
    featureLockedTitle: 'Jackpot bloccati',
    featureLockedDescriptionLabel: 'Questa funzione è bloccata dalle tue scelte. Puoi attivarla nelle tue adesioni.',
  },
  notAllowed: {
    title: 'Promozioni non disponibili per il tuo conto gioco',
    description:
      "Questa pagina non è disponibile perché non ti è consentito ricevere promozioni. Se hai domande, contatta l'assistenza.",
  },
}
