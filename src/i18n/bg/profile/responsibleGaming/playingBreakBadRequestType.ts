export const playingBreakBadRequestType = {
  invalidUserId: 'Потребителският Ви идентификатор не е валиден. Опитайте отново или се свържете с поддръжката.',
  endDateInPast: 'Крайната дата е в миналото. Изберете бъдеща дата.',
  durationNegative: 'Продължителността на паузата не може да е отрицателна.',
  bothDurationAndEndDateProvided: 'Изберете или продължителност, или крайна дата, но не и двете.',
  stricterPlayingBreakAlreadyPresent: 'Вече имате по-строга пауза от играта.',
  noActivePlayingBreak: 'Нямате активна пауза от играта.',
  regulatorNotAllowedToCancel: 'Регулаторът на хазарта не разрешава да отмените тази пауза от играта.',
  alreadyShorterThanCancellationWaitPeriod: 'Паузата Ви от играта ще приключи, преди отмяната да може да влезе в сила.',
  cancellationAlreadyRequested: 'Вече заявихте отмяна. Изчакайте заявката да бъде обработена.',
  durationShorterThanRegulatorThreshold: 'Не можете да отмените пауза от играта, която е по-кратка от 6 месеца.',
}
