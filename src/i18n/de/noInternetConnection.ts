export const noInternetConnection = {
  title: 'Keine Internetverbindung',
  informationText: 'Prüfe deine Verbindung. Es geht weiter, sobald du wieder online bist.',
  reconnectingMessage: 'Verbindung wird hergestellt …',
  toastMessage: 'Du bist offline.',
  restoredToastMessage: 'Du bist wieder online.',
  notSentMessage: 'Es gab keine Verbindung, deshalb wurde nichts gesendet. Versuche es noch einmal.',
} as const
