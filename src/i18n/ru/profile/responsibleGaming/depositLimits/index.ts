import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Лимиты депозита',
  depositLimitRequestsHeader: 'Запросы на изменение лимитов',
  depositLimitRequestsErrorStateHeader: 'Не удалось загрузить ваши запросы на изменение лимитов',
  depositLimitRequestsErrorStateInformationText:
    'При загрузке ваших лимитов депозита произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
  depositLimitRequestsEmptyStateTitle: 'Вы не запрашивали изменений лимитов депозита',
  informationText:
    'Держите игру под контролем. Лимиты депозита определяют, сколько вы можете внести за день, неделю или месяц.',
  limitTitle: '{{period}} лимит',
  amountLeftText: 'Осталось: {{amount}}',
  notSetText: 'Не установлен',
  changeLimitButton: 'Изменить',
  cancelLimitButton: 'Снять',
  newLimitActiveFromLabel: 'Ваш новый лимит действует с {{date}}',
  declineCooldownWarning:
    'Ваш запрос на изменение этого лимита депозита отклонён. Запросить более высокий лимит для этого периода нельзя до {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (новый {{period}} лимит)',
  cancelLimitRequestTitle: 'Снятие: {{period}} лимит',
  changeDepositLimitLabel: 'Изменить {{period}} лимит',
  saveDepositLimitButton: 'Сохранить {{period}} лимит',
  bottomSheetConfirmButton: 'Продолжить',
  bottomSheetCancelButton: 'Отменить',
  cancelBalanceLimitBottomSheetTitle: 'Снять лимит депозита',
  cancelBalanceLimitBottomSheetDescription: 'Вы уверены, что хотите снять лимит депозита?',
  changeBalanceLimitBottomSheetDescription: 'Вы уверены, что хотите установить лимит депозита {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Изменить лимит депозита',
  changeLimitErrorMessage:
    'При изменении лимита депозита произошла ошибка. Попробуйте позже или обратитесь в поддержку.',
  openChatButton: 'Открыть чат',
  statusNoteTitle: 'Обратите внимание:',
  startTestButton: 'Начать тест',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Ваш {{period}} лимит депозита перестаёт действовать по неизвестной причине.',
    awaitingCooldownPeriodCancelRequest: 'Ваш {{period}} лимит депозита будет снят {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Ваш новый {{period}} лимит депозита с {{date}}: {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'Чтобы изменить ваш {{period}} лимит депозита, нам нужны документы о вашей платёжеспособности.',
    awaitingApprovalFromBGC: 'Ваш запрос ожидает одобрения Комиссии по азартным играм Бельгии (BGC).',
    awaitingApprovalFromNationalBank: 'Ваш {{period}} лимит депозита ожидает одобрения Национального банка Бельгии.',
    expiringCanExceedResponseUnknown:
      'При обращении в Национальный банк Бельгии произошла ошибка. Обратитесь в поддержку.',
    expiringManualApproval: 'Ваш {{period}} лимит депозита перестаёт действовать после ручного одобрения.',
    awaitingManualApprovalResponsibleGamingTest:
      'Ваш {{period}} лимит депозита ожидает ручной проверки из-за вашего теста на ответственную игру.',
    awaitingResponsibleGamingTestResponse:
      'Пройдите тест на ответственную игру, чтобы изменить {{period}} лимит депозита.',
    awaitingResponsibleGamingContactMoment:
      'Прежде чем повысить ваш лимит, нам нужно с вами поговорить. Наша поддержка скоро с вами свяжется.',
    awaitingFinancialVerificationApproval: 'Мы проверяем ваш документ для финансовой проверки. Спасибо за терпение.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Вы не можете запросить лимиты депозита выше этих сумм:\n{{defaultDailyLimit}} евро в день\n{{defaultWeeklyLimit}} евро в неделю\n{{defaultMonthlyLimit}} евро в месяц\nДо: {{dateUntil}}\nПричина: {{reason}}\nСнизить лимиты можно и сейчас.',
    specialLimitPermissionReasons: {
      none: 'Неизвестно',
      awaitingUpdateCooldownPeriod: 'Период ожидания после последнего изменения лимита ещё не закончился',
      awaitingResponsibleGamingTestCooldownPeriod:
        'Период ожидания после теста на ответственную игру ещё не закончился',
      awaitingDeclineCooldownPeriod: 'Период ожидания после отклонённого запроса ещё не закончился',
    },
  },
  exceedRequest: {
    title: 'Проверка Национального банка Бельгии',
    requestDateCaption: 'Дата запроса: {{requestDate}}',
    description:
      'Чтобы повысить лимит депозита сверх {{maxWeeklyFinancialVerificationRequired}} в неделю, нужно одобрение Национального банка Бельгии. Но и тогда новый лимит будет одобрен только через 72 часа после даты запроса.',
    bgcCanExceedResponse: {
      canExceed: 'Одобрено',
      cannotExceed: 'Отклонено',
      unknown: 'Неизвестно',
      pending: 'В обработке',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Укажите {{period}} лимит депозита.',
    positive: 'Ваш {{period}} лимит депозита должен быть больше 0.',
    minAmount: 'Минимальный {{period}} лимит депозита — {{amount}}.',
    maxAmount: 'Максимальный {{period}} лимит депозита — {{amount}}.',
    valid: 'Введите корректный лимит депозита.',
  },
  multiLimit,
} as const
