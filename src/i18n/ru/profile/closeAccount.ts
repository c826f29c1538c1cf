export const closeAccount = {
  depositLimitCardTitle: 'Лимит депозита',
  depositLimitCardDescription: 'Установите лимит депозита, чтобы контролировать свои расходы.',
  depositLimitCardButton: 'Установить лимит депозита',
  playingBreakCardTitle: 'Перерыв в игре',
  playingBreakCardDescription: 'Выберите, на какое время закрыть доступ к вашему аккаунту.',
  playingBreakCardButton: 'Сделать перерыв',
  bulletList: {
    loyalty: 'Вы потеряете свой статус лояльности.',
    login: 'Вы больше не сможете войти в этот аккаунт.',
    balance: 'Вы потеряете все деньги, оставшиеся в аккаунте.',
    transactionHistory: 'Вы потеряете историю транзакций.',
    registration: 'Чтобы снова играть у нас, понадобится новый аккаунт.',
  },
  withdrawBalanceInformationText:
    'После закрытия аккаунта оставшиеся в нём деньги станут недоступны. Мы настоятельно советуем сначала <a>вывести все оставшиеся средства</a>. <strong>Восстановить или снова активировать аккаунт будет нельзя</strong>, поэтому хорошо всё обдумайте.',
  subtitle: 'Вы собираетесь закрыть аккаунт!',
  description: 'Может быть, стоит подумать ещё? Вместо закрытия аккаунта вам могут помочь два инструмента:',
  confirmationSentence: 'Я хочу закрыть свой аккаунт',
  confirmationInformationText:
    'Чтобы подтвердить закрытие аккаунта, введите ниже «{{confirmationSentence}}». Аккаунт закроется сразу, и войти в него вы больше не сможете.',
  confirmationSentenceInputLabel: 'Подтверждение',
  closeAccountButton: 'Закрыть аккаунт',
  keepMyAccountOpenButton: 'Сохранить аккаунт',
  contactSupportButton: 'Закрыть аккаунт через поддержку',
  closeAccountSuccessMessage: 'Ваш аккаунт закрыт.',
  confirmationSentenceRequiredErrorMessage: 'Введите фразу для подтверждения',
  confirmationSentenceNotMatchedErrorMessage: 'Введите точно эту фразу: «{{confirmationSentence}}»',
} as const
