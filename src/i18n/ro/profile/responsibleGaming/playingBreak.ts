export const playingBreak = {
  header: 'Pauză de joc',
  informationText:
    'Păstrează controlul asupra timpului de joc.\n\nJocul online trebuie să fie o distracție. Dacă simți vreodată că joci mai mult decât îți permiți, ia o pauză.',
  unknownBreakNote: 'Nu am putut verifica dacă ești deja în pauză de joc. Poți începe totuși una.',
  durationRadioInputLabel: 'Durată',
  durationRequiredErrorMessage: 'Alege o durată.',
  customEndDatePickerInputLabel: 'Altă dată de sfârșit',
  customEndDateRequiredErrorMessage: 'Alege o dată de sfârșit.',
  confirmationTitle: 'Ești pe cale să iei o pauză de joc',
  untilSubtitle: 'Până la {{date}}, ora {{time}}',
  noCashGamesOrDepositsSubtitle: 'Nu vei putea juca pe bani reali și nici depune bani',
  withdrawalAvailableSubtitle: 'Vei putea în continuare să retragi bani',
  customEndDateOptionLabel: 'Altă dată de sfârșit',
  customEndDatePickerPlaceholder: 'ZZ.LL.AAAA',
  reasonTypePickerInputLabel: 'Motiv',
  confirmationReasonTextInputLabel: 'Descriere',
  confirmationReasonTextInputPlaceholder: 'Spune-ne de ce vrei să iei o pauză',
  confirmationReasonRequiredErrorMessage: 'Introdu o descriere.',
  confirmButton: 'Confirmă pauza de joc',
  cancelButton: 'Anulează',
  confirmFormSheetTitle: 'Iei o pauză de joc?',
  confirmFormSheetDescription: 'Sigur vrei să iei o pauză de joc până la {{date}}?',
  confirmFormSheetYesButton: 'Da',
  confirmFormSheetNoButton: 'Nu',
  playingBreakSuccessMessage: 'Pauza ta de joc a început.',
  cancellationDescription:
    'Ești în pauză de joc și nu poți juca până la {{date}}, ora {{time}}.\n\nPauza ta se încheie în {{duration}}.\n\nDacă crezi că este o greșeală, trimite mai jos solicitarea de anulare. Un agent o va analiza în cel mult 24 de ore.',
  cancellationReasonTextInputLabel: 'Motiv',
  cancellationReasonTextInputPlaceholder: 'Spune-ne de ce vrei să anulezi pauza de joc',
  cancellationReasonRequiredErrorMessage: 'Introdu un motiv.',
  requestCancellationButton: 'Solicită anularea',
  playingBreakCancellationSuccessMessage: 'Solicitarea ta de anulare a pauzei de joc a fost trimisă.',
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Altul', informationMessage: '' },
    discontent: {
      optionLabel: 'Nu îmi place serviciul',
      informationMessage:
        'Ajută-ne să fim mai buni. Contactează serviciul clienți și spune-ne ce crezi: ținem cont de părerea ta.',
    },
    unfair: {
      optionLabel: 'Nu am o șansă corectă de câștig',
      informationMessage:
        'Respectăm în totalitate legea locală a jocurilor de noroc, suntem auditați în fiecare an și garantăm un joc corect. Dacă ai întrebări, contactează serviciul clienți.',
    },
    feelingUnwell: {
      optionLabel: 'Nu mă simt prea bine',
      informationMessage:
        'E bine să iei câte o pauză. Jocurile de noroc trebuie să rămână o distracție. Dacă vrei să vorbești, contactează serviciul clienți. Vizitează și secțiunea despre jocul responsabil din centrul de ajutor.',
    },
    prevention: {
      optionLabel: 'Vreau o pauză preventivă',
      informationMessage:
        'Pariază mereu responsabil. Gândește-te să îți micșorezi și limitele. Dacă ai întrebări, contactează serviciul clienți.',
    },
    inactive: {
      optionLabel: 'Nu mai joc',
      informationMessage: 'Poți reveni oricând ca să îți reactivezi profilul.',
    },
    competitor: {
      optionLabel: 'Prefer alt operator',
      informationMessage: 'Îți mulțumim că ne-ai spus.',
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Ești în pauză de joc',
      description: 'Nu poți juca până la <0>{{date}}, ora {{time}}</0>.',
    },
    requested: {
      title: 'Anulare solicitată',
      description:
        'Ai solicitat anularea pauzei de joc. Așteaptă răspunsul nostru. Până atunci, pauza rămâne activă. Se încheie la <0>{{date}}, ora {{time}}</0>.',
    },
    approved: {
      title: 'Anulare aprobată',
      description:
        'Solicitarea ta a fost aprobată, dar există o perioadă de așteptare până la ridicarea pauzei de joc. Aceasta va fi ridicată la <0>{{date}}, ora {{time}}</0>.',
    },
    declined: {
      title: 'Anulare respinsă',
      description:
        'Solicitarea ta de anulare a pauzei de joc a fost respinsă. Nu poți juca până la <0>{{date}}, ora {{time}}</0>.',
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Niciunul',
    noActivePlayingBreak: 'Nu există nicio pauză de joc activă de anulat.',
    durationShorterThanRegulatorThreshold: 'Nu poți anula această pauză de joc pentru că este mai scurtă de 6 luni.',
    nonCancellableReason: 'Acest tip de pauză de joc nu poate fi anulat.',
  },
  notAllowedToCancelReason: { noteTitle: 'Reține:' },
}
