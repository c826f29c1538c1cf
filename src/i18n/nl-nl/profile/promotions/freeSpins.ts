export const freeSpins = {
  playNowButton: 'Nu spelen',
  spinsTab: 'Spins',
  winsTab: 'Winsten',
  winsEmptyStateTitle: 'Nog geen winsten',
  awardedTitle: 'Spin en win',
  readyToBeClaimedTitle: 'Klaar om te claimen',
  claimButton: 'Claimen',
  spinsExpireLabel: 'Je spins verlopen over',
  header: 'Mijn {{freeSpinsName}}',
  caption:
    'Je {{freeSpinsName}} zijn geldig voor één spel of voor alle spellen van een aanbieder. Spin en win zonder iets uit te geven.',
  emptyStateTitle: 'Geen {{freeSpinsName}}',
  errorStateHeader: 'Het laden van je {{freeSpinsName}} is mislukt',
  errorStateInformationText:
    'Er is iets misgegaan tijdens het laden van je {{freeSpinsName}}. Probeer het later nog eens of neem contact op met de klantenservice.',
  emptyStateDescription: 'Koop {{freeSpinsName}} in de shop van {{loyaltyProgramName}} om meer uit je spel te halen.',
  claimSuccessMessage: 'Je {{freeSpinsName}} zijn geclaimd en klaar voor gebruik.',
  claimErrorMessage: 'Je {{freeSpinsName}} kunnen nu niet worden geclaimd. Probeer het later nog eens.',
  availableSoonStampLabel: 'Binnenkort',
  generalInformationTitle: 'Algemene informatie',
  timingTitle: 'Timing',
  usedLabel: 'Gebruikt:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Te activeren binnen',
  timeLeftLabel: 'Resterende tijd',
  durationLabel: 'Duur',
  flexibleBudget: 'Budget van {{totalValue}}',
  notAllowed: {
    title: 'Promoties niet beschikbaar voor je account',
    description:
      'Deze pagina is niet beschikbaar voor jou omdat je geen promoties mag ontvangen. Neem gerust contact op met de klantenservice als je vragen hebt.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Waarde: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Waarde: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Waarde: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: '{{countdownDurationInSeconds}} seconden lang onbeperkt spins van {{stakePerSpin}}',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: budget van {{totalValue}}',
      caption: 'Waarde: budget van {{totalValue}}',
    },
  },
}
