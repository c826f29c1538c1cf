import { StackActions } from '@react-navigation/native'
import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { usePlayGame } from '@/core/prompts/usePlayGame'
import { Auth0ScreenHint } from '@/core/session/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/useAuth0Authorize'
import { useAuthStore } from '@/core/session/useAuthStore'
import { closeFormSheets } from './closeFormSheets'
import { getLinkAction, type LinkAction, needsLogin } from './linkAction'
import { navigationRef, pushPlace } from './navigationRef'
import { useOpenLink } from './useOpenLink'

/** Follows a link of the CMS: asks for the login that it needs, closes open sheets, then opens its place. */
export function useContentfulLink() {
  const { data: configuration } = useConfiguration()
  const { authorize } = useAuth0Authorize()
  const { playGame } = usePlayGame()
  const openLink = useOpenLink()

  function run(action: LinkAction) {
    switch (action.kind) {
      case 'navigate':
        return navigationRef.navigate(action.place.name as 'Root', action.place.params)
      case 'push':
        return pushPlace(action.place.name, action.place.params)
      case 'replace':
        return navigationRef.dispatch(StackActions.replace(action.place.name, action.place.params))
      case 'play':
        return playGame(() => pushPlace('PlayGame', action.game))
      case 'open':
        return openLink(action.address)
      case 'signUp':
        return authorize({ screenHint: Auth0ScreenHint.Signup })
    }
  }

  return (link: LinkItemFragment) => {
    if (!link.linkType) return
    const follow = () => {
      const action = getLinkAction(link)
      setTimeout(() => action && void run(action), closeFormSheets())
    }
    const isVisitor = !useAuthStore.getState().auth.isLoggedIn
    if (isVisitor && needsLogin(link, configuration?.sportHistory?.urlIdentifier)) {
      void authorize({ screenHint: Auth0ScreenHint.Login }, { onSuccess: follow })
    } else follow()
  }
}
