export const sessionLimits = {
  header: 'Limites de tempo',
  informationText: 'Mantenha o controlo do seu tempo de jogo.',
  bottomSheetCancelButton: 'Cancelar',
  bottomSheetConfirmButton: 'Continuar',
  cancelSessionLimitBottomSheetTitle: 'Remover limite de tempo',
  cancelSessionLimitBottomSheetDescription: 'Tem a certeza de que quer remover o seu limite de tempo?',
  limitTitle: '{{period}}',
  cancelSessionLimitButton: 'Remover',
  saveSessionLimitButton: 'Guardar limite {{period}}',
  changeSessionLimitLabel: 'Altere o seu limite de tempo {{period}}',
  sessionLimitRequestsHeader: 'Todas as alterações de limite pedidas',
  errorStateHeader: 'Não foi possível carregar os seus limites de tempo',
  errorStateInformationText:
    'Ocorreu um erro ao carregar os seus limites de tempo. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  emptyStateTitle: 'Ainda não pediu nenhuma alteração',
  cancelLimitSuccessMessage: 'O seu limite foi removido.',
  changeLimitSuccessMessage: 'O seu limite foi definido.',
  notSetText: 'Não tem nenhum limite ativo para este período',
  amountLeftText: 'Tempo restante: {{amount}}',
  upcomingLimitUpdateText: 'O seu limite {{period}} muda para {{duration}} a {{date}}.',
  upcomingLimitCancelText: 'O seu limite {{period}} termina a {{date}}.',
  changeLimitErrorMessage:
    'Ocorreu um erro ao alterar o seu limite. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  updateLimitRequestTitle: '{{value}} (alteração do limite {{period}})',
  cancelLimitRequestTitle: 'Remoção do limite {{period}}',
  changeSessionLimitBottomSheetTitle: 'Alterar limite de tempo {{period}}',
  changeSessionLimitBottomSheetDescription:
    'Tem a certeza de que quer alterar o seu limite de tempo {{period}} para {{timeframe}}?',
  amountValidation: {
    required: 'Introduza um valor para o seu limite.',
    notSameAsCurrent: 'Este já é o seu limite ativo. Introduza outro valor.',
    minAmount: 'Introduza, pelo menos, {{amount}}.',
    valid: 'Introduza um limite de tempo válido.',
    maxAmount: 'Introduza, no máximo, {{amount}}.',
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
      'De momento, os limites de tempo para este período não estão disponíveis. Escolha outro período.',
    financialVerificationRequired:
      'Verifique primeiro a sua situação financeira em «Verificações», nas definições da sua conta.',
    periodNotEnabled: 'Este período não está disponível. Escolha outro período para o seu limite.',
    noChange: 'Este limite de tempo é igual ao seu limite ativo ou ao seu último pedido.',
    noLimitToCancel: 'Ocorreu um erro ao alterar o seu limite de tempo. Contacte o apoio ao cliente.',
    declarationNeeded:
      'Precisamos de verificar os seus dados antes de poder alterar o seu limite. Envie os seus documentos de verificação.',
    invalidLimitValue: 'Este valor não é válido. Escolha outro valor ou contacte o apoio ao cliente.',
    invalidUserId: 'Ocorreu um erro: não encontrámos a sua conta. Contacte o apoio ao cliente.',
    invalidModelState: 'Ocorreu um erro ao alterar o seu limite de tempo. Contacte o apoio ao cliente.',
    balanceLimitUnderBalance: 'Este limite de saldo é inferior ao seu saldo atual.',
    userNotVerified: 'Verifique primeiro a sua identidade em «Verificações», nas definições do seu perfil.',
    multiLimitUpdateNotEnabled: 'Não pode alterar vários limites ao mesmo tempo.',
    jointLimitUpdateRequestRejected: 'Este limite não foi alterado porque outro limite do mesmo pedido foi recusado.',
  },
  textInput: { postfix: { hours: 'horas', days: 'dias' } },
}
