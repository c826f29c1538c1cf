import type { Query } from '@tanstack/react-query'
import { AppState } from 'react-native'

let leftAt = Infinity
AppState.addEventListener('change', state => {
  if (state !== 'active') leftAt = Math.min(leftAt, Date.now())
  // The reads look at `leftAt` while the app comes back, so it is reset only after that.
  else setTimeout(() => (leftAt = Infinity))
})

/** Whether a read runs again when the app returns: only after at least this long away, or every glance elsewhere would restart a game. */
export const useRefetchOnWindowFocus = (milliseconds: number) => (_query: Pick<Query<any, any, any, any>, 'state'>) =>
  Date.now() - leftAt >= milliseconds ? ('always' as const) : false
