export const playingBreakBadRequestType = {
  invalidUserId: "Il tuo ID utente non è valido. Riprova o contatta l'assistenza.",
  endDateInPast: 'La data di fine è nel passato. Scegli una data futura.',
  durationNegative: 'La durata della pausa non può essere negativa.',
  bothDurationAndEndDateProvided: 'Scegli una durata o una data di fine, non entrambe.',
  stricterPlayingBreakAlreadyPresent: 'Hai già una pausa dal gioco più restrittiva.',
  noActivePlayingBreak: 'Non hai una pausa dal gioco attiva.',
  regulatorNotAllowedToCancel:
    "L'autorità di regolazione del gioco non ti consente di annullare questa pausa dal gioco.",
  alreadyShorterThanCancellationWaitPeriod:
    'La tua pausa dal gioco termina prima che un annullamento possa avere effetto.',
  cancellationAlreadyRequested: 'Hai già richiesto un annullamento. Attendi che venga elaborato.',
  durationShorterThanRegulatorThreshold: 'Non puoi annullare una pausa dal gioco che dura meno di 6 mesi.',
}
