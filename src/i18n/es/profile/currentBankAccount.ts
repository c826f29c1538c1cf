export const currentBankAccount = {
  header: 'Elige tu cuenta bancaria actual',
  informationText: 'Elige la cuenta bancaria que quieres ver como cuenta principal en tus depósitos y retiradas.',
  addNewBankAccountButton: 'Añadir una cuenta bancaria',
  confirmationOkayButton: 'Aceptar',
  confirmationCancelButton: 'Cancelar',
  errorStateTitle: 'No se han podido cargar las cuentas bancarias',
  errorStateInformationText:
    'Algo ha ido mal al cargar las cuentas bancarias. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  errors: {
    invalidIban: 'Este IBAN no es válido o no se admite su país.',
    missingBankAccountId: 'Falta el ID de la cuenta bancaria.',
    invalidAccountHolderName: 'El nombre del titular no es válido.',
    noUserVerification: 'Faltan los documentos de tu verificación.',
    missingArchiveReason: 'Falta el motivo para eliminar la cuenta bancaria.',
    currentBankAccount: 'Esta ya es tu cuenta bancaria actual.',
  },
  updateMainBankAccountErrorMessage:
    'Algo ha ido mal al actualizar tu cuenta principal. Inténtalo de nuevo o contacta con atención al cliente.',
  updateMainBankAccountSuccessMessage: 'Tu cuenta bancaria principal se ha actualizado.',
  addNewBankAccountErrorMessage:
    'Algo ha ido mal al añadir tu cuenta bancaria. Inténtalo de nuevo o contacta con atención al cliente.',
  noteTitle: 'Ten en cuenta: ',
  displayedAsMainNoteBody: 'Esta cuenta se mostrará como tu cuenta principal para depósitos y retiradas.',
  depositToConfirmNoteBody:
    'Tu primer depósito desde esta cuenta sirve para confirmarla. No puedes retirar dinero a cuentas sin confirmar.',
  makeDepositButton: 'Hacer un depósito',
  bankAccountNotVerifiedNoteBody:
    'Tu cuenta bancaria actual no está verificada. Haz un depósito desde {{iban}} para confirmarla: solo aceptamos depósitos desde este IBAN. ¿Necesitas actualizar tus datos bancarios?',
  visitBankAccountSettingsButton: 'Revisar mi cuenta bancaria',
  visitPaymentCredentialsButton: 'Revisar mis datos de pago',
  confirmationAlertTitle: 'Cambiar la cuenta bancaria actual a {{iban}}',
  confirmationAlertDescription:
    'Vas a cambiar tu cuenta bancaria principal a <b>{{iban}}</b>. Se mostrará como tu cuenta principal para depósitos y retiradas.',
}
