export const sessionDetails = {
  title: 'Ваша активность',
  errorStateHeader: 'Не удалось загрузить вашу активность',
  errorStateInformationText:
    'При загрузке данных о текущей сессии произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
  overviewTitle: 'Обзор активности в аккаунте',
  currentBalanceLabel: 'Текущий баланс аккаунта',
  startBalanceLabel: 'Баланс на момент входа',
  totalBetsLabel: 'Сумма ставок с момента входа',
  totalProfitLossLabel: 'Выигрыш или проигрыш с момента входа',
  lastUpdatedLabel: 'Последнее обновление: {{dateUpdate}}',
  pastMonthsOverviewLabel: 'Транзакции за последние 12 месяцев смотрите в <a>истории транзакций</a>.',
  helpLabel: 'Помощь и советы вы найдёте на <a>странице об ответственной игре</a>.',
} as const
