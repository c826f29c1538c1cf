import { isPaymentPage } from '@/core/screens/routeNames'
import { getDeepLinkPath, isHomeLink } from './addresses'
import { keepCampaign, leadsSomewhere } from './deepLinkGate'
import { navigationRef } from './navigationRef'
import { openExternal } from './openExternal'
import { resolveDeepLink } from './resolveDeepLink'

/** The last address that came from outside. Only the answer of the CMS tells whether it has a page of one word. */
let lastLink = ''

/** A bank may lead back to the app with an address that has no page; what is open then stays. */
function show(link: string) {
  const isPaying = navigationRef.isReady() && navigationRef.getRootState()?.routes.some(isPaymentPage)
  if (!isPaying) void openExternal(link)
}

/**
 * Shows a page that only the brand's site has, such as one that confirms an e-mail address. The answer is no for all
 * others, and for those that may be pages of the CMS: `findOnSite` is for them.
 */
export function openOnSite(link: string) {
  lastLink = link
  if (!getDeepLinkPath(link) || isHomeLink(link) || leadsSomewhere(link)) return false
  void keepCampaign(link)
  show(link)
  return true
}

/** What shows a page on the brand's site that the CMS turned out not to have, if a link from outside has asked for it. */
export function findOnSite(urlIdentifier: string) {
  const link = lastLink
  if (resolveDeepLink(getDeepLinkPath(link) ?? '')?.params.urlIdentifier !== urlIdentifier) return undefined
  return () => {
    lastLink = ''
    show(link)
  }
}
