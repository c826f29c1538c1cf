export const freeSpins = {
  playNowButton: 'Spil nu',
  spinsTab: 'Spins',
  winsTab: 'Gevinster',
  winsEmptyStateTitle: 'Ingen gevinster endnu',
  awardedTitle: 'Spin og vind',
  readyToBeClaimedTitle: 'Klar til at blive hentet',
  claimButton: 'Hent',
  spinsExpireLabel: 'Dine spins udløber om',
  header: 'Mine {{freeSpinsName}}',
  caption:
    'Dine {{freeSpinsName}} gælder til ét spil eller til alle spil fra en udvikler. Spin og vind uden at bruge penge.',
  emptyStateTitle: 'Ingen {{freeSpinsName}}',
  errorStateHeader: 'Kunne ikke indlæse dine {{freeSpinsName}}',
  errorStateInformationText:
    'Noget gik galt, da dine {{freeSpinsName}} skulle indlæses. Prøv igen senere, eller kontakt kundeservice.',
  emptyStateDescription: 'Køb {{freeSpinsName}} i {{loyaltyProgramName}}-butikken, og få mere ud af dit spil.',
  claimSuccessMessage: 'Du har hentet dine {{freeSpinsName}}, og de er klar til brug.',
  claimErrorMessage: 'Du kan ikke hente dine {{freeSpinsName}} lige nu. Prøv igen senere.',
  availableSoonStampLabel: 'Snart tilgængelig',
  generalInformationTitle: 'Generelle oplysninger',
  timingTitle: 'Tidspunkter',
  usedLabel: 'Brugt:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Tid tilbage til at aktivere',
  timeLeftLabel: 'Tid tilbage',
  durationLabel: 'Varighed',
  flexibleBudget: 'Budget på {{totalValue}}',
  notAllowed: {
    title: 'Tilbud er ikke tilgængelige for din konto',
    description:
      'Du har ikke adgang til denne side, fordi du ikke kan modtage tilbud. Kontakt gerne kundeservice, hvis du har spørgsmål.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Værdi: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Værdi: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Værdi: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Ubegrænsede spins på {{stakePerSpin}} i {{countdownDurationInSeconds}} sekunder',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: budget på {{totalValue}}',
      caption: 'Værdi: budget på {{totalValue}}',
    },
  },
}
