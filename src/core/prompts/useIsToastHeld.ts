import { useSyncExternalStore } from 'react'
import { SESSION_TIME_TOAST_ID } from '@/core/base/constants'
import { navigationRef } from '@/core/links/navigationRef'
import type { ToastItem } from '@/design-system/toasts/useToasts'
import { getObstacles } from './getObstacles'

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)

function findObstacle() {
  // A toast would hide the title of this question.
  if (navigationRef.current?.getCurrentRoute()?.name === 'InactivityFormSheet') return 'question'
  const obstacles = getObstacles()
  return (['payment', 'page', 'help'] as const).find(obstacle => obstacles.includes(obstacle))
}

/**
 * Tells of a toast whether it has to wait: one that stays until it is closed would hide a payment, a game or help. Only
 * the time that the player has spent is told over games and help too.
 */
export function useIsToastHeld() {
  const obstacle = useSyncExternalStore(subscribe, findObstacle)
  const isToldAnywhere = obstacle === 'page' || obstacle === 'help'
  return ({ duration, id }: ToastItem) =>
    !!obstacle && duration === 0 && !(isToldAnywhere && id === SESSION_TIME_TOAST_ID)
}
