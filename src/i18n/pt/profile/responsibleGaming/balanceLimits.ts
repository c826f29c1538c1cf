export const balanceLimits = {
  setBalanceLimitButton: 'Definir limite de saldo',
  header: 'Limite de saldo',
  changeBalanceLimitLabel: 'Altere o seu limite de saldo',
  errorStateHeader: 'Não foi possível carregar os seus limites de saldo',
  errorStateInformationText:
    'Ocorreu um erro ao carregar os seus limites de saldo. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  emptyStateTitle: 'Ainda não pediu nenhuma alteração',
  requestedLimitUpdates: 'Todas as alterações de limite pedidas',
  informationText:
    'Mantenha o controlo.\nDefina um saldo máximo.\nO dinheiro acima do seu limite de saldo é levantado automaticamente para a sua conta bancária.',
  informationTextBlocksPlay:
    'Mantenha o controlo.\nDefina um saldo máximo.\nQuando o seu saldo ultrapassar esse valor, tem de pedir um levantamento para continuar a jogar.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'A partir de {{date}}, deixa de poder jogar enquanto o seu saldo estiver acima do seu limite de saldo. Os montantes acima do limite ficam no seu saldo, em vez de serem levantados automaticamente.',
  balanceLimit: 'Limite de saldo',
  amountLeftText: 'Disponível: {{amount}}',
  cancelLimitButton: 'Remover',
  notSetText: 'Não definido',
  bottomSheetCancelButton: 'Cancelar',
  bottomSheetConfirmButton: 'Continuar',
  changeLimitSuccessMessage: 'O seu limite foi definido.',
  expiring: 'Expira a {{date}}',
  upcomingLimitUpdateText: 'O seu limite de saldo muda para {{amount}} a {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Alterar limite de saldo',
  cancelBalanceLimitBottomSheetTitle: 'Remover limite de saldo',
  changeBalanceLimitBottomSheetDescription: 'Tem a certeza de que quer alterar o seu limite de saldo para {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Tem a certeza de que quer remover o seu limite de saldo?',
  cancelLimitSuccessMessage: 'O seu limite foi removido.',
  changeLimitErrorMessage:
    'Ocorreu um erro ao alterar o seu limite de saldo. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  amountValidation: {
    minAmount: 'O limite de saldo mínimo é de {{amount}}.',
    maxAmount: 'O limite de saldo máximo é de {{amount}}.',
    notSameAsCurrent: 'Este já é o seu limite ativo. Introduza outro montante.',
    required: 'Escolha um montante para o seu limite.',
    valid: 'Introduza um limite de saldo válido.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Aguarde até que termine o período de espera do seu teste de jogo responsável antes de pedir um novo limite.',
    awaitingUpdateCooldownPeriod: 'Aguarde até que termine o período de espera antes de pedir um novo limite.',
    awaitingDeclineCooldownPeriod:
      'O seu último pedido foi recusado. Aguarde até que termine o período de espera antes de pedir um novo limite.',
    referenceNotFound: 'Ocorreu um erro: não encontrámos a referência. Contacte o apoio ao cliente.',
    specialLimitUpdateRequestAlreadyQueued:
      'O seu pedido para alterar o limite já está a ser processado. Agradecemos a sua paciência.',
    limitTypeNotEnabled:
      'De momento, os limites de saldo para este período não estão disponíveis. Escolha outro período.',
    financialVerificationRequired:
      'Verifique primeiro a sua situação financeira em «Verificações», nas definições da sua conta.',
    periodNotEnabled: 'Este período não está disponível. Escolha outro período para o seu limite.',
    noChange: 'Este limite de saldo é igual ao seu limite ativo ou ao seu último pedido.',
    noLimitToCancel: 'Ocorreu um erro ao alterar o seu limite de saldo. Contacte o apoio ao cliente.',
    declarationNeeded:
      'Precisamos de verificar os seus dados antes de poder alterar o seu limite. Envie os seus documentos de verificação.',
    invalidLimitValue: 'Este montante não é válido. Escolha outro montante ou contacte o apoio ao cliente.',
    invalidUserId: 'Ocorreu um erro: não encontrámos a sua conta. Contacte o apoio ao cliente.',
    invalidModelState: 'Ocorreu um erro ao alterar o seu limite de saldo. Contacte o apoio ao cliente.',
    balanceLimitUnderBalance: 'Este limite de saldo é inferior ao seu saldo atual.',
    userNotVerified: 'Verifique primeiro a sua identidade em «Verificações», nas definições do seu perfil.',
    multiLimitUpdateNotEnabled: 'Não pode alterar vários limites ao mesmo tempo.',
    jointLimitUpdateRequestRejected: 'Este limite não foi alterado porque outro limite do mesmo pedido foi recusado.',
  },
}
