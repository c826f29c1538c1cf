export const playingBreak = {
  header: 'Pausa dal gioco',
  informationText:
    'Mantieni il controllo del tuo tempo di gioco.\n\nGiocare online deve essere un divertimento. Se hai la sensazione di giocare più di quanto puoi permetterti, fai una pausa.',
  unknownBreakNote:
    'Non siamo riusciti a verificare se hai già una pausa dal gioco in corso. Puoi comunque iniziarne una.',
  durationRadioInputLabel: 'Durata',
  durationRequiredErrorMessage: 'Scegli una durata.',
  customEndDatePickerInputLabel: 'Data di fine a scelta',
  customEndDateRequiredErrorMessage: 'Scegli una data di fine.',
  confirmationTitle: 'Stai per iniziare una pausa dal gioco',
  untilSubtitle: 'Fine della pausa: {{date}}, ore {{time}}',
  noCashGamesOrDepositsSubtitle: 'Non potrai giocare con denaro vero né depositare',
  withdrawalAvailableSubtitle: 'Potrai comunque prelevare',
  customEndDateOptionLabel: 'Data di fine a scelta',
  customEndDatePickerPlaceholder: 'GG/MM/AAAA',
  reasonTypePickerInputLabel: 'Motivo',
  confirmationReasonTextInputLabel: 'Descrizione',
  confirmationReasonTextInputPlaceholder: 'Spiegaci perché vuoi fare una pausa',
  confirmationReasonRequiredErrorMessage: 'Inserisci una descrizione.',
  confirmButton: 'Conferma la pausa',
  cancelButton: 'Annulla',
  confirmFormSheetTitle: 'Iniziare una pausa dal gioco?',
  confirmFormSheetDescription: 'Vuoi davvero iniziare una pausa dal gioco? Fine della pausa: {{date}}.',
  confirmFormSheetYesButton: 'Sì',
  confirmFormSheetNoButton: 'No',
  playingBreakSuccessMessage: 'La tua pausa dal gioco è iniziata.',
  cancellationDescription:
    'È in corso la tua pausa dal gioco: non puoi giocare fino al {{date}} alle ore {{time}}.\n\nTempo rimasto: {{duration}}.\n\nSe pensi che sia un errore, invia la richiesta di annullamento qui sotto. Un nostro addetto la esaminerà entro 24 ore.',
  cancellationReasonTextInputLabel: 'Motivo',
  cancellationReasonTextInputPlaceholder: 'Spiegaci perché vuoi annullare la pausa dal gioco',
  cancellationReasonRequiredErrorMessage: 'Inserisci un motivo.',
  requestCancellationButton: "Richiedi l'annullamento",
  playingBreakCancellationSuccessMessage: 'La tua richiesta di annullare la pausa dal gioco è stata inviata.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Altro', informationMessage: '' },
    discontent: {
      optionLabel: 'Il servizio non mi soddisfa',
      informationMessage: "Aiutaci a migliorare. Contatta l'assistenza e dicci cosa ne pensi: la tua opinione conta.",
    },
    unfair: {
      optionLabel: 'Non ho una giusta possibilità di vincere',
      informationMessage:
        "Rispettiamo pienamente la legge locale sul gioco, ci sottoponiamo a controlli ogni anno e garantiamo un gioco equo. Se hai domande, contatta l'assistenza.",
    },
    feelingUnwell: {
      optionLabel: 'Non mi sento bene',
      informationMessage:
        "Ogni tanto fa bene fare una pausa. Il gioco deve restare un divertimento. Se vuoi parlarne, contatta l'assistenza. Visita anche la sezione sul gioco responsabile del nostro centro assistenza.",
    },
    prevention: {
      optionLabel: 'Voglio fare una pausa preventiva',
      informationMessage:
        "Gioca sempre responsabilmente. Valuta anche di abbassare i tuoi limiti. Se hai domande, contatta l'assistenza.",
    },
    inactive: {
      optionLabel: 'Al momento non gioco',
      informationMessage: 'Puoi sempre tornare in seguito e riattivare il tuo profilo.',
    },
    competitor: {
      optionLabel: 'Preferisco un altro operatore',
      informationMessage: 'Grazie per avercelo detto.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'È in corso la tua pausa dal gioco',
      description: 'Non puoi giocare fino al <0>{{date}} alle ore {{time}}</0>.',
    },
    requested: {
      title: 'Annullamento richiesto',
      description:
        'Hai chiesto di annullare la tua pausa dal gioco. Attendi la nostra risposta: fino ad allora la pausa resta attiva. Fine della pausa: <0>{{date}}, ore {{time}}</0>.',
    },
    approved: {
      title: 'Annullamento approvato',
      description:
        'La tua richiesta è stata approvata, ma la pausa dal gioco terminerà solo dopo un periodo di attesa. Fine della pausa: <0>{{date}}, ore {{time}}</0>.',
    },
    declined: {
      title: 'Annullamento rifiutato',
      description:
        'La tua richiesta di annullare la pausa dal gioco è stata rifiutata. Non puoi giocare fino al <0>{{date}} alle ore {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Nessuno',
    noActivePlayingBreak: "Non c'è una pausa dal gioco attiva da annullare.",
    durationShorterThanRegulatorThreshold: 'Non puoi annullare questa pausa dal gioco perché dura meno di 6 mesi.',
    nonCancellableReason: 'Questo tipo di pausa dal gioco non può essere annullato.',
  },
  notAllowedToCancelReason: { noteTitle: 'Nota bene:' },
}
