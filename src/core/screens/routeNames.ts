import type { AppParamList } from '@/core/screens/AppStack'

type RouteName = keyof AppParamList

/** Lets the compiler check that a list holds nothing but routes of the root stack. */
export const defineExhaustiveRouteNames =
  () =>
  <const Names extends readonly RouteName[]>(names: Names) =>
    names

const define = defineExhaustiveRouteNames()

export const WEB_VIEWS_ROUTE_NAMES = define([
  'PlayGame',
  'PlayLobby',
  'PlayTournament',
  'PromotionalCalendar',
  'Vault',
  'Splash',
  'BoosterPack',
  'ServiceContract',
])
/** What takes bets. */
export const PLAY_ROUTE_NAMES = define(['PlayGame', 'PlayLobby', 'PlayTournament'])
export const ANONYMOUS_MODAL_ROUTE_NAMES = define([
  'GeoBlocked',
  'Maintenance',
  'NoInternetConnection',
  'TooManyRequests',
  'UnsubscribeEmail',
])
export const AUTHENTICATED_MODAL_ROUTE_NAMES = define([
  'BankAccountVerificationWithBankStatus',
  'DepositStatus',
  'DepositFormRedirect',
  'FasttrackNotifications',
  'NeedsConsent',
  'NotAllowedToPlay',
  'PopupNotifications',
  'MissionReward',
])
export const UNAUTHENTICATED_MODAL_ROUTE_NAMES = define([
  'AccountClosed',
  'AccountInactive',
  'IPBlocked',
  'LinkClashingUser',
])
/** As long as one of these is open, the app is closed to the player. */
export const BLOCKING_ROUTE_NAMES = define([
  'GeoBlocked',
  'Maintenance',
  'NeedsConsent',
  'NoInternetConnection',
  'TooManyRequests',
])
/** Where the player proves something, often with the camera or on an outside page. */
export const VERIFICATION_ROUTE_NAMES = define([
  'AddBankAccount',
  'AddPaymentCredential',
  'AddressVerification',
  'BankAccountVerification',
  'BankAccountVerificationWithBank',
  'CheckinVerification',
  'FinancialVerification',
  'IdentityVerification',
  'MicroblinkVerification',
  'UploadIdentityVerificationDocuments',
  'UploadPaymentCredentialDocuments',
  'VeridasVerification',
  'WalletVerification',
])
/**
 * Outside pages that take a payment or a proof, and the screen that says how a payment ended. If one of them is closed
 * too early, its result is lost.
 */
const PAYMENT_PAGE_ROUTE_NAMES = define([
  'BankAccountVerificationWithBank',
  'CheckinVerification',
  'DepositFormRedirect',
  'DepositStatus',
  'VeridasVerification',
])
export const DEPOSIT_ROUTE_NAMES = define(['DepositMethodSelection', 'DepositAmountSelection', 'DepositBonusSelection'])
export const WITHDRAWAL_ROUTE_NAMES = define([
  'WithdrawalMethodSelection',
  'WithdrawalAmountSelection',
  'WithdrawalCompletion',
])
export const DEPOSIT_FORM_SHEET_ROUTE_NAMES = define([
  'GameMenuDepositMethodFormSheet',
  'GameMenuDepositAmountFormSheet',
  'LowBalanceDepositFormSheet',
])
/** Where a player looks for help, or for control of what he spends. */
export const HELP_ROUTE_NAMES = define([
  'BalanceLimits',
  'CloseAccount',
  'CloseAccountConfirmation',
  'CloseAccountInformation',
  'DepositLimits',
  'Gameplay',
  'HelpArticle',
  'HelpCategory',
  'HelpOverview',
  'HistoryOverview',
  'MultiDepositLimits',
  'MyBigWins',
  'NetDepositLimit',
  'Notifications',
  'PermissionsOverview',
  'PlayingBreak',
  'PlayingBreakCancellation',
  'PlayingBreakConfirmation',
  'ResponsibleGamingOverview',
  'ResponsibleGamingTest',
  'SessionLimits',
  'Transactions',
])
/** Sheets of the law, which open by themselves, also while the player waits for what he has pressed. */
export const NOTICE_ROUTE_NAMES: readonly string[] = define([
  'GamingSessionSummariesForLoginSessionFormSheet',
  'GamingSessionSummaryFormSheet',
  'InactivityFormSheet',
  'LimitExceededFormSheet',
  'LimitOverviewFormSheet',
])
/** The sheets that visitors open too. All others belong to a player. */
export const PUBLIC_SHEET_ROUTE_NAMES = define([
  'EligibleGamesFormSheet',
  'GameInfoFormSheet',
  'NavigationFormSheet',
  'SearchGamesFilterCategoriesFormSheet',
  'SearchGamesFilterOverviewFormSheet',
  'SearchGamesFilterProvidersFormSheet',
  'SearchGamesFilterThemesFormSheet',
  'SearchGamesFilterThemesWithTagsFormSheet',
  'SportEventsByContentFilterFormSheet',
  'TournamentDetailsFormSheet',
  'TournamentGameRulesFormSheet',
  'TournamentRankingFormSheet',
])
/** Screens that hold what a player has entered or chosen before. The next one must neither see nor send it. */
export const LAST_STEP_ROUTE_NAMES = define([
  'ArchiveBankAccount',
  'BankAccountVerification',
  'CloseAccountConfirmation',
  'PlayingBreakConfirmation',
  'ResponsibleGamingTest',
  'WalletVerification',
  'WithdrawalCompletion',
])
/** In the order in which a new player meets them. */
export const ONBOARDING_ROUTES = define([
  'PromotionsFormSheet',
  'DepositLimitOnboardingFormSheet',
  'DepositMoneyOnboardingFormSheet',
  'DepositMethodOnboardingFormSheet',
])

/** Whether something is being paid or proved there. The screen that says how a payment ended knows when it is over. */
export const isPaymentPage = ({ name, params }: { name: string; params?: { hasEnded?: unknown } }) =>
  (PAYMENT_PAGE_ROUTE_NAMES as readonly string[]).includes(name) && params?.hasEnded !== true

/** Whether any of these routes is open, on top or below others. */
export const hasRouteOf = (routes: readonly { name: string }[] | undefined, names: readonly string[]) =>
  !!routes?.some(({ name }) => names.includes(name))
