import {
  AFFILIATE_CAMPAIGN_ID,
  AFFILIATE_CODE,
  AFFILIATE_GA_CAMPAIGN_ID_PARAM,
  AFFILIATE_GA_UTM_MEDIUM_PARAM,
  AFFILIATE_GA_UTM_SOURCE_PARAM,
  AFFILIATE_GA_UTM_TERM_PARAM,
  AFFILIATE_GAMBLING_AFFILIATION_PARAM,
  AFFILIATE_NET_REFER_PARAM,
  AFFILIATE_PROVIDER,
  AFFILIATE_UTM_MEDIUM,
  AFFILIATE_UTM_SOURCE,
  AFFILIATE_UTM_TERM,
} from '@/base/constants'
import { createLogger } from '@/base/createLogger'
import { EAffiliateProvider } from '@/base/enums'
import { AppStorage, parseStored } from '@/base/storage/AppStorage'

/** Each value of a campaign address: its key on the device and, but for the code, its name in addresses. */
const fields = {
  affiliateCode: { key: AFFILIATE_CODE },
  affiliateProvider: { key: AFFILIATE_PROVIDER },
  campaignId: { key: AFFILIATE_CAMPAIGN_ID, name: AFFILIATE_GA_CAMPAIGN_ID_PARAM },
  utmSource: { key: AFFILIATE_UTM_SOURCE, name: AFFILIATE_GA_UTM_SOURCE_PARAM },
  utmMedium: { key: AFFILIATE_UTM_MEDIUM, name: AFFILIATE_GA_UTM_MEDIUM_PARAM },
  utmTerm: { key: AFFILIATE_UTM_TERM, name: AFFILIATE_GA_UTM_TERM_PARAM },
} as const
type AffiliateFields = { [Field in keyof typeof fields]?: string }
const entries = Object.entries(fields) as [keyof AffiliateFields, { key: string; name?: string }][]
const named = entries.filter(([, { name }]) => name)

const logger = createLogger('🤝 Affiliate')

export function getAffiliateParamsFromUrl(address: string): AffiliateFields | undefined {
  if (!URL.canParse(address)) {
    logger.warn('Failed to parse URL while extracting affiliate parameters:', address)
    return undefined
  }
  const { searchParams } = new URL(address)
  const read = (name: string) => [searchParams.get(name)].find(value => value && value !== 'null') ?? undefined

  const netReferCode = read(AFFILIATE_NET_REFER_PARAM)
  if (netReferCode) return { affiliateCode: netReferCode, affiliateProvider: EAffiliateProvider.netRefer }
  const affiliateCode = read(AFFILIATE_GAMBLING_AFFILIATION_PARAM)
  if (!affiliateCode) return undefined
  return {
    affiliateCode,
    affiliateProvider: EAffiliateProvider.gamblingAffiliation,
    ...Object.fromEntries(named.map(([field, { name }]) => [field, read(name!)])),
  }
}

/** What the login page receives of a campaign, under the names of its address. */
export function getAffiliateParams(values: AffiliateFields): Record<string, string> {
  const isGamblingAffiliation = values.affiliateProvider === EAffiliateProvider.gamblingAffiliation
  const codeName = isGamblingAffiliation ? AFFILIATE_GAMBLING_AFFILIATION_PARAM : AFFILIATE_NET_REFER_PARAM
  const pairs = [[codeName, values.affiliateCode], ...named.map(([field, { name }]) => [name, values[field]])]
  return Object.fromEntries(pairs.filter(([, value]) => value))
}

/**
 * Keeps the campaign of an address until the next login. It replaces an earlier campaign completely, so that none of
 * its values are left for the wrong partner.
 */
export async function storeAffiliateParams(address: string) {
  const values = getAffiliateParamsFromUrl(address)
  if (!values) return
  await Promise.all(
    entries.map(([field, { key }]) =>
      values[field] ? AppStorage.setItem(key, JSON.stringify(values[field])) : AppStorage.removeItem(key),
    ),
  )
}

export async function readStoredAffiliateParams() {
  const values = await Promise.all(
    entries.map(async ([field, { key }]) => [field, parseStored<string>((await AppStorage.getItem(key)) ?? undefined)]),
  )
  return getAffiliateParams(Object.fromEntries(values))
}

export const removeStoredAffiliateParams = () => Promise.all(entries.map(([, { key }]) => AppStorage.removeItem(key)))
