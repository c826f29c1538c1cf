export const freeSpins = {
  playNowButton: 'Jetzt spielen',
  spinsTab: 'Spins',
  winsTab: 'Gewinne',
  winsEmptyStateTitle: 'Noch keine Gewinne',
  awardedTitle: 'Drehen und gewinnen',
  readyToBeClaimedTitle: 'Zum Abholen bereit',
  claimButton: 'Abholen',
  spinsExpireLabel: 'Deine Spins laufen ab in',
  header: 'Meine {{freeSpinsName}}',
  caption:
    'Deine {{freeSpinsName}} gelten für ein Spiel oder für alle Spiele eines Anbieters. Dreh und gewinne, ohne etwas auszugeben.',
  emptyStateTitle: 'Keine {{freeSpinsName}}',
  errorStateHeader: 'Deine {{freeSpinsName}} konnten nicht geladen werden',
  errorStateInformationText:
    'Wir konnten deine {{freeSpinsName}} nicht laden. Versuch es später noch einmal oder wende dich an den Support.',
  emptyStateDescription: 'Im Shop von {{loyaltyProgramName}} kannst du {{freeSpinsName}} kaufen.',
  claimSuccessMessage: 'Du hast deine {{freeSpinsName}} abgeholt und kannst sie jetzt nutzen.',
  claimErrorMessage: 'Du kannst deine {{freeSpinsName}} gerade nicht abholen. Versuch es später noch einmal.',
  availableSoonStampLabel: 'Bald verfügbar',
  generalInformationTitle: 'Allgemeine Informationen',
  timingTitle: 'Zeitraum',
  usedLabel: 'Genutzt:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Zeit zum Aktivieren',
  timeLeftLabel: 'Verbleibende Zeit',
  durationLabel: 'Dauer',
  flexibleBudget: '{{totalValue}} Budget',
  notAllowed: {
    title: 'Aktionen für dein Konto nicht verfügbar',
    description:
      'Diese Seite ist für dich nicht verfügbar, weil du keine Aktionen erhalten darfst. Bei Fragen hilft dir der Support gern weiter.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Wert: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Wert: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Wert: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Unbegrenzte Spins zu {{stakePerSpin}} für {{countdownDurationInSeconds}} Sekunden',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{totalValue}} Budget',
      caption: 'Wert: {{totalValue}} Budget',
    },
  },
} as const
