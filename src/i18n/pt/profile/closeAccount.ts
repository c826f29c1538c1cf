export const closeAccount = {
  depositLimitCardTitle: 'Limite de depósito',
  depositLimitCardDescription: 'Defina um limite de depósito para manter o controlo do que gasta.',
  depositLimitCardButton: 'Definir limite de depósito',
  playingBreakCardTitle: 'Uma pausa de jogo',
  playingBreakCardDescription: 'Escolha durante quanto tempo quer bloquear o acesso ao seu perfil.',
  playingBreakCardButton: 'Fazer uma pausa',
  bulletList: {
    loyalty: 'Perde o seu estatuto de fidelização.',
    login: 'Deixa de poder entrar nesta conta.',
    balance: 'Perde todo o dinheiro que ainda estiver na sua conta.',
    transactionHistory: 'Perde o seu histórico de transações.',
    registration: 'Vai precisar de uma nova conta para voltar a jogar connosco.',
  },
  withdrawBalanceInformationText:
    'O dinheiro que ficar na sua conta deixa de estar disponível depois de a conta ser encerrada. Aconselhamos vivamente que <a>levante todo o dinheiro restante</a> antes de a encerrar. <strong>Não será possível recuperar nem reativar a sua conta</strong>, por isso pense bem.',
  subtitle: 'Está prestes a encerrar a sua conta!',
  description: 'Prefere pensar melhor? Estas duas ferramentas podem ajudar, sem ter de encerrar o seu perfil:',
  confirmationSentence: 'Quero encerrar a minha conta',
  confirmationInformationText:
    'Escreva «{{confirmationSentence}}» abaixo para confirmar que quer encerrar a sua conta. O encerramento é imediato e deixa de poder entrar.',
  confirmationSentenceInputLabel: 'Confirmação',
  closeAccountButton: 'Encerrar a minha conta',
  keepMyAccountOpenButton: 'Manter a minha conta aberta',
  contactSupportButton: 'Contactar o apoio para encerrar a conta',
  closeAccountSuccessMessage: 'A sua conta foi encerrada.',
  confirmationSentenceRequiredErrorMessage: 'Escreva a frase para confirmar',
  confirmationSentenceNotMatchedErrorMessage: 'A sua confirmação tem de ser «{{confirmationSentence}}»',
}
