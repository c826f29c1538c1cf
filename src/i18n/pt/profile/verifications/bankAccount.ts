export const bankAccount = {
  addBankAccountDescription:
    'Para adicionar uma nova conta bancária, preencha os dados abaixo. Têm de corresponder aos do seu cartão ou extrato bancário, para podermos processar o seu pedido corretamente.\n\nDepois de receber o formulário, a nossa equipa trata da verificação, num passo posterior.',
  addBankAccountNote:
    'O nome do titular tem de ser exatamente igual ao do cartão ou extrato bancário. Dados incorretos podem atrasar o seu pedido ou levar à sua recusa.',
  ibanTextInputLabel: 'IBAN',
  archiveBankAccountDescription:
    'Está prestes a remover a conta bancária {{bankAccountNumber}}. Diga-nos porque a quer remover.',
  reasonTextInputLabel: 'Motivo',
  archiveBankAccountButton: 'Remover conta bancária',
  archiveBankAccountSuccessMessage: 'A conta bancária {{bankAccountNumber}} foi removida.',
  archiveMainBankAccountErrorMessage:
    'Esta é a sua conta bancária principal. Defina primeiro outra conta como principal.',
  accountHolderNameTextInputLabel: 'Titular da conta',
  addBankAccountButton: 'Adicionar conta bancária',
  selectionEmptyStateTitle: 'De momento, não é necessário nenhum documento',
  filePickerTitle: 'Extrato bancário',
  filePickerCaption: 'Escolha uma imagem',
  updateButton: 'Enviar',
  uploadVerificationFileSuccessMessage:
    'A verificação da sua conta bancária foi enviada. Aguarde enquanto analisamos os seus documentos.',
  cancelButton: 'Cancelar',
  informationText:
    'Pode usar uma fotografia do seu cartão bancário ou um certificado de identidade bancária (RIB). Todas as informações têm de estar bem visíveis.\r\n\r\nSe usar o cartão bancário, oculte o código CVC.',
  verifyWithBankTitle: 'Verificar com o seu banco',
  instantlyVerifiedText: 'Verificação imediata',
  easyToUseText: 'Fácil de usar',
  extraSecureText: 'Segurança reforçada',
  verifyWithBankButton: 'Verificar com o seu banco',
  addNewBankAccountTitle: 'Adicione uma nova conta bancária',
  addNewBankAccountDescription:
    'Adicione uma nova conta bancária confirmando a sua identidade em segurança. Siga os passos para confirmar os seus dados e associar a conta.',
  addNewBankAccountButton: 'Adicionar conta bancária',
}
