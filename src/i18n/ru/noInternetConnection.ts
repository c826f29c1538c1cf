export const noInternetConnection = {
  title: 'Нет подключения к интернету',
  informationText: 'Проверьте подключение. Мы продолжим, как только связь восстановится.',
  reconnectingMessage: 'Подключаемся снова…',
  toastMessage: 'Вы не в сети.',
  restoredToastMessage: 'Вы снова в сети.',
  notSentMessage: 'Не было подключения, поэтому ничего не отправлено. Попробуйте ещё раз.',
} as const
