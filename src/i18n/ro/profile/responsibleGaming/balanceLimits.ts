export const balanceLimits = {
  setBalanceLimitButton: 'Stabilește limita de sold',
  header: 'Limită de sold',
  changeBalanceLimitLabel: 'Modifică limita de sold',
  errorStateHeader: 'Nu am putut încărca limitele de sold',
  errorStateInformationText:
    'A apărut o eroare la încărcarea limitelor de sold. Încercați din nou mai târziu sau contactați serviciul clienți.',
  emptyStateTitle: 'Nu ai solicitat nicio modificare',
  requestedLimitUpdates: 'Toate modificările solicitate',
  informationText:
    'Păstrează controlul.\nStabilește un sold maxim.\nBanii peste limita de sold se retrag automat în contul tău bancar.',
  informationTextBlocksPlay:
    'Păstrează controlul.\nStabilește un sold maxim.\nCând soldul tău îl depășește, trebuie să soliciți o retragere ca să joci în continuare.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    'Începând cu {{date}}, nu vei mai putea juca atunci când soldul tău depășește limita de sold. Sumele peste limită vor rămâne în sold și nu vor mai fi retrase automat.',
  balanceLimit: 'Limită de sold',
  amountLeftText: 'Mai ai {{amount}}',
  cancelLimitButton: 'Elimină',
  notSetText: 'Nestabilită',
  bottomSheetCancelButton: 'Anulează',
  bottomSheetConfirmButton: 'Continuă',
  changeLimitSuccessMessage: 'Limita ta a fost stabilită.',
  expiring: 'Expiră la: {{date}}',
  upcomingLimitUpdateText: 'De la {{date}}, limita ta de sold va fi de {{amount}}.',
  changeBalanceLimitBottomSheetTitle: 'Modifică limita de sold',
  cancelBalanceLimitBottomSheetTitle: 'Elimină limita de sold',
  changeBalanceLimitBottomSheetDescription: 'Sigur vrei să schimbi limita de sold la {{amount}}?',
  cancelBalanceLimitBottomSheetDescription: 'Sigur vrei să elimini limita de sold?',
  cancelLimitSuccessMessage: 'Limita ta a fost eliminată.',
  changeLimitErrorMessage:
    'A apărut o eroare la modificarea limitei de sold. Încearcă din nou mai târziu sau contactează serviciul clienți.',
  amountValidation: {
    minAmount: 'Limita de sold minimă este de {{amount}}.',
    maxAmount: 'Limita de sold maximă este de {{amount}}.',
    notSameAsCurrent: 'Aceasta este deja limita ta activă. Introdu altă sumă.',
    required: 'Alege o sumă pentru limita ta.',
    valid: 'Introdu o limită de sold validă.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      'Poți solicita o limită nouă abia după perioada de așteptare a testului de joc responsabil.',
    awaitingUpdateCooldownPeriod: 'Poți solicita o limită nouă abia după perioada de așteptare.',
    awaitingDeclineCooldownPeriod:
      'Ultima ta solicitare a fost respinsă. Poți solicita o limită nouă abia după perioada de așteptare.',
    referenceNotFound: 'A apărut o eroare: nu a fost găsită nicio referință. Contactează serviciul clienți.',
    specialLimitUpdateRequestAlreadyQueued:
      'Solicitarea ta de modificare a limitei este deja în curs de procesare. Îți mulțumim pentru răbdare.',
    limitTypeNotEnabled: 'Limitele de sold pentru această perioadă nu sunt disponibile momentan. Alege altă perioadă.',
    financialVerificationRequired:
      'Verifică-ți mai întâi situația financiară. O poți face în secțiunea „Verificări” din setările contului.',
    periodNotEnabled: 'Această perioadă nu este disponibilă. Alege altă perioadă pentru limita ta.',
    noChange: 'Această limită de sold este aceeași ca limita ta activă sau ca ultima ta solicitare.',
    noLimitToCancel: 'A apărut o eroare la modificarea limitei de sold. Contactează serviciul clienți.',
    declarationNeeded:
      'Trebuie să îți verificăm datele înainte să poți modifica limita. Încarcă documentele de verificare.',
    invalidLimitValue: 'Această sumă nu este validă. Alege altă sumă sau contactează serviciul clienți.',
    invalidUserId: 'A apărut o eroare: contul tău de utilizator nu a fost găsit. Contactează serviciul clienți.',
    invalidModelState: 'A apărut o eroare la modificarea limitei de sold. Contactează serviciul clienți.',
    balanceLimitUnderBalance: 'Această limită de sold este mai mică decât soldul tău actual.',
    userNotVerified:
      'Verifică-ți mai întâi identitatea. O poți face în secțiunea „Verificări” din setările profilului.',
    multiLimitUpdateNotEnabled: 'Nu poți modifica mai multe limite deodată.',
    jointLimitUpdateRequestRejected:
      'Această limită nu a fost modificată pentru că altă limită din aceeași solicitare a fost respinsă.',
  },
}
