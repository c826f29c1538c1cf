export const playingBreak = {
  header: 'Tạm nghỉ chơi',
  informationText:
    'Hãy luôn làm chủ thời gian chơi của bạn.\n\nChơi trực tuyến là để giải trí. Nếu có lúc bạn thấy mình chơi quá khả năng chi trả, hãy tạm nghỉ.',
  unknownBreakNote:
    'Chúng tôi không kiểm tra được bạn có đang trong kỳ tạm nghỉ chơi hay không. Bạn vẫn có thể bắt đầu tạm nghỉ.',
  durationRadioInputLabel: 'Thời gian nghỉ',
  durationRequiredErrorMessage: 'Vui lòng chọn thời gian nghỉ.',
  customEndDatePickerInputLabel: 'Ngày kết thúc tùy chọn',
  customEndDateRequiredErrorMessage: 'Vui lòng chọn ngày kết thúc.',
  confirmationTitle: 'Bạn sắp tạm nghỉ chơi',
  untilSubtitle: 'Đến {{time}} ngày {{date}}',
  noCashGamesOrDepositsSubtitle: 'Bạn sẽ không thể chơi bằng tiền thật hay nạp tiền',
  withdrawalAvailableSubtitle: 'Bạn vẫn có thể rút tiền',
  customEndDateOptionLabel: 'Ngày kết thúc tùy chọn',
  customEndDatePickerPlaceholder: 'NGÀY/THÁNG/NĂM',
  reasonTypePickerInputLabel: 'Lý do',
  confirmationReasonTextInputLabel: 'Mô tả',
  confirmationReasonTextInputPlaceholder: 'Cho chúng tôi biết vì sao bạn muốn tạm nghỉ',
  confirmationReasonRequiredErrorMessage: 'Vui lòng nhập mô tả.',
  confirmButton: 'Xác nhận tạm nghỉ chơi',
  cancelButton: 'Hủy',
  confirmFormSheetTitle: 'Bạn muốn tạm nghỉ chơi không?',
  confirmFormSheetDescription: 'Bạn có chắc muốn tạm nghỉ chơi đến {{date}} không?',
  confirmFormSheetYesButton: 'Có',
  confirmFormSheetNoButton: 'Không',
  playingBreakSuccessMessage: 'Kỳ tạm nghỉ chơi của bạn đã bắt đầu.',
  cancellationDescription:
    'Bạn đang trong kỳ tạm nghỉ và không thể chơi cho đến {{time}} ngày {{date}}.\n\nKỳ tạm nghỉ của bạn kết thúc sau {{duration}}.\n\nNếu cho rằng đây là nhầm lẫn, hãy gửi yêu cầu hủy bên dưới. Nhân viên của chúng tôi sẽ xem xét trong vòng 24 giờ.',
  cancellationReasonTextInputLabel: 'Lý do',
  cancellationReasonTextInputPlaceholder: 'Cho chúng tôi biết vì sao bạn muốn hủy kỳ tạm nghỉ',
  cancellationReasonRequiredErrorMessage: 'Vui lòng nhập lý do.',
  requestCancellationButton: 'Yêu cầu hủy',
  playingBreakCancellationSuccessMessage: 'Đã gửi yêu cầu hủy kỳ tạm nghỉ chơi của bạn.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Khác', informationMessage: '' },
    discontent: {
      optionLabel: 'Tôi không hài lòng',
      informationMessage:
        'Hãy giúp chúng tôi cải thiện. Vui lòng liên hệ bộ phận hỗ trợ và cho chúng tôi biết ý kiến của bạn: chúng tôi luôn lắng nghe.',
    },
    unfair: {
      optionLabel: 'Tôi không có cơ hội thắng công bằng',
      informationMessage:
        'Chúng tôi tuân thủ đầy đủ luật cờ bạc tại địa phương, được kiểm toán hằng năm và đảm bảo cuộc chơi công bằng. Nếu có thắc mắc, vui lòng liên hệ bộ phận hỗ trợ.',
    },
    feelingUnwell: {
      optionLabel: 'Tôi thấy không ổn',
      informationMessage:
        'Thỉnh thoảng tạm nghỉ là điều tốt. Cá cược chỉ nên là hình thức giải trí. Hãy liên hệ bộ phận hỗ trợ nếu bạn muốn trò chuyện và xem mục chơi có trách nhiệm trong trung tâm trợ giúp.',
    },
    prevention: {
      optionLabel: 'Tôi muốn nghỉ để phòng ngừa',
      informationMessage:
        'Hãy luôn đặt cược có trách nhiệm và cân nhắc hạ thấp các giới hạn của bạn. Nếu có thắc mắc, vui lòng liên hệ bộ phận hỗ trợ.',
    },
    inactive: {
      optionLabel: 'Tôi không chơi nữa',
      informationMessage: 'Bạn luôn có thể quay lại sau và kích hoạt lại hồ sơ của mình.',
    },
    competitor: {
      optionLabel: 'Tôi thích nhà cung cấp khác hơn',
      informationMessage: 'Cảm ơn bạn đã cho chúng tôi biết.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Bạn đang trong kỳ tạm nghỉ chơi',
      description: 'Bạn không thể chơi cho đến <0>{{time}} ngày {{date}}</0>.',
    },
    requested: {
      title: 'Đã yêu cầu hủy',
      description:
        'Bạn đã yêu cầu hủy kỳ tạm nghỉ chơi. Vui lòng chờ chúng tôi phản hồi. Trong lúc đó, kỳ tạm nghỉ vẫn có hiệu lực và kết thúc lúc <0>{{time}} ngày {{date}}</0>.',
    },
    approved: {
      title: 'Yêu cầu hủy đã được phê duyệt',
      description:
        'Yêu cầu của bạn đã được phê duyệt, nhưng còn một thời gian chờ trước khi kỳ tạm nghỉ chơi chấm dứt. Kỳ tạm nghỉ sẽ chấm dứt lúc <0>{{time}} ngày {{date}}</0>.',
    },
    declined: {
      title: 'Yêu cầu hủy bị từ chối',
      description:
        'Yêu cầu hủy kỳ tạm nghỉ chơi của bạn đã bị từ chối. Bạn không thể chơi cho đến <0>{{time}} ngày {{date}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Không có',
    noActivePlayingBreak: 'Không có kỳ tạm nghỉ chơi nào để hủy.',
    durationShorterThanRegulatorThreshold: 'Bạn không thể hủy kỳ tạm nghỉ chơi này vì thời gian nghỉ dưới 6 tháng.',
    nonCancellableReason: 'Không thể hủy loại tạm nghỉ chơi này.',
  },
  notAllowedToCancelReason: { noteTitle: 'Lưu ý:' },
}
