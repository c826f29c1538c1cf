/*
 * Names the states, methods, reasons and transaction kinds that deposits, withdrawals and stored
 * payment credentials are described with. Each list goes to `members` once, and the type beneath
 * it takes the keys of the object that comes back, so a name added to a call reaches the value and
 * the type together. Value and type share one identifier, which lets a single import serve both.
 * The lists are independent of one another: where two of them hold similar names, only the exact
 * spelling decides whether they match.
 */
import { members } from './members'

/**
 * `BCMC-Mobile` and `BCMC-WIP` contain a hyphen, so they need bracket access, as in
 * `EPaymentMethod['BCMC-Mobile']`. The spelling here is `Paypal`, as in EWithdrawalMethod, while
 * EPaymentCredentialType has `PayPal`: comparing the two directly does not match.
 */
export const EPaymentMethod = members(
  'Voucher',
  'Skrill',
  'Neteller',
  'Paypal',
  'BCMC',
  'BCMC-Mobile',
  'Trustly',
  'ING',
  'Belfius',
  'Visa',
  'Mastercard',
  'Maestro',
  'CB',
  'Sofort',
  'PaysafeCard',
  'NeoSurf',
  'IDeal',
  'RapidTransfer',
  'QRCode',
  'Cash',
  'BankTransfer',
  'InstantWithdrawal',
  'BCMC-WIP',
  'Mock',
  'Bizum',
  'CreditCard',
  'GooglePay',
  'ApplePay',
)
export type EPaymentMethod = keyof typeof EPaymentMethod

export const EPaymentProvider = members('Unknown')
export type EPaymentProvider = keyof typeof EPaymentProvider

export const EDeviceChannel = members('App')
export type EDeviceChannel = keyof typeof EDeviceChannel

export const ERequiredField = members('Code', 'UsePreviousCard', 'VerificationCode', 'WalletId')
export type ERequiredField = keyof typeof ERequiredField

export const ERedirectionType = members('FormRedirect')
export type ERedirectionType = keyof typeof ERedirectionType

export const EDepositStatus = members('Cancelled', 'Done', 'Failed', 'Refused')
export type EDepositStatus = keyof typeof EDepositStatus

/**
 * `None` is a member, so a reason that is present does not by itself mean a failure; compare with
 * `None` instead of testing for truthiness. The closed loop reason is `ClosedLoop` here but
 * `ClosedLoopCheck` in the "not allowed" and "started error" lists.
 */
export const EDepositFailureReason = members(
  'None',
  'Unknown',
  'ClosedLoop',
  'UnverifiedIban',
  'UnverifiedWallet',
  'UnverifiedIdentity',
  'WalletAlreadyInUse',
  'NotMainWallet',
  'NotMainIban',
  'AuthorizationFailed',
  'ProcessingFailed',
  'DepositLimitExceeded',
  'BalanceLimitExceeded',
  'Expired',
  'InitFailed',
  'FailedFromBackOffice',
  'SuspiciousActivity',
  'AmlLimitExceeded',
  'NetDepositLimitExceeded',
  'InsufficientFunds',
  'DifferentCardHolderName',
  'CredentialBlocked',
  'DifferentDateOfBirth',
)
export type EDepositFailureReason = keyof typeof EDepositFailureReason

export const EDepositNotAllowedReason = members(
  'ClosedLoopCheck',
  'MainAccountNotConfigured',
  'DailyUsesPaymentMethodLimitExceeded',
  'MainAccountNotVerified',
)
export type EDepositNotAllowedReason = keyof typeof EDepositNotAllowedReason

export const EDepositStartedErrorReason = members('ClosedLoopCheck')
export type EDepositStartedErrorReason = keyof typeof EDepositStartedErrorReason

/**
 * Not a subset of EPaymentMethod: `BankAccount`, `Casino` and `TrueLayer` are absent there, so a
 * withdrawal method cannot simply be passed where a payment method is expected.
 */
export const EWithdrawalMethod = members(
  'BankAccount',
  'Casino',
  'TrueLayer',
  'Neteller',
  'Paypal',
  'Skrill',
  'Trustly',
  'CreditCard',
  'Mock',
)
export type EWithdrawalMethod = keyof typeof EWithdrawalMethod

export const EWithdrawalNotAllowedReason = members('ClosedLoopCheck')
export type EWithdrawalNotAllowedReason = keyof typeof EWithdrawalNotAllowedReason

export const EWithdrawalStartedErrorReason = members('ClosedLoopCheck')
export type EWithdrawalStartedErrorReason = keyof typeof EWithdrawalStartedErrorReason

export const EPaymentCredentialType = members(
  'CreditCard',
  'BankAccount',
  'Skrill',
  'Neteller',
  'PayPal',
  'PaysafeCard',
  'RapidTransfer',
)
export type EPaymentCredentialType = keyof typeof EPaymentCredentialType

export const EPaymentCredentialIdentifierType = members('Iban', 'WalletEmail', 'WalletId', 'CardNumber')
export type EPaymentCredentialIdentifierType = keyof typeof EPaymentCredentialIdentifierType

export const EPaymentCredentialActions = members(
  'AddPaymentCredential',
  'ArchivePaymentCredential',
  'AutomaticSystemVerification',
  'SetMainPaymentCredential',
  'UploadDocuments',
)
export type EPaymentCredentialActions = keyof typeof EPaymentCredentialActions

/**
 * Reversals and corrections have names of their own, such as `RefundBet`, `UndoBet` and
 * `CancelledWithdrawal`, so filtering on `Bet` or `Withdrawal` alone leaves them out. Word order
 * varies too: `ManualCreditCash` but `ManualCashDebit`, so names should not be built from parts.
 */
export const ETxType = members(
  'Unknown',
  'Win',
  'Voucher',
  'Promo',
  'Deposit',
  'Withdrawal',
  'RefundCash',
  'RefundPromo',
  'DonationCash',
  'DonationPoints',
  'DepositPromo',
  'RegistrationPromo',
  'CancelledWithdrawal',
  'BirthdayPromo',
  'ZentpointsToPromo',
  'TransferFromAccount',
  'TransferToAccount',
  'ManualDebitPromo',
  'ManualCreditCash',
  'RevokedPromo',
  'CancelledRevokedPromo',
  'CasinoReferralPayout',
  'PromoToCash',
  'RefundRiskFreeBet',
  'UndoBet',
  'UndoWin',
  'PromotionActivated',
  'PromotionDeactivated',
  'TournamentRegister',
  'TournamentPayout',
  'GameCorrectionDebit',
  'PromoToCashCorrection',
  'GameProviderCampaignPayout',
  'FreeSpinsWinningsPayout',
  'TournamentUndoRegister',
  'VoucherRedeemed',
  'Bet',
  'Gift',
  'CancelledSportsBetReserve',
  'RemainingSportsBetReserve',
  'SportsBettingCorrection',
  'TournamentPurchase',
  'GameCorrectionCredit',
  'CreditsExpired',
  'VoucherReward',
  'TransferToVoucher',
  'DebitBalanceLimitExceeded',
  'StakeDecrease',
  'Cashout',
  'PartialCashout',
  'RefundBet',
  'OperatorJackpotCredit',
  'BoostedWin',
  'ExtraWin',
  'VaultPayout',
  'ManualCashDebit',
  'CashbackWin',
)
export type ETxType = keyof typeof ETxType
