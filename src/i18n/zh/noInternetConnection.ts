export const noInternetConnection = {
  title: '没有网络连接',
  informationText: '请检查您的网络连接。恢复联网后，我们会立即继续。',
  reconnectingMessage: '正在重新连接……',
  toastMessage: '您已离线。',
  restoredToastMessage: '您已恢复联网。',
  notSentMessage: '当时没有网络连接，因此未发送任何内容。请重试。',
}
