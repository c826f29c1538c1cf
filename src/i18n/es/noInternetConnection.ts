export const noInternetConnection = {
  title: 'Sin conexión a internet',
  informationText: 'Comprueba tu conexión. Continuaremos en cuanto vuelvas a estar en línea.',
  reconnectingMessage: 'Reconectando…',
  toastMessage: 'No tienes conexión.',
  restoredToastMessage: 'Vuelves a tener conexión.',
  notSentMessage: 'No había conexión, así que no se ha enviado nada. Inténtalo de nuevo.',
}
