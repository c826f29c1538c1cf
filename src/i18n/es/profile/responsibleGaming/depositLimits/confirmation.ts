export const confirmation = {
  update: {
    noteTitle: 'Ten en cuenta:',
    noteBody: {
      stayAboveDefaultValue_one: 'Tu límite cambiará cuando lo apruebe la Comisión del Juego de Bélgica.',
      stayAboveDefaultValue_other: 'Tu límite cambiará cuando lo apruebe la Comisión del Juego de Bélgica.',
      exceedDefaultValue_one:
        'Tu límite cambiará cuando lo apruebe la Comisión del Juego de Bélgica. Suele tardar {{count}} día.',
      exceedDefaultValue_other:
        'Tu límite cambiará cuando lo apruebe la Comisión del Juego de Bélgica. Suele tardar {{count}} días.',
      fallBelowDefaultValue_one:
        '¿Seguro que quieres bajar tu límite de depósito {{period}} a {{amount}}? Si más adelante quieres superar {{defaultValue}}, tendrás que repetir todo el trámite de aprobación de la Comisión del Juego de Bélgica.',
      fallBelowDefaultValue_other:
        '¿Seguro que quieres bajar tu límite de depósito {{period}} a {{amount}}? Si más adelante quieres superar {{defaultValue}}, tendrás que repetir todo el trámite de aprobación de la Comisión del Juego de Bélgica.',
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'Ten en cuenta:',
    noteBody: {
      stayAboveDefaultValue_one: 'Tu límite se eliminará cuando lo apruebe la Comisión del Juego de Bélgica.',
      stayAboveDefaultValue_other: 'Tu límite se eliminará cuando lo apruebe la Comisión del Juego de Bélgica.',
      exceedDefaultValue_one:
        'Tu límite se eliminará cuando lo apruebe la Comisión del Juego de Bélgica. Suele tardar {{count}} día.',
      exceedDefaultValue_other:
        'Tu límite se eliminará cuando lo apruebe la Comisión del Juego de Bélgica. Suele tardar {{count}} días.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState: 'Se ha producido un error al cambiar tu límite de depósito. Contacta con atención al cliente.',
    invalidUserId:
      'Se ha producido un error: no se ha encontrado tu cuenta de usuario. Contacta con atención al cliente.',
    invalidLimitValue: 'Este importe no es válido. Elige otro o contacta con atención al cliente.',
    declarationNeeded:
      'Tenemos que comprobar tus datos antes de que puedas cambiar tu límite. Sube tus documentos de verificación.',
    noLimitToCancel: 'Se ha producido un error al cambiar tu límite de depósito. Contacta con atención al cliente.',
    noChange: 'Este límite es igual que tu límite activo o que tu última solicitud.',
    periodNotEnabled: 'Este periodo no está disponible. Elige otro periodo para tu límite.',
    financialVerificationRequired:
      'Verifica primero tu situación financiera. Puedes hacerlo en Verificaciones, en los ajustes de tu cuenta.',
    limitTypeNotEnabled:
      'Los límites de depósito para este periodo no están disponibles ahora mismo. Elige otro periodo.',
    specialLimitUpdateRequestAlreadyQueued:
      'Ya estamos tramitando tu solicitud para cambiar el límite. Gracias por tu paciencia.',
    awaitingUpdateCooldownPeriod: 'Espera a que termine el periodo de espera antes de solicitar otro límite.',
    awaitingDeclineCooldownPeriod:
      'Tu última solicitud se rechazó. Espera a que termine el periodo de espera antes de solicitar otro límite.',
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Espera a que termine el periodo de espera de tu test de juego responsable antes de solicitar otro límite.',
    referenceNotFound:
      'Se ha producido un error: no se ha encontrado ninguna referencia. Contacta con atención al cliente.',
    balanceLimitUnderBalance: 'Este límite de saldo es inferior a tu saldo actual.',
    userNotVerified: 'Verifica primero tu identidad. Puedes hacerlo en Verificaciones, en los ajustes de tu perfil.',
    multiLimitUpdateNotEnabled: 'No puedes cambiar varios límites a la vez.',
    jointLimitUpdateRequestRejected:
      'Este límite no ha cambiado porque se ha rechazado otro límite de la misma solicitud.',
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Tu límite de depósito {{period}} ha cambiado.',
    declined: 'Tu límite de depósito no ha cambiado. Contacta con atención al cliente para más información.',
    expired: 'Tu límite de depósito no ha cambiado. Contacta con atención al cliente para más información.',
    queuedUnknownReason:
      'Se ha producido un error al cambiar tu límite de depósito. Contacta con atención al cliente para más información.',
    awaitingCooldownPeriodUpdateRequest:
      'Has solicitado un nuevo límite de depósito {{period}}. Debería estar activo el {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Tu límite de depósito {{period}} se eliminará el {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Tu solicitud de límite de depósito {{period}} está pendiente de una comprobación de solvencia. Sube los documentos solicitados.',
    awaitingApprovalFromBGC:
      'Tu solicitud de límite de depósito {{period}} está pendiente de aprobación de la Comisión del Juego de Bélgica. Suele tardar 3 días.',
    declinedByBGC:
      'La Comisión del Juego de Bélgica ha rechazado tu solicitud de límite de depósito {{period}}. Contacta con atención al cliente para más información.',
    declinedByManualApproval:
      'Tu límite de depósito no ha cambiado. Contacta con atención al cliente para más información.',
    pGSIRequiredByPlayingBehavior:
      'Tu solicitud de límite de depósito {{period}} está pendiente de un test de autoevaluación PGSI. Visita nuestra web para hacerlo.',
    pGSIRequiredByAge:
      'Tu solicitud de límite de depósito {{period}} está pendiente de un test de autoevaluación PGSI. Visita nuestra web para hacerlo.',
    thirtyDaysCooldownByPlayingBehavior:
      'Tu solicitud de límite de depósito {{period}} está en pausa durante 30 días por tu forma de jugar.',
    awaitingApprovalFromNationalBank:
      'Tu solicitud de límite de depósito {{period}} está pendiente de aprobación del Banco Nacional de Bélgica.',
    queuedCanExceedResponseUnknown:
      'Se ha producido un error al cambiar tu límite de depósito. Contacta con atención al cliente para más información.',
    queuedForManualApproval: 'Tu solicitud de límite de depósito {{period}} está pendiente de una aprobación manual.',
    declinedResponsibleGamingTest:
      'Tu solicitud de límite de depósito {{period}} se ha rechazado por tu test de juego responsable.',
    awaitingResponsibleGamingTestResponse:
      'Tu solicitud de límite de depósito {{period}} está pendiente de tu test de juego responsable. Completa el test para continuar.',
    awaitingManualApprovalResponsibleGamingTest:
      'Tu solicitud de límite de depósito {{period}} está pendiente de una aprobación manual por tu test de juego responsable.',
    awaitingResponsibleGamingContactMoment:
      'Tenemos que hablar contigo antes de aumentar tu límite. Nuestro equipo de atención al cliente contactará contigo pronto.',
    awaitingFinancialVerificationApproval:
      'Estamos revisando tu documento de verificación financiera. Gracias por tu paciencia.',
  },
}
