/*
 * Reads the app's menus in one request, each with its items and one further level below them. Both
 * levels are filtered by tag, platform and existing entries. The first level is written out in the
 * query because it holds a list of its own, while the second uses `NavigationItemFragment`, which
 * has the same fields without that list.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment, LinkItemFragment } from './shared'

/** An item of the second level: a link without items of its own. */
export const NavigationItemFragment = graphql(
  `
    fragment NavigationItemFragment on NavigationItem {
      sys {
        id
      }
      externalName
      activeIconLight {
        ...AssetFragment
      }
      inactiveIconLight {
        ...AssetFragment
      }
      activeIconDark {
        ...AssetFragment
      }
      inactiveIconDark {
        ...AssetFragment
      }
      mainLink(where: { sys: { id_exists: true } }) {
        ...LinkItemFragment
      }
    }
  `,
  [AssetFragment, LinkItemFragment],
)
export type NavigationItemFragment = ResultOf<typeof NavigationItemFragment>

/**
 * The limits multiply: 6 menus with 10 items each make 60, and 10 subitems for each of those make
 * up to 600. An item of the first level needs a link or subitems; one of the second needs a link
 * and must have no subitems, so an item with a third level is left out. The first check asks only
 * whether subitems are linked, before the inner filters apply, so an item may come with neither a
 * link nor any subitem left.
 */
export const NavigationsDocument = graphql(
  `
    query Navigations($locale: String, $tag: String) {
      navigationCollection(
        limit: 6
        locale: $locale
        where: {
          sys: { id_exists: true }
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
          type_in: ["footer", "bottom", "side-menu"]
        }
      ) {
        items {
          type
          context
          navigationItemsCollection(
            locale: $locale
            limit: 10
            where: {
              sys: { id_exists: true }
              contentfulMetadata: { tags: { id_contains_some: [$tag] } }
              platform_contains_some: ["iOSApp", "AndroidApp"]
              OR: [{ mainLink_exists: true }, { navigationItemsCollection_exists: true }]
            }
          ) {
            items {
              sys {
                id
              }
              externalName
              activeIconLight {
                ...AssetFragment
              }
              inactiveIconLight {
                ...AssetFragment
              }
              activeIconDark {
                ...AssetFragment
              }
              inactiveIconDark {
                ...AssetFragment
              }
              mainLink(where: { sys: { id_exists: true } }) {
                ...LinkItemFragment
              }
              navigationItemsCollection(
                locale: $locale
                limit: 10
                where: {
                  sys: { id_exists: true }
                  contentfulMetadata: { tags: { id_contains_some: [$tag] } }
                  platform_contains_some: ["iOSApp", "AndroidApp"]
                  AND: [{ mainLink_exists: true }, { navigationItemsCollection_exists: false }]
                }
              ) {
                items {
                  ...NavigationItemFragment
                }
              }
            }
          }
        }
      }
    }
  `,
  [AssetFragment, LinkItemFragment, NavigationItemFragment],
)
