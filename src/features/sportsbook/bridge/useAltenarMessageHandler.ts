import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { config } from '@/brands/config'
import { useContentfulLink } from '@/common/content/useContentfulLink'
import type { LinkItemFragment } from '@/core/contentful/documents/shared'
import { isHttpsLink, isSameSite } from '@/core/links/addresses'
import { openExternal } from '@/core/links/openExternal'
import { useOpenLink } from '@/core/links/useOpenLink'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { hideToasts, useToasts } from '@/design-system/toasts/useToasts'
import { refreshAfterBet } from '../refreshAfterBet'
import { useAltenarBridgeStore } from '../useAltenarBridgeStore'
import { PostEvent } from './PostEvent'

type Listeners = {
  onBet: () => void
  onRouterLoad: () => void
  /** The partner's script has not reached the page. */
  onWidgetMissing: () => void
}
type Message = { event: string; reason?: unknown; link?: unknown }

const REFUSAL_TOAST_ID = 'AltenarBetPlacementToast'

const isText = (value: unknown): value is string => typeof value === 'string' && value !== ''

/** Does what the sportsbook page asks for; anything else that arrives is dropped. */
export function useAltenarMessageHandler({ onBet, onRouterLoad, onWidgetMissing }: Listeners) {
  const client = useQueryClient()
  const navigation = useNavigation()
  const { authorize } = useAuth0Authorize()
  const openLink = useOpenLink()
  const openContentfulLink = useContentfulLink()
  const showToast = useToasts(state => state.show)

  function handle({ event, reason, link }: Message): unknown {
    switch (event) {
      case PostEvent.SignIn:
        return authorize({ screenHint: Auth0ScreenHint.Login })
      case PostEvent.BetPlacement:
        hideToasts(({ id }) => id === REFUSAL_TOAST_ID)
        onBet()
        return refreshAfterBet(client)
      case PostEvent.BetPlacementError:
        if (isText(reason)) showToast({ description: reason }, { type: 'error', id: REFUSAL_TOAST_ID })
        return refreshAfterBet(client)
      case PostEvent.RouterLoaded:
        return onRouterLoad()
      case PostEvent.WidgetMissing:
        return onWidgetMissing()
      case PostEvent.OpenLink:
        return isText(link) && openLink(link)
      case PostEvent.Link:
        return link && typeof link === 'object' && openContentfulLink(link as LinkItemFragment)
      case PostEvent.Share:
        return isHttpsLink(link) && openExternal(link)
      case PostEvent.SplashQuiz:
        return navigation.navigate('Splash')
      case PostEvent.SelectionBridgeDelivered:
        return useAltenarBridgeStore.getState().acknowledgeSelectionDelivery()
      case PostEvent.PendingEventBridgeDelivered:
        return useAltenarBridgeStore.getState().acknowledgePendingEventDelivery()
    }
  }

  return async (text: string, sender: string) => {
    if (!isSameSite(sender, `https://${config.HOSTNAME}`)) return
    try {
      await handle(JSON.parse(text))
    } catch {
      // Pages of the brand may say what this version does not know.
    }
  }
}
