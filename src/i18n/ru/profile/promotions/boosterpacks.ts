export const boosterpacks = {
  activeTab: 'Активные',
  historyTab: 'История',
  historyEmptyStateTitle: 'В истории «{{boosterPacksFeatureName}}» пока пусто',
  emptyStateTitle: 'Раздел «{{boosterPacksFeatureName}}» пока пуст',
  emptyStateDescription: 'Загляните позже: здесь появятся бустер-паки.',
  notAllowedTitle: 'Вам недоступны {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Вы не можете получать бустер-паки.',
  errorStateHeader: 'Не удалось загрузить ваши бустер-паки',
  errorStateInformationText: 'При загрузке ваших бустер-паков произошла ошибка.',
  viewPrizeButton: 'Посмотреть приз',
  errorClaimingBoosterPack: 'Не удалось забрать «{{boosterPackName}}»',
} as const
