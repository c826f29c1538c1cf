export const freeSpins = {
  playNowButton: 'Играй сега',
  spinsTab: 'Завъртания',
  winsTab: 'Печалби',
  winsEmptyStateTitle: 'Все още няма печалби',
  awardedTitle: 'Завъртете и спечелете',
  readyToBeClaimedTitle: 'Готови за вземане',
  claimButton: 'Вземи',
  spinsExpireLabel: 'Завъртанията Ви изтичат след',
  header: 'Моите {{freeSpinsName}}',
  caption:
    'Вашите {{freeSpinsName}} важат за една игра или за всички игри на даден доставчик. Въртете и печелете, без да харчите нищо.',
  emptyStateTitle: 'Няма {{freeSpinsName}}',
  errorStateHeader: 'Вашите {{freeSpinsName}} не се заредиха',
  errorStateInformationText:
    'Възникна проблем при зареждането на Вашите {{freeSpinsName}}. Опитайте отново по-късно или се свържете с поддръжката.',
  emptyStateDescription:
    'Купете {{freeSpinsName}} в магазина на {{loyaltyProgramName}}, за да получите повече от играта.',
  claimSuccessMessage: 'Взехте своите {{freeSpinsName}}. Можете да ги използвате веднага.',
  claimErrorMessage: 'В момента не можете да вземете своите {{freeSpinsName}}. Опитайте отново по-късно.',
  availableSoonStampLabel: 'Налични скоро',
  generalInformationTitle: 'Обща информация',
  timingTitle: 'Срокове',
  usedLabel: 'Използвани:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Оставащо време за активиране',
  timeLeftLabel: 'Оставащо време',
  durationLabel: 'Продължителност',
  flexibleBudget: 'Бюджет: {{totalValue}}',
  notAllowed: {
    title: 'Промоциите не са достъпни за профила Ви',
    description:
      'Тази страница не е достъпна за Вас, защото нямате право да получавате промоции. Ако имате въпроси, свържете се с поддръжката.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Стойност: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Стойност: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Стойност: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} с',
      caption: 'Неограничени завъртания по {{stakePerSpin}} за {{countdownDurationInSeconds}} секунди',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: бюджет {{totalValue}}',
      caption: 'Стойност: бюджет {{totalValue}}',
    },
  },
}
