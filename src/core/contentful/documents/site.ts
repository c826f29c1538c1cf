/*
 * Holds the queries for site-wide content: the configuration, the club configuration, named
 * resources and the website's pictures. Each of them picks its entry by a Contentful tag and reads
 * at most one, so the answer is a list of no or one item, and callers must cope with an empty
 * list. No order is set, so an editor who gives the same tag to two entries of a kind leaves open
 * which one is read. The fragments above the queries serve the configuration.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { GamesLayoutFragment } from './layouts'
import { AssetFragment, CallToActionFragment, LinkItemFragment } from './shared'

const ContactInformationFragment = graphql(`
  fragment ContactInformationFragment on ContactInformation {
    email
    phoneNumber
    facebook
    instagram
    twitter
    youtube
    tiktok
  }
`)

/**
 * The id is needed by isSystemMessage, which refuses a message without one. The description is
 * read as json alone, so entries embedded in it bring no data.
 */
export const SystemMessageFragment = graphql(`
  fragment SystemMessageFragment on SystemMessage {
    sys {
      id
    }
    title
    description {
      json
    }
    messageType
    dismissable
  }
`)
export type SystemMessageFragment = ResultOf<typeof SystemMessageFragment>

/**
 * The logos are read field by field rather than through AssetFragment, so they carry no id or
 * contentType.
 */
const HeaderConfigurationFragment = graphql(`
  fragment HeaderConfigurationFragment on HeaderConfiguration {
    logoLight {
      width
      height
      url
    }
    logoDark {
      width
      height
      url
    }
  }
`)

/**
 * Keep globalSearchCardVariant in the selection: isConfigurationCollectionItem recognises a
 * configuration by the presence of that key, even when its value is null, and would refuse the
 * item without it. The linked pages bring just urlIdentifier and context, the same pair that a
 * tab's page has. The message and the header are filtered by id_exists, the pages are not, so each
 * page may come back as null.
 */
export const ConfigurationDocument = graphql(
  `
    query Configuration($locale: String!, $tag: String) {
      configurationCollection(
        locale: $locale
        where: { contentfulMetadata: { tags: { id_contains_some: [$tag] } } }
        limit: 1
      ) {
        items {
          title
          contactInformation {
            ...ContactInformationFragment
          }
          indexPage {
            urlIdentifier
            context
          }
          termsAndConditions {
            urlIdentifier
            context
          }
          privacy {
            urlIdentifier
            context
          }
          boostsInfoPage {
            urlIdentifier
            context
          }
          jackpotsInfoPage {
            urlIdentifier
            context
          }
          responsibleGaming {
            urlIdentifier
            context
          }
          bonusesInfoPage {
            urlIdentifier
            context
          }
          sportHome {
            urlIdentifier
            context
          }
          sportHistory {
            urlIdentifier
            context
          }
          clubPage {
            urlIdentifier
            context
          }
          systemMessage(where: { sys: { id_exists: true } }) {
            ...SystemMessageFragment
          }
          header(where: { sys: { id_exists: true } }) {
            ...HeaderConfigurationFragment
          }
          headerVariant
          operatorLicenseNumber
          globalSearchCardVariant
          winningsVariant
          providersCardsVariant
          categoriesCardsVariant
          themesCardsVariant
          bannerSliderTimer
        }
      }
    }
  `,
  [ContactInformationFragment, SystemMessageFragment, HeaderConfigurationFragment],
)

/**
 * Each benefit has one field per club level, and GraphQL returns only what is named, so a further
 * level would have to be added here too. The benefits have no limit of their own, which leaves
 * them to Contentful's default page size.
 */
export const ClubConfigurationDocument = graphql(`
  query ClubConfiguration($locale: String!, $tag: String) {
    clubConfigurationCollection(
      locale: $locale
      where: { contentfulMetadata: { tags: { id_contains_some: [$tag] } } }
      limit: 1
    ) {
      items {
        zentmartSuggestionsFilter
        benefitsCollection {
          items {
            title
            standard
            bronze
            silver
            gold
            platinum
            diamond
            vip
          }
        }
      }
    }
  }
`)

/**
 * Unlike in the other queries here, the locale may be left out, and Contentful then answers in the
 * default locale of the space. A codename that is left out drops its condition from the filter, so
 * the tag alone would choose the resource. An item carries a value, an asset or a reference under
 * its key, and toResourceMap turns such items into an object. Of a RichContent reference only the
 * id is read, so its body needs another request.
 */
export const ContentfulResourceByCodenameDocument = graphql(
  `
    query ContentfulResourceByCodename($tag: String, $codename: String, $locale: String) {
      resourcesCollection(
        locale: $locale
        where: { codename: $codename, contentfulMetadata: { tags: { id_contains_some: [$tag] } } }
        limit: 1
      ) {
        items {
          itemsCollection {
            items {
              key
              asset {
                url
              }
              value
              reference {
                __typename
                ... on GamesLayout {
                  ...GamesLayoutFragment
                }
                ... on LinkItem {
                  ...LinkItemFragment
                }
                ... on RichContent {
                  sys {
                    id
                  }
                }
                ... on CallToAction {
                  ...CallToActionFragment
                }
              }
            }
          }
        }
      }
    }
  `,
  [GamesLayoutFragment, LinkItemFragment, CallToActionFragment],
)

/**
 * The fields are fixed slots, each filled with one asset, so a new picture needs a new field in
 * the content type and here. AssetFragment is spread in every slot, but its definition is part of
 * the document just once.
 */
export const WebsiteAssetsDocument = graphql(
  `
    query WebsiteAssets($locale: String!, $tag: String) {
      websiteAssetsCollection(
        locale: $locale
        where: { contentfulMetadata: { tags: { id_contains_some: [$tag] } } }
        limit: 1
      ) {
        items {
          accountError {
            ...AssetFragment
          }
          error {
            ...AssetFragment
          }
          voucherIcon {
            ...AssetFragment
          }
          depositSuccessMobile {
            ...AssetFragment
          }
          depositFailedMobile {
            ...AssetFragment
          }
          depositInProgressMobile {
            ...AssetFragment
          }
          hallMarkerGrandCasino {
            ...AssetFragment
          }
          hallMarkerCasino {
            ...AssetFragment
          }
          hallMarkerBetShop {
            ...AssetFragment
          }
          bankAccountVerificationSuccess {
            ...AssetFragment
          }
          bankAccountVerificationFailed {
            ...AssetFragment
          }
          noInternet {
            ...AssetFragment
          }
        }
      }
    }
  `,
  [AssetFragment],
)
