export const withdraw = {
  methodSelectionScreenTitle: 'Levantar',
  pendingWithdrawalsHeader: 'Levantamentos pendentes',
  pendingWithdrawalDestinationTitle: 'Destino: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Código PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Cancelar',
  cancelPendingWithdrawalSuccessMessage: 'O seu levantamento foi cancelado. Tem {{amount}} de volta no seu saldo.',
  cancelPendingWithdrawalErrorMessage:
    'Não foi possível cancelar o seu levantamento. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  emailNeedsVerificationNoteTitle: 'O seu endereço de e-mail não está verificado',
  emailNeedsVerificationNoteBody: 'Verifique o seu endereço de e-mail para poder fazer levantamentos.',
  maxPendingWithdrawalsReachedNoteTitle: 'Limite de levantamentos pendentes atingido',
  maxPendingWithdrawalsReachedNoteBody:
    'Atingiu o limite de pedidos de levantamento pendentes. Para fazer um novo pedido, cancele um dos pendentes ou aguarde até que um seja processado.',
  withdrawableBalance: 'Saldo levantável',
  withdrawableBalanceDescription:
    'Este é o montante que pode levantar agora. Não inclui o dinheiro que ainda tem de apostar antes de o poder levantar.',
  withdrawableBalanceDescriptionKSA:
    'Este é o montante que pode levantar agora. Não inclui o seu saldo de bónus nem o seu saldo de levantamento automático.',
  autoWithdrawableBalance: 'Saldo de levantamento automático',
  autoWithdrawableBalanceDescription:
    'Este é o montante acima do seu limite de saldo. A cada 24 horas, é levantado para uma das suas contas bancárias ativas e verificadas.',
  withdrawalMethodsTitle: 'Métodos de levantamento',
  withdrawalNotAllowedNoteDescription:
    'De momento, não pode fazer levantamentos. Se acha que se trata de um erro, contacte o apoio ao cliente.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Conta bancária',
      description: 'Um levantamento demora, em média, 24 horas, dependendo do seu banco.',
    },
    casino: {
      title: 'Casino',
      description:
        'Escolha um casino. Assim que o seu levantamento for aprovado, pode receber lá o dinheiro de imediato, o que é mais rápido do que um levantamento para a sua conta bancária. Para receber o dinheiro, tem de apresentar um documento de identificação e ter, pelo menos, 21 anos.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Levantamento imediato',
      description:
        'Os levantamentos imediatos só são possíveis para contas bancárias verificadas. Se levantar mais de {{maximumInstantAmount}} no total num só dia, o seu levantamento precisa de aprovação manual.',
    },
    creditCard: { title: 'Cartão de crédito', description: '' },
    mock: {
      title: 'Teste',
      description: 'Este é um método de levantamento de teste. Não será transferido dinheiro.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verifique o seu endereço de e-mail para fazer levantamentos.',
    closedLoopCheckBalance:
      'O seu saldo atual vem de {{lastPaymentMethod}}. O dinheiro depositado com esse método só pode ser levantado pelo mesmo método.',
    closedLoopCheckMethod:
      'Este método só permite levantar dinheiro que foi depositado com ele, e o seu saldo atual vem de {{lastPaymentMethod}}. Levante por esse método ou escolha um método sem esta restrição.',
    userNotOldEnoughToEnterCasino: 'Tem de ter, pelo menos, 21 anos para levantar num casino.',
    bankAccountNotVerified:
      'A sua conta bancária não está verificada. Fica verificada quando fizer o primeiro depósito a partir dela.',
    identityNotVerified: 'Verifique a sua identidade para fazer levantamentos.',
    domicileNotVerified: 'Verifique a sua morada para fazer levantamentos.',
    bankAccountMismatch:
      'Esta não é a sua conta bancária principal. Mude a sua conta bancária principal ou contacte o apoio ao cliente.',
    userIsTestUser: 'Entrou com uma conta de teste. Use uma conta normal para fazer levantamentos.',
    noIbanNumberForUser: 'Ainda não adicionou um IBAN. Adicione primeiro uma conta bancária.',
    userIsUnderInvestigation: 'Não pode fazer levantamentos enquanto a sua conta estiver sob investigação.',
    userIsSuspended: 'Não pode fazer levantamentos enquanto a sua conta estiver suspensa.',
    maxDailyUsesLimitExceeded: 'Atingiu o número máximo de utilizações diárias deste método.',
  },
  unknownLastPaymentMethod: 'uma origem desconhecida',
  amountSelectionScreenTitle: 'Levantar',
  withdrawalMethodHeader: 'Método de levantamento',
  changeMethodButton: 'Mudar',
  withdrawalFeeCaption: 'Taxa de levantamento: {{fee}}%',
  dailyUsesCaption: 'Utilizações disponíveis hoje: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Titular da conta: {{name}}',
  bankAccountNumberTextInputLabel: 'Número da conta bancária',
  bankAccountVerificationRequiredNoteTitle: 'Conta bancária não verificada',
  bankAccountVerificationRequiredNoteBody:
    'A conta bancária que escolheu não está verificada. Verifique-a para continuar com o seu levantamento.',
  verifyBankAccountButton: 'Verificar conta bancária',
  addBankAccountButton: 'Adicionar conta bancária',
  paymentCredentialPickerInputLabel: 'Destino',
  methodSpecificCredentialRequiredNoteTitle: 'Depósito necessário',
  methodSpecificCredentialRequiredNoteBody:
    'Para poder levantar para este destino ({{paymentCredentialType}}), tem de o usar primeiro num depósito com este método de pagamento.',
  provideMethodSpecificCredentialButton: 'Fazer um depósito',
  credentialVerificationRequiredNoteTitle: 'Verificação necessária',
  credentialVerificationRequiredNoteBody:
    'Os dados de {{paymentCredentialType}} que escolheu não estão verificados. Verifique-os para continuar com o seu levantamento.',
  verifyCredentialButton: 'Verificar {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Sem dados de pagamento',
  noPaymentCredentialsNoteBody:
    'Adicione os seus dados de pagamento para fazer levantamentos com este método de pagamento.',
  addPaymentCredentialButton: 'Adicionar dados de pagamento',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Pedir um levantamento',
  amountTextInputLabel: 'Montante',
  amountInputAccessibilityLabel: 'Montante do levantamento',
  amountValidation: {
    required: 'Introduza o montante que quer levantar.',
    balance: 'Não pode levantar mais do que o seu saldo levantável atual ({{withdrawableCash}}).',
    minAmount: 'O levantamento mínimo é de {{amount}}.',
    maxAmount: 'O levantamento máximo é de {{amount}}.',
  },
  processPaymentButton: 'Levantar',
  withdrawalSuccessMessage: 'Levantou {{amount}} do seu saldo.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'O levantamento falhou porque o seu saldo é demasiado baixo.',
    bankAccountNumberInvalid: 'O levantamento falhou porque o número da conta bancária não é válido.',
    casinoIdInvalid: 'O levantamento falhou porque este casino não é válido. Escolha outro casino.',
    dailyWithdrawToWalletLimitExceeded: 'O levantamento falhou porque ultrapassa o limite diário de levantamento.',
    lessThanMinimumAmount: 'O levantamento falhou porque o montante é inferior ao mínimo.',
    moreThanMaximumAmount: 'O levantamento falhou porque o montante é superior ao máximo.',
    unknown: 'O levantamento falhou. Tente novamente mais tarde ou contacte o apoio ao cliente.',
    withdrawableLimitExceeded: 'O levantamento falhou porque o montante é superior ao seu saldo levantável.',
    withdrawalMethodNotAllowed: 'O levantamento falhou porque não pode usar este método de levantamento.',
    notAllowedByAuthority: 'O levantamento falhou porque a entidade reguladora do jogo não o permite.',
    emailNotVerified: 'O levantamento falhou. Verifique o seu endereço de e-mail para fazer levantamentos.',
    userNotOldEnoughToEnterCasino: 'O levantamento falhou. Tem de ter, pelo menos, 21 anos para levantar num casino.',
    closedLoopCheckBalance:
      'O levantamento falhou. O seu saldo atual vem de {{lastPaymentMethod}}. O dinheiro depositado com esse método só pode ser levantado pelo mesmo método.',
    closedLoopCheckMethod:
      'O levantamento falhou. Este método só permite levantar dinheiro que foi depositado com ele, e o seu saldo atual vem de {{lastPaymentMethod}}. Levante por esse método ou escolha um método sem esta restrição.',
    bankAccountNotVerified:
      'O levantamento falhou porque a sua conta bancária não está verificada. Fica verificada quando fizer o primeiro depósito a partir dela.',
    identityNotVerified: 'O levantamento falhou. Verifique a sua identidade para fazer levantamentos.',
    domicileNotVerified: 'O levantamento falhou. Verifique a sua morada para fazer levantamentos.',
    bankAccountMismatch:
      'O levantamento falhou porque esta não é a sua conta bancária principal. Mude a sua conta bancária principal ou contacte o apoio ao cliente.',
    userIsTestUser:
      'O levantamento falhou porque entrou com uma conta de teste. Use uma conta normal para fazer levantamentos.',
    noIbanNumberForUser:
      'O levantamento falhou porque ainda não adicionou um IBAN. Adicione primeiro uma conta bancária.',
    paymentMethodIdMissingEnum:
      'O levantamento falhou porque, de momento, este método de levantamento não é suportado.',
    withdrawalMethodNotFound:
      'O levantamento falhou porque, de momento, este método de levantamento não está disponível.',
    fraudAttemptDetected: 'O seu levantamento foi interrompido por suspeita de fraude. Contacte o apoio ao cliente.',
    userIsUnderInvestigation:
      'O levantamento falhou. Não pode fazer levantamentos enquanto a sua conta estiver sob investigação.',
    userIsSuspended: 'O levantamento falhou. Não pode fazer levantamentos enquanto a sua conta estiver suspensa.',
    dailyWithdrawalLimitExceeded: 'O levantamento falhou porque ultrapassa o seu limite de levantamento diário.',
    weeklyWithdrawalLimitExceeded: 'O levantamento falhou porque ultrapassa o seu limite de levantamento semanal.',
    monthlyWithdrawalLimitExceeded: 'O levantamento falhou porque ultrapassa o seu limite de levantamento mensal.',
    dailyUsesPaymentMethodLimitExceeded:
      'O levantamento falhou porque atingiu o número máximo de utilizações diárias deste método.',
    initFailed:
      'Não foi possível iniciar o seu levantamento. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
    paymentCredentialNotVerified:
      'O levantamento falhou. Verifique os seus dados de pagamento para os usar em levantamentos.',
    invalidPaymentCredential: 'O levantamento falhou porque os dados de pagamento que escolheu não são válidos.',
    maxPendingWithdrawalsReached:
      'Atingiu o limite de pedidos de levantamento pendentes. Para fazer um novo pedido, cancele um dos pendentes ou aguarde até que um seja processado.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Atingiu o limite de pedidos de levantamento pendentes. Poderá fazer um novo pedido quando um deles for processado.',
  },
  completeWithdrawScreenTitle: 'Concluir levantamento',
  completeWithdrawTitle: 'Concluir levantamento?',
  completeWithdrawNoteTitle: 'Tenha em atenção',
  completeWithdrawGenericCancellationTitle: 'Atenção',
  completeWithdrawGenericCancellationDescription:
    'Se pedir um levantamento, todos os seus bónus e promoções em curso são cancelados.',
  playthroughBonusesLabel: 'Bónus',
  depositBonusesLabel: 'Bónus de depósito',
  totalPotentialCreditsLostLabel: 'Total de créditos potenciais perdidos: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Continuar com o levantamento',
  completeWithdrawErrorStateHeader: 'Tenha em atenção',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'até <0>{{amount}}</0>',
  keepBenefitsButton: 'Manter vantagens {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Não foi possível carregar as suas promoções em curso. Se fizer o levantamento, TODAS as suas promoções em curso e disponíveis são canceladas na mesma.',
  completeWithdrawNoteBody:
    'Se continuar com este levantamento, todas as suas vantagens {{loyaltyProgramName}} em curso e disponíveis são canceladas. Perde <0>{{amount}}</0> de créditos potenciais.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Se continuar com este levantamento, todas as suas vantagens {{loyaltyProgramName}} em curso e disponíveis são canceladas. Perde <0>{{amount}}</0> de créditos potenciais e as suas promoções na loja {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Se continuar com este levantamento, todas as suas vantagens {{loyaltyProgramName}} em curso e disponíveis são canceladas. Deixa de poder usar as suas promoções na loja {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Artigos da loja desbloqueados',
  bankAccountVerificationNotFoundNoteTitle: 'Conta bancária não encontrada',
  bankAccountVerificationNotFoundNoteBody:
    'Não encontrámos nenhuma conta bancária com o IBAN {{iban}}. Contacte o apoio ao cliente.',
  missionsLabel: 'Missões',
  vouchersLabel: 'Vouchers',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Promoções desportivas',
}
