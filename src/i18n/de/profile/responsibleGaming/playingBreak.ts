export const playingBreak = {
  header: 'Spielpause',
  informationText:
    'Behalte die Kontrolle über deine Spielzeit.\n\nOnline spielen soll Spaß machen. Wenn du das Gefühl hast, mehr zu spielen, als du dir leisten kannst, leg eine Spielpause ein.',
  unknownBreakNote: 'Wir konnten nicht prüfen, ob du schon in einer Spielpause bist. Du kannst trotzdem eine beginnen.',
  durationRadioInputLabel: 'Dauer',
  durationRequiredErrorMessage: 'Wähle eine Dauer.',
  customEndDatePickerInputLabel: 'Eigenes Enddatum',
  customEndDateRequiredErrorMessage: 'Wähle ein Enddatum.',
  confirmationTitle: 'Du bist dabei, eine Spielpause einzulegen',
  untilSubtitle: 'Bis {{date}}, {{time}} Uhr',
  noCashGamesOrDepositsSubtitle: 'Du kannst nicht mit Echtgeld spielen und nichts einzahlen',
  withdrawalAvailableSubtitle: 'Du kannst weiterhin Geld auszahlen',
  customEndDateOptionLabel: 'Eigenes Enddatum',
  customEndDatePickerPlaceholder: 'TT.MM.JJJJ',
  reasonTypePickerInputLabel: 'Grund',
  confirmationReasonTextInputLabel: 'Beschreibung',
  confirmationReasonTextInputPlaceholder: 'Sag uns, warum du eine Spielpause einlegen möchtest',
  confirmationReasonRequiredErrorMessage: 'Gib eine Beschreibung ein.',
  confirmButton: 'Spielpause bestätigen',
  cancelButton: 'Abbrechen',
  confirmFormSheetTitle: 'Spielpause einlegen?',
  confirmFormSheetDescription: 'Möchtest du wirklich bis {{date}} eine Spielpause einlegen?',
  confirmFormSheetYesButton: 'Ja',
  confirmFormSheetNoButton: 'Nein',
  playingBreakSuccessMessage: 'Deine Spielpause hat begonnen.',
  cancellationDescription:
    'Du hast eine Spielpause und kannst bis {{date}}, {{time}} Uhr nicht spielen.\n\nVerbleibende Zeit: {{duration}}.\n\nWenn du das für einen Fehler hältst, sende unten den Antrag auf Aufhebung. Unser Team prüft ihn innerhalb von 24 Stunden.',
  cancellationReasonTextInputLabel: 'Grund',
  cancellationReasonTextInputPlaceholder: 'Sag uns, warum du deine Spielpause aufheben möchtest',
  cancellationReasonRequiredErrorMessage: 'Gib einen Grund ein.',
  requestCancellationButton: 'Aufhebung beantragen',
  playingBreakCancellationSuccessMessage: 'Dein Antrag auf Aufhebung der Spielpause wurde gesendet.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Sonstiges', informationMessage: '' },
    discontent: {
      optionLabel: 'Ich bin nicht zufrieden',
      informationMessage:
        'Hilf uns, besser zu werden. Wende dich an den Support und sag uns, was du denkst: Deine Meinung ist uns wichtig.',
    },
    unfair: {
      optionLabel: 'Ich habe keine faire Gewinnchance',
      informationMessage:
        'Wir halten uns vollständig an das geltende Glücksspielrecht, werden jedes Jahr geprüft und garantieren faires Spiel. Wende dich an den Support, wenn du Fragen hast.',
    },
    feelingUnwell: {
      optionLabel: 'Mir geht es nicht gut',
      informationMessage:
        'Ab und zu eine Pause tut gut. Glücksspiel soll Spaß machen. Wende dich an den Support, wenn du reden möchtest, und lies die Tipps zum Spielerschutz in unserem Hilfebereich.',
    },
    prevention: {
      optionLabel: 'Ich möchte vorbeugend pausieren',
      informationMessage:
        'Spiel immer verantwortungsvoll. Überleg dir, ob du auch deine Limits senken möchtest. Wende dich an den Support, wenn du Fragen hast.',
    },
    inactive: {
      optionLabel: 'Ich spiele nicht mehr',
      informationMessage: 'Du kannst jederzeit zurückkommen und dein Profil wieder aktivieren.',
    },
    competitor: {
      optionLabel: 'Ich spiele lieber woanders',
      informationMessage: 'Danke, dass du uns das sagst.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Du hast gerade eine Spielpause',
      description: 'Du kannst bis <0>{{date}}, {{time}} Uhr</0> nicht spielen.',
    },
    requested: {
      title: 'Aufhebung beantragt',
      description:
        'Du hast die Aufhebung deiner Spielpause beantragt. Warte auf unsere Antwort. Bis dahin bleibt deine Spielpause aktiv. Sie endet am <0>{{date}}, {{time}} Uhr</0>.',
    },
    approved: {
      title: 'Aufhebung genehmigt',
      description:
        'Dein Antrag wurde genehmigt, aber bis zur Aufhebung gilt eine Wartezeit. Deine Spielpause wird am <0>{{date}}, {{time}} Uhr</0> aufgehoben.',
    },
    declined: {
      title: 'Aufhebung abgelehnt',
      description:
        'Dein Antrag auf Aufhebung der Spielpause wurde abgelehnt. Du kannst bis <0>{{date}}, {{time}} Uhr</0> nicht spielen.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Kein Grund',
    noActivePlayingBreak: 'Du hast keine aktive Spielpause, die aufgehoben werden könnte.',
    durationShorterThanRegulatorThreshold:
      'Du kannst diese Spielpause nicht aufheben, weil sie kürzer als 6 Monate ist.',
    nonCancellableReason: 'Diese Art von Spielpause kann nicht aufgehoben werden.',
  },
  notAllowedToCancelReason: { noteTitle: 'Hinweis:' },
} as const
