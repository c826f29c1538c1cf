export const noInternetConnection = {
  title: 'No internet connection',
  informationText: 'Check your connection. We will continue as soon as you are back online.',
  reconnectingMessage: 'Reconnecting…',
  toastMessage: 'You are offline.',
  restoredToastMessage: 'You are back online.',
  notSentMessage: 'There was no connection, so nothing was sent. Try again.',
} as const
