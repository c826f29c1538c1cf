import { useSyncExternalStore } from 'react'
import { navigationRef } from '@/core/links/navigationRef'
import { getObstacles } from './getObstacles'

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)

/** Whether an outside page, such as a game, is open. */
export const useIsPageOpen = () => useSyncExternalStore(subscribe, () => getObstacles().includes('page'))
