import { useSyncExternalStore } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { hasRouteOf } from './routeNames'

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)

/** Whether the root stack holds any of these routes. For what runs outside of screens, where the library's own hook fails. */
export const useIsRouteOpen = (names: readonly string[]) =>
  useSyncExternalStore(
    subscribe,
    () => navigationRef.isReady() && hasRouteOf(navigationRef.getRootState()?.routes, names),
  )
