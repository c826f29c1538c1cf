export const playingBreak = {
  header: 'Пауза от играта',
  informationText:
    'Запазете контрол върху времето си за игра.\n\nОнлайн играта трябва да е забавление. Ако някога усетите, че играете повече, отколкото можете да си позволите, направете пауза.',
  unknownBreakNote:
    'Не успяхме да проверим дали вече имате активна пауза от играта. Въпреки това можете да започнете пауза.',
  durationRadioInputLabel: 'Продължителност',
  durationRequiredErrorMessage: 'Изберете продължителност.',
  customEndDatePickerInputLabel: 'Крайна дата по избор',
  customEndDateRequiredErrorMessage: 'Изберете крайна дата.',
  confirmationTitle: 'На път сте да направите пауза от играта',
  untilSubtitle: 'До {{date}} в {{time}}',
  noCashGamesOrDepositsSubtitle: 'Няма да можете да играете с реални пари и да депозирате',
  withdrawalAvailableSubtitle: 'Ще можете да теглите пари както досега',
  customEndDateOptionLabel: 'Крайна дата по избор',
  customEndDatePickerPlaceholder: 'ДД.ММ.ГГГГ',
  reasonTypePickerInputLabel: 'Причина',
  confirmationReasonTextInputLabel: 'Описание',
  confirmationReasonTextInputPlaceholder: 'Кажете ни защо искате да направите пауза',
  confirmationReasonRequiredErrorMessage: 'Въведете описание.',
  confirmButton: 'Потвърди паузата',
  cancelButton: 'Отказ',
  confirmFormSheetTitle: 'Искате ли пауза от играта?',
  confirmFormSheetDescription: 'Наистина ли искате да направите пауза от играта до {{date}}?',
  confirmFormSheetYesButton: 'Да',
  confirmFormSheetNoButton: 'Не',
  playingBreakSuccessMessage: 'Паузата Ви от играта започна.',
  cancellationDescription:
    'Имате активна пауза от играта и не можете да играете до {{date}} в {{time}}.\n\nПаузата Ви приключва след {{duration}}.\n\nАко смятате, че това е грешка, изпратете заявката за отмяна по-долу. Наш служител ще я разгледа до 24 часа.',
  cancellationReasonTextInputLabel: 'Причина',
  cancellationReasonTextInputPlaceholder: 'Кажете ни защо искате да отмените паузата си от играта',
  cancellationReasonRequiredErrorMessage: 'Въведете причина.',
  requestCancellationButton: 'Заяви отмяна',
  playingBreakCancellationSuccessMessage: 'Заявката Ви за отмяна на паузата от играта е изпратена.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Друго', informationMessage: '' },
    discontent: {
      optionLabel: 'Нещо не ми харесва',
      informationMessage:
        'Помогнете ни да станем по-добри. Свържете се с поддръжката и споделете мнението си: ще го вземем предвид.',
    },
    unfair: {
      optionLabel: 'Нямам честен шанс да спечеля',
      informationMessage:
        'Спазваме изцяло местното законодателство за хазарта, минаваме одит всяка година и гарантираме честна игра. Ако имате въпроси, свържете се с поддръжката.',
    },
    feelingUnwell: {
      optionLabel: 'Не се чувствам добре',
      informationMessage:
        'Добре е да си почивате от време на време. Хазартът трябва да остане забавление. Ако искате да поговорите с някого, свържете се с поддръжката и разгледайте раздела за отговорна игра в помощния ни център.',
    },
    prevention: {
      optionLabel: 'Искам превантивна пауза',
      informationMessage:
        'Винаги залагайте отговорно. Помислете и за намаляване на лимитите си. Ако имате въпроси, свържете се с поддръжката.',
    },
    inactive: {
      optionLabel: 'Не използвам профила си',
      informationMessage: 'Винаги можете да се върнете по-късно и да активирате профила си отново.',
    },
    competitor: {
      optionLabel: 'Предпочитам друг оператор',
      informationMessage: 'Благодарим Ви, че ни казахте.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Имате активна пауза от играта',
      description: 'Не можете да играете до <0>{{date}} в {{time}}</0>.',
    },
    requested: {
      title: 'Заявена е отмяна',
      description:
        'Поискахте да отмените паузата си от играта. Изчакайте отговора ни. Дотогава паузата остава активна. Тя приключва на <0>{{date}} в {{time}}</0>.',
    },
    approved: {
      title: 'Отмяната е одобрена',
      description:
        'Заявката Ви е одобрена, но има период на изчакване, преди паузата Ви от играта да бъде отменена. Това ще стане на <0>{{date}} в {{time}}</0>.',
    },
    declined: {
      title: 'Отмяната е отказана',
      description:
        'Заявката Ви за отмяна на паузата от играта е отказана. Не можете да играете до <0>{{date}} в {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Няма',
    noActivePlayingBreak: 'Няма активна пауза от играта, която да бъде отменена.',
    durationShorterThanRegulatorThreshold:
      'Не можете да отмените тази пауза от играта, защото е по-кратка от 6 месеца.',
    nonCancellableReason: 'Този вид пауза от играта не може да бъде отменен.',
  },
  notAllowedToCancelReason: { noteTitle: 'Обърнете внимание:' },
}
