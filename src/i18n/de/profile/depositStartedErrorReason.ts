export const depositStartedErrorReason = {
  amlLimit: 'Deine Einzahlung ist wegen der Vorschriften gegen Geldwäsche nicht möglich.',
  DGOJ: {
    amlLimit:
      'Du hast die maximale Einzahlung von 150 € überschritten. Um mehr einzuzahlen, verifiziere <1>hier</1> deine Identität.',
  },
  balanceLimit: 'Deine Einzahlung ist nicht möglich, weil sie dein Guthabenlimit überschreiten würde.',
  blockedByAuthority: 'Deine Einzahlung ist nicht möglich, weil sie von den Behörden gesperrt wurde.',
  closedLoopCheckBalance:
    'Dein aktuelles Guthaben stammt von {{lastPaymentMethod}} und darf nur auf demselben Weg ausgezahlt werden. Zahle weiter mit dieser Methode ein oder lass dir das Geld zuerst auszahlen.',
  closedLoopCheckMethod:
    'Geld aus dieser Methode darf nur auf demselben Weg ausgezahlt werden, dein aktuelles Guthaben stammt aber von {{lastPaymentMethod}}. Lass dir das Geld zuerst auszahlen oder wähle eine Methode ohne diese Einschränkung.',
  dailyLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie dein tägliches Limit überschreitet. <0>Limits ansehen</0>',
  generalValidationError: 'Deine Einzahlung ist nicht möglich, weil einige Angaben ungültig sind.',
  incorrectCredentials: 'Deine Einzahlung ist nicht möglich, weil deine Angaben nicht stimmen.',
  initFailed: 'Deine Einzahlung ist nicht möglich, weil sie nicht gestartet werden konnte.',
  mainAccountNotConfigured: 'Deine Einzahlung ist nicht möglich, weil du noch kein Standardkonto festgelegt hast.',
  mainAccountNotVerified: 'Deine Einzahlung ist nicht möglich, weil dein Standardkonto nicht verifiziert ist.',
  maxDailyLimitExceeded: 'Deine Einzahlung ist nicht möglich, weil sie das maximale tägliche Limit überschreitet.',
  maxMonthlyLimitExceeded: 'Deine Einzahlung ist nicht möglich, weil sie das maximale monatliche Limit überschreitet.',
  maxWeeklyLimitExceeded: 'Deine Einzahlung ist nicht möglich, weil sie das maximale wöchentliche Limit überschreitet.',
  minAmount: 'Deine Einzahlung ist nicht möglich, weil sie unter dem Mindestbetrag liegt.',
  maxAmount: 'Deine Einzahlung ist nicht möglich, weil sie über dem Höchstbetrag liegt.',
  monthlyLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie dein monatliches Limit überschreitet. <0>Limits ansehen</0>',
  paymentMethodDisabled: 'Deine Einzahlung ist nicht möglich, weil diese Methode nicht verfügbar ist.',
  paymentMethodIdMissing: 'Deine Einzahlung ist nicht möglich, weil keine Methode gewählt wurde.',
  paymentMethodNotFound:
    'Deine Einzahlung ist nicht möglich, weil die gewählte Methode nicht gefunden wurde oder nicht verfügbar ist.',
  unverifiedAccountLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie das Einzahlungslimit für nicht verifizierte Konten überschreitet.',
  voucherUsed: 'Deine Einzahlung ist nicht möglich, weil dieser Gutschein bereits eingelöst wurde.',
  voucherExpired: 'Deine Einzahlung ist nicht möglich, weil dieser Gutschein abgelaufen ist.',
  walletIdMissing: 'Deine Einzahlung ist nicht möglich, weil die Wallet-ID fehlt.',
  walletVerificationCodeInvalid: 'Deine Einzahlung ist nicht möglich, weil der Bestätigungscode ungültig ist.',
  weeklyLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie dein wöchentliches Limit überschreitet. <0>Limits ansehen</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie die maximale wöchentliche Einzahlung ohne Finanzprüfung überschreitet. Verifiziere deine finanzielle Situation in deinen Kontoeinstellungen unter „Verifizierungen“.',
  dailyNetDepositLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie dein tägliches Netto-Einzahlungslimit überschreitet.',
  weeklyNetDepositLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie dein wöchentliches Netto-Einzahlungslimit überschreitet.',
  monthlyNetDepositLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie dein monatliches Netto-Einzahlungslimit überschreitet.',
  dailyPaymentMethodLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie das tägliche Limit dieser Methode überschreitet.',
  weeklyPaymentMethodLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie das wöchentliche Limit dieser Methode überschreitet.',
  monthlyPaymentMethodLimitExceeded:
    'Deine Einzahlung ist nicht möglich, weil sie das monatliche Limit dieser Methode überschreitet.',
  dailyUsesPaymentMethodLimitExceeded: 'Du hast für heute die Höchstzahl an Nutzungen dieser Methode erreicht.',
  underInvestigation: 'Deine Einzahlung ist nicht möglich, weil dein Konto gerade überprüft wird.',
  suspended: 'Deine Einzahlung ist nicht möglich, weil dein Konto vorübergehend gesperrt ist.',
  credentialsNotVerified: 'Deine Einzahlung ist nicht möglich, weil dein Bankkonto nicht verifiziert ist.',
} as const
