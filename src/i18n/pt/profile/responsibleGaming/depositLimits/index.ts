import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Limites de depósito',
  depositLimitRequestsHeader: 'Pedidos de limite de depósito',
  depositLimitRequestsErrorStateHeader: 'Não foi possível carregar os seus pedidos de limite de depósito',
  depositLimitRequestsErrorStateInformationText:
    'Ocorreu um erro ao carregar os seus limites de depósito. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  depositLimitRequestsEmptyStateTitle: 'Ainda não pediu nenhuma alteração aos limites de depósito',
  informationText:
    'Mantenha o controlo. Defina limites de depósito para decidir quanto pode depositar por dia, semana ou mês.',
  limitTitle: '{{period}}',
  amountLeftText: 'Disponível: {{amount}}',
  notSetText: 'Não definido',
  changeLimitButton: 'Alterar',
  cancelLimitButton: 'Remover',
  newLimitActiveFromLabel: 'O seu novo limite fica ativo a partir de {{date}}',
  declineCooldownWarning:
    'O seu pedido para alterar este limite de depósito foi recusado. Não pode pedir um limite mais alto para este período até {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (alteração do limite {{period}})',
  cancelLimitRequestTitle: 'Remoção do limite {{period}}',
  changeDepositLimitLabel: 'Altere o seu limite {{period}}',
  saveDepositLimitButton: 'Guardar limite {{period}}',
  bottomSheetConfirmButton: 'Continuar',
  bottomSheetCancelButton: 'Cancelar',
  cancelBalanceLimitBottomSheetTitle: 'Remover limite de depósito',
  cancelBalanceLimitBottomSheetDescription: 'Tem a certeza de que quer remover o seu limite de depósito?',
  changeBalanceLimitBottomSheetDescription:
    'Tem a certeza de que quer alterar o seu limite de depósito para {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Alterar limite de depósito',
  changeLimitErrorMessage:
    'Ocorreu um erro ao alterar o seu limite de depósito. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  openChatButton: 'Abrir chat',
  statusNoteTitle: 'Tenha em atenção:',
  startTestButton: 'Iniciar o teste',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'O seu limite de depósito {{period}} vai expirar por um motivo desconhecido.',
    awaitingCooldownPeriodCancelRequest: 'O seu limite de depósito {{period}} é removido a {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'O seu limite de depósito {{period}} muda para {{amount}} a {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Precisamos dos seus documentos de solvabilidade antes de podermos alterar o seu limite de depósito {{period}}.',
    awaitingApprovalFromBGC: 'O seu pedido aguarda a aprovação da Comissão de Jogos da Bélgica (BGC).',
    awaitingApprovalFromNationalBank:
      'O seu limite de depósito {{period}} aguarda a aprovação do Banco Nacional da Bélgica.',
    expiringCanExceedResponseUnknown:
      'Ocorreu um erro ao contactar o Banco Nacional da Bélgica. Contacte o apoio ao cliente.',
    expiringManualApproval: 'O seu limite de depósito {{period}} vai expirar após uma aprovação manual.',
    awaitingManualApprovalResponsibleGamingTest:
      'O seu limite de depósito {{period}} aguarda aprovação manual devido ao seu teste de jogo responsável.',
    awaitingResponsibleGamingTestResponse:
      'Faça o teste de jogo responsável para alterar o seu limite de depósito {{period}}.',
    awaitingResponsibleGamingContactMoment:
      'Precisamos de falar consigo antes de podermos aumentar o seu limite. O apoio ao cliente entra em contacto em breve.',
    awaitingFinancialVerificationApproval:
      'Estamos a analisar o seu documento de verificação financeira. Agradecemos a sua paciência.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Não pode pedir limites de depósito acima destes montantes:\n{{defaultDailyLimit}} € por dia\n{{defaultWeeklyLimit}} € por semana\n{{defaultMonthlyLimit}} € por mês\nAté: {{dateUntil}}\nMotivo: {{reason}}\nPode continuar a reduzir os seus limites.',
    specialLimitPermissionReasons: {
      none: 'Desconhecido',
      awaitingUpdateCooldownPeriod: 'O período de espera após a última alteração do seu limite ainda não terminou',
      awaitingResponsibleGamingTestCooldownPeriod:
        'O período de espera após o seu teste de jogo responsável ainda não terminou',
      awaitingDeclineCooldownPeriod: 'O período de espera após a recusa do seu pedido ainda não terminou',
    },
  },
  exceedRequest: {
    title: 'Verificação pelo Banco Nacional da Bélgica',
    requestDateCaption: 'Data do pedido: {{requestDate}}',
    description:
      'Precisa da aprovação do Banco Nacional da Bélgica para aumentar o seu limite de depósito acima de {{maxWeeklyFinancialVerificationRequired}} por semana. Mesmo assim, o seu novo limite só é aprovado 72 horas depois da data do pedido.',
    bgcCanExceedResponse: {
      canExceed: 'Aprovado',
      cannotExceed: 'Recusado',
      unknown: 'Desconhecido',
      pending: 'Pendente',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Escolha um montante para o seu limite de depósito {{period}}.',
    positive: 'O seu limite de depósito {{period}} tem de ser superior a 0.',
    minAmount: 'O limite de depósito {{period}} mínimo é de {{amount}}.',
    maxAmount: 'O limite de depósito {{period}} máximo é de {{amount}}.',
    valid: 'Introduza um limite de depósito válido.',
  },
  multiLimit,
}
