export const userNotificationType = {
  voucherAwarded: {
    title: 'Recebeu um voucher',
    descriptionWithExpiration:
      'O seu voucher de {{amount}} já está disponível. Use o código {{code}} até {{expirationDate}}.',
    descriptionWithoutExpiration: 'O seu voucher de {{amount}} já está disponível. Use o código {{code}}.',
  },
  wonOperatorJackpot: {
    title: 'Ganhou um jackpot!',
    description: 'Parabéns! Ganhou {{amount}} com {{jackpotName}} ({{operatorJackpotType}}).',
  },
  // Of a time limit no value is given.
  userLimitUpdateRequestUpdateApproved: {
    title: 'Limite alterado',
    description: 'Já está em vigor o seu novo {{type}}: {{value}}',
    descriptionWithPeriod: 'Já está em vigor o seu novo {{type}} {{period}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Limite removido',
    description: 'O seu {{type}} foi removido.',
    descriptionWithPeriod: 'O seu {{type}} {{period}} foi removido.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Alteração de limite recusada',
    description: 'O seu pedido para alterar o {{type}} foi recusado. O seu limite atual não mudou.',
    descriptionWithPeriod:
      'O seu pedido para alterar o {{type}} {{period}} foi recusado. O seu limite atual não mudou.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Remoção de limite recusada',
    description: 'O seu pedido para remover o {{type}} foi recusado. O limite continua ativo.',
    descriptionWithPeriod: 'O seu pedido para remover o {{type}} {{period}} foi recusado. O limite continua ativo.',
  },
  userLimitSetToDefault: {
    title: 'Limite predefinido aplicado',
    description: 'Já se aplica o valor predefinido do seu {{type}}: {{value}}',
    descriptionWithPeriod: 'Já se aplica o valor predefinido do seu {{type}} {{period}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Ganhou um prémio de torneio',
    monetaryPrizeDescription:
      'Ficou na posição {{tournamentRank}} em {{tournamentName}} e ganhou {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Ficou na posição {{tournamentRank}} em {{tournamentName}} e ganhou este prémio: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Ficou na posição {{tournamentRank}} em {{tournamentName}} e ganhou {{winAmountWithdrawable}} e este prémio: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Ganhou um prémio de torneio',
    monetaryPrizeDescription:
      'Ficou na posição {{tournamentRank}} em {{tournamentName}} e ganhou {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Ficou na posição {{tournamentRank}} em {{tournamentName}} e ganhou este prémio: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Ficou na posição {{tournamentRank}} em {{tournamentName}} e ganhou {{winAmountWithdrawable}} e este prémio: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Desbloqueou um artigo da loja',
    descriptionWithExpiration: 'Pode obter {{itemTitle}} em {{loyaltyshopName}} até {{expiryDate}}.',
    descriptionWithoutExpiration: 'Já pode obter {{itemTitle}} em {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} para si',
    description: 'Recebeu {{amount}} {{moneyVaultTokensName}} para tentar abrir um cofre.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Ganhou {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Recebeu {{spendableAmount}} {{loyaltySpendablePointName}} para gastar em {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Recebeu {{spendableAmount}} {{loyaltySpendablePointsName}} para gastar em {{loyaltyshopName}}.',
    statusPointsTitle: 'Ganhou {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Recebeu {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Recebeu {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Ganhou {{loyaltySpendablePointsName}} e {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Recebeu {{spendableAmount}} {{loyaltySpendablePointName}} para gastar em {{loyaltyshopName}} e {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Recebeu {{spendableAmount}} {{loyaltySpendablePointsName}} para gastar em {{loyaltyshopName}} e {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Verificação financeira aprovada',
    description: 'A sua verificação financeira foi aprovada.',
    descriptionWithNetDepositLimit:
      'A sua verificação financeira foi aprovada. O seu limite de depósito líquido é agora de {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Verificação financeira recusada',
    description: 'A sua verificação financeira foi recusada. Motivo: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Já começou: {{missionFeatureName}}',
    titleWithoutAutoEnroll: 'Tem à sua espera: {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Está a participar em {{missionName}}. Tem até {{expiryDate}} para concluir.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Está a participar em {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Comece {{missionName}}. Tem até {{expiryDate}} para concluir.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Já pode começar {{missionName}}.',
  },
  boosterPackMissionTierReached: {
    title: 'Novo nível alcançado: {{missionFeatureName}}',
    titleLastTier: 'Tudo concluído: {{missionFeatureName}}',
    description: 'Alcançou um novo nível em {{missionName}}. Resgate a sua recompensa até {{expiryDate}}.',
    descriptionLastTier: 'Alcançou o último nível em {{missionName}}. Resgate a sua recompensa até {{expiryDate}}.',
    descriptionWithoutExpiration: 'Já pode resgatar a sua recompensa de {{missionName}}.',
    descriptionWithAutoClaimReward:
      'Alcançou o último nível em {{missionName}}. A sua recompensa já está na sua conta.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Passo concluído: {{missionFeatureName}}',
    description: 'Resgate a sua recompensa por este passo de {{missionName}} até {{expiryDate}}.',
    descriptionWithoutExpiration: 'Já pode resgatar a sua recompensa por este passo de {{missionName}}.',
    descriptionWithAutoClaimReward: 'A sua recompensa por este passo de {{missionName}} já está na sua conta.',
  },
  boosterPackAwarded: {
    title: 'Nova oferta: {{boosterPackFeatureName}}',
    description: 'Abra {{boosterPackName}} até {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Recebeu um bónus de depósito',
    description: '{{name}}: receba mais {{percentage}} no seu depósito, até {{limit}}. Válido até {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Recebeu um bónus',
    description:
      '{{name}}: {{amount}} de bónus com um requisito de aposta de {{playthrough}}x. Válido até {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} para si',
    description: 'Recebeu {{name}}. Recompensas que pode escolher: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Recebeu {{name}}. Recompensas que pode escolher: {{maximumClaimableActions}}. Disponível até {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: 'Boas-vindas! Tem à sua espera: {{actionBundleName}}',
    description: 'Abra {{actionBundleName}}. Recompensas que pode escolher: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Abra {{actionBundleName}} até {{expirationDate}}. Recompensas que pode escolher: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Limite de depósito líquido alterado',
    description: 'O seu novo limite de depósito líquido {{period}} de {{value}} já está ativo.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Alteração do limite de depósito líquido recusada',
    description:
      'O seu pedido para alterar o limite de depósito líquido {{period}} foi recusado. O seu limite atual não mudou.',
  },
  sportsBonusAwarded: {
    title: 'Nova oferta: {{sportBonusType}}',
    description: '{{bonusCampaignName}}: {{sportBonusType}} para usar até {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Já pode resgatar {{bonusCampaignName}}',
    description: 'Vá às suas promoções desportivas para resgatar {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Nova oferta: {{sportsBoostedAccountName}}',
    description: 'Pode usar {{sportsBoostedAccountName}} até {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Já pode resgatar {{sportsBoostedAccountName}}',
    description: 'Vá às suas promoções desportivas para resgatar {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Documento recusado',
    description: {
      creditCard: 'Não pudemos aceitar o documento do seu cartão de crédito. Motivo: {{reason}}',
      bankAccount: 'Não pudemos aceitar o documento da sua conta bancária. Motivo: {{reason}}',
      skrill: 'Não pudemos aceitar o documento da sua conta Skrill. Motivo: {{reason}}',
      neteller: 'Não pudemos aceitar o documento da sua conta Neteller. Motivo: {{reason}}',
      payPal: 'Não pudemos aceitar o documento da sua conta PayPal. Motivo: {{reason}}',
      paysafeCard: 'Não pudemos aceitar o documento da sua conta Paysafecard. Motivo: {{reason}}',
      rapidTransfer: 'Não pudemos aceitar o documento da sua conta Rapid Transfer. Motivo: {{reason}}',
      default: 'Não pudemos aceitar o documento dos seus dados de pagamento. Motivo: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Limite de saldo atingido',
    description:
      'Atingiu o seu limite de saldo. O dinheiro acima deste limite é levantado automaticamente para a sua conta bancária.',
    descriptionBlocksPlay:
      'O seu saldo está acima do seu limite de saldo. Peça um levantamento para continuar a jogar.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Em curso: {{boostFeatureName}}',
        description: '{{boostName}} aumenta os seus ganhos em {{multiplierPercentage}} até {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Nova oferta: {{boostFeatureName}}',
        description: 'Ative {{boostName}} até {{expiryDate}} para aumentar os seus ganhos em {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Nova oferta: {{boostFeatureName}}',
        description:
          '{{boostName}} aumenta os seus ganhos em {{multiplierPercentage}} entre {{startDate}} e {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Nova oferta: {{boostFeatureName}}',
        description:
          '{{boostName}} aumenta os seus ganhos em {{multiplierPercentage}} entre {{startDate}} e {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}} e uma recompensa extra: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}} e uma recompensa extra: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}} e uma recompensa extra: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Pagamento recebido: {{boostFeatureName}}',
        description: 'Recebeu {{amount}} com {{boostName}} e uma recompensa extra: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} em curso',
        description: 'Tem {{cashbackType}} em curso durante {{duration}}. Acompanhe tudo em {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} para si',
        description: 'Ative {{cashbackType}} até {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} para si',
        description:
          'Vai ter {{cashbackType}} a partir de {{startDate}}, durante {{duration}}. Acompanhe tudo em {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} para si',
        description:
          'Vai ter {{cashbackType}} a partir de {{startDate}}, durante {{duration}}. Acompanhe tudo em {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu {{amount}} em dinheiro com {{cashbackType}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu um voucher de {{amount}} com {{cashbackType}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu um bónus de {{amount}} com {{cashbackType}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description: 'Recebeu {{amount}} com {{cashbackType}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu {{amount}} em dinheiro com {{cashbackType}} e uma recompensa extra: {{rewardActionName}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu um voucher de {{amount}} com {{cashbackType}} e uma recompensa extra: {{rewardActionName}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu um bónus de {{amount}} com {{cashbackType}} e uma recompensa extra: {{rewardActionName}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pagamento recebido',
        description:
          'Recebeu {{amount}} com {{cashbackType}} e uma recompensa extra: {{rewardActionName}}. Veja os detalhes em {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Recebeu {{freeSpinsName}}',
        description:
          'Jogue as rodadas que quiser, a {{stakePerSpin}} cada, até o tempo acabar. Disponível até {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Recebeu {{freeSpinsName}}',
        description: 'Tem {{totalValue}} para usar em {{freeSpinsName}}. Disponível até {{expirationDate}}.',
      },
      freeChips: {
        title: 'Recebeu {{freeSpinsTypeFreeChips}}',
        description:
          'Tem {{freeSpinsTypeFreeChips}} com um valor unitário de {{stakePerSpin}}. Disponível até {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Recebeu {{freeSpinsName}}',
        description:
          'Tem {{freeSpinsName}} com um valor unitário de {{stakePerSpin}}. Disponível até {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Recebeu {{freeSpinsTypeBonusRounds}}',
        description:
          'Jogue {{freeSpinsTypeBonusRounds}} com uma aposta de {{stakePerSpin}}. Disponível até {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Já pode resgatar {{freeSpinsName}}',
        description:
          'Resgate {{freeSpinsName}} até {{expirationDate}} e jogue a {{stakePerSpin}} por rodada até o tempo acabar.',
      },
      flexibleFreeSpins: {
        title: 'Já pode resgatar {{freeSpinsName}}',
        description: 'Resgate {{freeSpinsName}} até {{expirationDate}}. Tem {{totalValue}} para usar.',
      },
      freeChips: {
        title: 'Já pode resgatar {{freeSpinsTypeFreeChips}}',
        description:
          'Resgate {{freeSpinsTypeFreeChips}} com um valor unitário de {{stakePerSpin}} até {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Já pode resgatar {{freeSpinsName}}',
        description: 'Resgate {{freeSpinsName}} com um valor unitário de {{stakePerSpin}} até {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Já pode resgatar {{freeSpinsTypeBonusRounds}}',
        description: 'Resgate {{freeSpinsTypeBonusRounds}} com uma aposta de {{stakePerSpin}} até {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifique a sua identidade',
        description:
          'A entidade reguladora do jogo dos Países Baixos exige que verifiquemos a sua identidade. Verifique-a agora para continuar a jogar.',
      },
      bGC: {
        title: 'Verifique a sua identidade',
        description: 'A lei obriga-nos a verificar a sua identidade. Verifique-a agora para continuar a jogar.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Verificação financeira recebida',
    description: 'Estamos a analisar os seus documentos financeiros. Avisamos assim que tomarmos uma decisão.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Verificação financeira em curso',
    description: 'Os seus documentos financeiros estão a ser verificados. Avisamos assim que houver uma decisão.',
  },
  riskFreeBetAwarded: {
    title: 'Recebeu uma aposta com devolução em caso de perda',
    description: 'Faça a sua aposta: se perder, devolvemos o valor apostado.',
  },
  userVerificationNeeded: {
    title: 'Verificação necessária',
    description: 'Precisamos de verificar os seus dados. Envie os documentos pedidos em «Verificações».',
  },
  identityDocumentDeclined: {
    title: 'Documento de identificação recusado',
    description: 'Não pudemos aceitar o seu documento de identificação. Verifique de novo a sua identidade.',
  },
  domicileDocumentDeclined: {
    title: 'Comprovativo de morada recusado',
    description: 'Não pudemos aceitar o seu comprovativo de morada. Envie outro documento.',
  },
  bankAccountDocumentDeclined: {
    title: 'Documento da conta bancária recusado',
    description: 'Não pudemos aceitar o documento da sua conta bancária. Envie outro documento.',
  },
  userRegistrationCompleted: {
    title: 'Boas-vindas!',
    description: 'O seu registo está concluído. Divirta-se e jogue sempre com responsabilidade.',
  },
  regulatoryChanges1June2019: {
    title: 'Novas regras do jogo a partir de 1 de junho de 2019',
    description:
      'As regras do jogo online mudaram a 1 de junho de 2019. Se tiver alguma questão, contacte o apoio ao cliente.',
  },
  yearlyPasswordChangeReminder: {
    title: 'É hora de mudar a palavra-passe',
    description: 'Não muda a sua palavra-passe há um ano. Mude-a para manter a sua conta segura.',
  },
  availablePromotionAwarded: {
    title: 'Nova promoção disponível',
    description: 'Há uma nova promoção na sua conta.',
  },
  claimablePromotionAwarded: {
    title: 'Nova promoção para resgatar',
    description: 'Tem uma nova promoção à sua espera. Faça um depósito para a resgatar.',
  },
  financialVerificationRequired: {
    title: 'Verificação financeira necessária',
    description: 'Precisamos de verificar a sua situação financeira. Envie os seus documentos em «Verificações».',
  },
  addictionCategoryChanged: {
    title: 'Notámos uma mudança na sua forma de jogar',
    description:
      'O jogo deve ser sempre um divertimento. Reveja os seus limites ou, se precisar, faça uma pausa de jogo.',
  },
  maxLimitSet: {
    title: 'Limite máximo definido',
    description: 'O seu limite tem agora um valor máximo. Não pode definir um limite acima desse valor.',
  },
  maxLimitExpired: {
    title: 'Limite máximo terminado',
    description: 'O valor máximo do seu limite deixou de se aplicar. Verifique se o seu limite continua adequado.',
  },
  actionTriggerTriggered: {
    title: 'Recebeu uma recompensa',
    description: 'Há uma nova recompensa na sua conta.',
  },
  voluntaryPgsiTest: {
    title: 'Como é que joga?',
    description: 'Faça o autoteste PGSI no nosso site e descubra em que ponto está. É voluntário.',
  },
  automaticWithdrawalInitFailed: {
    title: 'O levantamento automático falhou',
    description: 'Não foi possível levantar o montante acima do seu limite de saldo. Peça o levantamento manualmente.',
  },
  continuedAddictionRiskDetected: {
    title: 'Estamos preocupados com a sua forma de jogar',
    description:
      'A sua forma de jogar continua a mostrar sinais de um problema de jogo. Faça uma pausa de jogo ou contacte o apoio ao cliente: estamos aqui para ajudar.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'O seu próximo bónus está ativo',
    description: 'O próximo bónus da sua fila foi ativado.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Um bónus expirou',
    description: 'Um bónus da sua fila expirou e já não pode ser usado.',
  },
  netLossThresholdExceeded: {
    title: 'Está em pausa de jogo',
    description_one:
      'As suas perdas ultrapassaram um limite que existe para sua proteção. A sua pausa de jogo de {{playingBreakDays}} dia já começou.',
    description_other:
      'As suas perdas ultrapassaram um limite que existe para sua proteção. A sua pausa de jogo de {{playingBreakDays}} dias já começou.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Recebeu um bilhete de torneio',
    description: 'Use o seu bilhete para participar num torneio.',
  },
}
