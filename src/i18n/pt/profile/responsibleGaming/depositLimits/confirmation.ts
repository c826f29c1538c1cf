export const confirmation = {
  update: {
    noteTitle: 'Tenha em atenção:',
    noteBody: {
      stayAboveDefaultValue_one: 'O seu limite muda assim que a Comissão de Jogos da Bélgica o aprovar.',
      stayAboveDefaultValue_other: 'O seu limite muda assim que a Comissão de Jogos da Bélgica o aprovar.',
      exceedDefaultValue_one:
        'O seu limite muda assim que a Comissão de Jogos da Bélgica o aprovar. Demora cerca de {{count}} dia.',
      exceedDefaultValue_other:
        'O seu limite muda assim que a Comissão de Jogos da Bélgica o aprovar. Demora cerca de {{count}} dias.',
      fallBelowDefaultValue_one:
        'Tem a certeza de que quer reduzir o seu limite de depósito {{period}} para {{amount}}? Se mais tarde quiser ultrapassar {{defaultValue}}, vai precisar de novo de todo o processo de aprovação da Comissão de Jogos da Bélgica.',
      fallBelowDefaultValue_other:
        'Tem a certeza de que quer reduzir o seu limite de depósito {{period}} para {{amount}}? Se mais tarde quiser ultrapassar {{defaultValue}}, vai precisar de novo de todo o processo de aprovação da Comissão de Jogos da Bélgica.',
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Tenha em atenção:',
    noteBody: {
      stayAboveDefaultValue_one: 'O seu limite é removido assim que a Comissão de Jogos da Bélgica aprovar o pedido.',
      stayAboveDefaultValue_other: 'O seu limite é removido assim que a Comissão de Jogos da Bélgica aprovar o pedido.',
      exceedDefaultValue_one:
        'O seu limite é removido assim que a Comissão de Jogos da Bélgica aprovar o pedido. Demora cerca de {{count}} dia.',
      exceedDefaultValue_other:
        'O seu limite é removido assim que a Comissão de Jogos da Bélgica aprovar o pedido. Demora cerca de {{count}} dias.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState: 'Ocorreu um erro ao alterar o seu limite de depósito. Contacte o apoio ao cliente.',
    invalidUserId: 'Ocorreu um erro: não encontrámos a sua conta. Contacte o apoio ao cliente.',
    invalidLimitValue: 'Este montante não é válido. Escolha outro montante ou contacte o apoio ao cliente.',
    declarationNeeded:
      'Precisamos de verificar os seus dados antes de poder alterar o seu limite. Envie os seus documentos de verificação.',
    noLimitToCancel: 'Ocorreu um erro ao alterar o seu limite de depósito. Contacte o apoio ao cliente.',
    noChange: 'Este limite é igual ao seu limite ativo ou ao seu último pedido.',
    periodNotEnabled: 'Este período não está disponível. Escolha outro período para o seu limite.',
    financialVerificationRequired:
      'Verifique primeiro a sua situação financeira em «Verificações», nas definições da sua conta.',
    limitTypeNotEnabled:
      'De momento, os limites de depósito para este período não estão disponíveis. Escolha outro período.',
    specialLimitUpdateRequestAlreadyQueued:
      'O seu pedido para alterar o limite já está a ser processado. Agradecemos a sua paciência.',
    awaitingUpdateCooldownPeriod: 'Aguarde até que termine o período de espera antes de pedir um novo limite.',
    awaitingDeclineCooldownPeriod:
      'O seu último pedido foi recusado. Aguarde até que termine o período de espera antes de pedir um novo limite.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Aguarde até que termine o período de espera do seu teste de jogo responsável antes de pedir um novo limite.',
    referenceNotFound: 'Ocorreu um erro: não encontrámos a referência. Contacte o apoio ao cliente.',
    balanceLimitUnderBalance: 'Este limite de saldo é inferior ao seu saldo atual.',
    userNotVerified: 'Verifique primeiro a sua identidade em «Verificações», nas definições do seu perfil.',
    multiLimitUpdateNotEnabled: 'Não pode alterar vários limites ao mesmo tempo.',
    jointLimitUpdateRequestRejected: 'Este limite não foi alterado porque outro limite do mesmo pedido foi recusado.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'O seu limite de depósito {{period}} foi alterado.',
    declined: 'O seu limite de depósito não foi alterado. Contacte o apoio ao cliente para saber mais.',
    expired: 'O seu limite de depósito não foi alterado. Contacte o apoio ao cliente para saber mais.',
    queuedUnknownReason:
      'Ocorreu um erro ao alterar o seu limite de depósito. Contacte o apoio ao cliente para saber mais.',
    awaitingCooldownPeriodUpdateRequest:
      'O seu novo limite de depósito {{period}} foi pedido. Deverá ficar ativo a {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'O seu limite de depósito {{period}} é removido a {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'O seu pedido de limite de depósito {{period}} aguarda uma verificação de solvabilidade. Envie os documentos pedidos.',
    awaitingApprovalFromBGC:
      'O seu pedido de limite de depósito {{period}} aguarda a aprovação da Comissão de Jogos da Bélgica. Costuma demorar 3 dias.',
    declinedByBGC:
      'O seu pedido de limite de depósito {{period}} foi recusado pela Comissão de Jogos da Bélgica. Contacte o apoio ao cliente para saber mais.',
    declinedByManualApproval: 'O seu limite de depósito não foi alterado. Contacte o apoio ao cliente para saber mais.',
    pGSIRequiredByPlayingBehavior:
      'O seu pedido de limite de depósito {{period}} aguarda um autoteste PGSI. Visite o nosso site para o fazer.',
    pGSIRequiredByAge:
      'O seu pedido de limite de depósito {{period}} aguarda um autoteste PGSI. Visite o nosso site para o fazer.',
    thirtyDaysCooldownByPlayingBehavior:
      'O seu pedido de limite de depósito {{period}} está em espera durante 30 dias devido à sua forma de jogar.',
    awaitingApprovalFromNationalBank:
      'O seu pedido de limite de depósito {{period}} aguarda a aprovação do Banco Nacional da Bélgica.',
    queuedCanExceedResponseUnknown:
      'Ocorreu um erro ao alterar o seu limite de depósito. Contacte o apoio ao cliente para saber mais.',
    queuedForManualApproval: 'O seu pedido de limite de depósito {{period}} aguarda aprovação manual.',
    declinedResponsibleGamingTest:
      'O seu pedido de limite de depósito {{period}} foi recusado devido ao seu teste de jogo responsável.',
    awaitingResponsibleGamingTestResponse:
      'O seu pedido de limite de depósito {{period}} aguarda o seu teste de jogo responsável. Faça o teste para continuar.',
    awaitingManualApprovalResponsibleGamingTest:
      'O seu pedido de limite de depósito {{period}} aguarda aprovação manual devido ao seu teste de jogo responsável.',
    awaitingResponsibleGamingContactMoment:
      'Precisamos de falar consigo antes de podermos aumentar o seu limite. O apoio ao cliente entra em contacto em breve.',
    awaitingFinancialVerificationApproval:
      'Estamos a analisar o seu documento de verificação financeira. Agradecemos a sua paciência.',
  },
}
