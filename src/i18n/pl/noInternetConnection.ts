export const noInternetConnection = {
  title: 'Brak połączenia z internetem',
  informationText: 'Sprawdź połączenie. Wznowimy działanie, gdy tylko znów będziesz online.',
  reconnectingMessage: 'Ponowne łączenie…',
  toastMessage: 'Jesteś offline.',
  restoredToastMessage: 'Znów jesteś online.',
  notSentMessage: 'Nie było połączenia, więc nic nie zostało wysłane. Spróbuj ponownie.',
}
