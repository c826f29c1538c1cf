export const freeSpins = {
  playNowButton: 'Грати',
  spinsTab: 'Спіни',
  winsTab: 'Виграші',
  winsEmptyStateTitle: 'Виграшів ще немає',
  awardedTitle: 'Крутіть і вигравайте',
  readyToBeClaimedTitle: 'Можна забрати',
  claimButton: 'Забрати',
  spinsExpireLabel: 'Ваші спіни закінчаться через',
  header: 'Мої {{freeSpinsName}}',
  caption:
    'Ваші {{freeSpinsName}} діють в одній грі або в усіх іграх провайдера. Крутіть і вигравайте, нічого не витрачаючи.',
  emptyStateTitle: 'Тут з’являться {{freeSpinsName}}',
  errorStateHeader: 'Не вдалося завантажити ваші {{freeSpinsName}}',
  errorStateInformationText:
    'Не вдалося завантажити ваші {{freeSpinsName}} через помилку. Спробуйте пізніше або зв’яжіться з підтримкою.',
  emptyStateDescription: 'Купуйте {{freeSpinsName}} у магазині «{{loyaltyProgramName}}», щоб отримати від гри більше.',
  claimSuccessMessage: 'Ви забрали свої {{freeSpinsName}}. Ними вже можна користуватися.',
  claimErrorMessage: 'Зараз забрати {{freeSpinsName}} не можна. Спробуйте пізніше.',
  availableSoonStampLabel: 'Незабаром',
  generalInformationTitle: 'Загальна інформація',
  timingTitle: 'Терміни',
  usedLabel: 'Використано:',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Час на активацію',
  timeLeftLabel: 'Залишилося',
  durationLabel: 'Тривалість',
  flexibleBudget: 'Бюджет: {{totalValue}}',
  notAllowed: {
    title: 'Акції недоступні для вашого акаунта',
    description:
      'Ця сторінка вам недоступна, бо ви не можете брати участь в акціях. Якщо маєте запитання, зв’яжіться з підтримкою.',
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Вартість: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Вартість: {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Вартість: {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} с',
      caption: 'Необмежені спіни по {{stakePerSpin}} протягом {{countdownDurationInSeconds}} с',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}}: бюджет {{totalValue}}',
      caption: 'Вартість: бюджет {{totalValue}}',
    },
  },
}
