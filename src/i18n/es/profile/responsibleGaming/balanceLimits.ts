export const balanceLimits = {
  setBalanceLimitButton: 'Fijar el límite de saldo',
  header: 'Límite de saldo',
  changeBalanceLimitLabel: 'Cambia tu límite de saldo',
  errorStateHeader: 'No se han podido cargar tus límites de saldo',
  errorStateInformationText:
    'Algo ha ido mal al cargar tus límites de saldo. Inténtalo más tarde o contacta con atención al cliente.',
  emptyStateTitle: 'No has solicitado ningún cambio',
  requestedLimitUpdates: 'Cambios de límite solicitados',
  informationText:
    'Mantén el control.\nFija un saldo máximo.\nEl dinero que supera tu límite de saldo se retira automáticamente a tu cuenta bancaria.',
  informationTextBlocksPlay:
    'Mantén el control.\nFija un saldo máximo.\nCuando tu saldo lo supere, tendrás que solicitar una retirada para seguir jugando.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'A partir del {{date}} no podrás jugar mientras tu saldo supere tu límite de saldo. El importe que supere el límite se quedará en tu saldo y ya no se retirará automáticamente.',
  balanceLimit: 'Límite de saldo',
  amountLeftText: 'Disponible: {{amount}}',
  cancelLimitButton: 'Eliminar',
  notSetText: 'Sin fijar',
  bottomSheetCancelButton: 'Cancelar',
  bottomSheetConfirmButton: 'Continuar',
  changeLimitSuccessMessage: 'Has fijado tu límite.',
  expiring: 'Termina el {{date}}',
  upcomingLimitUpdateText: 'Tu límite de saldo cambiará a {{amount}} el {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Cambiar el límite de saldo',
  cancelBalanceLimitBottomSheetTitle: 'Eliminar el límite de saldo',
  changeBalanceLimitBottomSheetDescription: '¿Seguro que quieres cambiar tu límite de saldo a {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: '¿Seguro que quieres eliminar tu límite de saldo?',
  cancelLimitSuccessMessage: 'Tu límite se ha eliminado.',
  changeLimitErrorMessage:
    'Algo ha ido mal al cambiar tu límite de saldo. Inténtalo más tarde o contacta con atención al cliente.',
  amountValidation: {
    minAmount: 'El límite de saldo mínimo es de {{amount}}.',
    maxAmount: 'El límite de saldo máximo es de {{amount}}.',
    notSameAsCurrent: 'Este ya es tu límite activo. Introduce otro importe.',
    required: 'Elige un importe para tu límite.',
    valid: 'Introduce un límite de saldo válido.',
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
    limitTypeNotEnabled: 'Los límites de saldo para este periodo no están disponibles ahora mismo. Elige otro periodo.',
    financialVerificationRequired:
      'Verifica primero tu situación financiera. Puedes hacerlo en Verificaciones, en los ajustes de tu cuenta.',
    periodNotEnabled: 'Este periodo no está disponible. Elige otro periodo para tu límite.',
    noChange: 'Este límite de saldo es igual que tu límite activo o que tu última solicitud.',
    noLimitToCancel: 'Se ha producido un error al cambiar tu límite de saldo. Contacta con atención al cliente.',
    declarationNeeded:
      'Tenemos que comprobar tus datos antes de que puedas cambiar tu límite. Sube tus documentos de verificación.',
    invalidLimitValue: 'Este importe no es válido. Elige otro o contacta con atención al cliente.',
    invalidUserId:
      'Se ha producido un error: no se ha encontrado tu cuenta de usuario. Contacta con atención al cliente.',
    invalidModelState: 'Se ha producido un error al cambiar tu límite de saldo. Contacta con atención al cliente.',
    balanceLimitUnderBalance: 'Este límite de saldo es inferior a tu saldo actual.',
    userNotVerified: 'Verifica primero tu identidad. Puedes hacerlo en Verificaciones, en los ajustes de tu perfil.',
    multiLimitUpdateNotEnabled: 'No puedes cambiar varios límites a la vez.',
    jointLimitUpdateRequestRejected:
      'Este límite no ha cambiado porque se ha rechazado otro límite de la misma solicitud.',
  },
}
