export const playingBreak = {
  header: 'Przerwa w grze',
  informationText:
    'Zachowaj kontrolę nad czasem gry.\n\nGra online powinna być rozrywką. Jeśli kiedykolwiek poczujesz, że wydajesz na grę więcej, niż Cię stać, zrób przerwę.',
  unknownBreakNote: 'Nie udało się sprawdzić, czy trwa już Twoja przerwa w grze. Mimo to możesz rozpocząć przerwę.',
  durationRadioInputLabel: 'Czas trwania',
  durationRequiredErrorMessage: 'Wybierz czas trwania.',
  customEndDatePickerInputLabel: 'Własna data końcowa',
  customEndDateRequiredErrorMessage: 'Wybierz datę końcową.',
  confirmationTitle: 'Zamierzasz zrobić przerwę w grze',
  untilSubtitle: 'Do {{date}}, godz. {{time}}',
  noCashGamesOrDepositsSubtitle: 'Nie będziesz mógł grać na prawdziwe pieniądze ani dokonywać wpłat',
  withdrawalAvailableSubtitle: 'Nadal będziesz mógł wypłacać pieniądze',
  customEndDateOptionLabel: 'Własna data końcowa',
  customEndDatePickerPlaceholder: 'DD.MM.RRRR',
  reasonTypePickerInputLabel: 'Powód',
  confirmationReasonTextInputLabel: 'Opis',
  confirmationReasonTextInputPlaceholder: 'Napisz nam, dlaczego chcesz zrobić przerwę',
  confirmationReasonRequiredErrorMessage: 'Podaj opis.',
  confirmButton: 'Potwierdź przerwę w grze',
  cancelButton: 'Anuluj',
  confirmFormSheetTitle: 'Zrobić przerwę w grze?',
  confirmFormSheetDescription: 'Czy na pewno chcesz zrobić przerwę w grze do {{date}}?',
  confirmFormSheetYesButton: 'Tak',
  confirmFormSheetNoButton: 'Nie',
  playingBreakSuccessMessage: 'Twoja przerwa w grze się rozpoczęła.',
  cancellationDescription:
    'Trwa Twoja przerwa w grze. Nie możesz grać do {{date}}, godz. {{time}}.\n\nCzas do końca przerwy: {{duration}}.\n\nJeśli uważasz, że to pomyłka, wyślij poniższy wniosek o anulowanie. Nasz pracownik rozpatrzy go w ciągu 24 godzin.',
  cancellationReasonTextInputLabel: 'Powód',
  cancellationReasonTextInputPlaceholder: 'Napisz nam, dlaczego chcesz anulować przerwę w grze',
  cancellationReasonRequiredErrorMessage: 'Podaj powód.',
  requestCancellationButton: 'Złóż wniosek o anulowanie',
  playingBreakCancellationSuccessMessage: 'Twój wniosek o anulowanie przerwy w grze został wysłany.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Inny', informationMessage: '' },
    discontent: {
      optionLabel: 'Coś mi nie odpowiada',
      informationMessage:
        'Pomóż nam się poprawić. Skontaktuj się z obsługą klienta i powiedz nam, co myślisz: bierzemy Twoją opinię pod uwagę.',
    },
    unfair: {
      optionLabel: 'Nie mam uczciwej szansy na wygraną',
      informationMessage:
        'W pełni przestrzegamy lokalnych przepisów o grach hazardowych, co roku przechodzimy audyt i gwarantujemy uczciwą grę. W razie pytań skontaktuj się z obsługą klienta.',
    },
    feelingUnwell: {
      optionLabel: 'Nie czuję się najlepiej',
      informationMessage:
        'Dobrze jest od czasu do czasu zrobić przerwę. Gra powinna być rozrywką. Jeśli chcesz porozmawiać, skontaktuj się z obsługą klienta i zajrzyj do działu „Odpowiedzialna gra” w centrum pomocy.',
    },
    prevention: {
      optionLabel: 'Chcę zrobić przerwę zapobiegawczo',
      informationMessage:
        'Zawsze graj odpowiedzialnie. Rozważ też obniżenie swoich limitów. W razie pytań skontaktuj się z obsługą klienta.',
    },
    inactive: {
      optionLabel: 'Nie gram',
      informationMessage: 'Zawsze możesz wrócić później i ponownie aktywować swój profil.',
    },
    competitor: {
      optionLabel: 'Wolę innego organizatora gier',
      informationMessage: 'Dziękujemy za tę informację.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Trwa Twoja przerwa w grze',
      description: 'Nie możesz grać do <0>{{date}}, godz. {{time}}</0>.',
    },
    requested: {
      title: 'Złożono wniosek o anulowanie',
      description:
        'Otrzymaliśmy Twój wniosek o anulowanie przerwy w grze. Poczekaj na naszą odpowiedź. Do tego czasu przerwa trwa. Kończy się <0>{{date}}, godz. {{time}}</0>.',
    },
    approved: {
      title: 'Zatwierdzono anulowanie',
      description:
        'Twój wniosek został zatwierdzony, ale zanim przerwa w grze się skończy, musi minąć okres oczekiwania. Przerwa skończy się <0>{{date}}, godz. {{time}}</0>.',
    },
    declined: {
      title: 'Odrzucono anulowanie',
      description:
        'Twój wniosek o anulowanie przerwy w grze został odrzucony. Nie możesz grać do <0>{{date}}, godz. {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Brak',
    noActivePlayingBreak: 'Nie ma aktywnej przerwy w grze, którą można by anulować.',
    durationShorterThanRegulatorThreshold:
      'Nie możesz anulować tej przerwy w grze, ponieważ jest krótsza niż 6 miesięcy.',
    nonCancellableReason: 'Przerwy w grze tego rodzaju nie można anulować.',
  },
  notAllowedToCancelReason: { noteTitle: 'Uwaga:' },
}
