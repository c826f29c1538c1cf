export const depositStartedErrorReason = {
  amlLimit: 'Je storting kan niet worden verwerkt vanwege de antiwitwasregels.',
  DGOJ: {
    amlLimit:
      'Je hebt het maximum van € 150 voor stortingen overschreden. Verifieer <1>hier</1> je identiteit om meer te storten.',
  },
  balanceLimit: 'Je storting kan niet worden verwerkt omdat je daarmee boven je saldolimiet zou komen.',
  blockedByAuthority: 'Je storting kan niet worden verwerkt omdat de overheid die heeft geblokkeerd.',
  closedLoopCheckBalance:
    'Je huidige saldo komt van {{lastPaymentMethod}} en kan alleen via die methode worden uitbetaald. Blijf met die methode storten of neem het geld eerst op.',
  closedLoopCheckMethod:
    'Deze methode kan alleen geld uitbetalen dat ermee is gestort, en je huidige saldo komt van {{lastPaymentMethod}}. Neem het geld eerst op of kies een methode zonder deze beperking.',
  dailyLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan je limiet per dag. <0>Bekijk je limieten</0>',
  generalValidationError: 'Je storting kan niet worden verwerkt omdat sommige gegevens niet geldig zijn.',
  incorrectCredentials: 'Je storting kan niet worden verwerkt omdat de ingevulde gegevens niet juist zijn.',
  initFailed: 'Je storting kan niet worden verwerkt omdat het starten is mislukt.',
  mainAccountNotConfigured: 'Je storting kan niet worden verwerkt omdat je geen hoofdrekening hebt ingesteld.',
  mainAccountNotVerified: 'Je storting kan niet worden verwerkt omdat je hoofdrekening niet is geverifieerd.',
  maxDailyLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de maximale limiet per dag.',
  maxMonthlyLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de maximale limiet per maand.',
  maxWeeklyLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de maximale limiet per week.',
  minAmount: 'Je storting kan niet worden verwerkt omdat het bedrag lager is dan het minimum.',
  maxAmount: 'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan het maximum.',
  monthlyLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan je limiet per maand. <0>Bekijk je limieten</0>',
  paymentMethodDisabled: 'Je storting kan niet worden verwerkt omdat deze methode niet beschikbaar is.',
  paymentMethodIdMissing: 'Je storting kan niet worden verwerkt omdat er geen methode is gekozen.',
  paymentMethodNotFound:
    'Je storting kan niet worden verwerkt omdat de gekozen methode niet is gevonden of niet beschikbaar is.',
  unverifiedAccountLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de stortingslimiet voor niet-geverifieerde accounts.',
  voucherUsed: 'Je storting kan niet worden verwerkt omdat deze voucher al is gebruikt.',
  voucherExpired: 'Je storting kan niet worden verwerkt omdat deze voucher is verlopen.',
  walletIdMissing: 'Je storting kan niet worden verwerkt omdat de e-wallet-ID ontbreekt.',
  walletVerificationCodeInvalid: 'Je storting kan niet worden verwerkt omdat de verificatiecode niet geldig is.',
  weeklyLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan je limiet per week. <0>Bekijk je limieten</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan wat je per week zonder financiële verificatie mag storten. Verifieer je financiële situatie bij Verificaties in je accountinstellingen.',
  dailyNetDepositLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan je nettostortingslimiet per dag.',
  weeklyNetDepositLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan je nettostortingslimiet per week.',
  monthlyNetDepositLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan je nettostortingslimiet per maand.',
  dailyPaymentMethodLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de limiet per dag van deze methode.',
  weeklyPaymentMethodLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de limiet per week van deze methode.',
  monthlyPaymentMethodLimitExceeded:
    'Je storting kan niet worden verwerkt omdat het bedrag hoger is dan de limiet per maand van deze methode.',
  dailyUsesPaymentMethodLimitExceeded: 'Je hebt deze methode vandaag het maximale aantal keren gebruikt.',
  underInvestigation: 'Je storting kan niet worden verwerkt omdat je account wordt onderzocht.',
  suspended: 'Je storting kan niet worden verwerkt omdat je account is opgeschort.',
  credentialsNotVerified: 'Je storting kan niet worden verwerkt omdat je bankrekening niet is geverifieerd.',
}
