export const noInternetConnection = {
  title: 'Fără conexiune la internet',
  informationText: 'Verifică-ți conexiunea. Continuăm imediat ce ai din nou internet.',
  reconnectingMessage: 'Se reface conexiunea…',
  toastMessage: 'Nu ai conexiune la internet.',
  restoredToastMessage: 'Ai din nou conexiune la internet.',
  notSentMessage: 'Nu ai avut conexiune, așa că nu s-a trimis nimic. Încearcă din nou.',
}
