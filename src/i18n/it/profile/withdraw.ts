export const withdraw = {
  methodSelectionScreenTitle: 'Preleva',
  pendingWithdrawalsHeader: 'Prelievi in sospeso',
  pendingWithdrawalDestinationTitle: 'Destinazione: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Codice PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Annulla',
  cancelPendingWithdrawalSuccessMessage:
    'Il tuo prelievo è stato annullato. Importo riaccreditato sul saldo: {{amount}}.',
  cancelPendingWithdrawalErrorMessage:
    "Non è stato possibile annullare il tuo prelievo. Riprova più tardi o contatta l'assistenza se il problema persiste.",
  emailNeedsVerificationNoteTitle: 'Il tuo indirizzo e-mail non è verificato',
  emailNeedsVerificationNoteBody: 'Per poter prelevare, verifica il tuo indirizzo e-mail.',
  maxPendingWithdrawalsReachedNoteTitle: 'Troppi prelievi in sospeso',
  maxPendingWithdrawalsReachedNoteBody:
    'Hai raggiunto il numero massimo di richieste di prelievo in sospeso. Per farne una nuova, annulla una delle richieste in sospeso o attendi che ne venga elaborata una.',
  withdrawableBalance: 'Saldo prelevabile',
  withdrawableBalanceDescription:
    "È l'importo che puoi prelevare ora. Non comprende il denaro che devi ancora puntare prima di poterlo prelevare.",
  withdrawableBalanceDescriptionKSA:
    "È l'importo che puoi prelevare ora. Non comprende il saldo bonus né il saldo per il prelievo automatico.",
  autoWithdrawableBalance: 'Saldo per il prelievo automatico',
  autoWithdrawableBalanceDescription:
    "È l'importo che supera il tuo limite di saldo. Ogni 24 ore viene prelevato su uno dei tuoi conti bancari attivi e verificati.",
  withdrawalMethodsTitle: 'Metodi di prelievo',
  withdrawalNotAllowedNoteDescription:
    "Al momento non puoi prelevare. Se pensi che sia un errore, contatta l'assistenza.",
  withdrawalMethod: {
    bankAccount: {
      title: 'Conto bancario',
      description: 'Un prelievo richiede in media 24 ore, a seconda della tua banca.',
    },
    casino: {
      title: 'Casinò',
      description:
        "Scegli la sede di un casinò. Una volta approvato il prelievo, puoi ritirare subito i contanti sul posto: è più veloce di un prelievo sul tuo conto bancario. Per ritirare i contanti devi mostrare un documento d'identità e avere almeno 21 anni.",
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Prelievo immediato',
      description:
        "I prelievi immediati sono possibili solo su conti bancari verificati. Se in un giorno prelevi in totale più di {{maximumInstantAmount}}, il prelievo richiede un'approvazione manuale.",
    },
    creditCard: { title: 'Carta di credito', description: '' },
    mock: {
      title: 'Prova',
      description: 'Questo è un metodo di prelievo di prova. Non verrà trasferito denaro.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Per prelevare, verifica il tuo indirizzo e-mail.',
    closedLoopCheckBalance:
      'Il tuo saldo attuale proviene da {{lastPaymentMethod}}. Il denaro depositato con quel metodo può essere prelevato solo con lo stesso metodo.',
    closedLoopCheckMethod:
      'Con questo metodo puoi prelevare solo il denaro che hai depositato con lo stesso metodo, ma il tuo saldo attuale proviene da {{lastPaymentMethod}}. Preleva con quel metodo o scegline uno senza questa restrizione.',
    userNotOldEnoughToEnterCasino: 'Per prelevare in un casinò devi avere almeno 21 anni.',
    bankAccountNotVerified:
      'Il tuo conto bancario non è verificato. Sarà verificato con il primo deposito che effettui da questo conto.',
    identityNotVerified: 'Per prelevare, verifica la tua identità.',
    domicileNotVerified: 'Per prelevare, verifica il tuo indirizzo.',
    bankAccountMismatch:
      "Questo non è il tuo conto bancario principale. Cambia il conto bancario principale o contatta l'assistenza.",
    userIsTestUser: "Hai effettuato l'accesso come utente di prova. Per prelevare, usa un conto gioco normale.",
    noIbanNumberForUser: 'Non hai ancora aggiunto un IBAN. Aggiungi prima un conto bancario.',
    userIsUnderInvestigation: 'Non puoi prelevare mentre il tuo conto gioco è oggetto di accertamenti.',
    userIsSuspended: 'Non puoi prelevare mentre il tuo conto gioco è sospeso.',
    maxDailyUsesLimitExceeded: 'Per oggi hai già usato questo metodo il numero massimo di volte.',
  },
  unknownLastPaymentMethod: 'una fonte sconosciuta',
  amountSelectionScreenTitle: 'Preleva',
  withdrawalMethodHeader: 'Metodo di prelievo',
  changeMethodButton: 'Cambia',
  withdrawalFeeCaption: 'Commissione di prelievo: {{fee}}%',
  dailyUsesCaption: 'Utilizzi rimasti oggi: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Titolare: {{name}}',
  bankAccountNumberTextInputLabel: 'Numero di conto bancario',
  bankAccountVerificationRequiredNoteTitle: 'Conto bancario non verificato',
  bankAccountVerificationRequiredNoteBody:
    'Il conto bancario che hai scelto non è verificato. Verificalo per continuare con il prelievo.',
  verifyBankAccountButton: 'Verifica conto bancario',
  addBankAccountButton: 'Aggiungi conto bancario',
  paymentCredentialPickerInputLabel: 'Destinazione',
  methodSpecificCredentialRequiredNoteTitle: 'Deposito richiesto',
  methodSpecificCredentialRequiredNoteBody:
    'Per prelevare con questi dati di pagamento ({{paymentCredentialType}}), devi prima usarli per un deposito con questo metodo.',
  provideMethodSpecificCredentialButton: 'Effettua un deposito',
  credentialVerificationRequiredNoteTitle: 'Verifica richiesta',
  credentialVerificationRequiredNoteBody:
    'I dati di pagamento che hai scelto ({{paymentCredentialType}}) non sono verificati. Verificali per continuare con il prelievo.',
  verifyCredentialButton: 'Verifica {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Nessun dato di pagamento trovato',
  noPaymentCredentialsNoteBody: 'Per prelevare con questo metodo di pagamento, aggiungi i tuoi dati di pagamento.',
  addPaymentCredentialButton: 'Aggiungi dati di pagamento',
  casinoPickerInputLabel: 'Casinò',
  requestWithdrawalHeader: 'Richiedi un prelievo',
  amountTextInputLabel: 'Importo',
  amountInputAccessibilityLabel: 'Importo del prelievo',
  amountValidation: {
    required: "Inserisci l'importo che vuoi prelevare.",
    balance: 'Non puoi prelevare più del tuo saldo prelevabile attuale ({{withdrawableCash}}).',
    minAmount: 'Il prelievo minimo è di {{amount}}.',
    maxAmount: 'Il prelievo massimo è di {{amount}}.',
  },
  processPaymentButton: 'Preleva',
  withdrawalSuccessMessage: 'Importo prelevato dal tuo saldo: {{amount}}.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Prelievo non riuscito: il tuo saldo è troppo basso.',
    bankAccountNumberInvalid: 'Prelievo non riuscito: il numero di conto bancario non è valido.',
    casinoIdInvalid: 'Prelievo non riuscito: questo casinò non è valido. Scegline un altro.',
    dailyWithdrawToWalletLimitExceeded: 'Prelievo non riuscito: supera il limite di prelievo giornaliero.',
    lessThanMinimumAmount: "Prelievo non riuscito: l'importo è inferiore al minimo.",
    moreThanMaximumAmount: "Prelievo non riuscito: l'importo è superiore al massimo.",
    unknown: "Prelievo non riuscito. Riprova più tardi o contatta l'assistenza.",
    withdrawableLimitExceeded: "Prelievo non riuscito: l'importo supera il tuo saldo prelevabile.",
    withdrawalMethodNotAllowed: 'Prelievo non riuscito: non puoi usare questo metodo di prelievo.',
    notAllowedByAuthority: "Prelievo non riuscito: l'autorità di regolazione del gioco non lo consente.",
    emailNotVerified: 'Prelievo non riuscito. Per prelevare, verifica il tuo indirizzo e-mail.',
    userNotOldEnoughToEnterCasino: 'Prelievo non riuscito. Per prelevare in un casinò devi avere almeno 21 anni.',
    closedLoopCheckBalance:
      'Prelievo non riuscito. Il tuo saldo attuale proviene da {{lastPaymentMethod}}. Il denaro depositato con quel metodo può essere prelevato solo con lo stesso metodo.',
    closedLoopCheckMethod:
      'Prelievo non riuscito. Con questo metodo puoi prelevare solo il denaro che hai depositato con lo stesso metodo, ma il tuo saldo attuale proviene da {{lastPaymentMethod}}. Preleva con quel metodo o scegline uno senza questa restrizione.',
    bankAccountNotVerified:
      'Prelievo non riuscito: il tuo conto bancario non è verificato. Sarà verificato con il primo deposito che effettui da questo conto.',
    identityNotVerified: 'Prelievo non riuscito. Per prelevare, verifica la tua identità.',
    domicileNotVerified: 'Prelievo non riuscito. Per prelevare, verifica il tuo indirizzo.',
    bankAccountMismatch:
      "Prelievo non riuscito: questo non è il tuo conto bancario principale. Cambia il conto bancario principale o contatta l'assistenza.",
    userIsTestUser:
      "Prelievo non riuscito: hai effettuato l'accesso come utente di prova. Per prelevare, usa un conto gioco normale.",
    noIbanNumberForUser: 'Prelievo non riuscito: non hai ancora aggiunto un IBAN. Aggiungi prima un conto bancario.',
    paymentMethodIdMissingEnum: 'Prelievo non riuscito: al momento questo metodo di prelievo non è supportato.',
    withdrawalMethodNotFound: 'Prelievo non riuscito: al momento questo metodo di prelievo non è disponibile.',
    fraudAttemptDetected: "Il tuo prelievo è stato bloccato per una possibile frode. Contatta l'assistenza.",
    userIsUnderInvestigation:
      'Prelievo non riuscito. Non puoi prelevare mentre il tuo conto gioco è oggetto di accertamenti.',
    userIsSuspended: 'Prelievo non riuscito. Non puoi prelevare mentre il tuo conto gioco è sospeso.',
    dailyWithdrawalLimitExceeded: 'Prelievo non riuscito: supera il tuo limite di prelievo giornaliero.',
    weeklyWithdrawalLimitExceeded: 'Prelievo non riuscito: supera il tuo limite di prelievo settimanale.',
    monthlyWithdrawalLimitExceeded: 'Prelievo non riuscito: supera il tuo limite di prelievo mensile.',
    dailyUsesPaymentMethodLimitExceeded:
      'Prelievo non riuscito: per oggi hai già usato questo metodo il numero massimo di volte.',
    initFailed:
      "Non è stato possibile avviare il tuo prelievo. Riprova più tardi o contatta l'assistenza se il problema persiste.",
    paymentCredentialNotVerified:
      'Prelievo non riuscito. Per usare i tuoi dati di pagamento per i prelievi, verificali.',
    invalidPaymentCredential: 'Prelievo non riuscito: i dati di pagamento che hai scelto non sono validi.',
    maxPendingWithdrawalsReached:
      'Hai raggiunto il numero massimo di richieste di prelievo in sospeso. Per farne una nuova, annulla una delle richieste in sospeso o attendi che ne venga elaborata una.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Hai raggiunto il numero massimo di richieste di prelievo in sospeso. Potrai farne una nuova quando ne sarà stata elaborata una.',
  },
  completeWithdrawScreenTitle: 'Completa il prelievo',
  completeWithdrawTitle: 'Completare il prelievo?',
  completeWithdrawNoteTitle: 'Nota bene',
  completeWithdrawGenericCancellationTitle: 'Attenzione',
  completeWithdrawGenericCancellationDescription:
    'Se richiedi un prelievo, tutti i tuoi bonus e le tue promozioni in corso verranno annullati.',
  playthroughBonusesLabel: 'Bonus',
  depositBonusesLabel: 'Bonus di deposito',
  totalPotentialCreditsLostLabel: 'Totale dei crediti potenziali persi: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Continua con il prelievo',
  completeWithdrawErrorStateHeader: 'Nota bene',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'fino a <0>{{amount}}</0>',
  keepBenefitsButton: 'Mantieni i vantaggi {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Non è stato possibile caricare le tue promozioni attive. Se prelevi, TUTTE le tue promozioni attive e disponibili verranno comunque annullate.',
  completeWithdrawNoteBody:
    'Se continui con questo prelievo, tutti i tuoi vantaggi {{loyaltyProgramName}} attivi e disponibili verranno annullati. Perderai <0>{{amount}}</0> di crediti potenziali.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Se continui con questo prelievo, tutti i tuoi vantaggi {{loyaltyProgramName}} attivi e disponibili verranno annullati. Perderai <0>{{amount}}</0> di crediti potenziali e le tue promozioni nel negozio {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Se continui con questo prelievo, tutti i tuoi vantaggi {{loyaltyProgramName}} attivi e disponibili verranno annullati. Non potrai più usare le tue promozioni nel negozio {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Oggetti sbloccati',
  bankAccountVerificationNotFoundNoteTitle: 'Conto bancario non trovato',
  bankAccountVerificationNotFoundNoteBody:
    "Non è stato possibile trovare un conto bancario con l'IBAN {{iban}}. Contatta l'assistenza.",
  missionsLabel: 'Missioni',
  vouchersLabel: 'Voucher',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Promozioni sportive',
}
