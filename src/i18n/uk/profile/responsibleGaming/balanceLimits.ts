export const balanceLimits = {
  setBalanceLimitButton: 'Установити ліміт балансу',
  header: 'Ліміт балансу',
  changeBalanceLimitLabel: 'Змінити ліміт балансу',
  errorStateHeader: 'Не вдалося завантажити ваші ліміти балансу',
  errorStateInformationText:
    'Під час завантаження ваших лімітів балансу сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  emptyStateTitle: 'Ви ще не подавали запитів на зміну',
  requestedLimitUpdates: 'Усі запити на зміну ліміту',
  informationText:
    'Зберігайте контроль.\nУстановіть максимальний баланс.\nГроші понад ваш ліміт балансу автоматично виводяться на ваш банківський рахунок.',
  informationTextBlocksPlay:
    'Зберігайте контроль.\nУстановіть максимальний баланс.\nЩойно ваш баланс його перевищить, вам потрібно буде подати запит на виведення коштів, щоб грати далі.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'З {{date}} ви не зможете грати, доки ваш баланс перевищуватиме ліміт балансу. Суми понад ліміт залишатимуться на балансі й більше не виводитимуться автоматично.',
  balanceLimit: 'Ліміт балансу',
  amountLeftText: 'Залишилося {{amount}}',
  cancelLimitButton: 'Зняти',
  notSetText: 'Не встановлено',
  bottomSheetCancelButton: 'Скасувати',
  bottomSheetConfirmButton: 'Продовжити',
  changeLimitSuccessMessage: 'Ваш ліміт установлено.',
  expiring: 'Діє до: {{date}}',
  upcomingLimitUpdateText: 'З {{date}} ваш ліміт балансу становитиме {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Змінити ліміт балансу',
  cancelBalanceLimitBottomSheetTitle: 'Зняти ліміт балансу',
  changeBalanceLimitBottomSheetDescription: 'Ви справді хочете встановити ліміт балансу {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Ви справді хочете зняти свій ліміт балансу?',
  cancelLimitSuccessMessage: 'Ваш ліміт знято.',
  changeLimitErrorMessage:
    'Під час зміни вашого ліміту балансу сталася помилка. Спробуйте пізніше або зв’яжіться з підтримкою.',
  amountValidation: {
    minAmount: 'Мінімальний ліміт балансу — {{amount}}.',
    maxAmount: 'Максимальний ліміт балансу — {{amount}}.',
    notSameAsCurrent: 'Цей ліміт уже діє. Введіть іншу суму.',
    required: 'Виберіть суму для свого ліміту.',
    valid: 'Введіть правильний ліміт балансу.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Перш ніж подавати запит на новий ліміт, зачекайте, доки мине період очікування після тесту з відповідальної гри.',
    awaitingUpdateCooldownPeriod: 'Перш ніж подавати запит на новий ліміт, зачекайте, доки мине період очікування.',
    awaitingDeclineCooldownPeriod:
      'Ваш останній запит відхилено. Перш ніж подавати запит на новий ліміт, зачекайте, доки мине період очікування.',
    referenceNotFound: 'Сталася помилка: не знайдено потрібного запису. Зв’яжіться з підтримкою.',
    specialLimitUpdateRequestAlreadyQueued: 'Ваш запит на зміну ліміту вже обробляється. Дякуємо за терпіння.',
    limitTypeNotEnabled: 'Ліміти балансу для цього періоду зараз недоступні. Виберіть інший період.',
    financialVerificationRequired:
      'Спершу пройдіть фінансову верифікацію. Це можна зробити в розділі «Верифікація» в налаштуваннях акаунта.',
    periodNotEnabled: 'Цей період недоступний. Виберіть для ліміту інший період.',
    noChange: 'Цей ліміт балансу збігається з чинним лімітом або вашим останнім запитом.',
    noLimitToCancel: 'Під час зміни вашого ліміту балансу сталася помилка. Зв’яжіться з підтримкою.',
    declarationNeeded:
      'Перш ніж ви зможете змінити ліміт, ми маємо перевірити ваші дані. Завантажте документи для верифікації.',
    invalidLimitValue: 'Ця сума неправильна. Виберіть іншу суму або зв’яжіться з підтримкою.',
    invalidUserId: 'Сталася помилка: ваш акаунт не знайдено. Зв’яжіться з підтримкою.',
    invalidModelState: 'Під час зміни вашого ліміту балансу сталася помилка. Зв’яжіться з підтримкою.',
    balanceLimitUnderBalance: 'Цей ліміт балансу нижчий за ваш поточний баланс.',
    userNotVerified: 'Спершу підтвердьте свою особу. Це можна зробити в розділі «Верифікація» в налаштуваннях профілю.',
    multiLimitUpdateNotEnabled: 'Змінити кілька лімітів одночасно не можна.',
    jointLimitUpdateRequestRejected: 'Цей ліміт не змінено, бо інший ліміт із того самого запиту відхилено.',
  },
}
