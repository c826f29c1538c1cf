/*
 * Reads the gambling halls that carry the given tag and match a search text. The query spreads one
 * hall fragment, whose type describes a single hall in the answer.
 */
import type { ResultOf } from 'gql.tada'
import { graphql } from '../client/graphql'
import { AssetFragment } from './shared'

/**
 * Field names follow the schema, spelling included: `minimunAgeAndAccessConditions` has to stay as
 * it is for the query to validate.
 */
export const GamblingHallFragment = graphql(
  `
    fragment GamblingHallFragment on GamblingHall {
      gamblingHallId
      name
      type
      description
      minimunAgeAndAccessConditions
      openingHours
      image {
        ...AssetFragment
      }
      address
      postCode
      googleMapLink
      canWithdrawOrDepositMoney
    }
  `,
  [AssetFragment],
)
export type GamblingHallFragment = ResultOf<typeof GamblingHallFragment>

/**
 * The tag is required, while a match in any one of the four text fields is enough. The alias puts
 * the result under `gamblingHalls` instead of `gamblingHallCollection`.
 */
export const GetGamblingHallsDocument = graphql(
  `
    query GetGamblingHalls($locale: String!, $query: String, $tag: String) {
      gamblingHalls: gamblingHallCollection(
        locale: $locale
        where: {
          contentfulMetadata: { tags: { id_contains_some: [$tag] } }
          OR: [
            { name_contains: $query }
            { description_contains: $query }
            { address_contains: $query }
            { postCode_contains: $query }
          ]
        }
        order: [type_DESC]
      ) {
        items {
          ...GamblingHallFragment
        }
      }
    }
  `,
  [GamblingHallFragment],
)
