export const noInternetConnection = {
  title: 'Ingen internetforbindelse',
  informationText: 'Tjek din forbindelse. Vi fortsætter, så snart du er online igen.',
  reconnectingMessage: 'Opretter forbindelse igen…',
  toastMessage: 'Du er offline.',
  restoredToastMessage: 'Du er online igen.',
  notSentMessage: 'Der var ingen forbindelse, så intet blev sendt. Prøv igen.',
}
