/*
 * Builds the GraphQL fragments for blocks of rich text read from Contentful, and derives result
 * types from some of them with ResultOf. A rich text comes in two halves: json holds the node
 * tree, which names embedded entries and assets by id, while links holds their data. A renderer
 * joins the halves by sys.id, so the ids have to stay selected. Each fragment spread in a template
 * is also listed in the array behind it, which supplies its definition and its types.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { SectionItemFragment } from './sections'
import { AssetFragment, AssetReferenceFragment, CallToActionFragment, HelpAccordionFragment } from './shared'

/**
 * Nothing but the kind and the id is read, so whatever draws the widget gets no settings from this
 * entry.
 */
export const SportbookWidgetFragment = graphql(`
  fragment SportbookWidgetFragment on SportbookWidget {
    __typename
    sys {
      id
    }
  }
`)

/**
 * The kind alone is enough for isLimitsSection to recognise the entry; no content of its own is
 * read.
 */
export const LimitsSectionFragment = graphql(`
  fragment LimitsSectionFragment on LimitsSection {
    __typename
  }
`)

/**
 * The id_exists filter leaves details without an id out of the list. The fragment has no sys of
 * its own, so a parent that must match it by id selects that itself, as
 * CustomRichTextContentFragment does.
 */
export const PromotionFeatureInfoItemFragment = graphql(
  `
    fragment PromotionFeatureInfoItemFragment on PromotionFeatureInfoItem {
      __typename
      title
      description
      backgroundFull {
        ...AssetFragment
      }
      backgroundCompact {
        ...AssetFragment
      }
      icon {
        ...AssetFragment
      }
      hasDivider
      detailsItemsCollection(where: { sys: { id_exists: true } }) {
        items {
          label
          icon {
            ...AssetFragment
          }
        }
      }
    }
  `,
  [AssetFragment],
)
export type PromotionFeatureInfoItemFragment = ResultOf<typeof PromotionFeatureInfoItemFragment>

/**
 * The id and __typename are selected outside the inline fragments, so an embedded entry of a kind
 * not named here still arrives with those two, but without content. To support a new kind, add
 * both its inline fragment and its entry in the array.
 */
const CustomRichTextContentFragment = graphql(
  `
    fragment CustomRichTextContentFragment on CustomRichTextContent {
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
            ... on SportbookWidget {
              ...SportbookWidgetFragment
            }
            ... on PromotionFeatureInfoItem {
              ...PromotionFeatureInfoItemFragment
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
  [
    HelpAccordionFragment,
    CallToActionFragment,
    AssetReferenceFragment,
    SportbookWidgetFragment,
    PromotionFeatureInfoItemFragment,
    AssetFragment,
  ],
)

export const CustomRichTextFragment = graphql(
  `
    fragment CustomRichTextFragment on CustomRichText {
      __typename
      title
      content {
        ...CustomRichTextContentFragment
      }
    }
  `,
  [CustomRichTextContentFragment],
)
export type CustomRichTextFragment = ResultOf<typeof CustomRichTextFragment>

/**
 * Contentful gives the rich text field of each content type its own GraphQL type, so
 * CustomRichTextContentFragment can't be spread here. This list of kinds is shorter: an embedded
 * SportbookWidget or PromotionFeatureInfoItem would bring only its id and __typename.
 */
const ItemTextPairContentFragment = graphql(
  `
    fragment ItemTextPairContentFragment on ItemTextPairContent {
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

/**
 * The item is either an AssetReference or a SectionItem; both fragments select __typename, by
 * which isAssetReference and isSectionItem tell them apart.
 */
export const ItemTextPairFragment = graphql(
  `
    fragment ItemTextPairFragment on ItemTextPair {
      __typename
      title
      itemHeightMobile
      itemWidthMobile
      displayMobile
      alignmentMobile
      itemMobile {
        ... on AssetReference {
          ...AssetReferenceFragment
        }
        ... on SectionItem {
          ...SectionItemFragment
        }
      }
      content {
        ...ItemTextPairContentFragment
      }
    }
  `,
  [AssetReferenceFragment, SectionItemFragment, ItemTextPairContentFragment],
)
export type ItemTextPairFragment = ResultOf<typeof ItemTextPairFragment>
