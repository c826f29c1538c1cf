import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { SectionItemFragment } from './sections'
import { AssetFragment, AssetReferenceFragment, CallToActionFragment, HelpAccordionFragment } from './shared'
import { GamesSliderFragment } from './sliders'

export const SportbookWidgetFragment = graphql(`
  fragment SportbookWidgetFragment on SportbookWidget {
    __typename
    sys {
      id
    }
  }
`)

export const LimitsSectionFragment = graphql(`
  fragment LimitsSectionFragment on LimitsSection {
    __typename
  }
`)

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
