export const noInternetConnection = {
  title: 'Sem ligação à Internet',
  informationText: 'Verifique a sua ligação. Continuamos assim que estiver de novo online.',
  reconnectingMessage: 'A restabelecer a ligação…',
  toastMessage: 'Está offline.',
  restoredToastMessage: 'Está de novo online.',
  notSentMessage: 'Não havia ligação, por isso nada foi enviado. Tente novamente.',
}
