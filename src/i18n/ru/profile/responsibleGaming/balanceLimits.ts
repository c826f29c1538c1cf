export const balanceLimits = {
  setBalanceLimitButton: 'Установить лимит баланса',
  header: 'Лимит баланса',
  changeBalanceLimitLabel: 'Изменить лимит баланса',
  errorStateHeader: 'Не удалось загрузить ваши лимиты баланса',
  errorStateInformationText:
    'При загрузке ваших лимитов баланса произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
  emptyStateTitle: 'Вы не запрашивали изменений',
  requestedLimitUpdates: 'Все запросы на изменение лимита',
  informationText:
    'Держите игру под контролем.\nУстановите максимальный баланс.\nДеньги сверх лимита баланса автоматически выводятся на ваш банковский счёт.',
  informationTextBlocksPlay:
    'Держите игру под контролем.\nУстановите максимальный баланс.\nКогда баланс превысит его, для продолжения игры нужно будет запросить вывод средств.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'С {{date}} вы не сможете играть, пока ваш баланс выше лимита баланса. Сумма сверх лимита останется на балансе и не будет выводиться автоматически.',
  balanceLimit: 'Лимит баланса',
  amountLeftText: 'Осталось: {{amount}}',
  cancelLimitButton: 'Снять',
  notSetText: 'Не установлен',
  bottomSheetCancelButton: 'Отменить',
  bottomSheetConfirmButton: 'Продолжить',
  changeLimitSuccessMessage: 'Ваш лимит установлен.',
  expiring: 'Действует до: {{date}}',
  upcomingLimitUpdateText: 'Ваш новый лимит баланса с {{date}}: {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Изменить лимит баланса',
  cancelBalanceLimitBottomSheetTitle: 'Снять лимит баланса',
  changeBalanceLimitBottomSheetDescription: 'Вы уверены, что хотите установить лимит баланса {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Вы уверены, что хотите снять лимит баланса?',
  cancelLimitSuccessMessage: 'Ваш лимит снят.',
  changeLimitErrorMessage:
    'При изменении лимита баланса произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
  amountValidation: {
    minAmount: 'Минимальный лимит баланса — {{amount}}.',
    maxAmount: 'Максимальный лимит баланса — {{amount}}.',
    notSameAsCurrent: 'Это уже ваш активный лимит. Введите другую сумму.',
    required: 'Выберите сумму лимита.',
    valid: 'Введите корректный лимит баланса.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Прежде чем запросить новый лимит, дождитесь окончания периода ожидания после теста на ответственную игру.',
    awaitingUpdateCooldownPeriod: 'Прежде чем запросить новый лимит, дождитесь окончания периода ожидания.',
    awaitingDeclineCooldownPeriod:
      'Ваш последний запрос отклонён. Прежде чем запросить новый лимит, дождитесь окончания периода ожидания.',
    referenceNotFound: 'Произошла ошибка: номер запроса не найден. Обратитесь в поддержку.',
    specialLimitUpdateRequestAlreadyQueued: 'Ваш запрос на изменение лимита уже обрабатывается. Спасибо за терпение.',
    limitTypeNotEnabled: 'Лимиты баланса для этого периода сейчас недоступны. Выберите другой период.',
    financialVerificationRequired:
      'Сначала пройдите финансовую проверку в настройках аккаунта, в разделе «Верификация».',
    periodNotEnabled: 'Этот период недоступен. Выберите для лимита другой период.',
    noChange: 'Этот лимит баланса совпадает с активным лимитом или с вашим последним запросом.',
    noLimitToCancel: 'При изменении лимита баланса произошла ошибка. Обратитесь в поддержку.',
    declarationNeeded:
      'Прежде чем изменить лимит, мы должны проверить ваши данные. Загрузите документы для верификации.',
    invalidLimitValue: 'Эта сумма не подходит. Выберите другую или обратитесь в поддержку.',
    invalidUserId: 'Произошла ошибка: ваш аккаунт не найден. Обратитесь в поддержку.',
    invalidModelState: 'При изменении лимита баланса произошла ошибка. Обратитесь в поддержку.',
    balanceLimitUnderBalance: 'Этот лимит баланса ниже вашего текущего баланса.',
    userNotVerified: 'Сначала подтвердите личность в настройках аккаунта, в разделе «Верификация».',
    multiLimitUpdateNotEnabled: 'Изменить несколько лимитов сразу нельзя.',
    jointLimitUpdateRequestRejected: 'Этот лимит не изменён, потому что другой лимит в том же запросе отклонён.',
  },
} as const
