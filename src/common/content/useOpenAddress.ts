import { getHostnameLinkPath } from '@/core/links/addresses'
import { pushPlace, resetTo } from '@/core/links/navigationRef'
import { useOpenLink } from '@/core/links/useOpenLink'
import { config } from '@/platform/config'

/** Opens an address that editors wrote, or says that nothing is there. The brand's host alone is the app's home. */
export function useOpenAddress() {
  const openLink = useOpenLink()

  return async (address: string) => {
    const isHome = /^\/([?#]|$)/.test(getHostnameLinkPath(address, config.HOSTNAME))
    if (isHome) resetTo({ name: 'Root' })
    else if ((await openLink(address)) === false) pushPlace('MissingPage')
  }
}
