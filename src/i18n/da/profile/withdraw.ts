export const withdraw = {
  methodSelectionScreenTitle: 'Udbetaling',
  pendingWithdrawalsHeader: 'Afventende udbetalinger',
  pendingWithdrawalDestinationTitle: 'Modtager: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Pinkode: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Annuller',
  cancelPendingWithdrawalSuccessMessage: 'Din udbetaling er annulleret. {{amount}} er tilbage på din saldo.',
  cancelPendingWithdrawalErrorMessage:
    'Din udbetaling kunne ikke annulleres. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
  emailNeedsVerificationNoteTitle: 'Din e-mailadresse er ikke verificeret',
  emailNeedsVerificationNoteBody: 'Verificer din e-mailadresse for at få penge udbetalt.',
  maxPendingWithdrawalsReachedNoteTitle: 'Du har for mange afventende udbetalinger',
  maxPendingWithdrawalsReachedNoteBody:
    'Du har nået det maksimale antal afventende udbetalinger. Annuller en af dem, eller vent, til en er behandlet, før du anmoder om en ny.',
  withdrawableBalance: 'Kan udbetales',
  withdrawableBalanceDescription:
    'Det er det beløb, du kan få udbetalt nu. Penge, du stadig skal spille igennem, før de kan udbetales, er ikke med.',
  withdrawableBalanceDescriptionKSA:
    'Det er det beløb, du kan få udbetalt nu. Din bonussaldo og din saldo til automatisk udbetaling er ikke med.',
  autoWithdrawableBalance: 'Saldo til automatisk udbetaling',
  autoWithdrawableBalanceDescription:
    'Det er beløbet over din saldogrænse. Det udbetales hver 24. time til en af dine aktive, verificerede bankkonti.',
  withdrawalMethodsTitle: 'Udbetalingsmetoder',
  withdrawalNotAllowedNoteDescription:
    'Du kan ikke få penge udbetalt i øjeblikket. Kontakt kundeservice, hvis du mener, det er en fejl.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Bankkonto',
      description: 'En udbetaling tager i gennemsnit 24 timer, afhængigt af din bank.',
    },
    casino: {
      title: 'Casino',
      description:
        'Vælg et casino. Når din udbetaling er godkendt, kan du hente kontanterne der med det samme. Det er hurtigere end en udbetaling til din bankkonto. Du skal vise et id-dokument, når du henter kontanterne, og du skal være fyldt 21 år.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Straksudbetaling',
      description:
        'Straksudbetaling er kun mulig til verificerede bankkonti. Hvis du får udbetalt mere end {{maximumInstantAmount}} i alt på én dag, skal udbetalingen godkendes manuelt.',
    },
    creditCard: { title: 'Kreditkort', description: '' },
    mock: {
      title: 'Test',
      description: 'Dette er en testmetode. Der bliver ikke overført penge.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verificer din e-mailadresse for at få penge udbetalt.',
    closedLoopCheckBalance:
      'Din nuværende saldo kommer fra {{lastPaymentMethod}}. Penge, der er indbetalt med den metode, kan kun udbetales med samme metode.',
    closedLoopCheckMethod:
      'Denne metode kan kun udbetale penge, der er indbetalt med den, og din nuværende saldo kommer fra {{lastPaymentMethod}}. Få pengene udbetalt med den metode, eller vælg en metode uden denne begrænsning.',
    userNotOldEnoughToEnterCasino: 'Du skal være fyldt 21 år for at få penge udbetalt på et casino.',
    bankAccountNotVerified:
      'Din bankkonto er ikke verificeret. Den bliver verificeret, når du foretager din første indbetaling fra den.',
    identityNotVerified: 'Verificer din identitet for at få penge udbetalt.',
    domicileNotVerified: 'Verificer din adresse for at få penge udbetalt.',
    bankAccountMismatch: 'Det er ikke din primære bankkonto. Skift din primære bankkonto, eller kontakt kundeservice.',
    userIsTestUser: 'Du er logget ind som testbruger. Brug en almindelig konto for at få penge udbetalt.',
    noIbanNumberForUser: 'Du har ikke tilføjet et IBAN endnu. Tilføj først en bankkonto.',
    userIsUnderInvestigation: 'Du kan ikke få penge udbetalt, mens din konto bliver undersøgt.',
    userIsSuspended: 'Du kan ikke få penge udbetalt, mens din konto er suspenderet.',
    maxDailyUsesLimitExceeded: 'Du har brugt denne metode det maksimale antal gange i dag.',
  },
  unknownLastPaymentMethod: 'en ukendt kilde',
  amountSelectionScreenTitle: 'Udbetaling',
  withdrawalMethodHeader: 'Udbetalingsmetode',
  changeMethodButton: 'Skift',
  withdrawalFeeCaption: 'Udbetalingsgebyr: {{fee}} %',
  dailyUsesCaption: '{{dailyUsesLeft}}/{{maximumDailyUses}} gange tilbage i dag',
  bankAccountOwnerText: 'Kontohaver: {{name}}',
  bankAccountNumberTextInputLabel: 'Bankkontonummer',
  bankAccountVerificationRequiredNoteTitle: 'Bankkontoen er ikke verificeret',
  bankAccountVerificationRequiredNoteBody:
    'Den valgte bankkonto er ikke verificeret. Verificer den for at fortsætte med udbetalingen.',
  verifyBankAccountButton: 'Verificer bankkonto',
  addBankAccountButton: 'Tilføj bankkonto',
  paymentCredentialPickerInputLabel: 'Modtager',
  methodSpecificCredentialRequiredNoteTitle: 'Indbetaling påkrævet',
  methodSpecificCredentialRequiredNoteBody:
    'Før du kan få penge udbetalt her, skal du indbetale med denne betalingsmetode og de samme betalingsoplysninger ({{paymentCredentialType}}).',
  provideMethodSpecificCredentialButton: 'Indbetal',
  credentialVerificationRequiredNoteTitle: 'Verificering påkrævet',
  credentialVerificationRequiredNoteBody:
    'De valgte betalingsoplysninger ({{paymentCredentialType}}) er ikke verificeret. Verificer dem for at fortsætte med udbetalingen.',
  verifyCredentialButton: 'Verificer {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Ingen betalingsoplysninger fundet',
  noPaymentCredentialsNoteBody: 'Tilføj dine betalingsoplysninger for at få penge udbetalt med denne betalingsmetode.',
  addPaymentCredentialButton: 'Tilføj betalingsoplysninger',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Anmod om en udbetaling',
  amountTextInputLabel: 'Beløb',
  amountInputAccessibilityLabel: 'Beløb for udbetaling',
  amountValidation: {
    required: 'Indtast det beløb, du vil have udbetalt.',
    balance: 'Du kan ikke få udbetalt mere, end din saldo tillader lige nu ({{withdrawableCash}}).',
    minAmount: 'Den mindste udbetaling er {{amount}}.',
    maxAmount: 'Du kan højst få udbetalt {{amount}}.',
  },
  processPaymentButton: 'Udbetal',
  withdrawalSuccessMessage: '{{amount}} er udbetalt fra din saldo.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Din udbetaling mislykkedes, fordi din saldo er for lav.',
    bankAccountNumberInvalid: 'Din udbetaling mislykkedes, fordi bankkontonummeret ikke er gyldigt.',
    casinoIdInvalid: 'Din udbetaling mislykkedes, fordi dette casino ikke er gyldigt. Vælg et andet casino.',
    dailyWithdrawToWalletLimitExceeded:
      'Din udbetaling mislykkedes, fordi den overskrider den daglige grænse for udbetalinger.',
    lessThanMinimumAmount: 'Din udbetaling mislykkedes, fordi beløbet er under minimum.',
    moreThanMaximumAmount: 'Din udbetaling mislykkedes, fordi beløbet er over maksimum.',
    unknown: 'Din udbetaling mislykkedes. Prøv igen senere, eller kontakt kundeservice.',
    withdrawableLimitExceeded: 'Din udbetaling mislykkedes, fordi beløbet er højere end det, du kan få udbetalt.',
    withdrawalMethodNotAllowed: 'Din udbetaling mislykkedes, fordi du ikke kan bruge denne udbetalingsmetode.',
    notAllowedByAuthority: 'Din udbetaling mislykkedes, fordi spillemyndigheden ikke tillader den.',
    emailNotVerified: 'Din udbetaling mislykkedes. Verificer din e-mailadresse for at få penge udbetalt.',
    userNotOldEnoughToEnterCasino:
      'Din udbetaling mislykkedes. Du skal være fyldt 21 år for at få penge udbetalt på et casino.',
    closedLoopCheckBalance:
      'Din udbetaling mislykkedes. Din nuværende saldo kommer fra {{lastPaymentMethod}}. Penge, der er indbetalt med den metode, kan kun udbetales med samme metode.',
    closedLoopCheckMethod:
      'Din udbetaling mislykkedes. Denne metode kan kun udbetale penge, der er indbetalt med den, og din nuværende saldo kommer fra {{lastPaymentMethod}}. Få pengene udbetalt med den metode, eller vælg en metode uden denne begrænsning.',
    bankAccountNotVerified:
      'Din udbetaling mislykkedes, fordi din bankkonto ikke er verificeret. Den bliver verificeret, når du foretager din første indbetaling fra den.',
    identityNotVerified: 'Din udbetaling mislykkedes. Verificer din identitet for at få penge udbetalt.',
    domicileNotVerified: 'Din udbetaling mislykkedes. Verificer din adresse for at få penge udbetalt.',
    bankAccountMismatch:
      'Din udbetaling mislykkedes, fordi den valgte bankkonto ikke er din primære. Skift din primære bankkonto, eller kontakt kundeservice.',
    userIsTestUser:
      'Din udbetaling mislykkedes, fordi du er logget ind som testbruger. Brug en almindelig konto for at få penge udbetalt.',
    noIbanNumberForUser:
      'Din udbetaling mislykkedes, fordi du ikke har tilføjet et IBAN endnu. Tilføj først en bankkonto.',
    paymentMethodIdMissingEnum:
      'Din udbetaling mislykkedes, fordi denne udbetalingsmetode ikke understøttes i øjeblikket.',
    withdrawalMethodNotFound:
      'Din udbetaling mislykkedes, fordi denne udbetalingsmetode ikke er tilgængelig i øjeblikket.',
    fraudAttemptDetected: 'Din udbetaling er stoppet på grund af mulig svindel. Kontakt kundeservice.',
    userIsUnderInvestigation:
      'Din udbetaling mislykkedes. Du kan ikke få penge udbetalt, mens din konto bliver undersøgt.',
    userIsSuspended: 'Din udbetaling mislykkedes. Du kan ikke få penge udbetalt, mens din konto er suspenderet.',
    dailyWithdrawalLimitExceeded:
      'Din udbetaling mislykkedes, fordi den overskrider din daglige grænse for udbetalinger.',
    weeklyWithdrawalLimitExceeded:
      'Din udbetaling mislykkedes, fordi den overskrider din ugentlige grænse for udbetalinger.',
    monthlyWithdrawalLimitExceeded:
      'Din udbetaling mislykkedes, fordi den overskrider din månedlige grænse for udbetalinger.',
    dailyUsesPaymentMethodLimitExceeded:
      'Din udbetaling mislykkedes, fordi du har brugt denne metode det maksimale antal gange i dag.',
    initFailed:
      'Din udbetaling kunne ikke startes. Prøv igen senere, eller kontakt kundeservice, hvis problemet fortsætter.',
    paymentCredentialNotVerified:
      'Din udbetaling mislykkedes. Verificer dine betalingsoplysninger for at bruge dem til udbetalinger.',
    invalidPaymentCredential: 'Din udbetaling mislykkedes, fordi de valgte betalingsoplysninger ikke er gyldige.',
    maxPendingWithdrawalsReached:
      'Du har nået det maksimale antal afventende udbetalinger. Annuller en af dem, eller vent, til en er behandlet, før du anmoder om en ny.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Du har nået det maksimale antal afventende udbetalinger. Du kan anmode om en ny, når en af dem er behandlet.',
  },
  completeWithdrawScreenTitle: 'Gennemfør udbetaling',
  completeWithdrawTitle: 'Vil du gennemføre udbetalingen?',
  completeWithdrawNoteTitle: 'Bemærk',
  completeWithdrawGenericCancellationTitle: 'Vær opmærksom',
  completeWithdrawGenericCancellationDescription:
    'Hvis du anmoder om en udbetaling, bliver alle dine aktive bonusser og tilbud annulleret.',
  playthroughBonusesLabel: 'Bonusser',
  depositBonusesLabel: 'Indbetalingsbonusser',
  totalPotentialCreditsLostLabel: 'Mulige kreditter, du mister i alt: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Fortsæt med udbetaling',
  completeWithdrawErrorStateHeader: 'Bemærk',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'op til <0>{{amount}}</0>',
  keepBenefitsButton: 'Behold mine {{loyaltyProgramName}}-fordele',
  completeWithdrawErrorStateInformationText:
    'Vi kunne ikke indlæse dine aktive tilbud. Hvis du får penge udbetalt, bliver ALLE dine aktive og tilgængelige tilbud alligevel annulleret.',
  completeWithdrawNoteBody:
    'Hvis du fortsætter med udbetalingen, bliver alle dine aktive og tilgængelige {{loyaltyProgramName}}-fordele annulleret. Du mister <0>{{amount}}</0> i mulige kreditter.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Hvis du fortsætter med udbetalingen, bliver alle dine aktive og tilgængelige {{loyaltyProgramName}}-fordele annulleret. Du mister <0>{{amount}}</0> i mulige kreditter og dine tilbud i {{loyaltyProgramName}}-butikken.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Hvis du fortsætter med udbetalingen, bliver alle dine aktive og tilgængelige {{loyaltyProgramName}}-fordele annulleret. Du kan ikke længere bruge dine tilbud i {{loyaltyProgramName}}-butikken.',
  purchaseKeysLabel: 'Varer, du har låst op',
  bankAccountVerificationNotFoundNoteTitle: 'Bankkontoen blev ikke fundet',
  bankAccountVerificationNotFoundNoteBody: 'Vi kunne ikke finde en bankkonto med IBAN {{iban}}. Kontakt kundeservice.',
  missionsLabel: 'Missioner',
  vouchersLabel: 'Vouchere',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Sportstilbud',
}
