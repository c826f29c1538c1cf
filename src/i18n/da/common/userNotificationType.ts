export const userNotificationType = {
  voucherAwarded: {
    title: 'Du har fået en voucher',
    descriptionWithExpiration: 'Din voucher på {{amount}} er klar. Brug koden {{code}} inden {{expirationDate}}.',
    descriptionWithoutExpiration: 'Din voucher på {{amount}} er klar. Brug koden {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Du har vundet en jackpot!',
    description: 'Tillykke! Du har vundet {{amount}} med {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Grænsen er ændret',
    description: 'Fra nu af gælder din nye {{type}}: {{value}}',
    descriptionWithPeriod: 'Fra nu af gælder din nye {{period}}e {{type}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Grænsen er ophævet',
    description: 'Din {{type}} er ophævet.',
    descriptionWithPeriod: 'Din {{period}}e {{type}} er ophævet.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Ændring af grænse afvist',
    description: 'Din anmodning om at ændre din {{type}} er afvist. Din nuværende grænse gælder stadig.',
    descriptionWithPeriod:
      'Din anmodning om at ændre din {{period}}e {{type}} er afvist. Din nuværende grænse gælder stadig.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Ophævelse af grænse afvist',
    description: 'Din anmodning om at ophæve din {{type}} er afvist. Grænsen gælder stadig.',
    descriptionWithPeriod: 'Din anmodning om at ophæve din {{period}}e {{type}} er afvist. Grænsen gælder stadig.',
  },
  userLimitSetToDefault: {
    title: 'Standardgrænsen gælder nu',
    description: 'Standarden gælder nu for din {{type}}: {{value}}',
    descriptionWithPeriod: 'Standarden gælder nu for din {{period}}e {{type}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Du har vundet en turneringspræmie',
    monetaryPrizeDescription:
      'Du blev nummer {{tournamentRank}} i {{tournamentName}} og vandt {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Du blev nummer {{tournamentRank}} i {{tournamentName}} og vandt denne præmie: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Du blev nummer {{tournamentRank}} i {{tournamentName}} og vandt {{winAmountWithdrawable}} og denne præmie: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Du har vundet en turneringspræmie',
    monetaryPrizeDescription:
      'Du blev nummer {{tournamentRank}} i {{tournamentName}} og vandt {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Du blev nummer {{tournamentRank}} i {{tournamentName}} og vandt denne præmie: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Du blev nummer {{tournamentRank}} i {{tournamentName}} og vandt {{winAmountWithdrawable}} og denne præmie: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Du har låst en vare op',
    descriptionWithExpiration: 'Du kan købe {{itemTitle}} i {{loyaltyshopName}} indtil {{expiryDate}}.',
    descriptionWithoutExpiration: 'Du kan nu købe {{itemTitle}} i {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} til dig',
    description: 'Du har fået {{amount}} {{moneyVaultTokensName}}. Brug dem, og prøv at åbne en pengeboks.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Du har optjent {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Du har fået {{spendableAmount}} {{loyaltySpendablePointName}} til at bruge i {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Du har fået {{spendableAmount}} {{loyaltySpendablePointsName}} til at bruge i {{loyaltyshopName}}.',
    statusPointsTitle: 'Du har optjent {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Du har fået {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Du har fået {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Du har optjent {{loyaltySpendablePointsName}} og {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Du har fået {{spendableAmount}} {{loyaltySpendablePointName}} til at bruge i {{loyaltyshopName}} samt {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Du har fået {{spendableAmount}} {{loyaltySpendablePointsName}} til at bruge i {{loyaltyshopName}} samt {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Økonomisk verificering godkendt',
    description: 'Din økonomiske verificering er godkendt.',
    descriptionWithNetDepositLimit:
      'Din økonomiske verificering er godkendt. Din nettoindbetalingsgrænse er nu {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Økonomisk verificering afvist',
    description: 'Din økonomiske verificering er afvist. Årsag: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Du er i gang med {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Der venter {{missionFeatureName}} på dig',
    descriptionWithAutoEnroll: 'Du deltager i {{missionName}}. Gennemfør inden {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Du deltager i {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Start {{missionName}}, og gennemfør inden {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Du kan starte {{missionName}} nu.',
  },
  boosterPackMissionTierReached: {
    title: 'Du har nået et nyt niveau i {{missionFeatureName}}',
    titleLastTier: 'Du har gennemført {{missionFeatureName}}',
    description: 'Du har nået et nyt niveau i {{missionName}}. Hent din belønning inden {{expiryDate}}.',
    descriptionLastTier: 'Du har nået det sidste niveau i {{missionName}}. Hent din belønning inden {{expiryDate}}.',
    descriptionWithoutExpiration: 'Du kan hente din belønning for {{missionName}} nu.',
    descriptionWithAutoClaimReward:
      'Du har nået det sidste niveau i {{missionName}}. Din belønning er sat ind på din konto.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Du har gennemført et trin i {{missionFeatureName}}',
    description: 'Hent din belønning for dette trin i {{missionName}} inden {{expiryDate}}.',
    descriptionWithoutExpiration: 'Du kan hente din belønning for dette trin i {{missionName}} nu.',
    descriptionWithAutoClaimReward: 'Din belønning for dette trin i {{missionName}} er sat ind på din konto.',
  },
  boosterPackAwarded: {
    title: 'Du har fået {{boosterPackFeatureName}}',
    description: 'Åbn {{boosterPackName}} inden {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Du har fået en indbetalingsbonus',
    description:
      '{{name}}: Få {{percentage}} ekstra på din indbetaling, op til {{limit}}. Gælder indtil {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Du har fået en bonus',
    description:
      '{{name}}: {{amount}} i bonuspenge med et gennemspilskrav på {{playthrough}}x. Gælder indtil {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} til dig',
    description: 'Du har fået {{name}}. Antal belønninger, du kan vælge: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Du har fået {{name}}. Antal belønninger, du kan vælge: {{maximumClaimableActions}}. Gælder indtil {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Velkommen! Her er {{actionBundleName}}',
    description: 'Åbn {{actionBundleName}}. Antal belønninger, du kan vælge: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Åbn {{actionBundleName}} inden {{expirationDate}}. Antal belønninger, du kan vælge: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Nettoindbetalingsgrænsen er ændret',
    description: 'Din nye {{period}}e nettoindbetalingsgrænse på {{value}} er aktiv.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Ændring af nettoindbetalingsgrænse afvist',
    description:
      'Din anmodning om at ændre din {{period}}e nettoindbetalingsgrænse er afvist. Din nuværende grænse gælder stadig.',
  },
  sportsBonusAwarded: {
    title: 'Du har fået {{sportBonusType}}',
    description: '{{bonusCampaignName}} ({{sportBonusType}}) gælder indtil {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} kan hentes nu',
    description: 'Gå til dine sportstilbud for at hente {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Du har fået {{sportsBoostedAccountName}}',
    description: 'Du kan bruge {{sportsBoostedAccountName}} indtil {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Du kan hente {{sportsBoostedAccountName}} nu',
    description: 'Gå til dine sportstilbud for at hente {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Dokument afvist',
    description: {
      creditCard: 'Vi kunne ikke godkende dokumentet for dit kreditkort. Årsag: {{reason}}',
      bankAccount: 'Vi kunne ikke godkende dokumentet for din bankkonto. Årsag: {{reason}}',
      skrill: 'Vi kunne ikke godkende dokumentet for din Skrill-konto. Årsag: {{reason}}',
      neteller: 'Vi kunne ikke godkende dokumentet for din Neteller-konto. Årsag: {{reason}}',
      payPal: 'Vi kunne ikke godkende dokumentet for din PayPal-konto. Årsag: {{reason}}',
      paysafeCard: 'Vi kunne ikke godkende dokumentet for din Paysafecard-konto. Årsag: {{reason}}',
      rapidTransfer: 'Vi kunne ikke godkende dokumentet for din Rapid Transfer-konto. Årsag: {{reason}}',
      default: 'Vi kunne ikke godkende dokumentet for dine betalingsoplysninger. Årsag: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Saldogrænsen er nået',
    description: 'Du har nået din saldogrænse. Penge over grænsen udbetales automatisk til din bankkonto.',
    descriptionBlocksPlay: 'Din saldo er over din saldogrænse. Anmod om en udbetaling for at spille videre.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Nu er {{boostFeatureName}} i gang',
        description: '{{boostName}} øger dine gevinster med {{multiplierPercentage}} indtil {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Du har fået {{boostFeatureName}}',
        description:
          'Aktiver {{boostName}} inden {{expiryDate}} for at øge dine gevinster med {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Du har fået {{boostFeatureName}}',
        description:
          '{{boostName}} øger dine gevinster med {{multiplierPercentage}} fra {{startDate}} indtil {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Du har fået {{boostFeatureName}}',
        description:
          '{{boostName}} øger dine gevinster med {{multiplierPercentage}} fra {{startDate}} indtil {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}} og en ekstra belønning: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}} og en ekstra belønning: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}} og en ekstra belønning: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Udbetaling fra {{boostFeatureName}}',
        description: '{{boostName}} har udbetalt {{amount}} og en ekstra belønning: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} i gang',
        description: 'Du har {{cashbackType}} i {{duration}}. Følg med under {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} til dig',
        description: 'Aktiver {{cashbackType}} inden {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} til dig',
        description:
          'Du har {{cashbackType}} fra {{startDate}} og {{duration}} frem. Følg med under {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} til dig',
        description:
          'Du har {{cashbackType}} fra {{startDate}} og {{duration}} frem. Følg med under {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået {{amount}} i kontanter fra {{cashbackType}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået en voucher på {{amount}} fra {{cashbackType}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået en bonus på {{amount}} fra {{cashbackType}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description: 'Du har fået {{amount}} fra {{cashbackType}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået {{amount}} i kontanter fra {{cashbackType}} og en ekstra belønning: {{rewardActionName}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået en voucher på {{amount}} fra {{cashbackType}} og en ekstra belønning: {{rewardActionName}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået en bonus på {{amount}} fra {{cashbackType}} og en ekstra belønning: {{rewardActionName}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} udbetalt',
        description:
          'Du har fået {{amount}} fra {{cashbackType}} og en ekstra belønning: {{rewardActionName}}. Se detaljerne under {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Du har fået {{freeSpinsName}}',
        description:
          'Spin alt det, du kan nå, med {{stakePerSpin}} pr. spin, indtil nedtællingen slutter. Gælder indtil {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Du har fået {{freeSpinsName}}',
        description: 'Du har et budget på {{totalValue}} til dine {{freeSpinsName}}. Gælder indtil {{expirationDate}}.',
      },
      freeChips: {
        title: 'Du har fået {{freeSpinsTypeFreeChips}}',
        description:
          'Hver af dine {{freeSpinsTypeFreeChips}} er {{stakePerSpin}} værd. Gælder indtil {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Du har fået {{freeSpinsName}}',
        description: 'Hver af dine {{freeSpinsName}} er {{stakePerSpin}} værd. Gælder indtil {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Du har fået {{freeSpinsTypeBonusRounds}}',
        description:
          'Spil dine {{freeSpinsTypeBonusRounds}} med en indsats på {{stakePerSpin}}. Gælder indtil {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Du kan hente dine {{freeSpinsName}} nu',
        description:
          'Hent dine {{freeSpinsName}} inden {{expirationDate}}, og spin med {{stakePerSpin}} pr. spin, indtil nedtællingen slutter.',
      },
      flexibleFreeSpins: {
        title: 'Du kan hente dine {{freeSpinsName}} nu',
        description: 'Hent dine {{freeSpinsName}} med et budget på {{totalValue}} inden {{expirationDate}}.',
      },
      freeChips: {
        title: 'Du kan hente dine {{freeSpinsTypeFreeChips}} nu',
        description:
          'Hent dine {{freeSpinsTypeFreeChips}} med en værdi på {{stakePerSpin}} pr. styk inden {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Du kan hente dine {{freeSpinsName}} nu',
        description: 'Hent dine {{freeSpinsName}} med en værdi på {{stakePerSpin}} pr. styk inden {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Du kan hente dine {{freeSpinsTypeBonusRounds}} nu',
        description:
          'Hent dine {{freeSpinsTypeBonusRounds}} med en indsats på {{stakePerSpin}} inden {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verificer din identitet',
        description:
          'Den nederlandske spillemyndighed kræver, at vi verificerer din identitet. Gør det nu for at spille videre.',
      },
      bGC: {
        title: 'Verificer din identitet',
        description: 'Ifølge loven skal vi verificere din identitet. Gør det nu for at spille videre.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Økonomisk verificering modtaget',
    description: 'Vi gennemgår dine økonomiske dokumenter. Du hører fra os, når vi har truffet en afgørelse.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Økonomisk verificering i gang',
    description: 'Dine økonomiske dokumenter bliver gennemgået. Du hører fra os, når der er truffet en afgørelse.',
  },
  riskFreeBetAwarded: {
    title: 'Du har fået et væddemål med indsatsen tilbage, hvis du taber',
    description: 'Placer dit væddemål: Hvis du taber, får du din indsats tilbage.',
  },
  userVerificationNeeded: {
    title: 'Verificering nødvendig',
    description: 'Vi skal verificere dine oplysninger. Upload de dokumenter, vi beder om, under Verificeringer.',
  },
  identityDocumentDeclined: {
    title: 'Id-dokument afvist',
    description: 'Vi kunne ikke godkende dit id-dokument. Verificer din identitet igen.',
  },
  domicileDocumentDeclined: {
    title: 'Adressedokumentation afvist',
    description: 'Vi kunne ikke godkende din adressedokumentation. Upload et andet dokument.',
  },
  bankAccountDocumentDeclined: {
    title: 'Dokument for bankkonto afvist',
    description: 'Vi kunne ikke godkende dokumentet for din bankkonto. Upload et andet dokument.',
  },
  userRegistrationCompleted: {
    title: 'Velkommen!',
    description: 'Din konto er oprettet. Hav det sjovt, og spil altid ansvarligt.',
  },
  regulatoryChanges1June2019: {
    title: 'Nye regler for spil fra 1. juni 2019',
    description: 'Reglerne for onlinespil blev ændret den 1. juni 2019. Kontakt kundeservice, hvis du har spørgsmål.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Tid til en ny adgangskode',
    description: 'Du har ikke skiftet din adgangskode i et år. Skift den for at beskytte din konto.',
  },
  availablePromotionAwarded: {
    title: 'Nyt tilbud til dig',
    description: 'Der er et nyt tilbud på din konto.',
  },
  claimablePromotionAwarded: {
    title: 'Nyt tilbud, du kan hente',
    description: 'Et nyt tilbud venter på dig. Indbetal for at hente det.',
  },
  financialVerificationRequired: {
    title: 'Økonomisk verificering nødvendig',
    description: 'Vi skal verificere din økonomi. Upload dine dokumenter under Verificeringer.',
  },
  addictionCategoryChanged: {
    title: 'Dine spillevaner har ændret sig',
    description: 'Det skal være sjovt at spille. Se på dine grænser, eller hold spilpause, hvis du har brug for det.',
  },
  maxLimitSet: {
    title: 'Maksimal grænse sat',
    description: 'Der gælder nu et maksimum for din grænse. Du kan ikke sætte en grænse over det.',
  },
  maxLimitExpired: {
    title: 'Maksimal grænse ophørt',
    description: 'Det maksimum, der gjaldt for din grænse, er ophørt. Tjek, om din grænse stadig passer til dig.',
  },
  actionTriggerTriggered: {
    title: 'Du har fået en belønning',
    description: 'Der er en ny belønning på din konto.',
  },
  voluntaryPgsiTest: {
    title: 'Hvordan er dine spillevaner?',
    description: 'Tag PGSI-selvtesten på vores hjemmeside, og find ud af, hvor du står. Den er frivillig.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Automatisk udbetaling mislykkedes',
    description: 'Vi kunne ikke udbetale beløbet over din saldogrænse. Anmod selv om en udbetaling.',
  },
  continuedAddictionRiskDetected: {
    title: 'Vi er bekymrede for dine spillevaner',
    description:
      'Den måde, du spiller på, viser stadig tegn på spilproblemer. Hold spilpause, eller kontakt kundeservice. Vi er her for at hjælpe.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Din næste bonus er aktiv',
    description: 'Den næste bonus i din kø er aktiveret.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'En bonus er udløbet',
    description: 'En bonus i din kø er udløbet og kan ikke længere bruges.',
  },
  netLossThresholdExceeded: {
    title: 'Du holder spilpause',
    description_one:
      'Dine tab er kommet over en grænse, der skal beskytte dig. Din spilpause er startet. Antal dage: {{playingBreakDays}}.',
    description_other:
      'Dine tab er kommet over en grænse, der skal beskytte dig. Din spilpause er startet. Antal dage: {{playingBreakDays}}.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Du har fået en turneringsbillet',
    description: 'Brug din billet til at deltage i en turnering.',
  },
}
