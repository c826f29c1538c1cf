export const bankAccount = {
  addBankAccountDescription:
    'Để thêm tài khoản ngân hàng mới, vui lòng điền thông tin bên dưới. Thông tin phải khớp với thẻ hoặc sao kê ngân hàng để chúng tôi xử lý đúng yêu cầu của bạn.\n\nSau khi bạn gửi biểu mẫu, nhân viên của chúng tôi sẽ bắt đầu xác minh ở bước tiếp theo.',
  addBankAccountNote:
    'Tên chủ tài khoản phải giống hệt tên trên thẻ hoặc sao kê ngân hàng. Thông tin sai có thể khiến yêu cầu của bạn bị chậm trễ hoặc từ chối.',
  ibanTextInputLabel: 'Số IBAN',
  archiveBankAccountDescription:
    'Bạn sắp xóa tài khoản ngân hàng {{bankAccountNumber}}. Vui lòng cho chúng tôi biết lý do.',
  reasonTextInputLabel: 'Lý do',
  archiveBankAccountButton: 'Xóa tài khoản ngân hàng',
  archiveBankAccountSuccessMessage: 'Đã xóa tài khoản ngân hàng {{bankAccountNumber}}.',
  archiveMainBankAccountErrorMessage:
    'Đây là tài khoản ngân hàng chính của bạn. Trước tiên, hãy đặt một tài khoản khác làm tài khoản chính.',
  accountHolderNameTextInputLabel: 'Chủ tài khoản',
  addBankAccountButton: 'Thêm tài khoản ngân hàng',
  selectionEmptyStateTitle: 'Hiện không cần tài liệu nào',
  filePickerTitle: 'Sao kê ngân hàng',
  filePickerCaption: 'Chọn ảnh',
  updateButton: 'Gửi',
  uploadVerificationFileSuccessMessage:
    'Đã gửi tài liệu xác minh tài khoản ngân hàng của bạn. Vui lòng chờ chúng tôi xem xét.',
  cancelButton: 'Hủy',
  informationText:
    'Bạn có thể dùng ảnh chụp thẻ ngân hàng hoặc giấy xác nhận thông tin tài khoản ngân hàng (RIB). Mọi thông tin phải hiện rõ.\r\n\r\nNếu dùng thẻ ngân hàng, vui lòng che số CVC.',
  verifyWithBankTitle: 'Xác minh qua ngân hàng',
  instantlyVerifiedText: 'Xác minh ngay lập tức',
  easyToUseText: 'Dễ sử dụng',
  extraSecureText: 'Bảo mật cao',
  verifyWithBankButton: 'Xác minh qua ngân hàng',
  addNewBankAccountTitle: 'Thêm tài khoản ngân hàng mới',
  addNewBankAccountDescription:
    'Hãy thêm tài khoản ngân hàng mới bằng cách xác nhận danh tính an toàn. Làm theo các bước để xác nhận thông tin và liên kết tài khoản.',
  addNewBankAccountButton: 'Thêm tài khoản ngân hàng',
}
