export const noInternetConnection = {
  title: 'Geen internetverbinding',
  informationText: 'Controleer je verbinding. We gaan verder zodra je weer online bent.',
  reconnectingMessage: 'Opnieuw verbinden…',
  toastMessage: 'Je bent offline.',
  restoredToastMessage: 'Je bent weer online.',
  notSentMessage: 'Er was geen verbinding, dus er is niets verstuurd. Probeer het opnieuw.',
}
