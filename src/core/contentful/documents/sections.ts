/*
 * Defines what is read of sections and their items, with a result type for each fragment.
 * SectionFragment takes in SectionItemFragment, which is also spread by the text pairs of the rich
 * content, so a field added to the item reaches both places. Pictures go through the shared
 * AssetFragment.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment } from './shared'

/**
 * The guards made by isSectionOf choose by the type field, not by __typename, which is the same
 * for all section items.
 */
export const SectionItemFragment = graphql(
  `
    fragment SectionItemFragment on SectionItem {
      __typename
      sys {
        id
      }
      type
      label
      icon {
        ...AssetFragment
      }
      backgroundImage {
        ...AssetFragment
      }
      isLive
      gameTypes
      topWinningsTimeSpan
      configId
      jackpotTypeByConfigIDs
    }
  `,
  [AssetFragment],
)
export type SectionItemFragment = ResultOf<typeof SectionItemFragment>

/**
 * At most six items are read: of eight valid ones, two never arrive.
 */
export const SectionFragment = graphql(
  `
    fragment SectionFragment on Section {
      __typename
      sectionItemsCollection(limit: 6, where: { sys: { id_exists: true } }) {
        items {
          ...SectionItemFragment
        }
      }
    }
  `,
  [SectionItemFragment],
)
export type SectionFragment = ResultOf<typeof SectionFragment>

export const GameHighlightSectionFragment = graphql(
  `
    fragment GameHighlightSectionFragment on GameHighlightSection {
      __typename
      sys {
        id
      }
      name
      game
      logo {
        ...AssetFragment
      }
      logoMobile {
        ...AssetFragment
      }
      backgroundImageDesktop {
        ...AssetFragment
      }
      backgroundImageMobile {
        ...AssetFragment
      }
      thumbnail {
        ...AssetFragment
      }
      video {
        ...AssetFragment
      }
    }
  `,
  [AssetFragment],
)
export type GameHighlightSectionFragment = ResultOf<typeof GameHighlightSectionFragment>
