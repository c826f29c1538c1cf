export const noInternetConnection = {
  title: 'İnternet bağlantısı yok',
  informationText: 'Bağlantınızı kontrol edin. Tekrar çevrim içi olduğunuzda devam edeceğiz.',
  reconnectingMessage: 'Yeniden bağlanılıyor…',
  toastMessage: 'Çevrim dışısınız.',
  restoredToastMessage: 'Tekrar çevrim içisiniz.',
  notSentMessage: 'Bağlantı olmadığı için hiçbir şey gönderilmedi. Tekrar deneyin.',
}
