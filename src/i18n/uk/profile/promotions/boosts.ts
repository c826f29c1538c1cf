export const boosts = {
  header: 'Збільшуйте свої виграші',
  winsTab: 'Виграші',
  lastUpdatedText: 'Оновлено: {{datetime}}',
  winsEmptyStateTitle: 'Виграшів ще немає',
  cancelBoostGoBackButton: 'Назад',
  earlyMaxPayoutLabel: 'Дострокова максимальна виплата',
  maxPayoutRewardLabel: 'Винагорода за максимальну виплату',
  durationLabel: 'Тривалість',
  earlyPayoutAlertTitle: 'Можлива дострокова виплата',
  earlyPayoutAlertDescription:
    'Виплату за цим бонусом ви отримаєте, щойно досягнете максимального виграшу {{maxPayout}}.',
  activateNowButton: 'Активувати',
  timeLeftToActivateLabel: 'Час на активацію:',
  betNowButton: 'Зробити ставку',
  playNowButton: 'Грати',
  payoutPending: 'В обробці',
  activateErrorMessage:
    'Не вдалося активувати. Спробуйте пізніше або зв’яжіться з підтримкою, якщо проблема не зникне.',
  payoutAmountLabel: 'Сума виплати',
  activatedLabel: 'Активовано',
  paidOutLabel: 'Виплачено',
  payoutTypeLabel: 'Тип виплати',
  minimumWinAmountLabel: 'Мінімальна сума виграшу',
  winsErrorStateInformationText:
    'Під час завантаження ваших виграшів із бустів сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  caption:
    'Дивіться, які {{boostsFeatureName}} з’являться незабаром, активуйте доступні та максимально використовуйте активні, щоб збільшувати свої виграші.',
  boostsIconsExplainedLink: 'Що означають значки: {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} у дії',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} незабаром',
  unclaimedBoostsTitle: 'Активуйте свої {{boostsFeatureName}}',
  emptyStateTitle: 'Тут з’являться {{boostsFeatureName}}',
  emptyStateDescription: 'Зазирніть незабаром по найновіші {{boostsFeatureName}} та ексклюзивні пропозиції.',
  cancelBoostButton: 'Скасувати «{{boostFeatureName}}»',
  cancelBoostAlertTitle: 'Скасувати «{{boostFeatureName}}»',
  cancelBoostAlertMessage: 'Ви впевнені? Якщо скасувати «{{boostFeatureName}}», виплати не буде.',
  cancelBoostConfirmButton: 'Скасувати «{{boostFeatureName}}»',
  cancelBoostSuccessMessage: 'Акцію «{{boostFeatureName}}» скасовано.',
  cancelBoostErrorMessage:
    'Не вдалося скасувати акцію «{{boostFeatureName}}». Спробуйте ще раз або зв’яжіться з підтримкою.',
  iconsExplanationHeader: 'Що означають значки: {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Значок дострокової виплати означає, що виплату за акцією «{{boostFeatureName}}» ви отримаєте, щойно досягнете максимального виграшу. Без нього виплата надходить після завершення акції.',
  maxPayoutRewardDescription:
    'Якщо на картці є значок винагороди за максимальну виплату, акція «{{boostFeatureName}}» принесе вам додаткову винагороду, коли ви досягнете максимального виграшу.',
  boostTypeLabel: 'Тип акції «{{boostFeatureName}}»',
  activateGamesBoostSuccessMessage: 'Акцію «{{boostFeatureName}}» активовано. Грайте: якщо виграєте, отримаєте більше.',
  activateSportsBoostSuccessMessage:
    'Акцію «{{boostFeatureName}}» активовано. Робіть ставки: якщо виграєте, отримаєте більше.',
  errorStateHeader: 'Не вдалося завантажити акцію «{{boostFeatureName}}»',
  errorStateInformationText:
    'Під час завантаження акції «{{boostFeatureName}}» сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  winsErrorStateHeader: 'Не вдалося завантажити виграші з розділу «{{boostsFeatureName}}»',
  optInErrorMessage: 'Не вдалося зберегти ваш вибір. Спробуйте ще раз або зв’яжіться з підтримкою.',
  progressionLabel: 'Прогрес:',
  minimumRankRequiredLabel: 'Мінімальний ранг:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} закінчиться через:',
  optInButton: 'Взяти участь',
  optOutButton: 'Припинити участь',
  boostCompletedNoteTitle: 'Зверніть увагу:',
  boostCompletedNoteDescription: 'Ви виконали умови буста. Вашу винагороду буде розблоковано, коли акція завершиться.',
  startsInLabel: 'Почнеться через:',
  generalInformationTitle: 'Загальна інформація',
  rateLabel: '{{boostFeatureName, capitalize}}: розмір',
  minOddsLabel: 'Мінімальний коефіцієнт',
  maxPayoutLabel: 'Максимальна виплата',
  minMultiplierLabel: 'Мінімальний множник',
  voucherExpirationLabel: 'Термін дії ваучера',
  extraRewardLabel: 'Додаткова винагорода',
  rewardLabel: 'Винагорода',
  eligibleGamesLabel: 'Ігри-учасниці',
  seeGamesButton: 'Переглянути ігри',
  eligibleBetsLabel: 'Ставки в акції',
  seeBetsButton: 'Переглянути ставки',
  timingTitle: 'Терміни',
  startsLabel: 'Початок',
  startedOnLabel: 'Почалося',
  toActivateBeforeLabel: 'Час на активацію',
  timeLeftLabel: 'Залишилося',
  boostsBadRequestType: {
    unknown:
      'Під час активації акції «{{boostFeatureName}}» сталася помилка. Спробуйте ще раз або зв’яжіться з підтримкою.',
    activeBoostSameType:
      'Акцію «{{boostFeatureName}}» не можна активувати, бо у вас уже діє інша акція такого самого типу.',
    nonExpiredSelfActivatedBoostPresent: 'Акцію «{{boostFeatureName}}» не можна активувати, бо ви вже активували іншу.',
    boostDoesNotExist:
      'Акцію «{{boostFeatureName}}», яку ви хочете активувати, не знайдено. Спробуйте ще раз або зв’яжіться з підтримкою.',
    boostDoesNotBelongToUser: 'Акція «{{boostFeatureName}}», яку ви хочете активувати, не належить до вашого акаунта.',
    boostAlreadyActivated: 'Акцію «{{boostFeatureName}}» уже активовано.',
    boostExpired: 'Термін дії акції «{{boostFeatureName}}» минув, тому активувати її вже не можна.',
    invalidStateForCancellation:
      'Під час активації акції «{{boostFeatureName}}» сталася неочікувана помилка. Спробуйте ще раз або зв’яжіться з підтримкою.',
    invalidAggregationFunction:
      'Під час активації акції «{{boostFeatureName}}» сталася неочікувана помилка. Спробуйте ще раз або зв’яжіться з підтримкою.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Термін дії акції «{{boostFeatureName}}» минув, тому активувати її вже не можна.',
    boostAlreadyActivated: 'Акцію «{{boostFeatureName}}» уже активовано.',
    activeBoostSameType:
      'Акцію «{{boostFeatureName}}» не можна активувати, бо у вас уже діє інша акція такого самого типу.',
    none: 'Акцію «{{boostFeatureName}}» не можна активувати. Спробуйте пізніше або зв’яжіться з підтримкою.',
  },
  notAllowed: {
    description:
      'Ця сторінка вам недоступна, бо ви не можете брати участь в акціях. Якщо маєте запитання, зв’яжіться з підтримкою.',
    title: 'Акції недоступні для вашого акаунта',
  },
  cannotParticipateReason: {
    none: 'Зараз ви не можете взяти участь у цій акції. Спробуйте пізніше або зв’яжіться з підтримкою.',
    belowMinimumLoyaltyRank:
      'Ваш ранг у програмі «{{loyaltyProgramName}}» занизький. Акція «{{boostFeatureName}}» доступна, починаючи з рангу «{{minimumLoyaltyRankName}}».',
  },
  boostWinDetails: {
    errorStateHeader: 'Не вдалося завантажити акцію «{{boostFeatureName}}»',
    errorStateInformationText:
      'Під час завантаження акції «{{boostFeatureName}}» сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  },
  optInErrors: {
    userNotFound: 'Ваш профіль не знайдено. Спробуйте пізніше або зв’яжіться з підтримкою.',
    userNotOptIn: 'Ви не ввімкнули {{boostsFeatureName}}. Увімкніть цю функцію, щоб продовжити.',
    individualOptInItemNotFound: 'Акція «{{boostFeatureName}}» більше не доступна.',
    unsupportedIndividualOptInType: 'Цей тип акції «{{boostFeatureName}}» не підтримується.',
    individualOptInItemNotActive: 'Акція «{{boostFeatureName}}» зараз неактивна. Зазирніть пізніше.',
    optInDisabled: 'Зараз увімкнути {{boostsFeatureName}} не можна. Спробуйте пізніше.',
    userNotAllowedToReceivePromotions: 'Ви не можете брати участь в акціях.',
  },
}
