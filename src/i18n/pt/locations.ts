export const locations = {
  overview: {
    screenTitle: 'Locais de jogo',
    emptyStateTitle: 'Nenhum local encontrado',
    errorStateHeader: 'Não foi possível carregar os locais',
    errorStateInformationText:
      'Ocorreu um erro ao carregar os locais. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  },
  details: {
    addressTitle: 'Morada',
    openingHoursTitle: 'Horário',
    minimumAgeAndAccessConditionsTitle: 'Idade mínima e condições de acesso',
    canWithdrawOrDepositMoneyStampLabel: 'Depósitos e levantamentos',
    getDirectionsButton: 'Obter direções',
    errorStateHeader: 'Não foi possível carregar este local',
    errorStateInformationText:
      'Ocorreu um erro ao carregar este local. Tente novamente mais tarde ou contacte o apoio ao cliente se o problema persistir.',
  },
}
