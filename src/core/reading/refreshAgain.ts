import { wait } from '@/core/base/time/wait'

/** By then the back end's copies know of a change. */
export const LAG_MS = 2000

/** Reads anew at once, and again after each pause, as the change may reach the back end's copies late; nobody waits for that. */
export function refreshAgain(refresh: () => Promise<unknown>, pausesMs: readonly number[] = [LAG_MS]) {
  const refreshing = refresh().catch(() => undefined)
  void pausesMs.reduce(
    (before, pause) =>
      before
        .then(() => wait(pause))
        .then(refresh)
        .catch(() => undefined),
    refreshing,
  )
  return refreshing
}
