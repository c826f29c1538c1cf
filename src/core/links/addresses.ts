import { config } from '@/brands/config'

/** An address as a person may write it, with or without a scheme. */
function parse(address: string) {
  const text = address.trim()
  const full = /^[a-z][a-z\d+.-]*:\/\//i.test(text) ? text : `https://${text}`
  return URL.canParse(full) ? new URL(full) : undefined
}

/** People write sites and e-mail addresses without a scheme, which the system needs. */
export function withScheme(address: string) {
  const text = address.trim()
  if (/^[^\s:/?#@]+@([a-z\d-]+\.)+[a-z]{2,}(\?|$)/i.test(text)) return `mailto:${text}`
  return /^([a-z\d-]+\.)+[a-z]{2,}(:\d+)?([/?#]|$)/i.test(text) ? `https://${text}` : text
}

/** Whether a link leads to this host. It may lack its scheme and bear "www." or a port, as links written by people do. */
export function isHostnameLink(address: string, host?: string) {
  const url = host ? parse(address) : undefined
  if (!url || url.username || url.password) return false
  return [host, `www.${host}`].some(own => own!.toLowerCase() === url.hostname)
}

/** The path, query and fragment of a link to the host; any other address as it is. */
export function getHostnameLinkPath(address: string, host?: string) {
  if (!isHostnameLink(address, host)) return address.trim()
  const { pathname, search, hash } = parse(address)!
  return pathname + search + hash
}

/** Whether an address is the brand's host and nothing more. */
export const isHomeLink = (address: string) => /^\/([?#]|$)/.test(getHostnameLinkPath(address, config.HOSTNAME))

export const isHttpsLink = (value: unknown): value is string =>
  typeof value === 'string' && /^https:\/\//i.test(value.trim())

export const isPortalHubLink = (address: string) => isHostnameLink(address, config.HOSTNAME_HUB)

/** The hosts whose addresses open in the app: the live site and its test sites. */
const deepLinkHosts = ['', 'ppr.', 'stg.', 'dev.'].map(prefix => (prefix + config.HOSTNAME).toLowerCase())

/**
 * The path and query of an address that may open a place in the app. It must use https and one of our hosts, without a
 * user name, password or port.
 */
export function getDeepLinkPath(address: string) {
  if (!isHttpsLink(address) || !URL.canParse(address.trim())) return undefined
  const { hostname, username, password, port, pathname, search } = new URL(address.trim())
  const isOurs = deepLinkHosts.includes(hostname) && !username && !password && !port
  return isOurs ? pathname + search : undefined
}

const getSite = (address = '') => (URL.canParse(address) ? new URL(address).origin.replace('//www.', '//') : undefined)

/** Whether a page, or the sender of its message, belongs to the site of another address. Android names a sender by its origin alone. */
export const isSameSite = (address?: string, other?: string) =>
  getSite(address) !== undefined && getSite(address) === getSite(other)
