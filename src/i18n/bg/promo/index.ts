import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Промоциите не се заредиха',
  errorStateInformationText:
    'Възникна проблем при зареждането на промоциите. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
  emptyStateTitle: 'В момента няма активни промоции. Проверете отново скоро!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: '„{{splashQuizName}}“ не се зареди',
    errorStateInformationText:
      'Възникна проблем при зареждането на „{{splashQuizName}}“. Опитайте отново по-късно или се свържете с поддръжката.',
    notAllowed: {
      description:
        'Тази страница не е достъпна за Вас, защото нямате право да получавате промоции. Ако имате въпроси, свържете се с поддръжката.',
      title: 'Промоциите не са достъпни за профила Ви',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Промоциите не са достъпни за профила Ви',
        description: 'Не можете да участвате в тази промоция, защото все още не сте направили депозит.',
      },
      notAllowedSportPromotions: {
        title: 'Промоциите не са достъпни за профила Ви',
        description:
          'Не можете да участвате в тази промоция, защото не сте изпълнили условията (повече информация ще намерите на страницата с промоции).',
      },
      notAllowedGamePromotions: {
        title: 'Промоциите не са достъпни за профила Ви',
        description: 'Не можете да участвате в тази промоция, защото нямате право да получавате промоции.',
      },
      userNotFound: {
        title: '„{{splashQuizName}}“ не се зареди',
        description:
          'Възникна проблем при зареждането на „{{splashQuizName}}“. Опитайте отново по-късно или се свържете с поддръжката.',
      },
      userNotOptedIn: {
        title: 'Промоциите не са достъпни за профила Ви',
        description: 'Не можете да участвате в тази промоция, защото не сте се включили в нея.',
      },
      noBetPlaced: {
        title: 'Промоциите не са достъпни за профила Ви',
        description:
          'Не можете да участвате в тази промоция, защото не сте изпълнили условията (повече информация ще намерите на страницата с промоции).',
      },
    },
  },
  vault: {
    tokensText: 'Жетони: {{tokens}}',
    errorStateInformationText:
      'Възникна проблем при зареждането на трезора. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
    errorStateHeader: 'Трезорът не се зареди',
    exitAlertConfirmButton: 'Излез',
    exitAlertCancelButton: 'Отказ',
    exitAlertMessage: 'Наистина ли искате да излезете от трезора?',
    exitAlertTitle: 'Изход от трезора',
    notAllowed: {
      title: 'Промоциите не са достъпни за профила Ви',
      description:
        'Тази страница не е достъпна за Вас, защото нямате право да получавате промоции. Ако имате въпроси, свържете се с поддръжката.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'Възникна проблем при зареждането на промо календара. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
    errorStateHeader: 'Промо календарът не се зареди',
    exitAlertConfirmButton: 'Излез',
    exitAlertCancelButton: 'Отказ',
    exitAlertMessage: 'Наистина ли искате да излезете от промо календара?',
    exitAlertTitle: 'Изход от промо календара',
  },
  boosterPack: {
    boosterPacksLeftText: 'Налични: {{boosterPacksLeft}}',
    errorStateInformationText:
      'Възникна проблем при зареждането на бустер пакета. Опитайте отново по-късно или се свържете с поддръжката, ако проблемът продължава.',
    errorStateHeader: 'Бустер пакетът не се зареди',
    exitAlertConfirmButton: 'Излез',
    exitAlertCancelButton: 'Отказ',
    exitAlertMessage: 'Наистина ли искате да излезете от {{featureName}}?',
    exitAlertTitle: 'Изход от {{featureName}}',
  },
}
