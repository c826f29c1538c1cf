import { loyalty } from './loyalty'
import { tournaments } from './tournaments'

export const promo = {
  errorStateHeader: 'Не удалось загрузить акции',
  errorStateInformationText:
    'При загрузке акций произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  emptyStateTitle: 'Сейчас нет активных акций, загляните позже!',
  loyalty,
  tournaments,
  splash: {
    errorStateHeader: 'Не удалось загрузить «{{splashQuizName}}»',
    errorStateInformationText:
      'При загрузке «{{splashQuizName}}» произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
    notAllowed: {
      description:
        'Эта страница вам недоступна, потому что вы не можете участвовать в акциях. Если у вас есть вопросы, обратитесь в поддержку.',
      title: 'Акции недоступны для вашего аккаунта',
    },
    splashBadRequestType: {
      noDepositMade: {
        title: 'Акции недоступны для вашего аккаунта',
        description: 'Вы не можете участвовать в этой акции, потому что ещё не вносили депозит.',
      },
      notAllowedSportPromotions: {
        title: 'Акции недоступны для вашего аккаунта',
        description:
          'Вы не можете участвовать в этой акции, потому что не выполнили её условия (подробнее на странице акций).',
      },
      notAllowedGamePromotions: {
        title: 'Акции недоступны для вашего аккаунта',
        description: 'Вы не можете участвовать в этой акции, потому что акции вам сейчас недоступны.',
      },
      userNotFound: {
        title: 'Не удалось загрузить «{{splashQuizName}}»',
        description: 'При загрузке «{{splashQuizName}}» произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
      },
      userNotOptedIn: {
        title: 'Акции недоступны для вашего аккаунта',
        description: 'Вы не можете участвовать в этой акции, потому что не включили её.',
      },
      noBetPlaced: {
        title: 'Акции недоступны для вашего аккаунта',
        description:
          'Вы не можете участвовать в этой акции, потому что не выполнили её условия (подробнее на странице акций).',
      },
    },
  },
  vault: {
    tokensText: 'Токены: {{tokens}}',
    errorStateInformationText:
      'При загрузке сейфа произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
    errorStateHeader: 'Не удалось загрузить сейф',
    exitAlertConfirmButton: 'Выйти',
    exitAlertCancelButton: 'Отменить',
    exitAlertMessage: 'Вы уверены, что хотите выйти из сейфа?',
    exitAlertTitle: 'Выход из сейфа',
    notAllowed: {
      title: 'Акции недоступны для вашего аккаунта',
      description:
        'Эта страница вам недоступна, потому что вы не можете участвовать в акциях. Если у вас есть вопросы, обратитесь в поддержку.',
    },
  },
  promotionalCalendar: {
    errorStateInformationText:
      'При загрузке календаря акций произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
    errorStateHeader: 'Не удалось загрузить календарь акций',
    exitAlertConfirmButton: 'Выйти',
    exitAlertCancelButton: 'Отменить',
    exitAlertMessage: 'Вы уверены, что хотите выйти из календаря акций?',
    exitAlertTitle: 'Выход из календаря акций',
  },
  boosterPack: {
    boosterPacksLeftText: 'Доступно: {{boosterPacksLeft}}',
    errorStateInformationText:
      'При загрузке бустер-пака произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
    errorStateHeader: 'Не удалось загрузить бустер-пак',
    exitAlertConfirmButton: 'Выйти',
    exitAlertCancelButton: 'Отменить',
    exitAlertMessage: 'Вы уверены, что хотите выйти из «{{featureName}}»?',
    exitAlertTitle: 'Выход из «{{featureName}}»',
  },
} as const
