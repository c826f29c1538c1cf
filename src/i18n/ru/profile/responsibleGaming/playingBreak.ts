export const playingBreak = {
  header: 'Перерыв в игре',
  informationText:
    'Держите время игры под контролем.\n\nИгра онлайн должна приносить удовольствие. Если вам кажется, что вы играете больше, чем можете себе позволить, сделайте перерыв.',
  unknownBreakNote: 'Не удалось проверить, идёт ли уже ваш перерыв в игре. Вы всё равно можете начать перерыв.',
  durationRadioInputLabel: 'Длительность',
  durationRequiredErrorMessage: 'Выберите длительность.',
  customEndDatePickerInputLabel: 'Своя дата окончания',
  customEndDateRequiredErrorMessage: 'Выберите дату окончания.',
  confirmationTitle: 'Вы собираетесь сделать перерыв в игре',
  untilSubtitle: 'До {{date}}, {{time}}',
  noCashGamesOrDepositsSubtitle: 'Вы не сможете играть на реальные деньги и вносить депозиты',
  withdrawalAvailableSubtitle: 'Вы по-прежнему сможете выводить средства',
  customEndDateOptionLabel: 'Своя дата окончания',
  customEndDatePickerPlaceholder: 'ДД.ММ.ГГГГ',
  reasonTypePickerInputLabel: 'Причина',
  confirmationReasonTextInputLabel: 'Описание',
  confirmationReasonTextInputPlaceholder: 'Расскажите, почему вы хотите сделать перерыв',
  confirmationReasonRequiredErrorMessage: 'Введите описание.',
  confirmButton: 'Подтвердить перерыв',
  cancelButton: 'Отменить',
  confirmFormSheetTitle: 'Сделать перерыв в игре?',
  confirmFormSheetDescription: 'Вы уверены, что хотите сделать перерыв в игре до {{date}}?',
  confirmFormSheetYesButton: 'Да',
  confirmFormSheetNoButton: 'Нет',
  playingBreakSuccessMessage: 'Ваш перерыв в игре начался.',
  cancellationDescription:
    'У вас перерыв в игре, и вы не можете играть до {{date}}, {{time}}.\n\nДо конца перерыва: {{duration}}.\n\nЕсли вы считаете, что это ошибка, отправьте запрос на отмену ниже. Наш сотрудник рассмотрит его в течение 24 часов.',
  cancellationReasonTextInputLabel: 'Причина',
  cancellationReasonTextInputPlaceholder: 'Расскажите, почему вы хотите отменить перерыв в игре',
  cancellationReasonRequiredErrorMessage: 'Введите причину.',
  requestCancellationButton: 'Запросить отмену',
  playingBreakCancellationSuccessMessage: 'Ваш запрос на отмену перерыва в игре отправлен.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Другое', informationMessage: '' },
    discontent: {
      optionLabel: 'Меня не всё устраивает',
      informationMessage:
        'Помогите нам стать лучше. Обратитесь в поддержку и расскажите, что вы думаете: мы учитываем ваше мнение.',
    },
    unfair: {
      optionLabel: 'У меня нет честного шанса выиграть',
      informationMessage:
        'Мы полностью соблюдаем местный закон об азартных играх, каждый год проходим аудит и гарантируем честную игру. Если у вас есть вопросы, обратитесь в поддержку.',
    },
    feelingUnwell: {
      optionLabel: 'Я неважно себя чувствую',
      informationMessage:
        'Иногда полезно сделать перерыв. Азартные игры должны оставаться развлечением. Если хотите поговорить, обратитесь в поддержку, а в нашем центре помощи загляните в раздел об ответственной игре.',
    },
    prevention: {
      optionLabel: 'Хочу сделать перерыв для профилактики',
      informationMessage:
        'Всегда делайте ставки ответственно. Подумайте и о том, чтобы снизить свои лимиты. Если у вас есть вопросы, обратитесь в поддержку.',
    },
    inactive: {
      optionLabel: 'Я сейчас не играю',
      informationMessage: 'Вы всегда можете вернуться позже и снова активировать свой аккаунт.',
    },
    competitor: {
      optionLabel: 'Мне больше нравится другой оператор',
      informationMessage: 'Спасибо, что сказали нам об этом.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'У вас перерыв в игре',
      description: 'Вы не можете играть до <0>{{date}}, {{time}}</0>.',
    },
    requested: {
      title: 'Отмена запрошена',
      description:
        'Вы попросили отменить перерыв в игре. Дождитесь нашего ответа. До этого перерыв продолжает действовать. Он закончится <0>{{date}}, {{time}}</0>.',
    },
    approved: {
      title: 'Отмена одобрена',
      description:
        'Ваш запрос одобрен, но до отмены перерыва в игре должен пройти период ожидания. Перерыв будет отменён <0>{{date}}, {{time}}</0>.',
    },
    declined: {
      title: 'Отмена отклонена',
      description: 'Ваш запрос на отмену перерыва в игре отклонён. Вы не можете играть до <0>{{date}}, {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Нет',
    noActivePlayingBreak: 'Нет активного перерыва в игре, который можно отменить.',
    durationShorterThanRegulatorThreshold: 'Этот перерыв в игре отменить нельзя: он короче 6 месяцев.',
    nonCancellableReason: 'Перерыв в игре этого типа отменить нельзя.',
  },
  notAllowedToCancelReason: { noteTitle: 'Обратите внимание:' },
} as const
