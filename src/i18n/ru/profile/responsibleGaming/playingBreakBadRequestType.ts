export const playingBreakBadRequestType = {
  invalidUserId: 'Ваш ID пользователя недействителен. Попробуйте ещё раз или обратитесь в поддержку.',
  endDateInPast: 'Дата окончания уже прошла. Выберите дату в будущем.',
  durationNegative: 'Длительность перерыва не может быть отрицательной.',
  bothDurationAndEndDateProvided: 'Выберите либо длительность, либо дату окончания, но не то и другое сразу.',
  stricterPlayingBreakAlreadyPresent: 'У вас уже есть более строгий перерыв в игре.',
  noActivePlayingBreak: 'У вас нет активного перерыва в игре.',
  regulatorNotAllowedToCancel: 'Регулятор азартных игр не разрешает отменить этот перерыв в игре.',
  alreadyShorterThanCancellationWaitPeriod: 'Ваш перерыв в игре закончится раньше, чем отмена вступит в силу.',
  cancellationAlreadyRequested: 'Вы уже запросили отмену. Подождите, пока мы обработаем запрос.',
  durationShorterThanRegulatorThreshold: 'Перерыв в игре короче 6 месяцев отменить нельзя.',
} as const
