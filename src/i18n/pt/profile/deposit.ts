import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Quando ativa os pagamentos num clique, os seus dados de pagamento são guardados em segurança, para que os próximos depósitos só precisem de um clique. Estes depósitos não exigem mais nenhuma autenticação.'
const ownAccount =
  'É da sua responsabilidade fazer os depósitos num clique a partir da sua própria conta bancária. Os levantamentos só são feitos para essa mesma conta.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Usar a minha conta bancária anterior',
  methodSelectionScreenTitle: 'Depositar',
  lastDepositMethodHeader: 'Último método de depósito',
  quickDepositButton: 'Depósito rápido',
  editAmountButtonAccessibilityLabel: 'Alterar o montante do depósito',
  depositLimitReachedNoteDescription: 'Atingiu o seu limite de depósito.',
  depositLimitReachedNoteButton: 'Ver os seus limites',
  depositLimitReachedWithAmountNoteDescription:
    'Atingiu o seu limite de depósito. Pode depositar {{amount}} a partir de {{dateTime}}.',
  depositNotAllowedNoteDescription:
    'De momento, não pode fazer depósitos. Se acha que se trata de um erro, contacte o apoio ao cliente.',
  depositNotAllowedNoteButton: 'Contactar o apoio',
  netDepositLimitReachedNoteDescription: 'Atingiu o seu limite de depósito líquido.',
  netDepositLimitReachedNoteButton: 'Ver os seus limites',
  balanceLimitReachedNoteDescription: 'Atingiu o seu limite de saldo.',
  balanceLimitReachedNoteButton: 'Alterar limite de saldo',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Atingiu o seu limite de saldo. Para continuar a jogar, tem de pedir um levantamento.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Pedir um levantamento',
  netDepositLimitInfo: {
    header: 'Limite de depósito líquido',
    errorStateHeader: 'Não foi possível carregar o limite de depósito líquido',
    errorStateInformationText:
      'Ocorreu um erro ao carregar o limite de depósito líquido. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'O seu saldo atual vem de {{lastPaymentMethod}} e não pode ser combinado com outros métodos. Continue a depositar com esse método ou levante primeiro o dinheiro.',
    closedLoopCheckMethod:
      'Este método não pode ser combinado com outros, e o seu saldo atual vem de {{lastPaymentMethod}}. Levante primeiro o dinheiro ou escolha um método sem esta restrição.',
    mainAccountNotConfigured: 'Não definiu a sua conta bancária principal. Verifique as suas definições.',
    dailyUsesPaymentMethodLimitExceeded: 'Atingiu o número máximo de utilizações diárias deste método.',
    mainAccountNotVerified:
      'A sua conta bancária principal não está verificada. Faça o seu primeiro depósito com iDEAL para a verificar.',
  },
  unknownLastPaymentMethod: 'uma origem desconhecida',
  amountSelectionScreenTitle: 'Escolha um montante',
  methodDepositHeader: 'Depósito com {{methodName}}',
  paymentMethodHeader: 'Método de pagamento',
  changeMethodButton: 'Mudar de método',
  otherDepositMethodsHeader: 'Outros métodos de depósito',
  oneClickDepositHeader: 'Depósito num clique',
  fastAndEasyStamp: 'Rápido e fácil',
  preferDepositingInPersonLabel: 'Prefere depositar presencialmente?',
  findACasinoLink: 'Encontrar um casino',
  amountInput: {
    inputAccessibilityLabel: 'Montante do depósito',
    decreaseAmountAccessibilityLabel: 'Diminuir o montante',
    increaseAmountAccessibilityLabel: 'Aumentar o montante',
  },
  codeTextInputLabel: 'Código',
  verificationCodeTextInputLabel: 'Código de verificação',
  walletIdTextInputLabel: 'ID da carteira',
  amountHeader: 'Montante',
  spainStaticBankTransfer: {
    recipientLabel: 'Destinatário',
    ibanLabel: 'IBAN (número da conta bancária)',
    copySuccess: 'Copiado para a área de transferência: {{text}}',
    copyError: 'Não foi possível copiar para a área de transferência.',
    descriptionLabel: 'Descritivo',
    bankTransferDetailsHeader: 'Dados da transferência bancária',
    transferInstructions: 'Transfira o montante que quiser da sua conta bancária para:',
    copyButtonAccessibilityLabel: 'Copiar para a área de transferência: {{label}}',
    noteTitle: 'Nota:',
    noteUsername:
      'Indique o seu <b>nome de utilizador</b> e o seu <b>número de identificação</b> no descritivo da transferência, para a podermos processar mais depressa.',
    noteMinimumAmount: 'O montante mínimo de uma transferência bancária é de <b>10 €</b>.',
    noteNotInstant:
      'Este depósito não é imediato. As transferências recebidas durante a semana são creditadas no dia seguinte.',
    noteWeekends: 'As transferências feitas ao fim de semana ou em feriados são creditadas no dia útil seguinte.',
    noteOwnAccount: 'A sua conta será bloqueada se pagar com um método que pertença a outra pessoa.',
    depositLimitLeftRowLabel: 'Disponível no seu limite de depósito {{period, lowercase}}',
  },
  amountPlaceholder: 'Montante',
  depositButton: 'Depositar',
  amountValidation: {
    required: 'Escolha o montante que quer depositar',
    minimumDepositAmount: 'O depósito mínimo é de {{amount}}',
    depositLimit:
      'Pode depositar, no máximo, {{amount}} devido ao seu limite de depósito {{period}}. <a>Alterar o seu limite de depósito</a>',
    netDepositLimit: 'Pode depositar, no máximo, {{amount}} devido ao seu limite de depósito líquido {{period}}',
    balanceLimit: 'Pode depositar, no máximo, {{amount}} até atingir o seu limite de saldo',
    maximumDepositAmount: 'O depósito máximo é de {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'É necessário verificar a conta bancária',
  bankAccountVerificationRequiredNoteBody:
    'A conta bancária que escolheu ainda não está verificada. Verifique-a para usar os pagamentos num clique.',
  verifyBankAccountButton: 'Verificar agora',
  depositNotAllowedTitle: 'Não é possível processar o seu depósito',
  bankAccountUnverifiedConfirmButton: 'Verificar conta bancária',
  paymentCredentialsUnverifiedConfirmButton: 'Ver dados de pagamento',
  bankAccountUnverifiedCancelButton: 'Cancelar',
  processOneClickPaymentButton: 'Depositar num clique',
  activateOneClickButton: 'Ativar pagamentos num clique',
  makeFirstDepositButton: 'Fazer o primeiro depósito',
  oneClickPaymentHeader: 'Pagamentos num clique',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Mais sobre os pagamentos num clique',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Os seus dados de pagamento são guardados em segurança para pagamentos num clique, sem mais autenticação. <b>Tenha em atenção:</b> os depósitos têm de vir da sua própria conta bancária. Para sua segurança, os levantamentos só são feitos para essa mesma conta.',
  chooseAccountHeader: 'Escolha uma conta',
  bankAccountNumberTextInputLabel: 'Número da conta bancária',
  otherBankAccountLabel: 'Outra conta bancária',
  activateOneClickErrorMessage:
    'De momento, não pode adicionar novos dados de pagamento porque este método não pode ser combinado com outros. Ative de novo os pagamentos num clique para os voltar a usar.',
  activateOneClickNoteTitle: 'Tenha em atenção',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Tem de ativar de novo os pagamentos num clique para a sua nova conta bancária.',
  oneClickDetailsKeptLabel: 'Os seus dados de pagamento são guardados para depósitos num clique.',
  oneClickNoteBody: `${storedDetails} <b>Tenha em atenção:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bónus',
  header: 'Deposite dinheiro na sua conta',
}
