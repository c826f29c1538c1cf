export const userNotificationType = {
  voucherAwarded: {
    title: 'You have received a voucher',
    descriptionWithExpiration: 'Your voucher of {{amount}} is ready. Use the code {{code}} before {{expirationDate}}.',
    descriptionWithoutExpiration: 'Your voucher of {{amount}} is ready. Use the code {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'You have won a jackpot!',
    description: 'Congratulations! You have won {{amount}} with {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limit changed',
    description: 'Your new {{value}} {{type}} is active.',
    descriptionWithPeriod: 'Your new {{value}} {{period}} {{type}} is active.',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limit removed',
    description: 'Your {{type}} has been removed.',
    descriptionWithPeriod: 'Your {{period}} {{type}} has been removed.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Limit change declined',
    description: 'Your request to change your {{type}} was declined. Your current limit has not changed.',
    descriptionWithPeriod:
      'Your request to change your {{period}} {{type}} was declined. Your current limit has not changed.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Limit removal declined',
    description: 'Your request to remove your {{type}} was declined. The limit stays active.',
    descriptionWithPeriod: 'Your request to remove your {{period}} {{type}} was declined. The limit stays active.',
  },
  userLimitSetToDefault: {
    title: 'Limit set to default',
    description: 'The default {{value}} {{type}} now applies to your account.',
    descriptionWithPeriod: 'The default {{value}} {{period}} {{type}} now applies to your account.',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'You have won a tournament prize',
    monetaryPrizeDescription:
      'You finished number {{tournamentRank}} in {{tournamentName}} and won {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'You finished number {{tournamentRank}} in {{tournamentName}} and won this prize: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'You finished number {{tournamentRank}} in {{tournamentName}} and won {{winAmountWithdrawable}} and this prize: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'You have won a tournament prize',
    monetaryPrizeDescription:
      'You finished number {{tournamentRank}} in {{tournamentName}} and won {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'You finished number {{tournamentRank}} in {{tournamentName}} and won this prize: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'You finished number {{tournamentRank}} in {{tournamentName}} and won {{winAmountWithdrawable}} and this prize: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'You have unlocked a shop item',
    descriptionWithExpiration: 'You can get {{itemTitle}} in the {{loyaltyshopName}} until {{expiryDate}}.',
    descriptionWithoutExpiration: 'You can now get {{itemTitle}} in the {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} for you',
    description: 'You have received {{amount}} {{moneyVaultTokensName}}. Use them to try and open a vault.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'You have earned {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'You have received {{spendableAmount}} {{loyaltySpendablePointName}}. Spend it in the {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'You have received {{spendableAmount}} {{loyaltySpendablePointsName}}. Spend them in the {{loyaltyshopName}}.',
    statusPointsTitle: 'You have earned {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'You have received {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'You have received {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'You have earned {{loyaltySpendablePointsName}} and {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'You have received {{spendableAmount}} {{loyaltySpendablePointName}} to spend in the {{loyaltyshopName}} and {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'You have received {{spendableAmount}} {{loyaltySpendablePointsName}} to spend in the {{loyaltyshopName}} and {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Financial verification approved',
    description: 'Your financial verification has been approved.',
    descriptionWithNetDepositLimit:
      'Your financial verification has been approved. Your net deposit limit is now {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Financial verification declined',
    description: 'Your financial verification has been declined. Reason: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Your {{missionFeatureName}} has started',
    titleWithoutAutoEnroll: 'A new {{missionFeatureName}} is waiting for you',
    descriptionWithAutoEnroll: 'You are taking part in {{missionName}}. Complete it before {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'You are taking part in {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Start {{missionName}} and complete it before {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'You can start {{missionName}} now.',
  },
  boosterPackMissionTierReached: {
    title: 'You have reached a new level in your {{missionFeatureName}}',
    titleLastTier: 'You have completed your {{missionFeatureName}}',
    description: 'You have reached a new level in {{missionName}}. Collect your reward before {{expiryDate}}.',
    descriptionLastTier:
      'You have reached the last level of {{missionName}}. Collect your reward before {{expiryDate}}.',
    descriptionWithoutExpiration: 'Your reward for {{missionName}} is ready to collect.',
    descriptionWithAutoClaimReward:
      'You have reached the last level of {{missionName}}. Your reward has been added to your account.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'You have completed a step of your {{missionFeatureName}}',
    description: 'Collect your reward for this step of {{missionName}} before {{expiryDate}}.',
    descriptionWithoutExpiration: 'Your reward for this step of {{missionName}} is ready to collect.',
    descriptionWithAutoClaimReward: 'Your reward for this step of {{missionName}} has been added to your account.',
  },
  boosterPackAwarded: {
    title: 'You have received a new {{boosterPackFeatureName}}',
    description: 'Open {{boosterPackName}} before {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'You have received a deposit bonus',
    description: '{{name}}: get {{percentage}} extra on your deposit, up to {{limit}}. Valid until {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'You have received a bonus',
    description:
      '{{name}}: {{amount}} bonus money with a playthrough requirement of {{playthrough}}x. Valid until {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} for you',
    description: 'You have received {{name}}. Rewards you can choose: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'You have received {{name}}. Rewards you can choose: {{maximumClaimableActions}}. Valid until {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Welcome! Your {{actionBundleName}} is ready',
    description: 'Open your {{actionBundleName}}. Rewards you can choose: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Open your {{actionBundleName}} before {{expirationDate}}. Rewards you can choose: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Net deposit limit changed',
    description: 'Your new {{value}} {{period}} net deposit limit is active.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Net deposit limit change declined',
    description:
      'Your request to change your {{period}} net deposit limit was declined. Your current limit has not changed.',
  },
  sportsBonusAwarded: {
    title: 'New for you: {{sportBonusType}}',
    description: '{{bonusCampaignName}}: your {{sportBonusType}} is valid until {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} is ready to claim',
    description: 'Go to your sports promotions to claim {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'You have received a new {{sportsBoostedAccountName}}',
    description: 'Your {{sportsBoostedAccountName}} is valid until {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Your {{sportsBoostedAccountName}} is ready to claim',
    description: 'Go to your sports promotions to claim your {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Document declined',
    description: {
      creditCard: 'We could not accept the document for your credit card. Reason: {{reason}}',
      bankAccount: 'We could not accept the document for your bank account. Reason: {{reason}}',
      skrill: 'We could not accept the document for your Skrill account. Reason: {{reason}}',
      neteller: 'We could not accept the document for your Neteller account. Reason: {{reason}}',
      payPal: 'We could not accept the document for your PayPal account. Reason: {{reason}}',
      paysafeCard: 'We could not accept the document for your Paysafecard account. Reason: {{reason}}',
      rapidTransfer: 'We could not accept the document for your Rapid Transfer account. Reason: {{reason}}',
      default: 'We could not accept the document for your payment details. Reason: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Balance limit reached',
    description:
      'You have reached your balance limit. Money above this limit is withdrawn to your bank account automatically.',
    descriptionBlocksPlay: 'Your balance is above your balance limit. Request a withdrawal to continue playing.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} is active',
        description: '{{boostName}} boosts your winnings by {{multiplierPercentage}} until {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} You have received a new {{boostFeatureName}}',
        description: 'Activate {{boostName}} before {{expiryDate}} to boost your winnings by {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} You have received a new {{boostFeatureName}}',
        description:
          '{{boostName}} boosts your winnings by {{multiplierPercentage}} from {{startDate}} until {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} You have received a new {{boostFeatureName}}',
        description:
          '{{boostName}} boosts your winnings by {{multiplierPercentage}} from {{startDate}} until {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}} and an extra reward: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}} and an extra reward: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}} and an extra reward: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Your {{boostFeatureName}} has paid out',
        description: '{{boostName}} has paid out {{amount}} and an extra reward: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} active',
        description:
          'Your {{cashbackType}} is active for {{duration}}. You can follow it under {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} for you',
        description: 'Activate your {{cashbackType}} before {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} for you',
        description:
          'Your {{cashbackType}} starts on {{startDate}} and lasts {{duration}}. You can follow it under {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} for you',
        description:
          'Your {{cashbackType}} starts on {{startDate}} and lasts {{duration}}. You can follow it under {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out {{amount}} in cash. See the details under {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out a voucher of {{amount}}. See the details under {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out a bonus of {{amount}}. See the details under {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description: 'Your {{cashbackType}} has paid out {{amount}}. See the details under {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out {{amount}} in cash and an extra reward: {{rewardActionName}}. See the details under {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out a voucher of {{amount}} and an extra reward: {{rewardActionName}}. See the details under {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out a bonus of {{amount}} and an extra reward: {{rewardActionName}}. See the details under {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} paid out',
        description:
          'Your {{cashbackType}} has paid out {{amount}} and an extra reward: {{rewardActionName}}. See the details under {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'You have received {{freeSpinsName}}',
        description:
          'Spin as often as you can at {{stakePerSpin}} per spin until the countdown ends. Valid until {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'You have received {{freeSpinsName}}',
        description: 'You have a budget of {{totalValue}} for your {{freeSpinsName}}. Valid until {{expirationDate}}.',
      },
      freeChips: {
        title: 'You have received {{freeSpinsTypeFreeChips}}',
        description: 'Your {{freeSpinsTypeFreeChips}} are worth {{stakePerSpin}} each. Valid until {{expirationDate}}.',
      },
      freeSpins: {
        title: 'You have received {{freeSpinsName}}',
        description: 'Your {{freeSpinsName}} are worth {{stakePerSpin}} each. Valid until {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'You have received {{freeSpinsTypeBonusRounds}}',
        description:
          'Play your {{freeSpinsTypeBonusRounds}} at a stake of {{stakePerSpin}}. Valid until {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Your {{freeSpinsName}} are ready to claim',
        description:
          'Claim your {{freeSpinsName}} before {{expirationDate}} and spin at {{stakePerSpin}} per spin until the countdown ends.',
      },
      flexibleFreeSpins: {
        title: 'Your {{freeSpinsName}} are ready to claim',
        description: 'Claim your {{freeSpinsName}} with a budget of {{totalValue}} before {{expirationDate}}.',
      },
      freeChips: {
        title: 'Your {{freeSpinsTypeFreeChips}} are ready to claim',
        description: 'Claim your {{freeSpinsTypeFreeChips}} of {{stakePerSpin}} each before {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Your {{freeSpinsName}} are ready to claim',
        description: 'Claim your {{freeSpinsName}} of {{stakePerSpin}} each before {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Your {{freeSpinsTypeBonusRounds}} are ready to claim',
        description:
          'Claim your {{freeSpinsTypeBonusRounds}} at a stake of {{stakePerSpin}} before {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verify your identity',
        description:
          'The Dutch gambling regulator requires us to verify your identity. Verify it now to continue playing.',
      },
      bGC: {
        title: 'Verify your identity',
        description: 'We are required by law to verify your identity. Verify it now to continue playing.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Financial verification received',
    description: 'We are reviewing your financial documents. We will let you know once we have made a decision.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Financial verification in progress',
    description: 'Your financial documents are being checked. We will let you know once a decision has been made.',
  },
  riskFreeBetAwarded: {
    title: 'You have received a bet with your stake back if you lose',
    description: 'Place your bet: if you lose, you get your stake back.',
  },
  userVerificationNeeded: {
    title: 'Verification needed',
    description: 'We need to verify your details. Upload the documents we ask for under verifications.',
  },
  identityDocumentDeclined: {
    title: 'Identity document declined',
    description: 'We could not accept your identity document. Verify your identity again.',
  },
  domicileDocumentDeclined: {
    title: 'Proof of residence declined',
    description: 'We could not accept your proof of residence. Upload another document.',
  },
  bankAccountDocumentDeclined: {
    title: 'Bank account document declined',
    description: 'We could not accept the document for your bank account. Upload another document.',
  },
  userRegistrationCompleted: {
    title: 'Welcome!',
    description: 'Your registration is complete. Have fun, and always play responsibly.',
  },
  regulatoryChanges1June2019: {
    title: 'New gambling rules from 1 June 2019',
    description: 'The rules for online gambling changed on 1 June 2019. Contact support if you have any questions.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Time for a new password',
    description: 'You have not changed your password for a year. Change it to keep your account safe.',
  },
  availablePromotionAwarded: {
    title: 'New promotion available',
    description: 'A new promotion has been added to your account.',
  },
  claimablePromotionAwarded: {
    title: 'New promotion to claim',
    description: 'A new promotion is waiting for you. Make a deposit to claim it.',
  },
  financialVerificationRequired: {
    title: 'Financial verification needed',
    description: 'We need to verify your financial situation. Upload your documents under verifications.',
  },
  addictionCategoryChanged: {
    title: 'We have noticed a change in how you play',
    description: 'Gambling should stay fun. Take a look at your limits or take a playing break if you need one.',
  },
  maxLimitSet: {
    title: 'Maximum limit set',
    description: 'A maximum now applies to your limit. You cannot set a limit above it.',
  },
  maxLimitExpired: {
    title: 'Maximum limit ended',
    description: 'The maximum that applied to your limit has ended. Check whether your limit still suits you.',
  },
  actionTriggerTriggered: {
    title: 'You have received a reward',
    description: 'A new reward has been added to your account.',
  },
  voluntaryPgsiTest: {
    title: 'How do you play?',
    description: 'Take the PGSI self-test on our website to find out where you stand. It is voluntary.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Automatic withdrawal failed',
    description: 'We could not withdraw the amount above your balance limit. Request a withdrawal yourself.',
  },
  continuedAddictionRiskDetected: {
    title: 'We are concerned about how you play',
    description:
      'The way you play still shows signs of a gambling problem. Take a playing break or contact support: we are here to help.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Your next bonus is active',
    description: 'The next bonus in your queue has been activated.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'A bonus has expired',
    description: 'A bonus in your queue has expired and can no longer be used.',
  },
  netLossThresholdExceeded: {
    title: 'You are on a playing break',
    description_one:
      'Your losses have passed a limit that is there to protect you. Your {{playingBreakDays}}-day playing break has started.',
    description_other:
      'Your losses have passed a limit that is there to protect you. Your {{playingBreakDays}}-day playing break has started.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'You have received a tournament ticket',
    description: 'Use your ticket to enter a tournament.',
  },
} as const
