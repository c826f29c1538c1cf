export const playingBreak = {
  header: 'Перерва в грі',
  informationText:
    'Контролюйте час, який проводите в грі.\n\nГра онлайн має приносити задоволення. Якщо ви відчуваєте, що граєте більше, ніж можете собі дозволити, зробіть перерву.',
  unknownBreakNote: 'Не вдалося перевірити, чи вже триває ваша перерва в грі. Ви все одно можете почати перерву.',
  durationRadioInputLabel: 'Тривалість',
  durationRequiredErrorMessage: 'Виберіть тривалість.',
  customEndDatePickerInputLabel: 'Власна кінцева дата',
  customEndDateRequiredErrorMessage: 'Виберіть кінцеву дату.',
  confirmationTitle: 'Ви збираєтеся зробити перерву в грі',
  untilSubtitle: 'До {{date}}, {{time}}',
  noCashGamesOrDepositsSubtitle: 'Ви не зможете грати на реальні гроші та поповнювати баланс',
  withdrawalAvailableSubtitle: 'Ви й далі зможете виводити кошти',
  customEndDateOptionLabel: 'Власна кінцева дата',
  customEndDatePickerPlaceholder: 'ДД.ММ.РРРР',
  reasonTypePickerInputLabel: 'Причина',
  confirmationReasonTextInputLabel: 'Опис',
  confirmationReasonTextInputPlaceholder: 'Розкажіть, чому ви хочете зробити перерву',
  confirmationReasonRequiredErrorMessage: 'Введіть опис.',
  confirmButton: 'Підтвердити перерву в грі',
  cancelButton: 'Скасувати',
  confirmFormSheetTitle: 'Зробити перерву в грі?',
  confirmFormSheetDescription: 'Ви справді хочете зробити перерву в грі до {{date}}?',
  confirmFormSheetYesButton: 'Так',
  confirmFormSheetNoButton: 'Ні',
  playingBreakSuccessMessage: 'Ваша перерва в грі почалася.',
  cancellationDescription:
    'У вас триває перерва в грі. Ви не можете грати до {{date}}, {{time}}.\n\nДо кінця перерви залишилося: {{duration}}.\n\nЯкщо ви вважаєте, що це помилка, надішліть запит на скасування нижче. Наш працівник розгляне його протягом 24 годин.',
  cancellationReasonTextInputLabel: 'Причина',
  cancellationReasonTextInputPlaceholder: 'Розкажіть, чому ви хочете скасувати перерву в грі',
  cancellationReasonRequiredErrorMessage: 'Введіть причину.',
  requestCancellationButton: 'Подати запит на скасування',
  playingBreakCancellationSuccessMessage: 'Ваш запит на скасування перерви в грі надіслано.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Інше', informationMessage: '' },
    discontent: {
      optionLabel: 'Мене щось не влаштовує',
      informationMessage:
        'Допоможіть нам стати кращими. Зв’яжіться з підтримкою та поділіться своєю думкою: ми на неї зважаємо.',
    },
    unfair: {
      optionLabel: 'У мене немає чесного шансу виграти',
      informationMessage:
        'Ми повністю дотримуємося місцевого законодавства про азартні ігри, щороку проходимо аудит і гарантуємо чесну гру. Якщо маєте запитання, зв’яжіться з підтримкою.',
    },
    feelingUnwell: {
      optionLabel: 'Я не найкраще почуваюся',
      informationMessage:
        'Час від часу робити перерву корисно. Гра має приносити задоволення. Якщо хочете поговорити, зв’яжіться з підтримкою та перегляньте розділ про відповідальну гру в нашому довідковому центрі.',
    },
    prevention: {
      optionLabel: 'Хочу зробити профілактичну перерву',
      informationMessage:
        'Завжди робіть ставки відповідально. Подумайте також про те, щоб зменшити свої ліміти. Якщо маєте запитання, зв’яжіться з підтримкою.',
    },
    inactive: {
      optionLabel: 'Я зараз не граю',
      informationMessage: 'Ви завжди можете повернутися пізніше й знову активувати свій профіль.',
    },
    competitor: {
      optionLabel: 'Мені більше подобається інший оператор',
      informationMessage: 'Дякуємо, що повідомили нам про це.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'У вас триває перерва в грі',
      description: 'Ви не можете грати до <0>{{date}}, {{time}}</0>.',
    },
    requested: {
      title: 'Запит на скасування надіслано',
      description:
        'Ви подали запит на скасування перерви в грі. Зачекайте на нашу відповідь. До того часу перерва триває. Вона закінчиться <0>{{date}}, {{time}}</0>.',
    },
    approved: {
      title: 'Скасування схвалено',
      description:
        'Ваш запит схвалено, але перш ніж перерву в грі можна буде скасувати, має минути період очікування. Її буде скасовано <0>{{date}}, {{time}}</0>.',
    },
    declined: {
      title: 'Скасування відхилено',
      description: 'Ваш запит на скасування перерви в грі відхилено. Ви не можете грати до <0>{{date}}, {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Немає',
    noActivePlayingBreak: 'Немає активної перерви в грі, яку можна скасувати.',
    durationShorterThanRegulatorThreshold: 'Ви не можете скасувати цю перерву в грі, бо вона коротша за 6 місяців.',
    nonCancellableReason: 'Перерву в грі цього типу скасувати не можна.',
  },
  notAllowedToCancelReason: { noteTitle: 'Зверніть увагу:' },
}
