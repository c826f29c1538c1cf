export const playingBreakBadRequestType = {
  invalidUserId: "Votre identifiant n'est pas valide. Réessayez ou contactez le service client.",
  endDateInPast: 'La date de fin est passée. Choisissez une date future.',
  durationNegative: 'La durée de votre pause ne peut pas être négative.',
  bothDurationAndEndDateProvided: 'Choisissez une durée ou une date de fin, pas les deux.',
  stricterPlayingBreakAlreadyPresent: 'Vous avez déjà une pause de jeu plus stricte.',
  noActivePlayingBreak: "Vous n'avez pas de pause de jeu active.",
  regulatorNotAllowedToCancel: 'Le régulateur des jeux de hasard ne vous autorise pas à annuler cette pause de jeu.',
  alreadyShorterThanCancellationWaitPeriod:
    "Votre pause de jeu se termine avant qu'une annulation puisse prendre effet.",
  cancellationAlreadyRequested: "Vous avez déjà demandé l'annulation. Attendez que votre demande soit traitée.",
  durationShorterThanRegulatorThreshold: 'Vous ne pouvez pas annuler une pause de jeu de moins de 6 mois.',
}
