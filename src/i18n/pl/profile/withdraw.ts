export const withdraw = {
  methodSelectionScreenTitle: 'Wypłata',
  pendingWithdrawalsHeader: 'Oczekujące wypłaty',
  pendingWithdrawalDestinationTitle: 'Metoda wypłaty: <0>{{destination}}</0>',
  pendingWithdrawalPinCodeTitle: 'Kod PIN: <0>{{pinCode}}</0>',
  pendingWithdrawalCancelButton: 'Anuluj',
  cancelPendingWithdrawalSuccessMessage: 'Twoja wypłata została anulowana. Kwota {{amount}} wróciła na Twoje saldo.',
  cancelPendingWithdrawalErrorMessage:
    'Nie udało się anulować Twojej wypłaty. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
  emailNeedsVerificationNoteTitle: 'Twój adres e-mail nie jest zweryfikowany',
  emailNeedsVerificationNoteBody: 'Zweryfikuj adres e-mail, aby móc zlecać wypłaty.',
  maxPendingWithdrawalsReachedNoteTitle: 'Osiągnięto limit oczekujących wypłat',
  maxPendingWithdrawalsReachedNoteBody:
    'Osiągnięto limit oczekujących wypłat. Aby zlecić nową, anuluj jedną z oczekujących lub poczekaj, aż któraś zostanie zrealizowana.',
  withdrawableBalance: 'Dostępne do wypłaty',
  withdrawableBalanceDescription:
    'Tę kwotę możesz teraz wypłacić. Nie obejmuje ona pieniędzy, którymi musisz jeszcze obrócić, zanim je wypłacisz.',
  withdrawableBalanceDescriptionKSA:
    'Tę kwotę możesz teraz wypłacić. Nie obejmuje ona salda bonusowego ani salda automatycznej wypłaty.',
  autoWithdrawableBalance: 'Saldo automatycznej wypłaty',
  autoWithdrawableBalanceDescription:
    'To kwota powyżej Twojego limitu salda. Co 24 godziny jest wypłacana na jedno z Twoich aktywnych, zweryfikowanych kont bankowych.',
  withdrawalMethodsTitle: 'Metody wypłaty',
  withdrawalNotAllowedNoteDescription:
    'Obecnie nie możesz zlecić wypłaty. Jeśli uważasz, że to pomyłka, skontaktuj się z obsługą klienta.',
  withdrawalMethod: {
    bankAccount: {
      title: 'Konto bankowe',
      description: 'Wypłata trwa średnio 24 godziny, zależnie od Twojego banku.',
    },
    casino: {
      title: 'Kasyno',
      description:
        'Wybierz kasyno. Gdy zatwierdzimy wypłatę, możesz od razu odebrać tam gotówkę – to szybsze niż wypłata na konto bankowe. Przy odbiorze gotówki musisz okazać dokument tożsamości i mieć co najmniej 21 lat.',
    },
    neteller: { title: 'Neteller', description: '' },
    paypal: { title: 'Paypal', description: '' },
    skrill: { title: 'Skrill', description: '' },
    trustly: { title: 'Trustly', description: '' },
    trueLayer: {
      title: 'Natychmiastowa wypłata',
      description:
        'Natychmiastowe wypłaty są możliwe tylko na zweryfikowane konta bankowe. Jeśli jednego dnia wypłacisz łącznie więcej niż {{maximumInstantAmount}}, Twoja wypłata wymaga ręcznego zatwierdzenia.',
    },
    creditCard: { title: 'Karta kredytowa', description: '' },
    mock: {
      title: 'Wypłata testowa',
      description: 'To testowa metoda wypłaty. Żadne pieniądze nie zostaną przelane.',
    },
  },
  withdrawalNotAllowedReason: {
    emailNotVerified: 'Aby zlecić wypłatę, zweryfikuj adres e-mail.',
    closedLoopCheckBalance:
      'Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}). Pieniądze wpłacone tą metodą można wypłacić tylko tą samą metodą.',
    closedLoopCheckMethod:
      'Tą metodą można wypłacić tylko pieniądze, które nią wpłacono, a Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}). Wypłać środki tamtą metodą lub wybierz metodę bez tego ograniczenia.',
    userNotOldEnoughToEnterCasino: 'Aby wypłacić pieniądze w kasynie, musisz mieć co najmniej 21 lat.',
    bankAccountNotVerified:
      'Twoje konto bankowe nie jest zweryfikowane. Zostanie zweryfikowane, gdy dokonasz z niego pierwszej wpłaty.',
    identityNotVerified: 'Aby zlecić wypłatę, zweryfikuj tożsamość.',
    domicileNotVerified: 'Aby zlecić wypłatę, zweryfikuj adres.',
    bankAccountMismatch:
      'To nie jest Twoje główne konto bankowe. Zmień główne konto bankowe lub skontaktuj się z obsługą klienta.',
    userIsTestUser: 'Korzystasz z konta testowego. Aby zlecić wypłatę, użyj zwykłego konta.',
    noIbanNumberForUser: 'Nie masz jeszcze dodanego numeru IBAN. Najpierw dodaj konto bankowe.',
    userIsUnderInvestigation: 'Nie możesz zlecić wypłaty, dopóki Twoje konto jest sprawdzane.',
    userIsSuspended: 'Nie możesz zlecić wypłaty, dopóki Twoje konto jest zawieszone.',
    maxDailyUsesLimitExceeded: 'Osiągnięto dzisiejszy limit użyć tej metody.',
  },
  unknownLastPaymentMethod: 'nieznana metoda',
  amountSelectionScreenTitle: 'Wypłata',
  withdrawalMethodHeader: 'Metoda wypłaty',
  changeMethodButton: 'Zmień',
  withdrawalFeeCaption: 'Opłata za wypłatę: {{fee}}%',
  dailyUsesCaption: 'Pozostałe użycia dzisiaj: {{dailyUsesLeft}}/{{maximumDailyUses}}',
  bankAccountOwnerText: 'Właściciel konta: {{name}}',
  bankAccountNumberTextInputLabel: 'Numer konta bankowego',
  bankAccountVerificationRequiredNoteTitle: 'Konto bankowe niezweryfikowane',
  bankAccountVerificationRequiredNoteBody:
    'Wybrane konto bankowe nie jest zweryfikowane. Zweryfikuj je, aby kontynuować wypłatę.',
  verifyBankAccountButton: 'Zweryfikuj konto bankowe',
  addBankAccountButton: 'Dodaj konto bankowe',
  paymentCredentialPickerInputLabel: 'Wypłata na',
  methodSpecificCredentialRequiredNoteTitle: 'Wymagana wpłata',
  methodSpecificCredentialRequiredNoteBody:
    'Zanim wypłacisz pieniądze na te dane płatnicze ({{paymentCredentialType}}), musisz dokonać z nich wpłaty tą metodą płatności.',
  provideMethodSpecificCredentialButton: 'Dokonaj wpłaty',
  credentialVerificationRequiredNoteTitle: 'Wymagana weryfikacja',
  credentialVerificationRequiredNoteBody:
    'Wybrane dane płatnicze ({{paymentCredentialType}}) nie są zweryfikowane. Zweryfikuj je, aby kontynuować wypłatę.',
  verifyCredentialButton: 'Zweryfikuj: {{paymentCredentialType}}',
  noPaymentCredentialsNoteTitle: 'Nie znaleziono danych płatniczych',
  noPaymentCredentialsNoteBody: 'Dodaj dane płatnicze, aby zlecić wypłatę tą metodą płatności.',
  addPaymentCredentialButton: 'Dodaj dane płatnicze',
  casinoPickerInputLabel: 'Kasyno',
  requestWithdrawalHeader: 'Zleć wypłatę',
  amountTextInputLabel: 'Kwota',
  amountInputAccessibilityLabel: 'Kwota wypłaty',
  amountValidation: {
    required: 'Podaj kwotę, którą chcesz wypłacić.',
    balance: 'Nie możesz wypłacić więcej niż obecne saldo do wypłaty ({{withdrawableCash}}).',
    minAmount: 'Minimalna wypłata to {{amount}}.',
    maxAmount: 'Maksymalna wypłata to {{amount}}.',
  },
  processPaymentButton: 'Wypłać',
  withdrawalSuccessMessage: 'Z Twojego salda wypłacono {{amount}}.',
  withdrawalStartedErrorReason: {
    balanceInsufficient: 'Wypłata nie powiodła się, ponieważ Twoje saldo jest za niskie.',
    bankAccountNumberInvalid: 'Wypłata nie powiodła się, ponieważ numer konta bankowego jest nieprawidłowy.',
    casinoIdInvalid: 'Wypłata nie powiodła się, ponieważ to kasyno jest nieprawidłowe. Wybierz inne kasyno.',
    dailyWithdrawToWalletLimitExceeded: 'Wypłata nie powiodła się, ponieważ przekracza dzienny limit wypłat.',
    lessThanMinimumAmount: 'Wypłata nie powiodła się, ponieważ kwota jest niższa niż minimalna.',
    moreThanMaximumAmount: 'Wypłata nie powiodła się, ponieważ kwota jest wyższa niż maksymalna.',
    unknown: 'Wypłata nie powiodła się. Spróbuj ponownie później lub skontaktuj się z obsługą klienta.',
    withdrawableLimitExceeded: 'Wypłata nie powiodła się, ponieważ kwota jest wyższa niż Twoje saldo do wypłaty.',
    withdrawalMethodNotAllowed: 'Wypłata nie powiodła się, ponieważ nie możesz korzystać z tej metody wypłaty.',
    notAllowedByAuthority: 'Wypłata nie powiodła się, ponieważ nie zezwala na nią organ nadzoru nad grami hazardowymi.',
    emailNotVerified: 'Wypłata nie powiodła się. Aby zlecić wypłatę, zweryfikuj adres e-mail.',
    userNotOldEnoughToEnterCasino:
      'Wypłata nie powiodła się. Aby wypłacić pieniądze w kasynie, musisz mieć co najmniej 21 lat.',
    closedLoopCheckBalance:
      'Wypłata nie powiodła się. Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}). Pieniądze wpłacone tą metodą można wypłacić tylko tą samą metodą.',
    closedLoopCheckMethod:
      'Wypłata nie powiodła się. Tą metodą można wypłacić tylko pieniądze, które nią wpłacono, a Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}). Wypłać środki tamtą metodą lub wybierz metodę bez tego ograniczenia.',
    bankAccountNotVerified:
      'Wypłata nie powiodła się, ponieważ Twoje konto bankowe nie jest zweryfikowane. Zostanie zweryfikowane, gdy dokonasz z niego pierwszej wpłaty.',
    identityNotVerified: 'Wypłata nie powiodła się. Aby zlecić wypłatę, zweryfikuj tożsamość.',
    domicileNotVerified: 'Wypłata nie powiodła się. Aby zlecić wypłatę, zweryfikuj adres.',
    bankAccountMismatch:
      'Wypłata nie powiodła się, ponieważ to nie jest Twoje główne konto bankowe. Zmień główne konto bankowe lub skontaktuj się z obsługą klienta.',
    userIsTestUser:
      'Wypłata nie powiodła się, ponieważ korzystasz z konta testowego. Aby zlecić wypłatę, użyj zwykłego konta.',
    noIbanNumberForUser:
      'Wypłata nie powiodła się, ponieważ nie masz jeszcze dodanego numeru IBAN. Najpierw dodaj konto bankowe.',
    paymentMethodIdMissingEnum: 'Wypłata nie powiodła się, ponieważ ta metoda wypłaty nie jest obecnie obsługiwana.',
    withdrawalMethodNotFound: 'Wypłata nie powiodła się, ponieważ ta metoda wypłaty jest obecnie niedostępna.',
    fraudAttemptDetected:
      'Twoja wypłata została wstrzymana z powodu podejrzenia oszustwa. Skontaktuj się z obsługą klienta.',
    userIsUnderInvestigation:
      'Wypłata nie powiodła się. Nie możesz zlecić wypłaty, dopóki Twoje konto jest sprawdzane.',
    userIsSuspended: 'Wypłata nie powiodła się. Nie możesz zlecić wypłaty, dopóki Twoje konto jest zawieszone.',
    dailyWithdrawalLimitExceeded: 'Wypłata nie powiodła się, ponieważ przekracza Twój dzienny limit wypłat.',
    weeklyWithdrawalLimitExceeded: 'Wypłata nie powiodła się, ponieważ przekracza Twój tygodniowy limit wypłat.',
    monthlyWithdrawalLimitExceeded: 'Wypłata nie powiodła się, ponieważ przekracza Twój miesięczny limit wypłat.',
    dailyUsesPaymentMethodLimitExceeded:
      'Wypłata nie powiodła się, ponieważ osiągnięto dzisiejszy limit użyć tej metody.',
    initFailed:
      'Nie udało się rozpocząć Twojej wypłaty. Spróbuj ponownie później, a jeśli problem się powtarza, skontaktuj się z obsługą klienta.',
    paymentCredentialNotVerified: 'Wypłata nie powiodła się. Zweryfikuj dane płatnicze, aby używać ich do wypłat.',
    invalidPaymentCredential: 'Wypłata nie powiodła się, ponieważ wybrane dane płatnicze są nieprawidłowe.',
    maxPendingWithdrawalsReached:
      'Osiągnięto limit oczekujących wypłat. Aby zlecić nową, anuluj jedną z oczekujących lub poczekaj, aż któraś zostanie zrealizowana.',
    maxPendingWithdrawalsReachedNoCancellation:
      'Osiągnięto limit oczekujących wypłat. Nową możesz zlecić, gdy któraś z nich zostanie zrealizowana.',
  },
  completeWithdrawScreenTitle: 'Dokończ wypłatę',
  completeWithdrawTitle: 'Dokończyć wypłatę?',
  completeWithdrawNoteTitle: 'Uwaga',
  completeWithdrawGenericCancellationTitle: 'Uwaga',
  completeWithdrawGenericCancellationDescription:
    'Jeśli zlecisz wypłatę, wszystkie Twoje aktywne bonusy i promocje zostaną anulowane.',
  playthroughBonusesLabel: 'Bonusy',
  depositBonusesLabel: 'Bonusy od wpłaty',
  totalPotentialCreditsLostLabel: 'Utracone potencjalne środki bonusowe łącznie: <0>{{amount}}</0>',
  confirmWithdrawalButton: 'Kontynuuj wypłatę',
  completeWithdrawErrorStateHeader: 'Uwaga',
  completeWithdrawUnlimited: '',
  completeWithdrawUpToLabel: 'do <0>{{amount}}</0>',
  keepBenefitsButton: 'Zachowaj korzyści {{loyaltyProgramName}}',
  completeWithdrawErrorStateInformationText:
    'Nie udało się wczytać Twoich aktywnych promocji. Jeśli zlecisz wypłatę, WSZYSTKIE Twoje aktywne i dostępne promocje i tak zostaną anulowane.',
  completeWithdrawNoteBody:
    'Jeśli będziesz kontynuować tę wypłatę, wszystkie Twoje aktywne i dostępne korzyści z programu {{loyaltyProgramName}} zostaną anulowane. Stracisz <0>{{amount}}</0> potencjalnych środków bonusowych.',
  completeWithdrawMonetaryAndNonMonetaryPromotionNoteBody:
    'Jeśli będziesz kontynuować tę wypłatę, wszystkie Twoje aktywne i dostępne korzyści z programu {{loyaltyProgramName}} zostaną anulowane. Stracisz <0>{{amount}}</0> potencjalnych środków bonusowych oraz swoje promocje w sklepie {{loyaltyProgramName}}.',
  completeWithdrawNonMonetaryPromotionNoteBody:
    'Jeśli będziesz kontynuować tę wypłatę, wszystkie Twoje aktywne i dostępne korzyści z programu {{loyaltyProgramName}} zostaną anulowane. Nie będziesz mógł już korzystać ze swoich promocji w sklepie {{loyaltyProgramName}}.',
  purchaseKeysLabel: 'Odblokowane produkty w sklepie',
  bankAccountVerificationNotFoundNoteTitle: 'Nie znaleziono konta bankowego',
  bankAccountVerificationNotFoundNoteBody:
    'Nie znaleźliśmy konta bankowego o numerze IBAN {{iban}}. Skontaktuj się z obsługą klienta.',
  missionsLabel: 'Misje',
  vouchersLabel: 'Vouchery',
  voucherLabel: '{{count}} x voucher ({{amount}})',
  sportsBonusesLabel: 'Promocje sportowe',
}
