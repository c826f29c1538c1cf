/*
 * Reads the help page in one request: its banners, the highlighted questions and the subpages with
 * their own questions. Highlights and subpages share one accordion fragment, so both lists yield
 * items of the same shape.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment } from './shared'

/**
 * Only `json` is read from the rich text, without its `links`, so an entry embedded in the content
 * would arrive as a bare reference.
 */
export const HelpAccordionContentFragment = graphql(`
  fragment HelpAccordionContentFragment on HelpAccordion {
    sys {
      id
    }
    title
    content {
      json
    }
  }
`)
export type HelpAccordionContentFragment = ResultOf<typeof HelpAccordionContentFragment>

/**
 * At most one help entry and six highlights come back. The entry is filtered by tag, but the
 * nested lists only by the existence of their entries, so they follow whatever the chosen entry
 * links to.
 */
export const HelpPageDocument = graphql(
  `
    query HelpPage($locale: String!, $tag: String, $preview: Boolean) {
      helpCollection(
        locale: $locale
        preview: $preview
        where: { contentfulMetadata: { tags: { id_contains_some: [$tag] } }, sys: { id_exists: true } }
        limit: 1
      ) {
        items {
          title
          banner {
            ...AssetFragment
          }
          bannerMobile {
            ...AssetFragment
          }
          highlightsCollection(limit: 6, where: { sys: { id_exists: true } }) {
            items {
              ...HelpAccordionContentFragment
            }
          }
          helpPageCollection(where: { sys: { id_exists: true } }) {
            items {
              sys {
                id
              }
              path
              title
              iconLight {
                ...AssetFragment
              }
              iconDark {
                ...AssetFragment
              }
              showAsPlainText
              helpAccordionCollection(where: { sys: { id_exists: true } }) {
                items {
                  ...HelpAccordionContentFragment
                }
              }
            }
          }
        }
      }
    }
  `,
  [AssetFragment, HelpAccordionContentFragment],
)
