/*
 * Reads news, either one item by its id or all items of a tag with the latest first. Both queries
 * spread the same fragment, so a list item already carries the full content and has the same type
 * as an item read alone.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment, AssetReferenceFragment, CallToActionFragment, HelpAccordionFragment } from './shared'

const NewsContentTagFragment = graphql(`
  fragment NewsContentTagFragment on NewsContentTag {
    sys {
      id
    }
    label
    code
  }
`)

/**
 * `json` holds the text with references by id, and `links` holds the entries and assets they point
 * to. The `sys.id` stands outside the type conditions, so an entry of a type not spread here can
 * still be matched to its place. Only block embeds are asked for, not inline ones or hyperlinks.
 */
const NewsContentTypeContentFragment = graphql(
  `
    fragment NewsContentTypeContentFragment on NewsContentTypeContent {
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
 * The two images take their fields directly and not through `AssetFragment`, so a field added
 * there does not reach them.
 */
export const NewsContentFragment = graphql(
  `
    fragment NewsContentFragment on NewsContentType {
      contentfulMetadata {
        tags {
          id
        }
      }
      sys {
        id
      }
      title
      date
      summary
      image {
        description
        url
      }
      teaserImage {
        url
        description
      }
      tagsCollection(limit: 20, where: { sys: { id_exists: true } }) {
        items {
          ... on NewsContentTag {
            ...NewsContentTagFragment
          }
        }
      }
      content {
        ...NewsContentTypeContentFragment
      }
    }
  `,
  [NewsContentTagFragment, NewsContentTypeContentFragment],
)
export type NewsContentFragment = ResultOf<typeof NewsContentFragment>

/**
 * The id alone picks the item, with no condition on the tag; the item's own tags come back in
 * `contentfulMetadata`.
 */
export const NewsContentDocument = graphql(
  `
    query NewsContent($id: String!, $locale: String!) {
      newsContentType(id: $id, locale: $locale) {
        ...NewsContentFragment
      }
    }
  `,
  [NewsContentFragment],
)

/**
 * No limit is set here, so the default of the CMS applies; `total` counts the matches even when
 * `items` holds fewer.
 */
export const NewsContentCollectionDocument = graphql(
  `
    query NewsContentCollection($locale: String!, $tag: String) {
      newsContentTypeCollection(
        locale: $locale
        where: { contentfulMetadata: { tags: { id_contains_some: [$tag] } } }
        order: date_DESC
      ) {
        total
        items {
          ...NewsContentFragment
        }
      }
    }
  `,
  [NewsContentFragment],
)
