export const address = {
  verificationStatusLabel: 'Trạng thái xác minh:',
  addressLabel: 'Địa chỉ',
  verificationEmptyStateTitle: 'Hiện không cần tài liệu nào',
  informationText:
    'Bạn có thể dùng hóa đơn tiện ích (ga, nước hoặc điện), sao kê thẻ tín dụng hoặc sao kê ngân hàng. Tài liệu phải cho thấy rõ:\n• Ngày cấp (trong vòng 3 tháng gần đây)\n• Họ và tên\n• Địa chỉ nhà\nVui lòng chụp đủ các góc của tài liệu để chúng tôi thấy đây là tài liệu thật.',
  filePickerTitle: 'Giấy tờ chứng minh nơi cư trú',
  filePickerCaption: 'Chọn ảnh',
  updateButton: 'Gửi',
  uploadVerificationFileSuccessMessage: 'Đã gửi tài liệu xác minh địa chỉ của bạn. Vui lòng chờ chúng tôi xem xét.',
  itsmeCardTitle: 'Itsme',
  instantlyVerifiedText: 'Xác minh ngay lập tức',
  easyToUseText: 'Dễ sử dụng',
  extraSecureText: 'Bảo mật cao',
  verifyWithItsmeButton: 'Xác minh bằng itsme®',
  textDivider: 'hoặc',
  showOtherOptionsButton: 'Xem cách xác minh khác',
  idin: {
    title: 'Xác minh địa chỉ',
    description:
      'Chúng tôi tự động xác minh địa chỉ của bạn. Trước tiên chúng tôi thực hiện một số kiểm tra và nếu cần sẽ chuyển bạn đến iDIN.',
    currentAddressTitle: 'Địa chỉ hiện tại',
    verifiedNoteTitle: 'Địa chỉ đã xác minh',
    verifiedNoteBody: 'Địa chỉ của bạn đã được xác minh. Bạn không cần làm gì thêm.',
    verifyNowButton: 'Xác minh ngay',
    error: {
      unknown: 'Đã xảy ra lỗi không xác định khi kết nối với iDIN.',
      invalidRegulator: 'Không thể dùng iDIN tại quốc gia của bạn. Vui lòng liên hệ bộ phận hỗ trợ.',
      invalidRequestBody: 'Yêu cầu không hợp lệ. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      tooManyAttempts: 'Bạn đã thử quá nhiều lần. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
      noVerificationFoundOnRetry:
        'Chúng tôi không tìm thấy lần xác minh của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
      invalidStateVerification:
        'Trạng thái xác minh của bạn không hợp lệ. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
      userIsDeceased:
        'Chúng tôi không được phép xác minh thông tin bạn cung cấp. Vui lòng liên hệ bộ phận hỗ trợ để được giúp đỡ.',
      userIsCuratele: 'Theo luật, người có thông tin này không được phép mở tài khoản.',
    },
    errorToastMessage: 'Đã xảy ra lỗi khi xác minh địa chỉ của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
    mismatchNoteTitle: 'Lưu ý:',
    mismatchNoteBody:
      'Chúng tôi không thể xác minh địa chỉ của bạn vì dữ liệu của chúng tôi không khớp với dữ liệu từ iDIN. Vui lòng kiểm tra lại tên và địa chỉ. Bạn có thể cập nhật địa chỉ <a>tại đây</a>.',
  },
}
