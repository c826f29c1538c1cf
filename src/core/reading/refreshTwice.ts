import { wait } from '@/core/base/time/wait'

/** By then the back end's copies know of a change. */
export const LAG_MS = 2000

/** Reads anew at once, and again when the back end's copies have caught up; nobody waits for that. */
export function refreshTwice(refresh: () => Promise<unknown>) {
  const refreshing = refresh().catch(() => undefined)
  void refreshing
    .then(() => wait(LAG_MS))
    .then(refresh)
    .catch(() => undefined)
  return refreshing
}
