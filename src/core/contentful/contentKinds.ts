/*
 * Names the fixed values that content and app code share, as runtime constants with a type derived
 * from each of the objects. Two patterns are in use: for the `as const` objects the type is the
 * union of the values, while for those built by `members` it is the union of the keys. The lists
 * at the end exist as values only, and a union can be taken from them by indexing with `number`.
 */
import { members } from '@/base/enums/members'

/** Where a link leads. */
export const LinkType = {
  Page: 'page',
  BlogItem: 'blog-item',
  Game: 'game',
  MyBoosts: 'my-boosts',
  FreeSpins: 'my-free-spins',
  Deposit: 'deposit',
  Withdrawal: 'withdrawal',
  ResponsibleGaming: 'responsible-gaming',
  Tab: 'tab',
  External: 'external',
  Help: 'help',
  Locations: 'locations',
  TestLobby: 'test-lobby',
  News: 'news',
  GamesSearch: 'games-search',
  Affiliates: 'affiliates',
  Register: 'register',
  Blogs: 'blogs',
  Missions: 'missions',
  BoosterPacks: 'boosterpacks',
} as const
/**
 * The union of the values, not of the keys: `'my-free-spins'` fits, `'FreeSpins'` does not.
 * Without `as const` above it would widen to `string`.
 */
export type LinkType = (typeof LinkType)[keyof typeof LinkType]

export const PageType = {
  Tabs: 'tabs',
  Vault: 'vault',
  Tournaments: 'tournaments',
  RichText: 'rich-text',
  RichContent: 'rich-content',
  Altenar: 'altenar',
  Club: 'club',
  /** A web page, for players who are logged in. */
  PromotionalCalendar: 'promotional-calendar',
  /** The app's own calendar, for everyone. */
  PromoCalendar: 'promo-calendar',
  Lobby: 'lobby',
  Promotions: 'promotions',
  BoosterPack: 'booster-pack',
} as const
export type PageType = (typeof PageType)[keyof typeof PageType]

/**
 * The type below takes the keys, so a section is written as its name, such as `'HotGames'`.
 */
export const SectionType = members(
  'TopWinnings',
  'LatestWinnings',
  'Tournaments',
  'Blog',
  'BraskoJackpot',
  'VintaroJackpot',
  'ClendroJackpot',
  'Jackpots',
  'SplashQuiz',
  'HotGames',
  'ColdGames',
  'PayoutParadise',
)
export type SectionType = keyof typeof SectionType

export const HeaderVariant = { Default: 'default', RightMenu: 'right-menu', Sidebar: 'sidebar' } as const
export type HeaderVariant = (typeof HeaderVariant)[keyof typeof HeaderVariant]

/** The sections of the promotional calendar. */
export const PromoSection = { Active: 'active', Upcoming: 'upcoming', Other: 'other', Finished: 'finished' } as const
export type PromoSection = (typeof PromoSection)[keyof typeof PromoSection]

/** How far back a list of top wins reaches. */
export const TimeSpan = members(
  'OneWeek',
  'TwoWeeks',
  'OneMonth',
  'TwoMonths',
  'ThreeMonths',
  'SixMonths',
  'OneYear',
  'TwoYears',
  'ThreeYears',
  'AllTime',
)
export type TimeSpan = keyof typeof TimeSpan

/**
 * `as const` keeps the literals and makes the list readonly; without it the elements would be
 * plain strings.
 */
export const imageCardVariants = ['square', 'horizontal', 'vertical'] as const
export const blogSliderLayoutVariants = ['vertical', 'vertical v2', 'horizontal'] as const
export const sportbookBannerVariant = ['vertical', 'horizontal', 'small-horizontal', 'jackpot', 'splash-quiz'] as const
export const locationTypes = ['casino', 'grand casino', 'betshop'] as const
/**
 * The `Navigations` query asks for three of these by literal text: `footer`, `bottom` and
 * `side-menu`. A renamed value has to change there as well.
 */
export const navTypes = ['header', 'side-menu', 'bottom', 'footer', 'top-right'] as const
export const navContexts = ['casino', 'sport'] as const

/** The looks of a game card that a slider's template may name. */
export const gameCardVariants = [
  'square',
  'circle',
  'horizontal',
  'vertical',
  'classic',
  'titled-square',
  'titled-vertical',
  'titled-horizontal',
  'titled-circle',
  'titled-classic',
  'number-square',
  'detailed-square-small',
  'detailed-square-large',
  'spotlight-square',
  'spotlight-vertical',
  'spotlight-horizontal',
  'spotlight-star',
] as const
