export const withdraw = {
  methodSelectionScreenTitle: 'Tërheqje',
  pendingWithdrawalsHeader: 'Tërheqje në pritje',
  pendingWithdrawalDestinationTitle: 'Destinacioni: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Kodi PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Anulo',
  cancelPendingWithdrawalSuccessMessage: 'Tërheqja juaj u anulua. Shuma {{amount}} u kthye në bilancin tuaj.',
  cancelPendingWithdrawalErrorMessage:
    'Tërheqja juaj nuk u anulua dot. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
  emailNeedsVerificationNoteTitle: 'Adresa juaj e e-mailit nuk është verifikuar',
  emailNeedsVerificationNoteBody: 'Për të tërhequr para, verifikoni adresën e e-mailit.',
  maxPendingWithdrawalsReachedNoteTitle: 'Keni shumë tërheqje në pritje',
  maxPendingWithdrawalsReachedNoteBody:
    'Keni arritur numrin maksimal të kërkesave për tërheqje në pritje. Për të bërë një kërkesë të re, anuloni një nga ato në pritje ose prisni derisa njëra të përpunohet.',
  withdrawableBalance: 'Mund të tërhiqni',
  withdrawableBalanceDescription:
    "Kjo është shuma që mund të tërhiqni tani. Këtu nuk përfshihen paratë për të cilat duhet të plotësoni ende xhiron para se t'i tërhiqni.",
  withdrawableBalanceDescriptionKSA:
    'Kjo është shuma që mund të tërhiqni tani. Këtu nuk përfshihen bilanci i bonusit dhe bilanci për tërheqje automatike.',
  autoWithdrawableBalance: 'Bilanci për tërheqje automatike',
  autoWithdrawableBalanceDescription:
    'Kjo është shuma mbi limitin tuaj të bilancit. Çdo 24 orë ajo tërhiqet në një nga llogaritë tuaja bankare aktive dhe të verifikuara.',
  withdrawalMethodsTitle: 'Mënyrat e tërheqjes',
  withdrawalNotAllowedNoteDescription:
    'Për momentin nuk mund të tërhiqni para. Nëse mendoni se është gabim, kontaktoni shërbimin e klientit.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Llogari bankare',
      description: 'Një tërheqje zgjat mesatarisht 24 orë, në varësi të bankës suaj.',
    },
    casino: {
      title: 'Kazino',
      description:
        "Zgjidhni një kazino. Pasi tërheqja të miratohet, paratë mund t'i merrni atje menjëherë, më shpejt se në llogarinë bankare. Kur t'i merrni, duhet të tregoni një dokument identiteti dhe të jeni të paktën 21 vjeç.",
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Tërheqje e menjëhershme',
      description:
        'Tërheqjet e menjëhershme bëhen vetëm në llogari bankare të verifikuara. Nëse tërhiqni gjithsej më shumë se {{maximumInstantAmount}} në një ditë, duhet miratim manual.',
    },
    creditCard: { title: 'Kartë krediti', description: '' },
    mock: {
      title: 'Provë',
      description: 'Kjo është një mënyrë prove. Nuk do të transferohen para.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Për të tërhequr para, verifikoni adresën e e-mailit.',
    closedLoopCheckBalance:
      'Bilanci juaj aktual vjen nga {{lastPaymentMethod}}. Paratë e depozituara me atë mënyrë mund të tërhiqen vetëm me të njëjtën mënyrë.',
    closedLoopCheckMethod:
      'Me këtë mënyrë tërhiqen vetëm paratë e depozituara me të, kurse bilanci juaj aktual vjen nga {{lastPaymentMethod}}. Tërhiqni me atë mënyrë ose zgjidhni një tjetër pa këtë kufizim.',
    userNotOldEnoughToEnterCasino: 'Për të tërhequr para në një kazino duhet të jeni të paktën 21 vjeç.',
    bankAccountNotVerified:
      'Llogaria juaj bankare nuk është verifikuar. Ajo verifikohet kur bëni prej saj depozitën e parë.',
    identityNotVerified: 'Për të tërhequr para, verifikoni identitetin.',
    domicileNotVerified: 'Për të tërhequr para, verifikoni adresën.',
    bankAccountMismatch:
      'Kjo nuk është llogaria juaj bankare kryesore. Ndryshoni llogarinë kryesore ose kontaktoni shërbimin e klientit.',
    userIsTestUser: 'Keni hyrë si përdorues prove. Për të tërhequr para, përdorni një llogari të zakonshme.',
    noIbanNumberForUser: 'Ende nuk keni shtuar një IBAN. Shtoni më parë një llogari bankare.',
    userIsUnderInvestigation: 'Nuk mund të tërhiqni para kur llogaria juaj është nën hetim.',
    userIsSuspended: 'Nuk mund të tërhiqni para kur llogaria juaj është e pezulluar.',
    maxDailyUsesLimitExceeded: 'Keni arritur numrin maksimal të përdorimeve ditore të kësaj mënyre.',
  },
  unknownLastPaymentMethod: 'një burim i panjohur',
  amountSelectionScreenTitle: 'Tërheqje',
  withdrawalMethodHeader: 'Mënyra e tërheqjes',
  changeMethodButton: 'Ndrysho',
  withdrawalFeeCaption: 'Tarifa e tërheqjes: {{fee}}%',
  dailyUsesCaption: 'Përdorime të mbetura sot: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Titullari i llogarisë: {{name}}',
  bankAccountNumberTextInputLabel: 'Numri i llogarisë bankare',
  bankAccountVerificationRequiredNoteTitle: 'Llogari bankare e paverifikuar',
  bankAccountVerificationRequiredNoteBody:
    'Llogaria bankare që zgjodhët nuk është verifikuar. Verifikojeni për të vazhduar me tërheqjen.',
  verifyBankAccountButton: 'Verifiko llogarinë bankare',
  addBankAccountButton: 'Shto llogari bankare',
  paymentCredentialPickerInputLabel: 'Destinacioni',
  methodSpecificCredentialRequiredNoteTitle: 'Duhet një depozitë',
  methodSpecificCredentialRequiredNoteBody:
    'Para se të tërhiqni në këtë {{paymentCredentialType}}, duhet të bëni prej saj një depozitë me këtë mënyrë pagese.',
  provideMethodSpecificCredentialButton: 'Bëj një depozitë',
  credentialVerificationRequiredNoteTitle: 'Duhet një verifikim',
  credentialVerificationRequiredNoteBody:
    'Kjo {{paymentCredentialType}} nuk është verifikuar. Verifikojeni për të vazhduar me tërheqjen.',
  verifyCredentialButton: 'Verifiko këtë {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Nuk u gjetën të dhëna pagese',
  noPaymentCredentialsNoteBody: 'Për të tërhequr me këtë mënyrë, shtoni të dhënat e pagesës.',
  addPaymentCredentialButton: 'Shto të dhënat e pagesës',
  casinoPickerInputLabel: 'Kazinoja',
  requestWithdrawalHeader: 'Kërko një tërheqje',
  amountTextInputLabel: 'Shuma',
  amountInputAccessibilityLabel: 'Shuma e tërheqjes',
  amountValidation: {
    required: 'Shkruani shumën që doni të tërhiqni.',
    balance: 'Nuk mund të tërhiqni më shumë se shuma në dispozicion për tërheqje ({{withdrawableCash}}).',
    minAmount: 'Tërheqja minimale është {{amount}}.',
    maxAmount: 'Tërheqja maksimale është {{amount}}.',
  },
  processPaymentButton: 'Tërhiq',
  withdrawalSuccessMessage: 'Shuma {{amount}} u tërhoq nga bilanci juaj.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Tërheqja dështoi, sepse bilanci juaj është shumë i ulët.',
    bankAccountNumberInvalid: 'Tërheqja dështoi, sepse numri i llogarisë bankare nuk është i vlefshëm.',
    casinoIdInvalid: 'Tërheqja dështoi, sepse kjo kazino nuk është e vlefshme. Zgjidhni një kazino tjetër.',
    dailyWithdrawToWalletLimitExceeded: 'Tërheqja dështoi, sepse kalon limitin ditor të tërheqjeve.',
    lessThanMinimumAmount: 'Tërheqja dështoi, sepse shuma është nën minimumin.',
    moreThanMaximumAmount: 'Tërheqja dështoi, sepse shuma është mbi maksimumin.',
    unknown: 'Tërheqja dështoi. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit.',
    withdrawableLimitExceeded: 'Tërheqja dështoi, sepse shuma është më e lartë se ajo që mund të tërhiqni.',
    withdrawalMethodNotAllowed: 'Tërheqja dështoi, sepse nuk mund ta përdorni këtë mënyrë tërheqjeje.',
    notAllowedByAuthority: 'Tërheqja dështoi, sepse autoriteti i lojërave të fatit nuk e lejon.',
    emailNotVerified: 'Tërheqja dështoi. Për të tërhequr para, verifikoni adresën e e-mailit.',
    userNotOldEnoughToEnterCasino:
      'Tërheqja dështoi. Për të tërhequr para në një kazino duhet të jeni të paktën 21 vjeç.',
    closedLoopCheckBalance:
      'Tërheqja dështoi. Bilanci juaj aktual vjen nga {{lastPaymentMethod}}. Paratë e depozituara me atë mënyrë mund të tërhiqen vetëm me të njëjtën mënyrë.',
    closedLoopCheckMethod:
      'Tërheqja dështoi. Me këtë mënyrë tërhiqen vetëm paratë e depozituara me të, kurse bilanci juaj aktual vjen nga {{lastPaymentMethod}}. Tërhiqni me atë mënyrë ose zgjidhni një tjetër pa këtë kufizim.',
    bankAccountNotVerified:
      'Tërheqja dështoi, sepse llogaria juaj bankare nuk është verifikuar. Ajo verifikohet kur bëni prej saj depozitën e parë.',
    identityNotVerified: 'Tërheqja dështoi. Për të tërhequr para, verifikoni identitetin.',
    domicileNotVerified: 'Tërheqja dështoi. Për të tërhequr para, verifikoni adresën.',
    bankAccountMismatch:
      'Tërheqja dështoi, sepse kjo nuk është llogaria juaj bankare kryesore. Ndryshoni llogarinë kryesore ose kontaktoni shërbimin e klientit.',
    userIsTestUser:
      'Tërheqja dështoi, sepse keni hyrë si përdorues prove. Për të tërhequr para, përdorni një llogari të zakonshme.',
    noIbanNumberForUser: 'Tërheqja dështoi, sepse ende nuk keni shtuar një IBAN. Shtoni më parë një llogari bankare.',
    paymentMethodIdMissingEnum: 'Tërheqja dështoi, sepse kjo mënyrë tërheqjeje nuk pranohet për momentin.',
    withdrawalMethodNotFound: 'Tërheqja dështoi, sepse kjo mënyrë tërheqjeje nuk është në dispozicion për momentin.',
    fraudAttemptDetected: 'Tërheqja u ndalua për shkak të një mashtrimi të mundshëm. Kontaktoni shërbimin e klientit.',
    userIsUnderInvestigation: 'Tërheqja dështoi. Nuk mund të tërhiqni para kur llogaria juaj është nën hetim.',
    userIsSuspended: 'Tërheqja dështoi. Nuk mund të tërhiqni para kur llogaria juaj është e pezulluar.',
    dailyWithdrawalLimitExceeded: 'Tërheqja dështoi, sepse kalon limitin tuaj ditor të tërheqjeve.',
    weeklyWithdrawalLimitExceeded: 'Tërheqja dështoi, sepse kalon limitin tuaj javor të tërheqjeve.',
    monthlyWithdrawalLimitExceeded: 'Tërheqja dështoi, sepse kalon limitin tuaj mujor të tërheqjeve.',
    dailyUsesPaymentMethodLimitExceeded:
      'Tërheqja dështoi, sepse keni arritur numrin maksimal të përdorimeve ditore të kësaj mënyre.',
    initFailed:
      'Tërheqja nuk u nis dot. Provoni përsëri më vonë ose kontaktoni shërbimin e klientit nëse problemi vazhdon.',
    paymentCredentialNotVerified: "Tërheqja dështoi. Verifikoni të dhënat e pagesës për t'i përdorur në tërheqje.",
    invalidPaymentCredential: 'Tërheqja dështoi, sepse të dhënat e pagesës që zgjodhët nuk janë të vlefshme.',
    maxPendingWithdrawalsReached:
      'Keni arritur numrin maksimal të kërkesave për tërheqje në pritje. Për të bërë një kërkesë të re, anuloni një nga ato në pritje ose prisni derisa njëra të përpunohet.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Keni arritur numrin maksimal të kërkesave për tërheqje në pritje. Mund të bëni një kërkesë të re sapo të përpunohet njëra prej tyre.',
  },
  completeWithdrawScreenTitle: 'Përfundo tërheqjen',
  completeWithdrawTitle: 'Të përfundohet tërheqja?',
  completeWithdrawNoteTitle: 'Vini re',
  completeWithdrawGenericCancellationTitle: 'Kujdes',
  completeWithdrawGenericCancellationDescription:
    'Nëse kërkoni një tërheqje, do të anulohen të gjitha bonuset dhe promocionet tuaja aktive.',
  playthroughBonusesLabel: 'Bonuset',
  depositBonusesLabel: 'Bonuset e depozitës',
  totalPotentialCreditsLostLabel: 'Kredite të mundshme që humbni: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Vazhdo me tërheqjen',
  completeWithdrawErrorStateHeader: 'Vini re',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'deri në <0>{{amount}}</0>',
  keepBenefitsButton: 'Mbaj përfitimet {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Promocionet tuaja aktive nuk u ngarkuan. Nëse tërhiqni para, do të anulohen gjithsesi TË GJITHA promocionet tuaja aktive dhe ato në dispozicion.',
  completeWithdrawNoteBody:
    'Nëse vazhdoni me këtë tërheqje, do të anulohen të gjitha përfitimet tuaja nga {{loyaltyProgramName}}, aktive dhe në dispozicion. Do të humbni <0>{{amount}}</0> kredite të mundshme.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Nëse vazhdoni me këtë tërheqje, do të anulohen të gjitha përfitimet tuaja nga {{loyaltyProgramName}}, aktive dhe në dispozicion. Do të humbni <0>{{amount}}</0> kredite të mundshme dhe promocionet tuaja në dyqanin {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    "Nëse vazhdoni me këtë tërheqje, do të anulohen të gjitha përfitimet tuaja nga {{loyaltyProgramName}}, aktive dhe në dispozicion. Nuk do të mund t'i përdorni më promocionet tuaja në dyqanin {{loyaltyProgramName}}.",
  purchaseKeysLabel: 'Artikuj të zhbllokuar',
  bankAccountVerificationNotFoundNoteTitle: 'Llogaria bankare nuk u gjet',
  bankAccountVerificationNotFoundNoteBody:
    'Nuk gjetëm llogari bankare me IBAN-in {{iban}}. Kontaktoni shërbimin e klientit.',
  missionsLabel: 'Misionet',
  vouchersLabel: 'Kuponët',
  voucherLabel: '{{count}} x kupon ({{amount}})',
  sportsBonusesLabel: 'Promocionet sportive',
}
