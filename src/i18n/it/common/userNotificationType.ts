export const userNotificationType = {
  voucherAwarded: {
    title: 'Hai ricevuto un voucher',
    descriptionWithExpiration: 'Il tuo voucher da {{amount}} è pronto. Codice: {{code}}. Scadenza: {{expirationDate}}.',
    descriptionWithoutExpiration: 'Il tuo voucher da {{amount}} è pronto. Codice: {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Hai vinto un jackpot!',
    description: 'Congratulazioni! Hai vinto {{amount}} con {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limite modificato',
    description: 'Da ora vale il tuo nuovo {{type}}: {{value}}',
    descriptionWithPeriod: 'Da ora vale il tuo nuovo {{type}} {{period}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limite annullato',
    description: 'Il tuo {{type}} è stato annullato.',
    descriptionWithPeriod: 'Il tuo {{type}} {{period}} è stato annullato.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Modifica del limite rifiutata',
    description: 'La tua richiesta di modificare il {{type}} è stata rifiutata. Il limite attuale non cambia.',
    descriptionWithPeriod:
      'La tua richiesta di modificare il {{type}} {{period}} è stata rifiutata. Il limite attuale non cambia.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Annullamento del limite rifiutato',
    description: 'La tua richiesta di annullare il {{type}} è stata rifiutata. Il limite resta attivo.',
    descriptionWithPeriod:
      'La tua richiesta di annullare il {{type}} {{period}} è stata rifiutata. Il limite resta attivo.',
  },
  userLimitSetToDefault: {
    title: 'Limite predefinito applicato',
    description: 'Da ora vale il valore predefinito del tuo {{type}}: {{value}}',
    descriptionWithPeriod: 'Da ora vale il valore predefinito del tuo {{type}} {{period}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Hai vinto un premio in un torneo',
    monetaryPrizeDescription:
      'La tua posizione in {{tournamentName}}: {{tournamentRank}}. Hai vinto {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'La tua posizione in {{tournamentName}}: {{tournamentRank}}. Hai vinto questo premio: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'La tua posizione in {{tournamentName}}: {{tournamentRank}}. Hai vinto {{winAmountWithdrawable}} e questo premio: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Hai vinto un premio in un torneo',
    monetaryPrizeDescription:
      'La tua posizione in {{tournamentName}}: {{tournamentRank}}. Hai vinto {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'La tua posizione in {{tournamentName}}: {{tournamentRank}}. Hai vinto questo premio: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'La tua posizione in {{tournamentName}}: {{tournamentRank}}. Hai vinto {{winAmountWithdrawable}} e questo premio: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Hai sbloccato un oggetto',
    descriptionWithExpiration: 'Trovi {{itemTitle}} in {{loyaltyshopName}}. Scadenza: {{expiryDate}}.',
    descriptionWithoutExpiration: 'Ora trovi {{itemTitle}} in {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} per te',
    description: 'Hai ricevuto {{amount}} {{moneyVaultTokensName}} per provare ad aprire un caveau.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Hai guadagnato {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Hai ricevuto {{spendableAmount}} {{loyaltySpendablePointName}} da spendere in {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Hai ricevuto {{spendableAmount}} {{loyaltySpendablePointsName}} da spendere in {{loyaltyshopName}}.',
    statusPointsTitle: 'Hai guadagnato {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Hai ricevuto {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Hai ricevuto {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Hai guadagnato {{loyaltySpendablePointsName}} e {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Hai ricevuto {{spendableAmount}} {{loyaltySpendablePointName}} da spendere in {{loyaltyshopName}} e {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Hai ricevuto {{spendableAmount}} {{loyaltySpendablePointsName}} da spendere in {{loyaltyshopName}} e {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Verifica finanziaria approvata',
    description: 'La tua verifica finanziaria è stata approvata.',
    descriptionWithNetDepositLimit:
      'La tua verifica finanziaria è stata approvata. Il tuo limite di deposito netto è ora di {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Verifica finanziaria rifiutata',
    description: 'La tua verifica finanziaria è stata rifiutata. Motivo: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Si parte: {{missionFeatureName}} in corso',
    titleWithoutAutoEnroll: 'Una novità ti aspetta: {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Stai partecipando a {{missionName}}. Scadenza: {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Stai partecipando a {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Inizia {{missionName}}. Scadenza: {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Ora puoi iniziare {{missionName}}.',
  },
  boosterPackMissionTierReached: {
    title: 'Nuovo traguardo raggiunto: {{missionFeatureName}}',
    titleLastTier: 'Hai completato {{missionFeatureName}}',
    description:
      'Hai raggiunto un nuovo traguardo in {{missionName}}. Riscatta la tua ricompensa. Scadenza: {{expiryDate}}.',
    descriptionLastTier:
      "Hai raggiunto l'ultimo traguardo di {{missionName}}. Riscatta la tua ricompensa. Scadenza: {{expiryDate}}.",
    descriptionWithoutExpiration: 'Puoi riscattare la tua ricompensa per {{missionName}}.',
    descriptionWithAutoClaimReward:
      "Hai raggiunto l'ultimo traguardo di {{missionName}}. La ricompensa è stata aggiunta al tuo conto gioco.",
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Hai completato una tappa: {{missionFeatureName}}',
    description: 'Riscatta la ricompensa per questa tappa di {{missionName}}. Scadenza: {{expiryDate}}.',
    descriptionWithoutExpiration: 'Puoi riscattare la ricompensa per questa tappa di {{missionName}}.',
    descriptionWithAutoClaimReward:
      'La ricompensa per questa tappa di {{missionName}} è stata aggiunta al tuo conto gioco.',
  },
  boosterPackAwarded: {
    title: 'Una novità per te: {{boosterPackFeatureName}}',
    description: 'Apri {{boosterPackName}}. Scadenza: {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Hai ricevuto un bonus di deposito',
    description: '{{name}}: {{percentage}} in più sul tuo deposito, fino a {{limit}}. Scadenza: {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Hai ricevuto un bonus',
    description:
      '{{name}}: {{amount}} di bonus con un requisito di puntata di {{playthrough}}x. Scadenza: {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} per te',
    description: 'Hai ricevuto {{name}}. Ricompense che puoi scegliere: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Hai ricevuto {{name}}. Ricompense che puoi scegliere: {{maximumClaimableActions}}. Scadenza: {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Ti diamo il benvenuto: {{actionBundleName}} per te',
    description: 'Puoi aprire {{actionBundleName}}. Ricompense che puoi scegliere: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Puoi aprire {{actionBundleName}}. Scadenza: {{expirationDate}}. Ricompense che puoi scegliere: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Limite di deposito netto modificato',
    description: 'Ora attivo: il tuo nuovo limite di deposito netto {{period}} {{value}}',
  },
  kSANetDepositLimitDeclined: {
    title: 'Modifica del limite di deposito netto rifiutata',
    description:
      'La tua richiesta di modificare il limite di deposito netto {{period}} è stata rifiutata. Il limite attuale non cambia.',
  },
  sportsBonusAwarded: {
    title: 'Hai ricevuto: {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} per te. Scadenza: {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Puoi riscattare {{bonusCampaignName}}',
    description: 'Vai alle promozioni sportive per riscattare {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Una novità per te: {{sportsBoostedAccountName}}',
    description: 'Puoi usare {{sportsBoostedAccountName}}. Scadenza: {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Puoi riscattare {{sportsBoostedAccountName}}',
    description: 'Vai alle promozioni sportive per riscattare {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Documento rifiutato',
    description: {
      creditCard: 'Non abbiamo potuto accettare il documento per la tua carta di credito. Motivo: {{reason}}',
      bankAccount: 'Non abbiamo potuto accettare il documento per il tuo conto bancario. Motivo: {{reason}}',
      skrill: 'Non abbiamo potuto accettare il documento per il tuo conto Skrill. Motivo: {{reason}}',
      neteller: 'Non abbiamo potuto accettare il documento per il tuo conto Neteller. Motivo: {{reason}}',
      payPal: 'Non abbiamo potuto accettare il documento per il tuo conto PayPal. Motivo: {{reason}}',
      paysafeCard: 'Non abbiamo potuto accettare il documento per il tuo conto Paysafecard. Motivo: {{reason}}',
      rapidTransfer: 'Non abbiamo potuto accettare il documento per il tuo conto Rapid Transfer. Motivo: {{reason}}',
      default: 'Non abbiamo potuto accettare il documento per i tuoi dati di pagamento. Motivo: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Limite di saldo raggiunto',
    description:
      'Hai raggiunto il tuo limite di saldo. Il denaro oltre questo limite viene prelevato automaticamente sul tuo conto bancario.',
    descriptionBlocksPlay: 'Il tuo saldo supera il limite di saldo. Per continuare a giocare, richiedi un prelievo.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} In azione ora: {{boostFeatureName}}',
        description: '{{boostName}}: +{{multiplierPercentage}} sulle tue vincite. Fine: {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Una novità per te: {{boostFeatureName}}',
        description:
          'Attiva {{boostName}} entro questa data: {{expiryDate}}. Avrai +{{multiplierPercentage}} sulle tue vincite.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Una novità per te: {{boostFeatureName}}',
        description:
          '{{boostName}}: +{{multiplierPercentage}} sulle tue vincite. Inizio: {{startDate}}. Fine: {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Una novità per te: {{boostFeatureName}}',
        description:
          '{{boostName}}: +{{multiplierPercentage}} sulle tue vincite. Inizio: {{startDate}}. Fine: {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}} e una ricompensa extra: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}} e una ricompensa extra: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}} e una ricompensa extra: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Accredito ricevuto: {{boostFeatureName}}',
        description: 'Con {{boostName}} hai ricevuto {{amount}} e una ricompensa extra: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} in azione',
        description: 'Durata di {{cashbackType}}: {{duration}}. Segui i progressi in {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} per te',
        description: 'Attiva {{cashbackType}} entro questa data: {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} per te',
        description:
          'Inizio di {{cashbackType}}: {{startDate}}. Durata: {{duration}}. Segui i progressi in {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} per te',
        description:
          'Inizio di {{cashbackType}}: {{startDate}}. Durata: {{duration}}. Segui i progressi in {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto {{amount}} in denaro vero. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto un voucher da {{amount}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto un bonus da {{amount}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description: 'Con {{cashbackType}} hai ricevuto {{amount}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto {{amount}} in denaro vero e una ricompensa extra: {{rewardActionName}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto un voucher da {{amount}} e una ricompensa extra: {{rewardActionName}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto un bonus da {{amount}} e una ricompensa extra: {{rewardActionName}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: accredito ricevuto',
        description:
          'Con {{cashbackType}} hai ricevuto {{amount}} e una ricompensa extra: {{rewardActionName}}. Vedi i dettagli in {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Hai ricevuto {{freeSpinsName}}',
        description:
          'Fai tutti i giri che puoi a {{stakePerSpin}} per giro fino allo scadere del tempo. Scadenza: {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Hai ricevuto {{freeSpinsName}}',
        description: 'Hai un budget di {{totalValue}} per {{freeSpinsName}}. Scadenza: {{expirationDate}}.',
      },
      freeChips: {
        title: 'Hai ricevuto {{freeSpinsTypeFreeChips}}',
        description: 'Puoi usare {{freeSpinsTypeFreeChips}} da {{stakePerSpin}}. Scadenza: {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Hai ricevuto {{freeSpinsName}}',
        description: 'Puoi usare {{freeSpinsName}} da {{stakePerSpin}}. Scadenza: {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Hai ricevuto {{freeSpinsTypeBonusRounds}}',
        description:
          'Puoi usare {{freeSpinsTypeBonusRounds}} con una puntata di {{stakePerSpin}}. Scadenza: {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Puoi riscattare {{freeSpinsName}}',
        description:
          'Riscatta {{freeSpinsName}} entro questa data: {{expirationDate}}. Potrai girare a {{stakePerSpin}} per giro fino allo scadere del tempo.',
      },
      flexibleFreeSpins: {
        title: 'Puoi riscattare {{freeSpinsName}}',
        description: 'Riscatta {{freeSpinsName}} con un budget di {{totalValue}}. Scadenza: {{expirationDate}}.',
      },
      freeChips: {
        title: 'Puoi riscattare {{freeSpinsTypeFreeChips}}',
        description: 'Riscatta {{freeSpinsTypeFreeChips}} da {{stakePerSpin}}. Scadenza: {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Puoi riscattare {{freeSpinsName}}',
        description: 'Riscatta {{freeSpinsName}} da {{stakePerSpin}}. Scadenza: {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Puoi riscattare {{freeSpinsTypeBonusRounds}}',
        description:
          'Riscatta {{freeSpinsTypeBonusRounds}} con una puntata di {{stakePerSpin}}. Scadenza: {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifica la tua identità',
        description:
          "L'autorità olandese di regolazione del gioco ci impone di verificare la tua identità. Verificala ora per continuare a giocare.",
      },
      bGC: {
        title: 'Verifica la tua identità',
        description: 'La legge ci impone di verificare la tua identità. Verificala ora per continuare a giocare.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Verifica finanziaria ricevuta',
    description: 'Stiamo esaminando i tuoi documenti finanziari. Ti faremo sapere appena avremo deciso.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Verifica finanziaria in corso',
    description: 'I tuoi documenti finanziari sono in esame. Ti faremo sapere appena ci sarà una decisione.',
  },
  riskFreeBetAwarded: {
    title: 'Hai ricevuto una scommessa rimborsata in caso di perdita',
    description: "Piazza la tua scommessa: se perdi, ti restituiamo l'importo puntato.",
  },
  userVerificationNeeded: {
    title: 'Verifica necessaria',
    description: 'Dobbiamo verificare i tuoi dati. Carica i documenti richiesti nella sezione Verifiche.',
  },
  identityDocumentDeclined: {
    title: "Documento d'identità rifiutato",
    description: "Non abbiamo potuto accettare il tuo documento d'identità. Verifica di nuovo la tua identità.",
  },
  domicileDocumentDeclined: {
    title: 'Prova di residenza rifiutata',
    description: 'Non abbiamo potuto accettare la tua prova di residenza. Carica un altro documento.',
  },
  bankAccountDocumentDeclined: {
    title: 'Documento del conto bancario rifiutato',
    description: 'Non abbiamo potuto accettare il documento per il tuo conto bancario. Carica un altro documento.',
  },
  userRegistrationCompleted: {
    title: 'Ti diamo il benvenuto!',
    description: 'La tua registrazione è completa. Buon divertimento e gioca sempre responsabilmente.',
  },
  regulatoryChanges1June2019: {
    title: 'Nuove regole sul gioco dal 1° giugno 2019',
    description: "Le regole sul gioco online sono cambiate il 1° giugno 2019. Se hai domande, contatta l'assistenza.",
  },
  yearlyPasswordChangeReminder: {
    title: 'È ora di cambiare password',
    description: 'Non cambi la tua password da un anno. Cambiala per proteggere il tuo conto gioco.',
  },
  availablePromotionAwarded: {
    title: 'Nuova promozione disponibile',
    description: 'Una nuova promozione è stata aggiunta al tuo conto gioco.',
  },
  claimablePromotionAwarded: {
    title: 'Nuova promozione da riscattare',
    description: 'Ti aspetta una nuova promozione. Effettua un deposito per riscattarla.',
  },
  financialVerificationRequired: {
    title: 'Verifica finanziaria necessaria',
    description: 'Dobbiamo verificare la tua situazione finanziaria. Carica i documenti nella sezione Verifiche.',
  },
  addictionCategoryChanged: {
    title: 'Abbiamo notato un cambiamento nel tuo modo di giocare',
    description:
      'Il gioco deve restare un divertimento. Controlla i tuoi limiti o, se ne hai bisogno, fai una pausa dal gioco.',
  },
  maxLimitSet: {
    title: 'Limite massimo impostato',
    description: 'Al tuo limite si applica ora un massimo. Non puoi impostare un limite superiore.',
  },
  maxLimitExpired: {
    title: 'Limite massimo terminato',
    description: 'Il massimo applicato al tuo limite non vale più. Controlla se il tuo limite è ancora adatto a te.',
  },
  actionTriggerTriggered: {
    title: 'Hai ricevuto una ricompensa',
    description: 'Una nuova ricompensa è stata aggiunta al tuo conto gioco.',
  },
  voluntaryPgsiTest: {
    title: 'Come giochi?',
    description:
      'Fai il test di autovalutazione PGSI sul nostro sito per capire il tuo rapporto con il gioco. È facoltativo.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Prelievo automatico non riuscito',
    description: "Non abbiamo potuto prelevare l'importo oltre il tuo limite di saldo. Richiedi tu un prelievo.",
  },
  continuedAddictionRiskDetected: {
    title: 'Il tuo modo di giocare ci preoccupa',
    description:
      "Il tuo modo di giocare mostra ancora segnali di un problema con il gioco. Fai una pausa dal gioco o contatta l'assistenza: siamo qui per aiutarti.",
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Il tuo prossimo bonus è attivo',
    description: 'È stato attivato il prossimo bonus in coda.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Un bonus è scaduto',
    description: 'Un bonus in coda è scaduto e non può più essere usato.',
  },
  netLossThresholdExceeded: {
    title: 'È in corso la tua pausa dal gioco',
    description_one:
      'Le tue perdite hanno superato una soglia pensata per proteggerti. È iniziata una pausa dal gioco di {{playingBreakDays}} giorno.',
    description_other:
      'Le tue perdite hanno superato una soglia pensata per proteggerti. È iniziata una pausa dal gioco di {{playingBreakDays}} giorni.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Hai ricevuto un biglietto per un torneo',
    description: 'Usa il tuo biglietto per partecipare a un torneo.',
  },
}
