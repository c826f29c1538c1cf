import { onlineManager } from '@tanstack/react-query'

export const OFFLINE = 'offline'
const reasons = new Set<string>()

// Switches off the cache's own check, which would resume requests as soon as the browser is online, even if there are
// other reasons to wait.
onlineManager.setEventListener(() => undefined)

/** Whether the phone has a connection: only without one does nothing leave it. */
export const isConnected = () => !reasons.has(OFFLINE)

/** For requests that don't go through the query cache. */
export async function waitForRelease() {
  if (onlineManager.isOnline()) return
  await new Promise<void>(resolve => {
    const stop = onlineManager.subscribe(isOnline => {
      if (!isOnline) return
      stop()
      resolve()
    })
  })
}

/** Lets the reads of the query cache wait until no reason is left: one that ends must not overrule the others. */
export function holdRequests(reason: string, isHeld: boolean) {
  if (isHeld) reasons.add(reason)
  else reasons.delete(reason)
  onlineManager.setOnline(!reasons.size)
}
