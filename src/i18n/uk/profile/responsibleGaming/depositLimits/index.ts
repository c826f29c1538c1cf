import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Ліміти депозитів',
  depositLimitRequestsHeader: 'Запити щодо лімітів депозитів',
  depositLimitRequestsErrorStateHeader: 'Не вдалося завантажити ваші запити щодо лімітів депозитів',
  depositLimitRequestsErrorStateInformationText:
    'Під час завантаження ваших лімітів депозитів сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  depositLimitRequestsEmptyStateTitle: 'Ви ще не подавали запитів на зміну лімітів депозитів',
  informationText:
    'Зберігайте контроль. Установіть ліміти депозитів і визначте, скільки ви можете внести за день, тиждень чи місяць.',
  limitTitle: '{{period}} ліміт',
  amountLeftText: 'Залишилося {{amount}}',
  notSetText: 'Не встановлено',
  changeLimitButton: 'Змінити',
  cancelLimitButton: 'Зняти',
  newLimitActiveFromLabel: 'Ваш новий ліміт діятиме з {{date}}',
  declineCooldownWarning:
    'Ваш запит на зміну цього ліміту депозитів відхилено. До {{dateUntil}} ви не можете подати запит на вищий ліміт для цього періоду.',
  updateLimitRequestTitle: '{{value}} (новий {{period}} ліміт)',
  cancelLimitRequestTitle: 'Запит зняти {{period}} ліміт',
  changeDepositLimitLabel: 'Змінити {{period}} ліміт',
  saveDepositLimitButton: 'Зберегти {{period}} ліміт',
  bottomSheetConfirmButton: 'Продовжити',
  bottomSheetCancelButton: 'Скасувати',
  cancelBalanceLimitBottomSheetTitle: 'Зняти ліміт депозитів',
  cancelBalanceLimitBottomSheetDescription: 'Ви справді хочете зняти свій ліміт депозитів?',
  changeBalanceLimitBottomSheetDescription: 'Ви справді хочете встановити ліміт депозитів {{amount}}?',
  changeBalanceLimitBottomSheetTitle: 'Змінити ліміт депозитів',
  changeLimitErrorMessage:
    'Під час зміни вашого ліміту депозитів сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  openChatButton: 'Відкрити чат',
  statusNoteTitle: 'Зверніть увагу:',
  startTestButton: 'Почати тест',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Ваш {{period}} ліміт депозитів перестає діяти з невідомої причини.',
    awaitingCooldownPeriodCancelRequest: 'Ваш {{period}} ліміт депозитів буде знято {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'З {{date}} ваш {{period}} ліміт депозитів становитиме {{amount}}.',
    awaitingSolvencyVerificationDocuments:
      'Перш ніж змінити ваш {{period}} ліміт депозитів, ми маємо отримати документи про вашу платоспроможність.',
    awaitingApprovalFromBGC: 'Ваш запит очікує на схвалення Комісії з азартних ігор Бельгії (BGC).',
    awaitingApprovalFromNationalBank: 'Ваш {{period}} ліміт депозитів очікує на схвалення Національного банку Бельгії.',
    expiringCanExceedResponseUnknown:
      'Під час звернення до Національного банку Бельгії сталася помилка. Зв’яжіться з підтримкою.',
    expiringManualApproval: 'Після ручного схвалення ваш {{period}} ліміт депозитів перестає діяти.',
    awaitingManualApprovalResponsibleGamingTest:
      'Ваш {{period}} ліміт депозитів очікує на ручне схвалення через ваш тест із відповідальної гри.',
    awaitingResponsibleGamingTestResponse:
      'Пройдіть тест із відповідальної гри, щоб змінити свій {{period}} ліміт депозитів.',
    awaitingResponsibleGamingContactMoment:
      'Перш ніж збільшити ваш ліміт, ми маємо з вами поговорити. Наша підтримка невдовзі зв’яжеться з вами.',
    awaitingFinancialVerificationApproval:
      'Ми перевіряємо ваш документ для фінансової верифікації. Дякуємо за терпіння.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      'Ви не можете подавати запити на ліміти депозитів, вищі за ці суми:\n{{defaultDailyLimit}} євро на день\n{{defaultWeeklyLimit}} євро на тиждень\n{{defaultMonthlyLimit}} євро на місяць\nДо: {{dateUntil}}\nПричина: {{reason}}\nЗменшити свої ліміти ви можете й зараз.',
    specialLimitPermissionReasons: {
      none: 'Невідомо',
      awaitingUpdateCooldownPeriod: 'Період очікування після останньої зміни ліміту ще не минув',
      awaitingResponsibleGamingTestCooldownPeriod: 'Період очікування після тесту з відповідальної гри ще не минув',
      awaitingDeclineCooldownPeriod: 'Період очікування після відхиленого запиту ще не минув',
    },
  },
  exceedRequest: {
    title: 'Перевірка Національного банку Бельгії',
    requestDateCaption: 'Дата запиту: {{requestDate}}',
    description:
      'Щоб збільшити ліміт депозитів понад {{maxWeeklyFinancialVerificationRequired}} на тиждень, потрібне схвалення Національного банку Бельгії. Навіть тоді новий ліміт буде схвалено лише через 72 години від дати запиту.',
    bgcCanExceedResponse: {
      canExceed: 'Схвалено',
      cannotExceed: 'Відхилено',
      unknown: 'Невідомо',
      pending: 'В обробці',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Виберіть суму, щоб установити {{period}} ліміт депозитів.',
    positive: 'Ваш {{period}} ліміт депозитів має бути більшим за 0.',
    minAmount: 'Мінімальний {{period}} ліміт депозитів — {{amount}}.',
    maxAmount: 'Максимальний {{period}} ліміт депозитів — {{amount}}.',
    valid: 'Введіть правильний ліміт депозитів.',
  },
  multiLimit,
}
