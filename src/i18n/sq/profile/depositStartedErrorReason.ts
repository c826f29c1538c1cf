export const depositStartedErrorReason = {
  amlLimit: 'Depozita juaj nuk mund të kryhet për shkak të rregullave kundër pastrimit të parave.',
  DGOJ: {
    amlLimit:
      'Keni kaluar depozitën maksimale prej 150 €. Për të depozituar më shumë, verifikoni identitetin <1>këtu</1>.',
  },
  balanceLimit: 'Depozita juaj nuk mund të kryhet, sepse do të kalonte limitin tuaj të bilancit.',
  blockedByAuthority: 'Depozita juaj nuk mund të kryhet, sepse u bllokua nga autoritetet.',
  closedLoopCheckBalance:
    'Bilanci juaj aktual vjen nga {{lastPaymentMethod}} dhe mund të tërhiqet vetëm me të njëjtën mënyrë. Vazhdoni të depozitoni me të ose tërhiqni më parë paratë.',
  closedLoopCheckMethod:
    'Paratë e depozituara me këtë mënyrë tërhiqen vetëm me të, kurse bilanci juaj aktual vjen nga {{lastPaymentMethod}}. Tërhiqni më parë paratë ose zgjidhni një mënyrë pa këtë kufizim.',
  dailyLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin tuaj ditor. <0>Shihni limitet tuaja</0>',
  generalValidationError: 'Depozita juaj nuk mund të kryhet, sepse disa të dhëna nuk janë të vlefshme.',
  incorrectCredentials: 'Depozita juaj nuk mund të kryhet, sepse të dhënat që shkruat nuk janë të sakta.',
  initFailed: 'Depozita juaj nuk mund të kryhet, sepse nuk u nis dot.',
  mainAccountNotConfigured:
    'Depozita juaj nuk mund të kryhet, sepse llogaria juaj bankare kryesore nuk është vendosur.',
  mainAccountNotVerified:
    'Depozita juaj nuk mund të kryhet, sepse llogaria juaj bankare kryesore nuk është verifikuar.',
  maxDailyLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin maksimal ditor.',
  maxMonthlyLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin maksimal mujor.',
  maxWeeklyLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin maksimal javor.',
  minAmount: 'Depozita juaj nuk mund të kryhet, sepse është nën shumën minimale.',
  maxAmount: 'Depozita juaj nuk mund të kryhet, sepse është mbi shumën maksimale.',
  monthlyLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin tuaj mujor. <0>Shihni limitet tuaja</0>',
  paymentMethodDisabled: 'Depozita juaj nuk mund të kryhet, sepse kjo mënyrë nuk është në dispozicion.',
  paymentMethodIdMissing: 'Depozita juaj nuk mund të kryhet, sepse nuk u zgjodh asnjë mënyrë pagese.',
  paymentMethodNotFound:
    'Depozita juaj nuk mund të kryhet, sepse mënyra e zgjedhur nuk u gjet ose nuk është në dispozicion.',
  unverifiedAccountLimitExceeded:
    'Depozita juaj nuk mund të kryhet, sepse kalon limitin e depozitave për llogaritë e paverifikuara.',
  voucherUsed: 'Depozita juaj nuk mund të kryhet, sepse ky kupon është përdorur tashmë.',
  voucherExpired: 'Depozita juaj nuk mund të kryhet, sepse ky kupon ka skaduar.',
  walletIdMissing: 'Depozita juaj nuk mund të kryhet, sepse mungon ID-ja e portofolit.',
  walletVerificationCodeInvalid: 'Depozita juaj nuk mund të kryhet, sepse kodi i verifikimit nuk është i vlefshëm.',
  weeklyLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin tuaj javor. <0>Shihni limitet tuaja</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Depozita juaj nuk mund të kryhet, sepse kalon depozitën maksimale javore pa verifikim financiar. Verifikoni gjendjen financiare te Verifikimet në cilësimet e llogarisë.',
  dailyNetDepositLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin tuaj ditor të depozitave neto.',
  weeklyNetDepositLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin tuaj javor të depozitave neto.',
  monthlyNetDepositLimitExceeded:
    'Depozita juaj nuk mund të kryhet, sepse kalon limitin tuaj mujor të depozitave neto.',
  dailyPaymentMethodLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin ditor të kësaj mënyre.',
  weeklyPaymentMethodLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin javor të kësaj mënyre.',
  monthlyPaymentMethodLimitExceeded: 'Depozita juaj nuk mund të kryhet, sepse kalon limitin mujor të kësaj mënyre.',
  dailyUsesPaymentMethodLimitExceeded: 'E keni përdorur këtë mënyrë numrin maksimal të herëve për sot.',
  underInvestigation: 'Depozita juaj nuk mund të kryhet, sepse llogaria juaj është nën hetim.',
  suspended: 'Depozita juaj nuk mund të kryhet, sepse llogaria juaj është e pezulluar.',
  credentialsNotVerified: 'Depozita juaj nuk mund të kryhet, sepse llogaria juaj bankare nuk është verifikuar.',
}
