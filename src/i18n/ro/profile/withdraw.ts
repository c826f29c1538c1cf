export const withdraw = {
  methodSelectionScreenTitle: 'Retragere',
  pendingWithdrawalsHeader: 'Retrageri în așteptare',
  pendingWithdrawalDestinationTitle: 'Destinație: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Cod PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Anulează',
  cancelPendingWithdrawalSuccessMessage: 'Retragerea ta a fost anulată. Ai din nou în sold {{amount}}.',
  cancelPendingWithdrawalErrorMessage:
    'Retragerea ta nu a putut fi anulată. Încearcă din nou mai târziu sau contactează serviciul clienți dacă problema persistă.',
  emailNeedsVerificationNoteTitle: 'Adresa ta de e-mail nu este verificată',
  emailNeedsVerificationNoteBody: 'Verifică-ți adresa de e-mail ca să poți retrage bani.',
  maxPendingWithdrawalsReachedNoteTitle: 'Prea multe retrageri în așteptare',
  maxPendingWithdrawalsReachedNoteBody:
    'Ai atins numărul maxim de retrageri în așteptare. Ca să faci o solicitare nouă, anulează una dintre ele sau așteaptă să fie procesată.',
  withdrawableBalance: 'Disponibil pentru retragere',
  withdrawableBalanceDescription:
    'Aceasta este suma pe care o poți retrage acum. Nu include banii pe care trebuie încă să îi rulezi înainte de retragere.',
  withdrawableBalanceDescriptionKSA:
    'Aceasta este suma pe care o poți retrage acum. Nu include soldul bonus și nici soldul de retragere automată.',
  autoWithdrawableBalance: 'Sold de retragere automată',
  autoWithdrawableBalanceDescription:
    'Aceasta este suma care depășește limita ta de sold. La fiecare 24 de ore se retrage într-unul dintre conturile tale bancare active și verificate.',
  withdrawalMethodsTitle: 'Metode de retragere',
  withdrawalNotAllowedNoteDescription:
    'Momentan nu poți retrage bani. Dacă crezi că este o greșeală, contactează serviciul clienți.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Cont bancar',
      description: 'O retragere durează în medie 24 de ore, în funcție de banca ta.',
    },
    casino: {
      title: 'Cazinou',
      description:
        'Alege un cazinou. După ce retragerea este aprobată, poți ridica imediat numerarul de acolo, mai repede decât printr-o retragere în contul bancar. La ridicare trebuie să prezinți un act de identitate și să ai cel puțin 21 de ani.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Retragere instant',
      description:
        'Retragerile instant sunt posibile doar în conturi bancare verificate. Dacă retragi în total peste {{maximumInstantAmount}} într-o zi, retragerea necesită aprobare manuală.',
    },
    creditCard: { title: 'Card de credit', description: '' },
    mock: {
      title: 'Test',
      description: 'Aceasta este o metodă de retragere de test. Nu se transferă bani.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verifică-ți adresa de e-mail ca să poți retrage bani.',
    closedLoopCheckBalance:
      'Soldul tău actual provine din {{lastPaymentMethod}}. Banii depuși cu această metodă pot fi retrași doar prin aceeași metodă.',
    closedLoopCheckMethod:
      'Cu această metodă poți retrage doar bani depuși tot cu ea, iar soldul tău actual provine din {{lastPaymentMethod}}. Retrage prin acea metodă sau alege una fără această restricție.',
    userNotOldEnoughToEnterCasino: 'Trebuie să ai cel puțin 21 de ani ca să retragi bani într-un cazinou.',
    bankAccountNotVerified: 'Contul tău bancar nu este verificat. Se verifică odată cu prima depunere făcută din el.',
    identityNotVerified: 'Verifică-ți identitatea ca să poți retrage bani.',
    domicileNotVerified: 'Verifică-ți adresa ca să poți retrage bani.',
    bankAccountMismatch:
      'Acesta nu este contul tău bancar principal. Schimbă contul bancar principal sau contactează serviciul clienți.',
    userIsTestUser: 'Folosești un cont de test. Ca să retragi bani, folosește un cont obișnuit.',
    noIbanNumberForUser: 'Încă nu ai adăugat un IBAN. Adaugă mai întâi un cont bancar.',
    userIsUnderInvestigation: 'Nu poți retrage bani cât timp contul tău este investigat.',
    userIsSuspended: 'Nu poți retrage bani cât timp contul tău este suspendat.',
    maxDailyUsesLimitExceeded: 'Ai atins numărul maxim de utilizări pe zi ale acestei metode.',
  },
  unknownLastPaymentMethod: 'sursă necunoscută',
  amountSelectionScreenTitle: 'Retragere',
  withdrawalMethodHeader: 'Metodă de retragere',
  changeMethodButton: 'Schimbă',
  withdrawalFeeCaption: 'Comision de retragere: {{fee}}%',
  dailyUsesCaption: 'Utilizări rămase azi: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Titularul contului: {{name}}',
  bankAccountNumberTextInputLabel: 'Numărul contului bancar',
  bankAccountVerificationRequiredNoteTitle: 'Cont bancar neverificat',
  bankAccountVerificationRequiredNoteBody:
    'Contul bancar ales nu este verificat. Verifică-l ca să continui retragerea.',
  verifyBankAccountButton: 'Verifică-ți contul bancar',
  addBankAccountButton: 'Adaugă un cont bancar',
  paymentCredentialPickerInputLabel: 'Destinație',
  methodSpecificCredentialRequiredNoteTitle: 'Ai nevoie de o depunere',
  methodSpecificCredentialRequiredNoteBody:
    'Ca să poți retrage către acest {{paymentCredentialType}}, folosește-l mai întâi la o depunere prin această metodă de plată.',
  provideMethodSpecificCredentialButton: 'Fă o depunere',
  credentialVerificationRequiredNoteTitle: 'Este necesară o verificare',
  credentialVerificationRequiredNoteBody:
    'Nu ai verificat încă acest {{paymentCredentialType}}. Verifică-l ca să continui retragerea.',
  verifyCredentialButton: 'Verifică acest {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Nu s-au găsit date de plată',
  noPaymentCredentialsNoteBody: 'Adaugă datele de plată ca să retragi prin această metodă.',
  addPaymentCredentialButton: 'Adaugă date de plată',
  casinoPickerInputLabel: 'Cazinou',
  requestWithdrawalHeader: 'Solicită o retragere',
  amountTextInputLabel: 'Sumă',
  amountInputAccessibilityLabel: 'Suma retragerii',
  amountValidation: {
    required: 'Introdu suma pe care vrei să o retragi.',
    balance: 'Nu poți retrage mai mult decât soldul disponibil pentru retragere ({{withdrawableCash}}).',
    minAmount: 'Retragerea minimă este de {{amount}}.',
    maxAmount: 'Retragerea maximă este de {{amount}}.',
  },
  processPaymentButton: 'Retrage',
  withdrawalSuccessMessage: 'Am retras {{amount}} din soldul tău.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Retragerea nu a reușit pentru că soldul tău este prea mic.',
    bankAccountNumberInvalid: 'Retragerea nu a reușit pentru că numărul contului bancar nu este valid.',
    casinoIdInvalid: 'Retragerea nu a reușit pentru că acest cazinou nu este valid. Alege alt cazinou.',
    dailyWithdrawToWalletLimitExceeded: 'Retragerea nu a reușit pentru că depășește limita zilnică de retragere.',
    lessThanMinimumAmount: 'Retragerea nu a reușit pentru că suma este sub minim.',
    moreThanMaximumAmount: 'Retragerea nu a reușit pentru că suma este peste maxim.',
    unknown: 'Retragerea nu a reușit. Încearcă din nou mai târziu sau contactează serviciul clienți.',
    withdrawableLimitExceeded: 'Retragerea nu a reușit pentru că suma depășește soldul disponibil pentru retragere.',
    withdrawalMethodNotAllowed: 'Retragerea nu a reușit pentru că nu poți folosi această metodă de retragere.',
    notAllowedByAuthority:
      'Retragerea nu a reușit pentru că autoritatea de reglementare a jocurilor de noroc nu o permite.',
    emailNotVerified: 'Retragerea nu a reușit. Verifică-ți adresa de e-mail ca să poți retrage bani.',
    userNotOldEnoughToEnterCasino:
      'Retragerea nu a reușit. Trebuie să ai cel puțin 21 de ani ca să retragi bani într-un cazinou.',
    closedLoopCheckBalance:
      'Retragerea nu a reușit. Soldul tău actual provine din {{lastPaymentMethod}}. Banii depuși cu această metodă pot fi retrași doar prin aceeași metodă.',
    closedLoopCheckMethod:
      'Retragerea nu a reușit. Cu această metodă poți retrage doar bani depuși tot cu ea, iar soldul tău actual provine din {{lastPaymentMethod}}. Retrage prin acea metodă sau alege una fără această restricție.',
    bankAccountNotVerified:
      'Retragerea nu a reușit pentru că acest cont bancar nu este verificat. Se verifică odată cu prima depunere făcută din el.',
    identityNotVerified: 'Retragerea nu a reușit. Verifică-ți identitatea ca să poți retrage bani.',
    domicileNotVerified: 'Retragerea nu a reușit. Verifică-ți adresa ca să poți retrage bani.',
    bankAccountMismatch:
      'Retragerea nu a reușit pentru că acesta nu este contul tău bancar principal. Schimbă contul bancar principal sau contactează serviciul clienți.',
    userIsTestUser:
      'Retragerea nu a reușit pentru că folosești un cont de test. Ca să retragi bani, folosește un cont obișnuit.',
    noIbanNumberForUser:
      'Retragerea nu a reușit pentru că încă nu ai adăugat un IBAN. Adaugă mai întâi un cont bancar.',
    paymentMethodIdMissingEnum:
      'Retragerea nu a reușit pentru că această metodă de retragere nu este acceptată momentan.',
    withdrawalMethodNotFound:
      'Retragerea nu a reușit pentru că această metodă de retragere nu este disponibilă momentan.',
    fraudAttemptDetected: 'Retragerea a fost oprită din cauza unei posibile fraude. Contactează serviciul clienți.',
    userIsUnderInvestigation: 'Retragerea nu a reușit. Nu poți retrage bani cât timp contul tău este investigat.',
    userIsSuspended: 'Retragerea nu a reușit. Nu poți retrage bani cât timp contul tău este suspendat.',
    dailyWithdrawalLimitExceeded: 'Retragerea nu a reușit pentru că depășește limita ta zilnică de retragere.',
    weeklyWithdrawalLimitExceeded: 'Retragerea nu a reușit pentru că depășește limita ta săptămânală de retragere.',
    monthlyWithdrawalLimitExceeded: 'Retragerea nu a reușit pentru că depășește limita ta lunară de retragere.',
    dailyUsesPaymentMethodLimitExceeded:
      'Retragerea nu a reușit pentru că ai atins numărul maxim de utilizări pe zi ale acestei metode.',
    initFailed:
      'Retragerea nu a putut fi inițiată. Încearcă din nou mai târziu sau contactează serviciul clienți dacă problema persistă.',
    paymentCredentialNotVerified:
      'Retragerea nu a reușit. Verifică-ți datele de plată ca să le folosești la retrageri.',
    invalidPaymentCredential: 'Retragerea nu a reușit pentru că datele de plată alese nu sunt valide.',
    maxPendingWithdrawalsReached:
      'Ai atins numărul maxim de retrageri în așteptare. Ca să faci o solicitare nouă, anulează una dintre ele sau așteaptă să fie procesată.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Ai atins numărul maxim de retrageri în așteptare. Poți face o solicitare nouă după ce una dintre ele este procesată.',
  },
  completeWithdrawScreenTitle: 'Finalizează retragerea',
  completeWithdrawTitle: 'Finalizezi retragerea?',
  completeWithdrawNoteTitle: 'Reține',
  completeWithdrawGenericCancellationTitle: 'Atenție',
  completeWithdrawGenericCancellationDescription:
    'Dacă soliciți o retragere, toate bonusurile și promoțiile tale active vor fi anulate.',
  playthroughBonusesLabel: 'Bonusuri',
  depositBonusesLabel: 'Bonusuri la depunere',
  totalPotentialCreditsLostLabel: 'Total credite potențiale pierdute: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Continuă retragerea',
  completeWithdrawErrorStateHeader: 'Reține',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'până la <0>{{amount}}</0>',
  keepBenefitsButton: 'Păstrează beneficiile {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Nu am putut încărca promoțiile active. Dacă retragi bani, TOATE promoțiile tale active și disponibile vor fi totuși anulate.',
  completeWithdrawNoteBody:
    'Dacă retragi bani acum, toate beneficiile tale {{loyaltyProgramName}} active și disponibile vor fi anulate. Vei pierde credite potențiale de <0>{{amount}}</0>.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Dacă retragi bani acum, toate beneficiile tale {{loyaltyProgramName}} active și disponibile vor fi anulate. Vei pierde credite potențiale de <0>{{amount}}</0> și promoțiile tale din magazinul {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Dacă retragi bani acum, toate beneficiile tale {{loyaltyProgramName}} active și disponibile vor fi anulate. Nu vei mai putea folosi promoțiile tale din magazinul {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Produse deblocate din magazin',
  bankAccountVerificationNotFoundNoteTitle: 'Contul bancar nu a fost găsit',
  bankAccountVerificationNotFoundNoteBody:
    'Nu am găsit niciun cont bancar cu IBAN-ul {{iban}}. Contactează serviciul clienți.',
  missionsLabel: 'Misiuni',
  vouchersLabel: 'Vouchere',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Promoții sportive',
}
