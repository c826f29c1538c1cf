import type { IconSource } from '@/design-system/icons'
import type { GameV2 } from '@/store/records/games'

export type NavigationContextKind = 'casino' | 'sport'

/** Screens that take nothing, or whose deep link brings values that they do not read. */
type None = undefined | { languageCode?: string }
type Action = () => unknown

export type RootParams = {
  /** A page of the CMS; without it the tabs of the context open. */
  urlIdentifier?: string
  context?: NavigationContextKind
  /** The path name of a tab within the page. */
  tab?: string
  languageCode?: string
  /** What a sportsbook link opens. */
  eventId?: number
  sportId?: number
  championshipIds?: number[]
  champids?: number[]
  categoryIds?: number[]
  page?: string
}

export type PlayGameParams = { studioUrlName: string; gameUrlName: string; mode?: string; languageCode?: string }
export type GameSorting = 'ReleaseDate' | 'Alphabetical' | 'Popularity' | 'ListOrder'

export type SearchGamesParams = {
  searchString?: string
  sorting?: GameSorting
  categories?: string[]
  studios?: string[]
  themes?: string[]
  themesWithTags?: string[]
  gameIds?: number[]
  volatility?: number[]
  filterFeatured?: boolean
  filterNew?: boolean
  filterPopular?: boolean
  filterLive?: boolean
  filterHasJackpot?: boolean
  filterExclusive?: boolean
  betAmountMin?: number
  betAmountMax?: number
  maxMultiplier?: number
  autoFocus?: boolean
}

export type PickerOption<Value = string> = { label: string; value: Value; icon?: IconSource; emoji?: string }
export type PickedFile = { content: string; name: string; type?: string; uri?: string }

export type AlertParams = {
  title: string
  description?: string
  confirmButtonText?: string
  cancelButtonText?: string
  onPressConfirm?: Action
  onPressCancel?: Action
}

type OnboardingStep = { step: number; totalSteps: number; nextRoute?: keyof RootStackParamList }

type EditorialRoutes = {
  HelpOverview: None
  HelpCategory: { path: string; languageCode?: string }
  HelpArticle: { urlIdentifier?: string; id?: string; title?: string }
  BlogOverview: None
  BlogDetails: { blob?: string; id?: string; title?: string; languageCode?: string }
  LocationsOverview: None
  LocationDetails: { id: string; title?: string }
  Hub: None
}

type WebViewRoutes = {
  PlayGame: PlayGameParams
  PlayLobby: { gameStudioUrlName: string; gameLobbyUrlName: string; languageCode?: string }
  PlayTournament: { tournamentId: string; languageCode?: string }
  PromotionalCalendar: { calendarType?: string } | undefined
  Vault: { skin?: string; languageCode?: string } | undefined
  Splash: undefined
  BoosterPack: { skinType?: string } | undefined
  ServiceContract: { serviceContractType: string }
}

type AppSheetRoutes = {
  AutoLogoutFormSheet: { onResetTimer: Action }
  InactivityFormSheet: { onResetTimer: Action }
  GamingSessionSummaryFormSheet: undefined
  GamingSessionLogoutFormSheet: undefined
  LimitOverviewFormSheet: { source: 'logIn' | 'logOut' | 'playGame' }
  GamingSessionFormSheet: { onSuccess?: Action } | undefined
  GameInfoFormSheet: { game: GameV2; hideDemo?: boolean }
  PurchaseLoyaltyItemFormSheet: { shopItemId: string }
  GameMenuOverviewFormSheet: undefined
  GamingSessionSummariesForLoginSessionFormSheet: undefined
  GameMenuDepositAmountFormSheet: { id: string }
  GameMenuDepositMethodFormSheet: undefined
  GameMenuGamesFormSheet: undefined
  PromotionInfoFormSheet: { title: string; description: string; onPressMoreInfo?: Action }
  EligibleGamesFormSheet: {
    contentFilterId?: number | null
    bonusContentFilterId?: number
    cashContentFilterId?: number
    scalingFactorId?: number | null
  }
  SportEventsByContentFilterFormSheet: { contentFilterId?: number | null }
  NotificationsFormSheet: undefined
  PromotionsFormSheet: { nextRoute?: keyof RootStackParamList; totalSteps: number }
  DepositLimitOnboardingFormSheet: OnboardingStep
  DepositMoneyOnboardingFormSheet: OnboardingStep
  DepositMethodOnboardingFormSheet: OnboardingStep & { onPressDepositMethod: (id: string) => unknown }
  LowBalanceDepositFormSheet: undefined
  LimitExceededFormSheet: { limit: 'half' | 'full' }
  NavigationFormSheet: undefined
  AlertFormSheet: AlertParams
  OneClickPaymentInfoFormSheet: { isOneClickActive: boolean }
  PickerFormSheet: {
    options: PickerOption[]
    selectedValue?: string | null
    onValueChange?: (value: string, index: number) => unknown
    searchPlaceholder?: string
  }
  FilePickerFormSheet: { onPickedFile: (file: PickedFile) => unknown }
  GamingSessionOverviewFormSheet:
    | { activeGamingSessionExistsOnDifferentDevice?: boolean; handleGamingSessionTerminationByUser?: Action }
    | undefined
  MicroblinkHelpFormSheet: { onDismiss?: Action } | undefined
  MicroblinkVerifyingFormSheet: undefined
  MicroblinkPhaseFormSheet: { phase: string; onScanAgain?: Action; onDismiss: Action; errorMessages?: string[] }
  MicroblinkDisallowedClassFormSheet: { allowedDocumentTypes: string[]; countryCode: string; onTryAgain: Action }
  MicroblinkDocumentSelectorFormSheet: { allowedDocumentTypes: string[]; countryCode: string; onStart: Action }
}

type SearchRoutes = {
  SearchGames: (SearchGamesParams & { languageCode?: string }) | undefined
  SearchGamesFilterOverviewFormSheet: undefined
  SearchGamesFilterCategoriesFormSheet: undefined
  SearchGamesFilterProvidersFormSheet: undefined
  SearchGamesFilterThemesFormSheet: undefined
  SearchGamesFilterThemesWithTagsFormSheet: undefined
}

type DiagnosticsRoutes = Record<
  | 'Debug'
  | 'AppStorage'
  | 'AuthenticatedStartup'
  | 'BankLogos'
  | 'ConfigurationSettings'
  | 'DesignSystem'
  | 'QueryClient'
  | 'LocalNotifications',
  undefined
>

type ModalRoutes = {
  BankAccountVerificationWithBankStatus: Record<string, unknown> | undefined
  DepositStatus: Record<string, unknown> | undefined
  DepositFormRedirect: Record<string, unknown> | undefined
  FasttrackNotifications: undefined
  NeedsConsent: undefined
  NotAllowedToPlay: Record<string, unknown> | undefined
  PopupNotifications: undefined
  MissionReward: Record<string, unknown> | undefined
  AccountClosed: undefined
  AccountInactive: undefined
  IPBlocked: undefined
  LinkClashingUser: { jwt: string }
  GeoBlocked: undefined
  Maintenance: undefined
  NoInternetConnection: undefined
  UnsubscribeEmail: Record<string, unknown> | undefined
  TooManyRequests: undefined
}

/** Routes of features that are still to come; each feature replaces its line with its own parameters. */
type ComingRoutes = Record<
  | 'TournamentsOverview'
  | 'TournamentDetailsFormSheet'
  | 'TournamentGameRulesFormSheet'
  | 'TournamentRankingFormSheet'
  | 'DepositMethodSelection'
  | 'DepositAmountSelection'
  | 'DepositBonusSelection'
  | 'WithdrawalMethodSelection'
  | 'WithdrawalAmountSelection'
  | 'WithdrawalCompletion'
  | 'PersonalInfoOverview'
  | 'ChangeEmail'
  | 'ChangeUsername'
  | 'ChangePhoneNumber'
  | 'UpdateAddress'
  | 'VerificationsOverview'
  | 'IdentityVerification'
  | 'UploadIdentityVerificationDocuments'
  | 'AddressVerification'
  | 'BankAccountSelection'
  | 'BankAccountVerification'
  | 'BankAccountVerificationWithBank'
  | 'AddBankAccountOptions'
  | 'AddBankAccount'
  | 'ArchiveBankAccount'
  | 'WalletSelection'
  | 'WalletVerification'
  | 'CheckinVerification'
  | 'VeridasVerification'
  | 'MicroblinkVerification'
  | 'FinancialVerification'
  | 'PaymentCredentials'
  | 'PaymentCredentialActions'
  | 'AddPaymentCredential'
  | 'UploadPaymentCredentialDocuments'
  | 'PaymentCredentialDetails'
  | 'ArchivePaymentCredentialFormSheet'
  | 'SettingsOverview'
  | 'Notifications'
  | 'ChangeTheme'
  | 'Password'
  | 'CloseAccount'
  | 'ServiceContracts'
  | 'ServiceContractsHistory'
  | 'CloseAccountInformation'
  | 'CloseAccountConfirmation'
  | 'SocialAccounts'
  | 'CurrentBankAccount'
  | 'CurrentBankAccountConfirmationAlertFormSheet'
  | 'AddMainBankAccount'
  | 'ResponsibleGamingOverview'
  | 'PlayingBreak'
  | 'PlayingBreakConfirmation'
  | 'PlayingBreakConfirmFormSheet'
  | 'PlayingBreakCancellation'
  | 'DepositLimits'
  | 'MultiDepositLimits'
  | 'MultiDepositLimitConfirmationFormSheet'
  | 'MultiDepositLimitResultFormSheet'
  | 'DepositLimitConfirmationFormSheet'
  | 'BalanceLimits'
  | 'SessionLimits'
  | 'NetDepositLimit'
  | 'ResponsibleGamingTest'
  | 'HistoryOverview'
  | 'Transactions'
  | 'Gameplay'
  | 'MyBigWins'
  | 'BoostsOverview'
  | 'BoostWinDetailsScreen'
  | 'BoostsOverviewFormSheet'
  | 'BoostIconsExplanationFormSheet'
  | 'BoostDetailsFormSheet'
  | 'CashbackOverview'
  | 'CashbackOverviewFormSheet'
  | 'CashbackDetailsFormSheet'
  | 'PlaythroughBonusOverview'
  | 'PlaythroughBonusesFormSheet'
  | 'PlaythroughBonusDetailsFormSheet'
  | 'FreeSpinsOverview'
  | 'FreeSpinsFormSheet'
  | 'PromotionBundleOverview'
  | 'PromotionBundleDetails'
  | 'PromoBundleConfirmationFormSheet'
  | 'PromoBundleDeleteFormSheet'
  | 'PromoBundleSuccessFormSheet'
  | 'BoosterPacksOverview'
  | 'Vouchers'
  | 'RedeemVoucherFormSheet'
  | 'MissionsOverview'
  | 'MissionRiveScreen'
  | 'MissionsOverviewFormSheet'
  | 'MissionDetailsFormSheet'
  | 'MissionRiveFormSheet'
  | 'SportPromotionsOverview'
  | 'BoostedAccountDetailsFormSheet'
  | 'PermissionsOverview',
  Record<string, unknown> | undefined
>

export type RootStackParamList = { Root: RootParams | undefined; TestLobby: undefined } & EditorialRoutes &
  WebViewRoutes &
  AppSheetRoutes &
  SearchRoutes &
  DiagnosticsRoutes &
  ModalRoutes &
  ComingRoutes

export type GamesHomeParams = RootParams & { urlIdentifier: string }
type GridParams = { title?: string; params?: Record<string, unknown>; variant?: string; showTitle?: boolean }

/** The stack inside a games tab. */
export type GamesStackParamList = {
  GamesHome: GamesHomeParams
  RecentGamesGrid: { title: string; params?: Record<string, unknown>; variant?: string }
  ProvidersGrid: GridParams | undefined
  CategoriesGrid: GridParams | undefined
  ThemesGrid: GridParams | undefined
  Wins: { params?: Record<string, unknown> } | undefined
  TournamentsOverview: { title?: string } | undefined
} & Pick<RootStackParamList, 'BlogOverview' | 'BlogDetails'>

/** Every place of the app that can be opened by name: the root stack's routes and those inside the games tab. */
export type AppParamList = RootStackParamList & Omit<GamesStackParamList, keyof RootStackParamList>

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppParamList {}
  }
}
