import { config } from '@/brands/config'
import { isHostnameLink } from '@/core/links/addresses'

/** Whether an address is the brand's footer page, in any language and look. */
export const isPrivateFooterUrl = (url: string) =>
  /^https:\/\//i.test(url) && isHostnameLink(url, config.HOSTNAME) && /\/private-footer\/?$/.test(new URL(url).pathname)
