import { useSyncExternalStore } from 'react'
import { SESSION_TIME_TOAST_ID } from '@/core/base/constants'
import { navigationRef } from '@/core/links/navigationRef'
import type { ToastItem } from '@/design-system/toasts/useToasts'
import { getObstacles } from './getObstacles'

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)

function findOutsidePage() {
  const obstacles = getObstacles()
  return (['payment', 'page'] as const).find(page => obstacles.includes(page))
}

/**
 * Tells of a toast whether it has to wait: one that stays until it is closed would hide the buttons of a payment or a game.
 * The time that the player has spent is told over games too.
 */
export function useIsToastHeld() {
  const page = useSyncExternalStore(subscribe, findOutsidePage)
  return ({ duration, id }: ToastItem) => !!page && duration === 0 && !(page === 'page' && id === SESSION_TIME_TOAST_ID)
}
