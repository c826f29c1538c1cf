export const boosts = {
  header: 'Увеличете печалбите си',
  winsTab: 'Печалби',
  lastUpdatedText: 'Последна актуализация: {{datetime}}',
  winsEmptyStateTitle: 'Все още няма печалби',
  cancelBoostGoBackButton: 'Назад',
  earlyMaxPayoutLabel: 'Ранно максимално изплащане',
  maxPayoutRewardLabel: 'Награда за максимално изплащане',
  durationLabel: 'Продължителност',
  earlyPayoutAlertTitle: 'Възможно е ранно изплащане',
  earlyPayoutAlertDescription: 'Този бонус се изплаща веднага щом достигнете максималната печалба от {{maxPayout}}.',
  activateNowButton: 'Активирай сега',
  timeLeftToActivateLabel: 'Оставащо време за активиране:',
  betNowButton: 'Заложи сега',
  playNowButton: 'Играй сега',
  payoutPending: 'В изчакване',
  activateErrorMessage:
    'Активирането не беше успешно. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  payoutAmountLabel: 'Изплатена сума',
  activatedLabel: 'Активирано',
  paidOutLabel: 'Изплатено',
  payoutTypeLabel: 'Вид изплащане',
  minimumWinAmountLabel: 'Минимална печалба',
  winsErrorStateInformationText:
    'Възникна проблем при зареждането на печалбите Ви от бустове. Опитайте отново по-късно или се свържете с поддръжката.',
  caption:
    'Вижте кои {{boostsFeatureName}} предстоят, активирайте наличните и използвайте пълноценно активните, за да увеличите печалбите си.',
  boostsIconsExplainedLink: 'Какво означават иконите за {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} в действие',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}}, които предстоят',
  unclaimedBoostsTitle: 'Активирайте своите {{boostsFeatureName}}',
  emptyStateTitle: 'Няма {{boostsFeatureName}}',
  emptyStateDescription: 'Проверете скоро за най-новите {{boostsFeatureName}} и ексклузивни оферти.',
  cancelBoostButton: 'Отмени {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Отмяна на {{boostFeatureName}}',
  cancelBoostAlertMessage: 'Ако отмените тази промоция „{{boostFeatureName}}“, няма да има изплащане.',
  cancelBoostConfirmButton: 'Отмени {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Промоцията „{{boostFeatureName}}“ е отменена.',
  cancelBoostErrorMessage:
    'Промоцията „{{boostFeatureName}}“ не беше отменена. Опитайте отново или се свържете с поддръжката.',
  iconsExplanationHeader: 'Какво означават иконите за {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    'Иконата за ранно изплащане означава, че промоцията „{{boostFeatureName}}“ се изплаща веднага щом достигнете максималната печалба. В противен случай се изплаща след края ѝ.',
  maxPayoutRewardDescription:
    'Когато на картата има икона за награда за максимално изплащане, промоцията „{{boostFeatureName}}“ Ви носи допълнителна награда, щом достигнете максималната печалба.',
  boostTypeLabel: 'Вид {{boostFeatureName}}',
  activateGamesBoostSuccessMessage:
    'Промоцията „{{boostFeatureName}}“ е активна. Играйте и се насладете на увеличените печалби.',
  activateSportsBoostSuccessMessage:
    'Промоцията „{{boostFeatureName}}“ е активна. Залагайте и се насладете на увеличените печалби.',
  errorStateHeader: 'Промоцията „{{boostFeatureName}}“ не се зареди',
  errorStateInformationText:
    'Възникна проблем при зареждането на промоцията „{{boostFeatureName}}“. Опитайте отново по-късно или се свържете с поддръжката.',
  winsErrorStateHeader: 'Печалбите от Вашите {{boostsFeatureName}} не се заредиха',
  optInErrorMessage: 'Изборът Ви не беше запазен. Опитайте отново или се свържете с поддръжката.',
  progressionLabel: 'Напредък:',
  minimumRankRequiredLabel: 'Минимален изискван ранг:',
  boostExpiresInLabel: '{{boostFeatureName, capitalize}} изтича след:',
  optInButton: 'Участвай',
  optOutButton: 'Прекрати участието',
  boostCompletedNoteTitle: 'Обърнете внимание:',
  boostCompletedNoteDescription: 'Изпълнихте буста. Наградата Ви ще се отключи, когато промоцията приключи.',
  startsInLabel: 'Започва след:',
  generalInformationTitle: 'Обща информация',
  rateLabel: '{{boostFeatureName, capitalize}}: размер',
  minOddsLabel: 'Минимален коефициент',
  maxPayoutLabel: 'Максимално изплащане',
  minMultiplierLabel: 'Минимален множител',
  voucherExpirationLabel: 'Валидност на ваучера',
  extraRewardLabel: 'Допълнителна награда',
  rewardLabel: 'Награда',
  eligibleGamesLabel: 'Участващи игри',
  seeGamesButton: 'Виж игрите',
  eligibleBetsLabel: 'Допустими залози',
  seeBetsButton: 'Виж залозите',
  timingTitle: 'Срокове',
  startsLabel: 'Начало',
  startedOnLabel: 'Започна на',
  toActivateBeforeLabel: 'Оставащо време за активиране',
  timeLeftLabel: 'Оставащо време',
  boostsBadRequestType: {
    unknown:
      'Възникна проблем при активирането на промоцията „{{boostFeatureName}}“. Опитайте отново или се свържете с поддръжката.',
    activeBoostSameType:
      'Тази промоция „{{boostFeatureName}}“ не може да бъде активирана, защото вече има активна от същия вид.',
    nonExpiredSelfActivatedBoostPresent:
      'Тази промоция „{{boostFeatureName}}“ не може да бъде активирана, защото вече активирахте друга.',
    boostDoesNotExist:
      'Промоцията „{{boostFeatureName}}“, която опитахте да активирате, не беше намерена. Опитайте отново или се свържете с поддръжката.',
    boostDoesNotBelongToUser:
      'Промоцията „{{boostFeatureName}}“, която опитахте да активирате, не принадлежи на Вашия профил.',
    boostAlreadyActivated: 'Тази промоция „{{boostFeatureName}}“ вече е активирана.',
    boostExpired: 'Тази промоция „{{boostFeatureName}}“ е изтекла и вече не може да бъде активирана.',
    invalidStateForCancellation:
      'Възникна неочакван проблем при активирането на промоцията „{{boostFeatureName}}“. Опитайте отново или се свържете с поддръжката.',
    invalidAggregationFunction:
      'Възникна неочакван проблем при активирането на промоцията „{{boostFeatureName}}“. Опитайте отново или се свържете с поддръжката.',
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Тази промоция „{{boostFeatureName}}“ е изтекла и вече не може да бъде активирана.',
    boostAlreadyActivated: 'Тази промоция „{{boostFeatureName}}“ вече е активирана.',
    activeBoostSameType:
      'Тази промоция „{{boostFeatureName}}“ не може да бъде активирана, защото вече има активна от същия вид.',
    none: 'Тази промоция „{{boostFeatureName}}“ не може да бъде активирана. Опитайте отново по-късно или се свържете с поддръжката.',
  },
  notAllowed: {
    description:
      'Тази страница не е достъпна за Вас, защото нямате право да получавате промоции. Ако имате въпроси, свържете се с поддръжката.',
    title: 'Промоциите не са достъпни за профила Ви',
  },
  cannotParticipateReason: {
    none: 'В момента не можете да участвате в този буст. Опитайте отново по-късно или се свържете с поддръжката.',
    belowMinimumLoyaltyRank:
      'Рангът Ви в {{loyaltyProgramName}} е твърде нисък. За промоцията „{{boostFeatureName}}“ е нужен ранг „{{minimumLoyaltyRankName}}“ или по-висок.',
  },
  boostWinDetails: {
    errorStateHeader: 'Промоцията „{{boostFeatureName}}“ не се зареди',
    errorStateInformationText:
      'Възникна проблем при зареждането на промоцията „{{boostFeatureName}}“. Опитайте отново по-късно или се свържете с поддръжката.',
  },
  optInErrors: {
    userNotFound: 'Профилът Ви не беше намерен. Опитайте отново по-късно или се свържете с поддръжката.',
    userNotOptIn: 'Не сте включили {{boostsFeatureName}}. Включете функцията, за да продължите.',
    individualOptInItemNotFound: 'Тази промоция „{{boostFeatureName}}“ вече не е достъпна.',
    unsupportedIndividualOptInType: 'Този вид {{boostFeatureName}} не се поддържа.',
    individualOptInItemNotActive: 'В момента тази промоция „{{boostFeatureName}}“ не е активна. Проверете по-късно.',
    optInDisabled: 'В момента {{boostsFeatureName}} не могат да бъдат включени. Опитайте отново по-късно.',
    userNotAllowedToReceivePromotions: 'Нямате право да получавате промоции.',
  },
}
