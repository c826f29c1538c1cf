export const depositStartedErrorReason = {
  amlLimit: 'Nie możemy zrealizować Twojej wpłaty ze względu na przepisy o przeciwdziałaniu praniu pieniędzy.',
  DGOJ: {
    amlLimit:
      'Przekroczono maksymalną kwotę wpłat: 150 €. Aby wpłacić więcej, zweryfikuj swoją tożsamość <1>tutaj</1>.',
  },
  balanceLimit: 'Nie możemy zrealizować Twojej wpłaty, ponieważ przekroczyłaby Twój limit salda.',
  blockedByAuthority: 'Nie możemy zrealizować Twojej wpłaty, ponieważ zablokowały ją organy państwowe.',
  closedLoopCheckBalance:
    'Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}), której nie można łączyć z pozostałymi. Wpłacaj nadal tą metodą lub najpierw wypłać środki.',
  closedLoopCheckMethod:
    'Tej metody nie można łączyć z innymi, a Twoje obecne saldo pochodzi z wpłaty inną metodą ({{lastPaymentMethod}}). Najpierw wypłać środki lub wybierz metodę bez tego ograniczenia.',
  dailyLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza Twój dzienny limit. <0>Zobacz swoje limity</0>',
  generalValidationError: 'Nie możemy zrealizować Twojej wpłaty, ponieważ niektóre dane są nieprawidłowe.',
  incorrectCredentials: 'Nie możemy zrealizować Twojej wpłaty, ponieważ podane dane są błędne.',
  initFailed: 'Nie możemy zrealizować Twojej wpłaty, ponieważ nie udało się jej rozpocząć.',
  mainAccountNotConfigured:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ Twoje główne konto bankowe nie jest ustawione.',
  mainAccountNotVerified:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ Twoje główne konto bankowe nie jest zweryfikowane.',
  maxDailyLimitExceeded: 'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza maksymalny dzienny limit.',
  maxMonthlyLimitExceeded: 'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza maksymalny miesięczny limit.',
  maxWeeklyLimitExceeded: 'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza maksymalny tygodniowy limit.',
  minAmount: 'Nie możemy zrealizować Twojej wpłaty, ponieważ jest niższa niż kwota minimalna.',
  maxAmount: 'Nie możemy zrealizować Twojej wpłaty, ponieważ jest wyższa niż kwota maksymalna.',
  monthlyLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza Twój miesięczny limit. <0>Zobacz swoje limity</0>',
  paymentMethodDisabled: 'Nie możemy zrealizować Twojej wpłaty, ponieważ ta metoda jest niedostępna.',
  paymentMethodIdMissing: 'Nie możemy zrealizować Twojej wpłaty, ponieważ nie wybrano metody.',
  paymentMethodNotFound:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ nie znaleziono wybranej metody lub jest ona niedostępna.',
  unverifiedAccountLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza limit wpłat dla niezweryfikowanych kont.',
  voucherUsed: 'Nie możemy zrealizować Twojej wpłaty, ponieważ ten voucher został już wykorzystany.',
  voucherExpired: 'Nie możemy zrealizować Twojej wpłaty, ponieważ ten voucher wygasł.',
  walletIdMissing: 'Nie możemy zrealizować Twojej wpłaty, ponieważ brakuje identyfikatora portfela.',
  walletVerificationCodeInvalid: 'Nie możemy zrealizować Twojej wpłaty, ponieważ kod weryfikacyjny jest nieprawidłowy.',
  weeklyLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza Twój tygodniowy limit. <0>Zobacz swoje limity</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza maksymalną tygodniową kwotę wpłat bez weryfikacji finansowej. Zweryfikuj swoją sytuację finansową w ustawieniach konta, w sekcji „Weryfikacje”.',
  dailyNetDepositLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza Twój dzienny limit wpłat netto.',
  weeklyNetDepositLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza Twój tygodniowy limit wpłat netto.',
  monthlyNetDepositLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza Twój miesięczny limit wpłat netto.',
  dailyPaymentMethodLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza dzienny limit tej metody.',
  weeklyPaymentMethodLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza tygodniowy limit tej metody.',
  monthlyPaymentMethodLimitExceeded:
    'Nie możemy zrealizować Twojej wpłaty, ponieważ przekracza miesięczny limit tej metody.',
  dailyUsesPaymentMethodLimitExceeded: 'Osiągnięto dzisiejszy limit użyć tej metody.',
  underInvestigation: 'Nie możemy zrealizować Twojej wpłaty, ponieważ Twoje konto jest sprawdzane.',
  suspended: 'Nie możemy zrealizować Twojej wpłaty, ponieważ Twoje konto jest zawieszone.',
  credentialsNotVerified: 'Nie możemy zrealizować Twojej wpłaty, ponieważ Twoje konto bankowe nie jest zweryfikowane.',
}
