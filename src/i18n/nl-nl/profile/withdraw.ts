export const withdraw = {
  methodSelectionScreenTitle: 'Opnemen',
  pendingWithdrawalsHeader: 'Lopende opnames',
  pendingWithdrawalDestinationTitle: 'Bestemming: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Pincode: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Annuleren',
  cancelPendingWithdrawalSuccessMessage: 'Je opname is geannuleerd. {{amount}} staat weer op je saldo.',
  cancelPendingWithdrawalErrorMessage:
    'Je opname kon niet worden geannuleerd. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
  emailNeedsVerificationNoteTitle: 'Je e-mailadres is niet geverifieerd',
  emailNeedsVerificationNoteBody: 'Verifieer je e-mailadres om geld te kunnen opnemen.',
  maxPendingWithdrawalsReachedNoteTitle: 'Maximumaantal lopende opnames bereikt',
  maxPendingWithdrawalsReachedNoteBody:
    'Je hebt het maximumaantal lopende opnames bereikt. Wil je een nieuwe opname aanvragen? Annuleer dan een lopende opname of wacht tot er een is verwerkt.',
  withdrawableBalance: 'Beschikbaar voor opname',
  withdrawableBalanceDescription:
    'Dit bedrag kun je nu opnemen. Geld dat je nog moet rondspelen voordat je het kunt opnemen, is niet meegeteld.',
  withdrawableBalanceDescriptionKSA:
    'Dit bedrag kun je nu opnemen. Je bonussaldo en het saldo dat automatisch wordt opgenomen, zijn niet meegeteld.',
  autoWithdrawableBalance: 'Saldo voor automatische opname',
  autoWithdrawableBalanceDescription:
    'Dit is het bedrag boven je saldolimiet. Het wordt elke 24 uur uitbetaald op een van je actieve, geverifieerde bankrekeningen.',
  withdrawalMethodsTitle: 'Opnamemethodes',
  withdrawalNotAllowedNoteDescription:
    'Je kunt momenteel geen geld opnemen. Neem contact op met de klantenservice als je denkt dat dit niet klopt.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Bankrekening',
      description: 'Een opname duurt gemiddeld 24 uur, afhankelijk van je bank.',
    },
    casino: {
      title: 'Casino',
      description:
        'Kies een casinolocatie. Zodra je opname is goedgekeurd, kun je het geld daar meteen contant ophalen. Dat gaat sneller dan een opname naar je bankrekening. Je moet bij het ophalen een identiteitsbewijs tonen en minstens 21 jaar oud zijn.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Directe opname',
      description:
        'Directe opnames kunnen alleen naar geverifieerde bankrekeningen. Als je op één dag in totaal meer dan {{maximumInstantAmount}} opneemt, moet je opname handmatig worden goedgekeurd.',
    },
    creditCard: { title: 'Creditcard', description: '' },
    mock: {
      title: 'Test',
      description: 'Dit is een testmethode. Er wordt geen geld overgemaakt.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Verifieer je e-mailadres om geld op te nemen.',
    closedLoopCheckBalance:
      'Je huidige saldo komt van {{lastPaymentMethod}}. Geld dat met die methode is gestort, kun je alleen via dezelfde methode opnemen.',
    closedLoopCheckMethod:
      'Deze methode kan alleen geld uitbetalen dat ermee is gestort, en je huidige saldo komt van {{lastPaymentMethod}}. Neem op via die methode of kies een methode zonder deze beperking.',
    userNotOldEnoughToEnterCasino: 'Je moet minstens 21 jaar oud zijn om geld op te nemen in een casino.',
    bankAccountNotVerified:
      'Je bankrekening is niet geverifieerd. Dat gebeurt zodra je er je eerste storting mee doet.',
    identityNotVerified: 'Verifieer je identiteit om geld op te nemen.',
    domicileNotVerified: 'Verifieer je adres om geld op te nemen.',
    bankAccountMismatch:
      'Dit is niet je hoofdrekening. Wijzig je hoofdrekening of neem contact op met de klantenservice.',
    userIsTestUser: 'Je bent ingelogd als testgebruiker. Gebruik een gewoon account om geld op te nemen.',
    noIbanNumberForUser: 'Je hebt nog geen IBAN toegevoegd. Voeg eerst een bankrekening toe.',
    userIsUnderInvestigation: 'Je kunt geen geld opnemen zolang je account wordt onderzocht.',
    userIsSuspended: 'Je kunt geen geld opnemen zolang je account is opgeschort.',
    maxDailyUsesLimitExceeded: 'Je hebt deze methode vandaag het maximale aantal keren gebruikt.',
  },
  unknownLastPaymentMethod: 'een onbekende bron',
  amountSelectionScreenTitle: 'Opnemen',
  withdrawalMethodHeader: 'Opnamemethode',
  changeMethodButton: 'Wijzigen',
  withdrawalFeeCaption: 'Kosten voor opname: {{fee}}%',
  dailyUsesCaption: 'Vandaag nog {{dailyUsesLeft}}/{{maximumDailyUses}} keer te gebruiken',
  bankAccountOwnerText: 'Rekeninghouder: {{name}}',
  bankAccountNumberTextInputLabel: 'Rekeningnummer',
  bankAccountVerificationRequiredNoteTitle: 'Bankrekening niet geverifieerd',
  bankAccountVerificationRequiredNoteBody:
    'De bankrekening die je hebt gekozen, is niet geverifieerd. Verifieer die om verder te gaan met je opname.',
  verifyBankAccountButton: 'Bankrekening verifiëren',
  addBankAccountButton: 'Bankrekening toevoegen',
  paymentCredentialPickerInputLabel: 'Bestemming',
  methodSpecificCredentialRequiredNoteTitle: 'Storting vereist',
  methodSpecificCredentialRequiredNoteBody:
    'Voordat je geld kunt opnemen naar je {{paymentCredentialType}}, moet je er via deze betaalmethode een storting mee doen.',
  provideMethodSpecificCredentialButton: 'Geld storten',
  credentialVerificationRequiredNoteTitle: 'Verificatie vereist',
  credentialVerificationRequiredNoteBody:
    'De {{paymentCredentialType}} die je hebt gekozen, is niet geverifieerd. Verifieer je gegevens om verder te gaan met je opname.',
  verifyCredentialButton: 'Verifieer {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Geen betaalgegevens gevonden',
  noPaymentCredentialsNoteBody: 'Voeg je betaalgegevens toe om geld op te nemen via deze betaalmethode.',
  addPaymentCredentialButton: 'Betaalgegevens toevoegen',
  casinoPickerInputLabel: 'Casino',
  requestWithdrawalHeader: 'Opname aanvragen',
  amountTextInputLabel: 'Bedrag',
  amountInputAccessibilityLabel: 'Opnamebedrag',
  amountValidation: {
    required: 'Vul het bedrag in dat je wilt opnemen.',
    balance: 'Je kunt niet meer opnemen dan je nu beschikbaar hebt voor opname ({{withdrawableCash}}).',
    minAmount: 'De minimale opname is {{amount}}.',
    maxAmount: 'De maximale opname is {{amount}}.',
  },
  processPaymentButton: 'Opnemen',
  withdrawalSuccessMessage: '{{amount}} is van je saldo opgenomen.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Je opname is mislukt omdat je saldo te laag is.',
    bankAccountNumberInvalid: 'Je opname is mislukt omdat het rekeningnummer niet geldig is.',
    casinoIdInvalid: 'Je opname is mislukt omdat dit casino niet geldig is. Kies een ander casino.',
    dailyWithdrawToWalletLimitExceeded: 'Je opname is mislukt omdat het bedrag hoger is dan de opnamelimiet per dag.',
    lessThanMinimumAmount: 'Je opname is mislukt omdat het bedrag lager is dan het minimum.',
    moreThanMaximumAmount: 'Je opname is mislukt omdat het bedrag hoger is dan het maximum.',
    unknown: 'Je opname is mislukt. Probeer het later nog eens of neem contact op met de klantenservice.',
    withdrawableLimitExceeded:
      'Je opname is mislukt omdat het bedrag hoger is dan wat je beschikbaar hebt voor opname.',
    withdrawalMethodNotAllowed: 'Je opname is mislukt omdat je deze opnamemethode niet kunt gebruiken.',
    notAllowedByAuthority: 'Je opname is mislukt omdat de kansspeltoezichthouder die niet toestaat.',
    emailNotVerified: 'Je opname is mislukt. Verifieer je e-mailadres om geld op te nemen.',
    userNotOldEnoughToEnterCasino:
      'Je opname is mislukt. Je moet minstens 21 jaar oud zijn om geld op te nemen in een casino.',
    closedLoopCheckBalance:
      'Je opname is mislukt. Je huidige saldo komt van {{lastPaymentMethod}}. Geld dat met die methode is gestort, kun je alleen via dezelfde methode opnemen.',
    closedLoopCheckMethod:
      'Je opname is mislukt. Deze methode kan alleen geld uitbetalen dat ermee is gestort, en je huidige saldo komt van {{lastPaymentMethod}}. Neem op via die methode of kies een methode zonder deze beperking.',
    bankAccountNotVerified:
      'Je opname is mislukt omdat je bankrekening niet is geverifieerd. Dat gebeurt zodra je er je eerste storting mee doet.',
    identityNotVerified: 'Je opname is mislukt. Verifieer je identiteit om geld op te nemen.',
    domicileNotVerified: 'Je opname is mislukt. Verifieer je adres om geld op te nemen.',
    bankAccountMismatch:
      'Je opname is mislukt omdat dit niet je hoofdrekening is. Wijzig je hoofdrekening of neem contact op met de klantenservice.',
    userIsTestUser:
      'Je opname is mislukt omdat je bent ingelogd als testgebruiker. Gebruik een gewoon account om geld op te nemen.',
    noIbanNumberForUser:
      'Je opname is mislukt omdat je nog geen IBAN hebt toegevoegd. Voeg eerst een bankrekening toe.',
    paymentMethodIdMissingEnum: 'Je opname is mislukt omdat deze opnamemethode momenteel niet wordt ondersteund.',
    withdrawalMethodNotFound: 'Je opname is mislukt omdat deze opnamemethode momenteel niet beschikbaar is.',
    fraudAttemptDetected: 'Je opname is stopgezet vanwege mogelijke fraude. Neem contact op met de klantenservice.',
    userIsUnderInvestigation: 'Je opname is mislukt. Je kunt geen geld opnemen zolang je account wordt onderzocht.',
    userIsSuspended: 'Je opname is mislukt. Je kunt geen geld opnemen zolang je account is opgeschort.',
    dailyWithdrawalLimitExceeded: 'Je opname is mislukt omdat het bedrag hoger is dan je opnamelimiet per dag.',
    weeklyWithdrawalLimitExceeded: 'Je opname is mislukt omdat het bedrag hoger is dan je opnamelimiet per week.',
    monthlyWithdrawalLimitExceeded: 'Je opname is mislukt omdat het bedrag hoger is dan je opnamelimiet per maand.',
    dailyUsesPaymentMethodLimitExceeded:
      'Je opname is mislukt omdat je deze methode vandaag het maximale aantal keren hebt gebruikt.',
    initFailed:
      'Je opname kon niet worden gestart. Probeer het later nog eens of neem contact op met de klantenservice als het probleem zich blijft voordoen.',
    paymentCredentialNotVerified: 'Je opname is mislukt. Verifieer je betaalgegevens om ze voor opnames te gebruiken.',
    invalidPaymentCredential: 'Je opname is mislukt omdat de gekozen betaalgegevens niet geldig zijn.',
    maxPendingWithdrawalsReached:
      'Je hebt het maximumaantal lopende opnames bereikt. Wil je een nieuwe opname aanvragen? Annuleer dan een lopende opname of wacht tot er een is verwerkt.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Je hebt het maximumaantal lopende opnames bereikt. Zodra er een is verwerkt, kun je een nieuwe opname aanvragen.',
  },
  completeWithdrawScreenTitle: 'Opname voltooien',
  completeWithdrawTitle: 'Opname voltooien?',
  completeWithdrawNoteTitle: 'Let op',
  completeWithdrawGenericCancellationTitle: 'Attentie',
  completeWithdrawGenericCancellationDescription:
    'Als je een opname aanvraagt, worden al je actieve bonussen en promoties geannuleerd.',
  playthroughBonusesLabel: 'Bonussen',
  depositBonusesLabel: 'Stortingsbonussen',
  totalPotentialCreditsLostLabel: 'Totaal mogelijk krediet dat je verliest: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Doorgaan met opname',
  completeWithdrawErrorStateHeader: 'Let op',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'tot <0>{{amount}}</0>',
  keepBenefitsButton: '{{loyaltyProgramName}}-voordelen behouden',
  completeWithdrawErrorStateInformationText:
    'We konden je actieve promoties niet laden. Als je geld opneemt, worden AL je actieve en beschikbare promoties toch geannuleerd.',
  completeWithdrawNoteBody:
    'Als je doorgaat met deze opname, worden al je actieve en beschikbare voordelen van {{loyaltyProgramName}} geannuleerd. Je verliest <0>{{amount}}</0> aan mogelijk krediet.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Als je doorgaat met deze opname, worden al je actieve en beschikbare voordelen van {{loyaltyProgramName}} geannuleerd. Je verliest <0>{{amount}}</0> aan mogelijk krediet en je promoties in de shop van {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Als je doorgaat met deze opname, worden al je actieve en beschikbare voordelen van {{loyaltyProgramName}} geannuleerd. Je kunt je promoties in de shop van {{loyaltyProgramName}} dan niet meer gebruiken.',
  purchaseKeysLabel: 'Vrijgespeelde shopitems',
  bankAccountVerificationNotFoundNoteTitle: 'Bankrekening niet gevonden',
  bankAccountVerificationNotFoundNoteBody:
    'We hebben geen bankrekening gevonden met de IBAN {{iban}}. Neem contact op met de klantenservice.',
  missionsLabel: 'Missies',
  vouchersLabel: 'Vouchers',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Sportpromoties',
}
