export const playingBreak = {
  header: 'Pausa de jogo',
  informationText:
    'Mantenha o controlo do seu tempo de jogo.\n\nJogar online deve ser um divertimento. Se alguma vez sentir que está a jogar acima das suas possibilidades, faça uma pausa.',
  unknownBreakNote: 'Não conseguimos verificar se já está em pausa de jogo. Mesmo assim, pode iniciar uma.',
  durationRadioInputLabel: 'Duração',
  durationRequiredErrorMessage: 'Escolha uma duração.',
  customEndDatePickerInputLabel: 'Outra data de fim',
  customEndDateRequiredErrorMessage: 'Escolha uma data de fim.',
  confirmationTitle: 'Está prestes a iniciar uma pausa de jogo',
  untilSubtitle: 'Até {{date}}, às {{time}}',
  noCashGamesOrDepositsSubtitle: 'Não vai poder jogar a dinheiro real nem fazer depósitos',
  withdrawalAvailableSubtitle: 'Pode continuar a levantar dinheiro',
  customEndDateOptionLabel: 'Outra data de fim',
  customEndDatePickerPlaceholder: 'DD/MM/AAAA',
  reasonTypePickerInputLabel: 'Motivo',
  confirmationReasonTextInputLabel: 'Descrição',
  confirmationReasonTextInputPlaceholder: 'Diga-nos porque quer fazer uma pausa',
  confirmationReasonRequiredErrorMessage: 'Introduza uma descrição.',
  confirmButton: 'Confirmar pausa de jogo',
  cancelButton: 'Cancelar',
  confirmFormSheetTitle: 'Fazer uma pausa de jogo?',
  confirmFormSheetDescription: 'Tem a certeza de que quer fazer uma pausa de jogo até {{date}}?',
  confirmFormSheetYesButton: 'Sim',
  confirmFormSheetNoButton: 'Não',
  playingBreakSuccessMessage: 'A sua pausa de jogo começou.',
  cancellationDescription:
    'Está em pausa de jogo e não pode jogar até {{date}}, às {{time}}.\n\nTempo que falta para o fim da pausa: {{duration}}.\n\nSe acha que se trata de um erro, envie o pedido de cancelamento abaixo. A nossa equipa analisa-o no prazo de 24 horas.',
  cancellationReasonTextInputLabel: 'Motivo',
  cancellationReasonTextInputPlaceholder: 'Diga-nos porque quer cancelar a sua pausa de jogo',
  cancellationReasonRequiredErrorMessage: 'Introduza um motivo.',
  requestCancellationButton: 'Pedir cancelamento',
  playingBreakCancellationSuccessMessage: 'O seu pedido para cancelar a pausa de jogo foi enviado.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Outro', informationMessage: '' },
    discontent: {
      optionLabel: 'O serviço não me satisfaz',
      informationMessage:
        'Ajude-nos a melhorar. Contacte o apoio ao cliente e diga-nos o que pensa: temos em conta a sua opinião.',
    },
    unfair: {
      optionLabel: 'Não tenho uma hipótese justa de ganhar',
      informationMessage:
        'Cumprimos integralmente a lei do jogo local, somos auditados todos os anos e garantimos um jogo justo. Se tiver alguma questão, contacte o apoio ao cliente.',
    },
    feelingUnwell: {
      optionLabel: 'Não me sinto bem',
      informationMessage:
        'É bom fazer uma pausa de vez em quando. O jogo deve continuar a ser um divertimento. Se quiser conversar, contacte o apoio ao cliente e consulte a secção de jogo responsável do nosso centro de ajuda.',
    },
    prevention: {
      optionLabel: 'Quero fazer uma pausa por prevenção',
      informationMessage:
        'Aposte sempre com responsabilidade. Pondere também reduzir os seus limites. Se tiver alguma questão, contacte o apoio ao cliente.',
    },
    inactive: {
      optionLabel: 'Já não jogo',
      informationMessage: 'Pode sempre voltar mais tarde e reativar o seu perfil.',
    },
    competitor: {
      optionLabel: 'Prefiro outro operador de jogo',
      informationMessage: 'Obrigado por nos dizer.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Está em pausa de jogo',
      description: 'Não pode jogar até <0>{{date}}, às {{time}}</0>.',
    },
    requested: {
      title: 'Cancelamento pedido',
      description:
        'Pediu o cancelamento da sua pausa de jogo. Aguarde a nossa resposta. Até lá, a sua pausa continua ativa. Termina a <0>{{date}}, às {{time}}</0>.',
    },
    approved: {
      title: 'Cancelamento aprovado',
      description:
        'O seu pedido foi aprovado, mas há um período de espera antes do fim da sua pausa de jogo. A pausa termina a <0>{{date}}, às {{time}}</0>.',
    },
    declined: {
      title: 'Cancelamento recusado',
      description:
        'O seu pedido para cancelar a pausa de jogo foi recusado. Não pode jogar até <0>{{date}}, às {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Nenhum',
    noActivePlayingBreak: 'Não há nenhuma pausa de jogo ativa para cancelar.',
    durationShorterThanRegulatorThreshold: 'Não pode cancelar esta pausa de jogo porque tem menos de 6 meses.',
    nonCancellableReason: 'Este tipo de pausa de jogo não pode ser cancelado.',
  },
  notAllowedToCancelReason: { noteTitle: 'Tenha em atenção:' },
}
