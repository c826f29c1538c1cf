import type { PickedFile } from '@/common/files/PickedFile'
import type { IconSource } from '@/design-system/icons'
import type { GameV2 } from '@/store/records/games'
import type { UserNotification } from '@/store/records/notifications'
import type { ComingRoute } from './comingRoutes'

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
type GameSorting = 'ReleaseDate' | 'Alphabetical' | 'Popularity' | 'ListOrder'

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
export type { PickedFile }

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
  HelpArticle: { articleId: string; title?: string }
  BlogOverview: { variant?: string; languageCode?: string } | undefined
  BlogDetails: { blob?: string; id?: string; title?: string; variant?: string; languageCode?: string }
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

export type AppSheetRoutes = {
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
  /** Already marked as read. */
  PopupNotifications: UserNotification[]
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

type GridParams = {
  title?: string
  params?: object
  variant?: string | null
  showTitle?: boolean
  /** Of links, which know no `params`. */
  isLive?: boolean
}

/** These open in the games tab; their links open them above the tabs. */
type GridRoutes = {
  ProvidersGrid: GridParams | undefined
  CategoriesGrid: GridParams | undefined
  ThemesGrid: GridParams | undefined
  Wins: { params?: Record<string, unknown> } | undefined
}

type PageParams = { urlIdentifier: string }
/** The stacks of single pages. */
type PageRoutes = { RichContent: PageParams; RichText: PageParams }

type KnownRoutes = { Root: RootParams | undefined; TestLobby: undefined } & EditorialRoutes &
  WebViewRoutes &
  AppSheetRoutes &
  SearchRoutes &
  GridRoutes &
  DiagnosticsRoutes &
  ModalRoutes & { TournamentsOverview: { title?: string } | undefined }

/** Routes of features still to come take anything; each feature gives its own parameters here. */
type ComingRoutes = Record<Exclude<ComingRoute, keyof (KnownRoutes & PageRoutes)>, Record<string, unknown> | undefined>

export type RootStackParamList = KnownRoutes & ComingRoutes

export type GamesHomeParams = RootParams & { urlIdentifier: string }

/** The stack inside a games tab. */
export type GamesStackParamList = {
  GamesHome: GamesHomeParams
  RecentGamesGrid: { title: string; params?: object; variant?: string | null }
} & GridRoutes &
  Pick<KnownRoutes, 'BlogOverview' | 'BlogDetails' | 'TournamentsOverview'>

/** Every place of the app that can be opened by name: the root stack's routes and those that only stacks in tabs have. */
export type AppParamList = RootStackParamList & Omit<GamesStackParamList, keyof RootStackParamList> & PageRoutes

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppParamList {}
  }
}
