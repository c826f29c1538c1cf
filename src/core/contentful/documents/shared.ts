/*
 * Holds the fragments that the other documents build on: assets, links, buttons, accordions and
 * tags. LinkItemFragment feeds CallToActionFragment, and AssetFragment feeds
 * AssetReferenceFragment, so each has to be defined before its user. A fragment and its result
 * type share one name, so a single import can serve as value and as type.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'

/**
 * The id lets a rich text find its embedded asset.
 */
export const AssetFragment = graphql(`
  fragment AssetFragment on Asset {
    sys {
      id
    }
    url
    width
    height
    contentType
  }
`)
export type AssetFragment = ResultOf<typeof AssetFragment>

/**
 * An entry can have several targets filled at once; linkType says which one counts, as
 * getLinkedPage shows for pages. A tab brings its own page and, through linkedFrom, at most one
 * page that refers to it, which getTabPage falls back on.
 */
export const LinkItemFragment = graphql(`
  fragment LinkItemFragment on LinkItem {
    __typename
    linkType
    page(where: { sys: { id_exists: true } }) {
      pageType
      label
      urlIdentifier
      context
      skin
      gameLobbyUrlName
      gameStudioUrlName
      calendarType
      skinType
    }
    blogItem(where: { sys: { id_exists: true } }) {
      sys {
        id
      }
      title
    }
    gameUrlName
    studioUrlName
    tab(where: { sys: { id_exists: true } }) {
      pathName
      page(where: { sys: { id_exists: true } }) {
        urlIdentifier
        context
      }
      linkedFrom(allowedLocales: ["en-US"]) {
        pageCollection(limit: 1) {
          items {
            urlIdentifier
            context
          }
        }
      }
    }
    externalUrl
  }
`)
export type LinkItemFragment = ResultOf<typeof LinkItemFragment>

export const CallToActionFragment = graphql(
  `
    fragment CallToActionFragment on CallToAction {
      __typename
      buttonText
      variant
      link(where: { sys: { id_exists: true } }) {
        ...LinkItemFragment
      }
      linkLoggedIn(where: { sys: { id_exists: true } }) {
        ...LinkItemFragment
      }
    }
  `,
  [LinkItemFragment],
)
export type CallToActionFragment = ResultOf<typeof CallToActionFragment>

/**
 * Only json is read of the content, without links, so an entry or asset embedded in an accordion
 * comes as a bare reference.
 */
export const HelpAccordionFragment = graphql(`
  fragment HelpAccordionFragment on HelpAccordion {
    __typename
    title
    maintainAccordionDesign
    content {
      json
    }
  }
`)
export type HelpAccordionFragment = ResultOf<typeof HelpAccordionFragment>

export const AssetReferenceFragment = graphql(
  `
    fragment AssetReferenceFragment on AssetReference {
      __typename
      asset {
        ...AssetFragment
      }
      iframeUrl
      aspectRatioMobile
    }
  `,
  [AssetFragment],
)
export type AssetReferenceFragment = ResultOf<typeof AssetReferenceFragment>

export const TagFragment = graphql(`
  fragment TagFragment on Tag {
    label
    code
  }
`)
export type TagFragment = ResultOf<typeof TagFragment>
