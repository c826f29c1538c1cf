export const freeSpins = {
  playNowButton: 'Gioca ora',
  spinsTab: 'Giri',
  winsTab: 'Vincite',
  winsEmptyStateTitle: 'Ancora nessuna vincita',
  awardedTitle: 'Gira e vinci',
  readyToBeClaimedTitle: 'Da riscattare',
  claimButton: 'Riscatta',
  spinsExpireLabel: 'I tuoi giri scadono tra',
  header: 'Per te: {{freeSpinsName}}',
  caption:
    'Puoi usare {{freeSpinsName}} in un solo gioco o in tutti i giochi di un fornitore. Gira e vinci senza spendere nulla.',
  emptyStateTitle: 'Al momento non ci sono {{freeSpinsName}}',
  errorStateHeader: 'Impossibile caricare {{freeSpinsName}}',
  errorStateInformationText:
    "Qualcosa è andato storto durante il caricamento di {{freeSpinsName}}. Riprova più tardi o contatta l'assistenza.",
  emptyStateDescription:
    'Acquista {{freeSpinsName}} nel negozio {{loyaltyProgramName}} per ottenere di più dal tuo gioco.',
  claimSuccessMessage: 'Hai riscattato {{freeSpinsName}}: è tutto pronto per giocare.',
  claimErrorMessage: 'Al momento non puoi riscattare {{freeSpinsName}}. Riprova più tardi.',
  availableSoonStampLabel: 'Presto disponibile',
  generalInformationTitle: 'Informazioni generali',
  timingTitle: 'Date e durata',
  usedLabel: 'Usati:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Tempo rimasto per attivare',
  timeLeftLabel: 'Tempo rimasto',
  durationLabel: 'Durata',
  flexibleBudget: 'Budget di {{totalValue}}',
  notAllowed: {
    title: 'Promozioni non disponibili per il tuo conto gioco',
    description:
      "Questa pagina non è disponibile perché non ti è consentito ricevere promozioni. Se hai domande, contatta l'assistenza.",
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valore: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Valore: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valore: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Giri illimitati a {{stakePerSpin}} per {{countdownDurationInSeconds}} secondi',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: budget di {{totalValue}}',
      caption: 'Valore: budget di {{totalValue}}',
    },
  },
}
