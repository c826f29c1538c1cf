export const depositStartedErrorReason = {
  amlLimit: 'Your deposit cannot be processed because of the anti-money-laundering rules.',
  DGOJ: {
    amlLimit: 'You have exceeded the maximum deposit of 150 €. To deposit more, verify your identity <1>here</1>.',
  },
  balanceLimit: 'Your deposit cannot be processed because it would exceed your balance limit.',
  blockedByAuthority: 'Your deposit cannot be processed because it was blocked by the authorities.',
  closedLoopCheckBalance:
    'Your current balance comes from {{lastPaymentMethod}}, which has a closed-loop restriction. Keep depositing with that method or withdraw the money first.',
  closedLoopCheckMethod:
    'This method has a closed-loop restriction and your current balance comes from {{lastPaymentMethod}}. Withdraw the money first or choose a method without this restriction.',
  dailyLimitExceeded: 'Your deposit cannot be processed because it exceeds your daily limit. <0>View your limits</0>',
  generalValidationError: 'Your deposit cannot be processed because some details are not valid.',
  incorrectCredentials: 'Your deposit cannot be processed because the details you entered are not correct.',
  initFailed: 'Your deposit cannot be processed because it could not be started.',
  mainAccountNotConfigured: 'Your deposit cannot be processed because your main bank account is not set.',
  mainAccountNotVerified: 'Your deposit cannot be processed because your main bank account is not verified.',
  maxDailyLimitExceeded: 'Your deposit cannot be processed because it exceeds the maximum daily limit.',
  maxMonthlyLimitExceeded: 'Your deposit cannot be processed because it exceeds the maximum monthly limit.',
  maxWeeklyLimitExceeded: 'Your deposit cannot be processed because it exceeds the maximum weekly limit.',
  minAmount: 'Your deposit cannot be processed because it is below the minimum amount.',
  maxAmount: 'Your deposit cannot be processed because it is above the maximum amount.',
  monthlyLimitExceeded:
    'Your deposit cannot be processed because it exceeds your monthly limit. <0>View your limits</0>',
  paymentMethodDisabled: 'Your deposit cannot be processed because this method is not available.',
  paymentMethodIdMissing: 'Your deposit cannot be processed because no method was chosen.',
  paymentMethodNotFound:
    'Your deposit cannot be processed because the chosen method was not found or is not available.',
  unverifiedAccountLimitExceeded:
    'Your deposit cannot be processed because it exceeds the deposit limit for unverified accounts.',
  voucherUsed: 'Your deposit cannot be processed because this voucher has already been used.',
  voucherExpired: 'Your deposit cannot be processed because this voucher has expired.',
  walletIdMissing: 'Your deposit cannot be processed because the wallet ID is missing.',
  walletVerificationCodeInvalid: 'Your deposit cannot be processed because the verification code is not valid.',
  weeklyLimitExceeded: 'Your deposit cannot be processed because it exceeds your weekly limit. <0>View your limits</0>',
  maxWeeklyFinancialVerificationRequiredExceeded:
    'Your deposit cannot be processed because it exceeds the maximum weekly deposit without financial verification. Verify your financial situation under Verifications in your account settings.',
  dailyNetDepositLimitExceeded: 'Your deposit cannot be processed because it exceeds your daily net deposit limit.',
  weeklyNetDepositLimitExceeded: 'Your deposit cannot be processed because it exceeds your weekly net deposit limit.',
  monthlyNetDepositLimitExceeded: 'Your deposit cannot be processed because it exceeds your monthly net deposit limit.',
  dailyPaymentMethodLimitExceeded:
    'Your deposit cannot be processed because it exceeds the daily limit of this method.',
  weeklyPaymentMethodLimitExceeded:
    'Your deposit cannot be processed because it exceeds the weekly limit of this method.',
  monthlyPaymentMethodLimitExceeded:
    'Your deposit cannot be processed because it exceeds the monthly limit of this method.',
  dailyUsesPaymentMethodLimitExceeded: 'You have used this method the maximum number of times for today.',
  underInvestigation: 'Your deposit cannot be processed because your account is under investigation.',
  suspended: 'Your deposit cannot be processed because your account is suspended.',
  credentialsNotVerified: 'Your deposit cannot be processed because your bank account is not verified.',
} as const
