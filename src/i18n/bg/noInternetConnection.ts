export const noInternetConnection = {
  title: 'Няма връзка с интернет',
  informationText: 'Проверете връзката си. Ще продължим веднага щом отново сте онлайн.',
  reconnectingMessage: 'Свързване…',
  toastMessage: 'Вие сте офлайн.',
  restoredToastMessage: 'Отново сте онлайн.',
  notSentMessage: 'Нямаше връзка, затова нищо не беше изпратено. Опитайте отново.',
}
