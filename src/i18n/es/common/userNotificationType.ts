export const userNotificationType = {
  voucherAwarded: {
    title: 'Has recibido un vale',
    descriptionWithExpiration: 'Ya tienes tu vale de {{amount}}. Usa el código {{code}} antes del {{expirationDate}}.',
    descriptionWithoutExpiration: 'Ya tienes tu vale de {{amount}}. Usa el código {{code}}.',
  },
  wonOperatorJackpot: {
    title: '¡Has ganado un jackpot!',
    description: '¡Enhorabuena! Has ganado {{amount}} con {{jackpotName}} ({{operatorJackpotType}}).',
  },
  userLimitUpdateRequestUpdateApproved: {
    title: 'Límite cambiado',
    description: 'Ya está en vigor tu nuevo {{type}}: {{value}}',
    descriptionWithPeriod: 'Ya está en vigor tu nuevo {{type}} {{period}}: {{value}}',
  },
  userLimitUpdateRequestCancelApproved: {
    title: 'Límite eliminado',
    description: 'Tu {{type}} se ha eliminado.',
    descriptionWithPeriod: 'Tu {{type}} {{period}} se ha eliminado.',
  },
  userLimitUpdateRequestUpdateDeclined: {
    title: 'Cambio de límite rechazado',
    description: 'Se ha rechazado tu solicitud para cambiar tu {{type}}. Tu límite actual no ha cambiado.',
    descriptionWithPeriod:
      'Se ha rechazado tu solicitud para cambiar tu {{type}} {{period}}. Tu límite actual no ha cambiado.',
  },
  userLimitUpdateRequestCancelDeclined: {
    title: 'Eliminación de límite rechazada',
    description: 'Se ha rechazado tu solicitud para eliminar tu {{type}}. El límite sigue activo.',
    descriptionWithPeriod: 'Se ha rechazado tu solicitud para eliminar tu {{type}} {{period}}. El límite sigue activo.',
  },
  userLimitSetToDefault: {
    title: 'Límite predeterminado',
    description: 'Ya se aplica el valor predeterminado de tu {{type}}: {{value}}',
    descriptionWithPeriod: 'Ya se aplica el valor predeterminado de tu {{type}} {{period}}: {{value}}',
  },
  fenrookTournamentPrizeAwarded: {
    title: 'Has ganado un premio en un torneo',
    monetaryPrizeDescription:
      'Has quedado en el puesto {{tournamentRank}} de {{tournamentName}} y has ganado {{winAmountWithdrawable}}.',
    nonMonetaryPrizeDescription:
      'Has quedado en el puesto {{tournamentRank}} de {{tournamentName}} y has ganado este premio: {{nonMonetaryPrize}}.',
    monetaryAndNonMonetaryPrizeDescription:
      'Has quedado en el puesto {{tournamentRank}} de {{tournamentName}} y has ganado {{winAmountWithdrawable}} y este premio: {{nonMonetaryPrize}}.',
  },
  multiplierTournamentPrizeAwarded: {
    title: 'Has ganado un premio en un torneo',
    monetaryPrizeDescription:
      'Has quedado en el puesto {{tournamentRank}} de {{tournamentName}} y has ganado {{winAmountWithdrawable}}.',
    inKindPrizeDescription:
      'Has quedado en el puesto {{tournamentRank}} de {{tournamentName}} y has ganado este premio: {{inKindPrize}}.',
    monetaryAndInKindPrizeDescription:
      'Has quedado en el puesto {{tournamentRank}} de {{tournamentName}} y has ganado {{winAmountWithdrawable}} y este premio: {{inKindPrize}}.',
  },
  loyaltyShopItemPurchaseKeyAwarded: {
    title: 'Has desbloqueado un artículo',
    descriptionWithExpiration: 'Puedes conseguir {{itemTitle}} en {{loyaltyshopName}} hasta el {{expiryDate}}.',
    descriptionWithoutExpiration: 'Ya puedes conseguir {{itemTitle}} en {{loyaltyshopName}}.',
  },
  vaultTokensAwarded: {
    title: '{{moneyVaultTokensName, capitalize}} para ti',
    description: 'Has recibido {{amount}} {{moneyVaultTokensName}} para intentar abrir una caja fuerte.',
  },
  loyaltyPointsAwarded: {
    spendablePointsTitle: 'Has ganado {{loyaltySpendablePointsName}}',
    spendablePointsDescription_one:
      'Has recibido {{spendableAmount}} {{loyaltySpendablePointName}} para gastar en {{loyaltyshopName}}.',
    spendablePointsDescription_other:
      'Has recibido {{spendableAmount}} {{loyaltySpendablePointsName}} para gastar en {{loyaltyshopName}}.',
    statusPointsTitle: 'Has ganado {{loyaltyStatusPointsName}}',
    statusPointsDescription_one: 'Has recibido {{statusAmount}} {{loyaltyStatusPointName}}.',
    statusPointsDescription_other: 'Has recibido {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsTitle: 'Has ganado {{loyaltySpendablePointsName}} y {{loyaltyStatusPointsName}}',
    spendableAndStatusPointsDescription_one:
      'Has recibido {{spendableAmount}} {{loyaltySpendablePointName}} para gastar en {{loyaltyshopName}} y {{statusAmount}} {{loyaltyStatusPointsName}}.',
    spendableAndStatusPointsDescription_other:
      'Has recibido {{spendableAmount}} {{loyaltySpendablePointsName}} para gastar en {{loyaltyshopName}} y {{statusAmount}} {{loyaltyStatusPointsName}}.',
  },
  financialVerificationApproved: {
    title: 'Verificación financiera aprobada',
    description: 'Tu verificación financiera se ha aprobado.',
    descriptionWithNetDepositLimit:
      'Tu verificación financiera se ha aprobado. Tu límite de depósito neto es ahora de {{netDepositLimitValue}}.',
  },
  financialVerificationDeclined: {
    title: 'Verificación financiera rechazada',
    description: 'Tu verificación financiera se ha rechazado. Motivo: {{reason}}',
  },
  boosterPackMissionEnrolled: {
    titleWithAutoEnroll: 'Tu {{missionFeatureName}} ha empezado',
    titleWithoutAutoEnroll: 'Disponible para ti: {{missionFeatureName}}',
    descriptionWithAutoEnroll: 'Ya participas en {{missionName}}. Tienes hasta el {{expiryDate}}.',
    descriptionWithAutoEnrollWithoutExpiryDate: 'Ya participas en {{missionName}}.',
    descriptionWithoutAutoEnroll: 'Empieza {{missionName}}. Tienes hasta el {{expiryDate}}.',
    descriptionWithoutAutoEnrollWithoutExpiryDate: 'Ya puedes empezar {{missionName}}.',
  },
  boosterPackMissionTierReached: {
    title: 'Has alcanzado otro nivel de tu {{missionFeatureName}}',
    titleLastTier: 'Has completado tu {{missionFeatureName}}',
    description: 'Has alcanzado otro nivel de {{missionName}}. Reclama tu recompensa antes del {{expiryDate}}.',
    descriptionLastTier:
      'Has alcanzado el último nivel de {{missionName}}. Reclama tu recompensa antes del {{expiryDate}}.',
    descriptionWithoutExpiration: 'Ya puedes reclamar tu recompensa de {{missionName}}.',
    descriptionWithAutoClaimReward:
      'Has alcanzado el último nivel de {{missionName}}. Tu recompensa ya está en tu cuenta.',
  },
  boosterPackMissionOrdinalTierReached: {
    title: 'Has completado un paso de tu {{missionFeatureName}}',
    description: 'Reclama tu recompensa por este paso de {{missionName}} antes del {{expiryDate}}.',
    descriptionWithoutExpiration: 'Ya puedes reclamar tu recompensa por este paso de {{missionName}}.',
    descriptionWithAutoClaimReward: 'Tu recompensa por este paso de {{missionName}} ya está en tu cuenta.',
  },
  boosterPackAwarded: {
    title: 'Nuevo en tu cuenta: {{boosterPackFeatureName}}',
    description: 'Abre {{boosterPackName}} antes del {{expiryDate}}.',
  },
  depositBonusAwarded: {
    title: 'Has recibido un bono de depósito',
    description:
      '{{name}}: consigue un {{percentage}} extra en tu depósito, hasta {{limit}}. Válido hasta el {{expiryDate}}.',
  },
  playthroughBonusAwarded: {
    title: 'Has recibido un bono',
    description:
      '{{name}}: {{amount}} de bono con un requisito de apuesta de {{playthrough}}x. Válido hasta el {{expiryDate}}.',
  },
  actionBundleAwarded: {
    title: '{{actionBundleName, capitalize}} para ti',
    description: 'Has recibido {{name}}. Recompensas que puedes elegir: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Has recibido {{name}}. Recompensas que puedes elegir: {{maximumClaimableActions}}. Tienes hasta el {{expirationDate}}.',
  },
  registrationActionBundleAwarded: {
    title: '¡Hola! Ya tienes tu {{actionBundleName}}',
    description: 'Abre tu {{actionBundleName}}. Recompensas que puedes elegir: {{maximumClaimableActions}}.',
    descriptionWithExpiration:
      'Abre tu {{actionBundleName}} antes del {{expirationDate}}. Recompensas que puedes elegir: {{maximumClaimableActions}}.',
  },
  kSANetDepositLimitApproved: {
    title: 'Límite de depósito neto cambiado',
    description: 'Tu nuevo límite de depósito neto {{period}} de {{value}} ya está activo.',
  },
  kSANetDepositLimitDeclined: {
    title: 'Cambio del límite de depósito neto rechazado',
    description:
      'Se ha rechazado tu solicitud para cambiar tu límite de depósito neto {{period}}. Tu límite actual no ha cambiado.',
  },
  sportsBonusAwarded: {
    title: 'Nuevo en tu cuenta: {{sportBonusType}}',
    description: '{{bonusCampaignName}}: puedes usar tu {{sportBonusType}} hasta el {{expirationDate}}.',
  },
  sportsBonusReadyToBeClaimed: {
    title: 'Ya puedes reclamar {{bonusCampaignName}}',
    description: 'Ve a tus promociones deportivas para reclamar {{bonusCampaignName}}.',
  },
  sportsBoostedAccountAwarded: {
    title: 'Nuevo en tu cuenta: {{sportsBoostedAccountName}}',
    description: 'Puedes usar tu {{sportsBoostedAccountName}} hasta el {{expirationDate}}.',
  },
  sportsBoostedAccountReadyToBeClaimed: {
    title: 'Ya puedes reclamar tu {{sportsBoostedAccountName}}',
    description: 'Ve a tus promociones deportivas para reclamar tu {{sportsBoostedAccountName}}.',
  },
  paymentCredentialDocumentDeclined: {
    title: 'Documento rechazado',
    description: {
      creditCard: 'No hemos podido aceptar el documento de tu tarjeta de crédito. Motivo: {{reason}}',
      bankAccount: 'No hemos podido aceptar el documento de tu cuenta bancaria. Motivo: {{reason}}',
      skrill: 'No hemos podido aceptar el documento de tu cuenta de Skrill. Motivo: {{reason}}',
      neteller: 'No hemos podido aceptar el documento de tu cuenta de Neteller. Motivo: {{reason}}',
      payPal: 'No hemos podido aceptar el documento de tu cuenta de PayPal. Motivo: {{reason}}',
      paysafeCard: 'No hemos podido aceptar el documento de tu cuenta de Paysafecard. Motivo: {{reason}}',
      rapidTransfer: 'No hemos podido aceptar el documento de tu cuenta de Rapid Transfer. Motivo: {{reason}}',
      default: 'No hemos podido aceptar el documento de tus datos de pago. Motivo: {{reason}}',
    },
  },
  balanceLimitReached: {
    title: 'Límite de saldo alcanzado',
    description:
      'Has alcanzado tu límite de saldo. El dinero que supera este límite se retira automáticamente a tu cuenta bancaria.',
    descriptionBlocksPlay: 'Tu saldo supera tu límite de saldo. Solicita una retirada para seguir jugando.',
  },
  boostAwarded: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Tu {{boostFeatureName}} ya está en marcha',
        description: '{{boostName}} aumenta tus ganancias un {{multiplierPercentage}} hasta el {{endDate}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Nuevo en tu cuenta: {{boostFeatureName}}',
        description:
          'Activa {{boostName}} antes del {{expiryDate}} para aumentar tus ganancias un {{multiplierPercentage}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Nuevo en tu cuenta: {{boostFeatureName}}',
        description:
          '{{boostName}} aumenta tus ganancias un {{multiplierPercentage}} desde el {{startDate}} hasta el {{endDate}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Nuevo en tu cuenta: {{boostFeatureName}}',
        description:
          '{{boostName}} aumenta tus ganancias un {{multiplierPercentage}} desde el {{startDate}} hasta el {{endDate}}.',
      },
    },
  },
  boostPaidOut: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}}.',
      },
    },
  },
  boostPaidOutWithReward: {
    boostType: {
      immediate: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}} y una recompensa adicional: {{rewardActionName}}.',
      },
      selfActivated: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}} y una recompensa adicional: {{rewardActionName}}.',
      },
      fixedTime: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}} y una recompensa adicional: {{rewardActionName}}.',
      },
      cronBased: {
        title: '{{boostTypeEmoji}} Ya tienes el pago de tu {{boostFeatureName}}',
        description: '{{boostName}} te ha dado {{amount}} y una recompensa adicional: {{rewardActionName}}.',
      },
    },
  },
  cashbackAwarded: {
    cashbackType: {
      immediate: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} en marcha',
        description:
          'Tu {{cashbackType}} estará en marcha durante {{duration}}. Sigue su progreso en {{cashbacksFeatureName}}.',
      },
      selfActivated: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} para ti',
        description: 'Activa tu {{cashbackType}} antes del {{expiryDate}}.',
      },
      fixedTime: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} para ti',
        description:
          'Tu {{cashbackType}} empieza el {{startDate}} y dura {{duration}}. Sigue su progreso en {{cashbacksFeatureName}}.',
      },
      cronBased: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}} para ti',
        description:
          'Tu {{cashbackType}} empieza el {{startDate}} y dura {{duration}}. Sigue su progreso en {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOut: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado {{amount}} en dinero real. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado un vale de {{amount}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado un bono de {{amount}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description: 'Tu {{cashbackType}} te ha dado {{amount}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
    },
  },
  cashbackPaidOutWithReward: {
    payoutType: {
      cash: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado {{amount}} en dinero real y una recompensa adicional: {{rewardActionName}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
      voucher: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado un vale de {{amount}} y una recompensa adicional: {{rewardActionName}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
      bonus: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado un bono de {{amount}} y una recompensa adicional: {{rewardActionName}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
      loyaltySpendablePoints: {
        title: '{{cashbackEmoji}} {{cashbackType, capitalize}}: pago realizado',
        description:
          'Tu {{cashbackType}} te ha dado {{amount}} y una recompensa adicional: {{rewardActionName}}. Consulta los detalles en {{cashbacksFeatureName}}.',
      },
    },
  },
  freeSpinsAwarded: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Has recibido {{freeSpinsName}}',
        description:
          'Haz todas las tiradas que puedas, a {{stakePerSpin}} por tirada, hasta que termine la cuenta atrás. Tienes hasta el {{expirationDate}}.',
      },
      flexibleFreeSpins: {
        title: 'Has recibido {{freeSpinsName}}',
        description:
          'Tienes un presupuesto de {{totalValue}} para tus {{freeSpinsName}}. Puedes usarlo hasta el {{expirationDate}}.',
      },
      freeChips: {
        title: 'Has recibido {{freeSpinsTypeFreeChips}}',
        description:
          'Valor de tus {{freeSpinsTypeFreeChips}}: {{stakePerSpin}} por ficha. Tienes hasta el {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Has recibido {{freeSpinsName}}',
        description: 'Valor de tus {{freeSpinsName}}: {{stakePerSpin}} por tirada. Tienes hasta el {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Has recibido {{freeSpinsTypeBonusRounds}}',
        description:
          'Juega tus {{freeSpinsTypeBonusRounds}} con una apuesta de {{stakePerSpin}}. Tienes hasta el {{expirationDate}}.',
      },
    },
  },
  freeSpinsReadyToBeClaimed: {
    freeSpinsType: {
      countdownFreeSpins: {
        title: 'Ya puedes reclamar tus {{freeSpinsName}}',
        description:
          'Reclama tus {{freeSpinsName}} antes del {{expirationDate}} y juega a {{stakePerSpin}} por tirada hasta que termine la cuenta atrás.',
      },
      flexibleFreeSpins: {
        title: 'Ya puedes reclamar tus {{freeSpinsName}}',
        description: 'Reclama tus {{freeSpinsName}} con un presupuesto de {{totalValue}} antes del {{expirationDate}}.',
      },
      freeChips: {
        title: 'Ya puedes reclamar tus {{freeSpinsTypeFreeChips}}',
        description:
          'Reclama tus {{freeSpinsTypeFreeChips}} ({{stakePerSpin}} por ficha) antes del {{expirationDate}}.',
      },
      freeSpins: {
        title: 'Ya puedes reclamar tus {{freeSpinsName}}',
        description: 'Reclama tus {{freeSpinsName}} ({{stakePerSpin}} por tirada) antes del {{expirationDate}}.',
      },
      freeSpinsBonusRounds: {
        title: 'Ya puedes reclamar tus {{freeSpinsTypeBonusRounds}}',
        description:
          'Reclama tus {{freeSpinsTypeBonusRounds}} con una apuesta de {{stakePerSpin}} antes del {{expirationDate}}.',
      },
    },
  },
  userIdentityVerificationNeeded: {
    regulator: {
      kSA: {
        title: 'Verifica tu identidad',
        description:
          'El regulador del juego de los Países Bajos nos obliga a verificar tu identidad. Verifícala ahora para seguir jugando.',
      },
      bGC: {
        title: 'Verifica tu identidad',
        description: 'La ley nos obliga a verificar tu identidad. Verifícala ahora para seguir jugando.',
      },
    },
  },
  financialVerificationAwaitingApproval: {
    title: 'Verificación financiera recibida',
    description: 'Estamos revisando tus documentos financieros. Te avisaremos cuando tomemos una decisión.',
  },
  financialVerificationExternallyProcessedAwaitingApproval: {
    title: 'Verificación financiera en curso',
    description: 'Tus documentos financieros se están revisando. Te avisaremos cuando haya una decisión.',
  },
  riskFreeBetAwarded: {
    title: 'Has recibido una apuesta con devolución en caso de pérdida',
    description: 'Haz tu apuesta: si pierdes, recuperas el importe apostado.',
  },
  userVerificationNeeded: {
    title: 'Verificación necesaria',
    description: 'Necesitamos verificar tus datos. Sube los documentos que te pedimos en Verificaciones.',
  },
  identityDocumentDeclined: {
    title: 'Documento de identidad rechazado',
    description: 'No hemos podido aceptar tu documento de identidad. Vuelve a verificar tu identidad.',
  },
  domicileDocumentDeclined: {
    title: 'Justificante de domicilio rechazado',
    description: 'No hemos podido aceptar tu justificante de domicilio. Sube otro documento.',
  },
  bankAccountDocumentDeclined: {
    title: 'Documento de cuenta bancaria rechazado',
    description: 'No hemos podido aceptar el documento de tu cuenta bancaria. Sube otro documento.',
  },
  userRegistrationCompleted: {
    title: '¡Te damos la bienvenida!',
    description: 'Tu registro está completo. Diviértete y juega siempre con responsabilidad.',
  },
  regulatoryChanges1June2019: {
    title: 'Nuevas normas del juego desde el 1 de junio de 2019',
    description:
      'Las normas del juego online cambiaron el 1 de junio de 2019. Si tienes alguna duda, contacta con atención al cliente.',
  },
  yearlyPasswordChangeReminder: {
    title: 'Es hora de cambiar tu contraseña',
    description: 'Llevas un año con la misma contraseña. Cámbiala para mantener tu cuenta segura.',
  },
  availablePromotionAwarded: {
    title: 'Nueva promoción disponible',
    description: 'Hemos añadido una nueva promoción a tu cuenta.',
  },
  claimablePromotionAwarded: {
    title: 'Nueva promoción por reclamar',
    description: 'Tienes una nueva promoción. Haz un depósito para reclamarla.',
  },
  financialVerificationRequired: {
    title: 'Verificación financiera necesaria',
    description: 'Necesitamos verificar tu situación financiera. Sube tus documentos en Verificaciones.',
  },
  addictionCategoryChanged: {
    title: 'Hemos notado un cambio en tu forma de jugar',
    description:
      'El juego tiene que seguir siendo una diversión. Revisa tus límites o haz una pausa de juego si la necesitas.',
  },
  maxLimitSet: {
    title: 'Límite máximo fijado',
    description: 'Ahora tu límite tiene un máximo. No puedes fijar un límite superior.',
  },
  maxLimitExpired: {
    title: 'Límite máximo finalizado',
    description: 'El máximo que se aplicaba a tu límite ha terminado. Comprueba si tu límite sigue siendo adecuado.',
  },
  actionTriggerTriggered: {
    title: 'Has recibido una recompensa',
    description: 'Hemos añadido una nueva recompensa a tu cuenta.',
  },
  voluntaryPgsiTest: {
    title: '¿Cómo juegas?',
    description: 'Haz el test de autoevaluación PGSI en nuestra web para conocer tu situación. Es voluntario.',
  },
  automaticWithdrawalInitFailed: {
    title: 'Retirada automática fallida',
    description: 'No hemos podido retirar el importe que supera tu límite de saldo. Solicita tú la retirada.',
  },
  continuedAddictionRiskDetected: {
    title: 'Nos preocupa tu forma de jugar',
    description:
      'Tu forma de jugar sigue mostrando señales de un problema con el juego. Haz una pausa de juego o contacta con atención al cliente: estamos aquí para ayudarte.',
  },
  queuedPlaythroughBonusAutoActivated: {
    title: 'Tu siguiente bono está activo',
    description: 'Se ha activado el siguiente bono de tu cola.',
  },
  queuedPlaythroughBonusExpired: {
    title: 'Un bono ha caducado',
    description: 'Un bono de tu cola ha caducado y ya no se puede usar.',
  },
  netLossThresholdExceeded: {
    title: 'Estás en una pausa de juego',
    description_one:
      'Tus pérdidas han superado un límite que existe para protegerte. Ha empezado tu pausa de juego de {{playingBreakDays}} día.',
    description_other:
      'Tus pérdidas han superado un límite que existe para protegerte. Ha empezado tu pausa de juego de {{playingBreakDays}} días.',
  },
  fenrookTournamentTicketAwarded: {
    title: 'Has recibido una entrada para un torneo',
    description: 'Usa tu entrada para inscribirte en un torneo.',
  },
}
