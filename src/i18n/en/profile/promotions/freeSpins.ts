export const freeSpins = {
  playNowButton: 'Play now',
  spinsTab: 'Spins',
  winsTab: 'Wins',
  winsEmptyStateTitle: 'No wins yet',
  awardedTitle: 'Spin and win',
  readyToBeClaimedTitle: 'Ready to collect',
  claimButton: 'Claim',
  spinsExpireLabel: 'Your spins expire in',
  header: 'My {{freeSpinsName}}',
  caption:
    'Your {{freeSpinsName}} are valid for one game or for all games of a provider. Spin and win without spending anything.',
  emptyStateTitle: 'No {{freeSpinsName}}',
  errorStateHeader: 'Failed to load your {{freeSpinsName}}',
  errorStateInformationText:
    'Something went wrong while loading your {{freeSpinsName}}. Try again later or contact support.',
  emptyStateDescription: 'Buy {{freeSpinsName}} in the {{loyaltyProgramName}} shop to get more out of your play.',
  claimSuccessMessage: 'Your {{freeSpinsName}} have been claimed and are ready to use.',
  claimErrorMessage: 'Your {{freeSpinsName}} cannot be claimed right now. Try again later.',
  availableSoonStampLabel: 'Available soon',
  generalInformationTitle: 'General information',
  timingTitle: 'Timing',
  usedLabel: 'Used:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Time left to activate',
  timeLeftLabel: 'Time left',
  durationLabel: 'Duration',
  flexibleBudget: '{{totalValue}} budget',
  notAllowed: {
    title: 'Promotions unavailable for your account',
    description:
      'This page is not available to you because you are not allowed to receive promotions. Feel free to contact support if you have any questions.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Value: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Value: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Value: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Unlimited spins at {{stakePerSpin}} for {{countdownDurationInSeconds}} seconds',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{totalValue}} budget',
      caption: 'Value: {{totalValue}} budget',
    },
  },
} as const
