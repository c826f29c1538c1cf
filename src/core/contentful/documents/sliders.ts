/*
 * Defines what is read of each kind of slider, with a result type for each. The fragments select
 * __typename, since sliders of different kinds can stand in one list and the guards made by
 * isOfKind tell them apart by it. The icon comes in three forms, a general one, a light and a dark
 * one, and each may be null. Fields such as sorting, order and time span are not used here; they
 * become request parameters in toGamesParams, toTopWinsParams and toThemesParams.
 * SportbookBannerFragment has to stand above AltenarSliderFragment, whose array reads it as soon
 * as the module loads.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment, LinkItemFragment } from './shared'

/**
 * The filters have three states: null means that the editor set nothing and the parameter is left
 * out, while false and 0 are real values that are sent. Volatility comes as texts and is sent as
 * numbers, so ['1', '3'] becomes [1, 3]. Unlike the other sliders, this one selects no sys.id, so
 * code that needs a key can't take it from the entry.
 */
export const GamesSliderFragment = graphql(
  `
    fragment GamesSliderFragment on GamesSlider {
      __typename
      name
      gamesType
      games
      size
      variant
      template
      repeatTemplate
      hideBadge
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      sorting
      categories
      studios
      themes
      filterFeatured
      filterNew
      filterPopular
      filterLive
      filterHasJackpot
      filterExclusive
      searchString
      backgroundImageMobile {
        ...AssetFragment
      }
      backgroundImageMobileDark {
        ...AssetFragment
      }
      backgroundImageMobileTopSpacing
      backgroundImageMobileBottomSpacing
      maxMultiplier
      betAmountMin
      betAmountMax
      volatility
    }
  `,
  [AssetFragment],
)
export type GamesSliderFragment = ResultOf<typeof GamesSliderFragment>

/**
 * Shares its filters, isLive and gameTypes, with the top wins, but has no time span.
 */
export const RecentWinsSliderFragment = graphql(
  `
    fragment RecentWinsSliderFragment on RecentWinsSlider {
      __typename
      sys {
        id
      }
      name
      variant
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      isLive
      gameTypes
    }
  `,
  [AssetFragment],
)
export type RecentWinsSliderFragment = ResultOf<typeof RecentWinsSliderFragment>

/**
 * The span is called timeSpan here and topWinningsTimeSpan on a SectionItem; toTopWinsParams
 * accepts either, so one function serves both sources.
 */
export const TopWinsSliderFragment = graphql(
  `
    fragment TopWinsSliderFragment on TopWinsSlider {
      __typename
      sys {
        id
      }
      name
      variant
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      isLive
      gameTypes
      timeSpan
    }
  `,
  [AssetFragment],
)
export type TopWinsSliderFragment = ResultOf<typeof TopWinsSliderFragment>

export const BlogSliderFragment = graphql(
  `
    fragment BlogSliderFragment on BlogSlider {
      __typename
      sys {
        id
      }
      name
      variant
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
    }
  `,
  [AssetFragment],
)
export type BlogSliderFragment = ResultOf<typeof BlogSliderFragment>

/**
 * Sorting names the criterion and order is a field of its own, so the two have to be passed on
 * together.
 */
export const ProvidersSliderFragment = graphql(
  `
    fragment ProvidersSliderFragment on ProvidersSlider {
      __typename
      sys {
        id
      }
      name
      variant
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      isLive
      sorting
      order
    }
  `,
  [AssetFragment],
)
export type ProvidersSliderFragment = ResultOf<typeof ProvidersSliderFragment>

export const CategoriesSliderFragment = graphql(
  `
    fragment CategoriesSliderFragment on CategoriesSlider {
      __typename
      sys {
        id
      }
      name
      variant
      showCardTitle
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      isLive
      sorting
      order
    }
  `,
  [AssetFragment],
)
export type CategoriesSliderFragment = ResultOf<typeof CategoriesSliderFragment>

/**
 * The tags narrow the list of themes. Blank ones don't count as tags, but they are not the same as
 * null: toThemesParams turns useTags off for [' '] and leaves it on for null.
 */
export const ThemesSliderFragment = graphql(
  `
    fragment ThemesSliderFragment on ThemesSlider {
      __typename
      sys {
        id
      }
      name
      variant
      showCardTitle
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      sorting
      order
      tags
    }
  `,
  [AssetFragment],
)
export type ThemesSliderFragment = ResultOf<typeof ThemesSliderFragment>

/**
 * The __typename is what getSportbookBannersFromSlider filters by; without it every banner would
 * be dropped. Picture and animation are assets of their own, while videoV2 is read as a plain
 * value without subfields.
 */
export const SportbookBannerFragment = graphql(
  `
    fragment SportbookBannerFragment on SportbookBanner {
      __typename
      sys {
        id
      }
      title
      link
      target
      altenarConfiguration
      width
      height
      ratio
      device
      banner {
        ...AssetFragment
      }
      rive {
        ...AssetFragment
      }
      videoV2
    }
  `,
  [AssetFragment],
)
export type SportbookBannerFragment = ResultOf<typeof SportbookBannerFragment>

/**
 * At most twelve banners are read, and those without an id are filtered out beforehand, so they
 * don't use up places. The link is filtered the same way and may be null.
 */
export const AltenarSliderFragment = graphql(
  `
    fragment AltenarSliderFragment on AltenarSlider {
      __typename
      sys {
        id
      }
      name
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      dynamicBannerConfiguration
      link(where: { sys: { id_exists: true } }) {
        ...LinkItemFragment
      }
      sportbookBannersCollection(limit: 12, where: { sys: { id_exists: true } }) {
        items {
          ...SportbookBannerFragment
        }
      }
    }
  `,
  [AssetFragment, LinkItemFragment, SportbookBannerFragment],
)
export type AltenarSliderFragment = ResultOf<typeof AltenarSliderFragment>

/**
 * The type belongs to the tournaments and has nothing to do with the section types that
 * isSectionOf compares.
 */
export const TournamentsSliderFragment = graphql(
  `
    fragment TournamentsSliderFragment on TournamentsSlider {
      __typename
      sys {
        id
      }
      name
      icon {
        ...AssetFragment
      }
      iconLight {
        ...AssetFragment
      }
      iconDark {
        ...AssetFragment
      }
      status
      type
    }
  `,
  [AssetFragment],
)
export type TournamentsSliderFragment = ResultOf<typeof TournamentsSliderFragment>
