export const locations = {
  overview: {
    screenTitle: 'Salas de juego',
    emptyStateTitle: 'No se han encontrado salas de juego',
    errorStateHeader: 'No se han podido cargar las salas de juego',
    errorStateInformationText:
      'Algo ha ido mal al cargar las salas de juego. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  },
  details: {
    addressTitle: 'Dirección',
    openingHoursTitle: 'Horario',
    minimumAgeAndAccessConditionsTitle: 'Edad mínima y condiciones de acceso',
    canWithdrawOrDepositMoneyStampLabel: 'Depósitos y retiradas',
    getDirectionsButton: 'Cómo llegar',
    errorStateHeader: 'No se ha podido cargar esta sala de juego',
    errorStateInformationText:
      'Algo ha ido mal al cargar esta sala de juego. Inténtalo más tarde o contacta con atención al cliente si el problema persiste.',
  },
}
