import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Al activar los pagos con un clic, tus datos de pago se guardan de forma segura para que hagas tus próximos depósitos con un solo clic. Estos depósitos no necesitan más autenticación.'
const ownAccount =
  'Eres responsable de que los depósitos con un clic se hagan desde tu propia cuenta bancaria. Las retiradas solo van a esa misma cuenta.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Usar mi cuenta bancaria anterior',
  methodSelectionScreenTitle: 'Depositar',
  lastDepositMethodHeader: 'Último método de depósito',
  quickDepositButton: 'Depósito rápido',
  editAmountButtonAccessibilityLabel: 'Editar el importe del depósito',
  depositLimitReachedNoteDescription: 'Has alcanzado tu límite de depósito.',
  depositLimitReachedNoteButton: 'Ver tus límites',
  depositLimitReachedWithAmountNoteDescription:
    'Has alcanzado tu límite de depósito. Podrás depositar {{amount}} a partir del {{dateTime}}.',
  depositNotAllowedNoteDescription:
    'Ahora mismo no puedes hacer depósitos. Si crees que es un error, contacta con atención al cliente.',
  depositNotAllowedNoteButton: 'Pedir ayuda',
  netDepositLimitReachedNoteDescription: 'Has alcanzado tu límite de depósito neto.',
  netDepositLimitReachedNoteButton: 'Ver tus límites',
  balanceLimitReachedNoteDescription: 'Has alcanzado tu límite de saldo.',
  balanceLimitReachedNoteButton: 'Cambiar el límite de saldo',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Has alcanzado tu límite de saldo. Para seguir jugando tienes que solicitar una retirada.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Solicitar una retirada',
  netDepositLimitInfo: {
    header: 'Límite de depósito neto',
    errorStateHeader: 'No se ha podido cargar el límite de depósito neto',
    errorStateInformationText:
      'Algo ha ido mal al cargar el límite de depósito neto. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Tu saldo actual procede de {{lastPaymentMethod}}, que solo admite depósitos y retiradas por la misma vía. Sigue depositando con ese método o retira antes el dinero.',
    closedLoopCheckMethod:
      'Este método solo admite depósitos y retiradas por la misma vía, y tu saldo actual procede de {{lastPaymentMethod}}. Retira antes el dinero o elige un método sin esta restricción.',
    mainAccountNotConfigured: 'No has elegido tu cuenta bancaria principal. Revisa tus ajustes.',
    dailyUsesPaymentMethodLimitExceeded: 'Hoy ya has usado este método el número máximo de veces.',
    mainAccountNotVerified:
      'Tu cuenta bancaria principal no está verificada. Haz tu primer depósito con iDEAL para verificarla.',
  },
  unknownLastPaymentMethod: 'un origen desconocido',
  amountSelectionScreenTitle: 'Elige un importe',
  methodDepositHeader: 'Depósito con {{methodName}}',
  paymentMethodHeader: 'Método de pago',
  changeMethodButton: 'Cambiar de método',
  otherDepositMethodsHeader: 'Otros métodos de depósito',
  oneClickDepositHeader: 'Depósito con un clic',
  fastAndEasyStamp: 'Rápido y fácil',
  preferDepositingInPersonLabel: '¿Prefieres depositar en persona?',
  findACasinoLink: 'Buscar un casino',
  amountInput: {
    inputAccessibilityLabel: 'Importe del depósito',
    decreaseAmountAccessibilityLabel: 'Reducir el importe',
    increaseAmountAccessibilityLabel: 'Aumentar el importe',
  },
  codeTextInputLabel: 'Código',
  verificationCodeTextInputLabel: 'Código de verificación',
  walletIdTextInputLabel: 'ID del monedero',
  amountHeader: 'Importe',
  spainStaticBankTransfer: {
    recipientLabel: 'Beneficiario',
    ibanLabel: 'IBAN (número de cuenta)',
    copySuccess: 'Copiado al portapapeles: {{text}}',
    copyError: 'No se ha podido copiar al portapapeles.',
    descriptionLabel: 'Concepto',
    bankTransferDetailsHeader: 'Datos de la transferencia',
    transferInstructions: 'Transfiere el importe que quieras desde tu cuenta bancaria a:',
    copyButtonAccessibilityLabel: 'Copiar al portapapeles: {{label}}',
    noteTitle: 'Nota:',
    noteUsername:
      'Pon tu <b>nombre de usuario</b> y tu <b>número de identificación</b> en el concepto de la transferencia para que podamos tramitarla antes.',
    noteMinimumAmount: 'El importe mínimo de una transferencia bancaria es de <b>10 €</b>.',
    noteNotInstant:
      'Este depósito no es instantáneo. Las transferencias recibidas entre semana se abonan al día siguiente.',
    noteWeekends: 'Las transferencias hechas en fin de semana o festivo se abonan el siguiente día laborable.',
    noteOwnAccount: 'Tu cuenta se bloqueará si pagas con un método que pertenece a otra persona.',
    depositLimitLeftRowLabel: 'Disponible de tu límite de depósito {{period, lowercase}}',
  },
  amountPlaceholder: 'Importe',
  depositButton: 'Depositar',
  amountValidation: {
    required: 'Elige el importe que quieres depositar',
    minimumDepositAmount: 'El depósito mínimo es de {{amount}}',
    depositLimit:
      'Puedes depositar {{amount}} como máximo por tu límite de depósito {{period}}. <a>Cambiar tu límite de depósito</a>',
    netDepositLimit: 'Puedes depositar {{amount}} como máximo por tu límite de depósito neto {{period}}',
    balanceLimit: 'Puedes depositar {{amount}} como máximo antes de alcanzar tu límite de saldo',
    maximumDepositAmount: 'El depósito máximo es de {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Verifica tu cuenta bancaria',
  bankAccountVerificationRequiredNoteBody:
    'La cuenta bancaria que has elegido todavía no está verificada. Verifícala para usar los pagos con un clic.',
  verifyBankAccountButton: 'Verificar ahora',
  depositNotAllowedTitle: 'No podemos procesar tu depósito',
  bankAccountUnverifiedConfirmButton: 'Verificar mi cuenta bancaria',
  paymentCredentialsUnverifiedConfirmButton: 'Revisar mis datos de pago',
  bankAccountUnverifiedCancelButton: 'Cancelar',
  processOneClickPaymentButton: 'Depositar con un clic',
  activateOneClickButton: 'Activar los pagos con un clic',
  makeFirstDepositButton: 'Hacer tu primer depósito',
  oneClickPaymentHeader: 'Pagos con un clic',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Más sobre los pagos con un clic',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Tus datos de pago están guardados de forma segura para los pagos con un clic, sin más autenticación. <b>Ten en cuenta:</b> los depósitos deben hacerse desde tu propia cuenta bancaria. Por tu seguridad, las retiradas solo van a esa misma cuenta.',
  chooseAccountHeader: 'Elige una cuenta',
  bankAccountNumberTextInputLabel: 'Número de cuenta bancaria',
  otherBankAccountLabel: 'Otra cuenta bancaria',
  activateOneClickErrorMessage:
    'Ahora no puedes añadir otros datos de pago porque este método solo admite depósitos y retiradas por la misma vía. Para volver a usar los pagos con un clic, actívalos de nuevo.',
  activateOneClickNoteTitle: 'Ten en cuenta',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Tienes que volver a activar los pagos con un clic para tu nueva cuenta bancaria.',
  oneClickDetailsKeptLabel: 'Tus datos de pago se guardan para depositar con un clic.',
  oneClickNoteBody: `${storedDetails} <b>Ten en cuenta:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonos',
  header: 'Deposita dinero en tu cuenta',
}
