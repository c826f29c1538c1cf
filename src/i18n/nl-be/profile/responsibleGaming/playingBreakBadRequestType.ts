export const playingBreakBadRequestType = {
  invalidUserId: 'Je gebruikers-ID is niet geldig. Probeer het opnieuw of neem contact op met de klantendienst.',
  endDateInPast: 'De einddatum ligt in het verleden. Kies een datum in de toekomst.',
  durationNegative: 'De duur van je pauze mag niet negatief zijn.',
  bothDurationAndEndDateProvided: 'Kies een duur of een einddatum, niet allebei.',
  stricterPlayingBreakAlreadyPresent: 'Je hebt al een strengere speelpauze.',
  noActivePlayingBreak: 'Je hebt geen actieve speelpauze.',
  regulatorNotAllowedToCancel: 'De kansspeltoezichthouder staat niet toe dat je deze speelpauze annuleert.',
  alreadyShorterThanCancellationWaitPeriod: 'Je speelpauze eindigt voordat een annulering zou kunnen ingaan.',
  cancellationAlreadyRequested: 'Je hebt al een annulering aangevraagd. Wacht tot die is verwerkt.',
  durationShorterThanRegulatorThreshold: 'Je kunt een speelpauze van minder dan 6 maanden niet annuleren.',
}
