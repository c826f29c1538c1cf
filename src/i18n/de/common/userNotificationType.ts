export const userNotificationType = {
  voucherAwarded: {
    title: 'Du hast einen Gutschein bekommen',
    descriptionWithExpiration:
      'Dein Gutschein über {{amount}} ist da. Löse den Code {{code}} bis {{expirationDate}} ein.',
    descriptionWithoutExpiration: 'Dein Gutschein über {{amount}} ist da. Löse den Code {{code}} ein.',
  },
  wonOperatorJackpot: {
    title: 'Du hast einen Jackpot gewonnen!',
    description: 'Glückwunsch! Du hast {{amount}} mit {{jackpotName}} ({{operatorJackpotType}}) gewonnen.',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limit geändert',
    description: 'Ab sofort gilt für dich: {{value}} {{type}}.',
    descriptionWithPeriod: 'Ab sofort gilt für dich: {{value}} {{type}} ({{period}}).',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limit aufgehoben',
    description: 'Dein {{type}} wurde aufgehoben.',
    descriptionWithPeriod: 'Dein {{period}}es {{type}} wurde aufgehoben.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Änderung des Limits abgelehnt',
    description: 'Dein Änderungsantrag wurde abgelehnt. Dein {{type}} bleibt unverändert.',
    descriptionWithPeriod: 'Dein Änderungsantrag wurde abgelehnt. Dein {{period}}es {{type}} bleibt unverändert.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Aufhebung des Limits abgelehnt',
    description: 'Dein Antrag auf Aufhebung wurde abgelehnt. Dein {{type}} bleibt aktiv.',
    descriptionWithPeriod: 'Dein Antrag auf Aufhebung wurde abgelehnt. Dein {{period}}es {{type}} bleibt aktiv.',
  },
  userLimitSetToDefault: {
    title: 'Standardlimit aktiv',
    description: 'Für dein Konto gilt jetzt der Standard: {{value}} {{type}}.',
    descriptionWithPeriod: 'Für dein Konto gilt jetzt der Standard: {{value}} {{type}} ({{period}}).',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Du hast einen Turnierpreis gewonnen',
    monetaryPrizeDescription:
      'Du hast bei {{tournamentName}} Platz {{tournamentRank}} erreicht und {{winAmountWithdrawable}} gewonnen.',
    nonMonetaryPrizeDescription:
      'Du hast bei {{tournamentName}} Platz {{tournamentRank}} erreicht und diesen Preis gewonnen: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Du hast bei {{tournamentName}} Platz {{tournamentRank}} erreicht und {{winAmountWithdrawable}} sowie diesen Preis gewonnen: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Du hast einen Turnierpreis gewonnen',
    monetaryPrizeDescription:
      'Du hast bei {{tournamentName}} Platz {{tournamentRank}} erreicht und {{winAmountWithdrawable}} gewonnen.',
    inKindPrizeDescription:
      'Du hast bei {{tournamentName}} Platz {{tournamentRank}} erreicht und diesen Preis gewonnen: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Du hast bei {{tournamentName}} Platz {{tournamentRank}} erreicht und {{winAmountWithdrawable}} sowie diesen Preis gewonnen: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Du hast einen Shop-Artikel freigeschaltet',
    descriptionWithExpiration: 'Bis {{expiryDate}} kannst du dir {{itemTitle}} bei {{loyaltyshopName}} holen.',
    descriptionWithoutExpiration: 'Du kannst dir jetzt {{itemTitle}} bei {{loyaltyshopName}} holen.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} für dich',
    description: 'Du hast {{amount}} {{moneyVaultTokensName}} bekommen. Versuch damit, einen Tresor zu öffnen.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Du hast {{loyaltySpendablePointsName}} gesammelt',
    spendablePointsDescription_one:
      'Du hast {{spendableAmount}} {{loyaltySpendablePointName}} bekommen. Damit kannst du bei {{loyaltyshopName}} einkaufen.',
    spendablePointsDescription_other:
      'Du hast {{spendableAmount}} {{loyaltySpendablePointsName}} bekommen. Damit kannst du bei {{loyaltyshopName}} einkaufen.',
    statusPointsTitle: 'Du hast {{loyaltyStatusPointsName}} gesammelt',
    statusPointsDescription_one: 'Du hast {{statusAmount}} {{loyaltyStatusPointName}} bekommen.',
    statusPointsDescription_other: 'Du hast {{statusAmount}} {{loyaltyStatusPointsName}} bekommen.',
    spendableAndStatusPointsTitle: 'Du hast {{loyaltySpendablePointsName}} und {{loyaltyStatusPointsName}} gesammelt',
    spendableAndStatusPointsDescription_one:
      'Du hast {{spendableAmount}} {{loyaltySpendablePointName}} zum Einlösen bei {{loyaltyshopName}} und {{statusAmount}} {{loyaltyStatusPointsName}} bekommen.',
    spendableAndStatusPointsDescription_other:
      'Du hast {{spendableAmount}} {{loyaltySpendablePointsName}} zum Einlösen bei {{loyaltyshopName}} und {{statusAmount}} {{loyaltyStatusPointsName}} bekommen.',
  },
  financialVerificationApproved: {
    title: 'Finanzprüfung erfolgreich',
    description: 'Deine Finanzprüfung war erfolgreich.',
    descriptionWithNetDepositLimit:
      'Deine Finanzprüfung war erfolgreich. Dein Netto-Einzahlungslimit beträgt jetzt {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Finanzprüfung nicht erfolgreich',
    description: 'Deine Finanzprüfung war nicht erfolgreich. Grund: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: '{{missionFeatureName}} gestartet',
    titleWithoutAutoEnroll: 'Neu für dich: {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Du nimmst an {{missionName}} teil. Du hast bis {{expiryDate}} Zeit.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Du nimmst an {{missionName}} teil.',
    descriptionWithoutAutoEnroll: 'Starte {{missionName}}. Du hast bis {{expiryDate}} Zeit.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Du kannst {{missionName}} jetzt starten.',
  },
  boosterPackMissionTierReached: {
    title: '{{missionFeatureName}}: neue Stufe erreicht',
    titleLastTier: '{{missionFeatureName}} abgeschlossen',
    description: 'Du hast bei {{missionName}} eine neue Stufe erreicht. Hol deine Belohnung bis {{expiryDate}} ab.',
    descriptionLastTier:
      'Du hast bei {{missionName}} die letzte Stufe erreicht. Hol deine Belohnung bis {{expiryDate}} ab.',
    descriptionWithoutExpiration: 'Deine Belohnung für {{missionName}} liegt zum Abholen bereit.',
    descriptionWithAutoClaimReward:
      'Du hast bei {{missionName}} die letzte Stufe erreicht. Deine Belohnung wurde deinem Konto gutgeschrieben.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: '{{missionFeatureName}}: Schritt abgeschlossen',
    description: 'Hol deine Belohnung für diesen Schritt von {{missionName}} bis {{expiryDate}} ab.',
    descriptionWithoutExpiration: 'Deine Belohnung für diesen Schritt von {{missionName}} liegt zum Abholen bereit.',
    descriptionWithAutoClaimReward:
      'Deine Belohnung für diesen Schritt von {{missionName}} wurde deinem Konto gutgeschrieben.',
  },
  boosterPackAwarded: {
    title: 'Neu für dich: {{boosterPackFeatureName}}',
    description: 'Öffne {{boosterPackName}} bis {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Du hast einen Einzahlungsbonus bekommen',
    description: '{{name}}: {{percentage}} extra auf deine Einzahlung, bis zu {{limit}}. Gültig bis {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Du hast einen Bonus bekommen',
    description:
      '{{name}}: {{amount}} Bonusguthaben mit {{playthrough}}-facher Umsatzbedingung. Gültig bis {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} für dich',
    description: 'Du hast {{name}} bekommen. So viele Belohnungen kannst du wählen: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Du hast {{name}} bekommen. So viele Belohnungen kannst du wählen: {{maximumClaimableActions}}. Gültig bis {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Willkommen! Für dich bereit: {{actionBundleName}}',
    description:
      'Jetzt öffnen: {{actionBundleName}}. So viele Belohnungen kannst du wählen: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Bis {{expirationDate}} öffnen: {{actionBundleName}}. So viele Belohnungen kannst du wählen: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Netto-Einzahlungslimit geändert',
    description: 'Dein Netto-Einzahlungslimit beträgt jetzt {{period}} {{value}}.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Änderung des Netto-Einzahlungslimits abgelehnt',
    description:
      'Dein Änderungsantrag wurde abgelehnt. Dein {{period}} geltendes Netto-Einzahlungslimit bleibt unverändert.',
  },
  sportsBonusAwarded: {
    title: 'Neu für dich: {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}}, gültig bis {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: '{{bonusCampaignName}} liegt zum Abholen bereit',
    description: 'Geh zu deinen Sportaktionen und hol {{bonusCampaignName}} ab.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Neu für dich: {{sportsBoostedAccountName}}',
    description: '{{sportsBoostedAccountName}}, gültig bis {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: '{{sportsBoostedAccountName}} liegt zum Abholen bereit',
    description: 'Geh zu deinen Sportaktionen und hol {{sportsBoostedAccountName}} ab.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Dokument abgelehnt',
    description: {
      creditCard: 'Wir konnten das Dokument für deine Kreditkarte nicht akzeptieren. Grund: {{reason}}',
      bankAccount: 'Wir konnten das Dokument für dein Bankkonto nicht akzeptieren. Grund: {{reason}}',
      skrill: 'Wir konnten das Dokument für dein Skrill-Konto nicht akzeptieren. Grund: {{reason}}',
      neteller: 'Wir konnten das Dokument für dein Neteller-Konto nicht akzeptieren. Grund: {{reason}}',
      payPal: 'Wir konnten das Dokument für dein PayPal-Konto nicht akzeptieren. Grund: {{reason}}',
      paysafeCard: 'Wir konnten das Dokument für dein Paysafecard-Konto nicht akzeptieren. Grund: {{reason}}',
      rapidTransfer: 'Wir konnten das Dokument für dein Rapid-Transfer-Konto nicht akzeptieren. Grund: {{reason}}',
      default: 'Wir konnten das Dokument für deine Zahlungsdaten nicht akzeptieren. Grund: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Guthabenlimit erreicht',
    description:
      'Du hast dein Guthabenlimit erreicht. Geld über diesem Limit wird automatisch auf dein Bankkonto ausgezahlt.',
    descriptionBlocksPlay:
      'Dein Guthaben liegt über deinem Guthabenlimit. Beantrage eine Auszahlung, um weiterzuspielen.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} aktiv',
        description: '{{boostName}} erhöht deine Gewinne bis {{endDate}} um {{multiplierPercentage}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Neu für dich: {{boostFeatureName}}',
        description: 'Aktiviere {{boostName}} bis {{expiryDate}} und erhöhe deine Gewinne um {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Neu für dich: {{boostFeatureName}}',
        description:
          '{{boostName}} erhöht deine Gewinne von {{startDate}} bis {{endDate}} um {{multiplierPercentage}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Neu für dich: {{boostFeatureName}}',
        description:
          '{{boostName}} erhöht deine Gewinne von {{startDate}} bis {{endDate}} um {{multiplierPercentage}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} gebracht.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} gebracht.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} gebracht.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} gebracht.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} {{boostFeatureName}} ausgezahlt',
        description: '{{boostName}} hat dir {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} aktiv',
        description: 'Aktiv für {{duration}}: {{cashbackType}}. Den Stand findest du unter {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} für dich',
        description: 'Aktiviere {{cashbackType}} bis {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} für dich',
        description:
          '{{cashbackType}} beginnt am {{startDate}} und dauert {{duration}}. Den Stand findest du unter {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} für dich',
        description:
          '{{cashbackType}} beginnt am {{startDate}} und dauert {{duration}}. Den Stand findest du unter {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir {{amount}} Echtgeld gebracht. Details findest du unter {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir einen Gutschein über {{amount}} gebracht. Details findest du unter {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir einen Bonus von {{amount}} gebracht. Details findest du unter {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description: '{{cashbackType}} hat dir {{amount}} gebracht. Details findest du unter {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir {{amount}} Echtgeld und eine Extra-Belohnung gebracht: {{rewardActionName}}. Details findest du unter {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir einen Gutschein über {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}. Details findest du unter {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir einen Bonus von {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}. Details findest du unter {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} ausgezahlt',
        description:
          '{{cashbackType}} hat dir {{amount}} und eine Extra-Belohnung gebracht: {{rewardActionName}}. Details findest du unter {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Du hast {{freeSpinsName}} bekommen',
        description:
          'Dreh, so oft du kannst, bis der Countdown endet: Jeder Spin ist {{stakePerSpin}} wert. Gültig bis {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Du hast {{freeSpinsName}} bekommen',
        description:
          'Für deine {{freeSpinsName}} hast du ein Budget von {{totalValue}}. Gültig bis {{expirationDate}}.',
      },
      freeChips: {
        title: 'Du hast {{freeSpinsTypeFreeChips}} bekommen',
        description: 'Deine {{freeSpinsTypeFreeChips}} sind je {{stakePerSpin}} wert. Gültig bis {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Du hast {{freeSpinsName}} bekommen',
        description: 'Deine {{freeSpinsName}} sind je {{stakePerSpin}} wert. Gültig bis {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Du hast {{freeSpinsTypeBonusRounds}} bekommen',
        description:
          'Spiele deine {{freeSpinsTypeBonusRounds}} mit einem Einsatz von {{stakePerSpin}}. Gültig bis {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Deine {{freeSpinsName}} liegen zum Abholen bereit',
        description:
          'Hol deine {{freeSpinsName}} bis {{expirationDate}} ab und dreh, bis der Countdown endet: Jeder Spin ist {{stakePerSpin}} wert.',
      },
      flexibleFreeSpins: {
        title: 'Deine {{freeSpinsName}} liegen zum Abholen bereit',
        description: 'Hol deine {{freeSpinsName}} mit einem Budget von {{totalValue}} bis {{expirationDate}} ab.',
      },
      freeChips: {
        title: 'Deine {{freeSpinsTypeFreeChips}} liegen zum Abholen bereit',
        description: 'Hol deine {{freeSpinsTypeFreeChips}} im Wert von je {{stakePerSpin}} bis {{expirationDate}} ab.',
      },
      freeSpins: {
        title: 'Deine {{freeSpinsName}} liegen zum Abholen bereit',
        description: 'Hol deine {{freeSpinsName}} im Wert von je {{stakePerSpin}} bis {{expirationDate}} ab.',
      },
      freeSpinsBonusRounds: {
        title: 'Deine {{freeSpinsTypeBonusRounds}} liegen zum Abholen bereit',
        description:
          'Hol deine {{freeSpinsTypeBonusRounds}} mit einem Einsatz von {{stakePerSpin}} bis {{expirationDate}} ab.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifiziere deine Identität',
        description:
          'Die niederländische Glücksspielaufsicht verlangt, dass wir deine Identität verifizieren. Verifiziere sie jetzt, um weiterzuspielen.',
      },
      bGC: {
        title: 'Verifiziere deine Identität',
        description:
          'Wir sind gesetzlich verpflichtet, deine Identität zu verifizieren. Verifiziere sie jetzt, um weiterzuspielen.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Unterlagen zur Finanzprüfung erhalten',
    description: 'Wir prüfen deine Finanzunterlagen. Sobald wir entschieden haben, sagen wir dir Bescheid.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Finanzprüfung läuft',
    description: 'Deine Finanzunterlagen werden geprüft. Sobald es eine Entscheidung gibt, sagen wir dir Bescheid.',
  },
  riskFreeBetAwarded: {
    title: 'Neu für dich: Wette mit Einsatz zurück bei Verlust',
    description: 'Platziere deine Wette: Wenn du verlierst, bekommst du deinen Einsatz zurück.',
  },
  userVerificationNeeded: {
    title: 'Verifizierung erforderlich',
    description: 'Wir müssen deine Daten verifizieren. Lade die angeforderten Dokumente unter „Verifizierungen“ hoch.',
  },
  identityDocumentDeclined: {
    title: 'Ausweisdokument abgelehnt',
    description: 'Wir konnten dein Ausweisdokument nicht akzeptieren. Verifiziere deine Identität noch einmal.',
  },
  domicileDocumentDeclined: {
    title: 'Adressnachweis abgelehnt',
    description: 'Wir konnten deinen Adressnachweis nicht akzeptieren. Lade ein anderes Dokument hoch.',
  },
  bankAccountDocumentDeclined: {
    title: 'Dokument für dein Bankkonto abgelehnt',
    description: 'Wir konnten das Dokument für dein Bankkonto nicht akzeptieren. Lade ein anderes Dokument hoch.',
  },
  userRegistrationCompleted: {
    title: 'Willkommen!',
    description: 'Deine Registrierung ist abgeschlossen. Viel Spaß und spiel immer verantwortungsvoll.',
  },
  regulatoryChanges1June2019: {
    title: 'Neue Glücksspielregeln seit dem 1. Juni 2019',
    description:
      'Am 1. Juni 2019 haben sich die Regeln für Online-Glücksspiel geändert. Wende dich an den Support, wenn du Fragen hast.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Zeit für ein neues Passwort',
    description: 'Du hast dein Passwort seit einem Jahr nicht geändert. Ändere es, damit dein Konto sicher bleibt.',
  },
  availablePromotionAwarded: {
    title: 'Neue Aktion verfügbar',
    description: 'In deinem Konto findest du eine neue Aktion.',
  },
  claimablePromotionAwarded: {
    title: 'Neue Aktion zum Abholen',
    description: 'Eine neue Aktion wartet auf dich. Zahle Geld ein, um sie abzuholen.',
  },
  financialVerificationRequired: {
    title: 'Finanzprüfung erforderlich',
    description: 'Wir müssen deine finanzielle Situation prüfen. Lade deine Unterlagen unter „Verifizierungen“ hoch.',
  },
  addictionCategoryChanged: {
    title: 'Dein Spielverhalten hat sich verändert',
    description:
      'Glücksspiel soll Spaß machen. Sieh dir deine Limits an oder leg eine Spielpause ein, wenn du sie brauchst.',
  },
  maxLimitSet: {
    title: 'Höchstgrenze für dein Limit',
    description: 'Für dein Limit gilt jetzt eine Höchstgrenze. Ein höheres Limit kannst du nicht festlegen.',
  },
  maxLimitExpired: {
    title: 'Höchstgrenze für dein Limit beendet',
    description: 'Die Höchstgrenze für dein Limit gilt nicht mehr. Prüfe, ob dein Limit noch zu dir passt.',
  },
  actionTriggerTriggered: {
    title: 'Du hast eine Belohnung bekommen',
    description: 'Deinem Konto wurde eine neue Belohnung gutgeschrieben.',
  },
  voluntaryPgsiTest: {
    title: 'Wie spielst du?',
    description: 'Mach den PGSI-Selbsttest auf unserer Website und finde heraus, wo du stehst. Er ist freiwillig.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Automatische Auszahlung fehlgeschlagen',
    description:
      'Wir konnten den Betrag über deinem Guthabenlimit nicht auszahlen. Beantrage die Auszahlung bitte selbst.',
  },
  continuedAddictionRiskDetected: {
    title: 'Wir machen uns Sorgen um dein Spielverhalten',
    description:
      'Dein Spielverhalten zeigt weiterhin Anzeichen eines Glücksspielproblems. Leg eine Spielpause ein oder wende dich an den Support: Wir sind für dich da.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Dein nächster Bonus ist aktiv',
    description: 'Der nächste Bonus in deiner Warteschlange wurde aktiviert.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Ein Bonus ist abgelaufen',
    description: 'Ein Bonus in deiner Warteschlange ist abgelaufen und kann nicht mehr genutzt werden.',
  },
  netLossThresholdExceeded: {
    title: 'Du hast jetzt eine Spielpause',
    description_one:
      'Deine Verluste haben eine Grenze überschritten, die dich schützen soll. Deine {{playingBreakDays}}-tägige Spielpause hat begonnen.',
    description_other:
      'Deine Verluste haben eine Grenze überschritten, die dich schützen soll. Deine {{playingBreakDays}}-tägige Spielpause hat begonnen.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Du hast ein Turnierticket bekommen',
    description: 'Mit deinem Ticket kannst du an einem Turnier teilnehmen.',
  },
} as const
