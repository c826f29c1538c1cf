import { useEffect, useEffectEvent, useRef } from 'react'
import { NO_CONNECTION_TOAST_ID } from '@/base/constants'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'
import { navigationRef } from '@/core/links/navigationRef'
import { canOpenNow, usePrompt } from '@/core/prompts/usePrompt'
import { useIsRouteOpen } from '@/core/screens/useIsRouteOpen'
import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'
import { viaOrigin } from '@/platform/outside'
import { prefetchPicture } from '@/platform/Picture'
import { useAppState } from './presence/useAppState'
import { useIsInternetReachable } from './useIsInternetReachable'
import '@/platform/connectionEvents'

const GRACE_TIME = 10_000
const id = NO_CONNECTION_TOAST_ID

/** Tells a lost connection, opens a screen if it stays away, and tells when it is back. */
export function useNoInternetConnectionEffect() {
  const isInternetReachable = useIsInternetReachable()
  // A sleeping phone cuts the connection, and has it again a moment after the player has come back.
  const isInFront = useAppState() === 'active'
  const show = useToasts(state => state.show)
  const wasOffline = useRef(false)
  const pictureUrl = useWebsiteAssets().noInternet?.url

  const follow = useEffectEvent(() => {
    if (isInternetReachable && wasOffline.current) {
      wasOffline.current = false
      show(
        { description: translate('noInternetConnection.restoredToastMessage') },
        { id, type: 'success', duration: 5000 },
      )
    }
    if (isInternetReachable !== false) return
    wasOffline.current = true
    if (!canOpenNow('noConnection') || navigationRef.getCurrentRoute()?.name === id) return
    show({ description: translate('noInternetConnection.toastMessage') }, { id, type: 'error', duration: GRACE_TIME })
  })
  useEffect(() => {
    if (isInFront) follow()
  }, [isInternetReachable, isInFront])
  // It opens again if a logout has removed it.
  const isCovered = useIsRouteOpen([id])
  const isWanted = isInFront && isInternetReachable === false && !isCovered
  usePrompt('noConnection', isWanted, () => navigationRef.navigate(id), GRACE_TIME)

  useEffect(() => {
    if (pictureUrl) prefetchPicture(viaOrigin(pictureUrl))
  }, [pictureUrl])
}
