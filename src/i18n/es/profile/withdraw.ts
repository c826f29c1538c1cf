export const withdraw = {
  methodSelectionScreenTitle: 'Retirar',
  pendingWithdrawalsHeader: 'Retiradas pendientes',
  pendingWithdrawalDestinationTitle: 'Destino: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Código PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Cancelar',
  cancelPendingWithdrawalSuccessMessage: 'Tu retirada se ha cancelado. Vuelves a tener {{amount}} en tu saldo.',
  cancelPendingWithdrawalErrorMessage:
    'No se ha podido cancelar tu retirada. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  emailNeedsVerificationNoteTitle: 'Correo electrónico no verificado',
  emailNeedsVerificationNoteBody: 'Verifica tu correo electrónico para poder retirar.',
  maxPendingWithdrawalsReachedNoteTitle: 'Demasiadas retiradas pendientes',
  maxPendingWithdrawalsReachedNoteBody:
    'Has alcanzado el límite de solicitudes de retirada pendientes. Para hacer otra, cancela una de las pendientes o espera a que se tramite alguna.',
  withdrawableBalance: 'Disponible para retirar',
  withdrawableBalanceDescription:
    'Este es el importe que puedes retirar ahora. No incluye el dinero que todavía tienes que apostar antes de poder retirarlo.',
  withdrawableBalanceDescriptionKSA:
    'Este es el importe que puedes retirar ahora. No incluye tu saldo de bonos ni tu saldo de retirada automática.',
  autoWithdrawableBalance: 'Saldo de retirada automática',
  autoWithdrawableBalanceDescription:
    'Este es el importe que supera tu límite de saldo. Cada 24 horas se retira a una de tus cuentas bancarias activas y verificadas.',
  withdrawalMethodsTitle: 'Métodos de retirada',
  withdrawalNotAllowedNoteDescription:
    'Ahora mismo no puedes retirar dinero. Si crees que es un error, contacta con atención al cliente.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Cuenta bancaria',
      description: 'Una retirada tarda 24 horas de media, según tu banco.',
    },
    casino: {
      title: 'Casino',
      description:
        'Elige un casino. Cuando se apruebe tu retirada, podrás recoger allí el efectivo enseguida, más rápido que con una retirada a tu cuenta bancaria. Para recogerlo tienes que mostrar un documento de identidad y tener al menos 21 años.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Retirada instantánea',
      description:
        'Solo puedes hacer retiradas instantáneas a cuentas bancarias verificadas. Si retiras más de {{maximumInstantAmount}} en total en un día, tendremos que aprobar tu retirada manualmente.',
    },
    creditCard: { title: 'Tarjeta de crédito', description: '' },
    mock: {
      title: 'Prueba',
      description: 'Este es un método de retirada de prueba. No se transferirá dinero.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verifica tu correo electrónico para retirar.',
    closedLoopCheckBalance:
      'Tu saldo actual procede de {{lastPaymentMethod}}. El dinero depositado con ese método solo se puede retirar por la misma vía.',
    closedLoopCheckMethod:
      'Este método solo permite retirar dinero que se haya depositado con él, y tu saldo actual procede de {{lastPaymentMethod}}. Retira por esa vía o elige un método sin esta restricción.',
    userNotOldEnoughToEnterCasino: 'Debes tener 21 años o más para retirar en un casino.',
    bankAccountNotVerified:
      'Tu cuenta bancaria no está verificada. Se verificará cuando hagas tu primer depósito desde ella.',
    identityNotVerified: 'Verifica tu identidad para retirar.',
    domicileNotVerified: 'Verifica tu dirección para retirar.',
    bankAccountMismatch:
      'Esta no es tu cuenta bancaria principal. Cambia tu cuenta bancaria principal o contacta con atención al cliente.',
    userIsTestUser: 'Has iniciado sesión con un usuario de prueba. Usa una cuenta normal para retirar.',
    noIbanNumberForUser: 'Todavía no has añadido ningún IBAN. Añade primero una cuenta bancaria.',
    userIsUnderInvestigation: 'No puedes retirar mientras se investigue tu cuenta.',
    userIsSuspended: 'No puedes retirar mientras tu cuenta esté suspendida.',
    maxDailyUsesLimitExceeded: 'Has alcanzado el número máximo de usos diarios de este método.',
  },
  unknownLastPaymentMethod: 'un origen desconocido',
  amountSelectionScreenTitle: 'Retirar',
  withdrawalMethodHeader: 'Método de retirada',
  changeMethodButton: 'Cambiar',
  withdrawalFeeCaption: 'Comisión de retirada: {{fee}} %',
  dailyUsesCaption: 'Usos diarios restantes: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Titular: {{name}}',
  bankAccountNumberTextInputLabel: 'Número de cuenta bancaria',
  bankAccountVerificationRequiredNoteTitle: 'Cuenta bancaria no verificada',
  bankAccountVerificationRequiredNoteBody:
    'La cuenta bancaria que has elegido no está verificada. Verifícala para continuar con tu retirada.',
  verifyBankAccountButton: 'Verificar la cuenta bancaria',
  addBankAccountButton: 'Añadir cuenta bancaria',
  paymentCredentialPickerInputLabel: 'Destino',
  methodSpecificCredentialRequiredNoteTitle: 'Depósito necesario',
  methodSpecificCredentialRequiredNoteBody:
    'Para retirar a tu {{paymentCredentialType}}, primero tienes que hacer un depósito desde ahí con este método de pago.',
  provideMethodSpecificCredentialButton: 'Hacer un depósito',
  credentialVerificationRequiredNoteTitle: 'Verificación necesaria',
  credentialVerificationRequiredNoteBody:
    'Falta verificar tu {{paymentCredentialType}}. Completa la verificación para continuar con tu retirada.',
  verifyCredentialButton: 'Verificar {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'No hay datos de pago',
  noPaymentCredentialsNoteBody: 'Añade tus datos de pago para retirar con este método de pago.',
  addPaymentCredentialButton: 'Añadir datos de pago',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Solicitar una retirada',
  amountTextInputLabel: 'Importe',
  amountInputAccessibilityLabel: 'Importe de la retirada',
  amountValidation: {
    required: 'Introduce el importe que quieres retirar.',
    balance: 'El importe supera tu saldo disponible para retirar ({{withdrawableCash}}).',
    minAmount: 'La retirada mínima es de {{amount}}.',
    maxAmount: 'La retirada máxima es de {{amount}}.',
  },
  processPaymentButton: 'Retirar',
  withdrawalSuccessMessage: 'Has retirado {{amount}} de tu saldo.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'No se ha podido hacer la retirada porque no tienes saldo suficiente.',
    bankAccountNumberInvalid: 'No se ha podido hacer la retirada porque el número de cuenta bancaria no es válido.',
    casinoIdInvalid: 'No se ha podido hacer la retirada porque este casino no es válido. Elige otro.',
    dailyWithdrawToWalletLimitExceeded: 'No se ha podido hacer la retirada porque supera el límite diario de retirada.',
    lessThanMinimumAmount: 'No se ha podido hacer la retirada porque no llega al importe mínimo.',
    moreThanMaximumAmount: 'No se ha podido hacer la retirada porque supera el importe máximo.',
    unknown: 'No se ha podido hacer la retirada. Inténtalo más tarde o contacta con atención al cliente.',
    withdrawableLimitExceeded:
      'No se ha podido hacer la retirada porque el importe supera tu saldo disponible para retirar.',
    withdrawalMethodNotAllowed: 'No se ha podido hacer la retirada porque no puedes usar este método de retirada.',
    notAllowedByAuthority: 'No se ha podido hacer la retirada porque el regulador del juego no lo permite.',
    emailNotVerified: 'No se ha podido hacer la retirada. Verifica tu correo electrónico para retirar.',
    userNotOldEnoughToEnterCasino:
      'No se ha podido hacer la retirada. Debes tener 21 años o más para retirar en un casino.',
    closedLoopCheckBalance:
      'No se ha podido hacer la retirada. Tu saldo actual procede de {{lastPaymentMethod}}. El dinero depositado con ese método solo se puede retirar por la misma vía.',
    closedLoopCheckMethod:
      'No se ha podido hacer la retirada. Este método solo permite retirar dinero que se haya depositado con él, y tu saldo actual procede de {{lastPaymentMethod}}. Retira por esa vía o elige un método sin esta restricción.',
    bankAccountNotVerified:
      'No se ha podido hacer la retirada porque tu cuenta bancaria no está verificada. Se verificará cuando hagas tu primer depósito desde ella.',
    identityNotVerified: 'No se ha podido hacer la retirada. Verifica tu identidad para retirar.',
    domicileNotVerified: 'No se ha podido hacer la retirada. Verifica tu dirección para retirar.',
    bankAccountMismatch:
      'No se ha podido hacer la retirada porque esta no es tu cuenta bancaria principal. Cambia tu cuenta bancaria principal o contacta con atención al cliente.',
    userIsTestUser:
      'No se ha podido hacer la retirada porque has iniciado sesión con un usuario de prueba. Usa una cuenta normal para retirar.',
    noIbanNumberForUser:
      'No se ha podido hacer la retirada porque todavía no has añadido ningún IBAN. Añade primero una cuenta bancaria.',
    paymentMethodIdMissingEnum:
      'No se ha podido hacer la retirada porque este método de retirada no se admite ahora mismo.',
    withdrawalMethodNotFound:
      'No se ha podido hacer la retirada porque este método de retirada no está disponible ahora mismo.',
    fraudAttemptDetected: 'Hemos detenido tu retirada por un posible fraude. Contacta con atención al cliente.',
    userIsUnderInvestigation: 'No se ha podido hacer la retirada. No puedes retirar mientras se investigue tu cuenta.',
    userIsSuspended: 'No se ha podido hacer la retirada. No puedes retirar mientras tu cuenta esté suspendida.',
    dailyWithdrawalLimitExceeded: 'No se ha podido hacer la retirada porque supera tu límite diario de retirada.',
    weeklyWithdrawalLimitExceeded: 'No se ha podido hacer la retirada porque supera tu límite semanal de retirada.',
    monthlyWithdrawalLimitExceeded: 'No se ha podido hacer la retirada porque supera tu límite mensual de retirada.',
    dailyUsesPaymentMethodLimitExceeded:
      'No se ha podido hacer la retirada porque has alcanzado el número máximo de usos diarios de este método.',
    initFailed:
      'No se ha podido iniciar tu retirada. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
    paymentCredentialNotVerified:
      'No se ha podido hacer la retirada. Verifica tus datos de pago para usarlos en tus retiradas.',
    invalidPaymentCredential:
      'No se ha podido hacer la retirada porque los datos de pago que has elegido no son válidos.',
    maxPendingWithdrawalsReached:
      'Has alcanzado el límite de solicitudes de retirada pendientes. Para hacer otra, cancela una de las pendientes o espera a que se tramite alguna.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Has alcanzado el límite de solicitudes de retirada pendientes. Podrás hacer otra cuando se tramite alguna.',
  },
  completeWithdrawScreenTitle: 'Completar la retirada',
  completeWithdrawTitle: '¿Completar la retirada?',
  completeWithdrawNoteTitle: 'Ten en cuenta',
  completeWithdrawGenericCancellationTitle: 'Atención',
  completeWithdrawGenericCancellationDescription:
    'Si solicitas una retirada, se cancelarán todos tus bonos y promociones activos.',
  playthroughBonusesLabel: 'Bonos',
  depositBonusesLabel: 'Bonos de depósito',
  totalPotentialCreditsLostLabel: 'Total de créditos potenciales perdidos: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Continuar con la retirada',
  completeWithdrawErrorStateHeader: 'Ten en cuenta',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'hasta <0>{{amount}}</0>',
  keepBenefitsButton: 'Conservar ventajas de {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'No hemos podido cargar tus promociones activas. Si retiras, se cancelarán igualmente TODAS tus promociones activas y disponibles.',
  completeWithdrawNoteBody:
    'Si continúas con esta retirada, se cancelarán todas tus ventajas activas y disponibles de {{loyaltyProgramName}}. Perderás <0>{{amount}}</0> en créditos potenciales.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Si continúas con esta retirada, se cancelarán todas tus ventajas activas y disponibles de {{loyaltyProgramName}}. Perderás <0>{{amount}}</0> en créditos potenciales y tus promociones en la tienda de {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Si continúas con esta retirada, se cancelarán todas tus ventajas activas y disponibles de {{loyaltyProgramName}}. Ya no podrás usar tus promociones en la tienda de {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Artículos desbloqueados',
  bankAccountVerificationNotFoundNoteTitle: 'Cuenta bancaria no encontrada',
  bankAccountVerificationNotFoundNoteBody:
    'No hemos encontrado ninguna cuenta bancaria con el IBAN {{iban}}. Contacta con atención al cliente.',
  missionsLabel: 'Misiones',
  vouchersLabel: 'Vales',
  voucherLabel: '{{count}} x vale ({{amount}})',
  sportsBonusesLabel: 'Promociones deportivas',
}
