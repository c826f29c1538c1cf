export const permissions = {
  title: '{{tenantName}} features',
  description: 'Choose the features you want to use. You can opt in or out whenever you like.',
  enableAllButton: 'Enable all features',
  termsAndConditions: 'Terms and conditions',
  manageOptInPermissionsButton: 'Manage opt-in permissions',
  goBackButton: 'Go back',
  loyaltyOptIn: {
    title: '{{loyaltyProgramName, capitalize}}',
    description:
      'Join {{loyaltyProgramName}}, the loyalty programme of {{tenantName}}. Every cash bet earns you {{loyaltySpendablePointsName}} and raises your {{statusPointsName}}. Reach higher ranks, win better rewards and get discounts in the {{loyaltyshopName}}.',
    featureLockedTitle: 'Feature locked by your opt-in choices',
    featureLockedDescriptionLabel:
      'You have not opted in to this feature. Enable it to discover new ways to have fun at {{tenantName}}.',
  },
  splashOptIn: {
    title: '{{splashQuizName, capitalize}}',
    description: 'Complete the {{splashQuizName}} and win prizes along the way. Check it out now.',
    featureLockedTitle: '{{splashQuizName, capitalize}} locked',
    featureLockedDescriptionLabel:
      'The {{splashQuizName}} is locked by your opt-in choices. You can enable it in your opt-in permissions.',
  },
  moneyVaultOptIn: {
    title: 'Money vault',
    featureLockedDescriptionLabel:
      'The money vault is locked by your opt-in choices. You can enable it in your opt-in permissions.',
    featureLockedTitle: 'Feature locked by your opt-in choices',
    description:
      'Use your {{moneyVaultTokensName}} to crack the code of one of the safes. The bigger the vault, the bigger the prize.',
  },
  operatorJackpotOptIn: {
    title: 'Jackpots',
    description:
      'Play your favourite game at any stake for a chance to win one of the jackpots. Read more on the jackpot information page.',
    featureLockedTitle: 'Jackpots locked',
    featureLockedDescriptionLabel:
      'This feature is locked by your opt-in choices. You can enable it in your opt-in permissions.',
  },
  notAllowed: {
    title: 'Promotions unavailable for your account',
    description:
      'This page is not available to you because you are not allowed to receive promotions. Feel free to contact support if you have any questions.',
  },
} as const
