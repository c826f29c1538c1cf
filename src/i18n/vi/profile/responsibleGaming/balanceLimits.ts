export const balanceLimits = {
  setBalanceLimitButton: 'Đặt giới hạn số dư',
  header: 'Giới hạn số dư',
  changeBalanceLimitLabel: 'Đổi giới hạn số dư của bạn',
  errorStateHeader: 'Không tải được giới hạn số dư của bạn',
  errorStateInformationText:
    'Đã xảy ra lỗi khi tải giới hạn số dư của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  emptyStateTitle: 'Bạn chưa có yêu cầu thay đổi nào',
  requestedLimitUpdates: 'Tất cả yêu cầu đổi giới hạn',
  informationText:
    'Hãy luôn làm chủ cuộc chơi.\nĐặt mức số dư tối đa.\nPhần tiền vượt giới hạn số dư sẽ được tự động rút về tài khoản ngân hàng của bạn.',
  informationTextBlocksPlay:
    'Hãy luôn làm chủ cuộc chơi.\nĐặt mức số dư tối đa.\nKhi số dư vượt mức này, bạn cần yêu cầu rút tiền để chơi tiếp.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Từ {{date}}, bạn sẽ không thể chơi khi số dư vượt quá giới hạn số dư. Phần tiền vượt giới hạn sẽ ở lại trong số dư của bạn thay vì được rút tự động.',
  balanceLimit: 'Giới hạn số dư',
  amountLeftText: 'Còn {{amount}}',
  cancelLimitButton: 'Gỡ bỏ',
  notSetText: 'Chưa đặt',
  bottomSheetCancelButton: 'Hủy',
  bottomSheetConfirmButton: 'Tiếp tục',
  changeLimitSuccessMessage: 'Đã đặt giới hạn của bạn.',
  expiring: 'Hết hạn vào: {{date}}',
  upcomingLimitUpdateText: 'Giới hạn số dư của bạn sẽ đổi thành {{amount}} vào {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Đổi giới hạn số dư',
  cancelBalanceLimitBottomSheetTitle: 'Gỡ bỏ giới hạn số dư',
  changeBalanceLimitBottomSheetDescription: 'Bạn có chắc muốn đổi giới hạn số dư thành {{amount}} không?',
  cancelBalanceLimitBottomSheetDescription: 'Bạn có chắc muốn gỡ bỏ giới hạn số dư không?',
  cancelLimitSuccessMessage: 'Đã gỡ bỏ giới hạn của bạn.',
  changeLimitErrorMessage:
    'Đã xảy ra lỗi khi đổi giới hạn số dư của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  amountValidation: {
    minAmount: 'Giới hạn số dư tối thiểu là {{amount}}.',
    maxAmount: 'Giới hạn số dư tối đa là {{amount}}.',
    notSameAsCurrent: 'Đây đã là giới hạn đang áp dụng của bạn. Vui lòng nhập số tiền khác.',
    required: 'Vui lòng chọn số tiền cho giới hạn của bạn.',
    valid: 'Vui lòng nhập giới hạn số dư hợp lệ.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Vui lòng đợi hết thời gian chờ sau bài kiểm tra chơi có trách nhiệm rồi mới yêu cầu giới hạn mới.',
    awaitingUpdateCooldownPeriod: 'Vui lòng đợi hết thời gian chờ rồi mới yêu cầu giới hạn mới.',
    awaitingDeclineCooldownPeriod:
      'Yêu cầu gần nhất của bạn đã bị từ chối. Vui lòng đợi hết thời gian chờ rồi mới yêu cầu giới hạn mới.',
    referenceNotFound: 'Đã xảy ra lỗi: không tìm thấy mã tham chiếu. Vui lòng liên hệ bộ phận hỗ trợ.',
    specialLimitUpdateRequestAlreadyQueued:
      'Yêu cầu đổi giới hạn của bạn đang được xử lý. Cảm ơn bạn đã kiên nhẫn chờ.',
    limitTypeNotEnabled: 'Hiện không thể đặt giới hạn số dư cho kỳ này. Vui lòng chọn kỳ khác.',
    financialVerificationRequired: 'Vui lòng xác minh tài chính trước, ở mục “Xác minh” trong phần cài đặt tài khoản.',
    periodNotEnabled: 'Kỳ này không dùng được. Vui lòng chọn kỳ khác cho giới hạn của bạn.',
    noChange: 'Giới hạn số dư này giống với giới hạn đang áp dụng hoặc yêu cầu gần nhất của bạn.',
    noLimitToCancel: 'Đã xảy ra lỗi khi đổi giới hạn số dư của bạn. Vui lòng liên hệ bộ phận hỗ trợ.',
    declarationNeeded:
      'Chúng tôi cần kiểm tra thông tin của bạn trước khi bạn đổi giới hạn. Vui lòng tải lên tài liệu xác minh.',
    invalidLimitValue: 'Số tiền này không hợp lệ. Vui lòng chọn số tiền khác hoặc liên hệ bộ phận hỗ trợ.',
    invalidUserId: 'Đã xảy ra lỗi: không tìm thấy tài khoản người dùng của bạn. Vui lòng liên hệ bộ phận hỗ trợ.',
    invalidModelState: 'Đã xảy ra lỗi khi đổi giới hạn số dư của bạn. Vui lòng liên hệ bộ phận hỗ trợ.',
    balanceLimitUnderBalance: 'Giới hạn số dư này thấp hơn số dư hiện tại của bạn.',
    userNotVerified: 'Vui lòng xác minh danh tính trước, ở mục “Xác minh” trong phần cài đặt hồ sơ.',
    multiLimitUpdateNotEnabled: 'Bạn không thể đổi nhiều giới hạn cùng lúc.',
    jointLimitUpdateRequestRejected:
      'Giới hạn này không được thay đổi vì một giới hạn khác trong cùng yêu cầu đã bị từ chối.',
  },
}
