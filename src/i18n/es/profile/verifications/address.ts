export const address = {
  verificationStatusLabel: 'Estado de la verificación:',
  addressLabel: 'Dirección',
  verificationEmptyStateTitle: 'Ahora mismo no necesitamos ningún documento',
  informationText:
    'Puedes usar una factura de suministros (gas, agua o luz), un extracto de la tarjeta de crédito o un extracto bancario. Debe verse todo lo siguiente:\n• Fecha de emisión (de hace 3 meses como máximo)\n• Nombre y apellidos\n• Domicilio\nAsegúrate de que se vean todas las esquinas del documento en la imagen para que podamos comprobar que es auténtico.',
  filePickerTitle: 'Justificante de domicilio',
  filePickerCaption: 'Elige una imagen',
  updateButton: 'Enviar',
  uploadVerificationFileSuccessMessage:
    'Hemos recibido la verificación de tu dirección. Espera mientras revisamos tus documentos.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificación inmediata',
  easyToUseText: 'Fácil de usar',
  extraSecureText: 'Más seguridad',
  verifyWithItsmeButton: 'Verificar con itsme®',
  textDivider: 'o',
  showOtherOptionsButton: 'Ver otras opciones',
  idin: {
    title: 'Verificación de la dirección',
    description:
      'Verificamos tu dirección automáticamente. Primero hacemos algunas comprobaciones y, si hace falta, te llevamos a iDIN.',
    currentAddressTitle: 'Dirección actual',
    verifiedNoteTitle: 'Dirección verificada',
    verifiedNoteBody: 'Tu dirección ya está verificada. No tienes que hacer nada más.',
    verifyNowButton: 'Verificar ahora',
    error: {
      unknown: 'Se ha producido un error desconocido al conectar con iDIN.',
      invalidRegulator: 'iDIN no está disponible en tu país. Contacta con atención al cliente.',
      invalidRequestBody: 'La solicitud no es válida. Inténtalo de nuevo o contacta con atención al cliente.',
      tooManyAttempts: 'Lo has intentado demasiadas veces. Inténtalo más tarde o contacta con atención al cliente.',
      noVerificationFoundOnRetry:
        'No hemos encontrado tu verificación. Inténtalo de nuevo o contacta con atención al cliente.',
      invalidStateVerification:
        'El estado de tu verificación no es válido. Inténtalo más tarde o contacta con atención al cliente.',
      userIsDeceased:
        'No podemos verificar los datos que nos has dado. Contacta con atención al cliente para que te ayudemos.',
      userIsCuratele: 'Por ley, una persona con estos datos no puede abrir una cuenta.',
    },
    errorToastMessage:
      'Algo ha ido mal al verificar tu dirección. Inténtalo de nuevo o contacta con atención al cliente.',
    mismatchNoteTitle: 'Ten en cuenta:',
    mismatchNoteBody:
      'No hemos podido verificar tu dirección porque nuestros datos y los de iDIN no coinciden. Comprueba que tu nombre y tu dirección son correctos. Puedes actualizar tu dirección <a>aquí</a>.',
  },
}
