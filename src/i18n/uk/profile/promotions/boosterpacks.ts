export const boosterpacks = {
  activeTab: 'Активні',
  historyTab: 'Історія',
  historyEmptyStateTitle: 'Тут з’являться ваші минулі {{boosterPacksFeatureName}}',
  emptyStateTitle: 'Тут з’являться {{boosterPacksFeatureName}}',
  emptyStateDescription: 'Зазирніть пізніше по нові бустер-паки.',
  notAllowedTitle: 'Вам недоступні {{boosterPacksFeatureName}}',
  notAllowedDescription: 'Ви не можете отримувати бустер-паки.',
  errorStateHeader: 'Не вдалося завантажити ваші бустер-паки',
  errorStateInformationText: 'Під час завантаження ваших бустер-паків сталася помилка.',
  viewPrizeButton: 'Переглянути приз',
  errorClaimingBoosterPack: 'Не вдалося забрати «{{boosterPackName}}»',
}
