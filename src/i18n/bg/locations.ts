export const locations = {
  overview: {
    screenTitle: 'Локации',
    emptyStateTitle: 'Няма намерени локации',
    errorStateHeader: 'Локациите не се заредиха',
    errorStateInformationText:
      'Възникна проблем при зареждането на локациите. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  },
  details: {
    addressTitle: 'Адрес',
    openingHoursTitle: 'Работно време',
    minimumAgeAndAccessConditionsTitle: 'Минимална възраст и условия за достъп',
    canWithdrawOrDepositMoneyStampLabel: 'Депозити и тегления',
    getDirectionsButton: 'Покажи маршрута',
    errorStateHeader: 'Локацията не се зареди',
    errorStateInformationText:
      'Възникна проблем при зареждането на тази локация. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  },
}
