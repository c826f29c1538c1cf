export const withdraw = {
  methodSelectionScreenTitle: 'Auszahlen',
  pendingWithdrawalsHeader: 'Ausstehende Auszahlungen',
  pendingWithdrawalDestinationTitle: 'Ziel: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'PIN-Code: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Stornieren',
  cancelPendingWithdrawalSuccessMessage: 'Deine Auszahlung wurde storniert. {{amount}} sind wieder in deinem Guthaben.',
  cancelPendingWithdrawalErrorMessage:
    'Deine Auszahlung konnte nicht storniert werden. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  emailNeedsVerificationNoteTitle: 'Deine E-Mail-Adresse ist nicht verifiziert',
  emailNeedsVerificationNoteBody: 'Verifiziere deine E-Mail-Adresse, um Geld auszahlen zu können.',
  maxPendingWithdrawalsReachedNoteTitle: 'Zu viele ausstehende Auszahlungen',
  maxPendingWithdrawalsReachedNoteBody:
    'Du hast die Höchstzahl ausstehender Auszahlungen erreicht. Um eine neue zu beantragen, storniere eine ausstehende Auszahlung oder warte, bis eine bearbeitet wurde.',
  withdrawableBalance: 'Auszahlbares Guthaben',
  withdrawableBalanceDescription:
    'Diesen Betrag kannst du jetzt auszahlen. Geld, das du vor einer Auszahlung noch umsetzen musst, ist darin nicht enthalten.',
  withdrawableBalanceDescriptionKSA:
    'Diesen Betrag kannst du jetzt auszahlen. Dein Bonusguthaben und dein Guthaben für automatische Auszahlungen sind darin nicht enthalten.',
  autoWithdrawableBalance: 'Guthaben für automatische Auszahlungen',
  autoWithdrawableBalanceDescription:
    'Das ist der Betrag über deinem Guthabenlimit. Er wird alle 24 Stunden auf eines deiner aktiven, verifizierten Bankkonten ausgezahlt.',
  withdrawalMethodsTitle: 'Auszahlungsmethoden',
  withdrawalNotAllowedNoteDescription:
    'Du kannst zurzeit kein Geld auszahlen. Wende dich an den Support, wenn du das für einen Fehler hältst.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Bankkonto',
      description: 'Eine Auszahlung dauert im Schnitt 24 Stunden, je nach Bank.',
    },
    casino: {
      title: 'Casino',
      description:
        'Wähle einen Casino-Standort. Sobald deine Auszahlung genehmigt ist, kannst du das Bargeld dort sofort abholen. Das geht schneller als eine Auszahlung auf dein Bankkonto. Beim Abholen musst du ein Ausweisdokument vorzeigen und mindestens 21 Jahre alt sein.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Sofortauszahlung',
      description:
        'Sofortauszahlungen sind nur auf verifizierte Bankkonten möglich. Wenn du an einem Tag insgesamt mehr als {{maximumInstantAmount}} auszahlst, muss deine Auszahlung manuell genehmigt werden.',
    },
    creditCard: { title: 'Kreditkarte', description: '' },
    mock: {
      title: 'Test',
      description: 'Das ist eine Auszahlungsmethode zum Testen. Es wird kein Geld überwiesen.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verifiziere deine E-Mail-Adresse, um Geld auszuzahlen.',
    closedLoopCheckBalance:
      'Dein aktuelles Guthaben stammt von {{lastPaymentMethod}}. Mit dieser Methode eingezahltes Geld kann nur auf demselben Weg ausgezahlt werden.',
    closedLoopCheckMethod:
      'Mit dieser Methode kannst du nur Geld auszahlen, das du damit eingezahlt hast. Dein aktuelles Guthaben stammt aber von {{lastPaymentMethod}}. Zahle auf diesem Weg aus oder wähle eine Methode ohne diese Einschränkung.',
    userNotOldEnoughToEnterCasino: 'Für eine Auszahlung im Casino musst du mindestens 21 Jahre alt sein.',
    bankAccountNotVerified:
      'Dein Bankkonto ist nicht verifiziert. Es wird verifiziert, sobald du zum ersten Mal davon einzahlst.',
    identityNotVerified: 'Verifiziere deine Identität, um Geld auszuzahlen.',
    domicileNotVerified: 'Verifiziere deine Adresse, um Geld auszuzahlen.',
    bankAccountMismatch: 'Das ist nicht dein Standardkonto. Ändere dein Standardkonto oder wende dich an den Support.',
    userIsTestUser: 'Du bist mit einem Testkonto eingeloggt. Nutze ein normales Konto, um Geld auszuzahlen.',
    noIbanNumberForUser: 'Du hast noch keine IBAN hinzugefügt. Füge zuerst ein Bankkonto hinzu.',
    userIsUnderInvestigation: 'Solange dein Konto überprüft wird, kannst du kein Geld auszahlen.',
    userIsSuspended: 'Solange dein Konto vorübergehend gesperrt ist, kannst du kein Geld auszahlen.',
    maxDailyUsesLimitExceeded: 'Du hast für heute die Höchstzahl an Nutzungen dieser Methode erreicht.',
  },
  unknownLastPaymentMethod: 'einer unbekannten Quelle',
  amountSelectionScreenTitle: 'Auszahlen',
  withdrawalMethodHeader: 'Auszahlungsmethode',
  changeMethodButton: 'Ändern',
  withdrawalFeeCaption: 'Auszahlungsgebühr: {{fee}} %',
  dailyUsesCaption: 'Heute noch {{dailyUsesLeft}}/{{maximumDailyUses}} Nutzungen',
  bankAccountOwnerText: 'Kontoinhaber: {{name}}',
  bankAccountNumberTextInputLabel: 'Kontonummer',
  bankAccountVerificationRequiredNoteTitle: 'Bankkonto nicht verifiziert',
  bankAccountVerificationRequiredNoteBody:
    'Das gewählte Bankkonto ist nicht verifiziert. Verifiziere es, um mit der Auszahlung fortzufahren.',
  verifyBankAccountButton: 'Bankkonto verifizieren',
  addBankAccountButton: 'Bankkonto hinzufügen',
  paymentCredentialPickerInputLabel: 'Ziel',
  methodSpecificCredentialRequiredNoteTitle: 'Einzahlung erforderlich',
  methodSpecificCredentialRequiredNoteBody:
    'Bevor du hierhin auszahlen kannst ({{paymentCredentialType}}), musst du damit einmal über diese Zahlungsmethode einzahlen.',
  provideMethodSpecificCredentialButton: 'Geld einzahlen',
  credentialVerificationRequiredNoteTitle: 'Verifizierung erforderlich',
  credentialVerificationRequiredNoteBody:
    'Die gewählten Zahlungsdaten ({{paymentCredentialType}}) sind nicht verifiziert. Verifiziere sie, um mit der Auszahlung fortzufahren.',
  verifyCredentialButton: '{{paymentCredentialType}} verifizieren',
  noPaymentCredentialsNoteTitle: 'Keine Zahlungsdaten gefunden',
  noPaymentCredentialsNoteBody: 'Füge deine Zahlungsdaten hinzu, um mit dieser Zahlungsmethode Geld auszuzahlen.',
  addPaymentCredentialButton: 'Zahlungsdaten hinzufügen',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Auszahlung beantragen',
  amountTextInputLabel: 'Betrag',
  amountInputAccessibilityLabel: 'Auszahlungsbetrag',
  amountValidation: {
    required: 'Gib den Betrag ein, den du auszahlen möchtest.',
    balance: 'Du kannst nicht mehr als dein auszahlbares Guthaben auszahlen ({{withdrawableCash}}).',
    minAmount: 'Du musst mindestens {{amount}} auszahlen.',
    maxAmount: 'Du kannst höchstens {{amount}} auszahlen.',
  },
  processPaymentButton: 'Auszahlen',
  withdrawalSuccessMessage: '{{amount}} wurden von deinem Guthaben ausgezahlt.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Deine Auszahlung ist fehlgeschlagen, weil dein Guthaben zu niedrig ist.',
    bankAccountNumberInvalid: 'Deine Auszahlung ist fehlgeschlagen, weil die Kontonummer ungültig ist.',
    casinoIdInvalid: 'Deine Auszahlung ist fehlgeschlagen, weil dieses Casino ungültig ist. Wähle ein anderes Casino.',
    dailyWithdrawToWalletLimitExceeded:
      'Deine Auszahlung ist fehlgeschlagen, weil sie das tägliche Auszahlungslimit überschreitet.',
    lessThanMinimumAmount: 'Deine Auszahlung ist fehlgeschlagen, weil sie unter dem Mindestbetrag liegt.',
    moreThanMaximumAmount: 'Deine Auszahlung ist fehlgeschlagen, weil sie über dem Höchstbetrag liegt.',
    unknown: 'Deine Auszahlung ist fehlgeschlagen. Versuch es später noch einmal oder wende dich an den Support.',
    withdrawableLimitExceeded:
      'Deine Auszahlung ist fehlgeschlagen, weil der Betrag dein auszahlbares Guthaben übersteigt.',
    withdrawalMethodNotAllowed:
      'Deine Auszahlung ist fehlgeschlagen, weil du diese Auszahlungsmethode nicht nutzen kannst.',
    notAllowedByAuthority: 'Deine Auszahlung ist fehlgeschlagen, weil die Glücksspielaufsicht sie nicht erlaubt.',
    emailNotVerified: 'Deine Auszahlung ist fehlgeschlagen. Verifiziere deine E-Mail-Adresse, um Geld auszuzahlen.',
    userNotOldEnoughToEnterCasino:
      'Deine Auszahlung ist fehlgeschlagen. Für eine Auszahlung im Casino musst du mindestens 21 Jahre alt sein.',
    closedLoopCheckBalance:
      'Deine Auszahlung ist fehlgeschlagen. Dein aktuelles Guthaben stammt von {{lastPaymentMethod}}. Mit dieser Methode eingezahltes Geld kann nur auf demselben Weg ausgezahlt werden.',
    closedLoopCheckMethod:
      'Deine Auszahlung ist fehlgeschlagen. Mit dieser Methode kannst du nur Geld auszahlen, das du damit eingezahlt hast. Dein aktuelles Guthaben stammt aber von {{lastPaymentMethod}}. Zahle auf diesem Weg aus oder wähle eine Methode ohne diese Einschränkung.',
    bankAccountNotVerified:
      'Deine Auszahlung ist fehlgeschlagen, weil dein Bankkonto nicht verifiziert ist. Es wird verifiziert, sobald du zum ersten Mal davon einzahlst.',
    identityNotVerified: 'Deine Auszahlung ist fehlgeschlagen. Verifiziere deine Identität, um Geld auszuzahlen.',
    domicileNotVerified: 'Deine Auszahlung ist fehlgeschlagen. Verifiziere deine Adresse, um Geld auszuzahlen.',
    bankAccountMismatch:
      'Deine Auszahlung ist fehlgeschlagen, weil das nicht dein Standardkonto ist. Ändere dein Standardkonto oder wende dich an den Support.',
    userIsTestUser:
      'Deine Auszahlung ist fehlgeschlagen, weil du mit einem Testkonto eingeloggt bist. Nutze ein normales Konto, um Geld auszuzahlen.',
    noIbanNumberForUser:
      'Deine Auszahlung ist fehlgeschlagen, weil du noch keine IBAN hinzugefügt hast. Füge zuerst ein Bankkonto hinzu.',
    paymentMethodIdMissingEnum:
      'Deine Auszahlung ist fehlgeschlagen, weil diese Auszahlungsmethode zurzeit nicht unterstützt wird.',
    withdrawalMethodNotFound:
      'Deine Auszahlung ist fehlgeschlagen, weil diese Auszahlungsmethode zurzeit nicht verfügbar ist.',
    fraudAttemptDetected:
      'Deine Auszahlung wurde wegen eines möglichen Betrugsversuchs gestoppt. Wende dich an den Support.',
    userIsUnderInvestigation:
      'Deine Auszahlung ist fehlgeschlagen. Solange dein Konto überprüft wird, kannst du kein Geld auszahlen.',
    userIsSuspended:
      'Deine Auszahlung ist fehlgeschlagen. Solange dein Konto vorübergehend gesperrt ist, kannst du kein Geld auszahlen.',
    dailyWithdrawalLimitExceeded:
      'Deine Auszahlung ist fehlgeschlagen, weil sie dein tägliches Auszahlungslimit überschreitet.',
    weeklyWithdrawalLimitExceeded:
      'Deine Auszahlung ist fehlgeschlagen, weil sie dein wöchentliches Auszahlungslimit überschreitet.',
    monthlyWithdrawalLimitExceeded:
      'Deine Auszahlung ist fehlgeschlagen, weil sie dein monatliches Auszahlungslimit überschreitet.',
    dailyUsesPaymentMethodLimitExceeded:
      'Deine Auszahlung ist fehlgeschlagen, weil du für heute die Höchstzahl an Nutzungen dieser Methode erreicht hast.',
    initFailed:
      'Deine Auszahlung konnte nicht gestartet werden. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
    paymentCredentialNotVerified:
      'Deine Auszahlung ist fehlgeschlagen. Verifiziere deine Zahlungsdaten, um sie für Auszahlungen zu nutzen.',
    invalidPaymentCredential: 'Deine Auszahlung ist fehlgeschlagen, weil die gewählten Zahlungsdaten ungültig sind.',
    maxPendingWithdrawalsReached:
      'Du hast die Höchstzahl ausstehender Auszahlungen erreicht. Um eine neue zu beantragen, storniere eine ausstehende Auszahlung oder warte, bis eine bearbeitet wurde.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Du hast die Höchstzahl ausstehender Auszahlungen erreicht. Sobald eine bearbeitet wurde, kannst du eine neue beantragen.',
  },
  completeWithdrawScreenTitle: 'Auszahlung abschließen',
  completeWithdrawTitle: 'Auszahlung abschließen?',
  completeWithdrawNoteTitle: 'Hinweis',
  completeWithdrawGenericCancellationTitle: 'Achtung',
  completeWithdrawGenericCancellationDescription:
    'Wenn du eine Auszahlung beantragst, werden alle deine aktiven Boni und Aktionen storniert.',
  playthroughBonusesLabel: 'Boni',
  depositBonusesLabel: 'Einzahlungsboni',
  totalPotentialCreditsLostLabel: 'Entgangenes Bonusguthaben insgesamt: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Trotzdem auszahlen',
  completeWithdrawErrorStateHeader: 'Hinweis',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'bis zu <0>{{amount}}</0>',
  keepBenefitsButton: 'Vorteile bei {{loyaltyProgramName}} behalten',
  completeWithdrawErrorStateInformationText:
    'Wir konnten deine aktiven Aktionen nicht laden. Wenn du Geld auszahlst, werden trotzdem ALLE deine aktiven und verfügbaren Aktionen storniert.',
  completeWithdrawNoteBody:
    'Wenn du mit dieser Auszahlung fortfährst, werden alle deine aktiven und verfügbaren Vorteile bei {{loyaltyProgramName}} storniert. Du verlierst mögliches Bonusguthaben von <0>{{amount}}</0>.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Wenn du mit dieser Auszahlung fortfährst, werden alle deine aktiven und verfügbaren Vorteile bei {{loyaltyProgramName}} storniert. Du verlierst mögliches Bonusguthaben von <0>{{amount}}</0> und deine Aktionen im Shop von {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Wenn du mit dieser Auszahlung fortfährst, werden alle deine aktiven und verfügbaren Vorteile bei {{loyaltyProgramName}} storniert. Deine Aktionen im Shop von {{loyaltyProgramName}} kannst du dann nicht mehr nutzen.',
  purchaseKeysLabel: 'Freigeschaltete Shop-Artikel',
  bankAccountVerificationNotFoundNoteTitle: 'Bankkonto nicht gefunden',
  bankAccountVerificationNotFoundNoteBody:
    'Wir konnten kein Bankkonto mit der IBAN {{iban}} finden. Wende dich an den Support.',
  missionsLabel: 'Missionen',
  vouchersLabel: 'Gutscheine',
  voucherLabel: '{{count}} x Gutschein ({{amount}})',
  sportsBonusesLabel: 'Sportaktionen',
} as const
