import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Giới hạn nạp tiền',
  depositLimitRequestsHeader: 'Yêu cầu giới hạn nạp tiền',
  depositLimitRequestsErrorStateHeader: 'Không tải được yêu cầu giới hạn nạp tiền của bạn',
  depositLimitRequestsErrorStateInformationText:
    'Đã xảy ra lỗi khi tải giới hạn nạp tiền của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  depositLimitRequestsEmptyStateTitle: 'Bạn chưa có yêu cầu đổi giới hạn nạp tiền nào',
  informationText:
    'Hãy luôn làm chủ cuộc chơi. Đặt giới hạn nạp tiền để quyết định bạn có thể nạp bao nhiêu mỗi ngày, mỗi tuần hoặc mỗi tháng.',
  limitTitle: '{{period}}',
  amountLeftText: 'Còn {{amount}}',
  notSetText: 'Chưa đặt',
  changeLimitButton: 'Đổi',
  cancelLimitButton: 'Gỡ bỏ',
  newLimitActiveFromLabel: 'Giới hạn mới của bạn có hiệu lực từ {{date}}',
  declineCooldownWarning:
    'Yêu cầu đổi giới hạn nạp tiền này của bạn đã bị từ chối. Cho đến {{dateUntil}}, bạn không thể yêu cầu giới hạn cao hơn cho kỳ này.',
  updateLimitRequestTitle: '{{value}} (đổi giới hạn {{period}})',
  cancelLimitRequestTitle: 'Gỡ bỏ giới hạn {{period}}',
  changeDepositLimitLabel: 'Đổi giới hạn {{period}} của bạn',
  saveDepositLimitButton: 'Lưu giới hạn {{period}}',
  bottomSheetConfirmButton: 'Tiếp tục',
  bottomSheetCancelButton: 'Hủy',
  cancelBalanceLimitBottomSheetTitle: 'Gỡ bỏ giới hạn nạp tiền',
  cancelBalanceLimitBottomSheetDescription: 'Bạn có chắc muốn gỡ bỏ giới hạn nạp tiền không?',
  changeBalanceLimitBottomSheetDescription: 'Bạn có chắc muốn đổi giới hạn nạp tiền thành {{amount}} không?',
  changeBalanceLimitBottomSheetTitle: 'Đổi giới hạn nạp tiền',
  changeLimitErrorMessage:
    'Đã xảy ra lỗi khi đổi giới hạn nạp tiền của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  openChatButton: 'Mở trò chuyện',
  statusNoteTitle: 'Lưu ý:',
  startTestButton: 'Làm bài kiểm tra',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Giới hạn nạp tiền {{period}} của bạn sắp hết hiệu lực vì lý do chưa xác định.',
    awaitingCooldownPeriodCancelRequest: 'Giới hạn nạp tiền {{period}} của bạn sẽ được gỡ bỏ vào {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Giới hạn nạp tiền {{period}} của bạn sẽ đổi thành {{amount}} vào {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Chúng tôi cần tài liệu về khả năng tài chính của bạn trước khi đổi giới hạn nạp tiền {{period}}.',
    awaitingApprovalFromBGC: 'Yêu cầu của bạn đang chờ Ủy ban Cờ bạc Bỉ (BGC) phê duyệt.',
    awaitingApprovalFromNationalBank: 'Giới hạn nạp tiền {{period}} của bạn đang chờ Ngân hàng Quốc gia Bỉ phê duyệt.',
    expiringCanExceedResponseUnknown:
      'Đã xảy ra lỗi khi liên hệ với Ngân hàng Quốc gia Bỉ. Vui lòng liên hệ bộ phận hỗ trợ.',
    expiringManualApproval: 'Giới hạn nạp tiền {{period}} của bạn sắp hết hiệu lực sau khi được phê duyệt thủ công.',
    awaitingManualApprovalResponsibleGamingTest:
      'Giới hạn nạp tiền {{period}} của bạn đang chờ phê duyệt thủ công do kết quả bài kiểm tra chơi có trách nhiệm.',
    awaitingResponsibleGamingTestResponse:
      'Hãy hoàn thành bài kiểm tra chơi có trách nhiệm để đổi giới hạn nạp tiền {{period}} của bạn.',
    awaitingResponsibleGamingContactMoment:
      'Chúng tôi cần trao đổi với bạn trước khi tăng giới hạn. Bộ phận hỗ trợ sẽ sớm liên hệ với bạn.',
    awaitingFinancialVerificationApproval:
      'Chúng tôi đang xem xét tài liệu xác minh tài chính của bạn. Cảm ơn bạn đã kiên nhẫn chờ.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Bạn không thể yêu cầu giới hạn nạp tiền cao hơn các mức sau:\n{{defaultDailyLimit}} euro mỗi ngày\n{{defaultWeeklyLimit}} euro mỗi tuần\n{{defaultMonthlyLimit}} euro mỗi tháng\nĐến: {{dateUntil}}\nLý do: {{reason}}\nBạn vẫn có thể hạ thấp các giới hạn của mình.',
    specialLimitPermissionReasons: {
      none: 'Không xác định',
      awaitingUpdateCooldownPeriod: 'Chưa hết thời gian chờ sau lần đổi giới hạn gần nhất của bạn',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Chưa hết thời gian chờ sau bài kiểm tra chơi có trách nhiệm của bạn',
      awaitingDeclineCooldownPeriod: 'Chưa hết thời gian chờ sau khi yêu cầu của bạn bị từ chối',
    },
  },
  exceedRequest: {
    title: 'Kiểm tra của Ngân hàng Quốc gia Bỉ',
    requestDateCaption: 'Ngày yêu cầu: {{requestDate}}',
    description:
      'Để tăng giới hạn nạp tiền lên trên {{maxWeeklyFinancialVerificationRequired}} mỗi tuần, bạn cần được Ngân hàng Quốc gia Bỉ phê duyệt. Ngay cả khi đó, giới hạn mới của bạn cũng chỉ được phê duyệt sau 72 giờ kể từ ngày yêu cầu.',
    bgcCanExceedResponse: {
      canExceed: 'Đã phê duyệt',
      cannotExceed: 'Bị từ chối',
      unknown: 'Không xác định',
      pending: 'Đang chờ xử lý',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Vui lòng chọn số tiền cho giới hạn nạp tiền {{period}} của bạn.',
    positive: 'Giới hạn nạp tiền {{period}} của bạn phải lớn hơn 0.',
    minAmount: 'Giới hạn nạp tiền {{period}} tối thiểu là {{amount}}.',
    maxAmount: 'Giới hạn nạp tiền {{period}} tối đa là {{amount}}.',
    valid: 'Vui lòng nhập giới hạn nạp tiền hợp lệ.',
  },
  multiLimit,
}
