export const bankAccount = {
  addBankAccountDescription:
    'Para añadir una cuenta bancaria, rellena los datos de abajo. Deben coincidir con los de tu tarjeta o tu extracto bancario para que podamos tramitar bien tu solicitud.\n\nCuando hayas enviado el formulario, nuestro equipo iniciará la verificación en un paso posterior.',
  addBankAccountNote:
    'El nombre del titular debe ser exactamente el mismo que en la tarjeta o el extracto bancario. Si los datos no son correctos, tu solicitud puede retrasarse o rechazarse.',
  ibanTextInputLabel: 'IBAN',
  archiveBankAccountDescription:
    'Vas a eliminar la cuenta bancaria {{bankAccountNumber}}. Cuéntanos por qué quieres eliminarla.',
  reasonTextInputLabel: 'Motivo',
  archiveBankAccountButton: 'Eliminar la cuenta bancaria',
  archiveBankAccountSuccessMessage: 'Se ha eliminado la cuenta bancaria {{bankAccountNumber}}.',
  archiveMainBankAccountErrorMessage: 'Esta es tu cuenta bancaria principal. Elige primero otra cuenta como principal.',
  accountHolderNameTextInputLabel: 'Titular de la cuenta',
  addBankAccountButton: 'Añadir cuenta bancaria',
  selectionEmptyStateTitle: 'Ahora mismo no necesitamos ningún documento',
  filePickerTitle: 'Extracto bancario',
  filePickerCaption: 'Elige una imagen',
  updateButton: 'Enviar',
  uploadVerificationFileSuccessMessage:
    'Hemos recibido la verificación de tu cuenta bancaria. Espera mientras revisamos tus documentos.',
  cancelButton: 'Cancelar',
  informationText:
    'Puedes usar una foto de tu tarjeta bancaria o un certificado de titularidad de la cuenta. Toda la información debe verse con claridad.\r\n\r\nSi usas tu tarjeta bancaria, tapa el código CVC.',
  verifyWithBankTitle: 'Verifica con tu banco',
  instantlyVerifiedText: 'Verificación inmediata',
  easyToUseText: 'Fácil de usar',
  extraSecureText: 'Más seguridad',
  verifyWithBankButton: 'Verificar con tu banco',
  addNewBankAccountTitle: 'Añade una nueva cuenta bancaria',
  addNewBankAccountDescription:
    'Confirma tu identidad de forma segura para añadir una nueva cuenta bancaria. Sigue los pasos para confirmar tus datos y vincular la cuenta.',
  addNewBankAccountButton: 'Añadir cuenta bancaria',
}
