/*
 * Reads pages with their tabs, rich text and promotions. `PageFragment` is the common core: the
 * plain page query asks for nothing else, and the two promotion queries add fields beside it.
 * `TabFragment` serves both as a part of a page and as the whole result when a single tab is read
 * by its path. Because `graphql` joins the texts as the module loads, each fragment must be
 * declared above the ones that list it.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import {
  CategoriesLayoutFragment,
  GamesLayoutFragment,
  LobbiesLayoutFragment,
  ProvidersLayoutFragment,
  SlidersLayoutFragment,
  ThemesLayoutFragment,
} from './layouts'
import {
  AssetFragment,
  AssetReferenceFragment,
  CallToActionFragment,
  HelpAccordionFragment,
  LinkItemFragment,
  TagFragment,
} from './shared'

/**
 * A tab has one layout, and its `__typename` says which of the six shapes it has. The sliders
 * layout alone can bring 30 entries, which makes this the heaviest part of a page.
 */
export const TabFragment = graphql(
  `
    fragment TabFragment on Tab {
      label
      pathName
      activeIcon {
        ...AssetFragment
      }
      inactiveIcon {
        ...AssetFragment
      }
      layout {
        __typename
        ... on SlidersLayout {
          ...SlidersLayoutFragment
        }
        ... on GamesLayout {
          ...GamesLayoutFragment
        }
        ... on CategoriesLayout {
          ...CategoriesLayoutFragment
        }
        ... on ProvidersLayout {
          ...ProvidersLayoutFragment
        }
        ... on ThemesLayout {
          ...ThemesLayoutFragment
        }
        ... on LobbiesLayout {
          ...LobbiesLayoutFragment
        }
      }
    }
  `,
  [
    AssetFragment,
    SlidersLayoutFragment,
    GamesLayoutFragment,
    CategoriesLayoutFragment,
    ProvidersLayoutFragment,
    ThemesLayoutFragment,
    LobbiesLayoutFragment,
  ],
)
export type TabFragment = ResultOf<typeof TabFragment>

/**
 * The selection matches the one for news content, but on another schema type, and a fragment is
 * bound to its type. A new kind of embedded entry therefore has to be added in both places.
 */
const PageRichTextFragment = graphql(
  `
    fragment PageRichTextFragment on PageRichText {
      json
      links {
        entries {
          block {
            sys {
              id
            }
            __typename
            ... on HelpAccordion {
              ...HelpAccordionFragment
            }
            ... on CallToAction {
              ...CallToActionFragment
            }
            ... on AssetReference {
              ...AssetReferenceFragment
            }
          }
        }
        assets {
          block {
            ...AssetFragment
          }
        }
      }
    }
  `,
  [HelpAccordionFragment, CallToActionFragment, AssetReferenceFragment, AssetFragment],
)

const ClubConfigurationFragment = graphql(
  `
    fragment ClubConfigurationFragment on ClubConfiguration {
      clubText
      sys {
        id
      }
      clubImage {
        ...AssetFragment
      }
    }
  `,
  [AssetFragment],
)

/**
 * Banner profiles come as ids only, which is what the `BannerProfiles` query takes as
 * `$profileIds` for its separate read. Up to 10 tabs with up to 30 sliders each allow 300 sliders
 * for one page, so raising either limit multiplies the size of the answer.
 */
export const PageFragment = graphql(
  `
    fragment PageFragment on Page {
      label
      pageType
      urlIdentifier
      context
      bannerProfilesCollection(where: { sys: { id_exists: true } }) {
        items {
          sys {
            id
          }
        }
      }
      isLive
      tabsCollection(limit: 10, where: { sys: { id_exists: true } }) {
        items {
          ...TabFragment
        }
      }
      richText {
        ...PageRichTextFragment
      }
      leftLogo {
        ...AssetFragment
      }
      skin
      gameLobbyUrlName
      gameStudioUrlName
      altenarConfiguration
      calendarType
      skinType
      clubContent {
        ...ClubConfigurationFragment
      }
    }
  `,
  [TabFragment, PageRichTextFragment, AssetFragment, ClubConfigurationFragment],
)
export type PageFragment = ResultOf<typeof PageFragment>

/**
 * The schedule comes as stored, in `scheduleType`, the times, days and dates; no condition on them
 * is set in the queries, so promotions outside their period arrive too and have to be told apart
 * by the reader.
 */
export const PromotionItemFragment = graphql(
  `
    fragment PromotionItemFragment on PromotionItem {
      sys {
        id
      }
      title
      description
      button
      image {
        ...AssetFragment
      }
      link(where: { sys: { id_exists: true } }) {
        ...LinkItemFragment
      }
      platform
      loyaltyRanks
      showBeforeFirstDeposit
      scheduleType
      startTime
      endTime
      daysOfWeek
      date
      validFrom
      validTo
      calendarSection
      recurrenceLabel
      tagsCollection(limit: 20, where: { sys: { id_exists: true } }) {
        items {
          ...TagFragment
        }
      }
    }
  `,
  [AssetFragment, LinkItemFragment, TagFragment],
)
export type PromotionItemFragment = ResultOf<typeof PromotionItemFragment>

/**
 * A variable left out drops its condition, so a page can be found by `pageType` alone. `fetcher`
 * sends the variables through `JSON.stringify`, which omits undefined ones, so undefined works the
 * same way; null is sent and is not the same as leaving it out. `$limit` is 1 unless the caller
 * asks for more.
 */
export const PageDocument = graphql(
  `
    query Page($urlIdentifier: String, $locale: String, $pageType: String, $tag: String, $limit: Int = 1) {
      pageCollection(
        locale: $locale
        where: {
          urlIdentifier: $urlIdentifier
          pageType: $pageType
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
        }
        limit: $limit
      ) {
        items {
          ...PageFragment
        }
      }
    }
  `,
  [PageFragment],
)

/**
 * Adds the page's tags and promotions to the common core, which is why the test expects 30
 * fragments here and 28 for `Page`. The limit of 30 promotions holds for each page: with `$limit`
 * at 2, up to 60 may come.
 */
export const PromoPageDocument = graphql(
  `
    query PromoPage($urlIdentifier: String, $locale: String, $pageType: String, $tag: String, $limit: Int = 1) {
      pageCollection(
        locale: $locale
        where: {
          urlIdentifier: $urlIdentifier
          pageType: $pageType
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
        }
        limit: $limit
      ) {
        items {
          ...PageFragment
          tagsCollection(limit: 20, where: { sys: { id_exists: true } }) {
            items {
              ...TagFragment
            }
          }
          promotionItemsCollection(limit: 30, where: { sys: { id_exists: true } }) {
            items {
              ...PromotionItemFragment
            }
          }
        }
      }
    }
  `,
  [PageFragment, TagFragment, PromotionItemFragment],
)

/**
 * Takes twice as many promotions as `PromoPage`, and as each may bring 20 tags, one answer can
 * hold 1200 of them. The number of pages is therefore fixed at 1 and not left to the caller.
 */
export const PromoCalendarPageDocument = graphql(
  `
    query PromoCalendarPage($urlIdentifier: String, $locale: String, $pageType: String, $tag: String) {
      pageCollection(
        locale: $locale
        where: {
          urlIdentifier: $urlIdentifier
          pageType: $pageType
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
        }
        limit: 1
      ) {
        items {
          ...PageFragment
          calendarBannerBackground {
            ...AssetFragment
          }
          calendarBannerBackgroundMobile {
            ...AssetFragment
          }
          promotionItemsCollection(limit: 60, where: { sys: { id_exists: true } }) {
            items {
              ...PromotionItemFragment
            }
          }
        }
      }
    }
  `,
  [PageFragment, AssetFragment, PromotionItemFragment],
)

/**
 * The path is looked up together with its page, so two pages may each have a tab with the same
 * `pathName`. The tag is required on the tab and on the page: a tagged tab on an untagged page is
 * not found.
 */
export const TabByPageDocument = graphql(
  `
    query TabByPage($urlIdentifier: String!, $pathName: String!, $locale: String, $pageType: String, $tag: String) {
      tabCollection(
        limit: 1
        locale: $locale
        where: {
          pathName: $pathName
          page: {
            urlIdentifier: $urlIdentifier
            pageType: $pageType
            contentfulMetadata: { tags: { id_contains_some: [$tag] } }
          }
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
        }
      ) {
        items {
          ...TabFragment
        }
      }
    }
  `,
  [TabFragment],
)
