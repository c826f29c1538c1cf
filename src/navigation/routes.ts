import type { NavigationContextKind } from '@/base/NavigationContextKind'
import type { SheetRoutes } from '@/common/sheets/SheetsNavigationStack'
import type { PersonalInfoRoutes } from '@/features/account/PersonalInfoNavigationStack'
import type { BlogRoutes } from '@/features/blog/BlogNavigationStack'
import type { BoosterPacksRoutes } from '@/features/booster-packs/BoosterPacksNavigationStack'
import type { DepositModalsRoutes, DepositRoutes } from '@/features/deposit/DepositNavigationStack'
import type { GameGridsRoutes } from '@/features/games/grids/GameGridsNavigationStack'
import type { GamesHomeRoutes } from '@/features/games/home/GamesHomeNavigationStack'
import type { SearchGamesRoutes } from '@/features/games/search/SearchGamesNavigationStack'
import type { GameSheetsRoutes } from '@/features/games/sheets/GameSheetsNavigationStack'
import type { TestLobbyRoutes } from '@/features/games/test-lobby/TestLobbyNavigationStack'
import type { WinsRoutes } from '@/features/games/wins/WinsNavigationStack'
import type { HelpRoutes } from '@/features/help/HelpNavigationStack'
import type { HistoryRoutes } from '@/features/history/HistoryNavigationStack'
import type { HubRoutes } from '@/features/hub/HubNavigationStack'
import type { LocationsRoutes } from '@/features/locations/LocationsNavigationStack'
import type { LoyaltyRoutes, LoyaltySheetRoutes } from '@/features/loyalty/LoyaltyNavigationStack'
import type { MissionModalsRoutes, MissionsRoutes } from '@/features/missions/MissionsNavigationStack'
import type {
  AnonymousModalsRoutes,
  AuthenticatedModalsRoutes,
  UnauthenticatedModalsRoutes,
} from '@/features/modals/ModalsNavigationStacks'
import type {
  NotificationModalsRoutes,
  NotificationsRoutes,
} from '@/features/notifications/NotificationsNavigationStack'
import type { GameMenuRoutes } from '@/features/play/menu/GameMenuNavigationStack'
import type { WebViewsRoutes } from '@/features/play/WebViewsNavigationStack'
import type { PromoRoutes } from '@/features/promotions-tab/PromoNavigationStack'
import type { BoostsRoutes } from '@/features/promotions/boosts/BoostsNavigationStack'
import type { PromotionBundleRoutes } from '@/features/promotions/bundles/PromotionBundleNavigationStack'
import type { CashbackRoutes } from '@/features/promotions/cashbacks/CashbackNavigationStack'
import type { FreeSpinsRoutes } from '@/features/promotions/free-spins/FreeSpinsNavigationStack'
import type { PermissionsRoutes } from '@/features/promotions/permissions/PermissionsNavigationStack'
import type { PlaythroughBonusRoutes } from '@/features/promotions/playthrough-bonuses/PlaythroughBonusNavigationStack'
import type { SportPromotionsRoutes } from '@/features/promotions/sports/SportPromotionsNavigationStack'
import type { VouchersRoutes } from '@/features/promotions/vouchers/VouchersNavigationStack'
import type { ResponsibleGamingRoutes } from '@/features/responsible-gaming/ResponsibleGamingNavigationStack'
import type { SettingsRoutes } from '@/features/settings/SettingsNavigationStack'
import type { SportsbookRoutes, SportsbookSheetRoutes } from '@/features/sportsbook/SportsbookNavigationStack'
import type { TournamentSheetRoutes, TournamentsRoutes } from '@/features/tournaments/TournamentsNavigationStack'
import type { ScanSheetsRoutes } from '@/features/verification/scan/ScanSheetsNavigationStack'
import type { VerificationRoutes } from '@/features/verification/VerificationNavigationStack'
import type { WithdrawalRoutes } from '@/features/withdrawal/WithdrawalNavigationStack'
import type { DiagnosticsRoutes } from './diagnostics/DebugNavigationStack'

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

type PageParams = { urlIdentifier: string }

export type RootRoutes = {
  Root: RootParams | undefined
  MissingPage: undefined
  NavigationFormSheet: undefined
}

/** The stacks of single pages. */
type PageRoutes = { RichContent: PageParams; RichText: PageParams }

declare global {
  namespace ReactNavigation {
    interface RootParamList
      extends
        RootRoutes,
        PageRoutes,
        SheetRoutes,
        BlogRoutes,
        BoosterPacksRoutes,
        BoostsRoutes,
        CashbackRoutes,
        DepositModalsRoutes,
        DepositRoutes,
        DiagnosticsRoutes,
        FreeSpinsRoutes,
        GameGridsRoutes,
        GameMenuRoutes,
        GameSheetsRoutes,
        GamesHomeRoutes,
        HelpRoutes,
        HistoryRoutes,
        HubRoutes,
        LocationsRoutes,
        LoyaltyRoutes,
        LoyaltySheetRoutes,
        MissionModalsRoutes,
        MissionsRoutes,
        AnonymousModalsRoutes,
        AuthenticatedModalsRoutes,
        UnauthenticatedModalsRoutes,
        NotificationModalsRoutes,
        NotificationsRoutes,
        PermissionsRoutes,
        PersonalInfoRoutes,
        PlaythroughBonusRoutes,
        PromoRoutes,
        PromotionBundleRoutes,
        ResponsibleGamingRoutes,
        ScanSheetsRoutes,
        SearchGamesRoutes,
        SettingsRoutes,
        SportPromotionsRoutes,
        SportsbookRoutes,
        SportsbookSheetRoutes,
        TestLobbyRoutes,
        TournamentSheetRoutes,
        TournamentsRoutes,
        VerificationRoutes,
        VouchersRoutes,
        WebViewsRoutes,
        WinsRoutes,
        WithdrawalRoutes {}
  }
}
