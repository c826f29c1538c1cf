export const modals = {
  accountClosed: {
    title: 'Tài khoản của bạn đã đóng',
    informationText:
      'Bạn không thể đăng nhập bằng tài khoản này nữa. Nếu có thắc mắc, vui lòng liên hệ bộ phận hỗ trợ.',
  },
  accountInactive: {
    title: 'Tài khoản của bạn đã lâu không hoạt động',
    informationText: 'Đã lâu bạn không dùng tài khoản của mình. Vui lòng liên hệ bộ phận hỗ trợ để kích hoạt lại.',
  },
  bankAcountVerificationWithBankStatus: {
    successTitle: 'Đã xác minh tài khoản ngân hàng',
    successBody: 'Tài khoản ngân hàng của bạn đã được xác minh. Giờ bạn có thể rút tiền về tài khoản này.',
    errorTitle: 'Tài khoản ngân hàng chưa được xác minh',
    truelayerErrorBody:
      'Đã xảy ra lỗi khi xác minh tài khoản ngân hàng của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
    verificationFailedErrorBody:
      'Ngân hàng của bạn không xác nhận việc xác minh. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
    notBegunErrorBody:
      'Hiện không có lượt xác minh nào với ngân hàng của bạn. Bạn có thể bắt đầu trong tài khoản của mình.',
  },
  depositStatus: {
    success: {
      title: 'Nạp tiền thành công',
      informationText: 'Tiền đã được thêm vào số dư của bạn.',
      earlierInformationText:
        'Đây là lần nạp tiền trước của bạn. Lần nạp mới chưa được thực hiện và chưa dùng khoản thưởng nào.',
      continuePlaying: 'Chơi tiếp',
    },
    error: {
      title: 'Nạp tiền không thành công',
      informationText:
        'Lệnh nạp tiền của bạn chưa hoàn tất. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
      tryAgainButton: 'Thử lại',
    },
    pending: {
      title: 'Đang xử lý lệnh nạp tiền',
      informationText: 'Lệnh nạp tiền của bạn đang được xử lý. Tiền sẽ được thêm vào số dư của bạn khi hoàn tất.',
    },
  },
  geoBlocked: {
    title: 'Không dùng được tại quốc gia của bạn',
    informationText:
      'Bạn không thể dùng ứng dụng này từ vị trí hiện tại.\n\nQuốc gia: {{currentCountry}}\nĐịa chỉ IP: {{ip}}',
  },
  ipBlocked: {
    title: 'Truy cập bị chặn',
    informationText:
      'Bạn không thể dùng ứng dụng này từ địa chỉ IP hiện tại. Nếu cho rằng đây là nhầm lẫn, vui lòng liên hệ bộ phận hỗ trợ.',
  },
  linkClashingUser: {
    header: 'Bạn đã có tài khoản',
    description:
      'Chúng tôi tìm thấy một tài khoản có cùng thông tin:\n\nEmail: {{email}}\nSố điện thoại: {{phoneNumber}}\nSố định danh quốc gia: {{nationalNumber}}\n\nBạn có muốn liên kết cách đăng nhập của mình với tài khoản này không?',
    confirmButton: 'Liên kết tài khoản',
    cancelButton: 'Hủy',
  },
  maintenance: {
    title: 'Chúng tôi sẽ sớm trở lại',
    informationText: 'Chúng tôi đang bảo trì ứng dụng. Hãy quay lại sau ít phút.',
  },
  needsConsent: {
    title: 'Chúng tôi cần sự đồng ý của bạn',
    informationText: 'Trước khi tiếp tục tại {{tenantName}}, vui lòng trả lời các mục bên dưới.',
    preferencesTitle: 'Lựa chọn của bạn',
    preferencesDescription: 'Hãy chọn cách chúng tôi có thể liên hệ với bạn.',
    serviceContractsTitle: 'Điều khoản và hợp đồng',
    serviceContractsDescription: 'Vui lòng đọc và chấp nhận các tài liệu này để tiếp tục.',
    acceptText: 'Tôi đã đọc và chấp nhận <a>{{contractName}}</a>',
    submitButton: 'Xác nhận',
    cancelButton: 'Hủy',
    needsApprovalErrorMessage: 'Vui lòng chấp nhận tất cả các mục bắt buộc để tiếp tục.',
    addPhoneNumberAlertTitle: 'Thêm số điện thoại',
    addPhoneNumberAlertMessage: 'Bạn muốn nhận tin nhắn SMS nhưng chúng tôi chưa có số điện thoại của bạn.',
    addPhoneNumberAlertConfirmButton: 'Thêm số điện thoại',
    addPhoneNumberAlertCancelButton: 'Để sau',
    preferenceName: {
      allSms: 'Tôi muốn nhận tin nhắn SMS khuyến mãi',
      bonusMail: 'Tôi muốn nhận khuyến mãi và ưu đãi mới nhất qua email',
      newsLetterMail: 'Tôi muốn nhận tin tức qua email',
      unknown: 'Tôi muốn nhận các tin nhắn khác',
    },
    serviceContract: {
      errorStateHeader: 'Không tải được hợp đồng',
      errorStateInformationText: 'Đã xảy ra lỗi khi tải hợp đồng. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
    },
  },
  notAllowedToPlay: {
    title: 'Bạn không được phép chơi',
    informationText: 'Bạn không thể chơi vì {{reason}}.',
    closeButton: 'Đóng',
  },
  popupNotifications: {
    nextButton: 'Tiếp',
    closeButton: 'Đóng',
    depositButton: 'Nạp tiền',
    verifyUserIdentityButton: 'Xác minh danh tính',
  },
  tooManyRequests: {
    title: 'Quá nhiều yêu cầu',
    informationText:
      'Thiết bị của bạn đã gửi quá nhiều yêu cầu trong thời gian ngắn. Vui lòng đợi một lát rồi tiếp tục.',
    resumeButton: 'Tiếp tục',
    cooldownTitle: 'Tiếp tục sau {{count}} giây',
  },
  unsubscribeEmail: {
    title: 'Hủy nhận email của chúng tôi',
    emailTextInputLabel: 'Địa chỉ email',
    emailTextInputPlaceholder: 'Nhập địa chỉ email',
    unsubscribeButton: 'Hủy nhận email',
    cancelButton: 'Đóng',
    unsubscribeEmailSuccessMessage: 'Bạn đã hủy nhận email.',
    unsubscribeFromNotificationResult: {
      unknownError: 'Không thể hủy nhận email. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
      wrongCodeError: 'Liên kết hủy nhận email này không hợp lệ. Vui lòng dùng liên kết trong email gần nhất.',
      wrongEmailError: 'Đây không phải là địa chỉ email mà thư đã được gửi đến.',
    },
  },
}
