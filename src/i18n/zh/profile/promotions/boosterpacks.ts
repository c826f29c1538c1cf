export const boosterpacks = {
  activeTab: '生效中',
  historyTab: '历史记录',
  historyEmptyStateTitle: '历史记录中还没有 {{boosterPacksFeatureName}}',
  emptyStateTitle: '暂无 {{boosterPacksFeatureName}}',
  emptyStateDescription: '请稍后再来看看补充包。',
  notAllowedTitle: '您不能获得 {{boosterPacksFeatureName}}',
  notAllowedDescription: '您不能获得补充包。',
  errorStateHeader: '无法加载您的补充包',
  errorStateInformationText: '加载您的补充包时出错。',
  viewPrizeButton: '查看奖品',
  errorClaimingBoosterPack: '无法领取 {{boosterPackName}}',
}
