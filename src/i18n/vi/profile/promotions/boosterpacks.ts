export const boosterpacks = {
  activeTab: 'Đang có',
  historyTab: 'Lịch sử',
  historyEmptyStateTitle: 'Chưa có {{boosterPacksFeatureName}} nào trong lịch sử của bạn',
  emptyStateTitle: 'Chưa có {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Hãy quay lại sau để xem các gói tăng cường.',
  notAllowedTitle: 'Bạn không thể nhận {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Bạn không được nhận gói tăng cường.',
  errorStateHeader: 'Không tải được gói tăng cường của bạn',
  errorStateInformationText: 'Đã xảy ra lỗi khi tải gói tăng cường của bạn.',
  viewPrizeButton: 'Xem giải thưởng',
  errorClaimingBoosterPack: 'Không nhận được {{boosterPackName}}',
}
