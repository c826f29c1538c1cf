export const playingBreak = {
  header: 'Pausa y autoexclusión',
  informationText:
    'Mantén el control de tu tiempo de juego.\n\nJugar online tiene que ser una diversión. Si alguna vez sientes que juegas más de lo que puedes permitirte, haz una pausa de juego.',
  unknownBreakNote: 'No hemos podido comprobar si ya tienes una pausa de juego. Puedes empezar una de todos modos.',
  durationRadioInputLabel: 'Duración',
  durationRequiredErrorMessage: 'Elige una duración.',
  customEndDatePickerInputLabel: 'Otra fecha de fin',
  customEndDateRequiredErrorMessage: 'Elige una fecha de fin.',
  confirmationTitle: 'Vas a empezar una pausa de juego',
  untilSubtitle: 'Hasta el {{date}} a las {{time}}',
  noCashGamesOrDepositsSubtitle: 'No podrás jugar con dinero real ni hacer depósitos',
  withdrawalAvailableSubtitle: 'Podrás seguir retirando dinero',
  customEndDateOptionLabel: 'Otra fecha de fin',
  customEndDatePickerPlaceholder: 'DD/MM/AAAA',
  reasonTypePickerInputLabel: 'Motivo',
  confirmationReasonTextInputLabel: 'Descripción',
  confirmationReasonTextInputPlaceholder: 'Cuéntanos por qué quieres hacer una pausa',
  confirmationReasonRequiredErrorMessage: 'Introduce una descripción.',
  confirmButton: 'Confirmar la pausa de juego',
  cancelButton: 'Cancelar',
  confirmFormSheetTitle: '¿Empezar una pausa de juego?',
  confirmFormSheetDescription: '¿Seguro que quieres hacer una pausa de juego hasta el {{date}}?',
  confirmFormSheetYesButton: 'Sí',
  confirmFormSheetNoButton: 'No',
  playingBreakSuccessMessage: 'Tu pausa de juego ha empezado.',
  cancellationDescription:
    'Estás en una pausa de juego y no puedes jugar hasta el {{date}} a las {{time}}.\n\nTiempo restante: {{duration}}.\n\nSi crees que es un error, envía la solicitud de cancelación de abajo. Un agente la revisará en un plazo de 24 horas.',
  cancellationReasonTextInputLabel: 'Motivo',
  cancellationReasonTextInputPlaceholder: 'Cuéntanos por qué quieres cancelar tu pausa de juego',
  cancellationReasonRequiredErrorMessage: 'Introduce un motivo.',
  requestCancellationButton: 'Solicitar la cancelación',
  playingBreakCancellationSuccessMessage: 'Hemos recibido tu solicitud para cancelar la pausa de juego.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Otro', informationMessage: '' },
    discontent: {
      optionLabel: 'El servicio no me convence',
      informationMessage:
        'Ayúdanos a mejorar. Contacta con atención al cliente y cuéntanos qué piensas: tenemos en cuenta tu opinión.',
    },
    unfair: {
      optionLabel: 'El juego no me parece justo',
      informationMessage:
        'Cumplimos plenamente la normativa local de juego, pasamos auditorías cada año y garantizamos un juego limpio. Si tienes alguna duda, contacta con atención al cliente.',
    },
    feelingUnwell: {
      optionLabel: 'No me siento bien',
      informationMessage:
        'Es bueno hacer una pausa de vez en cuando. El juego tiene que seguir siendo una diversión. Contacta con atención al cliente si quieres hablar y visita la sección de juego responsable de nuestro centro de ayuda.',
    },
    prevention: {
      optionLabel: 'Quiero hacer una pausa preventiva',
      informationMessage:
        'Apuesta siempre con responsabilidad. Piensa también en bajar tus límites. Si tienes alguna duda, contacta con atención al cliente.',
    },
    inactive: {
      optionLabel: 'Apenas uso mi cuenta',
      informationMessage: 'Siempre puedes volver más adelante y reactivar tu perfil.',
    },
    competitor: {
      optionLabel: 'Prefiero otro operador de juego',
      informationMessage: 'Gracias por decírnoslo.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Estás en una pausa de juego',
      description: 'No puedes jugar hasta el <0>{{date}} a las {{time}}</0>.',
    },
    requested: {
      title: 'Cancelación solicitada',
      description:
        'Has pedido cancelar tu pausa de juego. Espera nuestra respuesta. Hasta entonces, tu pausa sigue activa. Termina el <0>{{date}} a las {{time}}</0>.',
    },
    approved: {
      title: 'Cancelación aprobada',
      description:
        'Tu solicitud está aprobada, pero hay un periodo de espera antes de que se levante tu pausa de juego. Se levantará el <0>{{date}} a las {{time}}</0>.',
    },
    declined: {
      title: 'Cancelación rechazada',
      description:
        'Se ha rechazado tu solicitud para cancelar la pausa de juego. No puedes jugar hasta el <0>{{date}} a las {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Ninguno',
    noActivePlayingBreak: 'No hay ninguna pausa de juego activa que cancelar.',
    durationShorterThanRegulatorThreshold: 'No puedes cancelar esta pausa de juego porque dura menos de 6 meses.',
    nonCancellableReason: 'Este tipo de pausa de juego no se puede cancelar.',
  },
  notAllowedToCancelReason: { noteTitle: 'Ten en cuenta:' },
}
