export const boosts = {
  header: 'Tăng tiền thắng của bạn',
  winsTab: 'Lượt thắng',
  lastUpdatedText: 'Cập nhật lần cuối: {{datetime}}',
  winsEmptyStateTitle: 'Chưa có lượt thắng nào',
  cancelBoostGoBackButton: 'Quay lại',
  earlyMaxPayoutLabel: 'Trả thưởng tối đa sớm',
  maxPayoutRewardLabel: 'Phần thưởng khi đạt mức tối đa',
  durationLabel: 'Thời lượng',
  earlyPayoutAlertTitle: 'Có thể trả thưởng sớm',
  earlyPayoutAlertDescription: 'Khoản thưởng này được trả ngay khi bạn đạt tiền thắng tối đa {{maxPayout}}.',
  activateNowButton: 'Kích hoạt ngay',
  timeLeftToActivateLabel: 'Thời gian còn lại để kích hoạt:',
  betNowButton: 'Cược ngay',
  playNowButton: 'Chơi ngay',
  payoutPending: 'Đang chờ',
  activateErrorMessage:
    'Kích hoạt không thành công. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ nếu lỗi vẫn tiếp diễn.',
  payoutAmountLabel: 'Số tiền trả thưởng',
  activatedLabel: 'Đã kích hoạt',
  paidOutLabel: 'Đã trả thưởng',
  payoutTypeLabel: 'Hình thức trả thưởng',
  minimumWinAmountLabel: 'Tiền thắng tối thiểu',
  winsErrorStateInformationText:
    'Đã xảy ra lỗi khi tải các lượt thắng được tăng thưởng của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  caption:
    'Hãy xem {{boostsFeatureName}} sắp tới, kích hoạt những ưu đãi hiện có và tận dụng những ưu đãi đang áp dụng để tăng tiền thắng.',
  boostsIconsExplainedLink: 'Ý nghĩa biểu tượng {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} đang áp dụng',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} sắp tới',
  unclaimedBoostsTitle: 'Kích hoạt {{boostsFeatureName}} của bạn',
  emptyStateTitle: 'Chưa có {{boostsFeatureName}}',
  emptyStateDescription: 'Hãy sớm quay lại để xem {{boostsFeatureName}} mới nhất và các ưu đãi độc quyền.',
  cancelBoostButton: 'Hủy {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Hủy {{boostFeatureName}} này',
  cancelBoostAlertMessage: 'Bạn có chắc không? Nếu hủy {{boostFeatureName}} này, bạn sẽ không được trả thưởng gì.',
  cancelBoostConfirmButton: 'Hủy {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Đã hủy {{boostFeatureName}} của bạn.',
  cancelBoostErrorMessage: 'Không thể hủy {{boostFeatureName}} của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
  iconsExplanationHeader: 'Ý nghĩa biểu tượng {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Biểu tượng trả thưởng sớm cho biết {{boostFeatureName}} này trả thưởng ngay khi bạn đạt tiền thắng tối đa. Nếu không, phần thưởng được trả sau khi ưu đãi kết thúc.',
  maxPayoutRewardDescription:
    'Khi thẻ có biểu tượng phần thưởng ở mức tối đa, {{boostFeatureName}} cho bạn thêm một phần thưởng khi bạn đạt tiền thắng tối đa.',
  boostTypeLabel: 'Loại {{boostFeatureName}}',
  activateGamesBoostSuccessMessage:
    'Đã kích hoạt {{boostFeatureName}} của bạn. Hãy chơi vài ván và tận hưởng tiền thắng được tăng thêm.',
  activateSportsBoostSuccessMessage:
    'Đã kích hoạt {{boostFeatureName}} của bạn. Hãy đặt cược và tận hưởng tiền thắng được tăng thêm.',
  errorStateHeader: 'Không tải được {{boostFeatureName}} của bạn',
  errorStateInformationText:
    'Đã xảy ra lỗi khi tải {{boostFeatureName}} của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  winsErrorStateHeader: 'Không tải được lượt thắng từ {{boostsFeatureName}}',
  optInErrorMessage: 'Không lưu được lựa chọn của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
  progressionLabel: 'Tiến độ:',
  minimumRankRequiredLabel: 'Hạng tối thiểu cần có:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} hết hạn sau:',
  optInButton: 'Tham gia',
  optOutButton: 'Ngừng tham gia',
  boostCompletedNoteTitle: 'Lưu ý:',
  boostCompletedNoteDescription:
    'Bạn đã hoàn thành ưu đãi tăng thưởng. Phần thưởng của bạn sẽ được mở khóa khi khuyến mãi kết thúc.',
  startsInLabel: 'Bắt đầu sau:',
  generalInformationTitle: 'Thông tin chung',
  rateLabel: 'Tỷ lệ {{boostFeatureName, capitalize}}',
  minOddsLabel: 'Tỷ lệ cược tối thiểu',
  maxPayoutLabel: 'Trả thưởng tối đa',
  minMultiplierLabel: 'Hệ số nhân tối thiểu',
  voucherExpirationLabel: 'Hiệu lực của voucher',
  extraRewardLabel: 'Phần thưởng thêm',
  rewardLabel: 'Phần thưởng',
  eligibleGamesLabel: 'Trò chơi áp dụng',
  seeGamesButton: 'Xem trò chơi',
  eligibleBetsLabel: 'Lượt cược áp dụng',
  seeBetsButton: 'Xem lượt cược',
  timingTitle: 'Thời gian',
  startsLabel: 'Bắt đầu',
  startedOnLabel: 'Đã bắt đầu',
  toActivateBeforeLabel: 'Thời gian còn lại để kích hoạt',
  timeLeftLabel: 'Thời gian còn lại',
  boostsBadRequestType: {
    unknown: 'Đã xảy ra lỗi khi kích hoạt {{boostFeatureName}} của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
    activeBoostSameType: 'Không thể kích hoạt {{boostFeatureName}} này vì bạn đang dùng một ưu đãi cùng loại.',
    nonExpiredSelfActivatedBoostPresent:
      'Không thể kích hoạt {{boostFeatureName}} này vì bạn đã kích hoạt một ưu đãi khác.',
    boostDoesNotExist:
      'Không tìm thấy {{boostFeatureName}} mà bạn muốn kích hoạt. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
    boostDoesNotBelongToUser:
      'Không thể kích hoạt {{boostFeatureName}} này vì ưu đãi không thuộc về tài khoản của bạn.',
    boostAlreadyActivated: 'Bạn đã kích hoạt {{boostFeatureName}} này rồi.',
    boostExpired: 'Không thể kích hoạt {{boostFeatureName}} này vì đã hết hạn.',
    invalidStateForCancellation:
      'Đã xảy ra lỗi ngoài dự kiến khi kích hoạt {{boostFeatureName}} của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
    invalidAggregationFunction:
      'Đã xảy ra lỗi ngoài dự kiến khi kích hoạt {{boostFeatureName}} của bạn. Vui lòng thử lại hoặc liên hệ bộ phận hỗ trợ.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Không thể kích hoạt {{boostFeatureName}} này vì đã hết hạn.',
    boostAlreadyActivated: 'Bạn đã kích hoạt {{boostFeatureName}} này rồi.',
    activeBoostSameType: 'Không thể kích hoạt {{boostFeatureName}} này vì bạn đang dùng một ưu đãi cùng loại.',
    none: 'Không thể kích hoạt {{boostFeatureName}} này. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  },
  notAllowed: {
    description:
      'Bạn không xem được trang này vì bạn không được nhận khuyến mãi. Nếu có thắc mắc, vui lòng liên hệ bộ phận hỗ trợ.',
    title: 'Khuyến mãi không áp dụng cho tài khoản của bạn',
  },
  cannotParticipateReason: {
    none: 'Hiện bạn không thể tham gia ưu đãi tăng thưởng này. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
    belowMinimumLoyaltyRank:
      'Hạng {{loyaltyProgramName}} của bạn quá thấp. Chỉ thành viên từ hạng “{{minimumLoyaltyRankName}}” trở lên mới được tham gia {{boostFeatureName}} này.',
  },
  boostWinDetails: {
    errorStateHeader: 'Không tải được {{boostFeatureName}} của bạn',
    errorStateInformationText:
      'Đã xảy ra lỗi khi tải {{boostFeatureName}} của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
  },
  optInErrors: {
    userNotFound: 'Không tìm thấy hồ sơ của bạn. Vui lòng thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
    userNotOptIn: 'Bạn chưa bật {{boostsFeatureName}}. Vui lòng bật tính năng này để tiếp tục.',
    individualOptInItemNotFound: 'Hiện không còn {{boostFeatureName}} này.',
    unsupportedIndividualOptInType: 'Loại {{boostFeatureName}} này không được hỗ trợ.',
    individualOptInItemNotActive: 'Hiện {{boostFeatureName}} này chưa áp dụng. Hãy quay lại sau.',
    optInDisabled: 'Hiện không thể bật {{boostsFeatureName}}. Vui lòng thử lại sau.',
    userNotAllowedToReceivePromotions: 'Bạn không được nhận khuyến mãi.',
  },
}
