export const playingBreak = {
  header: 'Speelpauze',
  informationText:
    'Houd je speeltijd onder controle.\n\nOnline spelen moet leuk zijn. Heb je ooit het gevoel dat je meer speelt dan je je kunt veroorloven? Neem dan een pauze.',
  unknownBreakNote: 'We konden niet nagaan of je al een speelpauze hebt. Je kunt er toch een starten.',
  durationRadioInputLabel: 'Duur',
  durationRequiredErrorMessage: 'Kies een duur.',
  customEndDatePickerInputLabel: 'Eigen einddatum',
  customEndDateRequiredErrorMessage: 'Kies een einddatum.',
  confirmationTitle: 'Je staat op het punt een speelpauze te nemen',
  untilSubtitle: 'Tot {{date}} om {{time}}',
  noCashGamesOrDepositsSubtitle: 'Je kunt niet met echt geld spelen en niet storten',
  withdrawalAvailableSubtitle: 'Je kunt wel nog geld opnemen',
  customEndDateOptionLabel: 'Eigen einddatum',
  customEndDatePickerPlaceholder: 'DD-MM-JJJJ',
  reasonTypePickerInputLabel: 'Reden',
  confirmationReasonTextInputLabel: 'Beschrijving',
  confirmationReasonTextInputPlaceholder: 'Vertel ons waarom je een pauze wilt nemen',
  confirmationReasonRequiredErrorMessage: 'Vul een beschrijving in.',
  confirmButton: 'Speelpauze bevestigen',
  cancelButton: 'Annuleren',
  confirmFormSheetTitle: 'Speelpauze nemen?',
  confirmFormSheetDescription: 'Weet je zeker dat je een speelpauze wilt nemen tot {{date}}?',
  confirmFormSheetYesButton: 'Ja',
  confirmFormSheetNoButton: 'Nee',
  playingBreakSuccessMessage: 'Je speelpauze is begonnen.',
  cancellationDescription:
    'Je hebt een speelpauze en kunt niet spelen tot {{date}} om {{time}}.\n\nJe pauze eindigt over {{duration}}.\n\nDenk je dat dit niet klopt? Verstuur dan hieronder een aanvraag om je pauze te annuleren. Een medewerker beoordeelt die binnen 24 uur.',
  cancellationReasonTextInputLabel: 'Reden',
  cancellationReasonTextInputPlaceholder: 'Vertel ons waarom je je speelpauze wilt annuleren',
  cancellationReasonRequiredErrorMessage: 'Vul een reden in.',
  requestCancellationButton: 'Annulering aanvragen',
  playingBreakCancellationSuccessMessage: 'Je aanvraag om de speelpauze te annuleren is verstuurd.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Andere reden', informationMessage: '' },
    discontent: {
      optionLabel: 'Ik ben niet tevreden',
      informationMessage:
        'Help ons verbeteren. Neem contact op met de klantenservice en vertel ons wat je vindt: we houden rekening met je mening.',
    },
    unfair: {
      optionLabel: 'Ik krijg geen eerlijke kans om te winnen',
      informationMessage:
        'We houden ons volledig aan de lokale kansspelwet, worden elk jaar gecontroleerd en garanderen eerlijk spel. Neem contact op met de klantenservice als je vragen hebt.',
    },
    feelingUnwell: {
      optionLabel: 'Ik voel me niet goed',
      informationMessage:
        'Het is goed om af en toe een pauze te nemen. Gokken moet leuk blijven. Neem contact op met de klantenservice als je wilt praten en lees over verantwoord spelen in ons helpcentrum.',
    },
    prevention: {
      optionLabel: 'Ik wil uit voorzorg een pauze nemen',
      informationMessage:
        'Gok altijd verantwoord. Overweeg ook om je limieten te verlagen. Neem contact op met de klantenservice als je vragen hebt.',
    },
    inactive: {
      optionLabel: 'Ik speel niet meer',
      informationMessage: 'Je kunt later altijd terugkomen en je profiel opnieuw activeren.',
    },
    competitor: {
      optionLabel: 'Ik speel liever bij een andere aanbieder',
      informationMessage: 'Bedankt dat je ons dit laat weten.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Je hebt een speelpauze',
      description: 'Je kunt niet spelen tot <0>{{date}} om {{time}}</0>.',
    },
    requested: {
      title: 'Annulering aangevraagd',
      description:
        'Je hebt gevraagd om je speelpauze te annuleren. Wacht op ons antwoord. Tot dan blijft je pauze actief. Die eindigt op <0>{{date}} om {{time}}</0>.',
    },
    approved: {
      title: 'Annulering goedgekeurd',
      description:
        'Je aanvraag is goedgekeurd, maar er geldt een wachtperiode voordat je speelpauze kan worden opgeheven. Dat gebeurt op <0>{{date}} om {{time}}</0>.',
    },
    declined: {
      title: 'Annulering afgewezen',
      description:
        'Je aanvraag om de speelpauze te annuleren is afgewezen. Je kunt niet spelen tot <0>{{date}} om {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Geen',
    noActivePlayingBreak: 'Er is geen actieve speelpauze om te annuleren.',
    durationShorterThanRegulatorThreshold:
      'Je kunt deze speelpauze niet annuleren omdat die minder dan 6 maanden duurt.',
    nonCancellableReason: 'Dit type speelpauze kan niet worden geannuleerd.',
  },
  notAllowedToCancelReason: { noteTitle: 'Let op:' },
}
