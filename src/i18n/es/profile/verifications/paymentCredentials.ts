export const paymentCredentials = {
  optionsTitle: 'Opciones',
  currentBadge: 'Actual',
  expiresOnCaption: 'Caduca el {{date}}',
  addPaymentCredentialCardTitle: 'Añade una nueva {{credentialType}}',
  addPaymentCredentialCardDescription: 'Sigue los pasos para confirmar tus datos y vincular tu {{credentialType}}.',
  addPaymentCredentialButton: 'Añadir {{credentialType}}',
  uploadPaymentCredentialDocumentsCardTitle: 'Subir documentos',
  uploadPaymentCredentialDocumentsCardDescription:
    'Para verificar tu {{credentialType}}, sube los documentos que necesitamos. Confirman que tus datos de pago son auténticos y protegen tu perfil.',
  uploadPaymentCredentialDocumentsButton: 'Subir documentos',
  verifyButton: 'Verificar',
  addPaymentCredential: {
    cardTitle: 'Añade una nueva {{credentialType}}',
    paymentCredentialTypeTextInputLabel: '{{identifierType}}',
    paymentCredentialTypeTextInputPlaceholder: '{{identifierType}}',
    accountHolderTextInputLabel: 'Titular',
    accountHolderTextInputPlaceholder: 'Nombre y apellidos',
    instructionsStep1: 'Para añadir una nueva {{credentialType}}, rellena los datos de abajo.',
    instructionsStep2:
      'Los datos deben coincidir con los de tu {{credentialType}} para que podamos tramitar bien tu solicitud.',
    instructionsStep3:
      'Cuando hayas enviado el formulario, nuestro equipo iniciará la verificación en un paso posterior.',
    submitButton: 'Enviar',
    createPaymentCredentialBadRequestType: {
      validationFailed: 'No se han podido añadir tus datos de pago. Contacta con atención al cliente.',
      unsupportedCredentialType: 'Este tipo de datos de pago no es compatible.',
      invalidIdentifier: 'Los datos que has introducido no son válidos. Revísalos e inténtalo de nuevo.',
      actionNotAllowed: 'No puedes añadir estos datos de pago. Contacta con atención al cliente.',
    },
  },
  archivePaymentCredential: {
    formSheetTitle: 'Archiva tu {{credentialType}}',
    formSheetDescription:
      'Cuéntanos por qué quieres archivar tu {{credentialType}}. Tu opinión nos ayuda a mejorar el servicio.',
    reasonTextInputPlaceholder: 'Introduce el motivo',
    archivePaymentCredentialSuccessMessage: 'Hemos archivado tu {{credentialType}}.',
    paymentCredentialErrorType: {
      invalidModelState: 'No se han podido archivar tus datos de pago. Contacta con atención al cliente.',
      credentialNotFound: 'No se han encontrado datos de pago.',
      mainPaymentCredential:
        'No puedes archivar estos datos de pago porque son los principales. Elige primero otros como principales.',
      paymentCredentialTypeDisabled: 'Este tipo de datos de pago está desactivado ahora mismo.',
      paymentCredentialArchived: 'Estos datos de pago ya están archivados.',
    },
  },
  uploadDocuments: {
    cardTitle: 'Subir documentos',
    submissionGuidelinesNoteTitle: 'Cómo enviar los documentos',
    submissionGuidelinesNoteDescription: {
      bGC: {
        creditCard: '',
        bankAccount:
          'Envía un certificado de titularidad, otro documento que demuestre que la cuenta bancaria es tuya o un extracto bancario.\n\nAsegúrate de que se vean tu nombre y los datos de la cuenta.',
        skrill:
          'Envía una captura de pantalla de tu cuenta de Skrill.\n\nAsegúrate de que se vean tu nombre, el ID de la cuenta y tu correo electrónico.',
        neteller:
          'Envía una captura de pantalla de tu cuenta de Neteller.\n\nAsegúrate de que se vean tu nombre, el ID de la cuenta y tu correo electrónico.',
        payPal:
          'Envía una captura de pantalla de tus datos de contacto de PayPal.\n\nAsegúrate de que se vean tu correo electrónico y tu dirección.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      kSA: {
        creditCard:
          'Envía una imagen de tu tarjeta de crédito.\n\nAsegúrate de que se vean tu nombre, el número de la tarjeta y la fecha de caducidad.',
        bankAccount: '',
        skrill:
          'Envía una captura de pantalla de tu cuenta de Skrill.\n\nAsegúrate de que se vean tu nombre, el ID de la cuenta y tu correo electrónico.',
        neteller:
          'Envía una captura de pantalla de tu cuenta de Neteller.\n\nAsegúrate de que se vean tu nombre, el ID de la cuenta y tu correo electrónico.',
        payPal:
          'Envía una captura de pantalla de tu perfil de PayPal.\n\nAsegúrate de que se vean tu correo electrónico y tu dirección.',
        paysafeCard: '',
        rapidTransfer: '',
      },
      dGOJ: {
        creditCard:
          'Envía una imagen de tu tarjeta de crédito.\n\nAsegúrate de que se vean tu nombre, el número de la tarjeta y la fecha de caducidad.',
        bankAccount:
          'Envía un documento que demuestre que la cuenta bancaria es tuya.\n\nAsegúrate de que se vean tu nombre y el número de cuenta.',
        skrill:
          'Envía una captura de pantalla de tu cuenta de Skrill.\n\nAsegúrate de que se vean tu nombre, el ID de la cuenta y tu correo electrónico.',
        neteller:
          'Envía una captura de pantalla de tu cuenta de Neteller.\n\nAsegúrate de que se vean tu nombre, el ID de la cuenta y tu correo electrónico.',
        payPal:
          'Envía una captura de pantalla de tu perfil de PayPal.\n\nAsegúrate de que se vean tu correo electrónico y tu dirección.',
        paysafeCard: '',
        rapidTransfer: '',
      },
    },
    uploadVerificationDocument: 'Subir documento de verificación',
    confirmButton: 'Subir documentos',
    reachtedNumberOfAllowedDocumentsNoteTitle: 'Número máximo de documentos',
    reachtedNumberOfAllowedDocumentsNoteDescription:
      'Has alcanzado el número máximo de documentos. Contacta con atención al cliente para resolverlo.',
    uploadVerificationFileSuccessMessage: 'Hemos recibido tus documentos de pago. Espera mientras los revisamos.',
    uploadPaymentCredentialVerificationFileBadRequestType: {
      validationFailed:
        'Algo ha ido mal. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
      credentialNotFound:
        'No se han encontrado estos datos de pago. Inténtalo de nuevo o contacta con atención al cliente.',
      credentialWrongUser:
        'Estos datos de pago no pertenecen a tu cuenta. Inténtalo de nuevo o contacta con atención al cliente.',
      mimeTypeNotAllowed: 'Este formato de archivo no está permitido.',
      unsupportedDocumentType: 'Este tipo de documento no es compatible.',
      credentialArchived: 'No puedes subir documentos porque estos datos de pago están archivados.',
      uploadNotAllowedForStatus:
        'Ahora mismo no puedes subir documentos para estos datos de pago. Actualiza esta pantalla o contacta con atención al cliente.',
      maxDocumentsReached: 'Has alcanzado el número máximo de documentos.',
      credentialTypeNotEnabled: 'Este tipo de datos de pago no está activado. Contacta con atención al cliente.',
    },
  },
  archivePaymentCredentialButton: 'Archivar {{credentialType}}',
  setMainPaymentCredential: {
    setDefaultButton: 'Usar como {{credentialType}} principal',
    successMessage: 'Tus datos de pago principales se han actualizado.',
    error: {
      validationFailed:
        'Algo ha ido mal. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
      userNotFound:
        'No se han podido fijar tus datos de pago principales. Inténtalo de nuevo o contacta con atención al cliente.',
      credentialNotFound:
        'No se han podido fijar tus datos de pago principales. Inténtalo de nuevo o contacta con atención al cliente.',
      credentialWrongUser:
        'No se han podido fijar tus datos de pago principales. Inténtalo de nuevo o contacta con atención al cliente.',
      credentialArchived: 'No puedes usar como principales unos datos de pago archivados.',
      actionNotAllowed: 'Esta acción no está permitida. Contacta con atención al cliente.',
      default:
        'No se han podido fijar tus datos de pago principales. Inténtalo de nuevo o contacta con atención al cliente.',
    },
  },
}
