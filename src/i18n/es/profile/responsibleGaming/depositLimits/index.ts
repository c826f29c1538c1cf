import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Límites de depósito',
  depositLimitRequestsHeader: 'Solicitudes de límite de depósito',
  depositLimitRequestsErrorStateHeader: 'No se han podido cargar tus solicitudes de límite de depósito',
  depositLimitRequestsErrorStateInformationText:
    'Algo ha ido mal al cargar tus límites de depósito. Inténtalo más tarde o contacta con atención al cliente.',
  depositLimitRequestsEmptyStateTitle: 'No has solicitado ningún cambio de límite de depósito',
  informationText:
    'Mantén el control. Fija límites de depósito para decidir cuánto puedes depositar al día, a la semana o al mes.',
  limitTitle: '{{period}}',
  amountLeftText: 'Disponible: {{amount}}',
  notSetText: 'Sin fijar',
  changeLimitButton: 'Cambiar',
  cancelLimitButton: 'Eliminar',
  newLimitActiveFromLabel: 'Tu nuevo límite estará activo a partir del {{date}}',
  declineCooldownWarning:
    'Tu solicitud para cambiar este límite de depósito se rechazó. No puedes solicitar un límite más alto para este periodo hasta el {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (cambio de límite {{period}})',
  cancelLimitRequestTitle: 'Eliminación del límite {{period}}',
  changeDepositLimitLabel: 'Cambia tu límite {{period}}',
  saveDepositLimitButton: 'Guardar límite {{period}}',
  bottomSheetConfirmButton: 'Continuar',
  bottomSheetCancelButton: 'Cancelar',
  cancelBalanceLimitBottomSheetTitle: 'Eliminar el límite de depósito',
  cancelBalanceLimitBottomSheetDescription: '¿Seguro que quieres eliminar tu límite de depósito?',
  changeBalanceLimitBottomSheetDescription: '¿Seguro que quieres cambiar tu límite de depósito a {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Cambiar el límite de depósito',
  changeLimitErrorMessage:
    'Algo ha ido mal al cambiar tu límite de depósito. Inténtalo más tarde o contacta con atención al cliente.',
  openChatButton: 'Abrir el chat',
  statusNoteTitle: 'Ten en cuenta:',
  startTestButton: 'Empezar el test',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Tu límite de depósito {{period}} va a terminar por un motivo desconocido.',
    awaitingCooldownPeriodCancelRequest: 'Tu límite de depósito {{period}} se eliminará el {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Tu límite de depósito {{period}} cambiará a {{amount}} el {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Necesitamos tus documentos de solvencia antes de cambiar tu límite de depósito {{period}}.',
    awaitingApprovalFromBGC: 'Tu solicitud está pendiente de aprobación de la Comisión del Juego de Bélgica (BGC).',
    awaitingApprovalFromNationalBank:
      'Tu límite de depósito {{period}} está pendiente de aprobación del Banco Nacional de Bélgica.',
    expiringCanExceedResponseUnknown:
      'Algo ha ido mal al consultar al Banco Nacional de Bélgica. Contacta con atención al cliente.',
    expiringManualApproval: 'Tu límite de depósito {{period}} va a terminar tras una aprobación manual.',
    awaitingManualApprovalResponsibleGamingTest:
      'Tu límite de depósito {{period}} está pendiente de una aprobación manual por tu test de juego responsable.',
    awaitingResponsibleGamingTestResponse:
      'Completa el test de juego responsable para cambiar tu límite de depósito {{period}}.',
    awaitingResponsibleGamingContactMoment:
      'Tenemos que hablar contigo antes de aumentar tu límite. Nuestro equipo de atención al cliente contactará contigo pronto.',
    awaitingFinancialVerificationApproval:
      'Estamos revisando tu documento de verificación financiera. Gracias por tu paciencia.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'No puedes solicitar límites de depósito superiores a estos importes:\n{{defaultDailyLimit}} euros al día\n{{defaultWeeklyLimit}} euros a la semana\n{{defaultMonthlyLimit}} euros al mes\nHasta: {{dateUntil}}\nMotivo: {{reason}}\nSí puedes bajar tus límites.',
    specialLimitPermissionReasons: {
      none: 'Desconocido',
      awaitingUpdateCooldownPeriod: 'El periodo de espera tras tu último cambio de límite todavía no ha terminado',
      awaitingResponsibleGamingTestCooldownPeriod:
        'El periodo de espera tras tu test de juego responsable todavía no ha terminado',
      awaitingDeclineCooldownPeriod: 'El periodo de espera tras tu solicitud rechazada todavía no ha terminado',
    },
  },
  exceedRequest: {
    title: 'Comprobación del Banco Nacional de Bélgica',
    requestDateCaption: 'Fecha de la solicitud: {{requestDate}}',
    description:
      'Necesitas la aprobación del Banco Nacional de Bélgica para aumentar tu límite de depósito por encima de {{maxWeeklyFinancialVerificationRequired}} a la semana. Aun así, tu nuevo límite tarda 72 horas en aprobarse desde la fecha de la solicitud.',
    bgcCanExceedResponse: {
      canExceed: 'Aprobada',
      cannotExceed: 'Rechazada',
      unknown: 'Desconocida',
      pending: 'Pendiente',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Elige un importe para tu límite de depósito {{period}}.',
    positive: 'Tu límite de depósito {{period}} debe ser superior a 0.',
    minAmount: 'El límite de depósito {{period}} mínimo es de {{amount}}.',
    maxAmount: 'El límite de depósito {{period}} máximo es de {{amount}}.',
    valid: 'Introduce un límite de depósito válido.',
  },
  multiLimit,
}
