export const noInternetConnection = {
  title: 'Không có kết nối internet',
  informationText: 'Vui lòng kiểm tra kết nối của bạn. Chúng tôi sẽ tiếp tục ngay khi có mạng trở lại.',
  reconnectingMessage: 'Đang kết nối lại…',
  toastMessage: 'Bạn đang ngoại tuyến.',
  restoredToastMessage: 'Bạn đã trực tuyến trở lại.',
  notSentMessage: 'Không có kết nối nên chưa có gì được gửi đi. Vui lòng thử lại.',
}
