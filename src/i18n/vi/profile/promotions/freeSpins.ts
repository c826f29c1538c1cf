export const freeSpins = {
  playNowButton: 'Chơi ngay',
  spinsTab: 'Lượt quay',
  winsTab: 'Lượt thắng',
  winsEmptyStateTitle: 'Chưa có lượt thắng nào',
  awardedTitle: 'Quay và thắng',
  readyToBeClaimedTitle: 'Đang chờ nhận',
  claimButton: 'Nhận',
  spinsExpireLabel: 'Lượt quay của bạn hết hạn sau',
  header: 'Các {{freeSpinsName}} của tôi',
  caption:
    'Bạn có thể dùng {{freeSpinsName}} cho một trò chơi hoặc mọi trò chơi của một nhà cung cấp. Hãy quay và thắng mà không tốn tiền.',
  emptyStateTitle: 'Chưa có {{freeSpinsName}}',
  errorStateHeader: 'Không tải được {{freeSpinsName}} của bạn',
  errorStateInformationText:
    'Đã xảy ra lỗi khi tải {{freeSpinsName}} của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  emptyStateDescription: 'Hãy mua {{freeSpinsName}} trong cửa hàng {{loyaltyProgramName}} để chơi vui hơn.',
  claimSuccessMessage: 'Bạn đã nhận {{freeSpinsName}} và có thể dùng ngay.',
  claimErrorMessage: 'Hiện không thể nhận {{freeSpinsName}} của bạn. Vui lòng thử lại sau.',
  availableSoonStampLabel: 'Sắp có',
  generalInformationTitle: 'Thông tin chung',
  timingTitle: 'Thời gian',
  usedLabel: 'Đã dùng:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Thời gian còn lại để kích hoạt',
  timeLeftLabel: 'Thời gian còn lại',
  durationLabel: 'Thời lượng',
  flexibleBudget: 'ngân sách {{totalValue}}',
  notAllowed: {
    title: 'Khuyến mãi không áp dụng cho tài khoản của bạn',
    description:
      'Bạn không xem được trang này vì bạn không được nhận khuyến mãi. Nếu có thắc mắc, vui lòng liên hệ bộ phận hỗ trợ.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Giá trị: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Giá trị: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Giá trị: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Quay không giới hạn với {{stakePerSpin}} mỗi lượt trong {{countdownDurationInSeconds}} giây',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} ngân sách {{totalValue}}',
      caption: 'Giá trị: ngân sách {{totalValue}}',
    },
  },
}
