export const userNotificationType = {
  voucherAwarded: {
    title: 'Je hebt een voucher ontvangen',
    descriptionWithExpiration:
      'Je voucher van {{amount}} staat klaar. Gebruik de code {{code}} vóór {{expirationDate}}.',
    descriptionWithoutExpiration: 'Je voucher van {{amount}} staat klaar. Gebruik de code {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Je hebt een jackpot gewonnen!',
    description: 'Gefeliciteerd! Je hebt {{amount}} gewonnen met {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limiet gewijzigd',
    description: 'Vanaf nu geldt je nieuwe {{type}}: {{value}}',
    descriptionWithPeriod: 'Vanaf nu geldt je nieuwe {{type}} {{period}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limiet opgeheven',
    description: 'Je {{type}} is opgeheven.',
    descriptionWithPeriod: 'Je {{type}} {{period}} is opgeheven.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Wijziging van limiet afgewezen',
    description: 'Je aanvraag om je {{type}} te wijzigen is afgewezen. Je huidige limiet blijft gelden.',
    descriptionWithPeriod:
      'Je aanvraag om je {{type}} {{period}} te wijzigen is afgewezen. Je huidige limiet blijft gelden.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Opheffing van limiet afgewezen',
    description: 'Je aanvraag om je {{type}} op te heffen is afgewezen. De limiet blijft actief.',
    descriptionWithPeriod: 'Je aanvraag om je {{type}} {{period}} op te heffen is afgewezen. De limiet blijft actief.',
  },
  userLimitSetToDefault: {
    title: 'Limiet op standaardwaarde',
    description: 'Vanaf nu geldt de standaardwaarde voor je {{type}}: {{value}}',
    descriptionWithPeriod: 'Vanaf nu geldt de standaardwaarde voor je {{type}} {{period}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Je hebt een toernooiprijs gewonnen',
    monetaryPrizeDescription:
      'Je bent op plaats {{tournamentRank}} geëindigd in {{tournamentName}} en hebt {{winAmountWithdrawable}} gewonnen.',
    nonMonetaryPrizeDescription:
      'Je bent op plaats {{tournamentRank}} geëindigd in {{tournamentName}} en hebt deze prijs gewonnen: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Je bent op plaats {{tournamentRank}} geëindigd in {{tournamentName}} en hebt {{winAmountWithdrawable}} en deze prijs gewonnen: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Je hebt een toernooiprijs gewonnen',
    monetaryPrizeDescription:
      'Je bent op plaats {{tournamentRank}} geëindigd in {{tournamentName}} en hebt {{winAmountWithdrawable}} gewonnen.',
    inKindPrizeDescription:
      'Je bent op plaats {{tournamentRank}} geëindigd in {{tournamentName}} en hebt deze prijs gewonnen: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Je bent op plaats {{tournamentRank}} geëindigd in {{tournamentName}} en hebt {{winAmountWithdrawable}} en deze prijs gewonnen: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Je hebt een shopitem vrijgespeeld',
    descriptionWithExpiration: 'Je kunt {{itemTitle}} tot {{expiryDate}} kopen in {{loyaltyshopName}}.',
    descriptionWithoutExpiration: 'Je kunt {{itemTitle}} nu kopen in {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} voor jou',
    description: 'Je hebt {{amount}} {{moneyVaultTokensName}} ontvangen. Probeer er een kluis mee te openen.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Je hebt {{loyaltySpendablePointsName}} verdiend',
    spendablePointsDescription_one:
      'Je hebt {{spendableAmount}} {{loyaltySpendablePointName}} ontvangen om te besteden in {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Je hebt {{spendableAmount}} {{loyaltySpendablePointsName}} ontvangen om te besteden in {{loyaltyshopName}}.',
    statusPointsTitle: 'Je hebt {{loyaltyStatusPointsName}} verdiend',
    statusPointsDescription_one: 'Je hebt {{statusAmount}} {{loyaltyStatusPointName}} ontvangen.',
    statusPointsDescription_other: 'Je hebt {{statusAmount}} {{loyaltyStatusPointsName}} ontvangen.',
    spendableAndStatusPointsTitle: 'Je hebt {{loyaltySpendablePointsName}} en {{loyaltyStatusPointsName}} verdiend',
    spendableAndStatusPointsDescription_one:
      'Je hebt {{spendableAmount}} {{loyaltySpendablePointName}} ontvangen om te besteden in {{loyaltyshopName}}, en {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Je hebt {{spendableAmount}} {{loyaltySpendablePointsName}} ontvangen om te besteden in {{loyaltyshopName}}, en {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Financiële verificatie goedgekeurd',
    description: 'Je financiële verificatie is goedgekeurd.',
    descriptionWithNetDepositLimit:
      'Je financiële verificatie is goedgekeurd. Je nettostortingslimiet is nu {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Financiële verificatie afgewezen',
    description: 'Je financiële verificatie is afgewezen. Reden: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Je {{missionFeatureName}} is begonnen',
    titleWithoutAutoEnroll: 'Er staat een {{missionFeatureName}} voor je klaar',
    descriptionWithAutoEnroll: 'Je doet mee aan {{missionName}}. Voltooi alles vóór {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Je doet mee aan {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Start {{missionName}} en voltooi alles vóór {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Je kunt {{missionName}} nu starten.',
  },
  boosterPackMissionTierReached: {
    title: 'Je hebt een nieuw niveau bereikt in je {{missionFeatureName}}',
    titleLastTier: 'Je hebt je {{missionFeatureName}} voltooid',
    description: 'Je hebt een nieuw niveau bereikt in {{missionName}}. Claim je beloning vóór {{expiryDate}}.',
    descriptionLastTier:
      'Je hebt het laatste niveau van {{missionName}} bereikt. Claim je beloning vóór {{expiryDate}}.',
    descriptionWithoutExpiration: 'Je beloning voor {{missionName}} staat klaar om te claimen.',
    descriptionWithAutoClaimReward:
      'Je hebt het laatste niveau van {{missionName}} bereikt. Je beloning is toegevoegd aan je account.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Je hebt een stap van je {{missionFeatureName}} voltooid',
    description: 'Claim je beloning voor deze stap van {{missionName}} vóór {{expiryDate}}.',
    descriptionWithoutExpiration: 'Je beloning voor deze stap van {{missionName}} staat klaar om te claimen.',
    descriptionWithAutoClaimReward: 'Je beloning voor deze stap van {{missionName}} is toegevoegd aan je account.',
  },
  boosterPackAwarded: {
    title: 'Je hebt een {{boosterPackFeatureName}} ontvangen',
    description: 'Open {{boosterPackName}} vóór {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Je hebt een stortingsbonus ontvangen',
    description: '{{name}}: krijg {{percentage}} extra op je storting, tot {{limit}}. Geldig tot {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Je hebt een bonus ontvangen',
    description: '{{name}}: {{amount}} bonusgeld dat je {{playthrough}}x moet rondspelen. Geldig tot {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} voor jou',
    description: 'Je hebt {{name}} ontvangen. Aantal beloningen dat je mag kiezen: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Je hebt {{name}} ontvangen. Aantal beloningen dat je mag kiezen: {{maximumClaimableActions}}. Geldig tot {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Welkom! Je {{actionBundleName}} staat klaar',
    description: 'Open je {{actionBundleName}}. Aantal beloningen dat je mag kiezen: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Open je {{actionBundleName}} vóór {{expirationDate}}. Aantal beloningen dat je mag kiezen: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Nettostortingslimiet gewijzigd',
    description: 'Je nieuwe nettostortingslimiet van {{value}} {{period}} is actief.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Wijziging van nettostortingslimiet afgewezen',
    description:
      'Je aanvraag om je nettostortingslimiet {{period}} te wijzigen is afgewezen. Je huidige limiet blijft gelden.',
  },
  sportsBonusAwarded: {
    title: 'Je hebt een {{sportBonusType}} ontvangen',
    description: '{{bonusCampaignName}}: je {{sportBonusType}} is geldig tot {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} staat klaar om te claimen',
    description: 'Ga naar je sportpromoties om {{bonusCampaignName}} te claimen.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Je hebt een {{sportsBoostedAccountName}} ontvangen',
    description: 'Je {{sportsBoostedAccountName}} is geldig tot {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Je {{sportsBoostedAccountName}} staat klaar om te claimen',
    description: 'Ga naar je sportpromoties om je {{sportsBoostedAccountName}} te claimen.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Document afgewezen',
    description: {
      creditCard: 'We konden het document voor je creditcard niet accepteren. Reden: {{reason}}',
      bankAccount: 'We konden het document voor je bankrekening niet accepteren. Reden: {{reason}}',
      skrill: 'We konden het document voor je Skrill-rekening niet accepteren. Reden: {{reason}}',
      neteller: 'We konden het document voor je Neteller-rekening niet accepteren. Reden: {{reason}}',
      payPal: 'We konden het document voor je PayPal-rekening niet accepteren. Reden: {{reason}}',
      paysafeCard: 'We konden het document voor je Paysafecard-rekening niet accepteren. Reden: {{reason}}',
      rapidTransfer: 'We konden het document voor je Rapid Transfer-rekening niet accepteren. Reden: {{reason}}',
      default: 'We konden het document voor je betaalgegevens niet accepteren. Reden: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Saldolimiet bereikt',
    description:
      'Je hebt je saldolimiet bereikt. Geld boven deze limiet wordt automatisch op je bankrekening uitbetaald.',
    descriptionBlocksPlay: 'Je saldo is hoger dan je saldolimiet. Vraag een opname aan om verder te spelen.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is actief',
        description: '{{boostName}} verhoogt je winst met {{multiplierPercentage}} tot {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Je hebt een {{boostFeatureName}} ontvangen',
        description: 'Activeer {{boostName}} vóór {{expiryDate}} om je winst met {{multiplierPercentage}} te verhogen.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Je hebt een {{boostFeatureName}} ontvangen',
        description: '{{boostName}} verhoogt je winst met {{multiplierPercentage}} van {{startDate}} tot {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Je hebt een {{boostFeatureName}} ontvangen',
        description: '{{boostName}} verhoogt je winst met {{multiplierPercentage}} van {{startDate}} tot {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Je {{boostFeatureName}} is uitbetaald',
        description: '{{boostName}} heeft {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} actief',
        description: 'Je {{cashbackType}} is {{duration}} actief. Volg alles bij {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} voor jou',
        description: 'Activeer je {{cashbackType}} vóór {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} voor jou',
        description:
          'Je {{cashbackType}} begint op {{startDate}} en duurt {{duration}}. Volg alles bij {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} voor jou',
        description:
          'Je {{cashbackType}} begint op {{startDate}} en duurt {{duration}}. Volg alles bij {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft {{amount}} in cash uitbetaald. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft een voucher van {{amount}} uitbetaald. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft een bonus van {{amount}} uitbetaald. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description: 'Je {{cashbackType}} heeft {{amount}} uitbetaald. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft {{amount}} in cash uitbetaald, plus een extra beloning: {{rewardActionName}}. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft een voucher van {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft een bonus van {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} uitbetaald',
        description:
          'Je {{cashbackType}} heeft {{amount}} uitbetaald, plus een extra beloning: {{rewardActionName}}. Bekijk de details bij {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Je hebt {{freeSpinsName}} ontvangen',
        description:
          'Spin zo vaak je kunt voor {{stakePerSpin}} per spin tot de tijd om is. Geldig tot {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Je hebt {{freeSpinsName}} ontvangen',
        description: 'Je hebt een budget van {{totalValue}} voor je {{freeSpinsName}}. Geldig tot {{expirationDate}}.',
      },
      freeChips: {
        title: 'Je hebt {{freeSpinsTypeFreeChips}} ontvangen',
        description: 'Je {{freeSpinsTypeFreeChips}} zijn elk {{stakePerSpin}} waard. Geldig tot {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Je hebt {{freeSpinsName}} ontvangen',
        description: 'Je {{freeSpinsName}} zijn elk {{stakePerSpin}} waard. Geldig tot {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Je hebt {{freeSpinsTypeBonusRounds}} ontvangen',
        description:
          'Speel je {{freeSpinsTypeBonusRounds}} met een inzet van {{stakePerSpin}}. Geldig tot {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Je {{freeSpinsName}} staan klaar om te claimen',
        description:
          'Claim je {{freeSpinsName}} vóór {{expirationDate}} en spin voor {{stakePerSpin}} per spin tot de tijd om is.',
      },
      flexibleFreeSpins: {
        title: 'Je {{freeSpinsName}} staan klaar om te claimen',
        description: 'Claim je {{freeSpinsName}} met een budget van {{totalValue}} vóór {{expirationDate}}.',
      },
      freeChips: {
        title: 'Je {{freeSpinsTypeFreeChips}} staan klaar om te claimen',
        description: 'Claim je {{freeSpinsTypeFreeChips}} van elk {{stakePerSpin}} vóór {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Je {{freeSpinsName}} staan klaar om te claimen',
        description: 'Claim je {{freeSpinsName}} van elk {{stakePerSpin}} vóór {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Je {{freeSpinsTypeBonusRounds}} staan klaar om te claimen',
        description:
          'Claim je {{freeSpinsTypeBonusRounds}} met een inzet van {{stakePerSpin}} vóór {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifieer je identiteit',
        description:
          'De Kansspelautoriteit verplicht ons om je identiteit te verifiëren. Doe dit nu om verder te spelen.',
      },
      bGC: {
        title: 'Verifieer je identiteit',
        description: 'We zijn wettelijk verplicht om je identiteit te verifiëren. Doe dit nu om verder te spelen.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Financiële verificatie ontvangen',
    description:
      'We beoordelen je financiële documenten. We laten het je weten zodra we een beslissing hebben genomen.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Financiële verificatie loopt',
    description:
      'Je financiële documenten worden gecontroleerd. We laten het je weten zodra er een beslissing is genomen.',
  },
  riskFreeBetAwarded: {
    title: 'Je hebt een weddenschap met inzet terug bij verlies ontvangen',
    description: 'Plaats je weddenschap: als je verliest, krijg je je inzet terug.',
  },
  userVerificationNeeded: {
    title: 'Verificatie nodig',
    description: 'We moeten je gegevens verifiëren. Upload de gevraagde documenten bij Verificaties.',
  },
  identityDocumentDeclined: {
    title: 'Identiteitsbewijs afgewezen',
    description: 'We konden je identiteitsbewijs niet accepteren. Verifieer je identiteit opnieuw.',
  },
  domicileDocumentDeclined: {
    title: 'Adresbewijs afgewezen',
    description: 'We konden je adresbewijs niet accepteren. Upload een ander document.',
  },
  bankAccountDocumentDeclined: {
    title: 'Document voor bankrekening afgewezen',
    description: 'We konden het document voor je bankrekening niet accepteren. Upload een ander document.',
  },
  userRegistrationCompleted: {
    title: 'Welkom!',
    description: 'Je registratie is voltooid. Veel plezier, en speel altijd verantwoord.',
  },
  regulatoryChanges1June2019: {
    title: 'Nieuwe kansspelregels vanaf 1 juni 2019',
    description:
      'De regels voor online kansspelen zijn op 1 juni 2019 gewijzigd. Neem contact op met de klantenservice als je vragen hebt.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Tijd voor een nieuw wachtwoord',
    description: 'Je hebt je wachtwoord al een jaar niet gewijzigd. Wijzig het om je account veilig te houden.',
  },
  availablePromotionAwarded: {
    title: 'Nieuwe promotie beschikbaar',
    description: 'Er is een nieuwe promotie toegevoegd aan je account.',
  },
  claimablePromotionAwarded: {
    title: 'Nieuwe promotie om te claimen',
    description: 'Er staat een nieuwe promotie voor je klaar. Doe een storting om die te claimen.',
  },
  financialVerificationRequired: {
    title: 'Financiële verificatie nodig',
    description: 'We moeten je financiële situatie verifiëren. Upload je documenten bij Verificaties.',
  },
  addictionCategoryChanged: {
    title: 'We zien dat je anders speelt dan voorheen',
    description: 'Spelen moet leuk blijven. Bekijk je limieten of neem een speelpauze als je die nodig hebt.',
  },
  maxLimitSet: {
    title: 'Maximumlimiet ingesteld',
    description: 'Er geldt nu een maximum voor je limiet. Je kunt geen hogere limiet instellen.',
  },
  maxLimitExpired: {
    title: 'Maximumlimiet beëindigd',
    description: 'Het maximum voor je limiet geldt niet meer. Ga na of je limiet nog bij je past.',
  },
  actionTriggerTriggered: {
    title: 'Je hebt een beloning ontvangen',
    description: 'Er is een nieuwe beloning toegevoegd aan je account.',
  },
  voluntaryPgsiTest: {
    title: 'Hoe speel jij?',
    description: 'Doe de PGSI-zelftest op onze website om te zien waar je staat. De test is vrijwillig.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Automatische opname mislukt',
    description: 'We konden het bedrag boven je saldolimiet niet uitbetalen. Vraag zelf een opname aan.',
  },
  continuedAddictionRiskDetected: {
    title: 'We maken ons zorgen over hoe je speelt',
    description:
      'Je speelgedrag vertoont nog steeds tekenen van een gokprobleem. Neem een speelpauze of neem contact op met de klantenservice: we helpen je graag.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Je volgende bonus is actief',
    description: 'De volgende bonus in je wachtrij is geactiveerd.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Een bonus is verlopen',
    description: 'Een bonus in je wachtrij is verlopen en kan niet meer worden gebruikt.',
  },
  netLossThresholdExceeded: {
    title: 'Je hebt een speelpauze',
    description_one:
      'Je verlies is hoger dan een grens die er is om je te beschermen. Je speelpauze van {{playingBreakDays}} dag is begonnen.',
    description_other:
      'Je verlies is hoger dan een grens die er is om je te beschermen. Je speelpauze van {{playingBreakDays}} dagen is begonnen.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Je hebt een toernooiticket ontvangen',
    description: 'Gebruik je ticket om deel te nemen aan een toernooi.',
  },
}
