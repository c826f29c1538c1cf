export const wallet = {
  selectionEmptyStateTitle: 'Hiện không cần tài liệu nào',
  informationText:
    'Vui lòng tải lên ảnh chụp màn hình ví PayPal của bạn. Ảnh phải cho thấy rõ:\n• Thông tin cá nhân\n• Họ và tên\n• Địa chỉ email\n• Địa chỉ',
  filePickerTitle: 'Ví',
  filePickerCaption: 'Chọn ảnh',
  updateButton: 'Gửi',
}
