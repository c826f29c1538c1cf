export const playingBreak = {
  header: 'Pauza nga loja',
  informationText:
    'Mbajeni nën kontroll kohën e lojës.\n\nLoja online duhet të jetë argëtim. Nëse ndonjëherë ju duket se po luani më shumë sesa mund të përballoni, bëni një pauzë.',
  unknownBreakNote:
    'Nuk mundëm të kontrollonim nëse jeni tashmë në pauzë nga loja. Gjithsesi mund të filloni një pauzë.',
  durationRadioInputLabel: 'Kohëzgjatja',
  durationRequiredErrorMessage: 'Zgjidhni një kohëzgjatje.',
  customEndDatePickerInputLabel: 'Datë tjetër mbarimi',
  customEndDateRequiredErrorMessage: 'Zgjidhni një datë mbarimi.',
  confirmationTitle: 'Po filloni një pauzë nga loja',
  untilSubtitle: 'Deri më {{date}} në orën {{time}}',
  noCashGamesOrDepositsSubtitle: 'Nuk do të mund të luani me para dhe as të depozitoni',
  withdrawalAvailableSubtitle: 'Do të mund të tërhiqni ende para',
  customEndDateOptionLabel: 'Datë tjetër mbarimi',
  customEndDatePickerPlaceholder: 'DD.MM.VVVV',
  reasonTypePickerInputLabel: 'Arsyeja',
  confirmationReasonTextInputLabel: 'Përshkrimi',
  confirmationReasonTextInputPlaceholder: 'Na tregoni pse doni të bëni një pauzë',
  confirmationReasonRequiredErrorMessage: 'Shkruani një përshkrim.',
  confirmButton: 'Konfirmo pauzën nga loja',
  cancelButton: 'Anulo',
  confirmFormSheetTitle: 'Të fillojë pauza nga loja?',
  confirmFormSheetDescription: 'Doni vërtet të bëni një pauzë nga loja deri më {{date}}?',
  confirmFormSheetYesButton: 'Po',
  confirmFormSheetNoButton: 'Jo',
  playingBreakSuccessMessage: 'Pauza juaj nga loja filloi.',
  cancellationDescription:
    'Jeni në pauzë nga loja dhe nuk mund të luani deri më {{date}} në orën {{time}}.\n\nPauza juaj mbaron pas {{duration}}.\n\nNëse mendoni se është gabim, dërgoni kërkesën e anulimit më poshtë. Një punonjës do ta shqyrtojë brenda 24 orëve.',
  cancellationReasonTextInputLabel: 'Arsyeja',
  cancellationReasonTextInputPlaceholder: 'Na tregoni pse doni ta anuloni pauzën nga loja',
  cancellationReasonRequiredErrorMessage: 'Shkruani një arsye.',
  requestCancellationButton: 'Kërko anulimin',
  playingBreakCancellationSuccessMessage: 'Kërkesa juaj për anulimin e pauzës nga loja u dërgua.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Tjetër', informationMessage: '' },
    discontent: {
      optionLabel: 'Nuk më kënaq shërbimi',
      informationMessage:
        "Na ndihmoni të përmirësohemi. Kontaktoni shërbimin e klientit dhe na tregoni ç'mendoni: mendimin tuaj e marrim parasysh.",
    },
    unfair: {
      optionLabel: 'Nuk kam mundësi të drejta për të fituar',
      informationMessage:
        'Ne e respektojmë plotësisht ligjin vendor për lojërat e fatit, kontrollohemi çdo vit dhe garantojmë lojë të ndershme. Nëse keni pyetje, kontaktoni shërbimin e klientit.',
    },
    feelingUnwell: {
      optionLabel: 'Nuk ndihem mirë',
      informationMessage:
        'Është mirë të bëni herë pas here një pauzë. Loja duhet të mbetet argëtim. Nëse doni të flisni, kontaktoni shërbimin e klientit dhe vizitoni pjesën për lojën e përgjegjshme në qendrën tonë të ndihmës.',
    },
    prevention: {
      optionLabel: 'Dua të bëj një pauzë parandaluese',
      informationMessage:
        'Bastoni gjithmonë me përgjegjësi. Mendoni edhe për uljen e limiteve. Nëse keni pyetje, kontaktoni shërbimin e klientit.',
    },
    inactive: {
      optionLabel: 'Nuk po luaj',
      informationMessage: 'Mund të ktheheni gjithmonë më vonë dhe ta riaktivizoni profilin.',
    },
    competitor: {
      optionLabel: 'Parapëlqej një ofrues tjetër lojërash',
      informationMessage: 'Faleminderit që na e thatë.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Jeni në pauzë nga loja',
      description: 'Nuk mund të luani deri më <0>{{date}} në orën {{time}}</0>.',
    },
    requested: {
      title: 'Anulimi u kërkua',
      description:
        'Keni kërkuar të anuloni pauzën nga loja. Prisni përgjigjen tonë. Deri atëherë pauza mbetet në fuqi. Ajo mbaron më <0>{{date}} në orën {{time}}</0>.',
    },
    approved: {
      title: 'Anulimi u miratua',
      description:
        'Kërkesa juaj u miratua, por para se të hiqet pauza nga loja ka një periudhë pritjeje. Pauza hiqet më <0>{{date}} në orën {{time}}</0>.',
    },
    declined: {
      title: 'Anulimi u refuzua',
      description:
        'Kërkesa juaj për anulimin e pauzës nga loja u refuzua. Nuk mund të luani deri më <0>{{date}} në orën {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Asnjë',
    noActivePlayingBreak: 'Nuk ka pauzë aktive nga loja për të anuluar.',
    durationShorterThanRegulatorThreshold:
      'Këtë pauzë nga loja nuk mund ta anuloni, sepse është më e shkurtër se 6 muaj.',
    nonCancellableReason: 'Ky lloj pauze nga loja nuk mund të anulohet.',
  },
  notAllowedToCancelReason: { noteTitle: 'Vini re:' },
}
