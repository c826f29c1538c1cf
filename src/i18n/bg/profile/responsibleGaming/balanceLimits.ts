export const balanceLimits = {
  setBalanceLimitButton: 'Задай лимит за баланс',
  header: 'Лимит за баланс',
  changeBalanceLimitLabel: 'Променете лимита си за баланс',
  errorStateHeader: 'Лимитите Ви за баланс не се заредиха',
  errorStateInformationText:
    'Възникна проблем при зареждането на лимитите Ви за баланс. Опитайте отново по-късно или се свържете с поддръжката.',
  emptyStateTitle: 'Не сте заявявали промени',
  requestedLimitUpdates: 'Всички заявени промени на лимита',
  informationText:
    'Запазете контрол.\nЗадайте максимален баланс.\nПарите над лимита за баланс се теглят автоматично към банковата Ви сметка.',
  informationTextBlocksPlay:
    'Запазете контрол.\nЗадайте максимален баланс.\nЩом балансът Ви го надхвърли, трябва да заявите теглене, за да продължите да играете.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'От {{date}} няма да можете да играете, докато балансът Ви е над лимита за баланс. Сумите над лимита ще остават в баланса Ви, вместо да се теглят автоматично.',
  balanceLimit: 'Лимит за баланс',
  amountLeftText: 'Остават {{amount}}',
  cancelLimitButton: 'Премахни',
  notSetText: 'Не е зададен',
  bottomSheetCancelButton: 'Отказ',
  bottomSheetConfirmButton: 'Продължи',
  changeLimitSuccessMessage: 'Лимитът Ви е зададен.',
  expiring: 'Изтича на: {{date}}',
  upcomingLimitUpdateText: 'От {{date}} Вашият лимит за баланс ще бъде {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Промяна на лимита за баланс',
  cancelBalanceLimitBottomSheetTitle: 'Премахване на лимита за баланс',
  changeBalanceLimitBottomSheetDescription: 'Наистина ли искате да промените лимита си за баланс на {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Наистина ли искате да премахнете лимита си за баланс?',
  cancelLimitSuccessMessage: 'Лимитът Ви е премахнат.',
  changeLimitErrorMessage:
    'Възникна проблем при промяната на лимита Ви за баланс. Опитайте отново по-късно или се свържете с поддръжката.',
  amountValidation: {
    minAmount: 'Минималният лимит за баланс е {{amount}}.',
    maxAmount: 'Максималният лимит за баланс е {{amount}}.',
    notSameAsCurrent: 'Това вече е активният Ви лимит. Въведете друга сума.',
    required: 'Изберете сума за лимита си.',
    valid: 'Въведете валиден лимит за баланс.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Можете да заявите нов лимит, когато изтече периодът на изчакване след теста Ви за отговорна игра.',
    awaitingUpdateCooldownPeriod: 'Можете да заявите нов лимит, след като изтече периодът на изчакване.',
    awaitingDeclineCooldownPeriod:
      'Последната Ви заявка беше отказана. Можете да заявите нов лимит, след като изтече периодът на изчакване.',
    referenceNotFound: 'Възникна проблем: липсва референция. Свържете се с поддръжката.',
    specialLimitUpdateRequestAlreadyQueued:
      'Заявката Ви за промяна на лимита вече се обработва. Благодарим Ви за търпението.',
    limitTypeNotEnabled: 'В момента лимитите за баланс за този период не са достъпни. Изберете друг период.',
    financialVerificationRequired:
      'Първо потвърдете финансовото си състояние. Можете да го направите в раздел „Верификация“ в настройките на профила си.',
    periodNotEnabled: 'Този период не е достъпен. Изберете друг период за лимита си.',
    noChange: 'Този лимит за баланс е същият като активния Ви лимит или последната Ви заявка.',
    noLimitToCancel: 'Възникна проблем при промяната на лимита Ви за баланс. Свържете се с поддръжката.',
    declarationNeeded:
      'Трябва да проверим данните Ви, преди да можете да промените лимита си. Качете документите си за верификация.',
    invalidLimitValue: 'Тази сума не е валидна. Изберете друга сума или се свържете с поддръжката.',
    invalidUserId: 'Възникна проблем: профилът Ви не беше намерен. Свържете се с поддръжката.',
    invalidModelState: 'Възникна проблем при промяната на лимита Ви за баланс. Свържете се с поддръжката.',
    balanceLimitUnderBalance: 'Този лимит за баланс е по-нисък от текущия Ви баланс.',
    userNotVerified:
      'Първо потвърдете самоличността си. Можете да го направите в раздел „Верификация“ в настройките на профила си.',
    multiLimitUpdateNotEnabled: 'Не можете да промените няколко лимита наведнъж.',
    jointLimitUpdateRequestRejected: 'Този лимит не беше променен, защото друг лимит от същата заявка беше отказан.',
  },
}
