/*
 * Reads rich content, a list of mixed blocks, either by its own id or through the page that holds
 * it. The fragments nest in one direction: content holds blocks, a block may be a set of columns,
 * and a column holds simpler items. Both queries end in `RichContentFragment`, so the same code
 * can handle the result of either.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import {
  CustomRichTextFragment,
  ItemTextPairFragment,
  LimitsSectionFragment,
  PromotionFeatureInfoItemFragment,
  SportbookWidgetFragment,
} from './richContentBlocks'
import { AssetReferenceFragment, CallToActionFragment, HelpAccordionFragment } from './shared'
import { GamesSliderFragment } from './sliders'

/**
 * It is declared on the item type of the left column but is spread in all four. GraphQL allows
 * this as long as the types of the other columns share a member with it. `Columns` is not among
 * the items, as a fragment that reaches itself is invalid, so columns cannot hold columns.
 */
export const ColumnItemFragment = graphql(
  `
    fragment ColumnItemFragment on ColumnsLeftItem {
      __typename
      ... on AssetReference {
        ...AssetReferenceFragment
      }
      ... on CustomRichText {
        ...CustomRichTextFragment
      }
      ... on CallToAction {
        ...CallToActionFragment
      }
      ... on ItemTextPair {
        ...ItemTextPairFragment
      }
      ... on HelpAccordion {
        ...HelpAccordionFragment
      }
      ... on SportbookWidget {
        ...SportbookWidgetFragment
      }
      ... on PromotionFeatureInfoItem {
        ...PromotionFeatureInfoItemFragment
      }
    }
  `,
  [
    AssetReferenceFragment,
    CustomRichTextFragment,
    CallToActionFragment,
    ItemTextPairFragment,
    HelpAccordionFragment,
    SportbookWidgetFragment,
    PromotionFeatureInfoItemFragment,
  ],
)
export type ColumnItemFragment = ResultOf<typeof ColumnItemFragment>

/**
 * Four lists of at most 2 items allow 8 in one set of columns. An empty list still comes back with
 * empty `items`, so the reader has to decide which columns to show.
 */
export const ColumnsFragment = graphql(
  `
    fragment ColumnsFragment on Columns {
      __typename
      title
      leftCollection(limit: 2, where: { sys: { id_exists: true } }) {
        items {
          ...ColumnItemFragment
        }
      }
      rightCollection(limit: 2, where: { sys: { id_exists: true } }) {
        items {
          ...ColumnItemFragment
        }
      }
      middleLeftCollection(limit: 2, where: { sys: { id_exists: true } }) {
        items {
          ...ColumnItemFragment
        }
      }
      middleRightCollection(limit: 2, where: { sys: { id_exists: true } }) {
        items {
          ...ColumnItemFragment
        }
      }
    }
  `,
  [ColumnItemFragment],
)
export type ColumnsFragment = ResultOf<typeof ColumnsFragment>

/**
 * The blocks differ from those within columns: games sliders, limits and columns are spread only
 * here, while `PromotionFeatureInfoItem` is spread only in columns. With 12 blocks, all of them
 * columns, an answer can hold 96 column items.
 */
export const RichContentFragment = graphql(
  `
    fragment RichContentFragment on RichContent {
      __typename
      title
      itemsCollection(limit: 12, where: { sys: { id_exists: true } }) {
        items {
          __typename
          ... on AssetReference {
            ...AssetReferenceFragment
          }
          ... on CustomRichText {
            ...CustomRichTextFragment
          }
          ... on CallToAction {
            ...CallToActionFragment
          }
          ... on ItemTextPair {
            ...ItemTextPairFragment
          }
          ... on GamesSlider {
            ...GamesSliderFragment
          }
          ... on Columns {
            ...ColumnsFragment
          }
          ... on HelpAccordion {
            ...HelpAccordionFragment
          }
          ... on LimitsSection {
            ...LimitsSectionFragment
          }
          ... on SportbookWidget {
            ...SportbookWidgetFragment
          }
        }
      }
    }
  `,
  [
    AssetReferenceFragment,
    CustomRichTextFragment,
    CallToActionFragment,
    ItemTextPairFragment,
    GamesSliderFragment,
    ColumnsFragment,
    HelpAccordionFragment,
    LimitsSectionFragment,
    SportbookWidgetFragment,
  ],
)
export type RichContentFragment = ResultOf<typeof RichContentFragment>

/**
 * It reads only the page's identifier and content, which spares the tabs and layouts that
 * `PageFragment` would bring.
 */
const RichContentPageFragment = graphql(
  `
    fragment RichContentPageFragment on Page {
      urlIdentifier
      content {
        ...RichContentFragment
      }
    }
  `,
  [RichContentFragment],
)

/**
 * An id that matches nothing gives null for `richContent` and not an empty list, unlike the query
 * by page.
 */
export const RichContentDocument = graphql(
  `
    query RichContent($id: String!, $locale: String) {
      richContent(id: $id, locale: $locale) {
        ...RichContentFragment
      }
    }
  `,
  [RichContentFragment],
)

/**
 * This reaches 18 fragments against the 17 of `RichContent`; the one more is the page's own. The
 * content sits one level deeper, at `items[0].content`, and `items` is empty when no page matches.
 */
export const RichContentPageDocument = graphql(
  `
    query RichContentPage($urlIdentifier: String, $locale: String, $pageType: String, $tag: String) {
      pageCollection(
        limit: 1
        locale: $locale
        where: {
          urlIdentifier: $urlIdentifier
          pageType: $pageType
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
        }
      ) {
        items {
          ...RichContentPageFragment
        }
      }
    }
  `,
  [RichContentPageFragment],
)
