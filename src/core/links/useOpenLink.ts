import { StackActions } from '@react-navigation/native'
import { useNavigations } from '@/core/contentful/useNavigations'
import { Auth0ScreenHint } from '@/core/session/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/useAuth0Authorize'
import { useAuthStore } from '@/core/session/useAuthStore'
import { config } from '@/platform/config'
import { getHostnameLinkPath, isPortalHubLink } from './addresses'
import { getScreenHint } from './deepLinkGate'
import { navigationRef, resetTo } from './navigationRef'
import { openExternal } from './openExternal'
import { resolveDeepLink } from './resolveDeepLink'

/** Opens an address where it belongs: a place of the app, the hub, or outside. */
export function useOpenLink() {
  const { data: navigations = [] } = useNavigations()
  const { authorize } = useAuth0Authorize()

  return async (address: string) => {
    const path = getHostnameLinkPath(address, config.HOSTNAME)
    if (isPortalHubLink(path)) return navigationRef.dispatch(StackActions.push('Hub'))
    if (!path.startsWith('/')) return void (await openExternal(address))

    const target = resolveDeepLink(path)
    if (!target) return
    const bottomPage = navigations
      .filter(({ type }) => type === 'bottom')
      .flatMap(navigation => navigation.navigationItemsCollection?.items ?? [])
      .map(item => item?.mainLink?.page)
      .find(page => page?.urlIdentifier && page.urlIdentifier === target.params.urlIdentifier)

    const open = () =>
      bottomPage
        ? resetTo({ name: 'Root', params: { ...target.params, context: bottomPage.context ?? undefined } })
        : navigationRef.dispatch(StackActions.push(target.name, target.params))

    const screenHint = useAuthStore.getState().auth.isLoggedIn ? undefined : getScreenHint(path)
    if (!screenHint) return open()
    void authorize({ screenHint }, screenHint === Auth0ScreenHint.Login ? { onSuccess: open } : {})
  }
}
