import { microblinkVerification } from './microblinkVerification'

export const identity = {
  verificationStatusLabel: 'Estado de la verificación:',
  verificationEmptyStateTitle: 'Ahora mismo no necesitamos ningún documento tuyo.',
  requiredNoteTitle: 'Verifica tu identidad',
  requiredNoteDescription:
    'Verifica tu identidad ahora para tener acceso a los depósitos, las retiradas y todos los juegos.',
  verifiedNoteTitle: 'Identidad verificada',
  verifiedNoteDescription: 'Todo está en orden. Tu cuenta está totalmente activa.',
  expiredNoteDescription: 'Tu identidad está verificada, pero tu documento ha caducado desde entonces.',
  verifiedNoteExpirationDate: 'Fecha de caducidad:',
  declinedNoteTitle: 'Algo ha ido mal',
  declinedNoteDescription:
    'Ha habido un problema con la foto de tu documento de identidad. Consulta los detalles en tu correo e inténtalo de nuevo.',
  declinedNoteSubmittedDate: 'Enviado:',
  underProgressNoteTitle: 'En revisión',
  underProgressNoteDescription:
    'Estamos revisando tus documentos. Suele tardar unos minutos. No tienes que hacer nada más.',
  idFrontMissingNoteDescription: 'Estamos revisando tus documentos. Aún puedes enviar una foto del anverso.',
  idBackMissingNoteDescription: 'Estamos revisando tus documentos. Aún puedes enviar una foto del reverso.',
  bothMissingNoteDescription: 'Tu identidad está verificada, pero aún necesitamos fotos de tu nuevo documento.',
  underProgressNoteSubmittedDate: 'Enviado:',
  verificationStatusCardTitle: 'Estado de la verificación',
  documentsSubmittedStepTitle: 'Documentos enviados',
  verificationDeclinedStepTitle: 'Verificación rechazada',
  underReviewStepTitle: 'En revisión',
  underReviewStepSubtitle: 'Suele tardar unos minutos',
  resubmitDocumentsStepTitle: 'Vuelve a enviar tus documentos',
  fixIssueStepSubtitle: 'Corrige el problema',
  submittedDateToday: 'Hoy - {{time}}',
  showVerificationMethods: 'Ver métodos de verificación',
  hideVerificationMethods: 'Ocultar métodos de verificación',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificación inmediata',
  easyToUseText: 'Fácil de usar',
  extraSecureText: 'Más seguridad',
  verifyWithItsmeButton: 'Verificar con itsme®',
  identificationNumberTextInputLabel: 'Número de documento',
  expirationDateTextInputLabel: 'Fecha de caducidad',
  expirationDateTextInputPlaceholder: 'dd/mm/aaaa',
  informationText:
    'Tu documento puede ser un pasaporte, un documento de identidad o una tarjeta de residencia. Debe verse todo lo siguiente:\n- Fotografía\n- Nombre completo\n- Fecha de expedición\n- Fecha de caducidad\n- Fecha de nacimiento\n- Número de identificación\n- Líneas MRZ o código de barras\nIncluye todas las esquinas del documento para que podamos confirmar que es auténtico. Si las dos caras contienen información, envía una foto de cada una.',
  idFrontFilePickerTitle: 'Documento de identidad (anverso)',
  idFrontFilePickerCaption: 'Elige una imagen',
  idBackFilePickerTitle: 'Documento de identidad (reverso)',
  idBackFilePickerCaption: 'Elige una imagen',
  updateButton: 'Actualizar',
  verificationSuccessMessage: 'La verificación de tu identidad se ha actualizado.',
  dateSavedMessage: 'La fecha de caducidad se ha guardado.',
  uploadIdentityVerificationDocumentsCardTitle: 'Sube tus documentos',
  uploadIdentityVerificationDocumentsCardBody:
    'Verifica tu identidad subiendo de forma segura una foto de tu documento de identidad. Asegúrate de que el documento se vea con claridad.',
  uploadIdentityVerificationDocumentsCardButton: 'Subir documentos',
  checkinCardTitle: 'Escanea tus documentos de identidad',
  checkinCardBody:
    'Verifica tu identidad de forma segura escaneando tu pasaporte, documento de identidad o permiso de conducir en vigor. Ten el documento a mano y sigue los pasos de la pantalla.',
  checkinCardBodyBGC:
    'Escanea tu documento de identidad belga o tu tarjeta de residencia. Si no tienes ninguno, prueba con tu pasaporte.',
  checkinOpenIdScanButton: 'Verificar ahora',
  checkinOpenIdScanAgainButton: 'Volver a verificar',
  checkinVerifiedNoteDescription: 'Tus documentos están verificados. No tienes que hacer nada más.',
  checkinDeclinedNoteDescription:
    'Tus documentos se han rechazado. Comprueba que tu documento esté en vigor e inténtalo de nuevo.',
  checkinWaitingForApprovalNoteDescription:
    'Estamos revisando tus documentos. Suele tardar unos minutos. Si tarda más, contacta con atención al cliente.',
  canNotStartCheckinVerificationReason: {
    none: 'Se ha producido un error desconocido. Inténtalo de nuevo o contacta con atención al cliente.',
    tooManyAttempts:
      'Ahora mismo no puedes volver a usar este método. Inténtalo más tarde o contacta con atención al cliente.',
  },
  checkinVerification: {
    errorStateHeader: 'No se ha podido iniciar la verificación',
    saveCheckinVerificationSuccessMessage: 'Hemos recibido el escaneo de tu documento y lo estamos revisando.',
    saveCheckinVerificationErrorMessage:
      'Algo ha ido mal al procesar el escaneo de tu documento. Inténtalo de nuevo o contacta con atención al cliente.',
  },
  veridasCardTitle: 'Escanea tus documentos de identidad',
  veridasCardBody: 'Verifica tu identidad escaneando tu documento de identidad.',
  veridasOpenScanButton: 'Verificar ahora',
  veridasOpenScanAgainButton: 'Volver a verificar',
  veridasVerifiedNoteDescription: 'Tus documentos están verificados. No tienes que hacer nada más.',
  veridasDeclinedNoteDescription:
    'Tus documentos se han rechazado. Comprueba que tu documento esté en vigor e inténtalo de nuevo.',
  veridasWaitingForApprovalNoteDescription:
    'Estamos revisando tus documentos. Suele tardar unos minutos. Si tarda más, contacta con atención al cliente.',
  veridasVerification: {
    tokenErrorTitle: 'No se ha podido iniciar la verificación',
    tokenErrorDescription:
      'Algo ha ido mal al iniciar la verificación. Inténtalo de nuevo o contacta con atención al cliente.',
    processingErrorTitle: 'No se ha podido procesar la verificación',
    processingErrorDescription:
      'Algo ha ido mal al procesar la verificación. Inténtalo de nuevo o contacta con atención al cliente.',
    iframeError: 'Algo ha ido mal durante el escaneo. Inténtalo de nuevo.',
    processVerificationSuccessMessage: 'Hemos recibido tu verificación.',
    maxAttemptsReachedTitle: 'Has alcanzado el número máximo de intentos',
    maxAttemptsReachedDescription:
      'Has alcanzado el número máximo de intentos de verificación. Inténtalo más tarde o contacta con atención al cliente.',
  },
  microblinkVerification,
  microblinkCardTitle: 'Verificación de identidad',
  microblinkCardBody: 'Escanea tu documento de identidad para verificar tu perfil.',
  microblinkOpenScanButton: 'Escanear documento',
  microblinkOpenScanAgainButton: 'Volver a escanear',
  microblinkVerifiedNoteDescription: 'Tu identidad está verificada.',
  microblinkDeclinedNoteDescription: 'La verificación de tu identidad se ha rechazado.',
  microblinkWaitingForApprovalNoteDescription: 'Estamos comprobando tu identidad.',
}
