export const depositStartedErrorReason = {
  amlLimit: 'No podemos procesar tu depósito por la normativa de prevención del blanqueo de capitales.',
  DGOJ: {
    amlLimit: 'Has superado el depósito máximo de 150 €. Para depositar más, verifica tu identidad <1>aquí</1>.',
  },
  balanceLimit: 'No podemos procesar tu depósito porque superaría tu límite de saldo.',
  blockedByAuthority: 'No podemos procesar tu depósito porque las autoridades lo han bloqueado.',
  closedLoopCheckBalance:
    'Tu saldo actual procede de {{lastPaymentMethod}}, que solo admite depósitos y retiradas por la misma vía. Sigue depositando con ese método o retira antes el dinero.',
  closedLoopCheckMethod:
    'Este método solo admite depósitos y retiradas por la misma vía, y tu saldo actual procede de {{lastPaymentMethod}}. Retira antes el dinero o elige un método sin esta restricción.',
  dailyLimitExceeded:
    'No podemos procesar tu depósito porque supera tu límite diario. <0>Eliminar tu límite diario</0>',
  generalValidationError: 'No podemos procesar tu depósito porque algunos datos no son válidos.',
  incorrectCredentials: 'No podemos procesar tu depósito porque los datos que has introducido no son correctos.',
  initFailed: 'No podemos procesar tu depósito porque no se ha podido iniciar.',
  mainAccountNotConfigured: 'No podemos procesar tu depósito porque no has elegido tu cuenta bancaria principal.',
  mainAccountNotVerified: 'No podemos procesar tu depósito porque tu cuenta bancaria principal no está verificada.',
  maxDailyLimitExceeded: 'No podemos procesar tu depósito porque supera el límite diario máximo.',
  maxMonthlyLimitExceeded: 'No podemos procesar tu depósito porque supera el límite mensual máximo.',
  maxWeeklyLimitExceeded: 'No podemos procesar tu depósito porque supera el límite semanal máximo.',
  minAmount: 'No podemos procesar tu depósito porque no llega al importe mínimo.',
  maxAmount: 'No podemos procesar tu depósito porque supera el importe máximo.',
  monthlyLimitExceeded:
    'No podemos procesar tu depósito porque supera tu límite mensual. <0>Eliminar tu límite mensual</0>',
  paymentMethodDisabled: 'No podemos procesar tu depósito porque este método no está disponible.',
  paymentMethodIdMissing: 'No podemos procesar tu depósito porque no has elegido ningún método.',
  paymentMethodNotFound:
    'No podemos procesar tu depósito porque el método elegido no se ha encontrado o no está disponible.',
  unverifiedAccountLimitExceeded:
    'No podemos procesar tu depósito porque supera el límite de depósito de las cuentas sin verificar.',
  voucherUsed: 'No podemos procesar tu depósito porque este vale ya se ha usado.',
  voucherExpired: 'No podemos procesar tu depósito porque este vale ha caducado.',
  walletIdMissing: 'No podemos procesar tu depósito porque falta el ID del monedero.',
  walletVerificationCodeInvalid: 'No podemos procesar tu depósito porque el código de verificación no es válido.',
  weeklyLimitExceeded: 'No podemos procesar tu depósito porque supera tu límite semanal. <0>Cambiar tu límite</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'No podemos procesar tu depósito porque supera el depósito semanal máximo sin verificación financiera. Verifica tu situación financiera en Verificaciones, en los ajustes de tu cuenta.',
  dailyNetDepositLimitExceeded: 'No podemos procesar tu depósito porque supera tu límite de depósito neto diario.',
  weeklyNetDepositLimitExceeded: 'No podemos procesar tu depósito porque supera tu límite de depósito neto semanal.',
  monthlyNetDepositLimitExceeded: 'No podemos procesar tu depósito porque supera tu límite de depósito neto mensual.',
  dailyPaymentMethodLimitExceeded: 'No podemos procesar tu depósito porque supera el límite diario de este método.',
  weeklyPaymentMethodLimitExceeded: 'No podemos procesar tu depósito porque supera el límite semanal de este método.',
  monthlyPaymentMethodLimitExceeded: 'No podemos procesar tu depósito porque supera el límite mensual de este método.',
  dailyUsesPaymentMethodLimitExceeded: 'Hoy ya has usado este método el número máximo de veces.',
  underInvestigation: 'No podemos procesar tu depósito porque se está investigando tu cuenta.',
  suspended: 'No podemos procesar tu depósito porque tu cuenta está suspendida.',
  credentialsNotVerified: 'No podemos procesar tu depósito porque tu cuenta bancaria no está verificada.',
}
