export const playingBreakBadRequestType = {
  invalidUserId: 'O seu ID de utilizador não é válido. Tente novamente ou contacte o apoio ao cliente.',
  endDateInPast: 'A data de fim já passou. Escolha uma data futura.',
  durationNegative: 'A duração da sua pausa não pode ser negativa.',
  bothDurationAndEndDateProvided: 'Escolha uma duração ou uma data de fim, mas não ambas.',
  stricterPlayingBreakAlreadyPresent: 'Já tem uma pausa de jogo mais restritiva.',
  noActivePlayingBreak: 'Não tem nenhuma pausa de jogo ativa.',
  regulatorNotAllowedToCancel: 'A entidade reguladora do jogo não permite cancelar esta pausa de jogo.',
  alreadyShorterThanCancellationWaitPeriod:
    'A sua pausa de jogo termina antes de o cancelamento poder produzir efeito.',
  cancellationAlreadyRequested: 'Já pediu o cancelamento. Aguarde até que seja processado.',
  durationShorterThanRegulatorThreshold: 'Não pode cancelar uma pausa de jogo com menos de 6 meses.',
}
