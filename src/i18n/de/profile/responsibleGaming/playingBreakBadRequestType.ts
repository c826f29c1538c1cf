export const playingBreakBadRequestType = {
  invalidUserId: 'Deine Benutzer-ID ist ungültig. Versuch es noch einmal oder wende dich an den Support.',
  endDateInPast: 'Das Enddatum liegt in der Vergangenheit. Wähle ein Datum in der Zukunft.',
  durationNegative: 'Die Dauer deiner Spielpause darf nicht negativ sein.',
  bothDurationAndEndDateProvided: 'Wähle entweder eine Dauer oder ein Enddatum, nicht beides.',
  stricterPlayingBreakAlreadyPresent: 'Du hast bereits eine strengere Spielpause.',
  noActivePlayingBreak: 'Du hast keine aktive Spielpause.',
  regulatorNotAllowedToCancel: 'Die Glücksspielaufsicht erlaubt nicht, dass du diese Spielpause aufhebst.',
  alreadyShorterThanCancellationWaitPeriod: 'Deine Spielpause endet, bevor eine Aufhebung wirksam werden könnte.',
  cancellationAlreadyRequested: 'Du hast bereits eine Aufhebung beantragt. Warte, bis der Antrag bearbeitet ist.',
  durationShorterThanRegulatorThreshold: 'Eine Spielpause von weniger als 6 Monaten kannst du nicht aufheben.',
} as const
