/*
 * Describes the layouts that a tab can show, one fragment for each kind. `TabFragment` spreads
 * them all under its `layout` field, and the `__typename` that each one asks for tells the reader
 * which kind arrived. The sliders layout carries a list of entries of mixed types; the other
 * layouts carry only settings, such as sorting and filters, and none of the games, studios or
 * themes to be shown beyond what those settings name.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { GameHighlightSectionFragment, SectionFragment } from './sections'
import {
  AltenarSliderFragment,
  BlogSliderFragment,
  CategoriesSliderFragment,
  GamesSliderFragment,
  ProvidersSliderFragment,
  RecentWinsSliderFragment,
  ThemesSliderFragment,
  TopWinsSliderFragment,
  TournamentsSliderFragment,
} from './sliders'

/**
 * A slider type needs two entries here: the inline spread and its fragment in the list below. With
 * the spread alone the text names an undefined fragment and is invalid; with the list alone the
 * fragment is unused, which validation rejects too. A slider of a type not spread here still
 * arrives, but with nothing except its `__typename`.
 */
export const SlidersLayoutFragment = graphql(
  `
    fragment SlidersLayoutFragment on SlidersLayout {
      __typename
      label
      slidersCollection(limit: 30, where: { sys: { id_exists: true } }) {
        items {
          __typename
          ... on GamesSlider {
            ...GamesSliderFragment
          }
          ... on RecentWinsSlider {
            ...RecentWinsSliderFragment
          }
          ... on TopWinsSlider {
            ...TopWinsSliderFragment
          }
          ... on BlogSlider {
            ...BlogSliderFragment
          }
          ... on ProvidersSlider {
            ...ProvidersSliderFragment
          }
          ... on CategoriesSlider {
            ...CategoriesSliderFragment
          }
          ... on ThemesSlider {
            ...ThemesSliderFragment
          }
          ... on AltenarSlider {
            ...AltenarSliderFragment
          }
          ... on TournamentsSlider {
            ...TournamentsSliderFragment
          }
          ... on Section {
            ...SectionFragment
          }
          ... on GameHighlightSection {
            ...GameHighlightSectionFragment
          }
        }
      }
    }
  `,
  [
    GamesSliderFragment,
    RecentWinsSliderFragment,
    TopWinsSliderFragment,
    BlogSliderFragment,
    ProvidersSliderFragment,
    CategoriesSliderFragment,
    ThemesSliderFragment,
    AltenarSliderFragment,
    TournamentsSliderFragment,
    SectionFragment,
    GameHighlightSectionFragment,
  ],
)
/**
 * The constant and the type share a name on purpose: one import gives the text for queries and the
 * shape of the result for code.
 */
export type SlidersLayoutFragment = ResultOf<typeof SlidersLayoutFragment>

/**
 * `categories`, `studios`, `themes` and `games` are asked for without subfields, so they are plain
 * values or JSON and not linked entries; JSON fields get their types from `Scalars`.
 */
export const GamesLayoutFragment = graphql(`
  fragment GamesLayoutFragment on GamesLayout {
    __typename
    variant
    label
    sorting
    categories
    studios
    themes
    games
    filterFeatured
    filterNew
    filterPopular
    filterLive
    filterHasJackpot
    filterExclusive
    searchString
    gamesType
    maxMultiplier
    betAmountMin
    betAmountMax
    volatility
  }
`)
export type GamesLayoutFragment = ResultOf<typeof GamesLayoutFragment>

export const CategoriesLayoutFragment = graphql(`
  fragment CategoriesLayoutFragment on CategoriesLayout {
    __typename
    label
    isLive
    sorting
    order
    variant
    showCardTitle
  }
`)
export type CategoriesLayoutFragment = ResultOf<typeof CategoriesLayoutFragment>

export const ProvidersLayoutFragment = graphql(`
  fragment ProvidersLayoutFragment on ProvidersLayout {
    __typename
    label
    isLive
    sorting
    order
    variant
  }
`)
export type ProvidersLayoutFragment = ResultOf<typeof ProvidersLayoutFragment>

export const ThemesLayoutFragment = graphql(`
  fragment ThemesLayoutFragment on ThemesLayout {
    __typename
    label
    sorting
    order
    variant
    showCardTitle
    tags
  }
`)
export type ThemesLayoutFragment = ResultOf<typeof ThemesLayoutFragment>

/**
 * `label` is all this layout has to tell; `__typename` still marks it as the lobbies kind.
 */
export const LobbiesLayoutFragment = graphql(`
  fragment LobbiesLayoutFragment on LobbiesLayout {
    __typename
    label
  }
`)
export type LobbiesLayoutFragment = ResultOf<typeof LobbiesLayoutFragment>
