export const depositStartedErrorReason = {
  amlLimit: 'Depunerea ta nu poate fi procesată din cauza regulilor împotriva spălării banilor.',
  DGOJ: {
    amlLimit: 'Ai depășit depunerea maximă de 150 €. Ca să depui mai mult, verifică-ți identitatea <1>aici</1>.',
  },
  balanceLimit: 'Depunerea ta nu poate fi procesată pentru că ai depăși limita de sold.',
  blockedByAuthority: 'Depunerea ta nu poate fi procesată pentru că a fost blocată de autorități.',
  closedLoopCheckBalance:
    'Soldul tău actual provine din {{lastPaymentMethod}}, metodă cu circuit închis. Depune în continuare cu aceeași metodă sau retrage mai întâi banii.',
  closedLoopCheckMethod:
    'Această metodă are circuit închis, iar soldul tău actual provine din {{lastPaymentMethod}}. Retrage mai întâi banii sau alege o metodă fără această restricție.',
  dailyLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita zilnică. <0>Vezi limitele tale</0>',
  generalValidationError: 'Depunerea ta nu poate fi procesată pentru că unele date nu sunt valide.',
  incorrectCredentials: 'Depunerea ta nu poate fi procesată pentru că datele introduse nu sunt corecte.',
  initFailed: 'Depunerea ta nu poate fi procesată pentru că nu a putut fi inițiată.',
  mainAccountNotConfigured: 'Depunerea ta nu poate fi procesată pentru că nu ai stabilit un cont bancar principal.',
  mainAccountNotVerified: 'Depunerea ta nu poate fi procesată deoarece contul bancar principal nu este verificat.',
  maxDailyLimitExceeded: 'Depunerea ta nu poate fi procesată pentru că depășește limita zilnică maximă.',
  maxMonthlyLimitExceeded: 'Depunerea ta nu poate fi procesată pentru că depășește limita lunară maximă.',
  maxWeeklyLimitExceeded: 'Depunerea ta nu poate fi procesată pentru că depășește limita săptămânală maximă.',
  minAmount: 'Depunerea ta nu poate fi procesată pentru că este sub suma minimă.',
  maxAmount: 'Depunerea ta nu poate fi procesată pentru că este peste suma maximă.',
  monthlyLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita lunară. <0>Vezi limitele tale</0>',
  paymentMethodDisabled: 'Depunerea ta nu poate fi procesată pentru că această metodă nu este disponibilă.',
  paymentMethodIdMissing: 'Depunerea ta nu poate fi procesată pentru că nu ai ales nicio metodă.',
  paymentMethodNotFound:
    'Depunerea ta nu poate fi procesată pentru că metoda aleasă nu a fost găsită sau nu este disponibilă.',
  unverifiedAccountLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita de depunere pentru conturi neverificate.',
  voucherUsed: 'Depunerea ta nu poate fi procesată pentru că acest voucher a fost deja folosit.',
  voucherExpired: 'Depunerea ta nu poate fi procesată pentru că acest voucher a expirat.',
  walletIdMissing: 'Depunerea ta nu poate fi procesată pentru că lipsește ID-ul portofelului.',
  walletVerificationCodeInvalid: 'Depunerea ta nu poate fi procesată deoarece codul de verificare nu este valid.',
  weeklyLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita săptămânală. <0>Vezi limitele tale</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește suma săptămânală maximă fără verificare financiară. Verifică-ți situația financiară în secțiunea „Verificări” din setările contului.',
  dailyNetDepositLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita de depunere netă zilnică.',
  weeklyNetDepositLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita de depunere netă săptămânală.',
  monthlyNetDepositLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita de depunere netă lunară.',
  dailyPaymentMethodLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita zilnică a acestei metode.',
  weeklyPaymentMethodLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita săptămânală a acestei metode.',
  monthlyPaymentMethodLimitExceeded:
    'Depunerea ta nu poate fi procesată pentru că depășește limita lunară a acestei metode.',
  dailyUsesPaymentMethodLimitExceeded: 'Ai atins numărul maxim de utilizări pe zi ale acestei metode.',
  underInvestigation: 'Depunerea ta nu poate fi procesată deoarece contul tău este investigat.',
  suspended: 'Depunerea ta nu poate fi procesată deoarece contul tău este suspendat.',
  credentialsNotVerified: 'Depunerea ta nu poate fi procesată deoarece contul tău bancar nu este verificat.',
}
