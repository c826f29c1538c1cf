export const depositStartedErrorReason = {
  amlLimit: 'Din indbetaling kan ikke gennemføres på grund af reglerne mod hvidvask.',
  DGOJ: {
    amlLimit:
      'Du har overskredet den maksimale indbetaling på 150 €. Verificer din identitet <1>her</1> for at indbetale mere.',
  },
  balanceLimit: 'Din indbetaling kan ikke gennemføres, fordi den ville overskride din saldogrænse.',
  blockedByAuthority: 'Din indbetaling kan ikke gennemføres, fordi den er blokeret af myndighederne.',
  closedLoopCheckBalance:
    'Din nuværende saldo kommer fra {{lastPaymentMethod}}, som ikke kan blandes med andre metoder. Indbetal igen med samme metode, eller få pengene udbetalt først.',
  closedLoopCheckMethod:
    'Denne metode kan ikke blandes med andre, og din nuværende saldo kommer fra {{lastPaymentMethod}}. Få pengene udbetalt først, eller vælg en metode uden denne begrænsning.',
  dailyLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider din daglige grænse. <0>Se dine grænser</0>',
  generalValidationError: 'Din indbetaling kan ikke gennemføres, fordi nogle oplysninger ikke er gyldige.',
  incorrectCredentials: 'Din indbetaling kan ikke gennemføres, fordi de indtastede oplysninger ikke er rigtige.',
  initFailed: 'Din indbetaling kan ikke gennemføres, fordi den ikke kunne startes.',
  mainAccountNotConfigured: 'Din indbetaling kan ikke gennemføres, fordi du ikke har valgt en primær bankkonto.',
  mainAccountNotVerified: 'Din indbetaling kan ikke gennemføres, fordi din primære bankkonto ikke er verificeret.',
  maxDailyLimitExceeded: 'Din indbetaling kan ikke gennemføres, fordi den overskrider den maksimale daglige grænse.',
  maxMonthlyLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider den maksimale månedlige grænse.',
  maxWeeklyLimitExceeded: 'Din indbetaling kan ikke gennemføres, fordi den overskrider den maksimale ugentlige grænse.',
  minAmount: 'Din indbetaling kan ikke gennemføres, fordi den er under minimumsbeløbet.',
  maxAmount: 'Din indbetaling kan ikke gennemføres, fordi den er over det maksimale beløb.',
  monthlyLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider din månedlige grænse. <0>Se dine grænser</0>',
  paymentMethodDisabled: 'Din indbetaling kan ikke gennemføres, fordi denne metode ikke er tilgængelig.',
  paymentMethodIdMissing: 'Din indbetaling kan ikke gennemføres, fordi der ikke er valgt en metode.',
  paymentMethodNotFound:
    'Din indbetaling kan ikke gennemføres, fordi den valgte metode ikke blev fundet eller ikke er tilgængelig.',
  unverifiedAccountLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider indbetalingsgrænsen for konti, der ikke er verificeret.',
  voucherUsed: 'Din indbetaling kan ikke gennemføres, fordi voucheren allerede er brugt.',
  voucherExpired: 'Din indbetaling kan ikke gennemføres, fordi voucheren er udløbet.',
  walletIdMissing: "Din indbetaling kan ikke gennemføres, fordi wallet-id'et mangler.",
  walletVerificationCodeInvalid: 'Din indbetaling kan ikke gennemføres, fordi verificeringskoden ikke er gyldig.',
  weeklyLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider din ugentlige grænse. <0>Se dine grænser</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider det, du højst kan indbetale om ugen uden økonomisk verificering. Verificer din økonomi under Verificeringer i dine kontoindstillinger.',
  dailyNetDepositLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider din daglige nettoindbetalingsgrænse.',
  weeklyNetDepositLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider din ugentlige nettoindbetalingsgrænse.',
  monthlyNetDepositLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider din månedlige nettoindbetalingsgrænse.',
  dailyPaymentMethodLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider den daglige grænse for denne metode.',
  weeklyPaymentMethodLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider den ugentlige grænse for denne metode.',
  monthlyPaymentMethodLimitExceeded:
    'Din indbetaling kan ikke gennemføres, fordi den overskrider den månedlige grænse for denne metode.',
  dailyUsesPaymentMethodLimitExceeded: 'Du har brugt denne metode det maksimale antal gange i dag.',
  underInvestigation: 'Din indbetaling kan ikke gennemføres, fordi din konto bliver undersøgt.',
  suspended: 'Din indbetaling kan ikke gennemføres, fordi din konto er suspenderet.',
  credentialsNotVerified: 'Din indbetaling kan ikke gennemføres, fordi din bankkonto ikke er verificeret.',
}
