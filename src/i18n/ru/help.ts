export const help = {
  overview: {
    screenTitle: 'Помощь',
    howCanWeHelp: 'Чем мы можем помочь?',
    searchBarPlaceholder: 'Поиск в центре помощи',
    searchResults: 'Результаты поиска',
    searchEmptyStateTitle: 'По запросу «{{searchTerm}}» ничего не найдено',
    categories: 'Категории',
    highlightedInsights: 'Популярные статьи',
    errorStateHeader: 'Не удалось загрузить центр помощи',
    errorStateInformationText:
      'При загрузке центра помощи произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
    informationHeader: 'У вас другой вопрос?',
    informationDescription: 'Наша поддержка охотно вам поможет.',
    chatButton: 'Написать в чат',
    callUsButton: 'Позвонить нам',
    sendEmailButton: 'Отправить письмо',
  },
  category: {
    categoryPickerInputLabel: 'Категория',
    searchBarPlaceholder: 'Поиск в этой категории',
    searchEmptyStateTitle: 'По запросу «{{searchTerm}}» ничего не найдено',
    emptyStateTitle: 'В этой категории нет статей',
    errorStateHeader: 'Не удалось загрузить категорию',
    errorStateInformationText:
      'При загрузке категории произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  },
  article: {
    relatedArticles: 'Похожие статьи',
    emptyStateTitle: 'Похожих статей нет',
    errorStateHeader: 'Не удалось загрузить статью',
    errorStateInformationText:
      'При загрузке статьи произошла ошибка. Попробуйте позже или обратитесь в поддержку, если проблема повторится.',
  },
} as const
