export const freeSpins = {
  playNowButton: 'Играть',
  spinsTab: 'Спины',
  winsTab: 'Выигрыши',
  winsEmptyStateTitle: 'Выигрышей пока нет',
  awardedTitle: 'Крутите и выигрывайте',
  readyToBeClaimedTitle: 'Можно забрать',
  claimButton: 'Забрать',
  spinsExpireLabel: 'Ваши спины истекают через',
  header: 'Мои {{freeSpinsName}}',
  caption:
    'Ваши {{freeSpinsName}} действуют в одной игре или во всех играх одного провайдера. Крутите и выигрывайте, ничего не тратя.',
  emptyStateTitle: 'Раздел «{{freeSpinsName}}» пока пуст',
  errorStateHeader: 'Не удалось загрузить ваши {{freeSpinsName}}',
  errorStateInformationText:
    'Не удалось загрузить ваши {{freeSpinsName}}. Попробуйте позже или обратитесь в поддержку.',
  emptyStateDescription: 'Купите {{freeSpinsName}} в магазине «{{loyaltyProgramName}}», чтобы получить от игры больше.',
  claimSuccessMessage: 'Вы забрали {{freeSpinsName}}, их уже можно использовать.',
  claimErrorMessage: 'Сейчас забрать {{freeSpinsName}} нельзя. Попробуйте позже.',
  availableSoonStampLabel: 'Скоро будет доступно',
  generalInformationTitle: 'Общая информация',
  timingTitle: 'Сроки',
  usedLabel: 'Использовано:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Осталось на активацию',
  timeLeftLabel: 'Осталось времени',
  durationLabel: 'Длительность',
  flexibleBudget: 'Бюджет {{totalValue}}',
  notAllowed: {
    title: 'Акции недоступны для вашего аккаунта',
    description:
      'Эта страница вам недоступна, потому что вы не можете участвовать в акциях. Если у вас есть вопросы, обратитесь в поддержку.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Стоимость: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Стоимость: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Стоимость: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} с',
      caption: 'Спины по {{stakePerSpin}} без ограничений в течение {{countdownDurationInSeconds}} с',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: бюджет {{totalValue}}',
      caption: 'Стоимость: бюджет {{totalValue}}',
    },
  },
} as const
