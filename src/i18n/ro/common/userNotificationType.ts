export const userNotificationType = {
  voucherAwarded: {
    title: 'Ai primit un voucher',
    descriptionWithExpiration:
      'Te așteaptă un voucher de {{amount}}. Folosește codul {{code}} până la {{expirationDate}}.',
    descriptionWithoutExpiration: 'Te așteaptă un voucher de {{amount}}. Folosește codul {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Ai câștigat un jackpot!',
    description: 'Felicitări! Ai câștigat {{amount}} la {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limită modificată',
    description: 'Este activă valoarea nouă pentru {{type}}: {{value}}',
    descriptionWithPeriod: 'Este activă valoarea nouă pentru {{type}} {{period}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limită eliminată',
    description: 'Am eliminat {{type}}.',
    descriptionWithPeriod: 'Am eliminat {{type}} {{period}}.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Modificarea limitei a fost respinsă',
    description: 'Solicitarea ta de a modifica {{type}} a fost respinsă. Limita actuală rămâne neschimbată.',
    descriptionWithPeriod:
      'Solicitarea ta de a modifica {{type}} {{period}} a fost respinsă. Limita actuală rămâne neschimbată.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Eliminarea limitei a fost respinsă',
    description: 'Solicitarea ta de a elimina {{type}} a fost respinsă. Limita rămâne activă.',
    descriptionWithPeriod: 'Solicitarea ta de a elimina {{type}} {{period}} a fost respinsă. Limita rămâne activă.',
  },
  userLimitSetToDefault: {
    title: 'Limită implicită activată',
    description: 'Se aplică acum valoarea implicită pentru {{type}}: {{value}}',
    descriptionWithPeriod: 'Se aplică acum valoarea implicită pentru {{type}} {{period}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Ai câștigat un premiu la turneu',
    monetaryPrizeDescription:
      'Ai terminat pe locul {{tournamentRank}} în {{tournamentName}} și ai câștigat {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Ai terminat pe locul {{tournamentRank}} în {{tournamentName}} și ai câștigat acest premiu: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Ai terminat pe locul {{tournamentRank}} în {{tournamentName}} și ai câștigat {{winAmountWithdrawable}} și acest premiu: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Ai câștigat un premiu la turneu',
    monetaryPrizeDescription:
      'Ai terminat pe locul {{tournamentRank}} în {{tournamentName}} și ai câștigat {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Ai terminat pe locul {{tournamentRank}} în {{tournamentName}} și ai câștigat acest premiu: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Ai terminat pe locul {{tournamentRank}} în {{tournamentName}} și ai câștigat {{winAmountWithdrawable}} și acest premiu: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Ai deblocat un produs din magazin',
    descriptionWithExpiration: 'Poți cumpăra {{itemTitle}} din {{loyaltyshopName}} până la {{expiryDate}}.',
    descriptionWithoutExpiration: 'Acum poți cumpăra {{itemTitle}} din {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} pentru tine',
    description: 'Ai primit {{amount}} {{moneyVaultTokensName}}. Încearcă să deschizi un seif.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Ai câștigat {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Ai primit {{spendableAmount}} {{loyaltySpendablePointName}} de folosit în {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Ai primit {{spendableAmount}} {{loyaltySpendablePointsName}} de folosit în {{loyaltyshopName}}.',
    statusPointsTitle: 'Ai câștigat {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Ai primit {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Ai primit {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Ai câștigat {{loyaltySpendablePointsName}} și {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Ai primit {{spendableAmount}} {{loyaltySpendablePointName}} de folosit în {{loyaltyshopName}} și {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Ai primit {{spendableAmount}} {{loyaltySpendablePointsName}} de folosit în {{loyaltyshopName}} și {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Verificare financiară aprobată',
    description: 'Verificarea ta financiară a fost aprobată.',
    descriptionWithNetDepositLimit:
      'Verificarea ta financiară a fost aprobată. Limita ta de depunere netă este acum de {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Verificare financiară respinsă',
    description: 'Verificarea ta financiară a fost respinsă. Motiv: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'A început: {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Te așteaptă: {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Participi la {{missionName}}. Termină până la {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Participi la {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Începe {{missionName}} și termină până la {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Poți începe {{missionName}} acum.',
  },
  boosterPackMissionTierReached: {
    title: 'Ai atins un nivel nou: {{missionFeatureName}}',
    titleLastTier: 'Ai terminat: {{missionFeatureName}}',
    description: 'Ai atins un nivel nou în {{missionName}}. Revendică recompensa până la {{expiryDate}}.',
    descriptionLastTier: 'Ai atins ultimul nivel din {{missionName}}. Revendică recompensa până la {{expiryDate}}.',
    descriptionWithoutExpiration: 'Te așteaptă recompensa pentru {{missionName}}.',
    descriptionWithAutoClaimReward:
      'Ai atins ultimul nivel din {{missionName}}. Recompensa a fost adăugată în contul tău.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Ai terminat o etapă: {{missionFeatureName}}',
    description: 'Revendică recompensa pentru această etapă din {{missionName}} până la {{expiryDate}}.',
    descriptionWithoutExpiration: 'Te așteaptă recompensa pentru această etapă din {{missionName}}.',
    descriptionWithAutoClaimReward:
      'Recompensa pentru această etapă din {{missionName}} a fost adăugată în contul tău.',
  },
  boosterPackAwarded: {
    title: 'Ai primit {{boosterPackFeatureName}}',
    description: 'Deschide {{boosterPackName}} până la {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Ai primit un bonus la depunere',
    description:
      '{{name}}: primești {{percentage}} în plus la depunere, până la {{limit}}. Valabil până la {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Ai primit un bonus',
    description:
      '{{name}}: {{amount}} bani bonus, cu cerință de rulaj {{playthrough}}x. Valabil până la {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} pentru tine',
    description: 'Ai primit {{name}}. Recompense pe care le poți alege: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Ai primit {{name}}. Recompense pe care le poți alege: {{maximumClaimableActions}}. Oferta expiră la {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Bun venit! Te așteaptă {{actionBundleName}}',
    description: 'Deschide {{actionBundleName}}. Recompense pe care le poți alege: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Deschide {{actionBundleName}} până la {{expirationDate}}. Recompense pe care le poți alege: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Limită de depunere netă modificată',
    description: 'Valoare nouă, acum activă: limita de depunere netă {{period}} {{value}}',
  },
  kSANetDepositLimitDeclined: {
    title: 'Modificarea limitei de depunere netă a fost respinsă',
    description:
      'Solicitarea ta de a modifica limita de depunere netă {{period}} a fost respinsă. Limita actuală rămâne neschimbată.',
  },
  sportsBonusAwarded: {
    title: 'Ai primit un {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} valabil până la {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Te așteaptă {{bonusCampaignName}}',
    description: 'Mergi la promoțiile sportive ca să revendici {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Ai primit {{sportsBoostedAccountName}}',
    description: 'Poți folosi {{sportsBoostedAccountName}} până la {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Te așteaptă {{sportsBoostedAccountName}}',
    description: 'Mergi la promoțiile sportive ca să revendici {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Document respins',
    description: {
      creditCard: 'Nu am putut accepta documentul pentru cardul tău de credit. Motiv: {{reason}}',
      bankAccount: 'Nu am putut accepta documentul pentru contul tău bancar. Motiv: {{reason}}',
      skrill: 'Nu am putut accepta documentul pentru contul tău Skrill. Motiv: {{reason}}',
      neteller: 'Nu am putut accepta documentul pentru contul tău Neteller. Motiv: {{reason}}',
      payPal: 'Nu am putut accepta documentul pentru contul tău PayPal. Motiv: {{reason}}',
      paysafeCard: 'Nu am putut accepta documentul pentru contul tău Paysafecard. Motiv: {{reason}}',
      rapidTransfer: 'Nu am putut accepta documentul pentru contul tău Rapid Transfer. Motiv: {{reason}}',
      default: 'Nu am putut accepta documentul pentru datele tale de plată. Motiv: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Ai atins limita de sold',
    description: 'Ai atins limita de sold. Banii peste această limită se retrag automat în contul tău bancar.',
    descriptionBlocksPlay: 'Soldul tău depășește limita de sold. Ca să joci în continuare, solicită o retragere.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Promoția {{boostFeatureName}} este activă',
        description: '{{boostName}} îți mărește câștigurile cu {{multiplierPercentage}} până la {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Ai primit {{boostFeatureName}}',
        description:
          'Activează {{boostName}} până la {{expiryDate}} ca să îți mărești câștigurile cu {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Ai primit {{boostFeatureName}}',
        description:
          '{{boostName}} îți mărește câștigurile cu {{multiplierPercentage}} de la {{startDate}} până la {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Ai primit {{boostFeatureName}}',
        description:
          '{{boostName}} îți mărește câștigurile cu {{multiplierPercentage}} de la {{startDate}} până la {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}} și o recompensă în plus: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}} și o recompensă în plus: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}} și o recompensă în plus: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Ai primit câștigul din {{boostFeatureName}}',
        description: '{{boostName}} ți-a adus {{amount}} și o recompensă în plus: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: promoție activă',
        description:
          'Promoția {{cashbackType}} este activă timp de {{duration}}. O poți urmări la {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} pentru tine',
        description: 'Activează {{cashbackType}} până la {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} pentru tine',
        description:
          'Promoția {{cashbackType}} începe la {{startDate}} și durează {{duration}}. O poți urmări la {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} pentru tine',
        description:
          'Promoția {{cashbackType}} începe la {{startDate}} și durează {{duration}}. O poți urmări la {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: sumă plătită',
        description:
          'Promoția {{cashbackType}} ți-a adus {{amount}} în bani reali. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: voucher acordat',
        description:
          'Promoția {{cashbackType}} ți-a adus un voucher de {{amount}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: bonus acordat',
        description:
          'Promoția {{cashbackType}} ți-a adus un bonus de {{amount}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: recompensă acordată',
        description: 'Promoția {{cashbackType}} ți-a adus {{amount}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: sumă plătită',
        description:
          'Promoția {{cashbackType}} ți-a adus {{amount}} în bani reali și o recompensă în plus: {{rewardActionName}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: voucher acordat',
        description:
          'Promoția {{cashbackType}} ți-a adus un voucher de {{amount}} și o recompensă în plus: {{rewardActionName}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: bonus acordat',
        description:
          'Promoția {{cashbackType}} ți-a adus un bonus de {{amount}} și o recompensă în plus: {{rewardActionName}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: recompensă acordată',
        description:
          'Promoția {{cashbackType}} ți-a adus {{amount}} și o recompensă în plus: {{rewardActionName}}. Vezi detaliile la {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Ai primit {{freeSpinsName}}',
        description:
          'Rotește cât poți de des, cu {{stakePerSpin}} pe rotire, până se termină timpul. Valabil până la {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Ai primit {{freeSpinsName}}',
        description: 'Ai un buget de {{totalValue}} pentru {{freeSpinsName}}. Valabil până la {{expirationDate}}.',
      },
      freeChips: {
        title: 'Ai primit {{freeSpinsTypeFreeChips}}',
        description:
          'Ai {{freeSpinsTypeFreeChips}} în valoare de {{stakePerSpin}} fiecare. Valabil până la {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Ai primit {{freeSpinsName}}',
        description: 'Ai {{freeSpinsName}} în valoare de {{stakePerSpin}} fiecare. Valabil până la {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Ai primit {{freeSpinsTypeBonusRounds}}',
        description:
          'Joacă {{freeSpinsTypeBonusRounds}} cu o miză de {{stakePerSpin}}. Valabil până la {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Te așteaptă {{freeSpinsName}}',
        description:
          'Revendică {{freeSpinsName}} până la {{expirationDate}} și rotește cu {{stakePerSpin}} pe rotire până se termină timpul.',
      },
      flexibleFreeSpins: {
        title: 'Te așteaptă {{freeSpinsName}}',
        description: 'Revendică {{freeSpinsName}} cu un buget de {{totalValue}} până la {{expirationDate}}.',
      },
      freeChips: {
        title: 'Te așteaptă {{freeSpinsTypeFreeChips}}',
        description:
          'Revendică {{freeSpinsTypeFreeChips}} în valoare de {{stakePerSpin}} fiecare până la {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Te așteaptă {{freeSpinsName}}',
        description: 'Revendică {{freeSpinsName}} în valoare de {{stakePerSpin}} fiecare până la {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Te așteaptă {{freeSpinsTypeBonusRounds}}',
        description: 'Revendică {{freeSpinsTypeBonusRounds}} cu o miză de {{stakePerSpin}} până la {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifică-ți identitatea',
        description:
          'Autoritatea olandeză pentru jocuri de noroc ne cere să îți verificăm identitatea. Verific-o acum ca să joci în continuare.',
      },
      bGC: {
        title: 'Verifică-ți identitatea',
        description: 'Legea ne obligă să îți verificăm identitatea. Verific-o acum ca să joci în continuare.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Am primit documentele financiare',
    description: 'Îți analizăm documentele financiare. Te anunțăm imediat ce luăm o decizie.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Verificare financiară în curs',
    description: 'Documentele tale financiare sunt în curs de verificare. Te anunțăm imediat ce se ia o decizie.',
  },
  riskFreeBetAwarded: {
    title: 'Ai primit un pariu cu miza înapoi la pierdere',
    description: 'Plasează pariul: dacă pierzi, primești miza înapoi.',
  },
  userVerificationNeeded: {
    title: 'Este necesară o verificare',
    description: 'Trebuie să îți verificăm datele. Încarcă documentele cerute în secțiunea „Verificări”.',
  },
  identityDocumentDeclined: {
    title: 'Act de identitate respins',
    description: 'Nu am putut accepta actul tău de identitate. Verifică-ți din nou identitatea.',
  },
  domicileDocumentDeclined: {
    title: 'Dovadă de domiciliu respinsă',
    description: 'Nu am putut accepta dovada ta de domiciliu. Încarcă alt document.',
  },
  bankAccountDocumentDeclined: {
    title: 'Document bancar respins',
    description: 'Nu am putut accepta documentul pentru contul tău bancar. Încarcă alt document.',
  },
  userRegistrationCompleted: {
    title: 'Bun venit!',
    description: 'Înregistrarea ta este completă. Distracție plăcută și joacă mereu responsabil.',
  },
  regulatoryChanges1June2019: {
    title: 'Reguli noi pentru jocurile de noroc de la 1 iunie 2019',
    description:
      'Regulile pentru jocurile de noroc online s-au schimbat la 1 iunie 2019. Dacă ai întrebări, contactează serviciul clienți.',
  },
  yearlyPasswordChangeReminder: {
    title: 'E timpul pentru o parolă nouă',
    description: 'Nu ți-ai schimbat parola de un an. Schimb-o ca să îți păstrezi contul în siguranță.',
  },
  availablePromotionAwarded: {
    title: 'Promoție nouă disponibilă',
    description: 'O promoție nouă a fost adăugată în contul tău.',
  },
  claimablePromotionAwarded: {
    title: 'Promoție nouă de revendicat',
    description: 'Te așteaptă o promoție nouă. Fă o depunere ca să o revendici.',
  },
  financialVerificationRequired: {
    title: 'Este necesară verificarea financiară',
    description: 'Trebuie să îți verificăm situația financiară. Încarcă documentele în secțiunea „Verificări”.',
  },
  addictionCategoryChanged: {
    title: 'Am observat o schimbare în felul în care joci',
    description:
      'Jocurile de noroc trebuie să rămână o distracție. Verifică-ți limitele sau ia o pauză de joc dacă ai nevoie.',
  },
  maxLimitSet: {
    title: 'Limită maximă stabilită',
    description: 'Limitei tale i se aplică acum un maxim. Nu poți stabili o limită mai mare.',
  },
  maxLimitExpired: {
    title: 'Limita maximă a expirat',
    description: 'Maximul care se aplica limitei tale a expirat. Verifică dacă limita ți se mai potrivește.',
  },
  actionTriggerTriggered: {
    title: 'Ai primit o recompensă',
    description: 'O recompensă nouă a fost adăugată în contul tău.',
  },
  voluntaryPgsiTest: {
    title: 'Cum joci?',
    description: 'Fă testul PGSI de autoevaluare pe site-ul nostru ca să afli cum stai. Este voluntar.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Retragerea automată nu a reușit',
    description: 'Nu am putut retrage suma care depășește limita ta de sold. Solicită tu o retragere.',
  },
  continuedAddictionRiskDetected: {
    title: 'Ne îngrijorează felul în care joci',
    description:
      'Felul în care joci arată în continuare semne ale unei probleme cu jocurile de noroc. Ia o pauză de joc sau contactează serviciul clienți: suntem aici să te ajutăm.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Următorul tău bonus este activ',
    description: 'Am activat următorul bonus din lista ta de așteptare.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Un bonus a expirat',
    description: 'Un bonus din lista ta de așteptare a expirat și nu mai poate fi folosit.',
  },
  netLossThresholdExceeded: {
    title: 'Ești în pauză de joc',
    description_one:
      'Pierderile tale au depășit o limită menită să te protejeze. A început pauza ta de joc. Durata în zile: {{playingBreakDays}}.',
    description_other:
      'Pierderile tale au depășit o limită menită să te protejeze. A început pauza ta de joc. Durata în zile: {{playingBreakDays}}.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Ai primit un tichet de turneu',
    description: 'Folosește tichetul ca să te înscrii la un turneu.',
  },
}
