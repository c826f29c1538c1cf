export const locations = {
  overview: {
    screenTitle: 'Наши залы',
    emptyStateTitle: 'Залы не найдены',
    errorStateHeader: 'Не удалось загрузить залы',
    errorStateInformationText:
      'При загрузке залов произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  },
  details: {
    addressTitle: 'Адрес',
    openingHoursTitle: 'Часы работы',
    minimumAgeAndAccessConditionsTitle: 'Минимальный возраст и правила входа',
    canWithdrawOrDepositMoneyStampLabel: 'Депозиты и вывод средств',
    getDirectionsButton: 'Проложить маршрут',
    errorStateHeader: 'Не удалось загрузить зал',
    errorStateInformationText:
      'При загрузке зала произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  },
} as const
