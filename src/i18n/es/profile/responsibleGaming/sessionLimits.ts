export const sessionLimits = {
  header: 'Límites de tiempo',
  informationText: 'Mantén el control de tu tiempo de juego.',
  bottomSheetCancelButton: 'Cancelar',
  bottomSheetConfirmButton: 'Continuar',
  cancelSessionLimitBottomSheetTitle: 'Eliminar el límite de tiempo',
  cancelSessionLimitBottomSheetDescription: '¿Seguro que quieres eliminar tu límite de tiempo?',
  limitTitle: '{{period}}',
  cancelSessionLimitButton: 'Eliminar',
  saveSessionLimitButton: 'Guardar límite {{period}}',
  changeSessionLimitLabel: 'Cambia tu límite de tiempo {{period}}',
  sessionLimitRequestsHeader: 'Cambios de límite solicitados',
  errorStateHeader: 'No se han podido cargar tus límites de tiempo',
  errorStateInformationText:
    'Algo ha ido mal al cargar tus límites de tiempo. Inténtalo más tarde o contacta con atención al cliente.',
  emptyStateTitle: 'No has solicitado ningún cambio',
  cancelLimitSuccessMessage: 'Tu límite se ha eliminado.',
  changeLimitSuccessMessage: 'Has fijado tu límite.',
  notSetText: 'No tienes ningún límite activo para este periodo',
  amountLeftText: 'Disponible: {{amount}}',
  upcomingLimitUpdateText: 'Tu límite {{period}} cambiará a {{duration}} el {{date}}.',
  upcomingLimitCancelText: 'Tu límite {{period}} terminará el {{date}}.',
  changeLimitErrorMessage:
    'Algo ha ido mal al cambiar tu límite. Inténtalo más tarde o contacta con atención al cliente.',
  updateLimitRequestTitle: '{{value}} (cambio de límite {{period}})',
  cancelLimitRequestTitle: 'Eliminación del límite {{period}}',
  changeSessionLimitBottomSheetTitle: 'Cambiar el límite de tiempo {{period}}',
  changeSessionLimitBottomSheetDescription:
    '¿Seguro que quieres cambiar tu límite de tiempo {{period}} a {{timeframe}}?',
  amountValidation: {
    required: 'Introduce un valor para tu límite.',
    notSameAsCurrent: 'Este ya es tu límite activo. Introduce otro valor.',
    minAmount: 'Introduce al menos {{amount}}.',
    valid: 'Introduce un límite de tiempo válido.',
    maxAmount: 'Introduce {{amount}} o menos.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Espera a que termine el periodo de espera de tu test de juego responsable antes de solicitar otro límite.',
    awaitingUpdateCooldownPeriod: 'Espera a que termine el periodo de espera antes de solicitar otro límite.',
    awaitingDeclineCooldownPeriod:
      'Tu última solicitud se rechazó. Espera a que termine el periodo de espera antes de solicitar otro límite.',
    referenceNotFound:
      'Se ha producido un error: no se ha encontrado ninguna referencia. Contacta con atención al cliente.',
    specialLimitUpdateRequestAlreadyQueued:
      'Ya estamos tramitando tu solicitud para cambiar el límite. Gracias por tu paciencia.',
    limitTypeNotEnabled:
      'Los límites de tiempo para este periodo no están disponibles ahora mismo. Elige otro periodo.',
    financialVerificationRequired:
      'Verifica primero tu situación financiera. Puedes hacerlo en Verificaciones, en los ajustes de tu cuenta.',
    periodNotEnabled: 'Este periodo no está disponible. Elige otro periodo para tu límite.',
    noChange: 'Este límite de tiempo es igual que tu límite activo o que tu última solicitud.',
    noLimitToCancel: 'Se ha producido un error al cambiar tu límite de tiempo. Contacta con atención al cliente.',
    declarationNeeded:
      'Tenemos que comprobar tus datos antes de que puedas cambiar tu límite. Sube tus documentos de verificación.',
    invalidLimitValue: 'Este valor no es válido. Elige otro o contacta con atención al cliente.',
    invalidUserId:
      'Se ha producido un error: no se ha encontrado tu cuenta de usuario. Contacta con atención al cliente.',
    invalidModelState: 'Se ha producido un error al cambiar tu límite de tiempo. Contacta con atención al cliente.',
    balanceLimitUnderBalance: 'Este límite de saldo es inferior a tu saldo actual.',
    userNotVerified: 'Verifica primero tu identidad. Puedes hacerlo en Verificaciones, en los ajustes de tu perfil.',
    multiLimitUpdateNotEnabled: 'No puedes cambiar varios límites a la vez.',
    jointLimitUpdateRequestRejected:
      'Este límite no ha cambiado porque se ha rechazado otro límite de la misma solicitud.',
  },
  textInput: { postfix: { hours: 'horas', days: 'días' } },
}
