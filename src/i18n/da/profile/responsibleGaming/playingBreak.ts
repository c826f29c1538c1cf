export const playingBreak = {
  header: 'Spilpause',
  informationText:
    'Hav styr på din spilletid.\n\nDet skal være sjovt at spille online. Hold en pause, hvis du på et tidspunkt føler, at du spiller for mere, end du har råd til.',
  unknownBreakNote: 'Vi kunne ikke tjekke, om du allerede holder spilpause. Du kan godt starte en alligevel.',
  durationRadioInputLabel: 'Varighed',
  durationRequiredErrorMessage: 'Vælg en varighed.',
  customEndDatePickerInputLabel: 'Selvvalgt slutdato',
  customEndDateRequiredErrorMessage: 'Vælg en slutdato.',
  confirmationTitle: 'Du er ved at starte en spilpause',
  untilSubtitle: 'Indtil {{date}} kl. {{time}}',
  noCashGamesOrDepositsSubtitle: 'Du kan ikke spille for rigtige penge eller indbetale',
  withdrawalAvailableSubtitle: 'Du kan stadig få penge udbetalt',
  customEndDateOptionLabel: 'Selvvalgt slutdato',
  customEndDatePickerPlaceholder: 'DD.MM.ÅÅÅÅ',
  reasonTypePickerInputLabel: 'Årsag',
  confirmationReasonTextInputLabel: 'Beskrivelse',
  confirmationReasonTextInputPlaceholder: 'Fortæl os, hvorfor du vil holde pause',
  confirmationReasonRequiredErrorMessage: 'Indtast en beskrivelse.',
  confirmButton: 'Bekræft spilpause',
  cancelButton: 'Annuller',
  confirmFormSheetTitle: 'Vil du holde spilpause?',
  confirmFormSheetDescription: 'Er du sikker på, at du vil holde spilpause indtil {{date}}?',
  confirmFormSheetYesButton: 'Ja',
  confirmFormSheetNoButton: 'Nej',
  playingBreakSuccessMessage: 'Din spilpause er startet.',
  cancellationDescription:
    'Du holder spilpause og kan ikke spille før {{date}} kl. {{time}}.\n\nDin pause slutter om {{duration}}.\n\nSend anmodningen herunder, hvis du mener, det er en fejl. En medarbejder gennemgår den inden for 24 timer.',
  cancellationReasonTextInputLabel: 'Årsag',
  cancellationReasonTextInputPlaceholder: 'Fortæl os, hvorfor du vil ophæve din spilpause',
  cancellationReasonRequiredErrorMessage: 'Indtast en årsag.',
  requestCancellationButton: 'Anmod om ophævelse',
  playingBreakCancellationSuccessMessage: 'Din anmodning om at ophæve spilpausen er sendt.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Andet', informationMessage: '' },
    discontent: {
      optionLabel: 'Jeg er ikke tilfreds',
      informationMessage:
        'Hjælp os med at blive bedre. Kontakt kundeservice, og fortæl os, hvad du mener. Vi lytter til dig.',
    },
    unfair: {
      optionLabel: 'Jeg har ikke en fair chance for at vinde',
      informationMessage:
        'Vi overholder den lokale spillelovgivning fuldt ud, bliver kontrolleret hvert år og garanterer fair spil. Kontakt kundeservice, hvis du har spørgsmål.',
    },
    feelingUnwell: {
      optionLabel: 'Jeg har det ikke så godt',
      informationMessage:
        'Det er godt at holde en pause en gang imellem. Det skal være sjovt at spille. Kontakt kundeservice, hvis du vil tale med nogen, og læs om ansvarligt spil i vores hjælpecenter.',
    },
    prevention: {
      optionLabel: 'Jeg vil forebygge problemer',
      informationMessage:
        'Spil altid ansvarligt. Overvej også at sænke dine grænser. Kontakt kundeservice, hvis du har spørgsmål.',
    },
    inactive: {
      optionLabel: 'Jeg er inaktiv',
      informationMessage: 'Du kan altid komme tilbage senere og genaktivere din profil.',
    },
    competitor: {
      optionLabel: 'Jeg foretrækker en anden spiludbyder',
      informationMessage: 'Tak, fordi du fortæller os det.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Du holder spilpause',
      description: 'Du kan ikke spille før <0>{{date}} kl. {{time}}</0>.',
    },
    requested: {
      title: 'Anmodning om ophævelse sendt',
      description:
        'Du har bedt om at få ophævet din spilpause. Vent på vores svar. Indtil da gælder din pause stadig. Den slutter <0>{{date}} kl. {{time}}</0>.',
    },
    approved: {
      title: 'Ophævelse godkendt',
      description:
        'Din anmodning er godkendt, men der er en ventetid, før din spilpause kan ophæves. Den ophæves <0>{{date}} kl. {{time}}</0>.',
    },
    declined: {
      title: 'Ophævelse afvist',
      description:
        'Din anmodning om at ophæve spilpausen er afvist. Du kan ikke spille før <0>{{date}} kl. {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Ingen',
    noActivePlayingBreak: 'Der er ingen aktiv spilpause at ophæve.',
    durationShorterThanRegulatorThreshold: 'Du kan ikke ophæve denne spilpause, fordi den er kortere end 6 måneder.',
    nonCancellableReason: 'Denne type spilpause kan ikke ophæves.',
  },
  notAllowedToCancelReason: { noteTitle: 'Bemærk:' },
}
