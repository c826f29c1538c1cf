export const playingBreakBadRequestType = {
  invalidUserId: 'Dit bruger-id er ikke gyldigt. Prøv igen, eller kontakt kundeservice.',
  endDateInPast: 'Slutdatoen er i fortiden. Vælg en dato i fremtiden.',
  durationNegative: 'Pausens varighed kan ikke være negativ.',
  bothDurationAndEndDateProvided: 'Vælg enten en varighed eller en slutdato, ikke begge dele.',
  stricterPlayingBreakAlreadyPresent: 'Du har allerede en strengere spilpause.',
  noActivePlayingBreak: 'Du har ingen aktiv spilpause.',
  regulatorNotAllowedToCancel: 'Spillemyndigheden tillader ikke, at du ophæver denne spilpause.',
  alreadyShorterThanCancellationWaitPeriod: 'Din spilpause slutter, før en ophævelse kan træde i kraft.',
  cancellationAlreadyRequested: 'Du har allerede anmodet om ophævelse. Vent, til din anmodning er behandlet.',
  durationShorterThanRegulatorThreshold: 'Du kan ikke ophæve en spilpause, der er kortere end 6 måneder.',
}
