export const netDepositLimit = {
  netDepositLimitHeader: 'Limite de depósito líquido',
  setLimitTitle: 'Definir um limite de depósito líquido',
  requestLimitNoteTitle: 'Quer pedir um limite mais alto?',
  requestLimitNoteBody:
    'Pode fazê-lo, mas primeiro tem de comprovar que o seu rendimento líquido é suficiente. Toque no botão abaixo para começar.',
  errorStateHeader: 'Não foi possível carregar o seu limite de depósito líquido',
  errorStateInformationText:
    'Ocorreu um erro ao carregar o seu limite de depósito líquido. Tente novamente mais tarde ou contacte o apoio ao cliente.',
  limitTitle: '{{period}}',
  amountLeftText: 'Disponível: {{amount}}',
  noActiveLimitForPeriodText: 'Não tem nenhum limite ativo para este período',
  updateFinancialVerificationButton: 'Atualizar verificação financeira',
  informationText:
    'O seu limite de depósito líquido define o montante líquido que pode depositar por mês civil. Cada depósito conta para o limite, mas os ganhos que levantar são descontados do total dos seus depósitos.\n\nLeia <a>mais sobre o limite de depósito líquido</a> no nosso centro de ajuda.',
}
