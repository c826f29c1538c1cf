export const noInternetConnection = {
  title: 'Pas de connexion internet',
  informationText: 'Vérifiez votre connexion. Nous reprendrons dès que vous serez de nouveau en ligne.',
  reconnectingMessage: 'Reconnexion…',
  toastMessage: 'Vous êtes hors ligne.',
  restoredToastMessage: 'Vous êtes de nouveau en ligne.',
  notSentMessage: "Il n'y avait pas de connexion, rien n'a donc été envoyé. Réessayez.",
}
