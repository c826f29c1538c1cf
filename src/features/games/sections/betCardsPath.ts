import { brands } from '@/brands/brands'
import { config } from '@/brands/config'
import type { TenantName } from '@/brands/config.types'

/** The number that stands for phones and tablets in the partner's interface. */
const MOBILE_DEVICE = 2

export const mapTenantToCountryCode = (tenant: TenantName) => brands[tenant].oddsCountry

type BetCardsRequest = {
  culture: string
  timezoneOffset: unknown
  integration: string
  deviceType: number
  countryCode: string
  betCardListId: unknown
  sportId: unknown
}

/** Where the sportsbook partner lists its boosted odds. */
export function buildBetCardsPath({ culture, countryCode, betCardListId, sportId, ...device }: BetCardsRequest) {
  const { timezoneOffset, integration, deviceType } = device
  const query = {
    culture,
    timezoneOffset,
    integration,
    deviceType,
    numFormat: culture,
    countryCode,
    betCardListId,
    sportId,
  }
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
  return `api/BetCards/GetBetCards?${pairs.join('&')}`
}

/** The list that an editor has named; empty while a part of its name is missing. */
export function buildBetCardsPathFromConfiguration(
  culture: string,
  { betCardListId, sportId, timezoneOffset }: Record<string, unknown>,
) {
  if (!betCardListId || !sportId) return ''
  return buildBetCardsPath({
    culture,
    timezoneOffset: timezoneOffset ?? new Date().getTimezoneOffset(),
    integration: config.ALTENAR_INTEGRATION ?? '',
    deviceType: MOBILE_DEVICE,
    countryCode: mapTenantToCountryCode(config.TENANT_NAME),
    betCardListId,
    sportId,
  })
}
