export const permissions = {
  title: 'Функции {{tenantName}}',
  description: 'Выберите функции, которыми хотите пользоваться. Включить или отключить их можно в любое время.',
  enableAllButton: 'Включить все функции',
  termsAndConditions: 'Правила и условия',
  manageOptInPermissionsButton: 'Открыть настройки функций',
  goBackButton: 'Назад',
  loyaltyOptIn: {
    title: '{{loyaltyProgramName, capitalize}}',
    description:
      'Присоединяйтесь к «{{loyaltyProgramName}}», программе лояльности {{tenantName}}. За каждую ставку на реальные деньги вам начисляются {{loyaltySpendablePointsName}}, и растут ваши {{statusPointsName}}. Получайте более высокие ранги, лучшие награды и скидки в магазине «{{loyaltyshopName}}».',
    featureLockedTitle: 'Функция отключена в ваших настройках',
    featureLockedDescriptionLabel:
      'Вы не включили эту функцию. Включите её, чтобы получать от {{tenantName}} ещё больше удовольствия.',
  },
  splashOptIn: {
    title: '{{splashQuizName, capitalize}}',
    description: 'Пройдите «{{splashQuizName}}» и выигрывайте призы по пути. Попробуйте прямо сейчас.',
    featureLockedTitle: 'Функция «{{splashQuizName, capitalize}}» отключена',
    featureLockedDescriptionLabel:
      'Функция «{{splashQuizName}}» отключена в ваших настройках. Включить её можно в настройках функций.',
  },
  moneyVaultOptIn: {
    title: 'Денежный сейф',
    featureLockedDescriptionLabel:
      'Денежный сейф отключён в ваших настройках. Включить его можно в настройках функций.',
    featureLockedTitle: 'Функция отключена в ваших настройках',
    description:
      'Используйте {{moneyVaultTokensName}}, чтобы подобрать код к одному из сейфов. Чем больше сейф, тем больше приз.',
  },
  operatorJackpotOptIn: {
    title: 'Джекпоты',
    description:
      'Играйте в любимую игру с любой ставкой и получите шанс выиграть один из джекпотов. Подробнее — на странице о джекпотах.',
    featureLockedTitle: 'Джекпоты отключены',
    featureLockedDescriptionLabel: 'Эта функция отключена в ваших настройках. Включить её можно в настройках функций.',
  },
  notAllowed: {
    title: 'Акции недоступны для вашего аккаунта',
    description:
      'Эта страница вам недоступна, потому что вы не можете участвовать в акциях. Если у вас есть вопросы, обратитесь в поддержку.',
  },
} as const
