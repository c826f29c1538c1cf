export const modals = {
  accountClosed: {
    title: 'Tu cuenta está cerrada',
    informationText:
      'Ya no puedes iniciar sesión con esta cuenta. Si tienes alguna duda, contacta con atención al cliente.',
  },
  accountInactive: {
    title: 'Tu cuenta está inactiva',
    informationText: 'Llevas mucho tiempo sin usar tu cuenta. Contacta con atención al cliente para reactivarla.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Cuenta bancaria verificada',
    successBody: 'Tu cuenta bancaria está verificada. Ya puedes usarla para tus retiradas.',
    errorTitle: 'Cuenta bancaria no verificada',
    truelayerErrorBody:
      'Algo ha ido mal al verificar tu cuenta bancaria. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
    verificationFailedErrorBody:
      'Tu banco no ha confirmado la verificación. Inténtalo de nuevo o contacta con atención al cliente.',
    notBegunErrorBody: 'No hay ninguna verificación con tu banco en curso. Puedes iniciar una desde tu cuenta.',
  },
  depositStatus: {
    success: {
      title: 'Depósito realizado',
      informationText: 'El dinero ya está en tu saldo.',
      earlierInformationText:
        'Este es tu depósito anterior. El nuevo no se ha realizado y no se ha usado ningún bono para él.',
      continuePlaying: 'Seguir jugando',
    },
    error: {
      title: 'Depósito no realizado',
      informationText:
        'Tu depósito no se ha completado. Inténtalo de nuevo o contacta con atención al cliente si el problema persiste.',
      tryAgainButton: 'Reintentar',
    },
    pending: {
      title: 'Depósito pendiente',
      informationText: 'Estamos procesando tu depósito. El dinero se añadirá a tu saldo cuando se complete.',
    },
  },
  geoBlocked: {
    title: 'No disponible en tu país',
    informationText:
      'No puedes usar esta aplicación desde tu ubicación actual.\n\nPaís: {{currentCountry}}\nDirección IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Acceso bloqueado',
    informationText:
      'No puedes usar esta aplicación desde tu dirección IP actual. Si crees que es un error, contacta con atención al cliente.',
  },
  linkClashingUser: {
    header: 'Ya tienes una cuenta',
    description:
      'Hemos encontrado una cuenta con los mismos datos:\n\nCorreo electrónico: {{email}}\nTeléfono: {{phoneNumber}}\nNúmero de identificación nacional: {{nationalNumber}}\n\n¿Quieres vincular este inicio de sesión a esa cuenta?',
    confirmButton: 'Vincular cuentas',
    cancelButton: 'Cancelar',
  },
  maintenance: {
    title: 'Volvemos enseguida',
    informationText: 'Estamos haciendo mejoras en la aplicación. Vuelve dentro de un rato.',
  },
  needsConsent: {
    title: 'Necesitamos tu consentimiento',
    informationText: 'Para continuar en {{tenantName}}, necesitamos tu respuesta a los puntos siguientes.',
    preferencesTitle: 'Tus preferencias',
    preferencesDescription: 'Elige cómo podemos contactar contigo.',
    serviceContractsTitle: 'Condiciones y contratos',
    serviceContractsDescription: 'Lee estos documentos y acéptalos para continuar.',
    acceptText: 'He leído y acepto <a>{{contractName}}</a>',
    submitButton: 'Confirmar',
    cancelButton: 'Cancelar',
    needsApprovalErrorMessage: 'Acepta todos los puntos obligatorios para continuar.',
    addPhoneNumberAlertTitle: 'Añade tu número de teléfono',
    addPhoneNumberAlertMessage: 'Quieres recibir SMS, pero todavía no tenemos tu número de teléfono.',
    addPhoneNumberAlertConfirmButton: 'Añadir teléfono',
    addPhoneNumberAlertCancelButton: 'Ahora no',
    preferenceName: {
      allSms: 'Quiero recibir SMS promocionales',
      bonusMail: 'Quiero recibir las últimas promociones y ofertas por correo electrónico',
      newsLetterMail: 'Quiero recibir novedades por correo electrónico',
      unknown: 'Quiero recibir otros mensajes',
    },
    serviceContract: {
      errorStateHeader: 'No se ha podido cargar el contrato',
      errorStateInformationText:
        'Algo ha ido mal al cargar el contrato. Inténtalo más tarde o contacta con atención al cliente.',
    },
  },
  notAllowedToPlay: {
    title: 'No puedes jugar',
    informationText: 'No puedes jugar porque {{reason}}.',
    closeButton: 'Cerrar',
  },
  popupNotifications: {
    nextButton: 'Siguiente',
    closeButton: 'Cerrar',
    depositButton: 'Depositar',
    verifyUserIdentityButton: 'Verificar mi identidad',
  },
  tooManyRequests: {
    title: 'Demasiadas solicitudes',
    informationText:
      'Tu dispositivo ha enviado demasiadas solicitudes en poco tiempo. Espera un momento antes de continuar.',
    resumeButton: 'Continuar',
    cooldownTitle: 'Podrás continuar en {{count}} s',
  },
  unsubscribeEmail: {
    title: 'Baja de nuestros correos',
    emailTextInputLabel: 'Correo electrónico',
    emailTextInputPlaceholder: 'Introduce tu correo electrónico',
    unsubscribeButton: 'Darme de baja',
    cancelButton: 'Cancelar',
    unsubscribeEmailSuccessMessage: 'Te has dado de baja.',
    unsubscribeFromNotificationResult: {
      unknownError: 'No hemos podido darte de baja. Inténtalo más tarde o contacta con atención al cliente.',
      wrongCodeError: 'Este enlace de baja no es válido. Usa el enlace de tu correo más reciente.',
      wrongEmailError: 'Esta no es la dirección a la que se envió el mensaje.',
    },
  },
}
