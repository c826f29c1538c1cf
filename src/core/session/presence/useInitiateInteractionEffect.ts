import { useEffect, useEffectEvent } from 'react'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useAuthStore } from '@/login/useAuthStore'
import { useInitiateInteractionHook } from '@/store/api/authentication'
import { useAppState } from './useAppState'

/** Tells the back end that the player begins to use the app: after a login and whenever the app comes to the front. */
export function useInitiateInteractionEffect() {
  const initiateInteraction = useInitiateInteractionHook()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isActive = useAppState() === 'active'
  const settings = useConfigurationSettings()
  const isNeeded = !!settings?.features?.initiateInteractionEndpointEnabled

  const start = useEffectEvent(() => void initiateInteraction().catch(() => {}))
  useEffect(() => {
    if (isNeeded && isLoggedIn && isActive) start()
  }, [isNeeded, isLoggedIn, isActive])
}
