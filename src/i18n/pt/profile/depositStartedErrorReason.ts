export const depositStartedErrorReason = {
  amlLimit: 'Não é possível processar o seu depósito devido às regras de prevenção do branqueamento de capitais.',
  DGOJ: {
    amlLimit: 'Ultrapassou o depósito máximo de 150 €. Para depositar mais, verifique a sua identidade <1>aqui</1>.',
  },
  balanceLimit: 'Não é possível processar o seu depósito porque ultrapassaria o seu limite de saldo.',
  blockedByAuthority: 'Não é possível processar o seu depósito porque foi bloqueado pelas autoridades.',
  closedLoopCheckBalance:
    'O seu saldo atual vem de {{lastPaymentMethod}} e não pode ser combinado com outros métodos. Continue a depositar com esse método ou levante primeiro o dinheiro.',
  closedLoopCheckMethod:
    'Este método não pode ser combinado com outros, e o seu saldo atual vem de {{lastPaymentMethod}}. Levante primeiro o dinheiro ou escolha um método sem esta restrição.',
  dailyLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o seu limite diário. <0>Ver os seus limites</0>',
  generalValidationError: 'Não é possível processar o seu depósito porque alguns dados não são válidos.',
  incorrectCredentials: 'Não é possível processar o seu depósito porque os dados que introduziu não estão corretos.',
  initFailed: 'Não foi possível iniciar o seu depósito.',
  mainAccountNotConfigured:
    'Não é possível processar o seu depósito porque não definiu a sua conta bancária principal.',
  mainAccountNotVerified:
    'Não é possível processar o seu depósito porque a sua conta bancária principal não está verificada.',
  maxDailyLimitExceeded: 'Não é possível processar o seu depósito porque ultrapassa o limite máximo diário.',
  maxMonthlyLimitExceeded: 'Não é possível processar o seu depósito porque ultrapassa o limite máximo mensal.',
  maxWeeklyLimitExceeded: 'Não é possível processar o seu depósito porque ultrapassa o limite máximo semanal.',
  minAmount: 'Não é possível processar o seu depósito porque é inferior ao montante mínimo.',
  maxAmount: 'Não é possível processar o seu depósito porque é superior ao montante máximo.',
  monthlyLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o seu limite mensal. <0>Ver os seus limites</0>',
  paymentMethodDisabled: 'Não é possível processar o seu depósito porque este método não está disponível.',
  paymentMethodIdMissing: 'Não é possível processar o seu depósito porque não escolheu nenhum método.',
  paymentMethodNotFound:
    'Não é possível processar o seu depósito porque o método escolhido não foi encontrado ou não está disponível.',
  unverifiedAccountLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o limite de depósito para contas não verificadas.',
  voucherUsed: 'Não é possível processar o seu depósito porque este voucher já foi usado.',
  voucherExpired: 'Não é possível processar o seu depósito porque este voucher expirou.',
  walletIdMissing: 'Não é possível processar o seu depósito porque falta o ID da carteira.',
  walletVerificationCodeInvalid: 'Não é possível processar o seu depósito porque o código de verificação não é válido.',
  weeklyLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o seu limite semanal. <0>Ver os seus limites</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o depósito semanal máximo sem verificação financeira. Verifique a sua situação financeira em «Verificações», nas definições da sua conta.',
  dailyNetDepositLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o seu limite de depósito líquido diário.',
  weeklyNetDepositLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o seu limite de depósito líquido semanal.',
  monthlyNetDepositLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o seu limite de depósito líquido mensal.',
  dailyPaymentMethodLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o limite diário deste método.',
  weeklyPaymentMethodLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o limite semanal deste método.',
  monthlyPaymentMethodLimitExceeded:
    'Não é possível processar o seu depósito porque ultrapassa o limite mensal deste método.',
  dailyUsesPaymentMethodLimitExceeded: 'Atingiu o número máximo de utilizações diárias deste método.',
  underInvestigation: 'Não é possível processar o seu depósito porque a sua conta está sob investigação.',
  suspended: 'Não é possível processar o seu depósito porque a sua conta está suspensa.',
  credentialsNotVerified: 'Não é possível processar o seu depósito porque a sua conta bancária não está verificada.',
}
