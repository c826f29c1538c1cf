export const financial = {
  verificationStatusLabel: 'Estado de la verificación:',
  informationHeader: '¿Cómo descargo mi liquidación de la renta?',
  informationDescription:
    'Sube tu liquidación definitiva de la renta («Definitieve aanslag») de la Agencia Tributaria de los Países Bajos. Es el único documento que aceptamos. Muestra tu nombre, tus ingresos y tus impuestos. No necesitamos saber de dónde proceden tus ingresos. Nuestro equipo revisará tu documento casi al momento o, si no, en 1 o 2 días laborables.',
  updateButton: 'Enviar',
  watchVideoButton: 'Ver el vídeo',
  uploadVerificationFileSuccessMessage:
    'Hemos recibido tu verificación financiera. Espera mientras revisamos tus documentos.',
  uploadTitle: 'Sube tus documentos financieros',
  filePickerTitle: 'Verificación financiera',
  filePickerCaption: 'Elige una imagen',
  errorStateHeader: 'No se ha podido cargar el vídeo de verificación',
  errorStateInformationText:
    'Algo ha ido mal al cargar el vídeo de verificación. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  pageInfo: '¿Ya tienes tu liquidación de la renta? <a>Súbela aquí</a>.',
  step1: {
    title: 'Paso 1: inicia sesión en Mijn Belastingdienst',
    item1: 'Visita la web: ',
    item2: 'Inicia sesión con tu DigiD.',
  },
  step2: {
    title: 'Paso 2: abre tu declaración de la renta',
    item1:
      'En el menú superior, elige «Belastingzaken» (asuntos fiscales) y después «Inkomstenbelasting» (impuesto sobre la renta). Suele ser la primera opción.',
    item2: 'Pulsa el año que tenga una liquidación definitiva. Elige siempre la versión más reciente.',
  },
  step3: {
    title: 'Paso 3: descarga tu liquidación definitiva de la renta',
    item1:
      'Elige el documento «Definitieve aanslag» (liquidación definitiva) de ese año con «Belastingdienst» como remitente.',
    item2:
      'Se abrirá otra página. Vuelve a pulsar el nombre del archivo y guarda el documento. En un teléfono, comparte el documento y guárdalo en tus archivos.',
    item3: 'Sube el documento al final de esta página.',
  },
  noteCannotUploadTitle: 'No se pueden subir documentos',
  cannotUploadUntilErrorMessage:
    'No puedes subir documentos por este motivo: {{reason}} Inténtalo con otro documento después del {{date}}.',
  cannotUploadErrorMessage: 'No puedes subir este documento por este motivo: {{reason}}',
  reasonNotAllowedToUpload: {
    none: 'Se ha producido un error. Inténtalo más tarde.',
    noUploadNeeded: 'Ahora mismo no necesitamos ningún documento.',
    cooldownNotPassed: 'El periodo de espera todavía no ha terminado.',
    verificationTypeNotEnabled: 'Este tipo de verificación no está activado.',
    userVerificationStatusInvalid: 'El estado de tu verificación no permite subir documentos.',
    uploadVerificationFileDataInvalid: 'El archivo no es válido.',
    verificationFileTypeNotAllowed: 'Este tipo de archivo no está permitido.',
    mimeTypeNotAllowed: 'Este formato de archivo no está permitido.',
    maxAmountOfDocumentsReached: 'Has alcanzado el número máximo de documentos.',
  },
  noteTitle: 'Ten en cuenta:',
  noteDescription: 'No podemos aceptar un certificado de ingresos registrados ni una declaración presentada.',
}
