/*
 * Decides which Contentful entries the app can use, and narrows their types along the way. Small
 * factories make the guards: isOfKind compares __typename, isSectionOf the section type and
 * isPageOf the page type. Other guards check that the required fields are filled, mostly so that
 * the code behind them need not test for null again. The closing functions pick a page or banners
 * out of an entry with the same rules. Nearly all accept null and undefined, since Contentful can
 * deliver both lists with gaps and empty fields.
 */
import { gameCardVariants, LinkType, locationTypes, navContexts, navTypes, PageType, SectionType } from './contentKinds'
import type { LinkItemFragment } from './documents/shared'
import type { SportbookBannerFragment } from './documents/sliders'

type Missing = null | undefined
/**
 * The field is optional for the compiler, but a query has to select __typename: without it no kind
 * matches, and Extract narrows the entry to never.
 */
type Entry = { __typename?: string }

/** Tells the entries of a list apart; a missing one is of no kind. */
const isOfKind =
  <Name extends string>(name: Name) =>
  <Any extends Entry>(entry: Any | Missing): entry is Extract<Any, { __typename: Name }> =>
    entry?.__typename === name

/**
 * The first call fixes the name and returns the guard, which can be given straight to filter and
 * then also drops null from the element type.
 */
export const isLinkItem = isOfKind('LinkItem')
export const isCallToAction = isOfKind('CallToAction')

export const isSlidersLayout = isOfKind('SlidersLayout')
export const isGamesLayout = isOfKind('GamesLayout')
export const isCategoriesLayout = isOfKind('CategoriesLayout')
export const isProvidersLayout = isOfKind('ProvidersLayout')
export const isThemesLayout = isOfKind('ThemesLayout')
export const isLobbiesLayout = isOfKind('LobbiesLayout')

export const isGamesSlider = isOfKind('GamesSlider')
export const isRecentWinsSlider = isOfKind('RecentWinsSlider')
export const isTopWinsSlider = isOfKind('TopWinsSlider')
export const isBlogSlider = isOfKind('BlogSlider')
export const isProvidersSlider = isOfKind('ProvidersSlider')
export const isCategoriesSlider = isOfKind('CategoriesSlider')
export const isThemesSlider = isOfKind('ThemesSlider')
export const isAltenarSlider = isOfKind('AltenarSlider')
export const isTournamentsSlider = isOfKind('TournamentsSlider')
export const isSection = isOfKind('Section')
export const isGameHighlightSection = isOfKind('GameHighlightSection')

export const isAssetReference = isOfKind('AssetReference')
export const isColumns = isOfKind('Columns')
export const isCustomRichText = isOfKind('CustomRichText')
export const isHelpAccordion = isOfKind('HelpAccordion')
export const isItemTextPair = isOfKind('ItemTextPair')
export const isPromotionFeatureInfoItem = isOfKind('PromotionFeatureInfoItem')
export const isSectionItem = isOfKind('SectionItem')
export const isLimitsSection = isOfKind('LimitsSection')

export const isSportbookBanner = isOfKind('SportbookBanner')

/**
 * Answers with a plain boolean and narrows nothing. It takes the entry apart at once, so unlike
 * the other guards it must not be given null. A type that is null or unknown matches none of the
 * names.
 */
const isSectionOf =
  (...types: SectionType[]) =>
  ({ type }: { type?: string | null }) =>
    types.some(each => each === type)

export const isTopWinningsSection = isSectionOf(SectionType.TopWinnings)
export const isLatestWinningsSection = isSectionOf(SectionType.LatestWinnings)
export const isTournamentsSection = isSectionOf(SectionType.Tournaments)
export const isBlogSection = isSectionOf(SectionType.Blog)
/**
 * Three section types share this guard; the several-jackpot type 'Jackpots' is not among them and
 * has its own guard below.
 */
export const isJackpotSection = isSectionOf('BraskoJackpot', 'VintaroJackpot', 'ClendroJackpot')
/** The board of several jackpots. */
export const isJackpotsSection = isSectionOf(SectionType.Jackpots)
export const isSplashQuizSection = isSectionOf(SectionType.SplashQuiz)
export const isGameRankingSection = isSectionOf('HotGames', 'ColdGames', 'PayoutParadise')

/**
 * A missing page gives undefined, which equals no page type, so the answer is false.
 */
const isPageOf = (type: PageType) => (page: { pageType?: string | null } | Missing) => page?.pageType === type

export const isTabsPage = isPageOf(PageType.Tabs)
export const isVaultPage = isPageOf(PageType.Vault)
export const isPromotionsPage = isPageOf(PageType.Promotions)
export const isPromoCalendarPage = isPageOf(PageType.PromoCalendar)

/**
 * An empty id counts as missing. Only null and undefined leave the type; the id itself stays
 * nullable for the compiler.
 */
const hasId = <Any extends { sys?: { id?: string | null } | null }>(entry: Any | Missing): entry is Any =>
  !!entry?.sys?.id

/**
 * These three are one function under different names. They tell whether an entry is there, not of
 * which kind it is, so they can't sort a mixed list.
 */
export const isSystemMessage = hasId
export const isHelpPageArticle = hasId
export const isNewsContent = hasId

type Address = { url?: string | null }
type BannerPictures = { image?: Address | null; mobileImage?: Address | null; rive?: Address | null }
type WithAddress = { url: string }

/**
 * Only the type of the url is tested, so an empty text counts as an address as well.
 */
const hasAddress = (asset: Address | Missing) => typeof asset?.url === 'string'

/**
 * Both pictures are required. The rive animation may be missing, but one that is there without an
 * address makes the whole banner fail: { url: null } is refused where null is accepted.
 */
export const isBanner = <Any extends BannerPictures>(
  banner: Any | Missing,
): banner is Any & { image: WithAddress; mobileImage: WithAddress; rive?: WithAddress | null } =>
  !!banner && hasAddress(banner.image) && hasAddress(banner.mobileImage) && (!banner.rive || hasAddress(banner.rive))

/**
 * Looks for the key, not for its value, so a configuration whose variant is null still passes. The
 * query has to go on selecting this field.
 */
export const isConfigurationCollectionItem = <Any extends object>(entry: Any | Missing): entry is Any =>
  !!entry && 'globalSearchCardVariant' in entry

/**
 * The cast only satisfies the signature of includes; the comparison is strict, so null or a number
 * is simply not found.
 */
const isOneOf = <Text extends string>(texts: readonly Text[], text: unknown): text is Text =>
  texts.includes(text as Text)

type Hall = { gamblingHallId?: string | null; name?: string | null; type?: string | null }

/**
 * Id and name must not be empty, and the type must match an entry of locationTypes to the letter.
 * Behind the guard all three are known to be filled.
 */
export const isGamblingHall = <Any extends Hall>(
  hall: Any | Missing,
): hall is Any & { gamblingHallId: string; name: string; type: (typeof locationTypes)[number] } =>
  !!hall?.gamblingHallId && !!hall.name && isOneOf(locationTypes, hall.type)

type Navigation = {
  /**
   * Has to be one of navTypes: 'bottom' is, 'middle' is not.
   */
  type?: string | null
  /**
   * An empty list passes, because every holds for no elements, but a missing list doesn't. A
   * single unknown or null context refuses the whole menu.
   */
  context?: (string | null)[] | null
  /**
   * The items may contain null, and one that isn't null is enough.
   */
  navigationItemsCollection?: { items: readonly unknown[] } | null
}

/** An empty menu counts as a missing one. */
export const isNavigationCollectionItem = <Any extends Navigation>(
  navigation: Any | Missing,
): navigation is Any & { type: (typeof navTypes)[number]; context: (typeof navContexts)[number][] } =>
  !!navigation?.context &&
  !!navigation.navigationItemsCollection?.items.some(item => item !== null) &&
  isOneOf(navTypes, navigation.type) &&
  navigation.context.every(context => isOneOf(navContexts, context))

/**
 * Written as constants so that the names can serve as keys in the type below. They must match the
 * fields of the configuration exactly, including the small j in abovejackpotVariant.
 */
const placements = [
  'topCenterVariant',
  'aboveHighlightsVariant',
  'belowHighlightsVariant',
  'aboveQuenliftVariant',
  'abovePopularVariant',
  'abovejackpotVariant',
] as const

/**
 * One filled placement is enough, and the others may still be null, so callers must go on testing
 * each variant they use.
 */
export const isSportbookBanners = <Any extends Partial<Record<(typeof placements)[number], string | null>>>(
  configuration: Any | Missing,
): configuration is Any => placements.some(placement => configuration?.[placement])

/**
 * Compares with null and undefined rather than testing for truth, so it removes just the gaps from
 * a list.
 */
export const isTab = <Any>(tab: Any | Missing): tab is Any => tab !== null && tab !== undefined

/** A template that names a card this version can't draw hides its slider; without a template all cards are square. */
export const isSupportedGamesTemplate = (template: (string | null)[] | Missing) =>
  !template || template.every(variant => !variant || isOneOf(gameCardVariants, variant))

/** The page that a link leads to. An editor who changes the kind of a link leaves its old page in the entry. */
export const getLinkedPage = (link: LinkItemFragment | Missing) =>
  link?.linkType === LinkType.Page ? link.page : undefined

/**
 * The two fields that LinkItemFragment selects for both pages of a tab, so either can be returned
 * in place of the other.
 */
type PageReference = { urlIdentifier: string | null; context: string | null }
type TabWithPage = {
  page?: PageReference | null
  /**
   * The query asks for one page at most. With an empty list, getTabPage returns undefined.
   */
  linkedFrom?: { pageCollection?: { items: (PageReference | null)[] } | null } | null
}

/** The page a tab belongs to: its own, else the first one that links to it. */
export const getTabPage = (tab: TabWithPage | Missing) => tab?.page ?? tab?.linkedFrom?.pageCollection?.items[0]

/**
 * A missing collection gives an empty list, and gaps are dropped with entries of another kind.
 * Each call returns a new array, so its identity can't be used to detect a change.
 */
export const getSportbookBannersFromSlider = (
  collection: { items?: (SportbookBannerFragment | null)[] | null } | Missing,
) => collection?.items?.filter(isSportbookBanner) ?? []
