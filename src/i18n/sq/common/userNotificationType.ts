export const userNotificationType = {
  voucherAwarded: {
    title: 'Keni marrë një kupon',
    descriptionWithExpiration:
      'Kuponi juaj prej {{amount}} është gati. Përdorni kodin {{code}} para {{expirationDate}}.',
    descriptionWithoutExpiration: 'Kuponi juaj prej {{amount}} është gati. Përdorni kodin {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Keni fituar një jackpot!',
    description: 'Urime! Keni fituar {{amount}} me {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limiti u ndryshua',
    description: 'Vlera e re {{value}} për {{type}} është në fuqi.',
    descriptionWithPeriod: 'Vlera e re {{value}} për {{type}} ({{period}}) është në fuqi.',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limiti u anulua',
    description: 'Kemi anuluar {{type}}.',
    descriptionWithPeriod: 'Kemi anuluar {{type}} ({{period}}).',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Ndryshimi i limitit u refuzua',
    description: 'Kërkesa juaj për të ndryshuar {{type}} u refuzua. Limiti aktual nuk ka ndryshuar.',
    descriptionWithPeriod:
      'Kërkesa juaj për të ndryshuar {{type}} ({{period}}) u refuzua. Limiti aktual nuk ka ndryshuar.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Anulimi i limitit u refuzua',
    description: 'Kërkesa juaj për të anuluar {{type}} u refuzua. Limiti mbetet në fuqi.',
    descriptionWithPeriod: 'Kërkesa juaj për të anuluar {{type}} ({{period}}) u refuzua. Limiti mbetet në fuqi.',
  },
  userLimitSetToDefault: {
    title: 'Limiti u kthye në standard',
    description: 'Vlera standarde {{value}} vlen tani për {{type}} në llogarinë tuaj.',
    descriptionWithPeriod: 'Vlera standarde {{value}} vlen tani për {{type}} ({{period}}) në llogarinë tuaj.',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Keni fituar një çmim në turne',
    monetaryPrizeDescription:
      'Përfunduat në vendin {{tournamentRank}} te {{tournamentName}} dhe fituat {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Përfunduat në vendin {{tournamentRank}} te {{tournamentName}} dhe fituat këtë çmim: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Përfunduat në vendin {{tournamentRank}} te {{tournamentName}} dhe fituat {{winAmountWithdrawable}} si dhe këtë çmim: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Keni fituar një çmim në turne',
    monetaryPrizeDescription:
      'Përfunduat në vendin {{tournamentRank}} te {{tournamentName}} dhe fituat {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Përfunduat në vendin {{tournamentRank}} te {{tournamentName}} dhe fituat këtë çmim: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Përfunduat në vendin {{tournamentRank}} te {{tournamentName}} dhe fituat {{winAmountWithdrawable}} si dhe këtë çmim: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Keni zhbllokuar një artikull',
    descriptionWithExpiration: 'Artikullin {{itemTitle}} mund ta merrni te {{loyaltyshopName}} deri më {{expiryDate}}.',
    descriptionWithoutExpiration: 'Artikullin {{itemTitle}} tani mund ta merrni te {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} për ju',
    description: 'Keni marrë {{amount}} {{moneyVaultTokensName}}. Përdorini për të provuar të hapni një kasafortë.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Keni fituar {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Keni marrë {{spendableAmount}} {{loyaltySpendablePointName}}. Përdoreni te {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Keni marrë {{spendableAmount}} {{loyaltySpendablePointsName}}. Përdorini te {{loyaltyshopName}}.',
    statusPointsTitle: 'Keni fituar {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Keni marrë {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Keni marrë {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Keni fituar {{loyaltySpendablePointsName}} dhe {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Keni marrë {{spendableAmount}} {{loyaltySpendablePointName}} për ta përdorur te {{loyaltyshopName}} dhe {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      "Keni marrë {{spendableAmount}} {{loyaltySpendablePointsName}} për t'i përdorur te {{loyaltyshopName}} dhe {{statusAmount}} {{loyaltyStatusPointsName}}.",
  },
  financialVerificationApproved: {
    title: 'Verifikimi financiar u miratua',
    description: 'Verifikimi juaj financiar u miratua.',
    descriptionWithNetDepositLimit:
      'Verifikimi juaj financiar u miratua. Limiti juaj i depozitave neto është tani {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Verifikimi financiar u refuzua',
    description: 'Verifikimi juaj financiar u refuzua. Arsyeja: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Për ju filloi një {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Ju pret një {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Po merrni pjesë në misionin {{missionName}}. Përfundojeni para {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Po merrni pjesë në misionin {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Filloni misionin {{missionName}} dhe përfundojeni para {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Misionin {{missionName}} mund ta filloni tani.',
  },
  boosterPackMissionTierReached: {
    title: 'Keni arritur një nivel të ri: {{missionFeatureName}}',
    titleLastTier: 'Keni arritur nivelin e fundit: {{missionFeatureName}}',
    description: 'Keni arritur një nivel të ri në misionin {{missionName}}. Merrni shpërblimin para {{expiryDate}}.',
    descriptionLastTier:
      'Keni arritur nivelin e fundit të misionit {{missionName}}. Merrni shpërblimin para {{expiryDate}}.',
    descriptionWithoutExpiration: "Shpërblimi juaj për misionin {{missionName}} është gati për t'u marrë.",
    descriptionWithAutoClaimReward:
      'Keni arritur nivelin e fundit të misionit {{missionName}}. Shpërblimi u shtua në llogarinë tuaj.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Keni përfunduar një hap: {{missionFeatureName}}',
    description: 'Merrni shpërblimin për këtë hap të misionit {{missionName}} para {{expiryDate}}.',
    descriptionWithoutExpiration: "Shpërblimi për këtë hap të misionit {{missionName}} është gati për t'u marrë.",
    descriptionWithAutoClaimReward: 'Shpërblimi për këtë hap të misionit {{missionName}} u shtua në llogarinë tuaj.',
  },
  boosterPackAwarded: {
    title: 'Keni marrë një {{boosterPackFeatureName}}',
    description: 'Hapeni paketën {{boosterPackName}} para {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Keni marrë një bonus depozite',
    description:
      '{{name}}: merrni {{percentage}} shtesë mbi depozitën, deri në {{limit}}. Vlen deri më {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Keni marrë një bonus',
    description: '{{name}}: {{amount}} para bonusi, me xhiro të kërkuar {{playthrough}}x. Vlen deri më {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} për ju',
    description: 'Keni marrë {{name}}. Shpërblime që mund të zgjidhni: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Keni marrë {{name}}. Shpërblime që mund të zgjidhni: {{maximumClaimableActions}}. Vlen deri më {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Mirë se erdhët! Ju pret {{actionBundleName}}',
    description: 'Hapni {{actionBundleName}}. Shpërblime që mund të zgjidhni: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Hapni {{actionBundleName}} para {{expirationDate}}. Shpërblime që mund të zgjidhni: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Limiti i depozitave neto u ndryshua',
    description: 'Vlera e re {{value}} për limitin {{period}} të depozitave neto është në fuqi.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Ndryshimi i limitit neto u refuzua',
    description:
      'Kërkesa juaj për të ndryshuar limitin {{period}} të depozitave neto u refuzua. Limiti aktual nuk ka ndryshuar.',
  },
  sportsBonusAwarded: {
    title: 'Keni marrë një {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} i vlefshëm deri më {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} ju pret',
    description: 'Shkoni te promocionet sportive për të marrë {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Keni marrë një {{sportsBoostedAccountName}}',
    description: 'Promocioni {{sportsBoostedAccountName}} vlen deri më {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Ju pret një {{sportsBoostedAccountName}}',
    description: 'Shkoni te promocionet sportive për të marrë promocionin {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Dokumenti u refuzua',
    description: {
      creditCard: 'Dokumenti për kartën tuaj të kreditit nuk u pranua. Arsyeja: {{reason}}',
      bankAccount: 'Dokumenti për llogarinë tuaj bankare nuk u pranua. Arsyeja: {{reason}}',
      skrill: 'Dokumenti për llogarinë tuaj Skrill nuk u pranua. Arsyeja: {{reason}}',
      neteller: 'Dokumenti për llogarinë tuaj Neteller nuk u pranua. Arsyeja: {{reason}}',
      payPal: 'Dokumenti për llogarinë tuaj PayPal nuk u pranua. Arsyeja: {{reason}}',
      paysafeCard: 'Dokumenti për llogarinë tuaj Paysafecard nuk u pranua. Arsyeja: {{reason}}',
      rapidTransfer: 'Dokumenti për llogarinë tuaj Rapid Transfer nuk u pranua. Arsyeja: {{reason}}',
      default: 'Dokumenti për të dhënat tuaja të pagesës nuk u pranua. Arsyeja: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Keni arritur limitin e bilancit',
    description:
      'Keni arritur limitin tuaj të bilancit. Paratë mbi këtë limit tërhiqen automatikisht në llogarinë tuaj bankare.',
    descriptionBlocksPlay: 'Bilanci juaj është mbi limitin e bilancit. Për të vazhduar lojën, kërkoni një tërheqje.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} është aktiv',
        description: '{{boostName}} ju rrit fitimet me {{multiplierPercentage}} deri më {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Promocion i ri: {{boostFeatureName}}',
        description: "Aktivizoni {{boostName}} para {{expiryDate}} për t'i rritur fitimet me {{multiplierPercentage}}.",
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Promocion i ri: {{boostFeatureName}}',
        description: '{{boostName}} ju rrit fitimet me {{multiplierPercentage}} nga {{startDate}} deri më {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Promocion i ri: {{boostFeatureName}}',
        description: '{{boostName}} ju rrit fitimet me {{multiplierPercentage}} nga {{startDate}} deri më {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Promocioni {{boostFeatureName}} u pagua',
        description: '{{boostName}} ju solli {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} filloi',
        description:
          'Promocioni {{cashbackType}} është aktiv për {{duration}}. Mund ta ndiqni te {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} për ju',
        description: 'Aktivizoni promocionin {{cashbackType}} para {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} për ju',
        description:
          'Promocioni {{cashbackType}} fillon më {{startDate}} dhe zgjat {{duration}}. Mund ta ndiqni te {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} për ju',
        description:
          'Promocioni {{cashbackType}} fillon më {{startDate}} dhe zgjat {{duration}}. Mund ta ndiqni te {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli {{amount}} në para. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli një kupon prej {{amount}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli një bonus prej {{amount}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description: 'Promocioni {{cashbackType}} ju solli {{amount}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli {{amount}} në para dhe një shpërblim shtesë: {{rewardActionName}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli një kupon prej {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli një bonus prej {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} u pagua',
        description:
          'Promocioni {{cashbackType}} ju solli {{amount}} dhe një shpërblim shtesë: {{rewardActionName}}. Detajet i gjeni te {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Keni marrë {{freeSpinsName}}',
        description:
          'Rrotulloni sa më shumë, me {{stakePerSpin}} për rrotullim, derisa të mbarojë koha. Vlen deri më {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Keni marrë {{freeSpinsName}}',
        description: 'Keni një buxhet prej {{totalValue}} për {{freeSpinsName}}. Vlen deri më {{expirationDate}}.',
      },
      freeChips: {
        title: 'Keni marrë {{freeSpinsTypeFreeChips}}',
        description:
          'Vlera e çdo çipi ({{freeSpinsTypeFreeChips}}) është {{stakePerSpin}}. Vlejnë deri më {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Keni marrë {{freeSpinsName}}',
        description:
          'Vlera e çdo rrotullimi ({{freeSpinsName}}) është {{stakePerSpin}}. Vlejnë deri më {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Keni marrë {{freeSpinsTypeBonusRounds}}',
        description:
          'Luani {{freeSpinsTypeBonusRounds}} me bast prej {{stakePerSpin}}. Vlejnë deri më {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Ju presin {{freeSpinsName}}',
        description:
          'Merrni {{freeSpinsName}} para {{expirationDate}} dhe rrotulloni me {{stakePerSpin}} për rrotullim, derisa të mbarojë koha.',
      },
      flexibleFreeSpins: {
        title: 'Ju presin {{freeSpinsName}}',
        description: 'Merrni {{freeSpinsName}} me buxhet prej {{totalValue}} para {{expirationDate}}.',
      },
      freeChips: {
        title: 'Ju presin {{freeSpinsTypeFreeChips}}',
        description:
          'Merrni {{freeSpinsTypeFreeChips}} me vlerë prej {{stakePerSpin}} për çip para {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Ju presin {{freeSpinsName}}',
        description: 'Merrni {{freeSpinsName}} me vlerë prej {{stakePerSpin}} për rrotullim para {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Ju presin {{freeSpinsTypeBonusRounds}}',
        description: 'Merrni {{freeSpinsTypeBonusRounds}} me bast prej {{stakePerSpin}} para {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifiko identitetin',
        description:
          'Autoriteti holandez i lojërave të fatit kërkon që të verifikojmë identitetin tuaj. Verifikojeni tani për të vazhduar lojën.',
      },
      bGC: {
        title: 'Verifiko identitetin',
        description: 'Ligji na detyron të verifikojmë identitetin tuaj. Verifikojeni tani për të vazhduar lojën.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'E morëm verifikimin tuaj financiar',
    description: "Po shqyrtojmë dokumentet tuaja financiare. Do t'ju njoftojmë sapo të kemi marrë një vendim.",
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Verifikimi financiar është në proces',
    description: "Dokumentet tuaja financiare po kontrollohen. Do t'ju njoftojmë sapo të merret një vendim.",
  },
  riskFreeBetAwarded: {
    title: 'Keni marrë një bast me kthim të shumës në rast humbjeje',
    description: 'Vini bastin: nëse humbni, ju kthehet shuma e bastit.',
  },
  userVerificationNeeded: {
    title: 'Duhet një verifikim',
    description: 'Duhet të verifikojmë të dhënat tuaja. Ngarkoni dokumentet që ju kërkojmë te verifikimet.',
  },
  identityDocumentDeclined: {
    title: 'Dokumenti i identitetit u refuzua',
    description: 'Dokumenti juaj i identitetit nuk u pranua. Verifikoni përsëri identitetin.',
  },
  domicileDocumentDeclined: {
    title: 'Vërtetimi i banimit u refuzua',
    description: 'Vërtetimi juaj i banimit nuk u pranua. Ngarkoni një dokument tjetër.',
  },
  bankAccountDocumentDeclined: {
    title: 'Dokumenti bankar u refuzua',
    description: 'Dokumenti për llogarinë tuaj bankare nuk u pranua. Ngarkoni një dokument tjetër.',
  },
  userRegistrationCompleted: {
    title: 'Mirë se erdhët!',
    description: 'Regjistrimi juaj përfundoi. Argëtohuni dhe luani gjithmonë me përgjegjësi.',
  },
  regulatoryChanges1June2019: {
    title: 'Rregulla të reja lojërash fati nga 1 qershori 2019',
    description:
      'Rregullat për lojërat e fatit online ndryshuan më 1 qershor 2019. Nëse keni pyetje, kontaktoni shërbimin e klientit.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Është koha për një fjalëkalim të ri',
    description: 'Prej një viti nuk e keni ndryshuar fjalëkalimin. Ndryshojeni për ta mbajtur llogarinë të sigurt.',
  },
  availablePromotionAwarded: {
    title: 'Keni një promocion të ri',
    description: 'Në llogarinë tuaj u shtua një promocion i ri.',
  },
  claimablePromotionAwarded: {
    title: 'Ju pret një promocion i ri',
    description: 'Ju pret një promocion i ri. Bëni një depozitë për ta marrë.',
  },
  financialVerificationRequired: {
    title: 'Duhet verifikimi financiar',
    description: 'Duhet të verifikojmë gjendjen tuaj financiare. Ngarkoni dokumentet te verifikimet.',
  },
  addictionCategoryChanged: {
    title: 'Kemi vënë re një ndryshim në mënyrën si luani',
    description: 'Loja duhet të mbetet argëtim. Shihni limitet tuaja ose bëni një pauzë nga loja nëse keni nevojë.',
  },
  maxLimitSet: {
    title: 'U vendos një limit maksimal',
    description: 'Për limitin tuaj vlen tani një maksimum. Nuk mund të vendosni një limit më të lartë.',
  },
  maxLimitExpired: {
    title: 'Limiti maksimal mbaroi',
    description: 'Maksimumi që vlente për limitin tuaj mbaroi. Kontrolloni nëse limiti ju përshtatet ende.',
  },
  actionTriggerTriggered: {
    title: 'Keni marrë një shpërblim',
    description: 'Në llogarinë tuaj u shtua një shpërblim i ri.',
  },
  voluntaryPgsiTest: {
    title: 'Si luani?',
    description: 'Bëni vetëtestimin PGSI në faqen tonë për të parë si qëndroni. Testi është vullnetar.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Tërheqja automatike dështoi',
    description: 'Shuma mbi limitin tuaj të bilancit nuk u tërhoq dot. Kërkoni vetë një tërheqje.',
  },
  continuedAddictionRiskDetected: {
    title: 'Jemi të shqetësuar për mënyrën si luani',
    description:
      "Mënyra si luani vazhdon të tregojë shenja të një problemi me lojërat e fatit. Bëni një pauzë nga loja ose kontaktoni shërbimin e klientit: jemi këtu për t'ju ndihmuar.",
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Bonusi juaj i radhës është aktiv',
    description: 'Bonusi i radhës u aktivizua.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Një bonus ka skaduar',
    description: 'Një bonus që kishit në radhë ka skaduar dhe nuk mund të përdoret më.',
  },
  netLossThresholdExceeded: {
    title: 'Jeni në pauzë nga loja',
    description_one:
      "Humbjet tuaja kanë kaluar një kufi të vendosur për t'ju mbrojtur. Pauza juaj nga loja prej {{playingBreakDays}} dite ka filluar.",
    description_other:
      "Humbjet tuaja kanë kaluar një kufi të vendosur për t'ju mbrojtur. Pauza juaj nga loja prej {{playingBreakDays}} ditësh ka filluar.",
  },
  fenrookTournamentTicketAwarded: {
    title: 'Keni marrë një biletë turneu',
    description: 'Përdoreni biletën për të hyrë në një turne.',
  },
}
