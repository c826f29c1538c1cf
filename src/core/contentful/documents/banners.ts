/*
 * Holds the queries for banners: one for the banner profile that suits a player's authentication
 * status, one for the variants of the sportbook's banner places. The profile query is built up
 * from fragments, from the asset and link to the banner and then to its profile, and `graphql`
 * joins their texts when the module loads.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment, LinkItemFragment } from './shared'

/**
 * No blank line may stand inside a fragment's text, because `graphql` splits fragments at blank
 * lines to drop repeated definitions.
 */
export const BannerFragment = graphql(
  `
    fragment BannerFragment on Banner {
      label
      image {
        ...AssetFragment
      }
      mobileImage {
        ...AssetFragment
      }
      rive {
        ...AssetFragment
      }
      videoV2
      link(where: { sys: { id_exists: true } }) {
        ...LinkItemFragment
      }
      platform
    }
  `,
  [AssetFragment, LinkItemFragment],
)
export type BannerFragment = ResultOf<typeof BannerFragment>

/**
 * A banner marked for either app passes the filter; `platform` comes along in `BannerFragment`, so
 * the two can still be told apart.
 */
const BannerProfileFragment = graphql(
  `
    fragment BannerProfileFragment on BannerProfile {
      authenticationStatus
      bannersCollection(where: { sys: { id_exists: true }, platform_contains_some: ["iOSApp", "AndroidApp"] }) {
        items {
          ...BannerFragment
        }
      }
    }
  `,
  [BannerFragment],
)

/**
 * Both conditions must hold, and `limit: 1` returns a single profile even when several of the
 * given ids match.
 */
export const BannerProfilesDocument = graphql(
  `
    query BannerProfiles($locale: String!, $profileIds: [String]!, $authenticationStatus: String!) {
      bannerProfileCollection(
        locale: $locale
        limit: 1
        where: {
          AND: [{ sys: { id_in: $profileIds } }, { sys: { id_exists: true } }]
          authenticationStatus: $authenticationStatus
        }
      ) {
        items {
          ...BannerProfileFragment
        }
      }
    }
  `,
  [BannerProfileFragment],
)

export const SportbookBannersDocument = graphql(`
  query SportbookBanners($locale: String!, $tag: String) {
    sportbookBannersConfigurationCollection(
      locale: $locale
      limit: 1
      where: { contentfulMetadata: { tags: { id_contains_some: [$tag] } } }
    ) {
      items {
        topCenterVariant
        aboveHighlightsVariant
        belowHighlightsVariant
        aboveQuenliftVariant
        abovePopularVariant
        abovejackpotVariant
      }
    }
  }
`)
