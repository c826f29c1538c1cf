export const address = {
  verificationStatusLabel: 'Estado da verificação:',
  addressLabel: 'Morada',
  verificationEmptyStateTitle: 'De momento, não é necessário nenhum documento',
  informationText:
    'Pode usar uma fatura de serviços (gás, água ou eletricidade), um extrato do cartão de crédito ou um extrato bancário. Têm de estar visíveis todos estes elementos:\n• Data de emissão (há 3 meses, no máximo)\n• Nome próprio e apelido\n• Morada de residência\nCertifique-se de que todos os cantos do documento aparecem na imagem, para podermos confirmar que é autêntico.',
  filePickerTitle: 'Comprovativo de morada',
  filePickerCaption: 'Escolha uma imagem',
  updateButton: 'Enviar',
  uploadVerificationFileSuccessMessage:
    'A verificação da sua morada foi enviada. Aguarde enquanto analisamos os seus documentos.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Verificação imediata',
  easyToUseText: 'Fácil de usar',
  extraSecureText: 'Segurança reforçada',
  verifyWithItsmeButton: 'Verificar com itsme®',
  textDivider: 'ou',
  showOtherOptionsButton: 'Ver outras opções de verificação',
  idin: {
    title: 'Verificação da morada',
    description:
      'Verificamos a sua morada automaticamente. Começamos por fazer algumas verificações e, se for preciso, pedimos-lhe que continue no iDIN.',
    currentAddressTitle: 'Morada atual',
    verifiedNoteTitle: 'Morada verificada',
    verifiedNoteBody: 'A sua morada já está verificada. Não precisa de fazer mais nada.',
    verifyNowButton: 'Verificar agora',
    error: {
      unknown: 'Ocorreu um erro desconhecido ao estabelecer a ligação ao iDIN.',
      invalidRegulator: 'O iDIN não está disponível no seu país. Contacte o apoio ao cliente.',
      invalidRequestBody: 'O pedido não é válido. Tente novamente ou contacte o apoio ao cliente.',
      tooManyAttempts: 'Fez demasiadas tentativas. Tente novamente mais tarde ou contacte o apoio ao cliente.',
      noVerificationFoundOnRetry: 'Não encontrámos a sua verificação. Tente novamente ou contacte o apoio ao cliente.',
      invalidStateVerification:
        'O estado da sua verificação não é válido. Tente novamente mais tarde ou contacte o apoio ao cliente.',
      userIsDeceased: 'Não podemos verificar os dados que indicou. Contacte o apoio ao cliente para obter ajuda.',
      userIsCuratele: 'Por lei, uma pessoa com estes dados não pode abrir conta.',
    },
    errorToastMessage: 'Ocorreu um erro ao verificar a sua morada. Tente novamente ou contacte o apoio ao cliente.',
    mismatchNoteTitle: 'Tenha em atenção:',
    mismatchNoteBody:
      'Não foi possível verificar a sua morada porque os nossos dados e os do iDIN não coincidem. Verifique se o seu nome e a sua morada estão corretos. Pode alterar a sua morada <a>aqui</a>.',
  },
}
